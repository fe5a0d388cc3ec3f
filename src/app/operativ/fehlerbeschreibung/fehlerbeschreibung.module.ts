/*
 * Ties the page to its route, its slice of the store and the effects that serve it. The empty path
 * leaves the address to the parent route. The page only dispatches actions and reads selectors;
 * the requests behind loading, adding and removing are wired in through the client's effects
 * listed here, next to the page's own two classes.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/veranstaltungen';
import { FehlerbeschreibungPageUiEffects } from './fehlerbeschreibung.effects.ui';
import { FehlerBeschreibungPageWsEffects } from './fehlerbeschreibung.effects.ws';
import { FehlerbeschreibungPage } from './fehlerbeschreibung.page';
import { FehlerbeschreibungFeature, reducers } from './fehlerbeschreibung.reducer';

@NgModule({
  imports: [
    RouterModule.forChild([{ path: '', component: FehlerbeschreibungPage }]),
    StoreModule.forFeature(FehlerbeschreibungFeature, reducers),
    EffectsModule.forFeature([
      FehlerbeschreibungPageUiEffects,
      FehlerBeschreibungPageWsEffects,
      op.VeranstaltungenAufgabeFehlerBeschreibungEffects,
      op.VeranstaltungenAufgabeFehlerBildIdsEffects,
      op.VeranstaltungenFehlerbeschreibungHinzufuegenEffects,
      op.VeranstaltungenFehlerbildHinzufuegenEffects,
      op.VeranstaltungenFehlerbildEntfernenEffects,
    ]),
  ],
})
export class FehlerbeschreibungPageModule {}
