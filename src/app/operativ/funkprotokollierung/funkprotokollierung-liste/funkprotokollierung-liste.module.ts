/*
 * Wires up the radio log list: its routes, its slice of the store and the effects that work on it.
 * The page dispatches actions, the UI and hub effects turn them or outside changes into requests,
 * and the reducer registered here takes in the answers.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/veranstaltungen';
import { FunkprotokollierungListePageUiEffects } from './funkprotokollierung-liste.effects.ui';
import { FunkprotokollierungListePageWsEffects } from './funkprotokollierung-liste.effects.ws';
import { FunkprotokollierungListePage } from './funkprotokollierung-liste.page';
import { FunkprotokollierungListeFeature, reducers } from './funkprotokollierung-liste.reducer';

/**
 * The feature key is the one that createFeatureSelector reads in the reducer file; the page's
 * selectors need this registration before they can run.
 */
@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', component: FunkprotokollierungListePage },
      {
        path: 'funkprotokollierung-detail',
        // Fetched on the first visit to a case. The path is also written out in the list page's
        // oeffnen, so both have to change together.
        loadChildren: () =>
          import('../funkprotokollierung-detail/funkprotokollierung-detail.module').then(
            (m) => m.FunkprotokollierungDetailPageModule,
          ),
      },
    ]),
    StoreModule.forFeature(FunkprotokollierungListeFeature, reducers),
    EffectsModule.forFeature([
      FunkprotokollierungListePageUiEffects,
      FunkprotokollierungListePageWsEffects,
      op.VeranstaltungenFunkprotokollEffects,
      op.VeranstaltungenFunkprotokollExcelEffects,
      op.VeranstaltungenFunkprotokollFallEntfernenEffects,
      op.VeranstaltungenFunkprotokollFallErinnerungSetzenEffects,
    ]),
  ],
})
export class FunkprotokollierungListePageModule {}
