/*
 * Puts the settings page at the empty child path and registers the state and effects it works
 * with.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/qschecks';
import { QschecksEinstellungenEffectsUi } from './qschecks-einstellungen.effects.ui';
import { QschecksEinstellungenPage } from './qschecks-einstellungen.page';
import { QsChecksEinstellungenFeature, reducers } from './qschecks-einstellungen.reducer';

/**
 * The feature name must be the one that the selectors in the reducer file use, or they would find
 * no state. The page's own effects class only maps one action to another.
 */
@NgModule({
  imports: [
    RouterModule.forChild([{ path: '', component: QschecksEinstellungenPage }]),
    StoreModule.forFeature(QsChecksEinstellungenFeature, reducers),
    EffectsModule.forFeature([QschecksEinstellungenEffectsUi, op.QschecksVeranstaltungPruefplanRollenListeEffects]),
  ],
})
export class QsChecksEinstellungenPageModule {}
