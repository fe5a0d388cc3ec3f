import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { AufgabebemerkungPage } from './aufgabebemerkung.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: AufgabebemerkungPage }])] })
export class AufgabebemerkungPageModule {}
