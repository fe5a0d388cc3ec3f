/*
 * Registers the page's route, its slice of the store and the effects of its request together, so
 * that all three are there once the module is loaded.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/api';
import { MandantenAuswahlPage } from './mandanten-auswahl.page';
import { MandantAuwahlFeature, reducers } from './mandanten-auswahl.reducer';

/**
 * Without the effects here, this module would register nothing to handle the page's request
 * action.
 */
@NgModule({
  imports: [
    RouterModule.forChild([{ path: '', component: MandantenAuswahlPage }]),
    StoreModule.forFeature(MandantAuwahlFeature, reducers),
    EffectsModule.forFeature([op.ApiMeineMandantenEffects]),
  ],
})
export class MandantenAuswahlPageModule {}
