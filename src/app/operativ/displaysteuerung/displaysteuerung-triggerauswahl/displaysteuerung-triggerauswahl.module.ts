/*
 * Registers the route of the trigger page together with its state slice and effects. The slice is
 * stored under the feature name that its selectors read. The page's own effects translate its
 * actions into those of the display client, whose two effect classes are therefore registered
 * alongside.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/displaysteuerung';
import { DisplaysteuerungTriggerauswahlEffectsUi } from './displaysteuerung-triggerauswahl.effects.ui';
import { DisplaysteuerungTriggerauswahlPage } from './displaysteuerung-triggerauswahl.page';
import { DisplaysteuerungTriggerauswahlFeature, reducers } from './displaysteuerung-triggerauswahl.reducer';

@NgModule({
  imports: [
    RouterModule.forChild([{ path: '', component: DisplaysteuerungTriggerauswahlPage }]),
    StoreModule.forFeature(DisplaysteuerungTriggerauswahlFeature, reducers),
    EffectsModule.forFeature([
      DisplaysteuerungTriggerauswahlEffectsUi,
      op.DisplaysteuerungBereichDetailEffects,
      op.DisplaysteuerungBereichTriggerAusloesenEffects,
    ]),
  ],
})
export class DisplaysteuerungTriggerauswahlPageModule {}
