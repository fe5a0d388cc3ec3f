/*
 * Keeps the list of clients for the selection page, with its loading and error flags and the
 * client set last. The request actions move the flags, and the selectors hand each part to the
 * page. An app reset and a page reset both return to the same empty state.
 */
import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { APP_RESET_ACTION, AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/api';
import { MANDANT_SETZEN, MandantSetzenAction } from '@lumra-app/mandant/actions';
import { sortByTitle } from 'vrek/sort-by-title';
import * as ui from './mandanten-auswahl.actions.ui';

export const MandantAuwahlFeature = 'MandantenAuswahlPage';

export interface MandantAuswahlState {
  mandanten: op.MandantInfo[];
  mandantenLaden: boolean;
  mandantenFehler: boolean;
  /**
   * Null until a client is set, and again when the action carries null.
   */
  mandant: op.MandantInfo | null;
}

export const initialPageState: MandantAuswahlState = {
  mandanten: [],
  mandantenLaden: false,
  mandantenFehler: false,
  mandant: null,
};

type Actions = AppResetAction | ui.PageStateResetAction | op.GetMeineMandantenActions | MandantSetzenAction;

export function mandantAuswahlReducer(state = initialPageState, action: Actions): MandantAuswahlState {
  switch (action.type) {
    case APP_RESET_ACTION:
    case ui.PAGE_STATE_RESET:
      return initialPageState;
    case op.GET_MEINE_MANDANTEN:
      // The list and the error flag stay as they are while loading. After a failure
      // `mandantenFehler` is still true during the next attempt, until success or a reset clears
      // it.
      return { ...state, mandantenLaden: true };
    case op.GET_MEINE_MANDANTEN_ERFOLGREICH:
      return { ...state, mandanten: action.payload, mandantenLaden: false, mandantenFehler: false };
    case op.GET_MEINE_MANDANTEN_FEHLER:
      // A failure keeps the last list, so it can stand beside the error flag.
      return { ...state, mandantenLaden: false, mandantenFehler: true };
    case MANDANT_SETZEN:
      return { ...state, mandant: action.mandant };
    default:
      return state;
  }
}

export const reducers: ActionReducerMap<{ mandantAuswahl: MandantAuswahlState }, Actions> = {
  mandantAuswahl: mandantAuswahlReducer,
};

export const getModuleState = createFeatureSelector<{ mandantAuswahl: MandantAuswahlState }>(MandantAuwahlFeature);
export const getPageState = createSelector(getModuleState, (state) => state.mandantAuswahl);
export const getMandantenLaden = createSelector(getPageState, (state) => state.mandantenLaden);
export const getMandantenFehler = createSelector(getPageState, (state) => state.mandantenFehler);
export const getMandant = createSelector(getPageState, (state) => state.mandant);

/**
 * The state holds the list as the server sent it; the order by `beschreibung` arises only on
 * reading. The result is memoised until the page state changes.
 */
export const getMandanten = createSelector(getPageState, ({ mandanten }) =>
  sortByTitle(mandanten, ({ beschreibung }) => beschreibung),
);
