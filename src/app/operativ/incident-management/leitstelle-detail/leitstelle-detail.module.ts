/*
 * Assembles the control room's detail screen: its route, its slice of the store and the effects it
 * works with. The guard on the route is consulted before the user leaves the page.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/incidents';
import { fragtVorDemVerlassen } from 'app/shared/formular/verlassen.guard';
import { IncidentFormularModule } from '../incident/incident-formular.module';
import { LeitstelleDetailPageUiEffects } from './leitstelle-detail.effects.ui';
import { LeitstelleDetailPageWsEffects } from './leitstelle-detail.effects.ws';
import { LeitstelleDetailPage } from './leitstelle-detail.page';
import { LeitstelleDetailFeature, reducers } from './leitstelle-detail.reducer';

/**
 * The two page effects only emit request actions, and the classes from op carry them out. A new
 * command therefore needs its client effect in this list as well, unless it is registered
 * elsewhere. IncidentFormularModule is imported because the report form can be opened above this
 * screen.
 */
@NgModule({
  imports: [
    IncidentFormularModule,
    RouterModule.forChild([{ path: '', component: LeitstelleDetailPage, canDeactivate: [fragtVorDemVerlassen] }]),
    StoreModule.forFeature(LeitstelleDetailFeature, reducers),
    EffectsModule.forFeature([
      LeitstelleDetailPageUiEffects,
      LeitstelleDetailPageWsEffects,
      op.IncidentsIncidentDetailEffects,
      op.IncidentsIncidentBildIdsEffects,
      op.IncidentsIncidentAbschliessenEffects,
      op.IncidentsIncidentReaktivierenEffects,
      op.IncidentsIncidentAktualisieren2Effects,
      op.IncidentsIncidentMeldungErfassenEffects,
      op.IncidentsIncidentMeldungAktualisierenEffects,
      op.IncidentsIncidentBildHinzufuegenEffects,
      op.IncidentsIncidentBildEntfernenEffects,
    ]),
  ],
})
export class LeitstelleDetailPageModule {}
