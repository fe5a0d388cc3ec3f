/*
 * Leads the empty child path to the choice of an event and registers the state of that page. Its
 * own effects turn load actions into queries, and the effects of the client, registered beside
 * them, carry those out.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/veranstaltungen';
import { VeranstaltungAuswaehlenPageUiEffects } from './veranstaltung-auswaehlen.effects.ui';
import { VeranstaltungAuswaehlenPage } from './veranstaltung-auswaehlen.page';
import { reducers, VeranstaltungAuswaehlenFeature } from './veranstaltung-auswaehlen.reducer';

@NgModule({
  imports: [
    RouterModule.forChild([{ path: '', component: VeranstaltungAuswaehlenPage }]),
    StoreModule.forFeature(VeranstaltungAuswaehlenFeature, reducers),
    EffectsModule.forFeature([VeranstaltungAuswaehlenPageUiEffects, op.VeranstaltungenVeranstaltungenAktuelleEffects]),
  ],
})
export class VeranstaltungAuswaehlenPageModule {}
