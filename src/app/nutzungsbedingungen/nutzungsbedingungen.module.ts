/*
 * Registers the page at the empty child path of the route that loads this module, its reducers
 * under the feature name, and the effects. The page only dispatches and selects; the effects
 * classes listed here are what lets its actions lead to anything beyond the reducer.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/benutzerverwaltung';
import { NutzungsbedingungenPageUiEffects } from './nutzungsbedingungen.effects.ui';
import { NutzungsbedingungenPage } from './nutzungsbedingungen.page';
import { NutzungsbedingungenFeature, reducers } from './nutzungsbedingungen.reducer';

@NgModule({
  imports: [
    RouterModule.forChild([{ path: '', component: NutzungsbedingungenPage }]),
    StoreModule.forFeature(NutzungsbedingungenFeature, reducers),
    EffectsModule.forFeature([
      NutzungsbedingungenPageUiEffects,
      op.BenutzerverwaltungNutzungsbedingungenEffects,
      op.BenutzerverwaltungBenutzerNutzungsbedingungenEffects,
    ]),
  ],
})
export class NutzungsbedingungenPageModule {}
