import { inject, Signal } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Action, Selector, Store } from '@ngrx/store';
import { filter, map, mergeMap } from 'rxjs';
import * as op from '@lumra-app/clients/incidents';
import { UuidService } from '@lumra-app/providers';
import { Anlass } from 'app/shared/formular/command.service';
import { ofShownRecord } from 'app/shared/read-model';

/** What the handlers read of their screen's slice. */
interface IncidentSelectors {
  getSelectedIncidentId: Selector<object, string>;
  getIncidentDetail: Selector<object, op.IncidentDetail | null>;
  getSelectedMeldung: Selector<object, op.VerlaufEintrag | null>;
}

interface TextAction extends Action {
  payload: string;
}

/** What a message is for. It may have waited until its screen shows something else. */
export interface MeldungZiel {
  incident_id: string;
  meldung_id: string;
  istNeu: boolean;
  titel: string;
}

interface MeldungAction extends TextAction {
  ziel?: MeldungZiel;
}

/** Makes the handlers of a detail screen: all that they load and send is about the incident on it. */
export class IncidentHandler {
  private readonly actions$ = inject(Actions);
  private readonly uuids = inject(UuidService);

  private readonly incidentId: Signal<string>;
  private readonly incident: Signal<op.IncidentDetail | null>;
  private readonly meldung: Signal<op.VerlaufEintrag | null>;

  constructor(selectors: IncidentSelectors) {
    const store = inject(Store);
    this.incidentId = store.selectSignal(selectors.getSelectedIncidentId);
    this.incident = store.selectSignal(selectors.getIncidentDetail);
    this.meldung = store.selectSignal(selectors.getSelectedMeldung);
  }

  /** Loads after one of the screen's actions. */
  laden(type: string, ...Laden: (new (incident_id: string) => Action)[]) {
    return createEffect(() =>
      this.actions$.pipe(
        ofType(type),
        map(() => this.incidentId()),
        filter((id) => id !== ''),
        mergeMap((id) => Laden.map((Action) => new Action(id))),
      ),
    );
  }

  /** Loads anew when the server reports a change, also while the first answer is still on its way: it may be older. */
  neuLaden(Laden: new (incident_id: string) => Action, ...entityParts: string[]) {
    return createEffect(() =>
      this.actions$.pipe(
        ofShownRecord(
          'incident_id',
          () => ({ incident_id: this.incidentId() }),
          op.IncidentsEntityTypes.INCIDENT_ENTITY,
          ...entityParts,
        ),
        map((id) => new Laden(id)),
      ),
    );
  }

  /** Sends a command for the loaded incident; without one nothing is sent. */
  befehl<A extends Action>(
    type: A['type'],
    befehl: (request: op.IncidentRequest, anlass: Anlass<A>, incident: op.IncidentDetail) => Action,
  ) {
    return createEffect(() =>
      this.actions$.pipe(
        ofType(type),
        map((action) => {
          const incident = this.incident();
          const request = incident && incidentRequest(incident.incident_id);
          return request && befehl(request, { titel: incident.titel, action: action as A }, incident);
        }),
        filter((command) => command !== null),
      ),
    );
  }

  meldungErfassen(type: string) {
    return this.meldungSenden(type, true, op.PostIncidentMeldungErfassenAction);
  }

  meldungAendern(type: string) {
    return this.meldungSenden(type, false, op.PostIncidentMeldungAktualisierenAction);
  }

  private meldungSenden(
    type: string,
    istNeu: boolean,
    Befehl: new (request: op.IncidentMeldungRequest, anlass: Anlass) => Action,
  ) {
    return createEffect(() =>
      this.actions$.pipe(
        ofType<MeldungAction>(type),
        map((action) => ({ action, ziel: action.ziel ?? this.gezeigtes() })),
        filter(({ ziel }) => ziel?.istNeu === istNeu),
        map(({ action, ziel }) => {
          const { incident_id, meldung_id, titel } = ziel!;
          const request = { ...incidentRequest(incident_id), meldung_id, text: action.payload };
          return new Befehl(request, { titel, action, gesagtIn: meldung_id });
        }),
      ),
    );
  }

  /** The message that the user has chosen, or a new one. */
  private gezeigtes(): MeldungZiel | null {
    const [incident, meldung_id] = [this.incident(), this.meldung()?.meldung_id];
    return (
      incident && {
        incident_id: incident.incident_id,
        meldung_id: meldung_id ?? this.uuids.generateUUID(),
        istNeu: !meldung_id,
        titel: incident.titel,
      }
    );
  }

  bildHinzufuegen(type: string) {
    return this.befehl<TextAction>(
      type,
      (request, anlass) =>
        new op.PostIncidentBildHinzufuegenAction({ ...request, upload_id: anlass.action.payload }, anlass),
    );
  }

  bildEntfernen(type: string) {
    return this.befehl<TextAction>(
      type,
      (request, anlass) =>
        new op.PostIncidentBildEntfernenAction({ ...request, upload_id: anlass.action.payload }, anlass),
    );
  }
}

/** What every command for an incident begins with. */
export function incidentRequest(incident_id: string): op.IncidentRequest {
  return { incident_id, zeitpunkt_utc: new Date().toISOString() };
}
