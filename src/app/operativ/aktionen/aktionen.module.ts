import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { AktionenPage } from './aktionen.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: AktionenPage }])] })
export class AktionenPageModule {}
