/*
 * Puts the remark page on the empty child path and registers its state and effects. The page only
 * dispatches actions; the client's effects listed here take up loading and photo commands, while
 * the two page effects follow up on a recorded remark and on hub reports.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/veranstaltungen';
import { AufgabebemerkungPageUiEffects } from './aufgabebemerkung.effects.ui';
import { AufgabeBemerkungPageWsEffects } from './aufgabebemerkung.effects.ws';
import { AufgabebemerkungPage } from './aufgabebemerkung.page';
import { AufgabebemerkungFeature, reducers } from './aufgabebemerkung.reducer';

/**
 * The feature registrations need StoreModule.forRoot and EffectsModule.forRoot in the application,
 * as the spec sets them up.
 */
@NgModule({
  imports: [
    RouterModule.forChild([{ path: '', component: AufgabebemerkungPage }]),
    StoreModule.forFeature(AufgabebemerkungFeature, reducers),
    EffectsModule.forFeature([
      AufgabebemerkungPageUiEffects,
      AufgabeBemerkungPageWsEffects,
      op.VeranstaltungenAufgabeBemerkungEffects,
      op.VeranstaltungenAufgabeBildIdsEffects,
      op.VeranstaltungenAufgabeBemerkungErfassenEffects,
      op.VeranstaltungenAufgabeBildHinzufuegenEffects,
      op.VeranstaltungenAufgabeBildEntfernenEffects,
    ]),
  ],
})
export class AufgabebemerkungPageModule {}
