/*
 * Plays sequences of actions through the reducer and looks at the state that results, without a
 * store. The sequences begin by naming function area F and checklist C2, because answers are only
 * taken for the area that is set.
 */
import { Action } from '@ngrx/store';
import * as op from '@lumra-app/clients/veranstaltungen';
import * as ui from './funktionsbereich-checklisten-aufgaben.actions.ui';
import { PageState, pageReducer } from './funktionsbereich-checklisten-aufgaben.reducer';

/**
 * Builds an entry with a single phase; the id doubles as the title, so the order can be read from
 * the titles.
 */
const checkliste = (checkliste_id: string, reihenfolge: number, ...aufgaben: [string, number][]) =>
  ({
    checkliste: { checkliste_id, reihenfolge, titel: checkliste_id },
    phasen: [{ aufgaben: aufgaben.map(([titel, reihenfolge]) => ({ titel, reihenfolge })) }],
  }) as op.PhasenChecklistenAufgaben;

/**
 * Out of order on purpose, with three tasks sharing the number 1, so that the title has to decide
 * between them.
 */
const liste = [checkliste('C2', 2, ['b', 1], ['B', 1], ['a', 1], ['z', 0]), checkliste('C1', 1), checkliste('C3', 3)];

/**
 * Starts from undefined, so the first action meets the reducer's initial state.
 */
const run = (...actions: Action[]) =>
  actions.reduce<PageState | undefined>((state, action) => pageReducer(state, action as never), undefined)!;

const betreten = [
  new ui.SetzeFunktionsbereichAction({ funktionsbereich_id: 'F' }),
  new ui.SetzeChecklisteAction({ checkliste_id: 'C2' }),
];

describe('pageReducer of the checklist slider', () => {
  it('orders checklists and tasks and finds the checklist to begin with', () => {
    const state = run(...betreten, new op.GetFunktionsbereichChecklistenAufgabenErfolgreichAction(liste, 'F'));
    expect(state.phasenChecklistenAufgaben?.map((each) => each.checkliste.titel)).toEqual(['C1', 'C2', 'C3']);
    // The z has number 0 and leads. The others follow by title regardless of case; a plain
    // comparison of character codes would put B before a.
    expect(state.phasenChecklistenAufgaben?.[1].phasen[0].aufgaben.map((each) => each.titel)).toEqual([
      'z',
      'a',
      'b',
      'B',
    ]);
    // C2 came first in the answer but stands at index 1 once sorted, so the index must belong to
    // the sorted list.
    expect(state.initialSlide).toBe(1);
  });

  it('begins with the first checklist if the wanted one is gone', () => {
    // The answer holds C3 alone. C2 isn't found, and the -1 of the search must become 0.
    const state = run(...betreten, new op.GetFunktionsbereichChecklistenAufgabenErfolgreichAction([liste[2]], 'F'));
    expect(state.initialSlide).toBe(0);
  });

  it('takes no answer for another function area', () => {
    const state = run(...betreten, new op.GetFunktionsbereichChecklistenAufgabenAction('F'));
    // The very same object is expected, not an equal one: a foreign answer must not even end the
    // loading state of F.
    expect(pageReducer(state, new op.GetFunktionsbereichChecklistenAufgabenErfolgreichAction(liste, 'G'))).toBe(state);
    expect(pageReducer(state, new op.GetFunktionsbereichChecklistenAufgabenFehlerAction(new Error(), 'G'))).toBe(state);
  });

  it('keeps the list when a reload fails, and forgets the failure with the next answer', () => {
    const answer = new op.GetFunktionsbereichChecklistenAufgabenErfolgreichAction(liste, 'F');
    const failed = run(
      ...betreten,
      answer,
      new op.GetFunktionsbereichChecklistenAufgabenFehlerAction(new Error(), 'F'),
    );
    expect(failed.phasenChecklistenAufgaben).toHaveLength(3);
    expect(failed.uiZeigeFbChecklistenAufgabenLadenFehler).toBe(true);
    // The same answer is played in again after the failure and has to clear the flag.
    expect(pageReducer(failed, answer).uiZeigeFbChecklistenAufgabenLadenFehler).toBe(false);
  });
});
