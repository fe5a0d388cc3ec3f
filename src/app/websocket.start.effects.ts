/*
 * Tells the store of the hub's first connection: each value of firstConnected$ becomes a
 * WsVerbundenAction, whatever the value holds.
 */
import { inject, Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { map } from 'rxjs';
import { WebsocketService } from '@lumra-app/websocket';
import * as ws from './websocket.actions';

@Injectable()
export class WebsocketStartEffects {
  readonly verbunden$ = createEffect(() =>
    inject(WebsocketService).firstConnected$.pipe(map(() => new ws.WsVerbundenAction())),
  );
}
