import { ErrorHandler, inject, Injectable } from '@angular/core';
import type { ApplicationInsights, ITelemetryItem } from '@microsoft/applicationinsights-web';
import { INSTRUMENTATION_CONFIG } from './instrumentation.config';

/** Reports use, HTTP calls and errors of the app; without a connection string nothing leaves the device. */
@Injectable({ providedIn: 'root' })
export class Insights {
  private readonly config = inject(INSTRUMENTATION_CONFIG);
  private readonly client = this.config.applicationInsightsConnectionString ? this.start() : null;

  trackException(exception: Error): void {
    void this.client?.then((client) => client?.trackException({ exception }));
  }

  /** The client is large: it comes once the first screen stands. */
  private async start(): Promise<ApplicationInsights | null> {
    await new Promise((resolve) => setTimeout(resolve, 3000));
    try {
      const { ApplicationInsights, DistributedTracingModes } = await import('@microsoft/applicationinsights-web');
      const client = new ApplicationInsights({
        config: {
          connectionString: this.config.applicationInsightsConnectionString,
          appId: this.config.appId,
          distributedTracingMode: DistributedTracingModes.AI_AND_W3C,
          enableAutoRouteTracking: true,
          autoTrackPageVisitTime: true,
          enableRequestHeaderTracking: true,
          enableResponseHeaderTracking: true,
          enableAjaxErrorStatusText: true,
          enableAjaxPerfTracking: true,
          enableUnhandledPromiseRejectionTracking: true,
        },
      });
      client.addTelemetryInitializer((item) => this.complete(item));
      client.loadAppInsights();
      client.trackPageView();
      return client;
    } catch (error) {
      console.error('Telemetry could not be started', error);
      return null;
    }
  }

  private complete(item: ITelemetryItem): void {
    item.tags ??= [];
    item.tags['ai.cloud.role'] = this.config.appId;
    item.tags['ai.application.ver'] = this.config.appVersion;
    // The way back from the sign-in carries its code in the address, and the client names that in many places.
    for (const part of [item.baseData, item.data]) {
      for (const [name, value] of Object.entries(part ?? {})) {
        if (typeof value === 'string') {
          part![name] = value.replace(/\?\S*/g, '');
        }
      }
    }
    // Behind the status text stands the server's answer, which may quote what the user has entered.
    const properties = item.baseData?.['properties'];
    if (properties?.responseText) {
      properties.responseText = properties.responseText.split(' - ')[0];
    }
  }
}

@Injectable()
export class InsightsErrorHandler implements ErrorHandler {
  private readonly insights = inject(Insights);
  private readonly consoleHandler = new ErrorHandler();

  handleError(error: unknown): void {
    // A failed request is no Error, and telemetry would take the server's answer for one.
    const { message = String(error) } = (error ?? {}) as Partial<Error>;
    this.insights.trackException(error instanceof Error ? error : new Error(message));
    this.consoleHandler.handleError(error);
  }
}
