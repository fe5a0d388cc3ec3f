/*
 * Gives NgModule-based code access to the standalone countdown timer through one import.
 */
import { ModuleWithProviders, NgModule } from '@angular/core';
import { CountdownTimerComponent } from './countdown-timer/countdown-timer.component';

@NgModule({ imports: [CountdownTimerComponent], exports: [CountdownTimerComponent] })
export class ComponentsModule {
  /**
   * Adds no providers to the plain module.
   */
  static forRoot(): ModuleWithProviders<ComponentsModule> {
    return { ngModule: ComponentsModule };
  }
}
