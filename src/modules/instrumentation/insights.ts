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
    // The way back from the sign-in carries its code in the address.
    for (const address of ['uri', 'refUri']) {
      if (typeof item.baseData?.[address] === 'string') {
        item.baseData[address] = item.baseData[address].split('?')[0];
      }
    }
    // A server that cannot read a visitor's certificate may say so by quoting it.
    if (String(item.baseData?.['name']).includes('/certvalidation')) {
      delete item.baseData?.['properties']?.responseText;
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
