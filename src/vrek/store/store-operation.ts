import { inject, Injector, type ProviderToken } from '@angular/core';
import { Actions, ofType } from '@ngrx/effects';
import type { Action } from '@ngrx/store';
import { catchError, defer, map, mergeMap, type Observable, of, tap } from 'rxjs';
import { OpenQuestions } from './open-questions';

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

/**
 * Answers every request action of one type with its success or its failure action. Commands run side by side; a question
 * is asked once for all who want to know the same. Each action catches its own error: an error that reached the handler
 * would end all requests under way with it.
 */
export function storeOperation<A extends Action, S, T>(
  type: A['type'],
  service: ProviderToken<S>,
  describe: (action: A) => ServiceCall<S, T>,
): Observable<Action> {
  const injector = inject(Injector);
  const [, module, verb] = /^\[(\w+)\] (Get|Post)/.exec(type) ?? [];
  const questions = inject(OpenQuestions);

  answeredOperations.add(type);
  return inject(Actions).pipe(
    ofType(type),
    mergeMap((action) => {
      const { request, success, failure } = describe(action as A);
      const send = () => request(injector.get(service));
      const answer$ =
        verb === 'Get'
          ? questions.ask(action, module, send)
          : defer(send).pipe(tap(() => questions.commandTaken(module)));
      return answer$.pipe(
        map(success),
        catchError((error: RequestError) => of(failure(error))),
      );
    }),
  );
}
