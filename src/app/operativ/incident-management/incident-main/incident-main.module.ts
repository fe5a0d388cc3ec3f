/*
 * Wires the incident area together: its routes, the feature slice with the counters and the
 * selection of events, and the effects that fetch them. The three lists are children of
 * IncidentMainPage and appear inside its tabs; the details and the form are siblings and take its
 * place. Each target is loaded only when its route is first needed, whereas slice and effects are
 * there as soon as this module is.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import { IncidentsIncidentsCounter2Effects } from '@lumra-app/clients/incidents';
import {
  VeranstaltungenVeranstaltungBerechtigungEffects,
  VeranstaltungenVeranstaltungenAktuelleEffects,
} from '@lumra-app/clients/veranstaltungen';
import { VeranstaltungPageUiEffects } from './incident-main.effects.ui';
import { IncidentMainPage } from './incident-main.page';
import { IncidentMainFeature, reducers } from './incident-main.reducer';

@NgModule({
  imports: [
    RouterModule.forChild([
      {
        path: '',
        component: IncidentMainPage,
        children: [
          {
            path: 'incident-leitzentrale',
            // The child paths have to equal the `tab` names in IncidentMainPage, which builds its
            // addresses from them: `/incident-management/` plus `incident-leitzentrale`, for
            // example.
            loadChildren: () =>
              import('../incident-leitzentrale/incident-leitzentrale.module').then(
                (m) => m.IncidentLeitzentralePageModule,
              ),
          },
          {
            path: 'incident-abteilungsleitstelle',
            loadChildren: () =>
              import('../incident-abteilungsleitstelle/incident-abteilungsleitstelle.module').then(
                (m) => m.IncidentAbteilungsleitstellePageModule,
              ),
          },
          {
            path: 'meine-aufgaben',
            loadChildren: () =>
              import('../meine-aufgaben/meine-aufgaben.module').then((m) => m.MeineAufgabenPageModule),
          },
        ],
      },
      {
        path: 'leitstelle-detail/:incident_id',
        loadChildren: () =>
          import('../leitstelle-detail/leitstelle-detail.module').then((m) => m.LeitstelleDetailPageModule),
      },
      {
        path: 'meine-aufgaben-detail/:incident_id',
        loadChildren: () =>
          import('../meine-aufgaben-detail/meine-aufgaben-detail.module').then((m) => m.MeineAufgabenDetailPageModule),
      },
      {
        path: 'incident/:incident_id',
        // Serves new incidents too: with the text `null` as `incident_id` the form starts empty
        // instead of loading one.
        loadChildren: () => import('../incident/incident.module').then((m) => m.IncidentPageModule),
      },
    ]),
    StoreModule.forFeature(IncidentMainFeature, reducers),
    EffectsModule.forFeature([
      VeranstaltungPageUiEffects,
      VeranstaltungenVeranstaltungenAktuelleEffects,
      VeranstaltungenVeranstaltungBerechtigungEffects,
      IncidentsIncidentsCounter2Effects,
    ]),
  ],
})
export class IncidentMainModule {}
