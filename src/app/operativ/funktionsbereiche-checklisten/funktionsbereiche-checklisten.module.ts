import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import {
  VeranstaltungenFunktionsbereichFreigebenEffects,
  VeranstaltungenVeranstaltungFreigebenEffects,
  VeranstaltungenVeranstaltungFunktionsbereicheChecklistenEffects,
  VeranstaltungenVeranstaltungPhaseBeendenEffects,
} from '@lumra-app/clients/veranstaltungen';
import { FunktionsbereicheChecklistenPageUiEffects } from './funktionsbereiche-checklisten.effects.ui';
import { FunktionsbereicheChecklistenPage } from './funktionsbereiche-checklisten.page';
import { FunktionsbereicheChecklistenFeature, reducers } from './funktionsbereiche-checklisten.reducer';

@NgModule({
  imports: [
    RouterModule.forChild([{ path: '', component: FunktionsbereicheChecklistenPage }]),
    StoreModule.forFeature(FunktionsbereicheChecklistenFeature, reducers),
    EffectsModule.forFeature([
      FunktionsbereicheChecklistenPageUiEffects,
      VeranstaltungenVeranstaltungFunktionsbereicheChecklistenEffects,
      VeranstaltungenVeranstaltungFreigebenEffects,
      VeranstaltungenFunktionsbereichFreigebenEffects,
      VeranstaltungenVeranstaltungPhaseBeendenEffects,
    ]),
  ],
})
export class FunktionsbereicheChecklistenPageModule {}
