/*
 * Keeps the tenants, the chosen one, its client configuration and the user in one slice of the
 * store. API clients and `MandantSetzenAction` change it through `mandantReducer`; the selectors
 * read it through `getPageState`. A configuration is stored together with the id of its tenant,
 * and `getOptions` compares that id with the chosen tenant on each evaluation, so choosing another
 * tenant need not clear anything.
 */
import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import * as api from '@lumra-app/clients/api';
import * as benutzerverwaltung from '@lumra-app/clients/benutzerverwaltung';
import type { TroubleTicketMandantOptions } from '@lumra-app/clients/kommunikation';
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
  mandanten: api.MandantInfo[];
  mandantenLaden: boolean;
  mandantenFehler: boolean;
  /**
   * Null until a tenant is chosen and again after an app reset.
   */
  mandant: api.MandantInfo | null;
  mandantClientConfig: api.MandantClientConfig | null;
  /** The tenant whose configuration is held: the former one's until the answer for a new tenant arrives. */
  mandantClientConfigMandantId: string | null;
  mandantClientConfigLaden: boolean;
  mandantClientConfigFehler: boolean;
  benutzer: benutzerverwaltung.Benutzer | null;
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
  | api.GetMeineMandantenActions
  | api.GetMandantClientConfigActions
  | benutzerverwaltung.GetBenutzerInfoActions;

export function mandantReducer(state = initialPageState, action: Actions): MandantState {
  switch (action.type) {
    // Returns the shared initial object, which drops tenant, configuration and user in one step.
    case APP_RESET_ACTION:
      return initialPageState;
    // The old configuration and its id stay as they are; from here on they no longer match, and
    // the options read as null.
    case MANDANT_SETZEN:
      return { ...state, mandant: action.mandant };
    // An earlier error flag stays up while loading; a successful answer clears it.
    case api.GET_MEINE_MANDANTEN:
      return { ...state, mandantenLaden: true };
    case api.GET_MEINE_MANDANTEN_ERFOLGREICH:
      return { ...state, mandanten: action.payload, mandantenLaden: false, mandantenFehler: false };
    case api.GET_MEINE_MANDANTEN_FEHLER:
      return { ...state, mandantenLaden: false, mandantenFehler: true };
    case api.GET_MANDANT_CLIENT_CONFIG:
      return { ...state, mandantClientConfigLaden: true };
    case api.GET_MANDANT_CLIENT_CONFIG_ERFOLGREICH:
      return {
        ...state,
        // It brings the access data of the mail server as well, which no phone needs.
        mandantClientConfig: { ...action.payload, [KommunikationConfigTypes.SMTP_MANDANT_OPTIONS]: undefined },
        mandantClientConfigMandantId: state.mandant?.mandant_id ?? null,
        mandantClientConfigLaden: false,
        mandantClientConfigFehler: false,
      };
    // Configuration and id survive the failure, so a tenant with its own server keeps that
    // address. If the tenant has changed meanwhile, the ids differ and the old options remain
    // hidden.
    case api.GET_MANDANT_CLIENT_CONFIG_FEHLER:
      return { ...state, mandantClientConfigLaden: false, mandantClientConfigFehler: true };
    case benutzerverwaltung.GET_BENUTZER_INFO_ERFOLGREICH:
      return { ...state, benutzer: action.payload };
    default:
      // The same reference tells the selectors that nothing has changed, so they do not compute
      // anew.
      return state;
  }
}

/**
 * The inner key puts the state at `Mandant.mandant`, which is why two selectors are needed to
 * reach it.
 */
export const reducers: ActionReducerMap<{ mandant: MandantState }, Actions> = { mandant: mandantReducer };

/** The first requests, those for the texts, leave before the slice is there. */
export const getModuleState = createFeatureSelector<{ mandant: MandantState } | undefined>(MandantFeature);
/**
 * Falls back to the one initial object, so the selectors below need no check for a missing slice.
 */
export const getPageState = createSelector(getModuleState, (state) => state?.mandant ?? initialPageState);
export const getMandanten = createSelector(getPageState, (state) => state.mandanten);
export const getMandant = createSelector(getPageState, (state) => state.mandant);
export const getBenutzer = createSelector(getPageState, (state) => state.benutzer);

/** A former tenant's options must not pass for the chosen one's. */
function getOptions<K extends keyof api.MandantClientConfig>(configType: K) {
  // With "ost" stored and "see" chosen, the ids differ and the result is null. Without a tenant
  // the comparison is null or an id against undefined, which is never strictly equal, so that
  // gives null as well. An option missing from a matching configuration also turns into null.
  return createSelector(getPageState, (state) =>
    state.mandantClientConfigMandantId === state.mandant?.mandant_id
      ? (state.mandantClientConfig?.[configType] ?? null)
      : null,
  );
}

/**
 * Each call of `getOptions` creates a selector with its own memory, so it is called once per
 * option here and the result shared.
 */
export const getAzureAdMandantOptions = getOptions(MandantenConfigTypes.AZURE_AD_MANDANT_OPTIONS);
export const getPandemieMandantOptions = getOptions(PandemieConfigTypes.PANDEMIE_MANDANT_OPTIONS);
export const getIncidentsMandantOptions = getOptions(IncidentsConfigTypes.INCIDENTS_ANZEIGE_MANDANT_OPTIONS);
export const getMandantStammOptions = getOptions(MandantenConfigTypes.MANDANT_STAMM_OPTIONS);
export const getVeranstaltungenMandantOptions = getOptions(VeranstaltungConfigTypes.VERANSTALTUNGEN_MANDANT_OPTIONS);
/**
 * The cast only narrows the type; the content is not checked at run time.
 */
export const getTroubleTicketMandantOptions = createSelector(
  getOptions(KommunikationConfigTypes.TROUBLE_TICKET_MANDANT_OPTIONS),
  (options) => options as TroubleTicketMandantOptions | null,
);
export const getMandantCustomUrlOption = getOptions(MandantenConfigTypes.CUSTOM_URL_MANDANT_OPTIONS);

/**
 * Tenant and server address come from the same state, so a reader cannot pair a new tenant with a
 * former address. A new object arises only when one of the two changes.
 */
export const getInterceptorInfos = createSelector(
  getMandant,
  getMandantCustomUrlOption,
  (mandant, mandantCustomUrlOptions) => ({ mandant, mandantCustomUrlOptions }),
);
