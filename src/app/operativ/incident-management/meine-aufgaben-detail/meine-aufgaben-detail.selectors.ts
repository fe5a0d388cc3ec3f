/*
 * Reads the detail page's slice of the store, each selector building on getPageState. The effects
 * hand this whole module to IncidentHandler, so the exported names are relied on beyond the page.
 */
import { createFeatureSelector, createSelector } from '@ngrx/store';
import { delegationRollen } from '../zustaendigkeit/verantwortung';
import { MeineAufgabenDetailFeature, PageState } from './meine-aufgaben-detail.reducer';

/**
 * Yields undefined until the feature is registered, and getPageState would then throw, so the
 * page's module has to be loaded first.
 */
export const getModuleState = createFeatureSelector<{ page: PageState }>(MeineAufgabenDetailFeature);
export const getPageState = createSelector(getModuleState, (state) => state.page);
export const getSelectedIncidentId = createSelector(getPageState, (state) => state.selectedIncidentId);
export const getIncidentDetailOriginal = createSelector(getPageState, (state) => state.incidentDetailOriginal);
export const getIncidentDetail = createSelector(getPageState, (state) => state.incidentDetail);
export const getIncidentDetailLaden = createSelector(getPageState, (state) => state.incidentDetailLaden);
export const getIncidentDetailFehler = createSelector(getPageState, (state) => state.incidentDetailFehler);
export const getSelectedMeldung = createSelector(getPageState, (state) => state.selectedMeldung);
/**
 * Computed anew only when the incident object itself changes.
 */
export const getDelegationRollen = createSelector(getIncidentDetail, delegationRollen);
