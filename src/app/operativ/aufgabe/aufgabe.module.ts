import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { AufgabePage } from './aufgabe.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: AufgabePage }])] })
export class AufgabePageModule {}
