import * as op from '@lumra-app/clients/displaysteuerung';
import * as ui from './displaysteuerung-triggerauswahl.actions.ui';
import { initialPageState, pageReducer } from './displaysteuerung-triggerauswahl.reducer';

it('never shows the triggers of the area left before', () => {
  const [a, b] = ['A', 'B'].map(
    (bereich_id) => new op.GetBereichDetailErfolgreichAction({ titel: bereich_id }, bereich_id),
  );
  const gezeigt = [
    new op.GetBereichDetailAction('A'),
    new ui.PageStateResetAction('B'),
    new op.GetBereichDetailAction('B'),
    b,
  ].reduce(pageReducer, initialPageState);

  expect(gezeigt.bereich?.titel).toBe('B');
  expect(pageReducer(gezeigt, a)).toBe(gezeigt);
  expect(pageReducer(gezeigt, new op.GetBereichDetailFehlerAction(new Error(), 'A'))).toBe(gezeigt);
});
