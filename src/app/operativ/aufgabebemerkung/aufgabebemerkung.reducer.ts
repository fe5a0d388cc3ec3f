/*
 * Builds the state of the remark page from the shared slice for task forms, with one entry for the
 * remark and one for the photo ids. The selectors below read the page state that the slice
 * provides.
 */
import { createSelector } from '@ngrx/store';
import * as op from '@lumra-app/clients/veranstaltungen';
import { aufgabeFormularSlice } from '../aufgaben-gemeinsam/aufgabe-formular.reducer';
import * as ui from './aufgabebemerkung.actions.ui';

/**
 * The module registers the reducers under this name and the slice receives the same one, so both
 * have to use this constant.
 */
export const AufgabebemerkungFeature = 'AufgabebemerkungPage';

/**
 * Each key yields three state fields: bildIds comes with bildIdsLaden and bildIdsFehler.
 */
export const {
  initialPageState,
  pageReducer,
  reducers,
  getModuleState,
  getPageState,
  getAktuelleAufgabe,
  getIstUnvollstaendig,
} = aufgabeFormularSlice<{ aufgabeBemerkung: op.AufgabeBemerkung; bildIds: op.AufgabeBildIds }>(
  AufgabebemerkungFeature,
  ui,
  {
    aufgabeBemerkung: op.GET_AUFGABE_BEMERKUNG,
    bildIds: op.GET_AUFGABE_BILD_IDS,
  },
);

export const getAufgabeBemerkung = createSelector(getPageState, (state) => state.aufgabeBemerkung);
export const getAufgabeBemerkungLaden = createSelector(getPageState, (state) => state.aufgabeBemerkungLaden);
export const getAufgabeBemerkungFehler = createSelector(getPageState, (state) => state.aufgabeBemerkungFehler);
export const getAufgabeBildIds = createSelector(getPageState, (state) => state.bildIds);
export const getAufgabeBildIdsLaden = createSelector(getPageState, (state) => state.bildIdsLaden);
export const getAufgabeBildIdsFehler = createSelector(getPageState, (state) => state.bildIdsFehler);
