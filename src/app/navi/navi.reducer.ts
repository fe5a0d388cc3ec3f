/*
 * Holds the menu's entries, the user's rights and the open flag, and derives from them the entries
 * the user may see. Rights arrive one module at a time and are merged into the state. The
 * selectors turn the records into one yes or no per menu key, and `getPages` filters the entries
 * by that, by the sign-in and by `active`. A right that has not arrived counts as refused, so
 * entries with a key appear only as the answers come in.
 */
import { createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import { getIsLoggedIn } from '@lumra-app/auth';
import type { BenutzerverwaltungBenutzerZugriff } from '@lumra-app/clients/benutzerverwaltung';
import type { DisplaysteuerungBenutzerZugriff } from '@lumra-app/clients/displaysteuerung';
import type { EinlasskontrolleBenutzerZugriff } from '@lumra-app/clients/einlasskontrolle';
import type { IncidentManagementBenutzerZugriff } from '@lumra-app/clients/incidents';
import type { QsChecksBenutzerZugriff } from '@lumra-app/clients/qschecks';
import type { VeranstaltungenBenutzerZugriff } from '@lumra-app/clients/veranstaltungen';
import { keepEqualParts } from 'vrek/keep-equal-parts';
import type { NaviKey, NaviPage } from '../navi.pages';
import * as ui from './navi.actions';

export const StoreNaviFeature = 'Navi';

/** What the user may do, per backend module, as the server answered it. */
export interface Zugriffe {
  VERANSTALTUNGEN: VeranstaltungenBenutzerZugriff;
  /**
   * No menu key bears this name. Its flags are the second condition for `TROUBLETICKETS` and
   * `INCIDENTMANAGEMENT`.
   */
  BENUTZERVERWALTUNG: BenutzerverwaltungBenutzerZugriff;
  INCIDENTMANAGEMENT: IncidentManagementBenutzerZugriff;
  EINLASSKONTROLLE: EinlasskontrolleBenutzerZugriff;
  DISPLAYSTEUERUNG: DisplaysteuerungBenutzerZugriff;
  QSCHECKS: QsChecksBenutzerZugriff;
}

export interface NaviState {
  pages: NaviPage[];
  /**
   * A missing key means not answered yet, null means no access; the selectors treat both alike.
   */
  zugriff: { [K in keyof Zugriffe]?: Zugriffe[K] | null };
  open: boolean;
}

export const initialNaviState: NaviState = { pages: [], zugriff: {}, open: false };

type Actions = AppResetAction | ui.NaviSetzenAction | ui.NaviBoundedContextZugriffSetzenAction | ui.NaviOpenAction;

export function naviReducer(state = initialNaviState, action: Actions): NaviState {
  switch (action.type) {
    case APP_RESET_ACTION:
      // Drops the rights together with the entries, so the menu is empty until `NaviSetzenAction`
      // sets the pages again.
      return initialNaviState;
    case ui.NAVI_SETZEN:
      return { ...state, pages: action.pages };
    // They are asked for after each gap of the hub: only those that have changed are new.
    case ui.NAVI_BOUNDED_CONTEXT_ZUGRIFF_SETZEN:
      // Replaces the record of the named module only; the others keep their place.
      return {
        ...state,
        zugriff: keepEqualParts(state.zugriff, { ...state.zugriff, [action.boundedContect]: action.zugriff }),
      };
    case ui.NAVI_OPEN:
      return { ...state, open: action.open };
    default:
      return state;
  }
}

export const getNaviState = createFeatureSelector<NaviState>(StoreNaviFeature);
export const getPagesAll = createSelector(getNaviState, (state) => state.pages);
export const getNaviOpen = createSelector(getNaviState, (state) => state.open);

/**
 * Called once per module when the file loads, so each module has one memoised selector. It turns a
 * missing record into null.
 */
function getZugriff<K extends keyof Zugriffe>(key: K) {
  return createSelector(getNaviState, (state): Zugriffe[K] | null => state.zugriff[key] ?? null);
}

export const getZugriffVeranstaltungen = getZugriff('VERANSTALTUNGEN');
export const getZugriffBenutzerverwaltung = getZugriff('BENUTZERVERWALTUNG');
export const getZugriffIncidentManagement = getZugriff('INCIDENTMANAGEMENT');
export const getZugriffEinlasskontrolle = getZugriff('EINLASSKONTROLLE');
export const getZugriffDisplaysteuerung = getZugriff('DISPLAYSTEUERUNG');
export const getZugriffQsChecks = getZugriff('QSCHECKS');

/** Which access key opens its menu entries; entries without a key need the sign-in only. */
const getFreieKeys = createSelector(
  getZugriffVeranstaltungen,
  getZugriffBenutzerverwaltung,
  getZugriffIncidentManagement,
  getZugriffEinlasskontrolle,
  getZugriffDisplaysteuerung,
  getZugriffQsChecks,
  (veranstaltungen, benutzerverwaltung, incidents, einlasskontrolle, displaysteuerung, qsChecks) =>
    ({
      VERANSTALTUNGEN: !!veranstaltungen,
      VERANSTALTUNGEN_FUNKPROTOKOLL: !!veranstaltungen?.ist_funkprotokoll_benutzer,
      TROUBLETICKETS: !!veranstaltungen && !!benutzerverwaltung?.troubletickets_sichtbar,
      INCIDENTMANAGEMENT: !!incidents?.ist_aktiv && !!benutzerverwaltung?.incidentmanagement_sichtbar,
      EINLASSKONTROLLE: !!einlasskontrolle?.ist_aktiv,
      DISPLAYSTEUERUNG: !!displaysteuerung?.ist_aktiv,
      QSCHECKS: !!qsChecks?.ist_qs_pruefer,
    }) satisfies Record<NaviKey, boolean>,
);

/**
 * An entry must pass all three conditions, and the order of the pages is kept. Signed in, only
 * `hideWhenLoggedIn` counts; signed out, only `showOnlyWhenLoggedIn`. The login entry has true and
 * false there, so it shows only when signed out. An entry for `INCIDENTMANAGEMENT` needs both
 * `ist_aktiv` and `incidentmanagement_sichtbar`. `showOnlyWhenEventIsLoaded` plays no part in this
 * filter.
 */
export const getPages = createSelector(getPagesAll, getIsLoggedIn, getFreieKeys, (pages, isLoggedIn, freieKeys) =>
  pages.filter(
    (page) =>
      page.active &&
      (isLoggedIn ? !page.hideWhenLoggedIn : !page.showOnlyWhenLoggedIn) &&
      (page.key === null || freieKeys[page.key]),
  ),
);
