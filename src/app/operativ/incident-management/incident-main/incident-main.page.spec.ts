/*
 * Checks which tab IncidentMainPage navigates to on entering, with the real reducers and a router
 * that just records. Rights are set through the store, as the running app does, and each
 * expectation builds on the state that the steps before it have left, so their order matters.
 */
import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { provideState, provideStore, Store } from '@ngrx/store';
import { of } from 'rxjs';
import type { IncidentManagementBenutzerZugriff } from '@lumra-app/clients/incidents';
import { MandantFeature, reducers as mandantReducers } from '@lumra-app/mandant/reducer';
import { NetworkService } from '@lumra-app/providers';
import { NaviBoundedContextZugriffSetzenAction } from 'app/navi/navi.actions';
import { naviReducer, StoreNaviFeature } from 'app/navi/navi.reducer';
import { globalFeatureName, reducers as appReducers } from 'app/operativ/app-state/app.state.reducer';
import { IncidentMainPage } from './incident-main.page';
import { IncidentMainFeature, reducers } from './incident-main.reducer';

describe('IncidentMainPage', () => {
  const navigateByUrl = vi.fn();

  it('opens the tab that the user left, unless the rights have changed since', () => {
    TestBed.configureTestingModule({
      providers: [
        provideStore(),
        provideState(StoreNaviFeature, naviReducer),
        provideState(MandantFeature, mandantReducers),
        provideState(globalFeatureName, appReducers),
        provideState(IncidentMainFeature, reducers),
        { provide: NetworkService, useValue: { isOnline: () => of(true) } },
        { provide: Router, useValue: { navigateByUrl } },
      ],
    });
    // Without template and imports no tab bar is rendered; the class alone is under test.
    TestBed.overrideComponent(IncidentMainPage, { set: { template: '', templateUrl: undefined, imports: [] } });
    const page = TestBed.createComponent(IncidentMainPage).componentInstance;
    const rechte = (zugriff: Partial<IncidentManagementBenutzerZugriff>) =>
      TestBed.inject(Store).dispatch(
        new NaviBoundedContextZugriffSetzenAction('INCIDENTMANAGEMENT', { ist_aktiv: true, ...zugriff } as never),
      );
    // Calls the Ionic hook by hand and returns the address of the latest navigation.
    const geoeffnet = () => {
      page.viewWillEnterPage();
      return navigateByUrl.mock.lastCall?.[0];
    };
    const zentrale = { hat_zentrale_leitstand: true, hat_abteilung_leitstand: true };

    // No rights are set yet, and `meine-aufgaben` is the one tab that needs none.
    expect(geoeffnet()).toBe('/incident-management/meine-aufgaben');
    rechte({ hat_abteilung_leitstand: true });
    expect(geoeffnet()).toBe('/incident-management/incident-abteilungsleitstelle');
    rechte(zentrale);
    expect(geoeffnet()).toBe('/incident-management/incident-leitzentrale');

    // Equal rights in a new object must not count as a change, or the remembered tab would be lost
    // here.
    page.merkeRoute('/incident-management/meine-aufgaben');
    rechte(zentrale);
    expect(geoeffnet()).toBe('/incident-management/meine-aufgaben');
    // The same tabs stay open, but the rights differ by `leitstand_abteilungen`: that is enough to
    // go back to the first tab.
    rechte({ ...zentrale, leitstand_abteilungen: [] });
    expect(geoeffnet()).toBe('/incident-management/incident-leitzentrale');
  });
});
