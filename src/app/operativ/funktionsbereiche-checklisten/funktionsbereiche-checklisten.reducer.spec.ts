/*
 * Tests the page reducer as a pure function: a sequence of actions is folded into a state, without
 * a store or effects. The first group follows which function areas are expanded through loads,
 * toggles, resets and changes of event, reading the result through the selector. The others check
 * that answers for another event are ignored and that a failed reload keeps the list.
 */
import { Action } from '@ngrx/store';
import { AppResetAction } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/veranstaltungen';
import * as ui from './funktionsbereiche-checklisten.actions.ui';
import {
  FunktionsbereicheChecklistenFeature,
  getPhasenVeranstaltungFunktionsbereiche,
  PageState,
  pageReducer,
} from './funktionsbereiche-checklisten.reducer';

/** The event-wide phase of an event with these function areas. */
const phase = (veranstaltung_id: string, ...bereiche: string[]): op.PhasenVeranstaltungFunktionsbereiche => ({
  phase: { phase_id: 'VERANSTALTUNG' },
  veranstaltung_status: { veranstaltung_id },
  funktionsbereiche: bereiche.map((funktionsbereich_id) => ({
    funktionsbereich: { funktionsbereich_id, veranstaltung_id, titel: funktionsbereich_id },
    funktionsbereich_status: { funktionsbereich_id, phase_id: 'VERANSTALTUNG' },
    checklisten: [],
  })),
});

/**
 * Starts from undefined, so the reducer supplies its own initial state. At least one action is
 * needed, otherwise the result is undefined despite the `!`.
 */
const run = (...actions: Action[]) =>
  actions.reduce<PageState | undefined>((state, action) => pageReducer(state, action as never), undefined)!;

/**
 * A request followed by its answer. Both carry the same event id, since an answer for an event
 * other than the one last requested is ignored.
 */
const geladen = (veranstaltungId: string, liste: op.PhasenVeranstaltungFunktionsbereiche[]) => [
  new op.GetVeranstaltungFunktionsbereicheChecklistenAction(veranstaltungId),
  new op.GetVeranstaltungFunktionsbereicheChecklistenErfolgreichAction(liste, veranstaltungId),
];

/**
 * Tests further down use the halves separately: `a[0]` is the request, `a[1]` the answer.
 */
const a = geladen('A', [phase('A', 'tor', 'dach')]);
const b = geladen('B', [phase('B', 'halle')]);
const toggleTor = new ui.ToggleFunktionsbereichAction('tor', 'VERANSTALTUNG');

describe('pageReducer of the checklists tab', () => {
  // The last column lists the titles of the expanded areas in list order. Collapsing `tor` and
  // visiting again leaves `dach`. When a reload of A brings `tor` and `neu`, only `tor` is
  // expanded: it was open before, and `neu` was not on the earlier list. Another event, signing
  // out or an empty list in between makes the next load count as a first one, so the collapsed
  // `tor` opens again.
  it.each([
    ['the first load expands everything', a, 'tor dach'],
    ['a collapsed area stays so after a new visit', [...a, toggleTor, new ui.PageStateResetAction(), ...a], 'dach'],
    ['a tap on a collapsed area expands it', [...a, toggleTor, toggleTor], 'tor dach'],
    ['an area that joins later starts collapsed', [...a, ...geladen('A', [phase('A', 'tor', 'neu')])], 'tor'],
    ['coming back from another event expands everything', [...a, toggleTor, ...b, ...a], 'tor dach'],
    ['after signing out everything is expanded again', [...a, toggleTor, new AppResetAction(), ...a], 'tor dach'],
    ['the list after an empty one is expanded', [...a, toggleTor, ...geladen('A', []), ...a], 'tor dach'],
  ])('%s', (_, actions, offen) => {
    // The selector expects the whole store, so the page state is placed under its feature name.
    const state = { [FunktionsbereicheChecklistenFeature]: { page: run(...actions) } };
    const bereiche = getPhasenVeranstaltungFunktionsbereiche(state).flatMap((each) => each.funktionsbereiche);
    expect(
      bereiche
        .filter((each) => each.open)
        .map((each) => each.funktionsbereich.titel)
        .join(' '),
    ).toBe(offen);
  });

  it('never shows the areas of one event under another', () => {
    // The request for B already clears the list of A, before any answer has arrived.
    const state = run(...a, new op.GetVeranstaltungFunktionsbereicheChecklistenAction('B'));
    expect(state.phasenVeranstaltungFunktionsbereiche).toBeNull();
    // The late answer for A must return the very same state object, which `toBe` checks by
    // identity. The same goes for a late failure below.
    expect(pageReducer(state, a[1])).toBe(state);
    expect(pageReducer(state, new op.GetVeranstaltungFunktionsbereicheChecklistenFehlerAction(new Error(), 'A'))).toBe(
      state,
    );
  });

  it('keeps the list when a reload fails, until one succeeds', () => {
    // Loads A, requests it again and lets that request fail. The list stays, loading ends and the
    // error shows beside it.
    const failed = run(...a, a[0], new op.GetVeranstaltungFunktionsbereicheChecklistenFehlerAction(new Error(), 'A'));
    expect(failed).toMatchObject({
      phasenVeranstaltungFunktionsbereiche: [{}],
      uiZeigePhasenVeranstaltungFunktionsbereicheLaden: false,
      uiZeigePhasenVeranstaltungFunktionsbereicheLadefehler: true,
    });
    // The next request already clears the error, without waiting for its answer.
    expect(pageReducer(failed, a[0]).uiZeigePhasenVeranstaltungFunktionsbereicheLadefehler).toBe(false);
  });
});
