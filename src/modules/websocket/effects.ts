/*
 * Turns store actions into calls of the WebsocketService. No effect dispatches an action in
 * return, hence dispatch: false, without which the incoming action would be sent out again
 * endlessly.
 */
import { Injectable, inject } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { tap } from 'rxjs';
import { APP_RESET_ACTION } from '@lumra-app/appstart/actions';
import { WEBSOCKET_REFRESH_ACTION, WEBSOCKET_STOP_ACTION, WebsocketRefreshAction } from './actions';
import { WebsocketService } from './websocket.service';

@Injectable()
export class WebsocketEffects {
  private readonly actions$ = inject(Actions);
  private readonly websocket = inject(WebsocketService);

  /**
   * Passes on the tenant alone; the service fetches its token from AuthService for each
   * connection.
   */
  readonly refresh$ = createEffect(
    () => {
      return this.actions$.pipe(
        ofType<WebsocketRefreshAction>(WEBSOCKET_REFRESH_ACTION),
        tap(({ mandant_id }) => void this.websocket.refresh(mandant_id)),
      );
    },
    { dispatch: false },
  );

  readonly stop$ = createEffect(
    () => {
      return this.actions$.pipe(
        ofType(WEBSOCKET_STOP_ACTION, APP_RESET_ACTION),
        tap(() => void this.websocket.stop()),
      );
    },
    { dispatch: false },
  );

  /**
   * A plain stop keeps the tenant, so its next start counts as a gap; a reset must drop it too.
   */
  readonly reset$ = createEffect(
    () => {
      return this.actions$.pipe(
        ofType(APP_RESET_ACTION),
        tap(() => this.websocket.forget()),
      );
    },
    { dispatch: false },
  );
}
