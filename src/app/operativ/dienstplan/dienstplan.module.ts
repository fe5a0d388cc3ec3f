/*
 * Wires up the duty roster page: its route, its slice of the store and its effects. The page
 * effects only dispatch requests, so the client's effects for the roster are registered beside
 * them. The feature name must be the one that the selectors read.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/veranstaltungen-dienstplan';
import { DienstplanPageUiEffects } from './dienstplan.effects.ui';
import { DienstplanPageWsEffects } from './dienstplan.effects.ws';
import { DienstplanPage } from './dienstplan.page';
import { DienstplanFeature, reducers } from './dienstplan.reducer';

@NgModule({
  imports: [
    RouterModule.forChild([{ path: '', component: DienstplanPage }]),
    StoreModule.forFeature(DienstplanFeature, reducers),
    EffectsModule.forFeature([
      DienstplanPageUiEffects,
      DienstplanPageWsEffects,
      op.VeranstaltungenDienstplanVeranstaltungDienstplan2Effects,
    ]),
  ],
})
export class DienstplanPageModule {}
