/*
 * Puts the task list on the empty child path and registers its state and effects.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/incidents';
import { MeineAufgabenPageUiEffects, MeineAufgabenPageWsEffects } from './meine-aufgaben.effects';
import { MeineAufgabenPage } from './meine-aufgaben.page';
import { MeineAufgabenFeature, reducers } from './meine-aufgaben.reducer';

/**
 * The feature holds two slices, the page and its copy of the event selection. The two client
 * classes carry out the requests for list and counter that the page's effects dispatch.
 */
@NgModule({
  imports: [
    RouterModule.forChild([{ path: '', component: MeineAufgabenPage }]),
    StoreModule.forFeature(MeineAufgabenFeature, reducers),
    EffectsModule.forFeature([
      MeineAufgabenPageUiEffects,
      MeineAufgabenPageWsEffects,
      op.IncidentsMeineIncidents2Effects,
      op.IncidentsIncidentsCounter2Effects,
    ]),
  ],
})
export class MeineAufgabenPageModule {}
