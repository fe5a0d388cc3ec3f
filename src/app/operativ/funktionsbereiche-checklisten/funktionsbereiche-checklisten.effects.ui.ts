/*
 * Turns several triggers into one result, the action that loads the checklists of an event. The
 * page's load request, the choice of an event and a status change of the event come as streams of
 * event ids from `VeranstaltungAnlass`. Notifications about function areas and checklists are
 * filtered here instead, against the loaded list and the current event. All of these streams end
 * in `listeLaden`, which wraps them as NgRx effects.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { filter, map, Observable } from 'rxjs';
import * as op from '@lumra-app/clients/veranstaltungen';
import { ofReadModel, ReadModelUpdate } from 'app/shared/read-model';
import { getAktuelleVeranstaltung } from '../app-state/app.state.reducer';
import { VeranstaltungAnlass } from '../app-state/veranstaltung-anlass.service';
import * as ui from './funktionsbereiche-checklisten.actions.ui';
import { getGeladenePhasen } from './funktionsbereiche-checklisten.reducer';

const entityTypes = op.VeranstaltungenEntityTypes;

/** Loads the list anew whenever something on it may have changed. */
@Injectable()
export class FunktionsbereicheChecklistenPageUiEffects {
  /**
   * These fields must stay above the effects. Initialisers run from top to bottom, and `actions$`
   * and `anlass` are already read while the effects below are being built.
   */
  private readonly actions$ = inject(Actions);
  private readonly anlass = inject(VeranstaltungAnlass);
  private readonly store = inject(Store);
  private readonly veranstaltung = this.store.selectSignal(getAktuelleVeranstaltung);
  private readonly phasen = this.store.selectSignal(getGeladenePhasen);

  readonly datenLaden$ = this.listeLaden(this.anlass.aktion(ui.PAGE_DATEN_LADEN));
  readonly aktuelleVeranstaltungSetzen$ = this.listeLaden(this.anlass.gewaehlt$);
  readonly wsVeranstaltungStatus$ = this.listeLaden(
    this.anlass.geaendert(entityTypes.VERANSTALTUNG_ENTITY, entityTypes.VERANSTALTUNG_ENTITY_PART_STATUS),
  );

  readonly wsFunktionsbereichStatus$ = this.listeLaden(
    this.aufDerListeGeaendert(
      ({ funktionsbereich }, ids) => funktionsbereich.funktionsbereich_id === ids['funktionsbereich_id'],
      entityTypes.FUNKTIONSBEREICH_ENTITY,
      entityTypes.FUNKTIONSBEREICH_ENTITY_PART_STATUS,
    ),
  );

  /**
   * No entity part is named, so a change of permission reloads the list just as a change of status
   * does.
   */
  readonly wsCheckliste$ = this.listeLaden(
    this.aufDerListeGeaendert(
      ({ checklisten }, ids) => checklisten.some(({ checkliste }) => checkliste.checkliste_id === ids['checkliste_id']),
      entityTypes.CHECKLISTE_ENTITY,
    ),
  );

  /**
   * Each result has to be kept in a property of its own, because NgRx finds effects by looking
   * through the properties of the instance.
   */
  private listeLaden(veranstaltungId$: Observable<string>) {
    return createEffect(() =>
      veranstaltungId$.pipe(map((id) => new op.GetVeranstaltungFunktionsbereicheChecklistenAction(id))),
    );
  }

  /** The server reports a change in the current event, and the list shows it, or is still on its way. */
  private aufDerListeGeaendert(
    zeigt: (bereich: op.PhaseFunktionsbereichChecklisten, ids: ReadModelUpdate['entity']) => boolean,
    entityType: string,
    ...entityParts: string[]
  ): Observable<string> {
    // The list is read when a notification arrives, not when the effect is built. With no list
    // yet, `?? true` lets the notification through, as the pending answer may predate the change;
    // a loaded but empty list gives false and stops it. The last filter drops a missing event id
    // or that of another event.
    return this.actions$.pipe(
      ofReadModel(entityType, ...entityParts),
      filter(
        ({ entity }) =>
          this.phasen()?.some(({ funktionsbereiche }) => funktionsbereiche.some((bereich) => zeigt(bereich, entity))) ??
          true,
      ),
      map(({ entity }) => entity['veranstaltung_id']),
      filter((id): id is string => typeof id === 'string' && id === this.veranstaltung()?.veranstaltung_id),
    );
  }
}
