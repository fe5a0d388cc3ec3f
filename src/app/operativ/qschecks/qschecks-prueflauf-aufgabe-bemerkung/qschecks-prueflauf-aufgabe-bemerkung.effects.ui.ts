/*
 * Answers the page's call for data with a request for the remark of the current check item. The
 * action carries no ids: run and item come from the store slice of the run overview.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { filter, map } from 'rxjs';
import * as op from '@lumra-app/clients/qschecks';
import {
  getAktuelleAufgabe,
  getPrueflauf,
} from '../qschecks-prueflauf-uebersicht/qschecks-prueflauf-uebersicht.reducer';
import * as ui from './qschecks-prueflauf-aufgabe-bemerkung.actions.ui';

@Injectable()
export class QsChecksPrueflaufAufgabeBemerkungPageUiEffects {
  private readonly store = inject(Store);
  private readonly prueflauf = this.store.selectSignal(getPrueflauf);
  private readonly aufgabe = this.store.selectSignal(getAktuelleAufgabe);

  readonly datenLaden$ = createEffect(() =>
    inject(Actions).pipe(
      ofType(ui.PAGE_DATEN_LADEN),
      map(() => {
        // Read when the action arrives, so the choice of that moment counts. If run or item is
        // missing, the null is filtered out below and no request is made.
        const [prueflauf, aufgabe] = [this.prueflauf(), this.aufgabe()];
        return prueflauf && aufgabe
          ? new op.GetPrueflaufAufgabeBemerkungAction(prueflauf.prueflauf_id, aufgabe.pruefaufgabe_id)
          : null;
      }),
      filter((action) => action !== null),
    ),
  );
}
