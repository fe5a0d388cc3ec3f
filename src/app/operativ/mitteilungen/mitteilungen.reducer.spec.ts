/*
 * Feeds sequences of actions through the reducer, without a store, and checks that lists survive a
 * failed reload, disappear when the event changes and are cleared by a page reset.
 */
import * as op from '@lumra-app/clients/veranstaltungen';
import * as ui from './mitteilungen.actions.ui';
import { initialPageState, pageReducer } from './mitteilungen.reducer';

type Aktion = Parameters<typeof pageReducer>[1];

describe('the messages of an event', () => {
  const reduce = (...aktionen: Aktion[]) => aktionen.reduce(pageReducer, initialPageState);
  const tage: op.DatumGruppeMitteilungen[] = [{ mitteilungen: [{ mitteilung_id: '1', text: 'Tor 4' }] }];
  // The requests must come first: they set the event, without which the two answers would be
  // ignored. The tests use this order, with geladen[0] as the reload and slice(2) as the answers.
  const geladen = [
    new op.GetMitteilungenGruppiertAction('A'),
    new op.GetMitteilungenGesendetGruppiertAction('A'),
    new op.GetMitteilungenGruppiertErfolgreichAction(tage, 'A'),
    new op.GetMitteilungenGesendetGruppiertErfolgreichAction([], 'A'),
  ];

  it('stay when a reload fails', () => {
    const fehler = new op.GetMitteilungenGruppiertFehlerAction(new Error('offline'), 'A');
    expect(reduce(...geladen, geladen[0], fehler)).toEqual({
      ...reduce(...geladen),
      uiZeigeMitteilungenLadefehler: true,
    });
  });

  it('leave with their event, and a late answer does not bring them back', () => {
    const gewechselt = reduce(...geladen, new op.GetMitteilungenGesendetGruppiertAction('B'));
    expect(gewechselt).toMatchObject({ mitteilungen: null, mitteilungenGesendet: null });
    for (const spaet of geladen.slice(2)) {
      // Compares by identity: a late answer must not even create a new state object.
      expect(pageReducer(gewechselt, spaet)).toBe(gewechselt);
    }
  });

  it('begin anew at each visit', () => {
    expect(reduce(...geladen, new ui.PageStateResetAction())).toBe(initialPageState);
  });
});
