/*
 * Reacts to the current tenant in two ways: setting one requests its client configuration, and an
 * app reset or a different tenant id drops the open questions. The second effect compares ids, so
 * setting the same tenant again keeps the questions.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { concatLatestFrom } from '@ngrx/operators';
import { distinctUntilChanged, filter, map, merge, tap } from 'rxjs';
import { APP_RESET_ACTION } from '@lumra-app/appstart/actions';
import * as op from '@lumra-app/clients/api';
import { OpenQuestions } from 'vrek/store';
import { MANDANT_SETZEN } from './actions';
import { getMandant } from './reducer';

@Injectable()
export class MandantEffects {
  private readonly actions$ = inject(Actions);
  private readonly store = inject(Store);
  private readonly questions = inject(OpenQuestions);

  /**
   * NgRx runs reducers before effects, so the store already reflects the action when the tenant is
   * read from it. A null tenant stops at the filter; the same tenant set twice requests its
   * configuration twice.
   */
  readonly mandantSetzenAction$ = createEffect(() =>
    this.actions$.pipe(
      ofType(MANDANT_SETZEN),
      concatLatestFrom(() => this.store.select(getMandant)),
      map(([, mandant]) => mandant),
      filter((mandant) => mandant !== null),
      map(() => new op.GetMandantClientConfigAction()),
    ),
  );

  /** Whoever signs in next, or the next tenant, must not hear what was asked before. */
  readonly fragenVerwerfen$ = createEffect(
    () =>
      merge(
        this.actions$.pipe(ofType(APP_RESET_ACTION)),
        this.store.select(getMandant).pipe(distinctUntilChanged((a, b) => a?.mandant_id === b?.mandant_id)),
      ).pipe(tap(() => this.questions.drop())),
    { dispatch: false },
  );
}
