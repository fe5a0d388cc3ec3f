import { Action } from '@ngrx/store';
import { StoreDevtoolsModule } from '@ngrx/store-devtools';
import { WEBSOCKET_REFRESH_ACTION } from '@lumra-app/websocket/actions';
import { environment } from './environment';

/** The store inspection tool. Builds for users replace this file by one without it. */
export const devtools = [
  StoreDevtoolsModule.instrument({
    name: `LUMRA App ${environment.appTitle}`,
    maxAge: 250,
    logOnly: false,
    connectInZone: false,
    actionSanitizer: (action: Action) =>
      action.type === WEBSOCKET_REFRESH_ACTION ? { ...action, access_token: '' } : action,
  }),
];
