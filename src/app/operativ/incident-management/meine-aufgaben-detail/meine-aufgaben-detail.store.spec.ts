/*
 * Checks that each of the four commands of the detail page becomes the right client action, and
 * only once an incident is loaded.
 */
import * as op from '@lumra-app/clients/incidents';
import { incident, incidentStore } from '../incident-detail/incident-store.testing';
import * as ui from './meine-aufgaben-detail.actions.ui';
import { MeineAufgabenDetailPageUiEffects } from './meine-aufgaben-detail.effects.ui';
import { MeineAufgabenDetailFeature, reducers } from './meine-aufgaben-detail.reducer';

describe('MeineAufgabenDetailPage store', () => {
  it.each([
    [ui.PostIncidentUebernehmenUiAction, op.POST_INCIDENT_UEBERNEHMEN],
    [ui.PostIncidentAbgebenUiAction, op.POST_INCIDENT_ABGEBEN],
    [ui.PostIncidentOkSetzenUiAction, op.POST_INCIDENT_OK_ERFASSEN],
    [ui.PostIncidentNichtOkSetzenUiAction, op.POST_INCIDENT_NICHT_OK_ERFASSEN],
  ])('%o sends its command for the loaded incident', (Befehl, type) => {
    // dispatch returns the actions that the effects send in answer, which is what the expectations
    // look at.
    const { dispatch } = incidentStore(MeineAufgabenDetailFeature, reducers, [MeineAufgabenDetailPageUiEffects]);
    dispatch(new ui.SetzeIncidentDetailIdAction('A'));
    // A is chosen but not loaded yet, so no command may go out.
    expect(dispatch(new Befehl())).toEqual([]);

    dispatch(new op.GetIncidentDetailErfolgreichAction(incident('A'), 'A'));
    // toMatchObject also compares the length of the array, so exactly one action has to follow.
    expect(dispatch(new Befehl())).toMatchObject([{ type, incidentRequest: { incident_id: 'A' } }]);
  });
});
