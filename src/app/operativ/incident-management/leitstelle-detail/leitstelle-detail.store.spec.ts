/*
 * Runs the control room's reducer, selectors and effects together in a store, with incident A
 * loaded and delegated to a department role. The tests dispatch actions and check which actions
 * the effects answer with, and what the selectors then show. They cover the loading of incident
 * and pictures and the contents of the save request after different choices.
 */
import * as op from '@lumra-app/clients/incidents';
import { incident, incidentStore } from '../incident-detail/incident-store.testing';
import * as ui from './leitstelle-detail.actions.ui';
import { LeitstelleDetailPageUiEffects } from './leitstelle-detail.effects.ui';
import { LeitstelleDetailPageWsEffects } from './leitstelle-detail.effects.ws';
import { LeitstelleDetailFeature, reducers } from './leitstelle-detail.reducer';
import * as selectors from './leitstelle-detail.selectors';

/**
 * The id doubles as the title, and in `abteilung` as the name, so expectations can be read without
 * a lookup.
 */
const rolle = (rolle_id: string, funktionsbereich_id: string) => ({ rolle_id, funktionsbereich_id, titel: rolle_id });
/**
 * Each department gets exactly one role named after it: Technik has `Technik-Leitung`. That makes
 * the department behind an offered role visible in the result.
 */
const abteilung = (funktionsbereich_id: string) => ({
  abteilung: { funktionsbereich_id, bezeichnung: funktionsbereich_id, rufnummer: '', zentrale_darf_delegieren: true },
  rollen: [rolle(`${funktionsbereich_id}-Leitung`, funktionsbereich_id)],
});
const delegiert = incident('A', {
  ist_veranstaltungsrelevant: false,
  ist_verantwortlichkeit_zentrale: false,
  ist_verantwortlichkeit_abteilung: true,
  verantwortlichkeit_funktionsbereich_id: 'Technik',
  delegation_rolle_id: 'Technik-Leitung',
  delegation_funktionsbereich_id: 'Technik',
  abteilungen: [abteilung('Technik'), abteilung('Sanität')],
  rollen_zentrale: [rolle('Einsatzleitung', 'Zentrale')],
});

describe('LeitstelleDetailPage store', () => {
  // Filled anew before each test; the empty object only serves the destructuring until then.
  let { store, dispatch, melden }: ReturnType<typeof incidentStore> = {} as never;
  const answer = (detail: op.IncidentDetail) => new op.GetIncidentDetailErfolgreichAction(detail, 'A');
  const rollen = () =>
    store
      .selectSignal(selectors.getDelegationRollen)()
      .map(({ rolle_id }) => rolle_id);

  beforeEach(() => {
    ({ store, dispatch, melden } = incidentStore(LeitstelleDetailFeature, reducers, [
      LeitstelleDetailPageUiEffects,
      LeitstelleDetailPageWsEffects,
    ]));
    // The order matters: selecting a new id resets the state, so an answer dispatched before it
    // would be lost.
    dispatch(new ui.SetzeIncidentDetailIdAction('A'), answer(delegiert));
  });

  it('loads incident and pictures together, and the pictures alone when only they have changed', () => {
    const [detail, bilder] = [new op.GetIncidentDetailAction('A'), new op.GetIncidentBildIdsAction('A')];
    expect(dispatch(new ui.PageStateResetAction())).toEqual([detail, bilder]);
    // A message about pictures leads to the picture request alone, without loading the incident
    // again.
    expect(melden('INC.INCIDENT', 'bild', '{"incident_id":"A"}')).toEqual([bilder]);

    // A is selected, so the answer for B must be ignored. No answer for A's pictures has come yet,
    // which is why null is expected.
    dispatch(new op.GetIncidentBildIdsErfolgreichAction({ incident_id: 'B', bild_ids: ['b.jpeg'] }, 'B'));
    expect(store.selectSignal(selectors.getIncidentBildIds)()).toBeNull();
  });

  // `gesendet` lists, in this order, the flag for the control room, the flag for the department,
  // the department's id and the delegated role's id. `offen` holds the roles that can be chosen
  // afterwards. In the first case they differ on purpose: `Technik-Leitung` stays delegated
  // although only `Einsatzleitung` is now on offer.
  it.each([
    {
      name: 'the central control room keeps department and delegation',
      wahl: [new ui.SetzeVerantwortungZentralAction(true)],
      gesendet: [true, false, 'Technik', 'Technik-Leitung'],
      offen: ['Einsatzleitung'],
    },
    {
      name: 'a department still to be chosen',
      wahl: [new ui.SetzeVerantwortungZentralAction(false)],
      gesendet: [false, true, null, undefined],
      offen: [],
    },
    {
      name: 'another department ends the delegation',
      wahl: [new ui.SetzeVerantwortungAbteilungAction('Sanität')],
      gesendet: [false, true, 'Sanität', undefined],
      offen: ['Sanität-Leitung'],
    },
    {
      name: 'another department with a role',
      wahl: [
        new ui.SetzeVerantwortungAbteilungAction('Sanität'),
        new ui.SetzeDelegationRolleAction(rolle('Sanität-Leitung', 'Sanität')),
      ],
      gesendet: [false, true, 'Sanität', 'Sanität-Leitung'],
      offen: ['Sanität-Leitung'],
    },
  ])('saves what was chosen: $name', ({ wahl, gesendet, offen }) => {
    // Several choices are dispatched in the order given; the last case needs the department before
    // its role.
    dispatch(...wahl);
    expect(rollen()).toEqual(offen);

    // Saving is expected to yield the update command first, and its request is what the test
    // examines.
    const [{ incidentAktualisieren2Request: request }] = dispatch(
      new ui.PostIncidentSpeichernUiAction(),
    ) as op.PostIncidentAktualisieren2Action[];
    const { aktualisieren_request: verantwortung, delegation_request: delegation } = request;
    expect([
      verantwortung.ist_verantwortlichkeit_zentrale,
      verantwortung.ist_verantwortlichkeit_abteilung,
      verantwortung.verantwortlichkeit_funktionsbereich_id,
      delegation?.delegation_rolle_id,
    ]).toEqual(gesendet);
  });
});
