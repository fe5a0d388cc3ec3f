/*
 * Puts the detail page on the empty child path and registers its state slice together with the
 * effects that serve it. The page's own effects stand beside the client's, so that commands given
 * in the page and the requests they lead to run over the same store.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/incidents';
import { MeineAufgabenDetailPageUiEffects } from './meine-aufgaben-detail.effects.ui';
import { MeineAufgabenDetailPageWsEffects } from './meine-aufgaben-detail.effects.ws';
import { MeineAufgabenDetailPage } from './meine-aufgaben-detail.page';
import { MeineAufgabenDetailFeature, reducers } from './meine-aufgaben-detail.reducer';

/**
 * NgRx runs an effects class only once it is registered. A further client action used by the page
 * needs its effects class in this list too, unless another module brings it.
 */
@NgModule({
  imports: [
    RouterModule.forChild([{ path: '', title: 'Meine Aufgaben Detail', component: MeineAufgabenDetailPage }]),
    StoreModule.forFeature(MeineAufgabenDetailFeature, reducers),
    EffectsModule.forFeature([
      MeineAufgabenDetailPageUiEffects,
      MeineAufgabenDetailPageWsEffects,
      op.IncidentsIncidentDetailEffects,
      op.IncidentsIncidentUebernehmenEffects,
      op.IncidentsIncidentAbgebenEffects,
      op.IncidentsIncidentOkErfassenEffects,
      op.IncidentsIncidentNichtOkErfassenEffects,
      op.IncidentsIncidentMeldungErfassenEffects,
      op.IncidentsIncidentMeldungAktualisierenEffects,
      op.IncidentsIncidentBildHinzufuegenEffects,
      op.IncidentsIncidentBildEntfernenEffects,
    ]),
  ],
})
export class MeineAufgabenDetailPageModule {}
