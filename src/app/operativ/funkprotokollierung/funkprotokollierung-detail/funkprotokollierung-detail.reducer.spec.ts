/*
 * Tests pageReducer as a plain function, without a store: states are built by running actions one
 * after another, and the outcome is compared. The tests cover answers for a case that is no longer
 * open, the room made after a save, and the place of saved entries in the list. The small helpers
 * build on each other, up to geoeffnet, which gives a state with a loaded case.
 */
import * as op from '@lumra-app/clients/veranstaltungen';
import * as ui from './funkprotokollierung-detail.actions.ui';
import { initialPageState, pageReducer, type PageState } from './funkprotokollierung-detail.reducer';

/**
 * Taken from the reducer's second parameter, since the union of its actions is not exported.
 */
type Aktion = Parameters<typeof pageReducer>[1];

const reduce = (state: PageState, ...aktionen: Aktion[]) => aktionen.reduce(pageReducer, state);
const eintrag = (eintrag_id: string, text = eintrag_id) => ({ eintrag_id, text }) as op.FunkprotokollEintrag;
/**
 * fall('A', '2', '1') is a case titled 'A' with the entries '2' and '1' in that order, each with
 * its id as text.
 */
const fall = (fall_id: string, ...ids: string[]) =>
  ({ fall_id, titel: fall_id, eintraege: ids.map((id) => eintrag(id)) }) as op.FunkprotokollFall;
const geladen = (id: string, ...ids: string[]) =>
  new op.GetFunkprotokollFallErfolgreichAction(fall(id, ...ids), 'V', id);
/**
 * The reset has to come first: it sets the fallId against which the reducer checks the loaded
 * answer.
 */
const geoeffnet = (id: string, ...ids: string[]) =>
  reduce(initialPageState, new ui.PageStateResetAction(id), geladen(id, ...ids));
const kopf = { veranstaltung_id: 'V', zeitpunkt_utc: '2027-01-01T12:00:00Z' };

describe('radio log editor', () => {
  it('takes the answer for the case last opened, and no other', () => {
    // 'A' is opened and then left for a new case, so its answer is late. toBe asks for the very
    // same object, which means that the reducer did not even copy the state.
    const neu = reduce(initialPageState, new ui.PageStateResetAction('A'), new ui.PageStateResetAction(''));
    expect(reduce(neu, geladen('A'))).toBe(neu);
    expect(reduce(neu, new op.GetFunkprotokollFallFehlerAction(new Error(), 'V', 'A'))).toBe(neu);
    expect(geoeffnet('A').protokollFall?.titel).toBe('A');
    expect(geoeffnet('A').aktuelleMeldung).toMatchObject({ fall_id: 'A', eintrag_id: null, text: '' });
  });

  it('leaves the open case alone when a command for another one succeeds', () => {
    // B has an entry '1', and the late answers for A name an entry '1' too. Matching by entry id
    // alone would change B.
    const b = geoeffnet('B', '1');
    const body = { ...kopf, fall_id: 'A', titel: 'A' };
    const eintragBody = { ...body, eintrag_id: '1' };
    for (const spaet of [
      new op.PostFunkprotokollFallErfassenErfolgreichAction({}, body, { neuerFall: true, neuerEintrag: true }),
      new op.PostFunkprotokollFallAbschliessenErfolgreichAction({}, body),
      new op.PostFunkprotokollFallReaktivierenErfolgreichAction({}, body),
      new op.PostFunkprotokollFallEntfernenErfolgreichAction({}, body),
      new op.PostFunkprotokollEintragErfassenErfolgreichAction({}, eintragBody),
      new op.PostFunkprotokollEintragEntfernenErfolgreichAction({}, eintragBody),
    ]) {
      // The action type is the message, so a failure shows which of the six answers got through.
      expect(reduce(b, spaet), spaet.type).toEqual(b);
    }
  });

  // With beides the next case and entry start empty; with meldung the case stays and only the
  // entry is emptied.
  const beides = { neuerFall: true, neuerEintrag: true };
  const meldung = { neuerFall: false, neuerEintrag: true };
  it.each([
    ['both, the case first', beides, ['fall', 'eintrag'], ['', '']],
    ['both, the entry first', beides, ['eintrag', 'fall'], ['', '']],
    ['none yet', beides, [], ['Rauch', 'Es raucht']],
    ['both, and the case goes on', meldung, ['fall', 'eintrag'], ['Rauch', '']],
  ] as const)('makes room for what comes next: %s', (_, danach, antworten, expected) => {
    const leer = reduce(initialPageState, new ui.PageStateResetAction(''));
    const fallBody = { ...kopf, fall_id: 'N', titel: 'Rauch' };
    const eintragBody = { ...kopf, fall_id: 'N', eintrag_id: '1', text: 'Es raucht' };
    const moeglich = {
      fall: new op.PostFunkprotokollFallErfassenErfolgreichAction({}, fallBody, danach),
      eintrag: new op.PostFunkprotokollEintragErfassenErfolgreichAction({}, eintragBody, danach),
    };
    // The two answers may come in either order. With the entry first, its answer empties the entry
    // and keeps 'Rauch', and the answer for the case then empties that too. With the case first,
    // the new case has no id, so the entry's answer is not turned away.
    const { protokollFall, aktuelleMeldung } = reduce(
      leer,
      new ui.ProtokollFallEingabeAction({ ...leer.protokollFall!, titel: 'Rauch' }),
      new ui.MeldungEingabeAction({ ...leer.aktuelleMeldung!, text: 'Es raucht' }),
      ...antworten.map((antwort) => moeglich[antwort]),
    );
    expect([protokollFall?.titel, aktuelleMeldung?.text]).toEqual(expected);
  });

  it('puts a new entry first, a changed one in its place, and goes on with the one just saved', () => {
    const sichern = (eintrag_id: string, text: string) => {
      const body = { ...kopf, fall_id: 'A', eintrag_id, text };
      return new op.PostFunkprotokollEintragErfassenErfolgreichAction({}, body);
    };
    // '3' is not among '2' and '1', so it goes to the front: 3, 2, 1.
    const state = reduce(geoeffnet('A', '2', '1'), sichern('3', 'neu'));
    expect(state.aktuelleMeldung).toMatchObject({ eintrag_id: '3', text: 'neu' });
    // '2' is now at index 1 and is replaced there, which gives 'neu', 'anders', '1'.
    const geaendert = reduce(state, new ui.MeldungAusgewaehltAction(eintrag('2')), sichern('2', 'anders'));
    expect(geaendert.protokollFall?.eintraege?.map(({ text }) => text)).toEqual(['neu', 'anders', '1']);
  });
});
