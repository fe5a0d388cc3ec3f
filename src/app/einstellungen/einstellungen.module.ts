/*
 * Shows EinstellungenPage at the empty path below the route that loads this module, and registers
 * the reducers of the screen in the store.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { StoreModule } from '@ngrx/store';
import { EinstellungenPage } from './einstellungen.page';
import { EinstellungenFeature, reducers } from './einstellungen.reducer';

@NgModule({
  imports: [
    RouterModule.forChild([{ path: '', component: EinstellungenPage }]),
    StoreModule.forFeature(EinstellungenFeature, reducers),
  ],
})
export class EinstellungenPageModule {}
