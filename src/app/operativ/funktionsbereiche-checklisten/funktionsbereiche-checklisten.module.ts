/*
 * Brings the page together with what it needs at run time. The empty path shows the page at the
 * address of the parent route, and the `forFeature` calls add its reducers and effects to the
 * existing store once this module is loaded. The page's own effects request the list, and four
 * effects classes of the events client are registered beside them.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/veranstaltungen';
import { FunktionsbereicheChecklistenPageUiEffects } from './funktionsbereiche-checklisten.effects.ui';
import { FunktionsbereicheChecklistenPage } from './funktionsbereiche-checklisten.page';
import { FunktionsbereicheChecklistenFeature, reducers } from './funktionsbereiche-checklisten.reducer';

@NgModule({
  imports: [
    RouterModule.forChild([{ path: '', component: FunktionsbereicheChecklistenPage }]),
    StoreModule.forFeature(FunktionsbereicheChecklistenFeature, reducers),
    EffectsModule.forFeature([
      FunktionsbereicheChecklistenPageUiEffects,
      op.VeranstaltungenVeranstaltungFunktionsbereicheChecklistenEffects,
      op.VeranstaltungenVeranstaltungFreigebenEffects,
      op.VeranstaltungenFunktionsbereichFreigebenEffects,
      op.VeranstaltungenVeranstaltungPhaseBeendenEffects,
    ]),
  ],
})
export class FunktionsbereicheChecklistenPageModule {}
