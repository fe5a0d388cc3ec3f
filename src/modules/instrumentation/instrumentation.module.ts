/*
 * Replaces Angular's error handler with one that also reports to telemetry. The reporting service
 * injects its configuration, which this module provides only through forRoot.
 */
import { ErrorHandler, ModuleWithProviders, NgModule } from '@angular/core';
import { InsightsErrorHandler } from './insights';
import { INSTRUMENTATION_CONFIG, InstrumentationConfig } from './instrumentation.config';

@NgModule({ providers: [{ provide: ErrorHandler, useClass: InsightsErrorHandler }] })
export class InstrumentationModule {
  static forRoot(config: InstrumentationConfig): ModuleWithProviders<InstrumentationModule> {
    return { ngModule: InstrumentationModule, providers: [{ provide: INSTRUMENTATION_CONFIG, useValue: config }] };
  }
}
