/*
 * Ties the page to its route, its slice and its effects. The page's own effects only dispatch the
 * requests for input, list and counter; the client's three effects classes are registered beside
 * them. NgRx keeps effects running once registered, also after the page is left.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/incidents';
import { IncidentLeitzentralePageUiEffects, IncidentLeitzentralePageWsEffects } from './incident-leitzentrale.effects';
import { IncidentLeitzentralePage } from './incident-leitzentrale.page';
import { IncidentLeitzentraleFeature, reducers } from './incident-leitzentrale.reducer';

@NgModule({
  imports: [
    RouterModule.forChild([{ path: '', title: 'Zentraler Leitstand', component: IncidentLeitzentralePage }]),
    StoreModule.forFeature(IncidentLeitzentraleFeature, reducers),
    EffectsModule.forFeature([
      IncidentLeitzentralePageUiEffects,
      IncidentLeitzentralePageWsEffects,
      op.IncidentsZentraleEingang2Effects,
      op.IncidentsZentraleListe2Effects,
      op.IncidentsIncidentsCounter2Effects,
    ]),
  ],
})
export class IncidentLeitzentralePageModule {}
