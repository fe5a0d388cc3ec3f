/*
 * Puts the page of a run on the empty path, with two remark pages beside it that are loaded on
 * demand, and registers the state and effects they rely on. The effects for the page, the server's
 * events and the client requests belong together here, since they communicate through actions.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/qschecks';
import { QschecksPrueflaufUebersichtEffectsUi } from './qschecks-prueflauf-uebersicht.effects.ui';
import { QschecksPrueflaufUebersichtEffectsWs } from './qschecks-prueflauf-uebersicht.effects.ws';
import { QschecksPrueflaufUebersichtPage } from './qschecks-prueflauf-uebersicht.page';
import { QsChecksPrueflaufUebersichtFeature, reducers } from './qschecks-prueflauf-uebersicht.reducer';

/**
 * Until the feature is registered, getPageState falls back to initialPageState.
 */
@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', component: QschecksPrueflaufUebersichtPage },
      {
        path: 'prueflauf-bemerkung',
        // A sibling route, not a child of the page, so the page needs no outlet.
        loadChildren: () =>
          import('../qschecks-prueflauf-bemerkung/qschecks-prueflauf-bemerkung.module').then(
            (m) => m.QsChecksPrueflaufBemerkungPageModule,
          ),
      },
      {
        path: 'prueflauf-aufgabe-bemerkung',
        // The page navigates here by its absolute path, so a renamed path must be changed there
        // too.
        loadChildren: () =>
          import('../qschecks-prueflauf-aufgabe-bemerkung/qschecks-prueflauf-aufgabe-bemerkung.module').then(
            (m) => m.QsChecksPrueflaufAufgabeBemerkungPageModule,
          ),
      },
    ]),
    StoreModule.forFeature(QsChecksPrueflaufUebersichtFeature, reducers),
    EffectsModule.forFeature([
      QschecksPrueflaufUebersichtEffectsUi,
      QschecksPrueflaufUebersichtEffectsWs,
      op.QschecksVeranstaltungPrueflaufEffects,
      op.QschecksAufgabePruefenEffects,
    ]),
  ],
})
export class QschecksPrueflaufUebersichtPageModule {}
