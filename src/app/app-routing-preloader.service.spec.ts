/*
 * Runs the reload path of the preloader service on fake timers: while something occupies the user,
 * `reloadFor` keeps asking the host without reloading, and once that ends, the next try reloads.
 * Each table row returns the function that ends its own state, so one test body serves them all.
 * The service must exist before the state begins, because a plain Subject replays nothing.
 */
import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { Actions } from '@ngrx/effects';
import { Subject } from 'rxjs';
import { WindowRefService } from '@lumra-app/providers';
import { AppRoutingPreloaderService } from './app-routing-preloader.service';

describe('AppRoutingPreloaderService', () => {
  const actions$ = new Subject<{ type: string }>();
  const reload = vi.fn();

  beforeEach(() => {
    vi.useFakeTimers();
    vi.stubGlobal(
      'fetch',
      vi.fn(async () => new Response()),
    );
    // `isBusy` counts a document without focus as busy, so in an unfocused test window no reload
    // would ever come.
    vi.spyOn(document, 'hasFocus').mockReturnValue(true);
    TestBed.configureTestingModule({
      providers: [
        provideRouter([]),
        { provide: Actions, useValue: actions$ },
        { provide: WindowRefService, useValue: { nativeWindow: { location: { reload } } } },
      ],
    });
  });
  afterEach(() => {
    vi.useRealTimers();
    vi.unstubAllGlobals();
    vi.restoreAllMocks();
    // `reload` is shared by the cases, so its calls are cleared before `toHaveBeenCalledOnce`
    // counts again.
    reload.mockClear();
    document.body.innerHTML = '';
  });

  it.each([
    [
      'a command is under way',
      () => {
        actions$.next({ type: '[XModul] PostMeldung laden' });
        return () => actions$.next({ type: '[XModul] PostMeldung laden erfolgreich' });
      },
    ],
    [
      'the user types',
      () => {
        document.body.innerHTML = '<input />';
        const input = document.querySelector('input')!;
        input.focus();
        return () => input.blur();
      },
    ],
    [
      'a dialog is open',
      () => {
        document.body.innerHTML = '<ion-app><ion-modal></ion-modal></ion-app>';
        return () => document.querySelector('ion-modal')!.remove();
      },
    ],
  ])('does not load the page anew while %s', async (_, begin) => {
    const service = TestBed.inject(AppRoutingPreloaderService);
    const end = begin();
    service.reloadFor('/tickets')!.subscribe();
    await vi.advanceTimersByTimeAsync(60_000);
    expect(reload).not.toHaveBeenCalled();

    end();
    // Tries come every 3000 ms and the last refused one was at 60000, so this step reaches the one
    // at 63000.
    await vi.advanceTimersByTimeAsync(3000);
    expect(reload).toHaveBeenCalledOnce();
    expect(service.takePageAfterReload()).toBe('/tickets');
    expect(service.reloadFor('/tickets'), 'a second time').toBeNull();
  });
});
