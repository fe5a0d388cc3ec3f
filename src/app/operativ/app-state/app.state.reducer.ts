/*
 * Names the global feature and offers the selectors through which pages read it. Nearly all of
 * them take one field from the data state; the last ones combine several fields into answers that
 * are not stored, namely whether the user may send messages and which chosen event is still
 * current. As these are derived, they follow a change of their sources without a further action.
 */
import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { DatenActions, datenReducer, DatenState } from './daten.reducer';

/**
 * Part of the state's shape: a test that builds the root state by hand has to use the same key.
 */
export const globalFeatureName = 'GlobalAppState';

export interface GlobalAppState {
  daten: DatenState;
}

export const reducers: ActionReducerMap<GlobalAppState, DatenActions> = { daten: datenReducer };

export const getGlobalAppState = createFeatureSelector<GlobalAppState>(globalFeatureName);
/**
 * Common base of the selectors below. They are memoised, so a projector runs again only when its
 * input has changed by reference, which relies on the reducer returning the same object when
 * nothing has changed.
 */
export const getDaten = createSelector(getGlobalAppState, (state) => state.daten);

export const getBenutzer = createSelector(getDaten, (daten) => daten.benutzer);
export const getBenutzerLaden = createSelector(getDaten, (daten) => daten.benutzerLaden);
export const getBenutzerFehler = createSelector(getDaten, (daten) => daten.benutzerFehler);
export const getPlatform = createSelector(getDaten, (daten) => daten.platform);

/**
 * Starts as an empty list, so before the first load it looks like an answer without events; the
 * loading and error flags tell more.
 */
export const getAktuelleVeranstaltungen = createSelector(getDaten, (daten) => daten.aktuelleVeranstaltungen);
export const getAktuelleVeranstaltungenLaden = createSelector(getDaten, (daten) => daten.aktuelleVeranstaltungenLaden);
export const getAktuelleVeranstaltungenFehler = createSelector(
  getDaten,
  (daten) => daten.aktuelleVeranstaltungenFehler,
);

/**
 * Null before the first load and again after another event has been chosen, until its own data
 * arrive.
 */
export const getVeranstaltungDeckblatt = createSelector(getDaten, (daten) => daten.veranstaltungDeckblatt);
export const getVeranstaltungDeckblattLaden = createSelector(getDaten, (daten) => daten.veranstaltungDeckblattLaden);
export const getVeranstaltungDeckblattFehler = createSelector(getDaten, (daten) => daten.veranstaltungDeckblattFehler);

export const getVeranstaltungMitteilungBerechtigung = createSelector(
  getDaten,
  (daten) => daten.veranstaltungMitteilungBerechtigung,
);
export const getVeranstaltungMitteilungBerechtigungLaden = createSelector(
  getDaten,
  (daten) => daten.veranstaltungMitteilungBerechtigungLaden,
);
export const getVeranstaltungMitteilungBerechtigungFehler = createSelector(
  getDaten,
  (daten) => daten.veranstaltungMitteilungBerechtigungFehler,
);

/**
 * After a failed query this may be a stand-by record that denies the lead, so a value here does
 * not prove that the server has answered; the error flag tells.
 */
export const getVeranstaltungBerechtigung = createSelector(getDaten, (daten) => daten.veranstaltungBerechtigung);
export const getVeranstaltungBerechtigungLaden = createSelector(
  getDaten,
  (daten) => daten.veranstaltungBerechtigungLaden,
);
export const getVeranstaltungBerechtigungFehler = createSelector(
  getDaten,
  (daten) => daten.veranstaltungBerechtigungFehler,
);

/**
 * One of the two rights is enough. Rights not loaded count as missing, and the double negation
 * turns null or undefined into false. A leader whose message rights are still null gets true; with
 * both null the result is false.
 */
export const getUserDarfVeranstaltungMitteilungSenden = createSelector(
  getVeranstaltungBerechtigung,
  getVeranstaltungMitteilungBerechtigung,
  (berechtigung, mitteilungBerechtigung) =>
    !!berechtigung?.benutzer_ist_veranstaltungsleiter || !!mitteilungBerechtigung?.darf_mitteilungen_senden,
);

/**
 * The choice as it was made, even if the event has since left the list or changed its title. The
 * selector below checks it against the list.
 */
export const getAktuelleVeranstaltungZuletztGewaehlt = createSelector(getDaten, (daten) => daten.aktuelleVeranstaltung);

/** The chosen event as the list's own record, and only while the server lists it among the current ones. */
export const getAktuelleVeranstaltung = createSelector(
  getAktuelleVeranstaltungen,
  getAktuelleVeranstaltungZuletztGewaehlt,
  (veranstaltungen, gewaehlt) =>
    veranstaltungen?.find(
      ({ veranstaltung_id }) => veranstaltung_id !== null && veranstaltung_id === gewaehlt?.veranstaltung_id,
    ) ?? null,
);
