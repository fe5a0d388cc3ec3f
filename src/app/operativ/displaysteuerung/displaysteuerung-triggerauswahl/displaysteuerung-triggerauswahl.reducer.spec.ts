import {
  GetBereichDetailAction,
  GetBereichDetailErfolgreichAction,
  GetBereichDetailFehlerAction,
} from 'store-operations/displaysteuerung';
import { PageStateResetAction } from './displaysteuerung-triggerauswahl.actions.ui';
import { initialPageState, pageReducer } from './displaysteuerung-triggerauswahl.reducer';

it('never shows the triggers of the area left before', () => {
  const [a, b] = ['A', 'B'].map(
    (bereich_id) => new GetBereichDetailErfolgreichAction({ titel: bereich_id }, bereich_id),
  );
  const gezeigt = [
    new GetBereichDetailAction('A'),
    new PageStateResetAction('B'),
    new GetBereichDetailAction('B'),
    b,
  ].reduce(pageReducer, initialPageState);

  expect(gezeigt.bereich?.titel).toBe('B');
  expect(pageReducer(gezeigt, a)).toBe(gezeigt);
  expect(pageReducer(gezeigt, new GetBereichDetailFehlerAction(new Error(), 'A'))).toBe(gezeigt);
});
