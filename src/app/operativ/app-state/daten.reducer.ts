/*
 * Holds the data that several pages share: the user, the tenant, the current events, and the head
 * data and rights of the chosen event. The three kinds of data that belong to an event are guarded
 * twice: choosing another event empties them, and an answer asked for a different event is
 * ignored. A change of tenant goes further and discards all but the user. Queries follow one
 * pattern of loading flag, result and error flag, in which a failure does not remove what was
 * loaded before.
 */
import * as benutzerverwaltung from '@lumra-app/clients/benutzerverwaltung';
import * as veranstaltungen from '@lumra-app/clients/veranstaltungen';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import { MANDANT_SETZEN, MandantSetzenAction } from '@lumra-app/mandant/actions';
import { AKTUELLE_VERANSTALTUNG_SETZEN, AktuelleVeranstaltungSetzenAction } from './actions/veranstaltung.actions';

export interface DatenState {
  /** The tenant whose events these are. */
  mandantId: string | null;
  /**
   * Not bound to a tenant, so it is the one loaded value that a change of tenant keeps.
   */
  benutzer: benutzerverwaltung.Benutzer | null;
  benutzerLaden: boolean;
  /**
   * Like the other error flags, it is cleared by a success and not by the start of a query, so the
   * error remains visible during a retry.
   */
  benutzerFehler: boolean;
  platform: string;
  /**
   * Replaced as a whole by a successful answer; a failure leaves the former list.
   */
  aktuelleVeranstaltungen: veranstaltungen.Veranstaltung[] | null;
  aktuelleVeranstaltungenLaden: boolean;
  aktuelleVeranstaltungenFehler: boolean;
  /**
   * Belongs to aktuelleVeranstaltung, as do the Deckblatt and the message rights below, so these
   * have to change along with it.
   */
  veranstaltungBerechtigung: veranstaltungen.VeranstaltungBerechtigung | null;
  veranstaltungBerechtigungLaden: boolean;
  veranstaltungBerechtigungFehler: boolean;
  veranstaltungDeckblatt: veranstaltungen.VeranstaltungDetail | null;
  veranstaltungDeckblattLaden: boolean;
  veranstaltungDeckblattFehler: boolean;
  veranstaltungMitteilungBerechtigung: veranstaltungen.VeranstaltungMitteilungBerechtigung | null;
  veranstaltungMitteilungBerechtigungLaden: boolean;
  veranstaltungMitteilungBerechtigungFehler: boolean;
  /**
   * The record as it was when chosen. A newer version may be in the list, so compare by id and not
   * by object.
   */
  aktuelleVeranstaltung: veranstaltungen.Veranstaltung | null;
}

/**
 * Also the result of a reset, so this one object is shared and must not be altered in place.
 */
export const initialDatenState: DatenState = {
  mandantId: null,
  benutzer: null,
  benutzerLaden: false,
  benutzerFehler: false,
  platform: 'mobile',
  aktuelleVeranstaltungen: [],
  aktuelleVeranstaltungenLaden: false,
  aktuelleVeranstaltungenFehler: false,
  veranstaltungBerechtigung: null,
  veranstaltungBerechtigungLaden: false,
  veranstaltungBerechtigungFehler: false,
  veranstaltungDeckblatt: null,
  veranstaltungDeckblattLaden: false,
  veranstaltungDeckblattFehler: false,
  veranstaltungMitteilungBerechtigung: null,
  veranstaltungMitteilungBerechtigungLaden: false,
  veranstaltungMitteilungBerechtigungFehler: false,
  aktuelleVeranstaltung: null,
};

/**
 * The union lets the switch below narrow the action by its type, which makes the payload
 * accessible in each case with its proper type.
 */
export type DatenActions =
  | AppResetAction
  | MandantSetzenAction
  | AktuelleVeranstaltungSetzenAction
  | benutzerverwaltung.GetBenutzerInfoActions
  | veranstaltungen.GetVeranstaltungenAktuelleActions
  | veranstaltungen.GetVeranstaltungDeckblattActions
  | veranstaltungen.GetVeranstaltungMitteilungBerechtigungActions
  | veranstaltungen.GetVeranstaltungBerechtigungActions;

/** An answer that was asked for another event than the chosen one says nothing about what is on the screen. */
function istFremd(state: DatenState, action: { veranstaltung_id: string }): boolean {
  // With B chosen, an answer asked for A is foreign. Without a chosen event nothing is foreign and
  // the answer is taken.
  return !!state.aktuelleVeranstaltung && state.aktuelleVeranstaltung.veranstaltung_id !== action.veranstaltung_id;
}

/**
 * Actions of the whole app pass through here, and those that concern other features must come back
 * with the same state object.
 */
export function datenReducer(state = initialDatenState, action: DatenActions): DatenState {
  switch (action.type) {
    // Unlike a change of tenant, a reset drops the user too.
    case APP_RESET_ACTION:
      return initialDatenState;

    // An event belongs to its tenant: asked for under another one, the server would refuse it.
    case MANDANT_SETZEN: {
      // An action without a tenant counts as null, which equals the initial value.
      const mandantId = action.mandant?.mandant_id ?? null;
      // Setting the same tenant again returns the same object, so choice and loaded data stay and
      // selectors do not fire. Going from ost to see starts from the initial state, with only the
      // user carried over and see entered as the tenant.
      return mandantId === state.mandantId ? state : { ...initialDatenState, benutzer: state.benutzer, mandantId };
    }

    case AKTUELLE_VERANSTALTUNG_SETZEN: {
      // Compares ids, so choosing a newer record of the same event keeps its data. A null payload
      // also counts as the same: the data stay when the choice is taken back. A choice after that
      // has no former id to match, so its data start empty.
      const gleiche =
        !action.payload || action.payload.veranstaltung_id === state.aktuelleVeranstaltung?.veranstaltung_id;
      return {
        ...state,
        aktuelleVeranstaltung: action.payload,
        // Another event must not show the former one's head data, nor grant its rights.
        veranstaltungDeckblatt: gleiche ? state.veranstaltungDeckblatt : null,
        veranstaltungBerechtigung: gleiche ? state.veranstaltungBerechtigung : null,
        veranstaltungMitteilungBerechtigung: gleiche ? state.veranstaltungMitteilungBerechtigung : null,
      };
    }

    // Only marks the query as running; the user known so far stays available meanwhile.
    case benutzerverwaltung.GET_BENUTZER_INFO:
      return { ...state, benutzerLaden: true };
    case benutzerverwaltung.GET_BENUTZER_INFO_ERFOLGREICH:
      return { ...state, benutzer: action.payload, benutzerLaden: false, benutzerFehler: false };
    case benutzerverwaltung.GET_BENUTZER_INFO_FEHLER:
      return { ...state, benutzerLaden: false, benutzerFehler: true };

    case veranstaltungen.GET_VERANSTALTUNGEN_AKTUELLE:
      return { ...state, aktuelleVeranstaltungenLaden: true };
    // The chosen event is not touched, even if the new list lacks it; getAktuelleVeranstaltung
    // then gives null.
    case veranstaltungen.GET_VERANSTALTUNGEN_AKTUELLE_ERFOLGREICH:
      return {
        ...state,
        aktuelleVeranstaltungen: action.payload,
        aktuelleVeranstaltungenLaden: false,
        aktuelleVeranstaltungenFehler: false,
      };
    case veranstaltungen.GET_VERANSTALTUNGEN_AKTUELLE_FEHLER:
      return { ...state, aktuelleVeranstaltungenLaden: false, aktuelleVeranstaltungenFehler: true };

    case veranstaltungen.GET_VERANSTALTUNG_DECKBLATT:
      return { ...state, veranstaltungDeckblattLaden: true };
    // A foreign answer changes nothing, not even the loading flag. If A answers late while B is
    // loading, the display of B goes on waiting for its own answer.
    case veranstaltungen.GET_VERANSTALTUNG_DECKBLATT_ERFOLGREICH:
      return istFremd(state, action)
        ? state
        : {
            ...state,
            veranstaltungDeckblatt: action.payload,
            veranstaltungDeckblattLaden: false,
            veranstaltungDeckblattFehler: false,
          };
    // An error of the former event is ignored as well, since it would otherwise appear as an error
    // of the chosen one. For the chosen event, head data already loaded stay beside the error
    // flag.
    case veranstaltungen.GET_VERANSTALTUNG_DECKBLATT_FEHLER:
      return istFremd(state, action)
        ? state
        : { ...state, veranstaltungDeckblattLaden: false, veranstaltungDeckblattFehler: true };

    case veranstaltungen.GET_VERANSTALTUNG_MITTEILUNG_BERECHTIGUNG:
      return { ...state, veranstaltungMitteilungBerechtigungLaden: true };
    // Checked by the id the query was made with, in the same way as the Deckblatt.
    case veranstaltungen.GET_VERANSTALTUNG_MITTEILUNG_BERECHTIGUNG_ERFOLGREICH:
      return istFremd(state, action)
        ? state
        : {
            ...state,
            veranstaltungMitteilungBerechtigung: action.payload,
            veranstaltungMitteilungBerechtigungLaden: false,
            veranstaltungMitteilungBerechtigungFehler: false,
          };
    // Needs no substitute record: if no rights are loaded the value stays null, which
    // getUserDarfVeranstaltungMitteilungSenden counts as not allowed.
    case veranstaltungen.GET_VERANSTALTUNG_MITTEILUNG_BERECHTIGUNG_FEHLER:
      return istFremd(state, action)
        ? state
        : {
            ...state,
            veranstaltungMitteilungBerechtigungLaden: false,
            veranstaltungMitteilungBerechtigungFehler: true,
          };

    case veranstaltungen.GET_VERANSTALTUNG_BERECHTIGUNG:
      return { ...state, veranstaltungBerechtigungLaden: true };
    // Also replaces a record that an earlier failure has put in, and clears the error that went
    // with it.
    case veranstaltungen.GET_VERANSTALTUNG_BERECHTIGUNG_ERFOLGREICH:
      return istFremd(state, action)
        ? state
        : {
            ...state,
            veranstaltungBerechtigung: action.payload,
            veranstaltungBerechtigungLaden: false,
            veranstaltungBerechtigungFehler: false,
          };
    // If A was loaded with the lead, a failure for A keeps true. If B is chosen and has no rights
    // yet, a failure gives a record for B with false. With no event chosen the value stays null.
    // In all three cases the error flag is set, so a denied lead can be told from a failed query.
    case veranstaltungen.GET_VERANSTALTUNG_BERECHTIGUNG_FEHLER:
      return istFremd(state, action)
        ? state
        : {
            ...state,
            // Who loses the connection keeps the rights already loaded; without any, the event is not theirs to lead.
            veranstaltungBerechtigung:
              state.veranstaltungBerechtigung ??
              (state.aktuelleVeranstaltung && {
                veranstaltung_id: state.aktuelleVeranstaltung.veranstaltung_id,
                benutzer_ist_veranstaltungsleiter: false,
              }),
            veranstaltungBerechtigungLaden: false,
            veranstaltungBerechtigungFehler: true,
          };

    // Returns the very same object, which keeps the memoised selectors from computing again.
    default:
      return state;
  }
}
