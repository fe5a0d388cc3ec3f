/*
 * Runs sequences of actions through the bare reducer, without a store, and looks at the list that
 * is left: after a plain answer, after a change of event, and after an answer that comes too late.
 */
import * as op from '@lumra-app/clients/qschecks';
import { AktuelleVeranstaltungSetzenAction } from '../../app-state/actions/veranstaltung.actions';
import { initialPageState, pageReducer } from './qschecks-einstellungen.reducer';

describe('settings of the quality checks', () => {
  // Both lists are empty objects, so only their identity tells them apart: toBe does that, while
  // toEqual would take A for B.
  const plaene: Record<string, op.VeranstaltungPruefplanRollenListe> = { A: {}, B: {} };
  const frage = (id: string) => new op.GetVeranstaltungPruefplanRollenListeAction(id);
  const antwort = (id: string) => new op.GetVeranstaltungPruefplanRollenListeErfolgreichAction(plaene[id], id);
  const wechsel = new AktuelleVeranstaltungSetzenAction({ veranstaltung_id: 'B', titel: 'Konzert' });

  it.each([
    ['the plans of the event', [frage('A'), antwort('A')], plaene['A']],
    ['none of the event before', [frage('A'), antwort('A'), wechsel], null],
    ['none that come late for another one', [frage('A'), wechsel, frage('B'), antwort('B'), antwort('A')], plaene['B']],
  ])('offer %s', (_, actions, liste) => {
    expect(actions.reduce(pageReducer, initialPageState).pruefplanRollenListe).toBe(liste);
  });
});
