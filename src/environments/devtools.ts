import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, EffectsModule } from '@ngrx/effects';
import { Action } from '@ngrx/store';
import { StoreDevtoolsModule } from '@ngrx/store-devtools';
import { filter, tap } from 'rxjs';
import { WEBSOCKET_REFRESH_ACTION } from '@lumra-app/websocket/actions';
import { answeredOperations } from 'vrek/store';
import { DevMenu } from './dev-menu';
import { environment } from './environment';

/** An operation whose handler no module lists sends nothing, and whoever waits for its outcome waits for ever. */
@Injectable()
export class UnansweredOperationEffects {
  readonly unanswered$ = createEffect(
    () =>
      inject(Actions).pipe(
        filter(({ type }) => /^\[\w+Modul\] \w+ laden$/.test(type) && !answeredOperations.has(type)),
        tap(({ type }) => console.error(`No module lists the handler of "${type}": nothing was sent.`)),
      ),
    { dispatch: false },
  );
}

export const devMenu = DevMenu;

/** What helps to develop. Builds for users replace this file by one without it. */
export const devtools = [
  EffectsModule.forFeature(UnansweredOperationEffects),
  StoreDevtoolsModule.instrument({
    name: `LUMRA App ${environment.appTitle}`,
    maxAge: 250,
    logOnly: false,
    connectInZone: false,
    actionSanitizer: (action: Action) =>
      action.type === WEBSOCKET_REFRESH_ACTION ? { ...action, access_token: '' } : action,
  }),
];
