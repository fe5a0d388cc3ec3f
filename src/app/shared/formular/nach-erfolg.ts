import { inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { Actions, ofType } from '@ngrx/effects';
import { Action } from '@ngrx/store';

/**
 * Runs when the server has taken a command, also one that was still under way when the user came back to its form. To be
 * called in the page's constructor.
 */
export function nachErfolg<A extends Action>(type: A['type'], leeren: (action: A) => void): void {
  inject(Actions).pipe(ofType<A>(type), takeUntilDestroyed()).subscribe(leeren);
}
