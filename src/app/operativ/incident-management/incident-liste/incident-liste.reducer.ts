import type { Action } from '@ngrx/store';
import { APP_RESET_ACTION } from '@lumra-app/appstart/actions';
import type { IncidentKopf, IncidentsListResponse } from '@lumra-app/clients/incidents';
import { keepEqualParts } from 'vrek/keep-equal-parts';

/** What the slices of the three lists hold alike. */
export interface IncidentListeState {
  /** What was asked for last: an answer for another department or other events is dropped. */
  frage: string | null;
  eingangLaden: boolean;
  eingangFehler: boolean;
  selectedIncident: IncidentKopf | null;
  abgeschlosseneAnzeigen: boolean;
  letzteMeldungenAnzeigen: boolean;
  letzteSystemMeldungenAnzeigen: boolean;
  suchText: string;
}

/** What the slices of a control room hold besides. An answer that is not there yet is null. */
export interface LeitstandState extends IncidentListeState {
  eingang: IncidentKopf[] | null;
  listeLaden: boolean;
  listeFehler: boolean;
  liste: IncidentsListResponse | null;
}

export const initialIncidentListeState: IncidentListeState = {
  frage: null,
  eingangLaden: false,
  eingangFehler: false,
  selectedIncident: null,
  abgeschlosseneAnzeigen: false,
  letzteMeldungenAnzeigen: true,
  letzteSystemMeldungenAnzeigen: false,
  suchText: '',
};

export const initialLeitstandState: LeitstandState = {
  ...initialIncidentListeState,
  eingang: null,
  listeLaden: false,
  listeFehler: false,
  liste: null,
};

/** Each list has actions of its own under these names. */
type ListeUi = Record<
  | 'PAGE_STATE_RESET'
  | 'INCIDENT_AUSGEWAEHLT'
  | 'SETZE_ABGESCHLOSSENE_ANZEIGEN'
  | 'SETZE_LETZTE_MELDUNGEN_ANZEIGEN'
  | 'SETZE_LETZTE_SYSTEM_MELDUNGEN_ANZEIGEN'
  | 'SETZE_SUCHTEXT',
  string
>;

/** The types of a request, its success and its failure. */
type Laden = readonly [laden: string, erfolgreich: string, fehler: string];

interface ListeAction extends Action {
  payload?: unknown;
  funktionsbereich_id?: string;
  veranstaltung_id?: string[] | null;
}

/** The lists differ in what they load into `eingang` and `liste`, and on whose actions they listen. */
export function incidentListeReducer<S extends IncidentListeState>(
  initial: S,
  ui: ListeUi,
  laden: { eingang: Laden; liste?: Laden },
) {
  return (state: S = initial, action: ListeAction): S => {
    const { abgeschlosseneAnzeigen, letzteMeldungenAnzeigen, letzteSystemMeldungenAnzeigen } = state;
    switch (action.type) {
      case APP_RESET_ACTION:
        return initial;
      case ui.PAGE_STATE_RESET:
        return { ...initial, abgeschlosseneAnzeigen, letzteMeldungenAnzeigen, letzteSystemMeldungenAnzeigen };
      case ui.INCIDENT_AUSGEWAEHLT:
        return { ...state, selectedIncident: action.payload as IncidentKopf };
      case ui.SETZE_ABGESCHLOSSENE_ANZEIGEN:
        return { ...state, abgeschlosseneAnzeigen: !abgeschlosseneAnzeigen };
      case ui.SETZE_LETZTE_MELDUNGEN_ANZEIGEN:
        return { ...state, letzteMeldungenAnzeigen: !letzteMeldungenAnzeigen };
      case ui.SETZE_LETZTE_SYSTEM_MELDUNGEN_ANZEIGEN:
        return { ...state, letzteSystemMeldungenAnzeigen: !letzteSystemMeldungenAnzeigen };
      case ui.SETZE_SUCHTEXT:
        return { ...state, suchText: action.payload as string };
      default:
        return ladeReducer(ladeReducer(state, action, 'eingang', laden.eingang), action, 'liste', laden.liste);
    }
  };
}

function ladeReducer<S extends IncidentListeState>(
  state: S,
  action: ListeAction,
  teil: 'eingang' | 'liste',
  [laden, erfolgreich, fehler]: Laden | readonly [] = [],
): S {
  if (action.type !== laden && action.type !== erfolgreich && action.type !== fehler) {
    return state;
  }
  const frage = JSON.stringify([action.funktionsbereich_id, action.veranstaltung_id]);
  if (action.type === laden) {
    return { ...state, frage, [`${teil}Laden`]: true, [`${teil}Fehler`]: false };
  } else if (frage !== state.frage) {
    return state;
  }
  const stand = { ...state, [`${teil}Laden`]: false, [`${teil}Fehler`]: action.type === fehler };
  // After a failure, what is on screen is old, not wrong.
  return action.type === fehler
    ? stand
    : { ...stand, [teil]: keepEqualParts<unknown>(state[teil as keyof S], action.payload) };
}
