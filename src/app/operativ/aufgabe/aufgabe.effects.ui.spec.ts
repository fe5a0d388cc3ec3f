/*
 * Checks for which change messages AufgabePageUiEffects loads the task's detail again. It uses the
 * page's real reducer, since the effects read the shown task from the slice, and goes through one
 * visit step by step: nothing opened, task A opened, its detail arrived. The steps build on each
 * other, so their order matters.
 */
import { TestBed } from '@angular/core/testing';
import { EffectsModule } from '@ngrx/effects';
import { ScannedActionsSubject, Store, StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/veranstaltungen';
import { WsReadModelUpdatedAction } from 'app/websocket.actions';
import * as ui from './aufgabe.actions.ui';
import { AufgabePageUiEffects } from './aufgabe.effects.ui';
import { AufgabeFeature, reducers } from './aufgabe.reducer';

describe('AufgabePageUiEffects', () => {
  it('loads the shown task anew when the server reports it or its fault', () => {
    TestBed.configureTestingModule({
      imports: [
        StoreModule.forRoot(),
        StoreModule.forFeature(AufgabeFeature, reducers),
        EffectsModule.forRoot([AufgabePageUiEffects]),
      ],
    });
    const store = TestBed.inject(Store);
    let geladen: string[] = [];
    TestBed.inject(ScannedActionsSubject).subscribe((action) => {
      if (action instanceof op.GetAufgabeDetailAction) {
        geladen.push(action.aufgabe_id);
      }
    });
    // Empties the list before it dispatches, so each result holds only the loads of its own
    // message.
    const report = (entity_type: string, entity: string) => {
      geladen = [];
      store.dispatch(new WsReadModelUpdatedAction({ entity_type, entity_part: null, entity }));
      return geladen;
    };

    // No task is open yet: neither the detail nor the page's aufgabeId gives an id to compare
    // with.
    expect(report('VER.AUFG', '{"aufgabe_id":"A"}')).toEqual([]);
    store.dispatch(new ui.SetzeAufgabeIdAction('A'));
    expect(report('VER.AUFG', '{"aufgabe_id":"A"}')).toEqual(['A']); // the first answer may be older
    // From here on the id comes from the loaded detail and no longer from aufgabeId.
    store.dispatch(new op.GetAufgabeDetailErfolgreichAction({ aufgabe: { aufgabe_id: 'A' } as op.Aufgabe }, 'A'));
    expect(report('VER.AUFG', 'kein JSON')).toEqual([]);
    expect(report('ver.aufg', '{"aufgabe_id":"A"}')).toEqual(['A']);
    expect(report('VER.FEHLR', '{"aufgabe_id":"A"}')).toEqual(['A']);
    expect(report('VER.AUFG', '{"aufgabe_id":"B"}')).toEqual([]);
    expect(report('VER.CHECKL', '{"aufgabe_id":"A"}')).toEqual([]);
  });
});
