import { ModuleWithProviders, NgModule } from '@angular/core';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import { BenutzerverwaltungBenutzerInfoEffects } from '@lumra-app/clients/benutzerverwaltung';
import {
  VeranstaltungenVeranstaltungBerechtigungEffects,
  VeranstaltungenVeranstaltungDeckblattEffects,
  VeranstaltungenVeranstaltungenAktuelleEffects,
  VeranstaltungenVeranstaltungMitteilungBerechtigungEffects,
} from '@lumra-app/clients/veranstaltungen';
import { globalFeatureName, reducers } from './app.state.reducer';
import { NativeEffects } from './effects/native.effects';
import { VeranstaltungEffects } from './effects/veranstaltung.effects';
import { WsEffects } from './effects/ws.effects';

@NgModule({
  imports: [
    StoreModule.forFeature(globalFeatureName, reducers),
    EffectsModule.forFeature([
      WsEffects,
      NativeEffects,
      VeranstaltungEffects,
      BenutzerverwaltungBenutzerInfoEffects,
      VeranstaltungenVeranstaltungenAktuelleEffects,
      VeranstaltungenVeranstaltungBerechtigungEffects,
      VeranstaltungenVeranstaltungDeckblattEffects,
      VeranstaltungenVeranstaltungMitteilungBerechtigungEffects,
    ]),
  ],
})
export class AppStateModule {
  static forRoot(): ModuleWithProviders<AppStateModule> {
    return { ngModule: AppStateModule };
  }
}
