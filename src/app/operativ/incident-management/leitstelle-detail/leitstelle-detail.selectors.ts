/*
 * Gives the page and its effects memoised access to the control room's slice. The selectors build
 * on one another, from the feature through its `page` part to single fields, so a change to one
 * field does not recompute those derived from others. Incident and pictures are loaded separately
 * and are joined here into one loading and one error state.
 */
import { createFeatureSelector, createSelector } from '@ngrx/store';
import { delegationRollen } from '../zustaendigkeit/verantwortung';
import { LeitstelleDetailFeature, PageState } from './leitstelle-detail.reducer';

/**
 * The feature has to be registered under this name before anything is selected, since
 * `getPageState` reads `page` from it.
 */
export const getModuleState = createFeatureSelector<{ page: PageState }>(LeitstelleDetailFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
export const getSelectedIncidentId = createSelector(getPageState, (state) => state.incidentId);
export const getIncidentDetailOriginal = createSelector(getPageState, (state) => state.incidentDetailOriginal);
export const getIncidentDetail = createSelector(getPageState, (state) => state.incidentDetail);
export const getIncidentDetailLaden = createSelector(getPageState, (state) => state.incidentDetailLaden);
export const getIncidentDetailFehler = createSelector(getPageState, (state) => state.incidentDetailFehler);
/**
 * Recomputed only when the incident object changes, so the role list follows a new choice of
 * department.
 */
export const getDelegationRollen = createSelector(getIncidentDetail, delegationRollen);
export const getSelectedMeldung = createSelector(getPageState, (state) => state.selectedMeldung);
export const getIncidentBildIds = createSelector(getPageState, (state) => state.incidentBildIds);
export const getIncidentBildIdsLaden = createSelector(getPageState, (state) => state.incidentBildIdsLaden);
export const getIncidentBildIdsFehler = createSelector(getPageState, (state) => state.incidentBildIdsFehler);

/** Incident and pictures together. */
export const getLaden = createSelector(getIncidentDetailLaden, getIncidentBildIdsLaden, (...laden) =>
  laden.includes(true),
);
/**
 * One failed request is enough, even if the other has succeeded.
 */
export const getLadefehler = createSelector(getIncidentDetailFehler, getIncidentBildIdsFehler, (...fehler) =>
  fehler.includes(true),
);
