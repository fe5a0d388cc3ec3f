/*
 * Wires the detail page into the router and the store. One page component serves both a new case,
 * under the empty path, and an existing one, whose address passes a guard first. The page effects
 * turn user actions into client actions, and the client effects registered beside them take up
 * those actions.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import * as incidents from '@lumra-app/clients/incidents';
import * as op from '@lumra-app/clients/veranstaltungen';
import { adresseEntscheidet } from '../../veranstaltung/adresse-entscheidet.guard';
import { FunkprotokollierungDetailPageUiEffects } from './funkprotokollierung-detail.effects.ui';
import { FunkprotokollierungDetailPage } from './funkprotokollierung-detail.page';
import { FunkprotokollierungDetailFeature, reducers } from './funkprotokollierung-detail.reducer';

/**
 * An effects class has to be in the list below, or provided elsewhere, to react: a command
 * dispatched without its client effects would reach the store and go no further.
 */
@NgModule({
  imports: [
    RouterModule.forChild([
      // A new case has no id.
      { path: '', pathMatch: 'full', component: FunkprotokollierungDetailPage },
      { path: ':fall_id', canActivate: [adresseEntscheidet], component: FunkprotokollierungDetailPage },
    ]),
    StoreModule.forFeature(FunkprotokollierungDetailFeature, reducers),
    EffectsModule.forFeature([
      FunkprotokollierungDetailPageUiEffects,
      op.VeranstaltungenFunkprotokollFallEffects,
      op.VeranstaltungenFunkprotokollFallErfassenEffects,
      op.VeranstaltungenFunkprotokollFallAbschliessenEffects,
      op.VeranstaltungenFunkprotokollFallReaktivierenEffects,
      op.VeranstaltungenFunkprotokollFallEntfernenEffects,
      op.VeranstaltungenFunkprotokollEintragErfassenEffects,
      op.VeranstaltungenFunkprotokollEintragEntfernenEffects,
      op.VeranstaltungenFunkprotokollFallErinnerungSetzenEffects,
      incidents.IncidentsIncidentByFunkprotokollFallEffects,
      incidents.IncidentsIncidentAnlegenAusFunkprotokollEffects,
    ]),
  ],
})
export class FunkprotokollierungDetailPageModule {}
