/**
 * Defines the actions that steer the websocket; the effects select them by these type strings,
 * which must therefore stay distinct.
 */
export const WEBSOCKET_STOP_ACTION = '[WebSocketModule] Websocket stoppen';
export const WEBSOCKET_REFRESH_ACTION = '[WebSocketModule] Refreshen - alles neu setzen';

export class WebsocketStopAction {
  readonly type = WEBSOCKET_STOP_ACTION;
}

export class WebsocketRefreshAction {
  readonly type = WEBSOCKET_REFRESH_ACTION;
  constructor(
    readonly mandant_id: string,
    readonly access_token: string | null,
  ) {}
}
