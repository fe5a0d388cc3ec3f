import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { IncidentFormularModule } from './incident-formular.module';
import { IncidentPage } from './incident.page';

@NgModule({
  imports: [
    IncidentFormularModule,
    RouterModule.forChild([{ path: '', component: IncidentPage, data: { title: 'Incident' } }]),
  ],
})
export class IncidentPageModule {}
