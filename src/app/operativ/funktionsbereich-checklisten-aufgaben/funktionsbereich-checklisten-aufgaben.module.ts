/*
 * Wires up the lazily loaded page: its route, its slice of the store and the effects that serve
 * it. The slice is registered under the same feature name from which the selectors read.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import { register } from 'swiper/element/bundle';
import * as op from '@lumra-app/clients/veranstaltungen';
import { FunktionsbereichChecklistenAufgabenPageUiEffects } from './funktionsbereich-checklisten-aufgaben.effects.ui';
import { FunktionsbereichChecklistenAufgabenPage } from './funktionsbereich-checklisten-aufgaben.page';
import { FunktionsbereichChecklistenAufgabenFeature, reducers } from './funktionsbereich-checklisten-aufgaben.reducer';

@NgModule({
  imports: [
    RouterModule.forChild([{ path: '', component: FunktionsbereichChecklistenAufgabenPage }]),
    StoreModule.forFeature(FunktionsbereichChecklistenAufgabenFeature, reducers),
    EffectsModule.forFeature([
      FunktionsbereichChecklistenAufgabenPageUiEffects,
      op.VeranstaltungenFunktionsbereichChecklistenAufgabenEffects,
      op.VeranstaltungenChecklisteFreigebenEffects,
    ]),
  ],
})
export class FunktionsbereichChecklistenAufgabenPageModule {
  /**
   * Defines Swiper's custom elements in the browser. Until then the slide container is an unknown
   * element without the initialize method that the page calls.
   */
  constructor() {
    register();
  }
}
