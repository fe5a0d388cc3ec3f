/*
 * Registers the route of the documents page with its state slice and effects. The page's effects
 * ask for documents through an action of the events client, whose own effects are registered here
 * too.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/veranstaltungen';
import { DokumentePageUiEffects } from './dokumente.effects.ui';
import { DokumentePage } from './dokumente.page';
import { DokumenteFeature, reducers } from './dokumente.reducer';

@NgModule({
  imports: [
    RouterModule.forChild([{ path: '', component: DokumentePage }]),
    StoreModule.forFeature(DokumenteFeature, reducers),
    EffectsModule.forFeature([DokumentePageUiEffects, op.VeranstaltungenVeranstaltungDokumenteEffects]),
  ],
})
export class DokumentePageModule {}
