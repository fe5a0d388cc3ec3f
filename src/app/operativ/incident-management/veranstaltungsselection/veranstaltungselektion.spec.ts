/*
 * Covers the life of the event selection: saving and restoring it, rejecting damaged storage,
 * dropping events no longer offered, and grouping the list. Some tests call the reducer directly,
 * others run a store with the dialog's effects. The client's effects are not registered, so no
 * request is carried out and the tests dispatch the answers themselves.
 */
import { TestBed } from '@angular/core/testing';
import { provideEffects } from '@ngrx/effects';
import { provideState, provideStore, Store } from '@ngrx/store';
import * as op from '@lumra-app/clients/incidents';
import * as ui from './veranstaltungselektion.actions.ui';
import { VeranstaltungselektionEffectsPage } from './veranstaltungselektion.effects';
import {
  getNurVeranstaltungenMitOffenenIncidents,
  getPageState,
  getSelectedVeranstaltungsIds,
  getVeranstaltungenList,
  initialPageSaveState,
  pageSaveReducer,
  reducers,
  VERANSTALTUNGSELEKTION_KEY,
  VeranstaltungselektionFeature,
} from './veranstaltungselektion.reducer';

const veranstaltung = (veranstaltung_id: string, ist_beendet = false) => ({
  veranstaltung_id,
  titel: `Titel ${veranstaltung_id}`,
  ist_beendet,
});

describe('the events whose incidents are shown', () => {
  /** A start of the app. */
  function start(): Store {
    // The reset discards the former store but leaves localStorage alone, so a second call acts
    // like a restart of the app.
    TestBed.resetTestingModule().configureTestingModule({
      providers: [
        provideStore(),
        provideState(VeranstaltungselektionFeature, reducers),
        provideEffects(VeranstaltungselektionEffectsPage),
      ],
    });
    return TestBed.inject(Store);
  }

  // Otherwise the next test would begin with the selection stored by this one.
  afterEach(() => localStorage.clear());

  it('outlive the app, for lists made at once and later', () => {
    const store = start();
    store.dispatch(new ui.SetzeSelektierteVeranstaltungAction(['A', 'B']));
    store.dispatch(new ui.NurVeranstaltungenMitOffenenIncidentsSetzenAction(false));
    // An undefined state makes the reducer read the storage, as for a list whose module is loaded
    // later. The unknown type leads to the default case, which returns that state unchanged.
    const spaeter = pageSaveReducer(undefined, { type: 'x' } as never);
    expect(spaeter).toEqual({ nurVeranstaltungenMitOffenenIncidents: false, selectedVeranstaltungsIds: ['A', 'B'] });

    const neu = start();
    expect(neu.selectSignal(getSelectedVeranstaltungsIds)()).toEqual(['A', 'B']);
    expect(neu.selectSignal(getNurVeranstaltungenMitOffenenIncidents)()).toBe(false);
  });

  // Each text fails at a different point: not a record, broken JSON, an array, ids that are null,
  // an id that is a number, and a missing flag.
  it.each([
    'null',
    '{',
    '[]',
    '{"selectedVeranstaltungsIds":null,"nurVeranstaltungenMitOffenenIncidents":true}',
    '{"selectedVeranstaltungsIds":[1],"nurVeranstaltungenMitOffenenIncidents":true}',
    '{"selectedVeranstaltungsIds":["A"]}',
  ])('begin anew when %s is stored', (stored) => {
    localStorage.setItem(VERANSTALTUNGSELEKTION_KEY, stored);
    expect(pageSaveReducer(undefined, { type: 'x' } as never)).toEqual(initialPageSaveState);
  });

  it('lose what the server offers no longer, and nothing when it offers no list at all', () => {
    const selektion = { ...initialPageSaveState, selectedVeranstaltungsIds: ['C', 'X', 'A'] };
    const antwort = (payload: unknown) => new op.GetVeranstaltungenErfolgreichAction(payload as never, true, false);
    // X is not among A, B and C and is lost; C stays ahead of A, as in the selection.
    const gekuerzt = pageSaveReducer(selektion, antwort(['A', 'B', 'C'].map((id) => veranstaltung(id))));
    expect(gekuerzt.selectedVeranstaltungsIds).toEqual(['C', 'A']);
    // toBe asks for the same object, not just an equal one: without a list the state must not
    // change at all.
    expect(pageSaveReducer(selektion, antwort(null))).toBe(selektion);
  });

  it('are offered in groups, from the answer to the latest question alone', () => {
    const store = start();
    // Has to equal the constant in the reducer, which is not exported.
    const ohne = '00000000-0000-0000-0000-000000000000';
    const titel = () =>
      store
        .selectSignal(getVeranstaltungenList)()
        .map(({ groupTitle, itemId }) => [groupTitle, itemId]);
    // The reset asks with the filter on, its initial value. Then the filter is switched off and
    // the refresh asks again, so the latest question is the one without the filter.
    store.dispatch(new ui.PageStateResetAction());
    store.dispatch(new ui.NurVeranstaltungenMitOffenenIncidentsSetzenAction(false));
    store.dispatch(new ui.RefreshDataAction());
    const alle = [veranstaltung('A'), veranstaltung('B', true), veranstaltung(ohne)];
    store.dispatch(new op.GetVeranstaltungenErfolgreichAction(alle, false, false));
    const gruppen = [
      ['Aktiv', 'A'],
      ['Archiviert', 'B'],
      ['', ohne],
    ];
    expect(titel()).toEqual(gruppen);

    // Neither fits the latest question: the first answers the one with the filter on, the second
    // one for active events alone. So the list stays and no error shows.
    store.dispatch(new op.GetVeranstaltungenErfolgreichAction([veranstaltung('A')], false, true));
    store.dispatch(new op.GetVeranstaltungenFehlerAction(null as never, true, false));
    expect(titel()).toEqual(gruppen);
    expect(store.selectSignal(getPageState)().veranstaltungenFehler).toBe(false);
  });
});
