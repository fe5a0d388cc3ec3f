// One table for all lists, so their actions meet here.
/* eslint-disable @typescript-eslint/no-restricted-imports */
import { Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Actions, provideEffects } from '@ngrx/effects';
import { Action, ActionReducerMap, provideState, provideStore, Store } from '@ngrx/store';
import { AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/incidents';
import { MandantFeature, reducers as mandantReducers } from '@lumra-app/mandant/reducer';
import { NaviBoundedContextZugriffSetzenAction } from 'app/navi/navi.actions';
import { naviReducer, StoreNaviFeature } from 'app/navi/navi.reducer';
import { WsReadModelUpdatedAction } from 'app/websocket.actions';
import * as abteilungUi from '../incident-abteilungsleitstelle/incident-abteilungsleitstelle.actions.ui';
import * as abteilungEffects from '../incident-abteilungsleitstelle/incident-abteilungsleitstelle.effects';
import * as abteilung from '../incident-abteilungsleitstelle/incident-abteilungsleitstelle.reducer';
import * as zentraleUi from '../incident-leitzentrale/incident-leitzentrale.actions.ui';
import * as zentraleEffects from '../incident-leitzentrale/incident-leitzentrale.effects';
import * as zentrale from '../incident-leitzentrale/incident-leitzentrale.reducer';
import * as meineUi from '../meine-aufgaben/meine-aufgaben.actions.ui';
import * as meineEffects from '../meine-aufgaben/meine-aufgaben.effects';
import * as meine from '../meine-aufgaben/meine-aufgaben.reducer';
import { SetzeSelektierteVeranstaltungAction } from '../veranstaltungsselection/veranstaltungselektion.actions.ui';

/**
 * Open and in nobody's care unless `more`, spread last, says otherwise. The title comes from the
 * id, as the search test relies on: 'a' gives 'Titel a'.
 */
const incident = (incident_id: string, more: Partial<op.IncidentKopf> = {}): op.IncidentKopf => ({
  incident_id,
  titel: `Titel ${incident_id}`,
  ist_abgeschlossen: false,
  ist_verantwortlichkeit_zentrale: false,
  ist_meins: false,
  ist_meine_delegation: false,
  ...more,
});

const leitstand = (funktionsbereich_id: string): op.Abteilung => ({
  funktionsbereich_id,
  bezeichnung: `Abteilung ${funktionsbereich_id}`,
  rufnummer: '',
  zentrale_darf_delegieren: true,
});

/**
 * Both values can be bad on purpose: the cast lets a test pass no type at all, and `entity` is a
 * text that need not be JSON.
 */
const changed = (entity_type: string, entity = '{}') =>
  new WsReadModelUpdatedAction({ entity_type, entity_part: 'DETAIL', entity } as never);

/**
 * Runs the real reducers and effects of one list on a store of its own; the tests dispatch the
 * answers to the requests themselves. `Object.values` takes each export of an effects file, so
 * each has to be an effects class.
 */
function start(feature: string, reducers: ActionReducerMap<object, never>, effects: Record<string, Type<object>>) {
  TestBed.configureTestingModule({
    providers: [
      provideStore(),
      provideState(StoreNaviFeature, naviReducer),
      provideState(MandantFeature, mandantReducers),
      provideState(feature, reducers),
      provideEffects(Object.values(effects)),
    ],
  });
  const store = TestBed.inject(Store);
  const sent: string[] = [];
  TestBed.inject(Actions).subscribe(
    (action: Action & { veranstaltung_id?: string[]; funktionsbereich_id?: string }) => {
      // '[IncidentsModul] GetZentraleEingang2 laden' gives 'GetZentraleEingang2'; an action type
      // that does not end in 'laden' is passed over.
      const name = /\[IncidentsModul\] (\w+) laden$/.exec(action.type)?.[1];
      if (name) {
        // Reads like 'GetAbteilungListe2 F V1 V2'; without a department the gap is filtered out.
        // The events must be an array, even an empty one, or the spread throws.
        sent.push([name, action.funktionsbereich_id, ...action.veranstaltung_id!].filter(Boolean).join(' '));
      }
    },
  );
  /** What is asked for on these actions. */
  const requests = (...actions: Action[]) => {
    sent.length = 0;
    actions.forEach((action) => store.dispatch(action));
    // A copy, as the next call empties `sent`. There is no waiting, so only requests that the
    // effects send synchronously are seen.
    return [...sent];
  };
  return { store, requests };
}

const startZentrale = () => start(zentrale.IncidentLeitzentraleFeature, zentrale.reducers, { ...zentraleEffects });
const startAbteilung = () =>
  start(abteilung.IncidentAbteilungsleitstelleFeature, abteilung.reducers, { ...abteilungEffects });
const startMeine = () => start(meine.MeineAufgabenFeature, meine.reducers, { ...meineEffects });

const zugriff = new NaviBoundedContextZugriffSetzenAction('INCIDENTMANAGEMENT', {
  ist_aktiv: true,
  hat_zentrale_leitstand: true,
  hat_abteilung_leitstand: false,
});
const auswahl = new SetzeSelektierteVeranstaltungAction(['V1', 'V2']);

describe('the lists of incidents', () => {
  // What a test leaves in localStorage must not reach the next one; the user's own list, for one,
  // expects its first requests without event ids.
  afterEach(() => localStorage.clear());

  // `all` is compared with its order: inbox, list, counters. Only the department's own two
  // requests name F besides the events.
  it.each([
    {
      list: 'central',
      begin: startZentrale,
      permission: zugriff,
      reset: new zentraleUi.PageStateResetAction(),
      all: ['GetZentraleEingang2 V1 V2', 'GetZentraleListe2 V1 V2', 'GetIncidentsCounter2 V1 V2'],
    },
    {
      list: 'department',
      begin: startAbteilung,
      permission: new abteilungUi.SetzeAbteilungAction(leitstand('F')),
      reset: new abteilungUi.PageStateResetAction(),
      all: ['GetAbteilungEingang2 F V1 V2', 'GetAbteilungListe2 F V1 V2', 'GetIncidentsCounter2 V1 V2'],
    },
  ])('load the $list one for those who may see it, at each visit and at each change', (liste) => {
    const { requests } = liste.begin();
    // Neither events chosen, nor a visit, nor a change may load before the permission is there.
    expect(requests(auswahl, liste.reset, changed('INC.INCIDENT'))).toEqual([]);
    requests(liste.permission);
    expect(requests(liste.reset)).toEqual(liste.all);
    expect(requests(changed('INC.ROLLE'), changed(undefined as never))).toEqual([]);
    // The type counts whatever its case, and content that is not JSON does not stop the reload.
    expect(requests(changed('inc.incident', 'kein JSON'))).toEqual(liste.all);
  });

  it("load the user's own one, without the counters at a mere change", () => {
    const { requests } = startMeine();
    // No permission is needed here, and no events are chosen yet, so the names stand alone.
    expect(requests(new meineUi.PageStateResetAction())).toEqual(['GetMeineIncidents2', 'GetIncidentsCounter2']);
    // Two actions, one request: it already carries the new events and leaves out
    // GetIncidentsCounter2.
    expect(requests(auswahl, changed('INC.INCIDENT'))).toEqual(['GetMeineIncidents2 V1 V2']);
  });

  it('never show the incidents of one department under the name of another', () => {
    const { store, requests } = startAbteilung();
    // Undefined stands for an inbox that is null, not for an empty one, which would give [].
    const ids = () =>
      store
        .selectSignal(abteilung.getEingang)()
        ?.map(({ incident_id }) => incident_id);
    requests(new abteilungUi.SetzeAbteilungAction(leitstand('A')));
    // Accepted because department and events equal those of the last request, ["A",[]] on both
    // sides.
    store.dispatch(new op.GetAbteilungEingang2ErfolgreichAction([incident('a')], 'A', []));
    expect(ids()).toEqual(['a']);

    requests(new abteilungUi.SetzeAbteilungAction(leitstand('B')));
    expect(ids()).toBeUndefined();
    // The late answer and the late failure for A no longer fit the request for B, so both are
    // dropped and the list goes on waiting.
    store.dispatch(new op.GetAbteilungEingang2ErfolgreichAction([incident('a')], 'A', []));
    store.dispatch(new op.GetAbteilungEingang2FehlerAction({ message: '' }, 'A', []));
    expect(ids()).toBeUndefined();
    expect(store.selectSignal(abteilung.getPageState)()).toMatchObject({ eingangLaden: true, eingangFehler: false });
    store.dispatch(new op.GetAbteilungEingang2ErfolgreichAction([incident('b')], 'B', []));
    expect(ids()).toEqual(['b']);
  });

  it('keep what is shown until the next answer, also if it is a failure, and every record that did not change', () => {
    const { store, requests } = startZentrale();
    const eingang = store.selectSignal(zentrale.getEingang);
    requests(zugriff, new zentraleUi.PageStateResetAction());
    store.dispatch(new op.GetZentraleEingang2ErfolgreichAction([incident('a'), incident('b')], []));
    const [a, b] = eingang()!;
    requests(new zentraleUi.PageStateResetAction());
    expect(eingang()).toHaveLength(2);
    store.dispatch(new op.GetZentraleEingang2ErfolgreichAction([incident('a'), incident('b', { ort: 'Tor 3' })], []));
    // `incident('a')` builds a new object each time, so the same one can only come from
    // `keepEqualParts`, which hands back the old record where nothing differs. The record b has
    // gained `ort` and is replaced.
    expect(eingang()![0]).toBe(a);
    expect(eingang()![1]).not.toBe(b);
    store.dispatch(new op.GetZentraleEingang2FehlerAction({ message: '' }, []));
    expect(eingang()).toHaveLength(2);
    expect(store.selectSignal(zentrale.getPageState)().eingangFehler).toBe(true);
  });

  it('group what the central control room answers for before the departments', () => {
    const { store, requests } = startZentrale();
    requests(zugriff, new zentraleUi.PageStateResetAction());
    const items = [
      incident('abteilung', { verantwortlichkeit_funktionsbereich_id: 'A' }),
      incident('beide', { verantwortlichkeit_funktionsbereich_id: 'A', ist_verantwortlichkeit_zentrale: true }),
      incident('keine'),
    ];
    // B before A on purpose: groups keep the server's order and are not sorted by name.
    const antwort = { items, abteilungen: [leitstand('B'), leitstand('A')] };
    store.dispatch(new op.GetZentraleListe2ErfolgreichAction(antwort, []));
    const gruppen = store.selectSignal(zentrale.getGroupedListeVerantwortung)();
    // 'beide' stands in two groups, 'keine' in none, and B is listed though it has no incident.
    expect(gruppen?.map((gruppe) => [gruppe.titel, ...gruppe.items.map(({ incident_id }) => incident_id)])).toEqual([
      ['Zentraler Leitstand', 'beide'],
      ['Abteilung B'],
      ['Abteilung A', 'abteilung', 'beide'],
    ]);
    expect(store.selectSignal(zentrale.getListeCount)()).toBe(3);
  });

  it('begin anew at each visit but for the switches, which a sign-out resets', () => {
    const { store, requests } = startMeine();
    const state = store.selectSignal(meine.getPageState);
    // The reset comes last, so it has to empty the search and leave the three switches alone.
    requests(
      new meineUi.SetzeSuchtextAction('x'),
      new meineUi.SetzeAbgeschlosseneAnzeigenAction(),
      new meineUi.SetzeLetzteMeldungenAnzeigenAction(),
      new meineUi.SetzeLetzteSystemMeldungenAnzeigenAction(),
      new meineUi.PageStateResetAction(),
    );
    const schalter = () => [
      state().suchText,
      state().abgeschlosseneAnzeigen,
      state().letzteMeldungenAnzeigen,
      state().letzteSystemMeldungenAnzeigen,
    ];
    // Each switch is flipped once from its start: false, true, false becomes true, false, true.
    expect(schalter()).toEqual(['', true, false, true]);
    store.dispatch(new AppResetAction());
    expect(schalter()).toEqual(['', false, true, false]);
  });

  // Case does not matter, but spaces do: 'meier ' fails because 'Eva Meier' ends there, while ' '
  // fits each title, as in 'Titel a'. An empty search filters nothing.
  it.each([
    ['titel a', ['a']],
    ['TOR', ['b']],
    ['meier', ['c']],
    ['meier ', []],
    [' ', ['a', 'b', 'c']],
    ['', ['a', 'b', 'c']],
  ])('find by "%s" in title, description and name', (suche, expected) => {
    const angelegt_benutzer = { benutzer_id: '1', display_vorname_nachname: 'Eva Meier' };
    // 'zu' is never expected: it is closed, and closed ones are hidden at the start. The user of
    // 'b' has no name, which the search has to survive.
    const items = [
      incident('a'),
      incident('b', { beschreibung: 'Am Tor', angelegt_benutzer: { benutzer_id: '2' } }),
      incident('c', { angelegt_benutzer }),
      incident('zu', { ist_abgeschlossen: true }),
    ];
    const { store, requests } = startMeine();
    // In this order, since the reset empties the search text.
    requests(new meineUi.PageStateResetAction(), new meineUi.SetzeSuchtextAction(suche));
    store.dispatch(new op.GetMeineIncidents2ErfolgreichAction({ items }, []));
    const gefunden = store.selectSignal(meine.getEingangAbgeschlossen);
    expect(gefunden()?.map(({ incident_id }) => incident_id)).toEqual(expected);
  });
});
