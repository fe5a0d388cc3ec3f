/*
 * Brings the app-wide state into the store together with the effects that work with it. The
 * feature key and reducers come from the reducer file, so selectors find the state only where this
 * module is loaded. The client effects sit beside the app's own, as both deal with the same
 * actions. The root store and root effects must be registered elsewhere, as forFeature only adds
 * to them.
 */
import { ModuleWithProviders, NgModule } from '@angular/core';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import * as benutzerverwaltung from '@lumra-app/clients/benutzerverwaltung';
import * as veranstaltungen from '@lumra-app/clients/veranstaltungen';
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
      benutzerverwaltung.BenutzerverwaltungBenutzerInfoEffects,
      veranstaltungen.VeranstaltungenVeranstaltungenAktuelleEffects,
      veranstaltungen.VeranstaltungenVeranstaltungBerechtigungEffects,
      veranstaltungen.VeranstaltungenVeranstaltungDeckblattEffects,
      veranstaltungen.VeranstaltungenVeranstaltungMitteilungBerechtigungEffects,
    ]),
  ],
})
export class AppStateModule {
  /**
   * Adds no providers of its own; the imports above do the registration.
   */
  static forRoot(): ModuleWithProviders<AppStateModule> {
    return { ngModule: AppStateModule };
  }
}
