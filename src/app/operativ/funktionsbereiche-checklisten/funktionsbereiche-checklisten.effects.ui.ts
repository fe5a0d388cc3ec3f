import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { filter, map, Observable } from 'rxjs';
import { GetVeranstaltungFunktionsbereicheChecklistenAction, Veranstaltung } from '@lumra-app/clients/veranstaltungen';
import { ofReadModel, ReadModelUpdate } from 'app/shared/read-model';
import { VeranstaltungenEntityTypes as entityTypes } from 'client-constants';
import {
  AKTUELLE_VERANSTALTUNG_SETZEN,
  AktuelleVeranstaltungSetzenAction,
} from '../app-state/actions/veranstaltung.actions';
import { getAktuelleVeranstaltung } from '../app-state/app.state.reducer';
import { PAGE_DATEN_LADEN } from './funktionsbereiche-checklisten.actions.ui';
import { getPhasenVeranstaltungFunktionsbereiche } from './funktionsbereiche-checklisten.reducer';

/** Loads the list anew whenever something on it may have changed. */
@Injectable()
export class FunktionsbereicheChecklistenPageUiEffects {
  private readonly actions$ = inject(Actions);
  private readonly store = inject(Store);
  private readonly aktuelleVeranstaltung = this.store.selectSignal(getAktuelleVeranstaltung);
  private readonly phasen = this.store.selectSignal(getPhasenVeranstaltungFunktionsbereiche);

  readonly datenLaden$ = this.listeLaden(
    this.actions$.pipe(
      ofType(PAGE_DATEN_LADEN),
      map(() => this.aktuelleVeranstaltung()),
    ),
  );

  readonly aktuelleVeranstaltungSetzen$ = this.listeLaden(
    this.actions$.pipe(
      ofType<AktuelleVeranstaltungSetzenAction>(AKTUELLE_VERANSTALTUNG_SETZEN),
      map(({ payload }) => payload),
    ),
  );

  readonly wsVeranstaltungStatus$ = this.listeLaden(
    this.actions$.pipe(
      ofReadModel(entityTypes.VERANSTALTUNG_ENTITY, entityTypes.VERANSTALTUNG_ENTITY_PART_STATUS),
      map((update) => this.betroffeneVeranstaltung(update)),
    ),
  );

  readonly wsFunktionsbereichStatus$ = this.listeLaden(
    this.actions$.pipe(
      ofReadModel(entityTypes.FUNKTIONSBEREICH_ENTITY, entityTypes.FUNKTIONSBEREICH_ENTITY_PART_STATUS),
      filter(({ entity }) =>
        this.funktionsbereiche().some(
          ({ funktionsbereich }) => funktionsbereich.funktionsbereich_id === entity['funktionsbereich_id'],
        ),
      ),
      map((update) => this.betroffeneVeranstaltung(update)),
    ),
  );

  readonly wsCheckliste$ = this.listeLaden(
    this.actions$.pipe(
      ofReadModel(entityTypes.CHECKLISTE_ENTITY),
      filter(({ entity }) =>
        this.funktionsbereiche().some(({ checklisten }) =>
          checklisten.some(({ checkliste }) => checkliste.checkliste_id === entity['checkliste_id']),
        ),
      ),
      map((update) => this.betroffeneVeranstaltung(update)),
    ),
  );

  private funktionsbereiche() {
    return this.phasen().flatMap((phase) => phase.funktionsbereiche);
  }

  /** The current event, if that is the one in which something has changed. */
  private betroffeneVeranstaltung({ entity }: ReadModelUpdate): Veranstaltung | null {
    const veranstaltung = this.aktuelleVeranstaltung();
    return veranstaltung?.veranstaltung_id === entity['veranstaltung_id'] ? veranstaltung : null;
  }

  private listeLaden(veranstaltung$: Observable<Veranstaltung | null>) {
    return createEffect(() =>
      veranstaltung$.pipe(
        map((veranstaltung) => veranstaltung?.veranstaltung_id),
        filter((veranstaltungId) => veranstaltungId != null),
        map((veranstaltungId) => new GetVeranstaltungFunktionsbereicheChecklistenAction(veranstaltungId)),
      ),
    );
  }
}
