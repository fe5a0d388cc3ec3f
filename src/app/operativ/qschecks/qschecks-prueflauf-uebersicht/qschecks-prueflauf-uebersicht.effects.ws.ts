import { inject, Injectable } from '@angular/core';
import { Actions, createEffect } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { filter, map } from 'rxjs';
import { QsChecksEntityTypes } from '@lumra-app/clients/qschecks';
import { ofReadModel, ofShownRecord } from 'app/shared/read-model';
import * as ui from './qschecks-prueflauf-uebersicht.actions.ui';
import { getPrueflauf } from './qschecks-prueflauf-uebersicht.reducer';

/** The server's events for a new run: whoever has it on screen has just loaded it. */
const ANGELEGT = [
  'LumraApp.QsChecks.Messages.Events.PrueflaufGestartetEvent',
  'LumraApp.QsChecks.Messages.Events.PrueflaufAngelegtEvent',
];

@Injectable()
export class QschecksPrueflaufUebersichtEffectsWs {
  private readonly actions$ = inject(Actions);
  private readonly prueflauf = inject(Store).selectSignal(getPrueflauf);

  /** A deleted run stays as it is: the server would begin it anew for whoever asks for it. */
  readonly wsUpdatePrueflauf$ = createEffect(() =>
    this.actions$.pipe(
      ofReadModel(QsChecksEntityTypes.PRUEFLAUF_ENTITY),
      filter(({ reason, method }) => !ANGELEGT.includes(reason) && method.toUpperCase() !== 'DELETE'),
      filter(({ entity }) => {
        const prueflauf = this.prueflauf();
        return !!prueflauf && entity['prueflauf_id'] === prueflauf.prueflauf_id;
      }),
      map(() => new ui.PageLoadDataAction()),
    ),
  );

  readonly wsUpdatePruefplan$ = createEffect(() =>
    this.actions$.pipe(
      ofShownRecord('pruefplan_id', this.prueflauf, QsChecksEntityTypes.PRUEFPLAN_ENTITY),
      map(() => new ui.PageLoadDataAction()),
    ),
  );
}
