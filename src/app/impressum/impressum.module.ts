/*
 * Shows ImpressumPage at the empty child path, so the importing route sets the address.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { ImpressumPage } from './impressum.page';

@NgModule({ imports: [RouterModule.forChild([{ path: '', component: ImpressumPage }])] })
export class ImpressumPageModule {}
