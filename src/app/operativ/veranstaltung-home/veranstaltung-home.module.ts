/*
 * Leads the empty child path to the home of an event and registers the state of that page. It
 * brings no effects of its own.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { StoreModule } from '@ngrx/store';
import { VeranstaltungHomePage } from './veranstaltung-home.page';
import { reducers, VeranstaltungHomeFeature } from './veranstaltung-home.reducer';

@NgModule({
  imports: [
    RouterModule.forChild([{ path: '', component: VeranstaltungHomePage }]),
    StoreModule.forFeature(VeranstaltungHomeFeature, reducers),
  ],
})
export class VeranstaltungHomePageModule {}
