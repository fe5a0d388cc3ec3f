/*
 * Answers the page's call for data with a request for the remark of the current run, whose id
 * comes from the store slice of the run overview.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { filter, map } from 'rxjs';
import * as op from '@lumra-app/clients/qschecks';
import { getPrueflauf } from '../qschecks-prueflauf-uebersicht/qschecks-prueflauf-uebersicht.reducer';
import * as ui from './qschecks-prueflauf-bemerkung.actions.ui';

@Injectable()
export class QsChecksPrueflaufBemerkungPageUiEffects {
  private readonly prueflauf = inject(Store).selectSignal(getPrueflauf);

  /**
   * The run is read when the action arrives, not when the effect is set up; without one the chain
   * ends at the filter and no request is made.
   */
  readonly datenLaden$ = createEffect(() =>
    inject(Actions).pipe(
      ofType(ui.PAGE_DATEN_LADEN),
      map(() => this.prueflauf()),
      filter((prueflauf) => prueflauf !== null),
      map(({ prueflauf_id }) => new op.GetPrueflaufBemerkungAction(prueflauf_id)),
    ),
  );
}
