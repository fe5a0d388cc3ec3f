/*
 * Checks which server commands the page's UI effects send for an action, using the real store and
 * reducers. Only the UI effects are registered, so nothing answers the commands and the tests
 * dispatch the success actions themselves. Each test first resets the page to a new or a stored
 * case, because the commands are built from the page state.
 */
import { TestBed } from '@angular/core/testing';
import { EffectsModule } from '@ngrx/effects';
import { Action, ScannedActionsSubject, Store, StoreModule } from '@ngrx/store';
import * as incidents from '@lumra-app/clients/incidents';
import * as op from '@lumra-app/clients/veranstaltungen';
import { AktuelleVeranstaltungSetzenAction } from '../../app-state/actions/veranstaltung.actions';
import { globalFeatureName, reducers as globalReducers } from '../../app-state/app.state.reducer';
import * as ui from './funkprotokollierung-detail.actions.ui';
import { FunkprotokollierungDetailPageUiEffects } from './funkprotokollierung-detail.effects.ui';
import { FunkprotokollierungDetailFeature, getPageState, reducers } from './funkprotokollierung-detail.reducer';

/**
 * Ids are generated anew on each run, so only their form can be compared: 36 characters, hex
 * digits or dashes.
 */
const uuid = expect.stringMatching(/^[\da-f-]{36}$/);

describe('radio log editor: commands', () => {
  let store: Store;
  let befehle: (Action & Record<string, unknown>)[];

  /** Gives what leaves for the server when the action is dispatched. */
  const dispatch = (action: Action) => {
    // A fresh array for each call, so the result holds only what this action caused. It can be
    // returned at once because the store and these effects work synchronously. Actions sent
    // straight through `store.dispatch` add to the array of the last call.
    befehle = [];
    store.dispatch(action);
    return befehle;
  };
  const page = () => store.selectSignal(getPageState)();
  beforeEach(() => {
    // Keeps anything stored by one test from reaching the next.
    localStorage.clear();
    TestBed.configureTestingModule({
      imports: [
        StoreModule.forRoot(),
        StoreModule.forFeature(globalFeatureName, globalReducers),
        StoreModule.forFeature(FunkprotokollierungDetailFeature, reducers),
        EffectsModule.forRoot([FunkprotokollierungDetailPageUiEffects]),
      ],
    });
    store = TestBed.inject(Store);
    TestBed.inject(ScannedActionsSubject).subscribe((action) => {
      // Lets through types that end in 'Modul]', one word and 'laden'. The page's own 'Fall neu
      // laden' does not match, as its bracket ends in 'Page]'.
      if (/Modul] \w+ laden$/.test(action.type)) {
        befehle.push(action as (typeof befehle)[number]);
      }
    });
    const veranstaltung = { veranstaltung_id: 'V', titel: 'V' };
    store.dispatch(new op.GetVeranstaltungenAktuelleErfolgreichAction([veranstaltung]));
    // The commands take their `veranstaltung_id` from this event, hence the 'V' expected below.
    store.dispatch(new AktuelleVeranstaltungSetzenAction(veranstaltung));
  });

  it('sends a case and its entry together', () => {
    // A new case has nothing to load, so opening it sends no command.
    expect(dispatch(new ui.PageStateResetAction(''))).toEqual([]);
    store.dispatch(new ui.ProtokollFallEingabeAction({ ...page().protokollFall!, titel: 'Rauch' }));
    store.dispatch(new ui.MeldungEingabeAction({ ...page().aktuelleMeldung!, text: 'Es raucht' }));
    const befehle = dispatch(new ui.ProtokollFallUndMeldungSpeichernAction(false, true));
    // The case comes first and the entry second; the test relies on this order.
    const fall = befehle[0]['funkprotokollFallRequest'] as op.FunkprotokollFallRequest;
    const eintrag = befehle[1]['funkprotokollEintragRequest'] as op.FunkprotokollEintragRequest;
    expect(fall).toMatchObject({ fall_id: uuid, veranstaltung_id: 'V', titel: 'Rauch', erinnerung_in_minuten: 5 });
    // Five minutes are 5 * 60 * 1000 = 300,000 milliseconds between the case and its reminder.
    expect(Date.parse(fall.erinnerung_zeitpunkt_utc!) - Date.parse(fall.zeitpunkt_utc)).toBe(300_000);
    // The entry must carry the id just generated for the case, or it would belong to none.
    expect(eintrag).toMatchObject({ fall_id: fall.fall_id, eintrag_id: uuid, text: 'Es raucht' });
    expect(eintrag.zeitpunkt_utc).toBe(fall.zeitpunkt_utc);
    const danach = { neuerFall: false, neuerEintrag: true };
    expect(befehle.map(({ optPayload }) => optPayload)).toEqual([danach, danach]);
  });

  it('puts an entry into the case on screen, and has none when it was deleted', () => {
    dispatch(new ui.PageStateResetAction('A'));
    expect(befehle).toEqual([new op.GetFunkprotokollFallAction('V', 'A')]);
    // Stands in for the server's answer and puts case A on screen. It comes without `eintraege`,
    // yet the page has a list at the end.
    store.dispatch(new op.GetFunkprotokollFallErfolgreichAction({ fall_id: 'A' } as op.FunkprotokollFall, 'V', 'A'));
    store.dispatch(new ui.NeueMeldungAction());
    const [{ funkprotokollEintragRequest }] = dispatch(new ui.MeldungSpeichernAction(false));
    const body = funkprotokollEintragRequest as op.FunkprotokollEintragRequest;
    expect(body.fall_id).toBe('A');

    // Reports the entry as saved with the same body, so that the removal can name its
    // `eintrag_id`.
    store.dispatch(new op.PostFunkprotokollEintragErfassenErfolgreichAction({}, body));
    const [entfernen] = dispatch(new ui.MeldungEntfernenAction());
    expect(entfernen).toMatchObject({ funkprotokollEintragRequest: { fall_id: 'A', eintrag_id: body.eintrag_id } });
    store.dispatch(new op.PostFunkprotokollEintragEntfernenErfolgreichAction({}, body));
    // After the removal there is neither a current entry nor one in the list of the case.
    expect([page().aktuelleMeldung, page().protokollFall?.eintraege]).toEqual([null, []]);
  });

  it('hands over saved cases only', () => {
    dispatch(new ui.PageStateResetAction(''));
    // The page holds a case here, but one the server does not know, so no handover leaves.
    expect(dispatch(new ui.NeuerIncidentAction())).toEqual([]);
    store.dispatch(new ui.PageStateResetAction('A'));
    store.dispatch(new op.GetFunkprotokollFallErfolgreichAction({ fall_id: 'A' } as op.FunkprotokollFall, 'V', 'A'));
    const [uebergabe] = dispatch(new ui.NeuerIncidentAction());
    expect(uebergabe.type).toBe(incidents.POST_INCIDENT_ANLEGEN_AUS_FUNKPROTOKOLL);
    // The incident gets an id of its own and refers to the case by `fall_id`.
    expect(uebergabe['incidentFunkprotokollRequest']).toMatchObject({ incident_id: uuid, fall_id: 'A' });
  });
});
