/*
 * Keeps the active theme variant in the store for readers that select it. SettingsProvider
 * dispatches a ThemeSetzenAction when it is created and on every setActiveTheme, the reducer
 * replaces the variant, and getTheme reads it back through the nested page slice. A null theme
 * means that no variant is set.
 */
import { ActionReducerMap, createFeatureSelector, createSelector } from '@ngrx/store';
import { THEME_SETZEN, ThemeSetzenAction } from './actions';
import { ThemeSettings } from './model';

export const SettingsFeature = 'Settings';

export interface SettingsState {
  theme: ThemeSettings | null;
}

export const initialPageState: SettingsState = { theme: null };

/** The active variant survives a sign-out: the slice has no reset. */
export function pageReducer(state = initialPageState, action: ThemeSetzenAction): SettingsState {
  switch (action.type) {
    case THEME_SETZEN:
      return { ...state, theme: action.settings };
    default:
      return state;
  }
}

export const reducers: ActionReducerMap<{ page: SettingsState }, ThemeSetzenAction> = { page: pageReducer };

export const getModuleState = createFeatureSelector<{ page: SettingsState }>(SettingsFeature);
/**
 * Needs the registered feature: without the slice, state is undefined and reading page throws.
 */
export const getPageState = createSelector(getModuleState, (state) => state.page);
export const getTheme = createSelector(getPageState, (state) => state.theme);
