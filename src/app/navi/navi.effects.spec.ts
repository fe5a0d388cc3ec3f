/*
 * Runs the real navi module against a fake HTTP backend to show that an app reset cancels requests
 * for rights that are still open.
 */
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { EffectsModule } from '@ngrx/effects';
import { Store, StoreModule } from '@ngrx/store';
import { AppResetAction } from '@lumra-app/appstart/actions';
import { MandantModule } from '@lumra-app/mandant';
import * as ui from './navi.actions';
import { NaviModule } from './navi.module';
import { getZugriffIncidentManagement } from './navi.reducer';

it('never gives a user the rights of the one before, however late they arrive', () => {
  TestBed.configureTestingModule({
    imports: [StoreModule.forRoot(), EffectsModule.forRoot(), MandantModule, NaviModule],
    providers: [provideHttpClientTesting()],
  });
  const store = TestBed.inject(Store);
  // Returns the incidents request, one of the six that a single load action sends.
  const fragen = () => {
    store.dispatch(new ui.NaviBenutzerZugriffeLadenAction());
    const alle = TestBed.inject(HttpTestingController).match(() => true);
    expect(alle).toHaveLength(6);
    return alle.find(({ request }) => request.url.includes('/incidents/'))!;
  };
  const zugriff = { ist_aktiv: true, hat_zentrale_leitstand: true, hat_abteilung_leitstand: false };
  const rechte = store.selectSignal(getZugriffIncidentManagement);

  const frage = fragen();
  store.dispatch(new AppResetAction());
  // A cancelled request can no longer deliver, so the former user's answer never reaches the
  // store.
  expect(frage.cancelled).toBe(true);

  // Asking again after the reset still works: the effects have survived it.
  fragen().flush(zugriff);
  expect(rechte()).toEqual(zugriff);
});
