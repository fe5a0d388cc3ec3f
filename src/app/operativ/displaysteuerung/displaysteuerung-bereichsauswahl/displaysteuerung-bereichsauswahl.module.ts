/*
 * Sets up the choice of display areas with its route, its slice of the store and its effects, and
 * places the trigger page below it. The client's effects are registered too, since the page's
 * effect only dispatches the request.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/displaysteuerung';
import { DisplaysteuerungBereichsauswahlEffectsUi } from './displaysteuerung-bereichsauswahl.effects.ui';
import { DisplaysteuerungBereichsauswahlPage } from './displaysteuerung-bereichsauswahl.page';
import { DisplaysteuerungBereichsauswahlFeature, reducers } from './displaysteuerung-bereichsauswahl.reducer';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', component: DisplaysteuerungBereichsauswahlPage },
      {
        path: 'triggerauswahl/:bereich_id',
        // Loaded on the first visit to the route; a static import would pull the trigger page into
        // this bundle.
        loadChildren: () =>
          import('../displaysteuerung-triggerauswahl/displaysteuerung-triggerauswahl.module').then(
            (m) => m.DisplaysteuerungTriggerauswahlPageModule,
          ),
      },
    ]),
    StoreModule.forFeature(DisplaysteuerungBereichsauswahlFeature, reducers),
    EffectsModule.forFeature([DisplaysteuerungBereichsauswahlEffectsUi, op.DisplaysteuerungBereicheListeEffects]),
  ],
})
export class DisplaysteuerungBereichsauswahlPageModule {}
