/*
 * Loads a task's photo ids again when the hub reports a change to the photos of the task that the
 * store holds as the current one.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { map } from 'rxjs';
import * as op from '@lumra-app/clients/veranstaltungen';
import { ofShownRecord } from 'app/shared/read-model';
import { getAktuelleAufgabe } from './aufgabebemerkung.reducer';

@Injectable()
export class AufgabeBemerkungPageWsEffects {
  /**
   * Has to stand above the effect, whose function runs during field initialisation and already
   * reads this signal.
   */
  private readonly aufgabe = inject(Store).selectSignal(getAktuelleAufgabe);

  readonly wsUpdateBildIds$ = createEffect(() =>
    inject(Actions).pipe(
      ofShownRecord(
        'aufgabe_id',
        this.aufgabe,
        op.VeranstaltungenEntityTypes.AUFGABE_ENTITY,
        op.VeranstaltungenEntityTypes.AUFGABE_ENTITY_PART_BILD,
      ),
      map((id) => new op.GetAufgabeBildIdsAction(id)),
    ),
  );
}
