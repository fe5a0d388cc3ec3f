import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { map } from 'rxjs';
import { GetBereichDetailAction, PostBereichTriggerAusloesenAction } from 'store-operations/displaysteuerung';
import {
  PAGE_STATE_RESET,
  PageStateResetAction,
  TRIGGER_AUSLOESEN,
  TriggerAusloesenAction,
} from './displaysteuerung-triggerauswahl.actions.ui';

@Injectable()
export class DisplaysteuerungTriggerauswahlEffectsUi {
  private readonly actions$ = inject(Actions);

  readonly pageStateReset$ = createEffect(() =>
    this.actions$.pipe(
      ofType<PageStateResetAction>(PAGE_STATE_RESET),
      map(({ payload }) => new GetBereichDetailAction(payload)),
    ),
  );

  readonly triggerAusloesen$ = createEffect(() =>
    this.actions$.pipe(
      ofType<TriggerAusloesenAction>(TRIGGER_AUSLOESEN),
      map(
        ({ payload: { trigger_id, bereich_id } }) =>
          new PostBereichTriggerAusloesenAction({
            trigger_id,
            bereich_id,
            zeitpunkt_utc: new Date().toISOString(),
          }),
      ),
    ),
  );
}
