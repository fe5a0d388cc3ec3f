/*
 * Sets up the remark page of a check item: its single route, its store slice, and its own effect
 * together with those of the client library for remarks and images.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/qschecks';
import { QsChecksPrueflaufAufgabeBemerkungPageUiEffects } from './qschecks-prueflauf-aufgabe-bemerkung.effects.ui';
import { QschecksPrueflaufAufgabeBemerkungPage } from './qschecks-prueflauf-aufgabe-bemerkung.page';
import { QsChecksPrueflaufAufgabeBemerkungFeature, reducers } from './qschecks-prueflauf-aufgabe-bemerkung.reducer';

/**
 * The slice has to be registered before the page is created: its selectors read state.page without
 * a fallback and would throw if the feature were absent.
 */
@NgModule({
  imports: [
    RouterModule.forChild([{ path: '', component: QschecksPrueflaufAufgabeBemerkungPage }]),
    StoreModule.forFeature(QsChecksPrueflaufAufgabeBemerkungFeature, reducers),
    EffectsModule.forFeature([
      QsChecksPrueflaufAufgabeBemerkungPageUiEffects,
      op.QschecksPrueflaufAufgabeBemerkungEffects,
      op.QschecksPrueflaufAufgabeBildEffects,
      op.QschecksAufgabeBildHinzufuegenEffects,
      op.QschecksAufgabeBildEntfernenEffects,
      op.QschecksAufgabeBemerkungSetzenEffects,
    ]),
  ],
})
export class QsChecksPrueflaufAufgabeBemerkungPageModule {}
