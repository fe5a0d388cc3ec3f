import { inject, Injectable } from '@angular/core';
import { Actions, createEffect } from '@ngrx/effects';
import { Action, Store } from '@ngrx/store';
import { concatLatestFrom } from '@ngrx/operators';
import { merge, mergeMap, Observable } from 'rxjs';
import {
  GetVeranstaltungBerechtigungAction,
  GetVeranstaltungDeckblattAction,
  GetVeranstaltungenAktuelleAction,
  GetVeranstaltungMitteilungBerechtigungAction,
} from '@lumra-app/clients/veranstaltungen';
import { ofReadModel, ReadModelUpdate } from 'app/shared/read-model';
import { VeranstaltungenEntityTypes as entity } from 'client-constants';
import { getAktuelleVeranstaltung } from '../app.state.reducer';

/** Loads the chosen event's data anew when the server says that they changed. Each rule answers on its own. */
@Injectable()
export class WsEffects {
  private readonly actions$ = inject(Actions);
  private readonly store = inject(Store);

  readonly wsVeranstaltung$ = this.onUpdate(this.actions$.pipe(ofReadModel(entity.VERANSTALTUNG_ENTITY)), (id) => [
    new GetVeranstaltungenAktuelleAction(),
    new GetVeranstaltungDeckblattAction(id),
    new GetVeranstaltungBerechtigungAction(id),
  ]);

  readonly wsVeranstaltungStatus$ = this.onUpdate(
    this.actions$.pipe(ofReadModel(entity.VERANSTALTUNG_ENTITY, entity.VERANSTALTUNG_ENTITY_PART_STATUS)),
    (id) => [new GetVeranstaltungDeckblattAction(id)],
  );

  readonly wsVeranstaltungRolle$ = this.onUpdate(this.actions$.pipe(ofReadModel(entity.ROLLE_ENTITY)), (id) => [
    new GetVeranstaltungDeckblattAction(id),
  ]);

  readonly wsVeranstaltungRolleMitteilungen$ = this.onUpdate(
    this.actions$.pipe(ofReadModel(entity.ROLLE_ENTITY, entity.ROLLE_ENTITY_PART_MITTEILUNG_OPTIONEN)),
    (id) => [new GetVeranstaltungMitteilungBerechtigungAction(id)],
  );

  readonly wsVeranstaltungRolleBerechtigung$ = this.onUpdate(
    merge(
      this.actions$.pipe(ofReadModel(entity.VERANSTALTUNG_ENTITY, entity.VERANSTALTUNG_ENTITY_PART_BERECHTIGUNG)),
      this.actions$.pipe(ofReadModel(entity.CHECKLISTE_ENTITY, entity.CHECKLISTE_ENTITY_PART_BERECHTIGUNG)),
      this.actions$.pipe(ofReadModel(entity.DOKUMENT_ENTITY, entity.DOKUMENT_ENTITY_PART_BERECHTIGUNG)),
      this.actions$.pipe(ofReadModel(entity.ROLLE_ENTITY)),
      this.actions$.pipe(ofReadModel(entity.FUNKTIONSBEREICH_ENTITY, entity.FUNKTIONSBEREICH_ENTITY_PART_BERECHTIGUNG)),
    ),
    (id) => [new GetVeranstaltungBerechtigungAction(id)],
  );

  private onUpdate(updates$: Observable<ReadModelUpdate>, queries: (veranstaltungId: string) => Action[]) {
    return createEffect(() =>
      updates$.pipe(
        concatLatestFrom(() => this.store.select(getAktuelleVeranstaltung)),
        mergeMap(([update, veranstaltung]) =>
          veranstaltung && update.entity['veranstaltung_id'] === veranstaltung.veranstaltung_id
            ? queries(veranstaltung.veranstaltung_id)
            : [],
        ),
      ),
    );
  }
}
