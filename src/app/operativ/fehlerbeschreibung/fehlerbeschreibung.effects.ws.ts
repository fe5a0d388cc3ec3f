/*
 * Requests the image ids of the current task again when ofShownRecord emits its id for the image
 * part of the record.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { map } from 'rxjs';
import * as op from '@lumra-app/clients/veranstaltungen';
import { ofShownRecord } from 'app/shared/read-model';
import { getAktuelleAufgabe } from './fehlerbeschreibung.reducer';

@Injectable()
export class FehlerBeschreibungPageWsEffects {
  private readonly aufgabe = inject(Store).selectSignal(getAktuelleAufgabe);

  /**
   * inject is allowed inside this function because createEffect runs it at once, still during
   * construction; for the same reason aufgabe must be initialised above.
   */
  readonly wsUpdateBildIds$ = createEffect(() =>
    inject(Actions).pipe(
      ofShownRecord(
        'aufgabe_id',
        this.aufgabe,
        op.VeranstaltungenEntityTypes.FEHLER_ENTITY,
        op.VeranstaltungenEntityTypes.FEHLER_ENTITY_PART_BILD,
      ),
      map((id) => new op.GetAufgabeFehlerBildIdsAction(id)),
    ),
  );
}
