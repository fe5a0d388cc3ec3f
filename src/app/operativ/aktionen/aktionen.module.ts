/*
 * Registers the page at the empty child path and its reducers as a feature; no effects are needed
 * for its purely local state.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { StoreModule } from '@ngrx/store';
import { AktionenPage } from './aktionen.page';
import { AktionenFeature, reducers } from './aktionen.reducer';

@NgModule({
  imports: [
    RouterModule.forChild([{ path: '', component: AktionenPage }]),
    StoreModule.forFeature(AktionenFeature, reducers),
  ],
})
export class AktionenPageModule {}
