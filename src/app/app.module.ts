/*
 * Assembles the root module: store, effects, routing, sign-in, server clients, hub and the Ionic
 * shell. The store starts with an empty reducer map, and feature modules add their own parts to
 * it; the state passes through guardedReducers and beginAnewWithTenant. The effect classes listed
 * at the root are created with the module and listen from then on, whichever page is open. In
 * development mode the two runtime checks freeze state and actions, so code that changes either in
 * place throws. Settings from the environment are handed to the modules through their forRoot
 * calls.
 */
import { registerLocaleData } from '@angular/common';
import { HTTP_INTERCEPTORS, HttpClient } from '@angular/common/http';
import localeDe from '@angular/common/locales/de';
import { NgModule } from '@angular/core';
import { BrowserModule } from '@angular/platform-browser';
import { RouteReuseStrategy } from '@angular/router';
import { IonicRouteStrategy } from '@ionic/angular/ionic-route-strategy';
import { provideIonicAngular } from '@ionic/angular/provide';
import { mdTransitionAnimation } from '@ionic/core/components';
import { EFFECTS_ERROR_HANDLER, EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import { provideTranslateService, TranslateLoader } from '@ngx-translate/core';
import { AuthModule, AuthTypes } from '@lumra-app/auth';
import { ClientsModule } from '@lumra-app/clients';
import * as op from '@lumra-app/clients/benutzerverwaltung';
import { IncidentsIncidentBildHinzufuegenEffects } from '@lumra-app/clients/incidents';
import {
  VeranstaltungenAufgabeBemerkungErfassenEffects,
  VeranstaltungenAufgabeBildHinzufuegenEffects,
  VeranstaltungenAufgabeFreigebenEffects,
  VeranstaltungenAufgabeNichtOkErfassenEffects,
  VeranstaltungenAufgabeOkErfassenEffects,
  VeranstaltungenFehlerbeschreibungHinzufuegenEffects,
  VeranstaltungenFehlerbildHinzufuegenEffects,
} from '@lumra-app/clients/veranstaltungen';
import { EnvModule } from '@lumra-app/env/env-module';
import { InstrumentationModule } from '@lumra-app/instrumentation';
import { MandantModule } from '@lumra-app/mandant';
import { MyModule } from '@lumra-app/providers';
import { SettingsModule } from '@lumra-app/settings';
import { WebsocketModule } from '@lumra-app/websocket';
import { HUB_CLIENT } from '@lumra-app/websocket/variables';
import { environment } from 'environments/environment';
import { devtools } from 'environments/devtools';
import { goOnAfterErrors, guardedReducers } from 'vrek/store';
import { AppRoutingModule } from './app-routing.module';
import { AppComponent } from './app.component';
import { AppEffects } from './app.effects';
import { AppEffectsMobileClient } from './app.effects-mobile-client';
import { AppEffectsMobilePush } from './app.effects-mobile-push';
import { AppEffectsRouting } from './app.effects-routing';
import { EintraegeEffects } from './eintraege.effects';
import { FailedCommandEffects } from './failed-command.effects';
import { FirstScreenInterceptor } from './first-screen.interceptor';
import { FirstScreen } from './first-screen.service';
import { NaviModule } from './navi/navi.module';
import { AppStateModule } from './operativ/app-state/app.state.modules';
import { SessionDataEffects } from './session-data.effects';
import { VeranstaltungselektionPageModule } from './operativ/incident-management/veranstaltungsselection/veranstaltungselektion.module';
import { beginAnewWithTenant } from './tenant-change.reducer';
import { HttpLoaderFactory } from './translate-loader';
import { WebsocketEffects } from './websocket.effects';
import { WebsocketInitEffects } from './websocket.init.effects';

// Angular brings only the data for American English with it. Formatting a date or number with 'de'
// throws as long as the German data is not registered, so this runs while the file loads, before
// any component exists. It only makes the data available and does not choose German as the locale.
registerLocaleData(localeDe);

/**
 * Taken apart once, while this file loads, because the decorator below needs the values at that
 * time. The environment must be complete by then. The same apiUrl goes to the tenant, provider,
 * client and sign-in modules, so they talk to one server. The version may be absent:
 * version?.version then gives undefined, and telemetry starts without an app version.
 */
const { appConfig, azureAd, homeRoute, loginRoute, version } = environment;

/**
 * Everything that lives for the whole run. The order counts: interceptors and handlers work in the order of these
 * imports, the root handlers first.
 */
@NgModule({
  imports: [
    EnvModule.forRoot(environment),
    BrowserModule,
    AppRoutingModule,
    StoreModule.forRoot(
      {},
      {
        reducerFactory: guardedReducers,
        metaReducers: [beginAnewWithTenant],
        runtimeChecks: { strictStateImmutability: true, strictActionImmutability: true },
      },
    ),
    EffectsModule.forRoot([
      AppEffects,
      AppEffectsMobileClient,
      AppEffectsMobilePush,
      AppEffectsRouting,
      WebsocketInitEffects,
      WebsocketEffects,
      FailedCommandEffects,
      EintraegeEffects,
      SessionDataEffects,
      op.BenutzerverwaltungRegistrierePushNotificationEffects,
      // What waits from a former run is sent without its pages.
      VeranstaltungenAufgabeBemerkungErfassenEffects,
      VeranstaltungenAufgabeBildHinzufuegenEffects,
      VeranstaltungenAufgabeFreigebenEffects,
      VeranstaltungenAufgabeNichtOkErfassenEffects,
      VeranstaltungenAufgabeOkErfassenEffects,
      VeranstaltungenFehlerbeschreibungHinzufuegenEffects,
      VeranstaltungenFehlerbildHinzufuegenEffects,
      IncidentsIncidentBildHinzufuegenEffects,
    ]),
    AppStateModule.forRoot(),
    MandantModule.forRoot(appConfig.apiUrl, 'mandanten-auswahl'),
    MyModule.forRoot(appConfig.apiUrl),
    SettingsModule.forRoot(appConfig.themeUrl, appConfig.themeType),
    InstrumentationModule.forRoot({
      applicationInsightsConnectionString: appConfig.appInsightsConnectionString,
      appId: 'mobile-client',
      appVersion: version?.version,
    }),
    NaviModule.forRoot(),
    VeranstaltungselektionPageModule.forRoot(),
    WebsocketModule.forRoot(appConfig.wsEndpoint),
    ClientsModule.forRoot(appConfig.apiUrl),
    AuthModule.forRoot({
      loginRoute,
      azureAd,
      homeRoute,
      apiUrl: appConfig.apiUrl,
      tenantMappings: azureAd.tenantMappings,
      debug: false,
      type: AuthTypes.aad2,
    }),
    ...devtools,
    AppComponent,
  ],
  providers: [
    provideIonicAngular({
      mode: 'md',
      animated: !matchMedia('(prefers-reduced-motion: reduce)').matches,
      // The kit would fetch it at the first change of screen, and without a network no screen would load from then on.
      navAnimation: mdTransitionAnimation,
      focusManagerPriority: ['heading', 'banner', 'content'],
    }),
    provideTranslateService({
      lang: 'de',
      fallbackLang: 'de',
      loader: { provide: TranslateLoader, useFactory: HttpLoaderFactory, deps: [HttpClient] },
    }),
    // Behind all others: it answers in the server's place.
    { provide: HTTP_INTERCEPTORS, useExisting: FirstScreenInterceptor, multi: true },
    {
      provide: HUB_CLIENT,
      // What gets injected is a function, not the client itself, so creating the provider loads
      // nothing. A call first waits for firstScreen.drawn and only then fetches the SignalR code,
      // which keeps that download from competing with the first screen. A call made before the
      // drawing stays pending until then; a later one goes straight on to the import. Once the
      // module has loaded, further calls get the same module without another download. If the
      // import fails, the returned promise rejects, and the caller has to deal with it.
      useFactory: (firstScreen: FirstScreen) => () => firstScreen.drawn.then(() => import('@microsoft/signalr')),
      deps: [FirstScreen],
    },
    { provide: EFFECTS_ERROR_HANDLER, useValue: goOnAfterErrors },
    { provide: RouteReuseStrategy, useClass: IonicRouteStrategy },
  ],
  bootstrap: [AppComponent],
})
export class AppModule {}
