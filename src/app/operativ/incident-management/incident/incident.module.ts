/*
 * Puts the report form on a route of its own, with a guard on leaving; slice and effects come with
 * IncidentFormularModule.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { fragtVorDemVerlassen } from 'app/shared/formular/verlassen.guard';
import { IncidentFormularModule } from './incident-formular.module';
import { IncidentPage } from './incident.page';

@NgModule({
  imports: [
    IncidentFormularModule,
    RouterModule.forChild([
      { path: '', component: IncidentPage, canDeactivate: [fragtVorDemVerlassen], data: { title: 'Incident' } },
    ]),
  ],
})
export class IncidentPageModule {}
