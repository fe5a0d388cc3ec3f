/*
 * Builds the page's state from the shared form slice and adds selectors for its two loaded values,
 * the description and the image ids. The page and both effect classes read the state through what
 * is exported here.
 */
import { createSelector } from '@ngrx/store';
import * as op from '@lumra-app/clients/veranstaltungen';
import { aufgabeFormularSlice } from '../aufgaben-gemeinsam/aufgabe-formular.reducer';
import * as ui from './fehlerbeschreibung.actions.ui';

export const FehlerbeschreibungFeature = 'FehlerbeschreibungPage';

/**
 * The keys of the type argument and of the last argument have to agree, and the selectors below
 * rely on the same names: fehlerBildIds comes with fehlerBildIdsLaden and fehlerBildIdsFehler.
 */
export const {
  initialPageState,
  pageReducer,
  reducers,
  getModuleState,
  getPageState,
  getAktuelleAufgabe,
  getIstUnvollstaendig,
} = aufgabeFormularSlice<{ fehlerBeschreibung: op.FehlerBeschreibung; fehlerBildIds: op.FehlerBildIds }>(
  FehlerbeschreibungFeature,
  ui,
  {
    fehlerBeschreibung: op.GET_AUFGABE_FEHLER_BESCHREIBUNG,
    fehlerBildIds: op.GET_AUFGABE_FEHLER_BILD_IDS,
  },
);

export const getFehlerBeschreibung = createSelector(getPageState, (state) => state.fehlerBeschreibung);
export const getFehlerBeschreibungLaden = createSelector(getPageState, (state) => state.fehlerBeschreibungLaden);
export const getFehlerBeschreibungFehler = createSelector(getPageState, (state) => state.fehlerBeschreibungFehler);
export const getFehlerBildIds = createSelector(getPageState, (state) => state.fehlerBildIds);
export const getFehlerBildIdsLaden = createSelector(getPageState, (state) => state.fehlerBildIdsLaden);
export const getFehlerBildIdsFehler = createSelector(getPageState, (state) => state.fehlerBildIdsFehler);
