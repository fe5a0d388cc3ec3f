/*
 * Holds the sign-in state under the store feature 'Auth'. Actions go through `authReducer`, which
 * returns a new object for the ones it knows, and the selectors read the result step by step from
 * feature to field. As they are memoized, a change of one field does not disturb those who select
 * another.
 */
import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import * as ui from './auth.actions';

export interface AuthState {
  isLoggedIn: boolean;
  /** The session check at start-up is running. */
  checkInProgress: boolean;
  error: string;
  tokenExpirationDate: Date | null;
}

export interface AuthModuleState {
  auth: AuthState;
}

export const initialAuthState: AuthState = {
  isLoggedIn: false,
  checkInProgress: false,
  error: '',
  tokenExpirationDate: null,
};

export function authReducer(state = initialAuthState, action: ui.AuthActions): AuthState {
  switch (action.type) {
    case ui.AUTH_LOGIN:
      // Leaves `checkInProgress` as it is; a sign-in that succeeds or fails lowers it.
      return { ...state, isLoggedIn: false, tokenExpirationDate: null, error: '' };
    case ui.AUTH_CHECK_IN_PROGRESS:
      return { ...state, checkInProgress: action.isInProgress };
    case ui.AUTH_LOGIN_ERFOLGREICH:
      // Without a spread nothing of the old state survives, so a failure shown before disappears.
      return { isLoggedIn: true, tokenExpirationDate: action.tokenExpiration, error: '', checkInProgress: false };
    case ui.AUTH_LOGIN_FEHLER:
      return { isLoggedIn: false, tokenExpirationDate: null, error: action.error, checkInProgress: false };
    // Just the finished sign-out clears the state; AUTH_LOGOUT falls through to the default and
    // changes nothing.
    case ui.AUTH_LOGOUT_ERFOLGREICH:
      return { ...initialAuthState };
    default:
      return state;
  }
}

export const reducers: ActionReducerMap<AuthModuleState, ui.AuthActions> = { auth: authReducer };

export const getModuleState = createFeatureSelector<AuthModuleState>('Auth');
export const getAuthState = createSelector(getModuleState, (state) => state.auth);
export const getCheckInProgress = createSelector(getAuthState, (state) => state.checkInProgress);
export const getIsLoggedIn = createSelector(getAuthState, (state) => state.isLoggedIn);
export const getTokenExpirationDate = createSelector(getAuthState, (state) => state.tokenExpirationDate);
export const getAuthError = createSelector(getAuthState, (state) => state.error);
