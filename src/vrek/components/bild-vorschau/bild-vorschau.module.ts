/*
 * Lets NgModule-based code use the standalone picture preview by importing and re-exporting it.
 */
import { ModuleWithProviders, NgModule } from '@angular/core';
import { BildVorschauComponent } from './bild-vorschau.component';

@NgModule({ imports: [BildVorschauComponent], exports: [BildVorschauComponent] })
export class BildVorschauModule {
  /**
   * Adds no providers.
   */
  static forRoot(): ModuleWithProviders<BildVorschauModule> {
    return { ngModule: BildVorschauModule };
  }
}
