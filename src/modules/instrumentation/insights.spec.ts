/*
 * Checks what is cut from a telemetry item before it is sent. The client library is mocked; once
 * the service has started it, the test calls the registered initializer by hand on a sample item.
 */
import { TestBed } from '@angular/core/testing';
import type { ITelemetryItem } from '@microsoft/applicationinsights-web';
import { Insights } from './insights';
import { INSTRUMENTATION_CONFIG } from './instrumentation.config';

const client = { addTelemetryInitializer: vi.fn(), loadAppInsights: vi.fn(), trackPageView: vi.fn() };
vi.mock('@microsoft/applicationinsights-web', () => ({
  ApplicationInsights: class {
    /**
     * A constructor that returns an object makes new yield that object, so the service and the
     * test share these spies.
     */
    constructor() {
      return client;
    }
  },
  DistributedTracingModes: {},
}));

it('sends neither the code of a sign-in nor what the server answers to a refused request', async () => {
  vi.useFakeTimers();
  const useValue = { applicationInsightsConnectionString: 'x', appId: 'mobile-client', appVersion: '1.2.3' };
  TestBed.configureTestingModule({ providers: [{ provide: INSTRUMENTATION_CONFIG, useValue }] });
  TestBed.inject(Insights);
  await vi.advanceTimersByTimeAsync(3000);
  // Polling needs real timers again, and start still has to await its dynamic import after the
  // three seconds.
  vi.useRealTimers();
  await expect.poll(() => client.addTelemetryInitializer.mock.calls).toHaveLength(1);
  const [[complete]] = client.addTelemetryInitializer.mock.calls;

  const page = 'https://app.test/login';
  const address = `${page}?code=1&state=2`;
  const item: ITelemetryItem = {
    name: 'x',
    baseData: { uri: address, refUri: address, properties: { responseText: 'Bad Request - "Rauch" ist kein Ort' } },
    data: { PageUrl: address, errorSrc: `window.onerror@${address}:3:13`, lineNumber: 3 },
  };
  complete(item);

  // The initializer edits the item in place. The position :3:13 goes too, because the cut runs
  // from the question mark to the next whitespace.
  expect(item).toEqual({
    name: 'x',
    tags: expect.objectContaining({ 'ai.cloud.role': 'mobile-client', 'ai.application.ver': '1.2.3' }),
    baseData: { uri: page, refUri: page, properties: { responseText: 'Bad Request' } },
    data: { PageUrl: page, errorSrc: `window.onerror@${page}`, lineNumber: 3 },
  });
});
