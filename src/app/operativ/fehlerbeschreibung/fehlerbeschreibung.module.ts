import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { FehlerbeschreibungPage } from './fehlerbeschreibung.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: FehlerbeschreibungPage }])] })
export class FehlerbeschreibungPageModule {}
