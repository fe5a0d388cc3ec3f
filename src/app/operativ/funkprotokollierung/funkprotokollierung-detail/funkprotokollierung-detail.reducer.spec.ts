import * as op from '@lumra-app/clients/veranstaltungen';
import * as ui from './funkprotokollierung-detail.actions.ui';
import { type Danach, initialPageState, pageReducer, type PageState } from './funkprotokollierung-detail.reducer';

type Aktion = Parameters<typeof pageReducer>[1];

const reduce = (state: PageState, ...aktionen: Aktion[]) => aktionen.reduce(pageReducer, state);
const eintrag = (eintrag_id: string, text = eintrag_id) => ({ eintrag_id, text }) as op.FunkprotokollEintrag;
const fall = (fall_id: string, ...ids: string[]) =>
  ({ fall_id, titel: fall_id, eintraege: ids.map((id) => eintrag(id)) }) as op.FunkprotokollFall;
const geladen = (id: string, ...ids: string[]) =>
  new op.GetFunkprotokollFallErfolgreichAction(fall(id, ...ids), 'V', id);
const geoeffnet = (id: string, ...ids: string[]) =>
  reduce(initialPageState, new ui.PageStateResetAction(id), geladen(id, ...ids));
const kopf = { veranstaltung_id: 'V', zeitpunkt_utc: '2027-01-01T12:00:00Z' };

/** The user writes down a new case with its first entry and sends both; gives what can become of the two parts. */
function speichern(danach: Partial<Danach>) {
  const getippt = reduce(initialPageState, new ui.PageStateResetAction(''));
  const fallBody = { ...kopf, fall_id: 'N', titel: 'Rauch' };
  const eintragBody = { ...kopf, fall_id: 'N', eintrag_id: '1', melder: 'Tor 4', text: 'Es raucht' };
  const state = reduce(
    getippt,
    new ui.ProtokollFallEingabeAction({ ...getippt.protokollFall!, titel: 'Rauch' }),
    new ui.MeldungEingabeAction({ ...getippt.aktuelleMeldung!, melder: 'Tor 4', text: 'Es raucht' }),
    new op.PostFunkprotokollFallErfassenAction(fallBody, danach),
    new op.PostFunkprotokollEintragErfassenAction(eintragBody, danach),
  );
  return {
    state,
    fallDa: new op.PostFunkprotokollFallErfassenErfolgreichAction({}, fallBody, danach),
    fallFehlt: new op.PostFunkprotokollFallErfassenFehlerAction(new Error(), fallBody, danach),
    eintragDa: new op.PostFunkprotokollEintragErfassenErfolgreichAction({}, eintragBody, danach),
    eintragFehlt: new op.PostFunkprotokollEintragErfassenFehlerAction(new Error(), eintragBody, danach),
  };
}

const gezeigt = ({ protokollFall, aktuelleMeldung, unterwegs }: PageState) => [
  protokollFall?.titel,
  aktuelleMeldung?.text,
  unterwegs.length,
];

describe('radio log editor', () => {
  it('takes the answer for the case last opened, and no other', () => {
    const neu = reduce(initialPageState, new ui.PageStateResetAction('A'), new ui.PageStateResetAction(''));
    expect(reduce(neu, geladen('A'))).toBe(neu);
    expect(reduce(neu, new op.GetFunkprotokollFallFehlerAction(new Error(), 'V', 'A'))).toBe(neu);
    expect(geoeffnet('A').protokollFall?.titel).toBe('A');
    expect(geoeffnet('A').aktuelleMeldung).toMatchObject({ fall_id: 'A', eintrag_id: null, text: '' });
  });

  it('keeps what is written while a case is still loading', () => {
    const wiederOffen = reduce(geoeffnet('A'), new ui.PageStateResetAction('A'));
    const getippt = new ui.ProtokollFallEingabeAction({ ...wiederOffen.protokollFall!, titel: 'Rauch' });
    const geaendert = reduce(wiederOffen, getippt, geladen('A', '1'));
    expect(geaendert).toMatchObject({ fallGeaendert: true, protokollFall: { titel: 'Rauch', eintraege: [{}] } });

    const neu = reduce(wiederOffen, new op.GetFunkprotokollFallAction('V', 'A'), new ui.NeuerFallAction());
    expect(neu.protokollFallLaden).toBe(false);
    expect(reduce(neu, geladen('A'))).toBe(neu);
  });

  it('leaves the open case alone when a command for another one succeeds', () => {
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
      expect(reduce(b, spaet), spaet.type).toEqual(b);
    }
  });

  const beides = { neuerFall: true, neuerEintrag: true };
  const meldung = { neuerFall: false, neuerEintrag: true };
  it.each([
    ['both, the case first', beides, ['fallDa', 'eintragDa'], ['', '', 0]],
    ['both, the entry first', beides, ['eintragDa', 'fallDa'], ['', '', 0]],
    ['only the case', beides, ['fallDa', 'eintragFehlt'], ['Rauch', 'Es raucht', 0]],
    ['only the entry', beides, ['fallFehlt', 'eintragDa'], ['Rauch', 'Es raucht', 0]],
    ['neither', beides, ['fallFehlt', 'eintragFehlt'], ['Rauch', 'Es raucht', 0]],
    ['one so far', beides, ['fallDa'], ['Rauch', 'Es raucht', 1]],
    ['both, and the case goes on', meldung, ['fallDa', 'eintragDa'], ['Rauch', '', 0]],
  ] as const)('clears what was typed once all of it has arrived: %s', (_, danach, antworten, expected) => {
    const { state, ...moeglich } = speichern(danach);
    const ende = reduce(state, ...antworten.map((antwort) => moeglich[antwort]));
    expect(gezeigt(ende)).toEqual(expected);
  });

  it('puts a new entry first, a changed one in its place, and goes on with the one just saved', () => {
    const sichern = (eintrag_id: string, text: string) => {
      const body = { ...kopf, fall_id: 'A', eintrag_id, text };
      return [
        new op.PostFunkprotokollEintragErfassenAction(body),
        new op.PostFunkprotokollEintragErfassenErfolgreichAction({}, body),
      ];
    };
    const state = reduce(geoeffnet('A', '2', '1'), ...sichern('3', 'neu'));
    expect(state.aktuelleMeldung).toMatchObject({ eintrag_id: '3', text: 'neu' });
    const geaendert = reduce(state, new ui.MeldungAusgewaehltAction(eintrag('2')), ...sichern('2', 'anders'));
    expect(geaendert.protokollFall?.eintraege?.map(({ text }) => text)).toEqual(['neu', 'anders', '1']);
  });

  it('keeps an entry begun after the save, and brings back what could not be saved', () => {
    const body = { ...kopf, fall_id: 'A', eintrag_id: '3', text: 'Es raucht' };
    const weiter = reduce(
      geoeffnet('A'),
      new op.PostFunkprotokollEintragErfassenAction(body),
      new ui.NeueMeldungAction(),
    );
    const da = reduce(weiter, new op.PostFunkprotokollEintragErfassenErfolgreichAction({}, body));
    expect(da.aktuelleMeldung).toMatchObject({ eintrag_id: null, text: '' });
    const fehlt = reduce(weiter, new op.PostFunkprotokollEintragErfassenFehlerAction(new Error(), body));
    expect(fehlt.aktuelleMeldung).toMatchObject({ eintrag_id: '3', text: 'Es raucht' });
  });
});
