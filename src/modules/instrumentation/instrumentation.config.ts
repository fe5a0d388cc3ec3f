/*
 * Declares the telemetry settings and their injection token; only appId is required.
 */
import { InjectionToken } from '@angular/core';

export interface InstrumentationConfig {
  applicationInsightsConnectionString?: string;
  appId: string;
  appVersion?: string;
}

export const INSTRUMENTATION_CONFIG = new InjectionToken<InstrumentationConfig>('instrumentation.config');
