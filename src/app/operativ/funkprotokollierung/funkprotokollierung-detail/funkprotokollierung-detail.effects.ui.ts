/*
 * Turns the actions of the detail page into load requests and commands for the API clients. The
 * effects go through two helpers, laden for reading a case and mit for commands, apart from
 * abgelehnt$, which answers a failed command with a reload. The record and the event are read from
 * store signals at the moment an action arrives, so a command carries the state as it was then.
 * Callbacks return arrays that mergeMap flattens: an empty array dispatches nothing, and several
 * actions go out in the order of the array.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Action, Store } from '@ngrx/store';
import { map, mergeMap, Observable } from 'rxjs';
import * as incidents from '@lumra-app/clients/incidents';
import * as op from '@lumra-app/clients/veranstaltungen';
import { UuidService } from '@lumra-app/providers';
import type { Anlass } from 'app/shared/formular/command.service';
import { WS_COMMAND_FAILED } from 'app/websocket.actions';
import { getAktuelleVeranstaltungZuletztGewaehlt } from '../../app-state/app.state.reducer';
import type { Ziel } from '../fall-formular';
import * as ui from './funkprotokollierung-detail.actions.ui';
import {
  type Danach,
  type Fall,
  getAktuelleMeldung,
  getAktuellerProtokollFall,
  getPageState,
  type Meldung,
} from './funkprotokollierung-detail.reducer';

const MINUTE = 60_000;

/** What every body says about itself. */
type Kopf = Omit<Ziel, 'fall_id'>;

/** The reminder of a case counts from the moment of the command. */
export function erinnerungOf(ziel: Ziel, { erinnerung_in_minuten }: Pick<Fall, 'erinnerung_in_minuten'>) {
  // Works in milliseconds: 12:00:00.000Z with 10 minutes gives 12:10:00.000Z. The command time has
  // to be a valid date, since toISOString throws on an invalid one, and needs its Z, since a date
  // and time without a zone is parsed as local time.
  const zeitpunkt = Date.parse(ziel.zeitpunkt_utc) + erinnerung_in_minuten * MINUTE;
  return { ...ziel, erinnerung_in_minuten, erinnerung_zeitpunkt_utc: new Date(zeitpunkt).toISOString() };
}

@Injectable()
export class FunkprotokollierungDetailPageUiEffects {
  /**
   * Field order matters here. createEffect runs its function at once, so the injected services and
   * the signals must be set before the first effect below reads them.
   */
  private readonly actions$ = inject(Actions);
  private readonly uuids = inject(UuidService);
  private readonly store = inject(Store);

  /** Also when the event has left the list of current ones: what is being worked on still belongs to it. */
  private readonly veranstaltung = this.store.selectSignal(getAktuelleVeranstaltungZuletztGewaehlt);
  private readonly page = this.store.selectSignal(getPageState);
  private readonly fall = this.store.selectSignal(getAktuellerProtokollFall);
  private readonly meldung = this.store.selectSignal(getAktuelleMeldung);

  /**
   * Both loads take the case id as payload. They differ in the action that sets them off, not in
   * the request.
   */
  readonly datenLaden$ = createEffect(() => this.laden<ui.PageStateResetAction>(ui.PAGE_STATE_RESET));
  readonly fallNeuLaden$ = createEffect(() => this.laden<ui.FallNeuLadenAction>(ui.FALL_NEU_LADEN));

  /** What the server took and refused a moment later stands in the case as if it were stored. */
  readonly abgelehnt$ = createEffect(() =>
    this.actions$.pipe(
      ofType(WS_COMMAND_FAILED),
      map(() => new ui.FallNeuLadenAction(this.page().fallId)),
    ),
  );

  readonly protokollFallEntfernen$ = createEffect(() =>
    this.mit(ui.PROTOKOLL_FALL_ENTFERNEN, this.fall, (kopf, { fall_id }, anlass) => [
      new op.PostFunkprotokollFallEntfernenAction({ fall_id, ...kopf }, anlass),
    ]),
  );

  /**
   * An entry without an id gives an empty array, so no command leaves for it.
   */
  readonly protokollEintragEntfernen$ = createEffect(() =>
    this.mit(ui.MELDUNG_ENTFERNEN, this.meldung, (kopf, { fall_id, eintrag_id }, anlass) =>
      eintrag_id ? [new op.PostFunkprotokollEintragEntfernenAction({ fall_id, eintrag_id, ...kopf }, anlass)] : [],
    ),
  );

  /**
   * The case id of the entry itself goes before that of the case on the page. With neu set, the
   * action for a new entry follows the command, whose request has been built by then and does not
   * change with it.
   */
  readonly protokollEintragSpeichern$ = createEffect(() =>
    this.mit<ui.MeldungSpeichernAction, Meldung>(ui.MELDUNG_SPEICHERN, this.meldung, (kopf, meldung, { action }) => [
      this.eintragErfassen(kopf, meldung, meldung.fall_id ?? this.fall()?.fall_id),
      ...(action.neu ? [new ui.NeueMeldungAction()] : []),
    ]),
  );

  readonly protokollFallUndEintragSpeichern$ = createEffect(() =>
    this.mit<ui.ProtokollFallUndMeldungSpeichernAction, Fall>(
      ui.PROTOKOLL_FALL_UND_MELDUNG_SPEICHERN,
      this.fall,
      (kopf, fall, { action: { neuerFall, neuerEintrag } }) => {
        // Case and entry go out together or not at all: without an entry the array below is empty
        // and the case is not sent either.
        const [meldung, danach] = [this.meldung(), { neuerFall, neuerEintrag }];
        // The id is settled before either command is built. If fallErfassen made one for itself, a
        // new case would get one id and its entry would not know it.
        const fall_id = fall.fall_id ?? this.uuids.generateUUID();
        return meldung
          ? [
              this.fallErfassen(kopf, { ...fall, fall_id }, danach),
              this.eintragErfassen(kopf, meldung, fall_id, danach),
            ]
          : [];
      },
    ),
  );

  readonly protokollFallSpeichern$ = createEffect(() =>
    this.mit<ui.ProtokollFallSpeichernAction, Fall>(
      ui.PROTOKOLL_FALL_SPEICHERN,
      this.fall,
      (kopf, fall, { action }) => [this.fallErfassen(kopf, fall), ...(action.neu ? [new ui.NeueMeldungAction()] : [])],
    ),
  );

  readonly protokollFallAbschliessen$ = createEffect(() =>
    this.mit(ui.PROTOKOLL_FALL_ABSCHLIESSEN, this.fall, (kopf, { fall_id }, anlass) => [
      new op.PostFunkprotokollFallAbschliessenAction(
        { fall_id: fall_id ?? this.uuids.generateUUID(), ...kopf },
        anlass,
      ),
    ]),
  );

  readonly protokollFallReaktivieren$ = createEffect(() =>
    this.mit(ui.PROTOKOLL_FALL_REAKTIVIEREN, this.fall, (kopf, { fall_id }, anlass) => [
      new op.PostFunkprotokollFallReaktivierenAction({ fall_id, ...kopf }, anlass),
    ]),
  );

  readonly incidentErstellen$ = createEffect(() =>
    this.mit(ui.NEUER_INCIDENT, this.fall, (kopf, { fall_id }) => {
      // The incident gets its id here, before the server knows of it. The command itself needs a
      // case with an id and is left out otherwise.
      const incident_id = this.uuids.generateUUID();
      return fall_id
        ? [new incidents.PostIncidentAnlegenAusFunkprotokollAction({ incident_id, fall_id, ...kopf })]
        : [];
    }),
  );

  /**
   * Makes a load request from the id in the payload. An empty id, as a new case has, or a missing
   * event yields nothing.
   */
  private laden<A extends Action & { payload: string }>(type: string): Observable<Action> {
    return this.actions$.pipe(
      ofType<A>(type),
      mergeMap(({ payload }) => {
        const veranstaltung = this.veranstaltung();
        return veranstaltung && payload
          ? [new op.GetFunkprotokollFallAction(veranstaltung.veranstaltung_id, payload)]
          : [];
      }),
    );
  }

  /** Answers a command for the record handed over, if there is one and an event that it belongs to. */
  private mit<A extends Action, T>(
    type: string,
    datensatz: () => T | null,
    befehle: (kopf: Kopf, datensatz: T, anlass: Anlass<A>) => Action[],
  ): Observable<Action> {
    return this.actions$.pipe(
      ofType<A>(type),
      mergeMap((action) => {
        // The record is passed in as a function and called here, so it is read per action and not
        // once when the effect is set up.
        const [record, veranstaltung] = [datensatz(), this.veranstaltung()];
        // One time for everything that comes from this action: a case and an entry saved together
        // carry the same moment.
        const zeitpunkt_utc = new Date().toISOString();
        const anlass = { titel: this.fall()?.titel ?? '', action };
        return record && veranstaltung
          ? befehle({ veranstaltung_id: veranstaltung.veranstaltung_id, zeitpunkt_utc }, record, anlass)
          : [];
      }),
    );
  }

  /**
   * Keeps the id of a stored case and makes one for a case without. The reminder is computed from
   * the time in kopf, so it moves with each saving of the case.
   */
  private fallErfassen(kopf: Kopf, fall: Fall, danach?: Danach): Action {
    const fall_id = fall.fall_id ?? this.uuids.generateUUID();
    const request = { ...erinnerungOf({ fall_id, ...kopf }, fall), titel: fall.titel };
    return new op.PostFunkprotokollFallErfassenAction(request, danach);
  }

  /**
   * An entry that has an id is sent under it again, and one without gets a new id. The case id is
   * passed on as it comes, so the caller has to settle it first.
   */
  private eintragErfassen(kopf: Kopf, meldung: Meldung, fall_id?: string | null, danach?: Danach): Action {
    const { melde_zeitpunkt_utc, melder, text } = meldung;
    const eintrag_id = meldung.eintrag_id ?? this.uuids.generateUUID();
    const request = { fall_id, eintrag_id, melde_zeitpunkt_utc, melder, text, ...kopf };
    return new op.PostFunkprotokollEintragErfassenAction(request, danach);
  }
}
