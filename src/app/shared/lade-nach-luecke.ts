import { inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { Actions, ofType } from '@ngrx/effects';
import { delay, distinctUntilChanged, filter, merge, skip } from 'rxjs';
import { NetworkService } from '@lumra-app/providers';
import { userCommandOf } from 'app/user-command';
import { WS_VERBUNDEN, WS_WIEDER_VERBUNDEN } from 'app/websocket.actions';
import { aufDerSeite } from './auf-der-seite';
import { ZEIGEFRIST } from './zeigefrist';

/**
 * Loads a screen anew when the hub begins to listen or is back: what changed before was missed. The same goes for what the
 * user has changed, once the server has to show it: the hub may have told of it too soon, or not at all. And for what could
 * not be loaded in a dead zone so short that the hub has outlived it. A screen below another one is left alone, it loads
 * when the user comes back to it. To be called in the page's constructor.
 */
export function ladeNachLuecke(laden: () => void): void {
  const actions$ = inject(Actions);
  const geaendert$ = actions$.pipe(
    filter((action) => (userCommandOf(action)?.state ?? 'requested') !== 'requested'),
    delay(ZEIGEFRIST),
  );
  const wiederOnline$ = inject(NetworkService).isOnline().pipe(distinctUntilChanged(), skip(1), filter(Boolean));
  merge(actions$.pipe(ofType(WS_VERBUNDEN, WS_WIEDER_VERBUNDEN)), geaendert$, wiederOnline$)
    .pipe(filter(aufDerSeite()), takeUntilDestroyed())
    .subscribe(laden);
}
