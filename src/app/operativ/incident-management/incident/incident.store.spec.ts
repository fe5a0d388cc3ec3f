/*
 * Runs the form's reducer and ui effects together in a store and checks which requests come out of
 * the user's actions. The dispatch helper returns the actions that the effects answer with, so a
 * test can read a request without any server. Answers from the server are dispatched by hand,
 * which lets a test choose what arrives and when.
 */
import * as op from '@lumra-app/clients/incidents';
import { incident, incidentStore } from '../incident-detail/incident-store.testing';
import * as ui from './incident.actions.ui';
import { IncidentPageUiEffects } from './incident.effects.ui';
import { getIncidentDetail, getPageState, IncidentFeature, reducers } from './incident.reducer';

const leitung = { rolle_id: 'Leitung', funktionsbereich_id: 'Technik', titel: 'Leitung' };
const technik = { funktionsbereich_id: 'Technik', bezeichnung: 'Haustechnik', rollen: [leitung] };

describe('IncidentPage store', () => {
  // The empty object only satisfies the type until beforeEach fills both variables with a fresh
  // store for the test.
  let { store, dispatch }: ReturnType<typeof incidentStore> = {} as never;
  // The id is passed beside the record because the reducer compares that id, not the one inside
  // the payload, with its own.
  const answer = (detail: op.IncidentDetail) => new op.GetIncidentDetailErfolgreichAction(detail, detail.incident_id);

  beforeEach(() => {
    ({ store, dispatch } = incidentStore(IncidentFeature, reducers, [IncidentPageUiEffects]));
  });

  // The actions in wahl run in order after the title is set. The keys of erwartet are also the
  // complete list of responsibility and delegation blocks allowed in the request. In the last case
  // the department comes after the role, which clears the delegation, so only
  // verantwortlichkeit_request remains.
  it.each([
    { name: 'nobody', wahl: [], erwartet: {} },
    {
      name: 'the central control room',
      wahl: [new ui.SetzeIncidentAbteilungAction(technik), new ui.SetzeIncidentZentraleAction()],
      erwartet: { verantwortlichkeit_request: { verantwortlichkeit_funktionsbereich_id: null } },
    },
    {
      name: 'a department and one of its roles',
      wahl: [new ui.SetzeIncidentAbteilungAction(technik), new ui.SetzeIncidentDelegationRolleAction(leitung)],
      erwartet: {
        verantwortlichkeit_request: { verantwortlichkeit_funktionsbereich_id: 'Technik' },
        delegation_request: { delegation_rolle_id: 'Leitung', delegation_funktionsbereich_id: 'Technik' },
      },
    },
    {
      name: 'a department chosen after a role',
      wahl: [new ui.SetzeIncidentDelegationRolleAction(leitung), new ui.SetzeIncidentAbteilungAction(technik)],
      erwartet: { verantwortlichkeit_request: { verantwortlichkeit_funktionsbereich_id: 'Technik' } },
    },
  ])('reports a new incident to $name', ({ wahl, erwartet }) => {
    dispatch(new ui.SetzeIncidentDetailIdAction(''), new ui.SetzeIncidentTitelAction('Licht aus'), ...wahl);
    const [{ incidentAnlegen2Request: request }] = dispatch(
      new ui.IncidentSpeichernAction(['1.jpeg']),
    ) as op.PostIncidentAnlegen2Action[];

    expect(request).toMatchObject({
      anlegen_request: { incident_id: request.incident_id, titel: 'Licht aus', bilder_upload_ids: ['1.jpeg'] },
      ...erwartet,
    });
    // toMatchObject overlooks additional properties, so a delegation_request left over by mistake
    // would pass above. Comparing the names of the blocks catches it.
    expect(Object.keys(request).filter((name) => /(verantwortlichkeit|delegation)_request/.test(name))).toEqual(
      Object.keys(erwartet),
    );
  });

  it('never makes a new report of an incident that another screen has loaded', () => {
    dispatch(new ui.SetzeIncidentDetailIdAction(''), new ui.SetzeIncidentTitelAction('Licht aus'));
    // The form has the empty id here, so neither the request nor the answer for 'A' may touch its
    // title or its loading flag.
    dispatch(new op.GetIncidentDetailAction('A'), answer(incident('A')));
    expect(store.selectSignal(getPageState)()).toMatchObject({
      incidentDetail: { titel: 'Licht aus' },
      incidentDetailLaden: false,
    });
  });

  it('changes an existing incident once it is loaded', () => {
    expect(dispatch(new ui.SetzeIncidentDetailIdAction('A'))).toEqual([new op.GetIncidentDetailAction('A')]);
    // This title comes before the record and is dropped, which is why the detail is still null
    // below.
    dispatch(new ui.SetzeIncidentTitelAction('Zu früh'));
    expect(store.selectSignal(getIncidentDetail)()).toBeNull();

    dispatch(answer(incident('A', { ort: 'Block D', bilder_ids: ['1.jpeg'] })));
    dispatch(new ui.SetzeIncidentTitelAction('Getippt'));
    // Place and picture come from the loaded record. The picture id given to the save action does
    // not appear in the request for an existing incident.
    expect(dispatch(new ui.IncidentSpeichernAction(['nie angehängt']))).toMatchObject([
      {
        type: op.POST_INCIDENT_TITEL_UND_BESCHREIBUNG_SETZEN,
        incidentBeschreibungRequest: {
          incident_id: 'A',
          titel: 'Getippt',
          ort: 'Block D',
          bilder_upload_ids: ['1.jpeg'],
        },
      },
    ]);
  });

  it('forgets department, record and flags with the incident', () => {
    dispatch(new ui.SetzeIncidentDetailIdAction('A'), new ui.SetzeIncidentAbteilungAction(technik));
    dispatch(new ui.SetzeIncidentDetailIdAction(''));
    expect(store.selectSignal(getPageState)()).toMatchObject({
      abteilungSelected: null,
      incidentDetail: null,
      incidentDetailLaden: false,
    });
  });

  it('offers the active events, whatever the event filter loads meanwhile', () => {
    const event = (veranstaltung_id: string) => ({ veranstaltung_id, titel: '', ist_beendet: false });
    expect(dispatch(new ui.LadeAktuelleVeranstaltungenAction())).toEqual([
      new op.GetVeranstaltungenAction(true, false),
    ]);
    // The second answer has nur_aktive false and must leave the list from the first one alone,
    // although it arrives later.
    dispatch(
      new op.GetVeranstaltungenErfolgreichAction([event('heute')], true, false),
      new op.GetVeranstaltungenErfolgreichAction([event('gestern')], false, true),
    );
    expect(store.selectSignal(getPageState)().veranstaltungen).toEqual([event('heute')]);
  });
});
