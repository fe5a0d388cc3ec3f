import * as op from '@lumra-app/clients/veranstaltungen';
import { aufgabeFormularSlice } from '../aufgaben-gemeinsam/aufgabe-formular.reducer';
import * as ui from './aufgabebemerkung.actions.ui';

export const AufgabebemerkungFeature = 'AufgabebemerkungPage';

export const {
  initialPageState,
  pageReducer,
  reducers,
  getModuleState,
  getPageState,
  getAktuelleAufgabe,
  getText: getAufgabeBemerkung,
  getTextLaden: getAufgabeBemerkungLaden,
  getTextFehler: getAufgabeBemerkungFehler,
  getBildIds: getAufgabeBildIds,
  getBildIdsLaden: getAufgabeBildIdsLaden,
  getBildIdsFehler: getAufgabeBildIdsFehler,
  getLaden,
  getLadefehler,
  getTextFehlt,
} = aufgabeFormularSlice<op.AufgabeBemerkung, op.AufgabeBildIds>(AufgabebemerkungFeature, ui, {
  text: op.GET_AUFGABE_BEMERKUNG,
  bildIds: op.GET_AUFGABE_BILD_IDS,
});
