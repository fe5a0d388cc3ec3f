/*
 * Checks the rules of the data reducer that depend on the order of actions: what a change of event
 * or tenant discards, which late answers are ignored and what a failed query leaves behind. The
 * tests fold a series of actions over the initial state, without a store, and the last one also
 * sends the result through the selector for the chosen event.
 */
import * as op from '@lumra-app/clients/veranstaltungen';
import { MandantSetzenAction } from '@lumra-app/mandant/actions';
import { AktuelleVeranstaltungSetzenAction } from './actions/veranstaltung.actions';
import { getAktuelleVeranstaltung } from './app.state.reducer';
import { DatenActions, datenReducer, DatenState, initialDatenState } from './daten.reducer';

/**
 * The title repeats the id, so a record with another title is easily recognised as a different
 * version.
 */
const veranstaltung = (veranstaltung_id: string): op.Veranstaltung => ({ veranstaltung_id, titel: veranstaltung_id });
const [a, b] = ['A', 'B'].map(veranstaltung);
/**
 * The id appears twice: in the answer's record and as the id that was asked for. The reducer
 * compares the latter with the chosen event.
 */
const leiter = (veranstaltung_id: string) =>
  new op.GetVeranstaltungBerechtigungErfolgreichAction(
    { veranstaltung_id, benutzer_ist_veranstaltungsleiter: true },
    veranstaltung_id,
  );
const gescheitert = (id: string) => new op.GetVeranstaltungBerechtigungFehlerAction(new Error('offline'), id);

describe('datenReducer', () => {
  // Runs the actions from left to right, handing the state of one step to the next.
  const reduce = (...actions: DatenActions[]): DatenState => actions.reduce(datenReducer, initialDatenState);

  it('keeps nothing of the former event when another one is chosen', () => {
    // Event A is loaded in full, then B is chosen, which empties the data. The two answers for A
    // after that stand for late replies, and they must not fill the state of B again.
    const state = reduce(
      new AktuelleVeranstaltungSetzenAction(a),
      new op.GetVeranstaltungDeckblattErfolgreichAction({ veranstaltung_id: 'A' }, 'A'),
      leiter('A'),
      new AktuelleVeranstaltungSetzenAction(b),
      new op.GetVeranstaltungDeckblattErfolgreichAction({ veranstaltung_id: 'A' }, 'A'),
      leiter('A'),
    );
    expect(state).toMatchObject({ veranstaltungDeckblatt: null, veranstaltungBerechtigung: null });
  });

  // The columns are the description, the actions in order and the rights expected at the end.
  it.each<[string, DatenActions[], { veranstaltung_id: string; benutzer_ist_veranstaltungsleiter: boolean } | null]>([
    [
      'rights already loaded stay when the connection is lost',
      [new AktuelleVeranstaltungSetzenAction(a), leiter('A'), gescheitert('A')],
      { veranstaltung_id: 'A', benutzer_ist_veranstaltungsleiter: true },
    ],
    [
      'without any the event is not theirs to lead',
      [
        new AktuelleVeranstaltungSetzenAction(a),
        leiter('A'),
        new AktuelleVeranstaltungSetzenAction(b),
        gescheitert('B'),
      ],
      { veranstaltung_id: 'B', benutzer_ist_veranstaltungsleiter: false },
    ],
    ['without an event there are no rights', [gescheitert('A')], null],
  ])('after a failed permission query %s', (_, actions, expected) => {
    expect(reduce(...actions).veranstaltungBerechtigung).toEqual(expected);
  });

  it('gives the chosen event only while the server lists it, and none of another tenant', () => {
    // Wraps the data state in the root shape the selector expects, with the feature key written
    // out.
    const aktuelle = (state: DatenState) => getAktuelleVeranstaltung({ GlobalAppState: { daten: state } });
    // Same id, new title: a separate object with which the test can tell the listed record from
    // the chosen one.
    const neuerTitel = { ...a, titel: 'verschoben' };
    // The tenant comes first, because setting a new one later would discard both choice and list.
    const gewaehlt = reduce(
      new MandantSetzenAction({ mandant_id: 'ost', beschreibung: '' }),
      new AktuelleVeranstaltungSetzenAction(a),
      new op.GetVeranstaltungenAktuelleErfolgreichAction([b, neuerTitel]),
    );
    // Compares by identity: the result is the list's object and not the one that was chosen.
    expect(aktuelle(gewaehlt)).toBe(neuerTitel);
    // Only B is listed now, so there is no current event, although the choice of A is still in the
    // state.
    expect(aktuelle(datenReducer(gewaehlt, new op.GetVeranstaltungenAktuelleErfolgreichAction([b])))).toBeNull();

    // Setting the same tenant again must change nothing.
    const derselbe = datenReducer(gewaehlt, new MandantSetzenAction({ mandant_id: 'ost', beschreibung: '' }));
    expect(aktuelle(derselbe)).toBe(neuerTitel);
    // Going from ost to see empties the list and the choice.
    const anderer = datenReducer(gewaehlt, new MandantSetzenAction({ mandant_id: 'see', beschreibung: '' }));
    expect(aktuelle(anderer)).toBeNull();
  });
});
