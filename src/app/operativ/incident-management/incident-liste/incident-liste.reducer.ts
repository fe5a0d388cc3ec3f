import { type Action, createSelector, type Selector } from '@ngrx/store';
import { APP_RESET_ACTION } from '@lumra-app/appstart/actions';
import type { IncidentKopf, IncidentsListResponse } from '@lumra-app/clients/incidents';
import { keepEqualParts } from 'vrek/keep-equal-parts';

/** A control room or role with the incidents that it is to see to. */
export interface IncidentGruppe {
  id: string | null | undefined;
  titel: string;
  rufnummer?: string;
  items: IncidentKopf[];
}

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
    switch (action.type) {
      case APP_RESET_ACTION:
        return initial;
      case ui.PAGE_STATE_RESET:
        // What is on screen stays until the next answer has come.
        return { ...state, selectedIncident: null, suchText: '' };
      case ui.INCIDENT_AUSGEWAEHLT:
        return { ...state, selectedIncident: action.payload as IncidentKopf };
      case ui.SETZE_ABGESCHLOSSENE_ANZEIGEN:
        return { ...state, abgeschlosseneAnzeigen: !state.abgeschlosseneAnzeigen };
      case ui.SETZE_LETZTE_MELDUNGEN_ANZEIGEN:
        return { ...state, letzteMeldungenAnzeigen: !state.letzteMeldungenAnzeigen };
      case ui.SETZE_LETZTE_SYSTEM_MELDUNGEN_ANZEIGEN:
        return { ...state, letzteSystemMeldungenAnzeigen: !state.letzteSystemMeldungenAnzeigen };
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

type Incidents = IncidentKopf[] | null;

/** How the three lists read their slices. What nobody knows yet is null. */
export function listeSelectors(getPageState: Selector<object, IncidentListeState>) {
  const getSuchText = createSelector(getPageState, (state) => state.suchText);
  const getAbgeschlosseneAnzeigen = createSelector(getPageState, (state) => state.abgeschlosseneAnzeigen);
  return {
    getSuchText,
    getAbgeschlosseneAnzeigen,
    getEingangLaden: createSelector(getPageState, (state) => state.eingangLaden),
    getSelectedIncident: createSelector(getPageState, (state) => state.selectedIncident),
    getLetzteMeldungAnzeigen: createSelector(getPageState, (state) => state.letzteMeldungenAnzeigen),
    getLetzteSystemMeldungAnzeigen: createSelector(getPageState, (state) => state.letzteSystemMeldungenAnzeigen),
    /** Those that the user looks for, in the server's order. */
    gefiltert: (getIncidents: Selector<object, Incidents>) =>
      createSelector(getIncidents, getSuchText, (incidents, suchText) => incidents && suche(incidents, suchText)),
    sichtbar: (getIncidents: Selector<object, Incidents>) =>
      createSelector(
        getIncidents,
        getAbgeschlosseneAnzeigen,
        (incidents, alle) => incidents && incidents.filter(({ ist_abgeschlossen }) => alle || !ist_abgeschlossen),
      ),
  };
}

/** How a control room reads its inbox and its list. */
export function leitstandSelectors(getPageState: Selector<object, LeitstandState>) {
  const selectors = listeSelectors(getPageState);
  const { gefiltert, sichtbar } = selectors;
  const getGefiltertEingang = gefiltert(createSelector(getPageState, ({ eingang }) => eingang));
  const getGefiltertListe = gefiltert(createSelector(getPageState, ({ liste }) => liste && (liste.items ?? [])));
  const getListeItems = sichtbar(getGefiltertListe);
  return {
    ...selectors,
    getGefiltertEingang,
    getGefiltertListe,
    getListeItems,
    getEingang: sichtbar(getGefiltertEingang),
    getListeLaden: createSelector(getPageState, (state) => state.listeLaden),
    /** An incident may stand in two groups, or in none. */
    getListeCount: createSelector(getListeItems, (items) => items && items.length),
  };
}

function suche(incidents: IncidentKopf[], suchText: string): IncidentKopf[] {
  const gesucht = suchText.toLowerCase();
  return incidents.filter(
    ({ titel, beschreibung, angelegt_benutzer }) =>
      !gesucht ||
      [titel, beschreibung, angelegt_benutzer?.display_vorname_nachname].some((text) =>
        text?.toLowerCase().includes(gesucht),
      ),
  );
}
