import { inject, Injectable } from '@angular/core';
import { Actions, createEffect } from '@ngrx/effects';
import { Action } from '@ngrx/store';
import { tap } from 'rxjs';
import { WS_READ_MODEL_UPDATED, WsReadModelUpdatedAction } from 'app/websocket.actions';
import { Eintraege } from './eintraege.service';

/** Whatever the server shows of a new record proves that it has arrived, also after a lost answer. */
@Injectable()
export class EintraegeEffects {
  private readonly eintraege = inject(Eintraege);

  readonly gesehen$ = createEffect(
    () =>
      inject(Actions).pipe(
        tap((action: Action & { payload?: unknown }) => {
          if (action.type === WS_READ_MODEL_UPDATED) {
            this.eintraege.gesehen((action as WsReadModelUpdatedAction).message.entity);
          } else if (/\] Get\w+ laden erfolgreich$/.test(action.type)) {
            this.eintraege.gesehen(action.payload);
          }
        }),
      ),
    { dispatch: false },
  );
}
