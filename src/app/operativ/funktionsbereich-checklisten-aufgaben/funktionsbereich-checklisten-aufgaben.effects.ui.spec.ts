/*
 * Checks which websocket messages make the effects reload the checklists. Each row sends the same
 * message twice, before and after a function area is set, and counts the load actions that follow.
 * Only the effects under test are registered, so a load action is recorded here and sets off no
 * request.
 */
import { TestBed } from '@angular/core/testing';
import { EffectsModule } from '@ngrx/effects';
import { ScannedActionsSubject, Store, StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/veranstaltungen';
import { WsReadModelUpdatedAction } from 'app/websocket.actions';
import * as ui from './funktionsbereich-checklisten-aufgaben.actions.ui';
import { FunktionsbereichChecklistenAufgabenPageUiEffects } from './funktionsbereich-checklisten-aufgaben.effects.ui';
import { FunktionsbereichChecklistenAufgabenFeature, reducers } from './funktionsbereich-checklisten-aufgaben.reducer';

describe('FunktionsbereichChecklistenAufgabenPageUiEffects', () => {
  // Lower case letters must match too, and for tasks, faults and checklists the part is of no
  // account. For the function area itself only the status part counts. Another area's id and a
  // text that is no JSON load nothing.
  it.each([
    ['ver.aufg', null, '{"funktionsbereich_id":"F"}', 1],
    ['VER.FEHLR', 'BILD', '{"funktionsbereich_id":"F"}', 1],
    ['VER.CHECKL', 'BERECHTIGUNG', '{"funktionsbereich_id":"F"}', 1],
    ['VER.FB', 'status', '{"funktionsbereich_id":"F"}', 1],
    ['VER.FB', 'BERECHTIGUNG', '{"funktionsbereich_id":"F"}', 0],
    ['VER.AUFG', null, '{"funktionsbereich_id":"G"}', 0],
    ['VER.AUFG', null, 'kein JSON', 0],
  ])('%s with the part %s and %s loads %i times', (entity_type, entity_part, entity, loads) => {
    TestBed.configureTestingModule({
      imports: [
        StoreModule.forRoot(),
        StoreModule.forFeature(FunktionsbereichChecklistenAufgabenFeature, reducers),
        EffectsModule.forRoot([FunktionsbereichChecklistenAufgabenPageUiEffects]),
      ],
    });
    const store = TestBed.inject(Store);
    const geladen: string[] = [];
    // Sees every action that has passed the store, including those the effects dispatch.
    TestBed.inject(ScannedActionsSubject).subscribe((action) => {
      if (action instanceof op.GetFunktionsbereichChecklistenAufgabenAction) {
        geladen.push(action.funktionsbereich_id);
      }
    });

    store.dispatch(new WsReadModelUpdatedAction({ entity_type, entity_part, entity }));
    // No function area is set yet, so even a matching message has to stay without effect.
    expect(geladen).toEqual([]);
    store.dispatch(new ui.SetzeFunktionsbereichAction({ funktionsbereich_id: 'F' }));
    store.dispatch(new WsReadModelUpdatedAction({ entity_type, entity_part, entity }));
    // With 0 loads this is the empty list, with 1 it is a single F.
    expect(geladen).toEqual(Array(loads).fill('F'));
  });
});
