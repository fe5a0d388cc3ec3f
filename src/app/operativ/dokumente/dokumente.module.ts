import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { DokumentePage } from './dokumente.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: DokumentePage }])] })
export class DokumentePageModule {}
