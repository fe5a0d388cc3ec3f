import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { concatLatestFrom } from '@ngrx/operators';
import { filter, map } from 'rxjs';
import * as op from '@lumra-app/clients/api';
import { MANDANT_SETZEN } from './actions';
import { getMandant } from './reducer';

@Injectable()
export class MandantEffects {
  private readonly actions$ = inject(Actions);
  private readonly store = inject(Store);

  readonly mandantSetzenAction$ = createEffect(() =>
    this.actions$.pipe(
      ofType(MANDANT_SETZEN),
      concatLatestFrom(() => this.store.select(getMandant)),
      map(([, mandant]) => mandant),
      filter((mandant) => mandant !== null),
      map((mandant) => new op.GetMandantClientConfigAction(mandant.mandant_id)),
    ),
  );
}
