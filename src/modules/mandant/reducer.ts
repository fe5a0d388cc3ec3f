import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import {
  GET_MANDANT_CLIENT_CONFIG,
  GET_MANDANT_CLIENT_CONFIG_ERFOLGREICH,
  GET_MANDANT_CLIENT_CONFIG_FEHLER,
  GET_MEINE_MANDANTEN,
  GET_MEINE_MANDANTEN_ERFOLGREICH,
  GET_MEINE_MANDANTEN_FEHLER,
  GetMandantClientConfigAction,
  GetMandantClientConfigErfolgreichAction,
  GetMandantClientConfigFehlerAction,
  GetMeineMandantenAction,
  GetMeineMandantenErfolgreichAction,
  GetMeineMandantenFehlerAction,
  MandantClientConfig,
  MandantInfo,
} from '@lumra-app/clients/api';
import {
  Benutzer,
  GET_BENUTZER_INFO_ERFOLGREICH,
  GetBenutzerInfoErfolgreichAction,
} from '@lumra-app/clients/benutzerverwaltung';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import {
  IncidentsConfigTypes,
  KommunikationConfigTypes,
  MandantenConfigTypes,
  PandemieConfigTypes,
  VeranstaltungConfigTypes,
} from 'client-constants';
import { MANDANT_SETZEN, MandantSetzenAction } from './actions';

export const MandantFeature = 'Mandant';

export interface MandantState {
  mandanten: MandantInfo[];
  mandantenLaden: boolean;
  mandantenFehler: boolean;
  mandant: MandantInfo | null;
  mandantClientConfig: MandantClientConfig | null;
  /** The tenant whose configuration is held: the former one's until the answer for a new tenant arrives. */
  mandantClientConfigMandantId: string | null;
  mandantClientConfigLaden: boolean;
  mandantClientConfigFehler: boolean;
  benutzer: Benutzer | null;
}

export const initialPageState: MandantState = {
  mandanten: [],
  mandantenLaden: false,
  mandantenFehler: false,
  mandant: null,
  mandantClientConfig: null,
  mandantClientConfigMandantId: null,
  mandantClientConfigLaden: false,
  mandantClientConfigFehler: false,
  benutzer: null,
};

type Actions =
  | AppResetAction
  | MandantSetzenAction
  | GetMeineMandantenAction
  | GetMeineMandantenErfolgreichAction
  | GetMeineMandantenFehlerAction
  | GetMandantClientConfigAction
  | GetMandantClientConfigErfolgreichAction
  | GetMandantClientConfigFehlerAction
  | GetBenutzerInfoErfolgreichAction;

export function mandantReducer(state = initialPageState, action: Actions): MandantState {
  switch (action.type) {
    case APP_RESET_ACTION:
      return initialPageState;
    case MANDANT_SETZEN:
      return { ...state, mandant: action.mandant };
    case GET_MEINE_MANDANTEN:
      return { ...state, mandantenLaden: true };
    case GET_MEINE_MANDANTEN_ERFOLGREICH:
      return { ...state, mandanten: action.payload, mandantenLaden: false, mandantenFehler: false };
    case GET_MEINE_MANDANTEN_FEHLER:
      return { ...state, mandantenLaden: false, mandantenFehler: true };
    case GET_MANDANT_CLIENT_CONFIG:
      return { ...state, mandantClientConfigLaden: true };
    // The request names its tenant in optPayload; the answer for a former tenant is dropped.
    case GET_MANDANT_CLIENT_CONFIG_ERFOLGREICH:
      return action.optPayload === state.mandant?.mandant_id
        ? {
            ...state,
            mandantClientConfig: action.payload,
            mandantClientConfigMandantId: state.mandant?.mandant_id ?? null,
            mandantClientConfigLaden: false,
            mandantClientConfigFehler: false,
          }
        : state;
    case GET_MANDANT_CLIENT_CONFIG_FEHLER:
      return action.optPayload === state.mandant?.mandant_id
        ? {
            ...state,
            mandantClientConfig: null,
            mandantClientConfigMandantId: null,
            mandantClientConfigLaden: false,
            mandantClientConfigFehler: true,
          }
        : state;
    case GET_BENUTZER_INFO_ERFOLGREICH:
      return { ...state, benutzer: action.payload };
    default:
      return state;
  }
}

export const reducers: ActionReducerMap<{ mandant: MandantState }, Actions> = { mandant: mandantReducer };

export const getModuleState = createFeatureSelector<{ mandant: MandantState }>(MandantFeature);
export const getPageState = createSelector(getModuleState, (state) => state.mandant);
export const getMandanten = createSelector(getPageState, (state) => state.mandanten);
export const getMandant = createSelector(getPageState, (state) => state.mandant);
export const getBenutzer = createSelector(getPageState, (state) => state.benutzer);

function getOptions<K extends keyof MandantClientConfig>(configType: K) {
  return createSelector(getPageState, (state) => state.mandantClientConfig?.[configType] ?? null);
}

export const getAzureAdMandantOptions = getOptions(MandantenConfigTypes.AZURE_AD_MANDANT_OPTIONS);
export const getPandemieMandantOptions = getOptions(PandemieConfigTypes.PANDEMIE_MANDANT_OPTIONS);
export const getIncidentsMandantOptions = getOptions(IncidentsConfigTypes.INCIDENTS_ANZEIGE_MANDANT_OPTIONS);
export const getMandantStammOptions = getOptions(MandantenConfigTypes.MANDANT_STAMM_OPTIONS);
export const getVeranstaltungenMandantOptions = getOptions(VeranstaltungConfigTypes.VERANSTALTUNGEN_MANDANT_OPTIONS);
export const getSMTPMandantOptions = getOptions(KommunikationConfigTypes.SMTP_MANDANT_OPTIONS);
export const getTroubleTicketMandantOptions = getOptions(KommunikationConfigTypes.TROUBLE_TICKET_MANDANT_OPTIONS);
export const getMandantCustomUrlOption = getOptions(MandantenConfigTypes.CUSTOM_URL_MANDANT_OPTIONS);

export const getInterceptorInfos = createSelector(getPageState, getMandantCustomUrlOption, (state, options) => ({
  mandant: state.mandant,
  // A former tenant's server must never see the new tenant's requests.
  mandantCustomUrlOptions: state.mandantClientConfigMandantId === state.mandant?.mandant_id ? options : null,
}));
