/*
 * Leads the empty child path to the list of sent tickets and registers its state and effects. The
 * effects build on each other: a report of the server becomes a load action, that becomes a query,
 * and the effects of the client carry the query out.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import { KommunikationTroubleTicketsGesendeteEffects } from '@lumra-app/clients/kommunikation';
import { TicketsPageUiEffects } from './tickets.effects.ui';
import { TicketsWsEffects } from './tickets.effects.ws';
import { TicketsPage } from './tickets.page';
import { reducers, TicketsFeature } from './tickets.reducer';

@NgModule({
  imports: [
    RouterModule.forChild([{ path: '', component: TicketsPage }]),
    StoreModule.forFeature(TicketsFeature, reducers),
    EffectsModule.forFeature([TicketsPageUiEffects, TicketsWsEffects, KommunikationTroubleTicketsGesendeteEffects]),
  ],
})
export class TicketsPageModule {}
