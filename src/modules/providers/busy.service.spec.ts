/*
 * Follows one piece of work past the service's patience, until the user taps the indicator away
 * and the work ends by the signal.
 */
import { TestBed } from '@angular/core/testing';
import { provideIonicAngular } from '@ionic/angular/provide';
import { BusyService } from './busy.service';

describe('BusyService', () => {
  afterEach(() => vi.useRealTimers());

  it('lets the user go on after a while, and the work too', async () => {
    document.body.innerHTML = '<ion-app></ion-app>';
    TestBed.configureTestingModule({ providers: [provideIonicAngular()] });
    // The fake clock also moves with real time, so waits inside the overlay do not hang.
    vi.useFakeTimers({ shouldAdvanceTime: true });
    // Settles on abort alone, so the result below proves that the signal arrived.
    const work = vi.fn((letGo: AbortSignal) => new Promise<string>((done) => (letGo.onabort = () => done('später'))));
    const result = TestBed.inject(BusyService).during({ message: 'Lädt...' }, work);
    await expect.poll(() => work).toHaveBeenCalled();

    const indicator = document.querySelector('ion-loading')!;
    expect(indicator.backdropDismiss).toBe(false);
    await vi.advanceTimersByTimeAsync(10_000);
    expect(indicator.backdropDismiss).toBe(true);
    expect(indicator.message).toMatch(/^Lädt\. Das/);
    await indicator.dismiss(undefined, 'backdrop');
    expect(await result).toBe('später');
  });
});
