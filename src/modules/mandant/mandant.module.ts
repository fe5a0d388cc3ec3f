/*
 * Wires the tenant slice of the store, the effects that feed it, the guard and an HTTP interceptor
 * into the app. `forRoot` adds the two strings that differ per app.
 */
import { HTTP_INTERCEPTORS } from '@angular/common/http';
import { ModuleWithProviders, NgModule } from '@angular/core';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import * as api from '@lumra-app/clients/api';
import * as benutzerverwaltung from '@lumra-app/clients/benutzerverwaltung';
import { MandantEffects } from './effects';
import { HttpClientMandantInterceptor } from './http-client-mandant.interceptor';
import { IsMandantAusgewaehltGuard } from './mandant-ausgewaehlt-guard';
import { MandantFeature, reducers } from './reducer';
import { API_URL, MandantAuswahlRoute } from './variables';

/**
 * `multi: true` adds the interceptor to those already registered; without it, it would clash with
 * them.
 */
@NgModule({
  imports: [
    StoreModule.forFeature(MandantFeature, reducers),
    EffectsModule.forFeature([
      MandantEffects,
      api.ApiMeineMandantenEffects,
      api.ApiMandantClientConfigEffects,
      benutzerverwaltung.BenutzerverwaltungBenutzerInfoEffects,
    ]),
  ],
  providers: [
    { provide: HTTP_INTERCEPTORS, useClass: HttpClientMandantInterceptor, multi: true },
    IsMandantAusgewaehltGuard,
  ],
})
export class MandantModule {
  /**
   * The guard injects `MandantAuswahlRoute`, which the plain module does not provide, so the root
   * has to import the module through this method.
   */
  static forRoot(apiUrl: string, mandantAuswahlRoute: string): ModuleWithProviders<MandantModule> {
    return {
      ngModule: MandantModule,
      providers: [
        { provide: API_URL, useValue: apiUrl },
        { provide: MandantAuswahlRoute, useValue: mandantAuswahlRoute },
      ],
    };
  }
}
