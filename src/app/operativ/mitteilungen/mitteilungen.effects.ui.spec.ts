/*
 * Runs the effects against a real store and checks which actions they dispatch in answer to one
 * action. Nothing goes to a server, as no effects but those of the page are registered. Each case
 * first chooses event A and then compares the follow-up actions, including their order.
 */
import { TestBed } from '@angular/core/testing';
import { EffectsModule } from '@ngrx/effects';
import { Action, ScannedActionsSubject, Store, StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/veranstaltungen';
import { WsReadModelUpdatedAction } from 'app/websocket.actions';
import { AktuelleVeranstaltungSetzenAction } from '../app-state/actions/veranstaltung.actions';
import { globalFeatureName, reducers } from '../app-state/app.state.reducer';
import * as ui from './mitteilungen.actions.ui';
import { MitteilungenPageUiEffects } from './mitteilungen.effects.ui';

describe('MitteilungenPageUiEffects', () => {
  const a = { veranstaltung_id: 'A', titel: 'A' };
  const [empfangen, gesendet, berechtigung] = [
    new op.GetMitteilungenGruppiertAction('A'),
    new op.GetMitteilungenGesendetGruppiertAction('A'),
    new op.GetVeranstaltungMitteilungBerechtigungAction('A'),
  ];
  // The entity travels as JSON text, not as an object, so the cases pass strings.
  const changed = (entity_type: string, entity: string) =>
    new WsReadModelUpdatedAction({ entity_type, entity_part: null, entity });

  let store: Store;
  let asked: Action[];

  beforeEach(() => {
    TestBed.configureTestingModule({
      imports: [
        StoreModule.forRoot(),
        StoreModule.forFeature(globalFeatureName, reducers),
        EffectsModule.forRoot([MitteilungenPageUiEffects]),
      ],
    });
    store = TestBed.inject(Store);
    store.dispatch(new op.GetVeranstaltungenAktuelleErfolgreichAction([a]));
    // This subject emits an action after the reducers have handled it, and the effects' own
    // actions come through it too. The array is created in answerTo, so later dispatches must go
    // through there.
    TestBed.inject(ScannedActionsSubject).subscribe((each) => asked.push(each));
  });

  // The first action recorded is the dispatched one itself; slice(1) leaves what the effects
  // added.
  const answerTo = (action: Action) => {
    asked = [];
    store.dispatch(action);
    return asked.slice(1);
  };

  // The type matches in lower case as well, while KOM.MTLGVORL, which merely begins like KOM.MTLG,
  // must not match.
  it.each<[string, Action, Action[]]>([
    ['the screen opens', new ui.PageLoadDataAction(), [empfangen, gesendet, berechtigung]],
    ['the event is chosen', new AktuelleVeranstaltungSetzenAction(a), [empfangen, gesendet]],
    ['no event is chosen', new AktuelleVeranstaltungSetzenAction(null), []],
    ['a message of the event changes', changed('kom.mtlg', '{"korrelation_id":"A"}'), [empfangen, gesendet]],
    ['a message of another event changes', changed('KOM.MTLG', '{"korrelation_id":"B"}'), []],
    ['a template changes', changed('KOM.MTLGVORL', '{"korrelation_id":"A"}'), []],
  ])('asks for what is needed when %s', (_, action, expected) => {
    answerTo(new AktuelleVeranstaltungSetzenAction(a));
    expect(answerTo(action)).toEqual(expected);
  });

  it('asks for nothing without an event', () => {
    expect(answerTo(new ui.PageLoadDataAction())).toEqual([]);
    expect(answerTo(changed('KOM.MTLG', '{}'))).toEqual([]);
  });
});
