/*
 * Ties the entrance check together: its routes, its part of the store and the effects that work on
 * it. The page's own effects emit request actions, and the effects of the two clients are
 * registered beside them so that these reach the server. The root store and root effects have to
 * be set up beforehand, as the spec does.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import { BenutzerverwaltungSchreibeScannerlogEffects } from '@lumra-app/clients/benutzerverwaltung';
import { EinlasskontrolleCoronaCertValidationEffects } from '@lumra-app/clients/einlasskontrolle';
import { EinlasskontrollePageUiEffects } from './einlasskontrolle.effects.ui';
import { EinlasskontrollePage } from './einlasskontrolle.page';
import { EinlasskontrolleFeature, reducers } from './einlasskontrolle.reducer';

/**
 * The page is not declared here, since it is a standalone component and the route refers to it
 * directly.
 */
@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', title: 'Einlasskontrolle', component: EinlasskontrollePage },
      {
        path: 'einstellungen',
        // The dynamic import loads the settings screen when its route is first opened, not
        // together with the scanner.
        loadChildren: () =>
          import('./einlasskontrolle-einstellungen/einlasskontrolle-einstellungen.module').then(
            (m) => m.EinlasskontrolleEinstellungenPageModule,
          ),
      },
    ]),
    StoreModule.forFeature(EinlasskontrolleFeature, reducers),
    EffectsModule.forFeature([
      EinlasskontrollePageUiEffects,
      EinlasskontrolleCoronaCertValidationEffects,
      BenutzerverwaltungSchreibeScannerlogEffects,
    ]),
  ],
})
export class EinlasskontrollePageModule {}
