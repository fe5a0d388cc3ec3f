import { inject, Injectable } from '@angular/core';
import { Actions, createEffect } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { map } from 'rxjs';
import {
  GetAufgabeFehlerBildIdsAction,
  VeranstaltungenEntityTypes as entity,
} from '@lumra-app/clients/veranstaltungen';
import { ofShownRecord } from 'app/shared/read-model';
import { getAktuelleAufgabe } from './fehlerbeschreibung.reducer';

@Injectable()
export class FehlerBeschreibungPageWsEffects {
  private readonly aufgabe = inject(Store).selectSignal(getAktuelleAufgabe);

  readonly wsUpdateBildIds$ = createEffect(() =>
    inject(Actions).pipe(
      ofShownRecord('aufgabe_id', this.aufgabe, entity.FEHLER_ENTITY, entity.FEHLER_ENTITY_PART_BILD),
      map((id) => new GetAufgabeFehlerBildIdsAction(id)),
    ),
  );
}
