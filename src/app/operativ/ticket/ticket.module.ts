/*
 * Leads the empty child path to the ticket page and registers the page's slice of the store. The
 * effects for sending trouble tickets are registered along with it, so that the send action of the
 * page finds its handler.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import { KommunikationTroubleTicketSendenEffects } from '@lumra-app/clients/kommunikation';
import { TicketPage } from './ticket.page';
import { reducers, TicketFeature } from './ticket.reducer';

@NgModule({
  imports: [
    RouterModule.forChild([{ path: '', component: TicketPage }]),
    StoreModule.forFeature(TicketFeature, reducers),
    EffectsModule.forFeature([KommunikationTroubleTicketSendenEffects]),
  ],
})
export class TicketPageModule {}
