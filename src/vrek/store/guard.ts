import type { EffectsErrorHandler } from '@ngrx/effects';
import { type Action, type ActionReducer, type ActionReducerFactory, combineReducers } from '@ngrx/store';
import { of, retry, timer } from 'rxjs';
import { failureOf, operationOf } from './outcome';

/**
 * Combines the slices so that each stands for itself. One that cannot take an action stays as it was, and all others go
 * on. If the action was an answer, the slice hears that the question has failed: its screen says so.
 */
export const guardedReducers: ActionReducerFactory<unknown> = (reducers, initialState) => {
  const slices: Record<string, ActionReducer<unknown>> = { ...reducers };
  for (const name of Object.keys(slices)) {
    slices[name] = guarded(slices[name]);
  }
  return combineReducers(slices, initialState as object) as ActionReducer<unknown>;
};

function guarded<S>(reducer: ActionReducer<S>): ActionReducer<S> {
  return (state, action) => {
    try {
      return reducer(state, action);
    } catch (payload) {
      reportError(payload);
      const operation = operationOf(action);
      return operation?.state === 'succeeded' && !operation.isCommand
        ? guarded(reducer)(state, { ...action, type: failureOf(operation.request), payload } as Action)
        : state!;
    }
  };
}

/** A handler never ends. One that fails each time anew takes its time, so that the rest can work. */
export const goOnAfterErrors: EffectsErrorHandler = (handler$, errorHandler) =>
  handler$.pipe(
    retry({
      resetOnSuccess: true,
      delay: (error, count) => {
        errorHandler.handleError(error);
        return count % 10 ? of(null) : timer(1000);
      },
    }),
  );
