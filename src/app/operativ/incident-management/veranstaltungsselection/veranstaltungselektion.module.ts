import { ModuleWithProviders, NgModule } from '@angular/core';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import { IncidentsVeranstaltungenEffects } from '@lumra-app/clients/incidents';
import { VeranstaltungselektionEffectsPage } from './veranstaltungselektion.effects';
import { reducers, VeranstaltungselektionFeature } from './veranstaltungselektion.reducer';

/** The choice of events, there from the start of the app. The lists bring the dialog itself when they open it. */
@NgModule({
  imports: [
    StoreModule.forFeature(VeranstaltungselektionFeature, reducers),
    EffectsModule.forFeature([VeranstaltungselektionEffectsPage, IncidentsVeranstaltungenEffects]),
  ],
})
export class VeranstaltungselektionPageModule {
  static forRoot(): ModuleWithProviders<VeranstaltungselektionPageModule> {
    return { ngModule: VeranstaltungselektionPageModule };
  }
}
