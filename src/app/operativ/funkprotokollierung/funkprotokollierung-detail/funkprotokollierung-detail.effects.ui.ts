import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Action, Store } from '@ngrx/store';
import { filter, map, mergeMap, Observable, tap } from 'rxjs';
import * as incidents from '@lumra-app/clients/incidents';
import * as op from '@lumra-app/clients/veranstaltungen';
import { NotificationService, UuidService } from '@lumra-app/providers';
import { getAktuelleVeranstaltung } from '../../app-state/app.state.reducer';
import * as ui from './funkprotokollierung-detail.actions.ui';
import {
  type Danach,
  eintragIdOf,
  type Fall,
  fallIdOf,
  getAktuelleMeldung,
  getAktuellerProtokollFall,
  type Meldung,
} from './funkprotokollierung-detail.reducer';

const MINUTE = 60_000;
const UEBERGABE_ANZEIGE = 2000;

/** What every body says about itself. */
interface Kopf {
  veranstaltung_id: string;
  zeitpunkt_utc: string;
}

@Injectable()
export class FunkprotokollierungDetailPageUiEffects {
  private readonly actions$ = inject(Actions);
  private readonly notifications = inject(NotificationService);
  private readonly uuids = inject(UuidService);
  private readonly store = inject(Store);

  private readonly veranstaltung = this.store.selectSignal(getAktuelleVeranstaltung);
  private readonly fall = this.store.selectSignal(getAktuellerProtokollFall);
  private readonly meldung = this.store.selectSignal(getAktuelleMeldung);

  readonly datenLaden$ = createEffect(() => this.laden<ui.PageStateResetAction>(ui.PAGE_STATE_RESET));
  readonly fallNeuLaden$ = createEffect(() => this.laden<ui.FallNeuLadenAction>(ui.FALL_NEU_LADEN));

  readonly protokollFallEntfernen$ = createEffect(() =>
    this.mit(ui.PROTOKOLL_FALL_ENTFERNEN, this.fall, (kopf, { fall_id }) => [
      new op.PostFunkprotokollFallEntfernenAction({ fall_id, ...kopf }),
    ]),
  );

  readonly protokollEintragEntfernen$ = createEffect(() =>
    this.mit(ui.MELDUNG_ENTFERNEN, this.meldung, (kopf, { fall_id, eintrag_id }) =>
      eintrag_id ? [new op.PostFunkprotokollEintragEntfernenAction({ fall_id, eintrag_id, ...kopf })] : [],
    ),
  );

  readonly nachEintragEntfernen$ = createEffect(() =>
    this.actions$.pipe(
      ofType(op.POST_FUNKPROTOKOLL_EINTRAG_ENTFERNEN_ERFOLGREICH),
      filter(() => !!this.fall() && !this.meldung()),
      map(() => new ui.NeueMeldungAction()),
    ),
  );

  readonly protokollEintragSpeichern$ = createEffect(() =>
    this.mit(ui.MELDUNG_SPEICHERN, this.meldung, (kopf, meldung, { neu }: ui.MeldungSpeichernAction) => [
      new op.PostFunkprotokollEintragErfassenAction(
        this.eintragBody(kopf, meldung, meldung.fall_id ?? this.fall()?.fall_id),
      ),
      ...(neu ? [new ui.NeueMeldungAction()] : []),
    ]),
  );

  readonly protokollFallUndEintragSpeichern$ = createEffect(() =>
    this.mit(
      ui.PROTOKOLL_FALL_UND_MELDUNG_SPEICHERN,
      this.fall,
      (kopf, fall, { neuerFall, neuerEintrag }: ui.ProtokollFallUndMeldungSpeichernAction) => {
        const meldung = this.meldung();
        if (!meldung) {
          return [];
        }
        const danach: Danach = { neuerFall, neuerEintrag, titel: fall.titel };
        const body = this.fallBody(kopf, fall);
        return [
          new op.PostFunkprotokollFallErfassenAction(body, danach),
          new op.PostFunkprotokollEintragErfassenAction(this.eintragBody(kopf, meldung, body.fall_id), danach),
        ];
      },
    ),
  );

  readonly protokollFallSpeichern$ = createEffect(() =>
    this.mit(ui.PROTOKOLL_FALL_SPEICHERN, this.fall, (kopf, fall, { neu }: ui.ProtokollFallSpeichernAction) => [
      new op.PostFunkprotokollFallErfassenAction(this.fallBody(kopf, fall)),
      ...(neu ? [new ui.NeueMeldungAction()] : []),
    ]),
  );

  readonly protokollFallAbschliessen$ = createEffect(() =>
    this.mit(ui.PROTOKOLL_FALL_ABSCHLIESSEN, this.fall, (kopf, fall) => [
      new op.PostFunkprotokollFallAbschliessenAction({ fall_id: fall.fall_id ?? this.uuids.generateUUID(), ...kopf }),
    ]),
  );

  readonly protokollFallReaktivieren$ = createEffect(() =>
    this.mit(ui.PROTOKOLL_FALL_REAKTIVIEREN, this.fall, (kopf, { fall_id }) => [
      new op.PostFunkprotokollFallReaktivierenAction({ fall_id, ...kopf }),
    ]),
  );

  readonly incidentErstellen$ = createEffect(() =>
    this.mit(ui.NEUER_INCIDENT, this.fall, (kopf, { fall_id }) =>
      fall_id
        ? [
            new incidents.PostIncidentAnlegenAusFunkprotokollAction({
              incident_id: this.uuids.generateUUID(),
              fall_id,
              ...kopf,
            }),
          ]
        : [],
    ),
  );

  readonly incidentErstellt$ = createEffect(
    () =>
      this.actions$.pipe(
        ofType(incidents.POST_INCIDENT_ANLEGEN_AUS_FUNKPROTOKOLL_ERFOLGREICH),
        tap(() =>
          this.notifications.showInfo('Der Incident wurde ans Incident-Management weiter gegeben.', UEBERGABE_ANZEIGE),
        ),
      ),
    { dispatch: false },
  );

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

  /** Answers a command for the record on screen, if there is one and an event that it belongs to. */
  private mit<A extends Action, T>(
    type: string,
    datensatz: () => T | null,
    befehle: (kopf: Kopf, datensatz: T, action: A) => Action[],
  ): Observable<Action> {
    return this.actions$.pipe(
      ofType<A>(type),
      mergeMap((action) => {
        const [record, veranstaltung] = [datensatz(), this.veranstaltung()];
        const zeitpunkt_utc = new Date().toISOString();
        return record && veranstaltung
          ? befehle({ veranstaltung_id: veranstaltung.veranstaltung_id, zeitpunkt_utc }, record, action)
          : [];
      }),
    );
  }

  private fallBody(kopf: Kopf, fall: Fall): op.FunkprotokollFallRequest {
    const { titel, erinnerung_in_minuten } = fall;
    return {
      fall_id: fallIdOf(fall) ?? this.uuids.generateUUID(),
      titel,
      ...kopf,
      erinnerung_in_minuten,
      erinnerung_zeitpunkt_utc: new Date(Date.parse(kopf.zeitpunkt_utc) + erinnerung_in_minuten * MINUTE).toISOString(),
    };
  }

  private eintragBody(kopf: Kopf, meldung: Meldung, fall_id?: string | null): op.FunkprotokollEintragRequest {
    const { melde_zeitpunkt_utc, melder, text } = meldung;
    const eintrag_id = eintragIdOf(meldung) ?? this.uuids.generateUUID();
    return { fall_id, eintrag_id, melde_zeitpunkt_utc, melder, text, ...kopf };
  }
}
