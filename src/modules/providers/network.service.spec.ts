/*
 * Drives the service through `navigator.connection` and window events, once as a browser and once
 * as a phone. The phone case works without a device because the network plugin's web
 * implementation reads the same sources.
 */
import { Capacitor } from '@capacitor/core';
import { firstValueFrom } from 'rxjs';
import { ConnectionStatus, NetworkService } from './network.service';

/**
 * The property is read-only in browsers, so it is defined anew; `configurable` allows this to be
 * repeated in each test.
 */
function connection(value: object | undefined): void {
  Object.defineProperty(navigator, 'connection', { value, configurable: true });
}

describe('NetworkService', () => {
  afterEach(() => {
    vi.restoreAllMocks();
    connection(undefined);
  });

  it('follows the browser, which may tell nothing about its connection', async () => {
    const service = new NetworkService();
    expect(service.getCurrentNetworkStatus()).toBe(ConnectionStatus.Online);
    expect(service.getNetworkInformations()).toEqual({ downlink: null, effectiveType: null, rtt: null });

    window.dispatchEvent(new Event('offline'));
    expect(service.getCurrentNetworkStatus()).toBe(ConnectionStatus.Offline);
    expect(await firstValueFrom(service.isOnline())).toBe(false);

    // The connection changes before the event, because the service reads it only when the event
    // fires.
    connection({ downlink: 10, effectiveType: '4g', rtt: 50 });
    window.dispatchEvent(new Event('online'));
    expect(await firstValueFrom(service.isOnline())).toBe(true);
    expect(service.getNetworkInformations()).toEqual({ downlink: 10, effectiveType: '4g', rtt: 50 });
  });

  it('follows the phone from the start on', async () => {
    vi.spyOn(Capacitor, 'isNativePlatform').mockReturnValue(true);
    connection({ type: 'wifi' });
    const service = new NetworkService();
    // The phone's first status arrives asynchronously, so the test has to wait for it.
    await expect.poll(() => service.isNetworkFast()).toBe(true);
    expect(service.getCurrentNetworkStatus()).toBe(ConnectionStatus.Online);

    window.dispatchEvent(new Event('offline'));
    expect(service.getCurrentNetworkStatus()).toBe(ConnectionStatus.Offline);
    expect(service.isNetworkFast()).toBe(false);

    // "cellular" gives way to the "4g" of the web view, which makes the connection fast for mobile
    // but not fast outright.
    connection({ type: 'cellular', effectiveType: '4g' });
    window.dispatchEvent(new Event('online'));
    expect(service.isNetworkFast()).toBe(false);
    expect(service.isNetworkMobileFast()).toBe(true);
  });
});
