/*
 * Turns websocket messages into queries for the chosen event. VeranstaltungAnlass does the
 * matching and gives the event's id; each effect here only names the entity, perhaps some parts of
 * it, and the queries that follow. One message can meet several effects, and then the queries of
 * all of them go out, the same one twice if two effects name it.
 */
import { inject, Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { map, merge, mergeMap } from 'rxjs';
import * as op from '@lumra-app/clients/veranstaltungen';
import { WS_VERBUNDEN, WS_WIEDER_VERBUNDEN } from 'app/websocket.actions';
import { VeranstaltungAnlass } from '../veranstaltung-anlass.service';

const entity = op.VeranstaltungenEntityTypes;

/** Loads the chosen event's data anew when the server says that they changed. Each rule answers on its own. */
@Injectable()
export class WsEffects {
  private readonly anlass = inject(VeranstaltungAnlass);

  /** What changed before the hub listened was missed. */
  readonly wsVerbunden$ = createEffect(() =>
    this.anlass
      .aktion(WS_VERBUNDEN, WS_WIEDER_VERBUNDEN)
      .pipe(
        mergeMap((id) => [
          new op.GetVeranstaltungenAktuelleAction(),
          new op.GetVeranstaltungDeckblattAction(id),
          new op.GetVeranstaltungBerechtigungAction(id),
          new op.GetVeranstaltungMitteilungBerechtigungAction(id),
        ]),
      ),
  );

  /**
   * Names no part, so it answers a change in any part of the event, also one reported without a
   * part.
   */
  readonly wsVeranstaltung$ = createEffect(() =>
    this.anlass
      .geaendert(entity.VERANSTALTUNG_ENTITY)
      .pipe(
        mergeMap((id) => [
          new op.GetVeranstaltungenAktuelleAction(),
          new op.GetVeranstaltungDeckblattAction(id),
          new op.GetVeranstaltungBerechtigungAction(id),
        ]),
      ),
  );

  /**
   * Comes on top of the general rule above: a change of status sends the Deckblatt query a second
   * time.
   */
  readonly wsVeranstaltungStatus$ = createEffect(() =>
    this.anlass
      .geaendert(entity.VERANSTALTUNG_ENTITY, entity.VERANSTALTUNG_ENTITY_PART_STATUS)
      .pipe(map((id) => new op.GetVeranstaltungDeckblattAction(id))),
  );

  readonly wsVeranstaltungRolle$ = createEffect(() =>
    this.anlass.geaendert(entity.ROLLE_ENTITY).pipe(map((id) => new op.GetVeranstaltungDeckblattAction(id))),
  );

  /**
   * A role change with this part meets three effects: Deckblatt, Mitteilung and Berechtigung are
   * loaded, in this order.
   */
  readonly wsVeranstaltungRolleMitteilungen$ = createEffect(() =>
    this.anlass
      .geaendert(entity.ROLLE_ENTITY, entity.ROLLE_ENTITY_PART_MITTEILUNG_OPTIONEN)
      .pipe(map((id) => new op.GetVeranstaltungMitteilungBerechtigungAction(id))),
  );

  /**
   * For roles any change counts; the other four entities must name their permission part, so the
   * new status of a document loads nothing here.
   */
  readonly wsVeranstaltungRolleBerechtigung$ = createEffect(() =>
    merge(
      this.anlass.geaendert(entity.VERANSTALTUNG_ENTITY, entity.VERANSTALTUNG_ENTITY_PART_BERECHTIGUNG),
      this.anlass.geaendert(entity.CHECKLISTE_ENTITY, entity.CHECKLISTE_ENTITY_PART_BERECHTIGUNG),
      this.anlass.geaendert(entity.DOKUMENT_ENTITY, entity.DOKUMENT_ENTITY_PART_BERECHTIGUNG),
      this.anlass.geaendert(entity.ROLLE_ENTITY),
      this.anlass.geaendert(entity.FUNKTIONSBEREICH_ENTITY, entity.FUNKTIONSBEREICH_ENTITY_PART_BERECHTIGUNG),
    ).pipe(map((id) => new op.GetVeranstaltungBerechtigungAction(id))),
  );
}
