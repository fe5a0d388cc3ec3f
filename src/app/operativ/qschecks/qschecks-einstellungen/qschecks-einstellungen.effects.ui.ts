/*
 * Turns the page's wish for data into a request for the plan roles of the event that was chosen
 * last.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { filter, map } from 'rxjs';
import * as op from '@lumra-app/clients/qschecks';
import { getAktuelleVeranstaltungZuletztGewaehlt } from '../../app-state/app.state.reducer';
import * as ui from './qschecks-einstellungen.actions.ui';

@Injectable()
export class QschecksEinstellungenEffectsUi {
  private readonly veranstaltung = inject(Store).selectSignal(getAktuelleVeranstaltungZuletztGewaehlt);

  /**
   * The event is read when the action arrives, so a later choice counts. Without an event the id
   * is undefined and the filter drops it: nothing is asked, and the loading flag stays as it was.
   */
  readonly datenLaden$ = createEffect(() =>
    inject(Actions).pipe(
      ofType(ui.PAGE_DATEN_LADEN),
      map(() => this.veranstaltung()?.veranstaltung_id),
      filter((id) => id !== undefined),
      map((id) => new op.GetVeranstaltungPruefplanRollenListeAction(id)),
    ),
  );
}
