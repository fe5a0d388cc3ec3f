/*
 * Brings together the navi state, the effects that request and store the rights, and the client
 * effects that carry out the six requests.
 */
import { ModuleWithProviders, NgModule } from '@angular/core';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import * as benutzerverwaltung from '@lumra-app/clients/benutzerverwaltung';
import * as displaysteuerung from '@lumra-app/clients/displaysteuerung';
import * as einlasskontrolle from '@lumra-app/clients/einlasskontrolle';
import * as incidents from '@lumra-app/clients/incidents';
import * as qschecks from '@lumra-app/clients/qschecks';
import * as veranstaltungen from '@lumra-app/clients/veranstaltungen';
import { NaviEffects } from './navi.effects';
import { NaviWsEffects } from './navi.effects.ws';
import { naviReducer, StoreNaviFeature } from './navi.reducer';

/**
 * The client effects belong to the chain: without them the load action would still yield its six
 * request actions, but nothing registered here would answer them.
 */
@NgModule({
  imports: [
    StoreModule.forFeature(StoreNaviFeature, naviReducer),
    EffectsModule.forFeature([
      NaviEffects,
      NaviWsEffects,
      veranstaltungen.VeranstaltungenVeranstaltungBenutzerZugriffEffects,
      benutzerverwaltung.BenutzerverwaltungBenutzerverwaltungBenutzerZugriffEffects,
      incidents.IncidentsIncidentsBenutzerZugriffEffects,
      einlasskontrolle.EinlasskontrolleEinlasskontrolleBenutzerZugriffEffects,
      displaysteuerung.DisplaysteuerungDisplaysteuerungBenutzerZugriffEffects,
      qschecks.QschecksQsChecksBenutzerZugriffEffects,
    ]),
  ],
})
export class NaviModule {
  /**
   * Adds no providers, so importing the module with or without `forRoot` registers the same state
   * and effects.
   */
  static forRoot(): ModuleWithProviders<NaviModule> {
    return { ngModule: NaviModule };
  }
}
