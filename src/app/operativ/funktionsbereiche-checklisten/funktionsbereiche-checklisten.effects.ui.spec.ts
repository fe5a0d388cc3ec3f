/*
 * Runs the page's UI effects in a real store with the app and page reducers and checks when they
 * ask for the checklists anew. A test dispatches an event choice, a page load or a websocket
 * notification; the resulting load actions are caught on their way through the store, and their
 * event ids are collected in `geladen`. No effect that would fetch anything is registered, so the
 * tests dispatch the server's answer themselves.
 */
import { TestBed } from '@angular/core/testing';
import { EffectsModule } from '@ngrx/effects';
import { ScannedActionsSubject, Store, StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/veranstaltungen';
import { WsReadModelUpdatedAction } from 'app/websocket.actions';
import { AktuelleVeranstaltungSetzenAction } from '../app-state/actions/veranstaltung.actions';
import { globalFeatureName, reducers as appReducers } from '../app-state/app.state.reducer';
import * as ui from './funktionsbereiche-checklisten.actions.ui';
import { FunktionsbereicheChecklistenPageUiEffects } from './funktionsbereiche-checklisten.effects.ui';
import { FunktionsbereicheChecklistenFeature, reducers } from './funktionsbereiche-checklisten.reducer';

/**
 * One phase with function area F and checklist C. Ids such as G and D in the table below are
 * therefore not on the list.
 */
const liste = [
  {
    phase: { phase_id: 'VERANSTALTUNG' },
    funktionsbereiche: [
      {
        funktionsbereich: { funktionsbereich_id: 'F' },
        funktionsbereich_status: { funktionsbereich_id: 'F', phase_id: 'VERANSTALTUNG' },
        checklisten: [{ checkliste: { checkliste_id: 'C' } }],
      },
    ],
  },
] as op.PhasenVeranstaltungFunktionsbereiche[];

describe('FunktionsbereicheChecklistenPageUiEffects', () => {
  let store: Store;
  let geladen: string[];

  beforeEach(() => {
    TestBed.configureTestingModule({
      imports: [
        StoreModule.forRoot(),
        StoreModule.forFeature(globalFeatureName, appReducers),
        StoreModule.forFeature(FunktionsbereicheChecklistenFeature, reducers),
        EffectsModule.forRoot([FunktionsbereicheChecklistenPageUiEffects]),
      ],
    });
    store = TestBed.inject(Store);
    geladen = [];
    // ScannedActionsSubject emits an action once the reducers have handled it, including those the
    // effects dispatch, so the loads arrive here without a spy.
    TestBed.inject(ScannedActionsSubject).subscribe((action) => {
      if (action instanceof op.GetVeranstaltungFunktionsbereicheChecklistenAction) {
        geladen.push(action.veranstaltung_id);
      }
    });
  });

  it('asks for the list of the current event only', () => {
    store.dispatch(new ui.PageLoadDataAction());
    // Without a current event there is no id to load for, so neither the page load nor choosing
    // null may lead to a request.
    store.dispatch(new AktuelleVeranstaltungSetzenAction(null));
    expect(geladen).toEqual([]);

    const veranstaltung = { veranstaltung_id: 'V' } as op.Veranstaltung;
    store.dispatch(new op.GetVeranstaltungenAktuelleErfolgreichAction([veranstaltung]));
    store.dispatch(new AktuelleVeranstaltungSetzenAction(veranstaltung));
    store.dispatch(new ui.PageLoadDataAction());
    // One load comes from choosing the event, the other from the page load.
    expect(geladen).toEqual(['V', 'V']);
  });

  // The two numbers are the loads expected with the list present and with it discarded. Area G
  // gives 0 and then 1: the loaded list rules it out, while a missing list cannot. Event W gives 0
  // both times, since the event is compared regardless of the list. The lower-case row shows that
  // type and part match in either case, and the BERECHTIGUNG row that a checklist counts with a
  // part other than STATUS.
  it.each([
    ['VER.VERANST', 'STATUS', { veranstaltung_id: 'V' }, 1, 1],
    ['VER.VERANST', 'KOPF', { veranstaltung_id: 'V' }, 0, 0],
    ['VER.VERANST', 'STATUS', { veranstaltung_id: 'W' }, 0, 0],
    ['ver.fb', 'status', { veranstaltung_id: 'V', funktionsbereich_id: 'F' }, 1, 1],
    ['VER.FB', null, { veranstaltung_id: 'V', funktionsbereich_id: 'F' }, 0, 0],
    ['VER.FB', 'STATUS', { veranstaltung_id: 'V', funktionsbereich_id: 'G' }, 0, 1],
    ['VER.CHECKL', 'BERECHTIGUNG', { veranstaltung_id: 'V', checkliste_id: 'C' }, 1, 1],
    ['VER.CHECKL', 'STATUS', { veranstaltung_id: 'W', checkliste_id: 'C' }, 0, 0],
    ['VER.CHECKL', 'STATUS', { veranstaltung_id: 'V', checkliste_id: 'D' }, 0, 1],
  ])(
    '%s with the part %s and %o loads %i times, %i while the list is on its way',
    (type, part, ids, loads, unterwegs) => {
      const veranstaltung = { veranstaltung_id: 'V' } as op.Veranstaltung;
      store.dispatch(new op.GetVeranstaltungenAktuelleErfolgreichAction([veranstaltung]));
      store.dispatch(new AktuelleVeranstaltungSetzenAction(veranstaltung));
      // Stands in for the server's answer, so that the effects have a list in which to look up the
      // ids.
      store.dispatch(new op.GetVeranstaltungFunktionsbereicheChecklistenErfolgreichAction(liste, 'V'));
      const notification = { entity_type: type, entity_part: part, entity: JSON.stringify(ids) };

      // Choosing the event has already caused a load; it must not count towards the notification.
      geladen = [];
      store.dispatch(new WsReadModelUpdatedAction(notification));
      expect(geladen).toHaveLength(loads);

      // The reset discards the loaded list, which puts the effects in the same position as before
      // the first answer.
      store.dispatch(new ui.PageStateResetAction());
      geladen = [];
      store.dispatch(new WsReadModelUpdatedAction(notification));
      expect(geladen).toHaveLength(unterwegs);
    },
  );
});
