/*
 * Checks the documents reducer and its selectors together, from a sample list through grouping and
 * search to failed and late answers. Each case builds its state by running actions from the
 * initial state.
 */
import * as op from '@lumra-app/clients/veranstaltungen';
import * as ui from './dokumente.actions.ui';
import {
  DokumenteFeature,
  getAllgemeineDokumente,
  getDokumente,
  getSpieltagsDokumente,
  initialPageState,
  pageReducer,
} from './dokumente.reducer';

type Aktion = Parameters<typeof pageReducer>[1];

const dokument = (titel: string, gruppierung: string | null, ist_allgemeines_dokument: boolean | null = false) =>
  ({ dokument_id: titel, titel, gruppierung, ist_allgemeines_dokument }) as op.Dokument;

/**
 * Chosen for the edge cases: group names that differ in case alone, a missing group, and a missing
 * flag, which counts as match day.
 */
const dokumente = [
  dokument('Lageplan', 'plan'),
  dokument('Sitzplan', 'Plan'),
  dokument('Telefonliste', null),
  dokument('Durchsagen', 'Ablauf', null),
  dokument('Rettungswege', 'Plan', true),
];

describe('documents of an event', () => {
  const reduce = (...aktionen: Aktion[]) => aktionen.reduce(pageReducer, initialPageState);
  // The request must precede its answer, because the reducer ignores answers for an event that was
  // not asked for last.
  const geladen = [
    new op.GetVeranstaltungDokumenteAction('A'),
    new op.GetVeranstaltungDokumenteErfolgreichAction(dokumente, 'A'),
  ];

  it('stand in the groups of their section, those without a group first', () => {
    // Toggling "Plan" opens the group of that name in both sections, as the open groups are stored
    // by name alone.
    const state = { [DokumenteFeature]: { page: reduce(...geladen, new ui.ToggleDokumenteGroupAction('Plan')) } };
    const shown = (gruppen: ReturnType<typeof getSpieltagsDokumente>) =>
      gruppen.map(({ key, value, open }) => [key, value.map(({ titel }) => titel).join(), open]);

    expect(shown(getSpieltagsDokumente(state))).toEqual([
      ['....', 'Telefonliste', false],
      ['Ablauf', 'Durchsagen', false],
      ['Plan', 'Sitzplan', true],
      ['plan', 'Lageplan', false],
    ]);
    expect(shown(getAllgemeineDokumente(state))).toEqual([['Plan', 'Rettungswege', true]]);
  });

  // Case does not matter, an empty search finds all five, and a space is searched for literally:
  // no title contains " plan".
  it.each([
    ['PLAN', 2],
    ['', 5],
    [' plan', 0],
  ])('are found by "%s" in the title', (suche, treffer) => {
    const page = reduce(...geladen, new ui.DokumentSuchenAction(suche));
    expect(getDokumente({ [DokumenteFeature]: { page } })).toHaveLength(treffer);
    // The counts stay at 4 and 1 whatever the search finds.
    expect(page).toMatchObject({ anzahlSpieltagDokumente: 4, anzahlAllgemeineDokumente: 1 });
  });

  it('stay with their counts when a reload fails', () => {
    const vorher = reduce(...geladen);
    // The second request is for the same event, so the list survives it and the failure adds
    // nothing but the error flag.
    const page = reduce(
      ...geladen,
      geladen[0],
      new op.GetVeranstaltungDokumenteFehlerAction(new Error('offline'), 'A'),
    );
    expect(page).toEqual({ ...vorher, uiZeigeVeranstaltungDokumenteLadefehler: true });
  });

  it('leave with their event, and a late answer does not bring them back', () => {
    // A request for another event already empties the list, before its answer is there.
    const gewechselt = reduce(...geladen, new op.GetVeranstaltungDokumenteAction('B'));
    expect(gewechselt).toMatchObject({ dokumente: null, anzahlSpieltagDokumente: 0 });
    // The answer for A arrives after the change to B and must leave the very same state object.
    expect(pageReducer(gewechselt, geladen[1] as Aktion)).toBe(gewechselt);
  });
});
