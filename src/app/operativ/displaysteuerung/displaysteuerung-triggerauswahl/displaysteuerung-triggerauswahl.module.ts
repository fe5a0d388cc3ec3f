import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import {
  DisplaysteuerungBereichDetailEffects,
  DisplaysteuerungBereichTriggerAusloesenEffects,
} from 'store-operations/displaysteuerung';
import { DisplaysteuerungTriggerauswahlEffectsUi } from './displaysteuerung-triggerauswahl.effects.ui';
import { DisplaysteuerungTriggerauswahlPage } from './displaysteuerung-triggerauswahl.page';
import { DisplaysteuerungTriggerauswahlFeature, reducers } from './displaysteuerung-triggerauswahl.reducer';

@NgModule({
  imports: [
    RouterModule.forChild([{ path: '', component: DisplaysteuerungTriggerauswahlPage }]),
    StoreModule.forFeature(DisplaysteuerungTriggerauswahlFeature, reducers),
    EffectsModule.forFeature([
      DisplaysteuerungTriggerauswahlEffectsUi,
      DisplaysteuerungBereichDetailEffects,
      DisplaysteuerungBereichTriggerAusloesenEffects,
    ]),
  ],
})
export class DisplaysteuerungTriggerauswahlPageModule {}
