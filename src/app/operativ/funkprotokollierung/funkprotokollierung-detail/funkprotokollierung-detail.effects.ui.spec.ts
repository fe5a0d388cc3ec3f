import { TestBed } from '@angular/core/testing';
import { EffectsModule } from '@ngrx/effects';
import { Action, ScannedActionsSubject, Store, StoreModule } from '@ngrx/store';
import * as incidents from '@lumra-app/clients/incidents';
import * as op from '@lumra-app/clients/veranstaltungen';
import { AktuelleVeranstaltungSetzenAction } from '../../app-state/actions/veranstaltung.actions';
import { globalFeatureName, reducers as globalReducers } from '../../app-state/app.state.reducer';
import * as ui from './funkprotokollierung-detail.actions.ui';
import { FunkprotokollierungDetailPageEntwurfEffects } from './funkprotokollierung-detail.effects.entwurf';
import { FunkprotokollierungDetailPageUiEffects } from './funkprotokollierung-detail.effects.ui';
import { FunkprotokollierungDetailFeature, getPageState, reducers } from './funkprotokollierung-detail.reducer';

const uuid = expect.stringMatching(/^[\da-f-]{36}$/);

describe('radio log editor: commands', () => {
  let store: Store;
  let befehle: (Action & Record<string, unknown>)[];

  /** Gives what leaves for the server when the action is dispatched. */
  const dispatch = (action: Action) => {
    befehle = [];
    store.dispatch(action);
    return befehle;
  };
  const page = () => store.selectSignal(getPageState)();
  const tippe = (titel: string, text: string) => {
    store.dispatch(new ui.ProtokollFallEingabeAction({ ...page().protokollFall!, titel }));
    store.dispatch(new ui.MeldungEingabeAction({ ...page().aktuelleMeldung!, text }));
  };
  const speichern = () => {
    const [fall, eintrag] = dispatch(new ui.ProtokollFallUndMeldungSpeichernAction(false, true));
    return {
      fall: fall['funkprotokollFallRequest'] as op.FunkprotokollFallRequest,
      eintrag: eintrag['funkprotokollEintragRequest'] as op.FunkprotokollEintragRequest,
      danach: [fall['optPayload'], eintrag['optPayload']],
    };
  };

  beforeEach(() => {
    localStorage.clear();
    TestBed.configureTestingModule({
      imports: [
        StoreModule.forRoot(),
        StoreModule.forFeature(globalFeatureName, globalReducers),
        StoreModule.forFeature(FunkprotokollierungDetailFeature, reducers),
        EffectsModule.forRoot([FunkprotokollierungDetailPageUiEffects, FunkprotokollierungDetailPageEntwurfEffects]),
      ],
    });
    store = TestBed.inject(Store);
    TestBed.inject(ScannedActionsSubject).subscribe((action) => {
      if (/Modul] \w+ laden$/.test(action.type)) {
        befehle.push(action as (typeof befehle)[number]);
      }
    });
    const veranstaltung = { veranstaltung_id: 'V', titel: 'V' };
    store.dispatch(new op.GetVeranstaltungenAktuelleErfolgreichAction([veranstaltung]));
    store.dispatch(new AktuelleVeranstaltungSetzenAction(veranstaltung));
  });

  it('sends a new case and its first entry together, and again under the same ids', () => {
    expect(dispatch(new ui.PageStateResetAction(''))).toEqual([]);
    tippe('Rauch', 'Es raucht');
    const { fall, eintrag, danach } = speichern();
    expect(fall).toMatchObject({ fall_id: uuid, veranstaltung_id: 'V', titel: 'Rauch', erinnerung_in_minuten: 5 });
    expect(Date.parse(fall.erinnerung_zeitpunkt_utc!) - Date.parse(fall.zeitpunkt_utc)).toBe(300_000);
    expect(eintrag).toMatchObject({ fall_id: fall.fall_id, eintrag_id: uuid, text: 'Es raucht' });
    expect(eintrag.zeitpunkt_utc).toBe(fall.zeitpunkt_utc);
    expect(danach).toEqual([
      { neuerFall: false, neuerEintrag: true, titel: 'Rauch' },
      { neuerFall: false, neuerEintrag: true, titel: 'Rauch' },
    ]);

    // No answer came, which does not mean that nothing arrived.
    store.dispatch(new op.PostFunkprotokollFallErfassenFehlerAction(new Error(), fall));
    store.dispatch(new op.PostFunkprotokollEintragErfassenFehlerAction(new Error(), eintrag));
    const erneut = speichern();
    expect([erneut.fall.fall_id, erneut.eintrag.eintrag_id]).toEqual([fall.fall_id, eintrag.eintrag_id]);

    store.dispatch(new op.PostFunkprotokollFallErfassenErfolgreichAction({}, erneut.fall, { neuerEintrag: true }));
    store.dispatch(
      new op.PostFunkprotokollEintragErfassenErfolgreichAction({}, erneut.eintrag, { neuerEintrag: true }),
    );
    tippe('Rauch', 'Es brennt');
    const naechste = speichern();
    expect(naechste.eintrag).toMatchObject({ fall_id: fall.fall_id, text: 'Es brennt' });
    expect(naechste.eintrag.eintrag_id).not.toBe(eintrag.eintrag_id);
  });

  it('puts an entry into the case on screen, and begins a new one when it was deleted', () => {
    dispatch(new ui.PageStateResetAction('A'));
    expect(befehle).toEqual([new op.GetFunkprotokollFallAction('V', 'A')]);
    store.dispatch(new op.GetFunkprotokollFallErfolgreichAction({ fall_id: 'A' } as op.FunkprotokollFall, 'V', 'A'));
    store.dispatch(new ui.NeueMeldungAction());
    const [{ funkprotokollEintragRequest }] = dispatch(new ui.MeldungSpeichernAction(false));
    const body = funkprotokollEintragRequest as op.FunkprotokollEintragRequest;
    expect(body.fall_id).toBe('A');

    store.dispatch(new op.PostFunkprotokollEintragErfassenErfolgreichAction({}, body));
    const [entfernen] = dispatch(new ui.MeldungEntfernenAction());
    expect(entfernen).toMatchObject({ funkprotokollEintragRequest: { fall_id: 'A', eintrag_id: body.eintrag_id } });
    store.dispatch(new op.PostFunkprotokollEintragEntfernenErfolgreichAction({}, body));
    expect(page().aktuelleMeldung).toMatchObject({ eintrag_id: null, text: '' });
  });

  it('hands over saved cases only', () => {
    dispatch(new ui.PageStateResetAction(''));
    expect(dispatch(new ui.NeuerIncidentAction())).toEqual([]);
    store.dispatch(new ui.PageStateResetAction('A'));
    store.dispatch(new op.GetFunkprotokollFallErfolgreichAction({ fall_id: 'A' } as op.FunkprotokollFall, 'V', 'A'));
    const [uebergabe] = dispatch(new ui.NeuerIncidentAction());
    expect(uebergabe.type).toBe(incidents.POST_INCIDENT_ANLEGEN_AUS_FUNKPROTOKOLL);
    expect(uebergabe['incidentFunkprotokollRequest']).toMatchObject({ incident_id: uuid, fall_id: 'A' });
  });

  it('brings back what was left unsaved, until it has arrived', () => {
    const oeffnen = (id: string) => {
      store.dispatch(new ui.PageStateResetAction(id));
      if (id) {
        const fall = { fall_id: id, titel: id } as op.FunkprotokollFall;
        store.dispatch(new op.GetFunkprotokollFallErfolgreichAction(fall, 'V', id));
      }
      return [page().protokollFall?.titel, page().aktuelleMeldung?.text];
    };
    oeffnen('');
    tippe('Rauch', 'Es raucht');
    oeffnen('A');
    tippe('A', 'Es brennt');
    expect(oeffnen('')).toEqual(['Rauch', 'Es raucht']);
    expect(oeffnen('A')).toEqual(['A', 'Es brennt']);

    oeffnen('');
    const { fall, eintrag } = speichern();
    oeffnen('A');
    store.dispatch(new op.PostFunkprotokollFallErfassenErfolgreichAction({}, fall));
    store.dispatch(new op.PostFunkprotokollEintragErfassenErfolgreichAction({}, eintrag));
    expect(oeffnen('')).toEqual(['', '']);
    expect(oeffnen('A')).toEqual(['A', 'Es brennt']);
  });
});
