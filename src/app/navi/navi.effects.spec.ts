import { TestBed } from '@angular/core/testing';
import { Actions, ofType, provideEffects } from '@ngrx/effects';
import { provideState, provideStore, Store } from '@ngrx/store';
import { AppResetAction } from '@lumra-app/appstart/actions';
import * as incidents from '@lumra-app/clients/incidents';
import * as ui from './navi.actions';
import { NaviEffects } from './navi.effects';
import { getZugriffIncidentManagement, naviReducer, StoreNaviFeature } from './navi.reducer';

it('never gives a user the rights of the one before, however late they arrive', () => {
  TestBed.configureTestingModule({
    providers: [provideStore(), provideState(StoreNaviFeature, naviReducer), provideEffects(NaviEffects)],
  });
  const store = TestBed.inject(Store);
  const fragen: unknown[] = [];
  TestBed.inject(Actions)
    .pipe(ofType<incidents.GetIncidentsBenutzerZugriffAction>(incidents.GET_INCIDENTS_BENUTZER_ZUGRIFF))
    .subscribe(({ optPayload }) => fragen.push(optPayload));
  const zugriff = { ist_aktiv: true, hat_zentrale_leitstand: true, hat_abteilung_leitstand: false };
  const antworten = (frage: unknown) =>
    store.dispatch(new incidents.GetIncidentsBenutzerZugriffErfolgreichAction(zugriff, frage));
  const rechte = store.selectSignal(getZugriffIncidentManagement);

  store.dispatch(new ui.NaviBenutzerZugriffeLadenAction());
  store.dispatch(new AppResetAction());
  antworten(fragen[0]);
  expect(rechte()).toBeNull();

  store.dispatch(new ui.NaviBenutzerZugriffeLadenAction());
  antworten(fragen[1]);
  expect(rechte()).toEqual(zugriff);
});
