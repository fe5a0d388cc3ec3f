import { inject, Injectable } from '@angular/core';
import { NavigationStart, Router } from '@angular/router';
import { Actions } from '@ngrx/effects';
import { operationOf } from 'vrek/store';

/** A finger comes down this soon again within one double tap, and this close to the same place. */
const MILLISECONDS = 500;
const PIXELS = 30;

/**
 * A double tap is one tap to its user. When the first half has sent a command or changed the screen, the second would
 * send it again or press whatever came up in the same place: it is dropped. Whoever types after the first, or hears that
 * its command has failed, means the second.
 */
@Injectable({ providedIn: 'root' })
export class DoubleTapGuard {
  private readonly actions$ = inject(Actions);
  private readonly router = inject(Router);

  /** The last tap that was not dropped, and whether it had an effect. */
  private last: PointerEvent | null = null;
  private hadEffect = false;
  private isDropped = false;

  listen(): void {
    this.router.events.subscribe((event) => (this.hadEffect ||= event instanceof NavigationStart));
    this.actions$.subscribe((action) => {
      const { isCommand, state } = operationOf(action) ?? {};
      if (isCommand && state === 'requested') {
        this.hadEffect = true;
      } else if (isCommand && state === 'failed') {
        this.last = null;
      }
    });
    const options = { capture: true };
    window.addEventListener('input', () => (this.last = null), options);
    window.addEventListener('pointerdown', (event) => this.onPointerDown(event), options);
    // A click without a finger comes from the keyboard or a screen reader.
    window.addEventListener('click', (event) => this.isDropped && event.detail && stop(event), options);
  }

  private onPointerDown(event: PointerEvent): void {
    const { last } = this;
    this.isDropped =
      !!last &&
      event.timeStamp - last.timeStamp < MILLISECONDS &&
      Math.hypot(event.clientX - last.clientX, event.clientY - last.clientY) < PIXELS &&
      (this.hadEffect || document.elementFromPoint(last.clientX, last.clientY) !== last.target);
    if (this.isDropped) {
      stop(event);
    } else {
      this.last = event;
      this.hadEffect = false;
    }
  }
}

function stop(event: Event): void {
  event.preventDefault();
  event.stopImmediatePropagation();
}
