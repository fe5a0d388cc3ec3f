/*
 * Lets NgModule code use the standalone dialog by importing and exporting it; forRoot adds no
 * providers.
 */
import { ModuleWithProviders, NgModule } from '@angular/core';
import { UpdateModalComponent } from './update.modal';

@NgModule({ imports: [UpdateModalComponent], exports: [UpdateModalComponent] })
export class UpdateModalModule {
  static forRoot(): ModuleWithProviders<UpdateModalModule> {
    return { ngModule: UpdateModalModule };
  }
}
