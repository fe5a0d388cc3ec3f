/*
 * Requests all rights anew when the socket reports a change to them, and after a reconnect, since
 * a change during the gap would have gone unnoticed.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { map } from 'rxjs';
import { WS_BENUTZER_ZUGRIFF_UPDATED, WS_WIEDER_VERBUNDEN } from '../websocket.actions';
import * as ui from './navi.actions';

@Injectable()
export class NaviWsEffects {
  private readonly actions$ = inject(Actions);

  readonly wsUpdateListen$ = createEffect(() =>
    this.actions$.pipe(
      ofType(WS_BENUTZER_ZUGRIFF_UPDATED, WS_WIEDER_VERBUNDEN),
      map(() => new ui.NaviBenutzerZugriffeLadenAction()),
    ),
  );
}
