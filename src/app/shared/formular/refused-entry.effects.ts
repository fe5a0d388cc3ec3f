import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { filter, tap } from 'rxjs';
import { getBenutzer } from 'app/operativ/app-state/app.state.reducer';
import { WS_COMMAND_FAILED, WsCommandFailedAction } from 'app/websocket.actions';
import { holeEntwuerfeZurueck } from './entwurf';

/** A command that the server took can be refused a moment later, when its form has already thanked the user. */
@Injectable()
export class RefusedEntryEffects {
  private readonly benutzer = inject(Store).selectSignal(getBenutzer);

  readonly refused$ = createEffect(
    () =>
      inject(Actions).pipe(
        ofType<WsCommandFailedAction>(WS_COMMAND_FAILED),
        filter(({ message }) => !!message.user_id && message.user_id === this.benutzer()?.benutzer_id),
        tap(() => holeEntwuerfeZurueck()),
      ),
    { dispatch: false },
  );
}
