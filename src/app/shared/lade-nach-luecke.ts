import { ElementRef, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { Actions, ofType } from '@ngrx/effects';
import { filter } from 'rxjs';
import { WS_VERBUNDEN, WS_WIEDER_VERBUNDEN } from 'app/websocket.actions';

/**
 * Loads a screen anew when the hub begins to listen or is back: what changed before was missed. A screen below another
 * one is left alone, it loads when the user comes back to it. To be called in the page's constructor.
 */
export function ladeNachLuecke(laden: () => void): void {
  const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  inject(Actions)
    .pipe(
      ofType(WS_VERBUNDEN, WS_WIEDER_VERBUNDEN),
      filter(() => !element.closest('.ion-page-hidden')),
      takeUntilDestroyed(),
    )
    .subscribe(laden);
}
