import { ElementRef, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { Actions, ofType } from '@ngrx/effects';
import { filter, merge } from 'rxjs';
import { WS_VERBUNDEN, WS_WIEDER_VERBUNDEN } from 'app/websocket.actions';
import { UngemeldeteBefehle } from './ungemeldete-befehle.service';

/**
 * Loads a screen anew when the hub begins to listen or is back: what changed before was missed. The same goes for what the
 * user has changed and the hub says nothing of. A screen below another one is left alone, it loads when the user comes back
 * to it. To be called in the page's constructor.
 */
export function ladeNachLuecke(laden: () => void): void {
  const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  merge(inject(Actions).pipe(ofType(WS_VERBUNDEN, WS_WIEDER_VERBUNDEN)), inject(UngemeldeteBefehle).ungemeldet$)
    .pipe(
      filter(() => !element.closest('.ion-page-hidden')),
      takeUntilDestroyed(),
    )
    .subscribe(laden);
}
