import { inject, Injector, type ProviderToken } from '@angular/core';
import { Actions, ofType } from '@ngrx/effects';
import type { Action } from '@ngrx/store';
import { catchError, defer, map, mergeMap, type Observable, of, tap } from 'rxjs';

/** What a failed request leaves: the HTTP client's error, or the refusal of a call without its id. */
export interface RequestError {
  readonly message: string;
  readonly status?: number;
  readonly error?: unknown;
}

/** One call of a REST service, and the actions that tell its outcome. */
interface ServiceCall<S, T> {
  request: (service: S) => Observable<T>;
  success: (payload: T) => Action;
  failure: (error: RequestError) => Action;
}

/** The types of request actions that somebody answers. */
export const answeredOperations = new Set<string>();

/** How many commands of the user each backend module has taken. */
const taken = new Map<string, number>();

/**
 * Answers every request action of one type with its success or its failure action. The requests run side by side.
 * Each one catches its own error: an error that reached the handler would end all requests under way with it.
 *
 * A query that was asked before the user's own command was taken may still answer with the old state, and would undo on
 * screen what the user has just done: it is asked again.
 */
export function storeOperation<A extends Action, S, T>(
  type: A['type'],
  service: ProviderToken<S>,
  describe: (action: A) => ServiceCall<S, T>,
): Observable<Action> {
  const injector = inject(Injector);
  const [, module, verb] = /^\[(\w+)\] (Get|Post)/.exec(type) ?? [];
  const ask = (request: ServiceCall<S, T>['request']): Observable<T> =>
    defer(() => {
      const before = taken.get(module);
      return request(injector.get(service)).pipe(
        mergeMap((answer) => (verb === 'Get' && taken.get(module) !== before ? ask(request) : of(answer))),
        tap(() => verb === 'Post' && taken.set(module, (taken.get(module) ?? 0) + 1)),
      );
    });

  answeredOperations.add(type);
  return inject(Actions).pipe(
    ofType(type),
    mergeMap((action) => {
      const { request, success, failure } = describe(action as A);
      return ask(request).pipe(
        map(success),
        catchError((error: RequestError) => of(failure(error))),
      );
    }),
  );
}
