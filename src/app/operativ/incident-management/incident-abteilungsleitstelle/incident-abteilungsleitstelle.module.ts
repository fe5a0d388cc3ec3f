/*
 * Wires the department's control room page together: its route, its store slice and its effects.
 * The page sits at the empty path, so its address comes from the route that loads this module. The
 * page's own effects only dispatch requests; the client effects registered beside them belong to
 * the same feature, and the slice uses the key its selectors read.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/incidents';
import { IncidentFormularModule } from '../incident/incident-formular.module';
import {
  IncidentAbteilungsleitstellePageUiEffects,
  IncidentAbteilungsleitstellePageWsEffects,
} from './incident-abteilungsleitstelle.effects';
import { IncidentAbteilungsleitstellePage } from './incident-abteilungsleitstelle.page';
import { IncidentAbteilungsleitstelleFeature, reducers } from './incident-abteilungsleitstelle.reducer';

@NgModule({
  imports: [
    IncidentFormularModule,
    RouterModule.forChild([{ path: '', component: IncidentAbteilungsleitstellePage }]),
    StoreModule.forFeature(IncidentAbteilungsleitstelleFeature, reducers),
    EffectsModule.forFeature([
      IncidentAbteilungsleitstellePageUiEffects,
      IncidentAbteilungsleitstellePageWsEffects,
      op.IncidentsAbteilungEingang2Effects,
      op.IncidentsAbteilungListe2Effects,
      op.IncidentsIncidentsCounter2Effects,
      op.IncidentsIncidentDetailEffects,
    ]),
  ],
})
export class IncidentAbteilungsleitstellePageModule {}
