import { inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { Actions, ofType } from '@ngrx/effects';
import { distinctUntilChanged, filter, merge, skip } from 'rxjs';
import { NetworkService } from '@lumra-app/providers';
import { WS_VERBUNDEN, WS_WIEDER_VERBUNDEN } from 'app/websocket.actions';
import { aufDerSeite } from './auf-der-seite';
import { UngemeldeteBefehle } from './ungemeldete-befehle.service';

/**
 * Loads a screen anew when the hub begins to listen or is back: what changed before was missed. The same goes for what the
 * user has changed and the hub says nothing more of, and for what could not be loaded in a dead zone so short that the
 * hub has outlived it. A screen below another one is left alone, it loads when the user comes back to it. To be called in
 * the page's constructor.
 */
export function ladeNachLuecke(laden: () => void): void {
  const wiederOnline$ = inject(NetworkService).isOnline().pipe(distinctUntilChanged(), skip(1), filter(Boolean));
  const gehoert$ = inject(Actions).pipe(ofType(WS_VERBUNDEN, WS_WIEDER_VERBUNDEN));
  merge(gehoert$, inject(UngemeldeteBefehle).ungemeldet$, wiederOnline$)
    .pipe(filter(aufDerSeite()), takeUntilDestroyed())
    .subscribe(laden);
}
