/*
 * Sets up the routes, the store slice and the effects of the start screen. The screen itself sits
 * at the empty path behind the guard wahlDerAdresse, while settings and run overview are child
 * paths.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/qschecks';
import { wahlDerAdresse } from '../wahl-der-adresse';
import { QschecksHomeEffectsUi } from './qschecks-home.effects.ui';
import { QsChecksHomeWsEffects } from './qschecks-home.effects.ws';
import { QschecksHomePage } from './qschecks-home.page';
import { QsChecksHomeFeature, reducers } from './qschecks-home.reducer';

/**
 * Effects registered with forFeature go on running after the screen is left, so they have to check
 * for themselves whether a notice still concerns it.
 */
@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', canActivate: [wahlDerAdresse], component: QschecksHomePage },
      {
        path: 'einstellungen',
        // The import runs only when the path is first visited, which keeps that code out of this
        // bundle.
        loadChildren: () =>
          import('../qschecks-einstellungen/qschecks-einstellungen.module').then(
            (m) => m.QsChecksEinstellungenPageModule,
          ),
      },
      {
        path: 'uebersicht',
        loadChildren: () =>
          import('../qschecks-prueflauf-uebersicht/qschecks-prueflauf-uebersicht.module').then(
            (m) => m.QschecksPrueflaufUebersichtPageModule,
          ),
      },
    ]),
    StoreModule.forFeature(QsChecksHomeFeature, reducers),
    EffectsModule.forFeature([
      QschecksHomeEffectsUi,
      QsChecksHomeWsEffects,
      op.QschecksVeranstaltungPrueflaufStatusEffects,
    ]),
  ],
})
export class QschecksHomePageModule {}
