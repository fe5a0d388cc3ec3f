import { NgModule } from '@angular/core';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/incidents';
import { IncidentPageUiEffects } from './incident.effects.ui';
import { IncidentFeature, reducers } from './incident.reducer';

/** What the report form works with. Screens that open it as a dialog bring it along: its route may never be entered. */
@NgModule({
  imports: [
    StoreModule.forFeature(IncidentFeature, reducers),
    EffectsModule.forFeature([
      IncidentPageUiEffects,
      op.IncidentsIncidentDetailEffects,
      op.IncidentsIncidentAnlegen2Effects,
      op.IncidentsIncidentTitelUndBeschreibungSetzenEffects,
      op.IncidentsVeranstaltungenEffects,
    ]),
  ],
})
export class IncidentFormularModule {}
