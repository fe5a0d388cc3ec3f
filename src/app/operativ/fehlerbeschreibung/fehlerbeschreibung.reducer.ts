import * as op from '@lumra-app/clients/veranstaltungen';
import { aufgabeFormularSlice } from '../aufgaben-gemeinsam/aufgabe-formular.reducer';
import * as ui from './fehlerbeschreibung.actions.ui';

export const FehlerbeschreibungFeature = 'FehlerbeschreibungPage';

export const {
  initialPageState,
  pageReducer,
  reducers,
  getModuleState,
  getPageState,
  getAktuelleAufgabe,
  getText: getFehlerBeschreibung,
  getTextLaden: getFehlerBeschreibungLaden,
  getTextFehler: getFehlerBeschreibungFehler,
  getBildIds: getFehlerBildIds,
  getBildIdsLaden: getFehlerBildIdsLaden,
  getBildIdsFehler: getFehlerBildIdsFehler,
  getLaden,
  getLadefehler,
  getTextFehlt,
} = aufgabeFormularSlice<op.FehlerBeschreibung, op.FehlerBildIds>(FehlerbeschreibungFeature, ui, {
  text: op.GET_AUFGABE_FEHLER_BESCHREIBUNG,
  bildIds: op.GET_AUFGABE_FEHLER_BILD_IDS,
});
