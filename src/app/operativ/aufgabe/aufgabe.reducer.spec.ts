/*
 * Checks the rules of the task page's slice without a store: actions are run through pageReducer,
 * and the selectors are applied to the resulting state. Most of it concerns answers that come for
 * another task than the open one, which must leave the state as it is. The last test follows the
 * choice of the checklist's status through nested lists.
 */
import * as op from '@lumra-app/clients/veranstaltungen';
import * as ui from './aufgabe.actions.ui';
import {
  AufgabeFeature,
  getAufgabe,
  getChecklisteStatus,
  getUiZeigeAufgabeOkMeldenLadefehler,
  getUiZeigeAufgabeOkMeldenLaden,
  initialPageState,
  pageReducer,
  type PageState,
} from './aufgabe.reducer';

const aufgabe = (aufgabe_id: string) => ({ aufgabe_id }) as op.Aufgabe;
const detail = (aufgabe_id: string) =>
  new op.GetAufgabeDetailErfolgreichAction({ aufgabe: aufgabe(aufgabe_id), fehler: null }, aufgabe_id);

describe('AufgabePage slice', () => {
  // Starts from the initial state each time and applies the actions in the order given.
  const reduce = (...actions: Parameters<typeof pageReducer>[1][]) => actions.reduce(pageReducer, initialPageState);

  it('shows only the task that was opened', () => {
    // B is open and being loaded when the answer for A arrives: A is dropped, and loading stays
    // true until B's own answer.
    const state = reduce(new ui.SetzeAufgabeIdAction('B'), new op.GetAufgabeDetailAction('B'), detail('A'));
    expect(state).toMatchObject({ aufgabeDetail: null, aufgabeDetailLaden: true });
    expect(getAufgabe.projector(pageReducer(state, detail('B')))).toEqual(aufgabe('B'));
  });

  it('forgets a failure after the next success', () => {
    const failed = reduce(new ui.SetzeAufgabeIdAction('A'), new op.GetAufgabeDetailFehlerAction({ message: '' }, 'A'));
    expect(failed.aufgabeDetailLadeFehler).toBe(true);
    expect(pageReducer(failed, detail('A')).aufgabeDetailLadeFehler).toBe(false);
  });

  it('takes the outcome of a command only for its own task', () => {
    const request = { ...aufgabe('A'), zeitpunkt_utc: '' };
    const failure = new op.PostAufgabeOkErfassenFehlerAction({ message: 'offline' }, request);
    const sent = [new ui.SetzeAufgabeIdAction('A'), new op.PostAufgabeOkErfassenAction(request)];
    // Gives the pair of loading and failure. It goes through the full selectors, so the state
    // needs the feature key and page around it.
    const stand = (page: PageState) =>
      [getUiZeigeAufgabeOkMeldenLaden, getUiZeigeAufgabeOkMeldenLadefehler].map((steht) =>
        steht({ [AufgabeFeature]: { page } }),
      );
    expect(stand(reduce(...sent))).toEqual([true, false]);
    expect(stand(reduce(...sent, failure))).toEqual([false, true]);
    // B is open, so the failed report of A sets neither flag.
    expect(stand(reduce(new ui.SetzeAufgabeIdAction('B'), failure))).toEqual([false, false]);
    expect(reduce(...sent, new ui.PageStateResetAction())).toEqual(initialPageState);
  });

  it('knows the status of the checklist from the last phase that holds the task', () => {
    const phase = (status: string | null, ...ids: string[]) => ({
      checkliste_status: status && { status },
      aufgaben: ids.map(aufgabe),
    });
    // For A in checklist C the first entry offers OK and NICHT_OK, of which the last counts. The
    // second has no status and is skipped, and the third belongs to D. NICHT_OK remains.
    const liste = [
      { checkliste: { checkliste_id: 'C' }, phasen: [phase('OK', 'A'), phase('OFFEN', 'B'), phase('NICHT_OK', 'A')] },
      { checkliste: { checkliste_id: 'C' }, phasen: [phase(null, 'A')] },
      { checkliste: { checkliste_id: 'D' }, phasen: [phase('FREIGEGEBEN', 'A')] },
    ] as op.PhasenChecklistenAufgaben[];
    const opened = [new ui.SetzeFunktionsbereichIdAction('F'), new ui.SetzeChecklisteIdAction('C')];
    // Carries F, the Funktionsbereich opened above; with another id the reducer would drop the
    // list.
    const loaded = new op.GetFunktionsbereichChecklistenAufgabenErfolgreichAction(liste, 'F');

    const status = (aufgabeId: string) =>
      getChecklisteStatus.projector(reduce(...opened, new ui.SetzeAufgabeIdAction(aufgabeId), loaded));
    expect(status('A')).toEqual({ status: 'NICHT_OK' });
    // No phase holds X, so the list is there but gives no status.
    expect(status('X')).toBeNull();
    expect(getChecklisteStatus.projector(reduce(...opened, new ui.SetzeAufgabeIdAction('A')))).toBeNull();
  });
});
