import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { VeranstaltungHomePage } from './veranstaltung-home.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: VeranstaltungHomePage }])] })
export class VeranstaltungHomePageModule {}
