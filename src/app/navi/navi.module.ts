import { ModuleWithProviders, NgModule } from '@angular/core';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import { BenutzerverwaltungBenutzerverwaltungBenutzerZugriffEffects } from '@lumra-app/clients/benutzerverwaltung';
import { DisplaysteuerungDisplaysteuerungBenutzerZugriffEffects } from 'store-operations/displaysteuerung';
import { EinlasskontrolleEinlasskontrolleBenutzerZugriffEffects } from 'store-operations/einlasskontrolle';
import { IncidentsIncidentsBenutzerZugriffEffects } from 'store-operations/incidents';
import { QschecksQsChecksBenutzerZugriffEffects } from 'store-operations/qschecks';
import { VeranstaltungenVeranstaltungBenutzerZugriffEffects } from '@lumra-app/clients/veranstaltungen';
import { NaviEffects } from './navi.effects';
import { NaviWsEffects } from './navi.effects.ws';
import { naviReducer, StoreNaviFeature } from './navi.reducer';

@NgModule({
  imports: [
    StoreModule.forFeature(StoreNaviFeature, naviReducer),
    EffectsModule.forFeature([
      NaviEffects,
      NaviWsEffects,
      VeranstaltungenVeranstaltungBenutzerZugriffEffects,
      BenutzerverwaltungBenutzerverwaltungBenutzerZugriffEffects,
      IncidentsIncidentsBenutzerZugriffEffects,
      EinlasskontrolleEinlasskontrolleBenutzerZugriffEffects,
      DisplaysteuerungDisplaysteuerungBenutzerZugriffEffects,
      QschecksQsChecksBenutzerZugriffEffects,
    ]),
  ],
})
export class NaviModule {
  static forRoot(): ModuleWithProviders<NaviModule> {
    return { ngModule: NaviModule };
  }
}
