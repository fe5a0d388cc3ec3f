/*
 * Runs the routing effects with a real router whose login route cannot load its code. The sign-in
 * action leads to that route, the load fails, and the effects are expected to report it once and
 * fall back to the start page.
 */
import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideRouter, Router, withRouterConfig } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { Store, StoreModule } from '@ngrx/store';
import { provideTranslateService } from '@ngx-translate/core';
import { AuthLoginAction } from '@lumra-app/auth';
import { MandantFeature, reducers } from '@lumra-app/mandant/reducer';
import { MandantAuswahlRoute } from '@lumra-app/mandant/variables';
import { NotificationService } from '@lumra-app/providers';
import { AppEffectsRouting } from './app.effects-routing';

@Component({ template: '' })
class StartPage {}

it('shows the start screen when the code of the first screen is out of reach', async () => {
  const showError = vi.fn();
  // The effects do not await their navigations. With resolveNavigationPromiseOnError the failed
  // one resolves to false; a rejected promise would surface as an unhandled error in the test run.
  TestBed.configureTestingModule({
    imports: [
      StoreModule.forRoot(),
      StoreModule.forFeature(MandantFeature, reducers),
      EffectsModule.forRoot([AppEffectsRouting]),
    ],
    providers: [
      provideRouter(
        [
          { path: '', pathMatch: 'full', component: StartPage },
          { path: 'login', loadChildren: () => Promise.reject(new Error('offline')) },
        ],
        withRouterConfig({ resolveNavigationPromiseOnError: true }),
      ),
      provideTranslateService(),
      { provide: MandantAuswahlRoute, useValue: 'mandanten-auswahl' },
      { provide: NotificationService, useValue: { showError } },
    ],
  });
  const router = TestBed.inject(Router);
  router.initialNavigation();
  TestBed.inject(Store).dispatch(new AuthLoginAction());
  // Nothing hands the test a promise for the fallback navigation, so it polls the router until '/'
  // is reached.
  await expect.poll(() => router.lastSuccessfulNavigation()?.finalUrl?.toString()).toBe('/');
  expect(showError).toHaveBeenCalledOnce();
});
