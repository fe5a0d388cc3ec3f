/*
 * Runs a store with two slices and one effect behind the guards, and feeds it malformed and good
 * answers in turn. A malformed one makes both the strict reducer and the effect throw. Both errors
 * end in the same mock, the reducer's through the global `reportError`, the effect's through
 * Angular's `ErrorHandler`.
 */
import { ErrorHandler, inject } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Actions, createEffect, EFFECTS_ERROR_HANDLER, EffectsModule, ofType } from '@ngrx/effects';
import { type Action, Store, StoreModule } from '@ngrx/store';
import { tap } from 'rxjs';
import { goOnAfterErrors, guardedReducers } from './guard';

/**
 * Both types have the form that `operationOf` and `failureOf` work with; otherwise the strict
 * slice would just keep its state after an error.
 */
const ANSWER = '[XModul] GetListe laden erfolgreich';
const FAILURE = '[XModul] GetListe Ladefehler';

const strict = (state = 'leer', { type, payload }: Action & { payload?: string[] }) =>
  type === ANSWER ? payload!.join() : type === FAILURE ? 'fehler' : state;
const counting = (count = 0) => count + 1;

describe('guard around the store', () => {
  const reported = vi.fn();
  const handled = vi.fn();

  beforeEach(() => {
    vi.clearAllMocks();
    vi.stubGlobal('reportError', reported);
    const handler = () =>
      createEffect(
        (actions$ = inject(Actions)) =>
          actions$.pipe(
            ofType(ANSWER),
            tap(({ payload }: Action & { payload?: string[] }) => handled(payload!.join())),
          ),
        { dispatch: false, functional: true },
      );
    TestBed.configureTestingModule({
      imports: [
        StoreModule.forRoot({}, { reducerFactory: guardedReducers }),
        StoreModule.forFeature('strict', strict),
        StoreModule.forFeature('counting', counting),
        EffectsModule.forRoot({ handler: handler() }),
      ],
      providers: [
        { provide: EFFECTS_ERROR_HANDLER, useValue: goOnAfterErrors },
        { provide: ErrorHandler, useValue: { handleError: reported } },
      ],
    });
  });
  afterEach(() => vi.unstubAllGlobals());

  it('lets one slice fail its load while everything else goes on, however often that happens', () => {
    const store = TestBed.inject(Store);
    const state = store.selectSignal((all) => all as unknown as { strict: string; counting: number });
    // The store's own setup actions have been counted by now, so the test measures from here.
    const before = state().counting;

    // Each good answer resets the count of retries. Without that the tenth failure would wait a
    // second, and the effect would miss the good answer right after it.
    for (let i = 0; i < 12; i++) {
      store.dispatch({ type: ANSWER, payload: { message: 'Wartung' } } as Action);
      expect(state().strict).toBe('fehler');
      store.dispatch({ type: ANSWER, payload: ['a', 'b'] } as Action);
      expect(state().strict).toBe('a,b');
    }
    expect(state().counting).toBe(before + 24);
    expect(handled).toHaveBeenCalledTimes(12);
    // Twelve malformed answers, each reported once by the reducer's guard and once by the
    // effect's.
    expect(reported).toHaveBeenCalledTimes(24);
  });
});
