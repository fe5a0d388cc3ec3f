import { effect, type Signal, signal } from '@angular/core';

/**
 * How many parts of a long list are drawn: a few at once, then as many more each time, until all are there. The first rows
 * show at once, and the screen answers while the rest is drawn.
 */
export function nachUndNach(schritt: number, anzahl: () => number): Signal<number> {
  const gezeichnet = signal(schritt);
  effect((onCleanup) => {
    if (gezeichnet() < anzahl()) {
      const timer = setTimeout(() => gezeichnet.update((bisher) => bisher + schritt));
      onCleanup(() => clearTimeout(timer));
    }
  });
  return gezeichnet.asReadonly();
}
