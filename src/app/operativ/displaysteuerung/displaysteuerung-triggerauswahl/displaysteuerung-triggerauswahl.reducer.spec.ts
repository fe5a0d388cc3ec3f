/*
 * Checks the page reducer by running lists of actions through it, without store or effects. The
 * cases cover answers for an area already left, the progress of several triggers at once, and
 * refusals that do not name their trigger.
 */
import * as op from '@lumra-app/clients/displaysteuerung';
import { WsCommandFailedAction } from 'app/websocket.actions';
import * as ui from './displaysteuerung-triggerauswahl.actions.ui';
import { initialPageState, pageReducer } from './displaysteuerung-triggerauswahl.reducer';

it('never shows the triggers of the area left before', () => {
  const [a, b] = ['A', 'B'].map(
    (bereich_id) => new op.GetBereichDetailErfolgreichAction({ titel: bereich_id }, bereich_id),
  );
  // The user goes from A to B before A has answered, and B answers first.
  const gezeigt = [
    new op.GetBereichDetailAction('A'),
    new ui.PageStateResetAction('B'),
    new op.GetBereichDetailAction('B'),
    b,
  ].reduce(pageReducer, initialPageState);

  expect(gezeigt.bereich?.titel).toBe('B');
  // toBe asks for the same object: a late answer for A, good or bad, must not even produce a new
  // state.
  expect(pageReducer(gezeigt, a)).toBe(gezeigt);
  expect(pageReducer(gezeigt, new op.GetBereichDetailFehlerAction(new Error(), 'A'))).toBe(gezeigt);
});

it('knows which triggers are on their way, also when the user comes back to them', () => {
  const request = (trigger_id: string) => ({ trigger_id, bereich_id: 'A', zeitpunkt_utc: '' });
  const danach = [
    new op.PostBereichTriggerAusloesenAction(request('T1')),
    new op.PostBereichTriggerAusloesenAction(request('T2')),
    new op.PostBereichTriggerAusloesenAction(request('T3')),
    new op.PostBereichTriggerAusloesenErfolgreichAction(null, request('T2')),
    new op.PostBereichTriggerAusloesenFehlerAction(new Error(), request('T3')),
  ].reduce(pageReducer, initialPageState);

  // T3 failed without a note that the device was online, so its entry becomes undefined, which
  // toEqual treats like a missing key.
  expect(danach.ausgeloeste).toEqual({ T1: 'wirdGesendet', T2: 'gesendet' });
  expect(pageReducer(danach, new op.GetBereichDetailAction('A')).ausgeloeste).toEqual(danach.ausgeloeste);
  // A reset forgets T2, which has been sent, but keeps T1, whose answer is still due.
  expect(pageReducer(danach, new ui.PageStateResetAction('A')).ausgeloeste).toEqual({ T1: 'wirdGesendet' });
});

it.each([
  ['the only one that can be meant', ['T1'], { T1: undefined }],
  ['one of two: only the display can tell', ['T1', 'T2'], { T1: 'ungewiss', T2: 'ungewiss' }],
])('takes a refusal for that of %s, and a later one for nothing', (_, ausgeloeste, erwartet) => {
  const abgelehnt = new WsCommandFailedAction({ user_id: 'U', error_text: 'Nein.' });
  const requests = ausgeloeste.map((trigger_id) => ({ trigger_id, bereich_id: 'A', zeitpunkt_utc: '' }));
  // Each trigger is sent, answered and followed by a reload, which must leave the list of
  // refusable commands alone.
  const danach = requests
    .flatMap((request) => [
      new op.PostBereichTriggerAusloesenAction(request),
      new op.PostBereichTriggerAusloesenErfolgreichAction(null, request),
      new op.GetBereichDetailAction('A'),
    ])
    .reduce(pageReducer, initialPageState);
  // One refusable id is cleared, as it must be the one meant; with two, both become "ungewiss".
  expect(pageReducer(danach, abgelehnt).ausgeloeste).toEqual(erwartet);

  // These carry the same request objects as before, because the reducer compares by identity.
  const endgueltige = requests.map((request) => new ui.TriggerEndgueltigAction(request));
  const spaeter = [...endgueltige, abgelehnt].reduce(pageReducer, danach);
  // With no refusable command left, the refusal finds nothing to change and the triggers stay
  // "gesendet".
  expect(spaeter.ausgeloeste).toEqual(danach.ausgeloeste);
});
