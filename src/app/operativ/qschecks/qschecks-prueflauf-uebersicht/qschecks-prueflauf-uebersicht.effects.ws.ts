import { inject, Injectable } from '@angular/core';
import { Actions, createEffect } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { filter, map } from 'rxjs';
import { QsChecksEntityTypes } from '@lumra-app/clients/qschecks';
import { ofReadModel, ofShownRecord } from 'app/shared/read-model';
import * as ui from './qschecks-prueflauf-uebersicht.actions.ui';
import { getPrueflauf, getPrueflaufId } from './qschecks-prueflauf-uebersicht.reducer';

/** The server's events for a new run: whoever has it on screen has just loaded it. */
const ANGELEGT = [
  'LumraApp.QsChecks.Messages.Events.PrueflaufGestartetEvent',
  'LumraApp.QsChecks.Messages.Events.PrueflaufAngelegtEvent',
];

@Injectable()
export class QschecksPrueflaufUebersichtEffectsWs {
  private readonly actions$ = inject(Actions);
  private readonly store = inject(Store);
  private readonly prueflauf = this.store.selectSignal(getPrueflauf);
  private readonly prueflaufId = this.store.selectSignal(getPrueflaufId);

  readonly wsUpdatePrueflauf$ = createEffect(() =>
    this.actions$.pipe(
      ofReadModel(QsChecksEntityTypes.PRUEFLAUF_ENTITY),
      filter(({ reason, method }) => !ANGELEGT.includes(reason) && method.toUpperCase() !== 'DELETE'),
      // The first answer may still be on its way, with what the run was before.
      filter(({ entity }) => entity['prueflauf_id'] === this.prueflaufId()),
      map(() => new ui.PageLoadDataAction()),
    ),
  );

  readonly wsPrueflaufGeloescht$ = createEffect(() =>
    this.actions$.pipe(
      // A part of a run can be deleted as well.
      ofReadModel(QsChecksEntityTypes.PRUEFLAUF_ENTITY, ''),
      filter(({ method }) => method.toUpperCase() === 'DELETE'),
      map(({ entity }) => entity['prueflauf_id']),
      filter((id) => typeof id === 'string'),
      map((id) => new ui.PrueflaufGeloeschtAction(id)),
    ),
  );

  readonly wsUpdatePruefplan$ = createEffect(() =>
    this.actions$.pipe(
      ofShownRecord('pruefplan_id', this.prueflauf, QsChecksEntityTypes.PRUEFPLAN_ENTITY),
      map(() => new ui.PageLoadDataAction()),
    ),
  );
}
