import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { DienstplanPage } from './dienstplan.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: DienstplanPage }])] })
export class DienstplanPageModule {}
