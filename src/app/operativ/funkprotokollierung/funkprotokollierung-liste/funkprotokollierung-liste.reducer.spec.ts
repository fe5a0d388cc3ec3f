/*
 * Checks the list's state without Angular: the reducer is fed with actions, and the selectors and
 * the search are called as plain functions. Covered are the split into open and closed cases, the
 * renewal of the chosen case, late answers for another event and the entry that a search brings
 * up.
 */
import * as op from '@lumra-app/clients/veranstaltungen';
import * as ui from './funkprotokollierung-liste.actions.ui';
import {
  FunkprotokollierungListeFeature,
  getListeAbgeschlosseneFaelle,
  getListeAktiveFaelle,
  initialPageState,
  pageReducer,
  sucheFaelle,
} from './funkprotokollierung-liste.reducer';

/**
 * Taken from the reducer's signature, as its union of actions is not exported.
 */
type Aktion = Parameters<typeof pageReducer>[1];

const fall = (fall_id: string, felder: Partial<op.FunkprotokollFall> = {}): op.FunkprotokollFall => ({
  fall_id,
  titel: `Fall ${fall_id}`,
  erinnerung_in_minuten: 5,
  erinnerung_zeitpunkt_utc: '2027-01-01T12:00:00Z',
  ...felder,
});
/**
 * The id 2 is there twice on purpose, to get a latest entry that cannot be told for certain.
 */
const eintraege = ['1', '2', '2'].map((eintrag_id) => ({ eintrag_id, text: `Meldung ${eintrag_id}` }));
const mitEintraegen = (letzter_eintrag_id: string) => ({
  letzter_eintrag_id,
  eintraege: eintraege as op.FunkprotokollEintrag[],
});

describe('radio log list', () => {
  // Each run begins with a request for V; without it the reducer would drop the answers that
  // geladen builds.
  const reduce = (...aktionen: Aktion[]) =>
    [new op.GetFunkprotokollAction('V'), ...aktionen].reduce(pageReducer, initialPageState);
  const geladen = (...faelle: op.FunkprotokollFall[]) => new op.GetFunkprotokollErfolgreichAction({ faelle }, 'V');

  it('parts open from closed cases, each with its latest entry where there is exactly one', () => {
    // The selectors start from the whole store, so the page state has to lie under the feature
    // key.
    const state = {
      [FunkprotokollierungListeFeature]: {
        page: reduce(
          geladen(
            fall('A', mitEintraegen('1')),
            fall('B', { ist_abgeschlossen: true }),
            fall('C', mitEintraegen('2')),
            fall('D', { ist_abgeschlossen: false, ...mitEintraegen('3') }),
          ),
        ),
      },
    };
    // For C two entries match the id 2, for D none matches 3; both end up without a latest entry.
    expect(getListeAktiveFaelle(state)?.map((each) => [each.fall_id, each.letzter_eintrag?.text])).toEqual([
      ['A', 'Meldung 1'],
      ['C', undefined],
      ['D', undefined],
    ]);
    expect(getListeAbgeschlosseneFaelle(state)?.map((each) => each.fall_id)).toEqual(['B']);
  });

  it('renews the chosen case with each answer, and keeps one that is gone', () => {
    // Chosen before the answer comes: the first answer contains A and replaces the copy, the
    // second lacks it and leaves the old one in place.
    const gewaehlt = new ui.FallAusgewaehltAction(fall('A'));
    expect(reduce(gewaehlt, geladen(fall('A', { titel: 'Neu' }))).selectedProtokollFall?.titel).toBe('Neu');
    expect(reduce(gewaehlt, geladen(fall('B'))).selectedProtokollFall?.titel).toBe('Fall A');
  });

  it('never shows the cases of another event', () => {
    // The last request was for W. Comparing with toBe demands the very same object, so even an
    // equal copy would fail.
    const gewechselt = reduce(new op.GetFunkprotokollAction('W'));
    expect(pageReducer(gewechselt, geladen(fall('A')))).toBe(gewechselt);
    expect(pageReducer(gewechselt, new op.GetFunkprotokollFehlerAction(new Error(), 'V'))).toBe(gewechselt);
  });

  // An outer blank and capitals do not matter. A hit in an older entry brings up that entry, a hit
  // in the title alone the latest one. The words kreuz and da stand in different entries, and the
  // text is sought as a whole, so nothing is found.
  it.each([
    ['', ['A: Tor 4: Kreuz klemmt', 'B: undefined']],
    ['tor 4 ', ['A: Tor 4: Kreuz klemmt']],
    ['TECHNIKER', ['A: Technik: Techniker ist da']],
    ['fall', ['A: Tor 4: Kreuz klemmt', 'B: undefined']],
    ['kreuz da', []],
  ])('finds "%s" in every entry, and shows the one that has it', (suchText, gefunden) => {
    const eintrag = (eintrag_id: string, melder: string, text: string) =>
      ({ eintrag_id, melder, text }) as op.FunkprotokollEintrag;
    const letzter_eintrag = eintrag('2', 'Tor 4', 'Kreuz klemmt');
    const eintraege = [eintrag('1', 'Technik', 'Techniker ist da'), letzter_eintrag];
    const faelle = [
      { ...fall('A', { eintraege }), letzter_eintrag },
      { ...fall('B'), letzter_eintrag: null },
    ];
    const zeile = (each?: op.FunkprotokollEintrag | null) => each && `${each.melder}: ${each.text}`;
    expect(
      sucheFaelle(faelle, suchText)?.map((each) => `${each.fall_id}: ${zeile(each.eintrag) ?? undefined}`),
    ).toEqual(gefunden);
  });
});
