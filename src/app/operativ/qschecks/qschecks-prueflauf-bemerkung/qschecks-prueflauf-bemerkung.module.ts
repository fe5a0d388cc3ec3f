/*
 * Sets up the remark page of a run: its single route, its store slice, and its own effect together
 * with those of the client library for remarks and images.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/qschecks';
import { QsChecksPrueflaufBemerkungPageUiEffects } from './qschecks-prueflauf-bemerkung.effects.ui';
import { QschecksPrueflaufBemerkungPage } from './qschecks-prueflauf-bemerkung.page';
import { QsChecksPrueflaufBemerkungFeature, reducers } from './qschecks-prueflauf-bemerkung.reducer';

/**
 * The page's selectors count on the slice registered here: without it the feature state is
 * undefined, and reading page from it throws.
 */
@NgModule({
  imports: [
    RouterModule.forChild([{ path: '', component: QschecksPrueflaufBemerkungPage }]),
    StoreModule.forFeature(QsChecksPrueflaufBemerkungFeature, reducers),
    EffectsModule.forFeature([
      QsChecksPrueflaufBemerkungPageUiEffects,
      op.QschecksPrueflaufBemerkungEffects,
      op.QschecksPrueflaufBildEffects,
      op.QschecksPrueflaufBildHinzufuegenEffects,
      op.QschecksPrueflaufBildEntfernenEffects,
      op.QschecksPrueflaufBemerkungSetzenEffects,
    ]),
  ],
})
export class QsChecksPrueflaufBemerkungPageModule {}
