/*
 * Loads the run on screen, hands the user's answers over for sending and asks the server again
 * while it is open whether an answer has arrived. A load builds its request from the store's
 * current state, then either goes straight to the server or first looks the run up in the list,
 * because asking for an unknown id would begin a new run. What comes back goes to the reducer and
 * to PrueflaufAntworten, which can tell by run id which answers are still missing or uncertain.
 * Lost questions and unsettled answers end in another PageLoadDataAction, so they take the same
 * path as a first load.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Action, Store } from '@ngrx/store';
import {
  auditTime,
  catchError,
  debounceTime,
  EMPTY,
  filter,
  map,
  merge,
  mergeMap,
  type Observable,
  of,
  switchMap,
  take,
  takeUntil,
  tap,
  timer,
} from 'rxjs';
import * as op from '@lumra-app/clients/qschecks';
import { UuidService } from '@lumra-app/providers';
import { WebsocketService } from '@lumra-app/websocket/websocket.service';
import { SessionDataEffects } from 'app/session-data.effects';
import { BEDENKZEIT } from 'app/shared/formular/eintraege.service';
import { ZEIGEFRIST } from 'app/shared/zeigefrist';
import { getAktuelleVeranstaltungZuletztGewaehlt } from '../../app-state/app.state.reducer';
import {
  getAktuellenPrueflauf,
  getAktuellesPruefobjektAnzahl,
  getPrueflaufStatus,
  getRolleId,
} from '../qschecks-home/qschecks-home.reducer';
import { PrueflaufAntworten } from './prueflauf-antworten.service';
import * as ui from './qschecks-prueflauf-uebersicht.actions.ui';
import { getAntworten, getPageState, getPrueflauf, getPrueflaufId } from './qschecks-prueflauf-uebersicht.reducer';

@Injectable()
export class QschecksPrueflaufUebersichtEffectsUi {
  private readonly actions$ = inject(Actions);
  private readonly store = inject(Store);
  private readonly uuids = inject(UuidService);
  private readonly hub = inject(WebsocketService);
  /**
   * Called directly, past the store, for runs that are not on screen: their content must not
   * replace the shown run.
   */
  private readonly prueflaeufe = inject(op.PrueflaufQueryService);
  private readonly prueflaufAntworten = inject(PrueflaufAntworten);
  /**
   * These signals are read when an action arrives, so a request carries the state of that moment
   * and not that of the time the effects were set up.
   */
  private readonly veranstaltung = this.store.selectSignal(getAktuelleVeranstaltungZuletztGewaehlt);
  private readonly status = this.store.selectSignal(getPrueflaufStatus);
  private readonly aktuellerPrueflauf = this.store.selectSignal(getAktuellenPrueflauf);
  private readonly pruefobjekt = this.store.selectSignal(getAktuellesPruefobjektAnzahl);
  private readonly rolleId = this.store.selectSignal(getRolleId);
  private readonly page = this.store.selectSignal(getPageState);
  private readonly prueflauf = this.store.selectSignal(getPrueflauf);
  /**
   * Known as soon as a run has been asked for, while prueflauf is still null.
   */
  private readonly prueflaufId = this.store.selectSignal(getPrueflaufId);
  private readonly antworten = this.store.selectSignal(getAntworten);

  /**
   * Runs that are known to be deleted are dropped before any request, since asking for one could
   * begin it anew. The switchMap lets a newer load abandon a search in the list that is still
   * waiting; requests already dispatched go on, and the reducer sorts out their answers by its
   * anfragen.
   */
  readonly datenLaden$ = createEffect(() =>
    this.actions$.pipe(
      ofType(ui.PAGE_DATEN_LADEN),
      map(() => this.prueflaufRequest()),
      filter((request) => request !== null),
      filter(({ prueflauf_id }) => !this.page().geloeschte.includes(prueflauf_id)),
      switchMap((request) =>
        this.istSicherDa() ? of(new op.GetVeranstaltungPrueflaufAction(request)) : this.sucheInDerListe(request),
      ),
    ),
  );

  /** A question that got lost is asked again in the same way. */
  readonly verloreneFrage$ = createEffect(() =>
    inject(SessionDataEffects).due$.pipe(
      filter(({ type }) => type === op.GET_VERANSTALTUNG_PRUEFLAUF),
      map(() => new ui.PageLoadDataAction()),
    ),
  );

  /**
   * Dispatches nothing itself: the service takes over the request. An answer for which the request
   * cannot be completed, for example without a role, is not passed on.
   */
  readonly aufgabePruefen$ = createEffect(
    () =>
      this.actions$.pipe(
        ofType<ui.AufgabePruefenAction>(ui.AUFGABE_PRUEFEN),
        tap((action) => {
          const request = this.antwortRequest(action);
          if (request) {
            // The filter drops a missing title, so no stray colon remains: "Tor 3" and "Schloss"
            // give "Tor 3: Schloss", without the first it is just "Schloss".
            const betreff = [this.prueflauf()?.pruefobjekt_titel, action.prueflaufAufgabe.titel]
              .filter(Boolean)
              .join(': ');
            void this.prueflaufAntworten.geben(request, betreff);
          }
        }),
      ),
    { dispatch: false },
  );

  /**
   * Hands on the time of the request and not of its arrival: an answer given between the two need
   * not be in this payload, so its absence proves nothing.
   */
  readonly gezeigt$ = createEffect(
    () =>
      this.actions$.pipe(
        ofType<op.GetVeranstaltungPrueflaufErfolgreichAction>(op.GET_VERANSTALTUNG_PRUEFLAUF_ERFOLGREICH),
        tap(({ payload, prueflaufRequest }) =>
          this.prueflaufAntworten.gezeigt(payload, prueflaufRequest.zeitpunkt_utc),
        ),
      ),
    { dispatch: false },
  );

  /** A lost answer may have arrived, and the server refuses some only after it has accepted them. */
  readonly antwortNachfragen$ = createEffect(() =>
    this.actions$.pipe(
      ofType(op.POST_AUFGABE_PRUEFEN_ERFOLGREICH, op.POST_AUFGABE_PRUEFEN_FEHLER),
      debounceTime(BEDENKZEIT),
      filter(
        () =>
          Object.values(this.antworten()).some((antwort) => antwort?.istAngenommen) ||
          Object.keys(this.prueflaufAntworten.fehlende(this.prueflaufId() ?? '')).length > 0,
      ),
      map(() => new ui.PageLoadDataAction()),
    ),
  );

  /** The same for a run that the user has left for the next one. It is in the list, so asking does not begin it. */
  readonly verlassenenNachfragen$ = createEffect(
    () =>
      this.actions$.pipe(
        ofType<op.GetVeranstaltungPrueflaufStatusErfolgreichAction>(op.GET_VERANSTALTUNG_PRUEFLAUF_STATUS_ERFOLGREICH),
        auditTime(ZEIGEFRIST),
        mergeMap(({ payload: { aktuelle, abgeschlossene }, prueflaufStatusRequest }) =>
          [...(aktuelle ?? []), ...(abgeschlossene ?? [])]
            .filter(({ prueflauf_id }) => this.prueflaufAntworten.istUngewiss(prueflauf_id))
            .map(({ prueflauf_id, pruefobjekt_id }) => ({ ...prueflaufStatusRequest, prueflauf_id, pruefobjekt_id })),
        ),
        mergeMap((request) => {
          // The same time goes into the request and to gezeigt, so the service judges the content
          // by when it was asked for. A failure is swallowed for this one run only, which keeps
          // the effect and the other requests alive; the next status answer asks again if the run
          // is still uncertain.
          const zeitpunkt_utc = new Date().toISOString();
          return this.prueflaeufe.getVeranstaltungPrueflauf({ ...request, zeitpunkt_utc }).pipe(
            tap((prueflauf) => this.prueflaufAntworten.gezeigt(prueflauf, zeitpunkt_utc)),
            catchError(() => EMPTY),
          );
        }),
      ),
    { dispatch: false },
  );

  /** The hub would have told of a deletion. */
  private istSicherDa(): boolean {
    // With no run shown there is nothing to look up. Otherwise the content must have been asked
    // for since the hub connected: connected at 10:00, a run asked for at 10:05 passes, one from
    // 09:55 has to be looked up. Without a connection the limit is Infinity, and a missing
    // standVon parses to NaN; both compare as false and lead to the list.
    const { prueflauf, standVon } = this.page();
    return !prueflauf || Date.parse(`${standVon}`) >= (this.hub.verbundenSeit() ?? Infinity);
  }

  /** Asks for the run only if the list still has it. One that has just begun is there only at the second look. */
  private sucheInDerListe(request: op.PrueflaufRequest, istZweiterBlick = false): Observable<Action> {
    const { prueflauf_id, pruefplan_id, veranstaltung_id, zeitpunkt_utc } = request;
    // Keep this one object for both the dispatch and the comparison below: the answer is
    // recognised by identity, so a copy with equal values would never match, and status answers to
    // other requests are ignored.
    const frage = { pruefplan_id, rolle_id: this.rolleId() ?? '', veranstaltung_id, zeitpunkt_utc };
    const antwort$ = this.actions$.pipe(
      ofType<op.GetVeranstaltungPrueflaufStatusErfolgreichAction>(op.GET_VERANSTALTUNG_PRUEFLAUF_STATUS_ERFOLGREICH),
      filter(({ prueflaufStatusRequest }) => prueflaufStatusRequest === frage),
      take(1),
      switchMap(({ payload: { aktuelle, abgeschlossene } }) => {
        // A run counts as present whether it is current or completed, and either list may be
        // missing.
        if ([...(aktuelle ?? []), ...(abgeschlossene ?? [])].some((lauf) => lauf.prueflauf_id === prueflauf_id)) {
          return of(new op.GetVeranstaltungPrueflaufAction(request));
        }
        // Absent at the second look means deleted. After the first look the request is built
        // afresh once the delay is over, as time, plan or role may have changed; if none can be
        // built by then, the search ends without a result.
        return istZweiterBlick
          ? of(new ui.PrueflaufGeloeschtAction(prueflauf_id))
          : timer(ZEIGEFRIST).pipe(
              map(() => this.prueflaufRequest()),
              filter((spaetere) => spaetere !== null),
              switchMap((spaetere) => this.sucheInDerListe(spaetere, true)),
            );
      }),
      // The next run would begin as this one.
      takeUntil(this.actions$.pipe(ofType(ui.PAGE_STATE_RESET))),
    );
    // The order matters: merge subscribes to antwort$ first, so it is already listening when the
    // question is dispatched.
    return merge(antwort$, of(new op.GetVeranstaltungPrueflaufStatusAction(frage)));
  }

  /**
   * The id comes from the shown run, else from the current one in the home state, else from the
   * last one asked for; only then is a new one generated. So a first load that failed for id A is
   * tried again with A and does not begin a second run.
   */
  private prueflaufRequest(): op.PrueflaufRequest | null {
    const { pruefplan, pruefer_rolle } = this.status() ?? {};
    const veranstaltung = this.veranstaltung();
    const aktueller = this.aktuellerPrueflauf();
    const prueflauf = this.prueflauf();
    // The user may have chosen another plan or role since the run was left.
    const istDessenListe =
      !prueflauf || (prueflauf.pruefplan_id === pruefplan?.pruefplan_id && !!(aktueller ?? this.pruefobjekt()));
    // A missing rolle inside pruefer_rolle does not prevent loading, unlike in antwortRequest:
    // such a user can look at the run but not answer. Without a plan, a pruefer_rolle or a
    // veranstaltung there is no request.
    return pruefplan && pruefer_rolle && veranstaltung && istDessenListe
      ? {
          prueflauf_id:
            prueflauf?.prueflauf_id ?? aktueller?.prueflauf_id ?? this.prueflaufId() ?? this.uuids.generateUUID(),
          pruefobjekt_id: aktueller?.pruefobjekt_id ?? this.pruefobjekt()?.pruefobjekt_id ?? null,
          pruefplan_id: pruefplan.pruefplan_id,
          veranstaltung_id: veranstaltung.veranstaltung_id,
          rolle_id: pruefer_rolle.rolle?.rolle_id ?? '',
          zeitpunkt_utc: new Date().toISOString(),
        }
      : null;
  }

  /**
   * Takes run and plan from the shown run and not from the home state, so that the answer belongs
   * to what the user sees.
   */
  private antwortRequest({
    prueflaufAufgabe,
    prueflaufAntwort,
  }: ui.AufgabePruefenAction): op.PrueflaufAufgabeAntwortRequest | null {
    const prueflauf = this.prueflauf();
    const rolle = this.status()?.pruefer_rolle?.rolle;
    const veranstaltung = this.veranstaltung();
    // The time set here is later subtracted from that of a load: the reducer drops an accepted
    // answer that is still not shown once the difference reaches BEDENKZEIT. Both times must
    // therefore come from the same clock, this device's.
    return prueflaufAufgabe && prueflaufAntwort && prueflauf && rolle && veranstaltung
      ? {
          prueflauf_id: prueflauf.prueflauf_id,
          antwort_id: prueflaufAntwort.antwort_id,
          pruefplan_id: prueflauf.pruefplan_id,
          pruefaufgabe_id: prueflaufAufgabe.pruefaufgabe_id,
          pruefobjekt_id: this.pruefobjekt()?.pruefobjekt_id ?? prueflauf.pruefobjekt_id,
          rolle_id: rolle.rolle_id,
          veranstaltung_id: veranstaltung.veranstaltung_id,
          zeitpunkt_utc: new Date().toISOString(),
        }
      : null;
  }
}
