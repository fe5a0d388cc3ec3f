import { inject, Signal, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { createSelector, Store } from '@ngrx/store';
import { getMandant } from '@lumra-app/mandant/reducer';
import { getAktuelleVeranstaltungZuletztGewaehlt } from './app.state.reducer';

const getOrt = createSelector(
  getMandant,
  getAktuelleVeranstaltungZuletztGewaehlt,
  (mandant, veranstaltung) => `${mandant?.mandant_id}/${veranstaltung?.veranstaltung_id}`,
);

/**
 * What a screen shows of its slice. Each visit begins with an empty slice; what was on the screen stays there until the
 * answer has come. Null means that nothing has been loaded yet. Data of another tenant or event are gone at once.
 *
 * A screen for one record names the record in its selector: the slice may still hold the one opened before.
 */
export function selectKept<T>(selector: (state: object) => T | null | undefined): Signal<T | null> {
  const kept = signal<T | null>(null);
  let gezeigterOrt: string | undefined;
  inject(Store)
    .select(createSelector(selector, getOrt, (value, ort) => ({ value, ort })))
    .pipe(takeUntilDestroyed())
    .subscribe(({ value, ort }) => {
      if (value != null || ort !== gezeigterOrt) {
        kept.set(value ?? null);
      }
      gezeigterOrt = ort;
    });
  return kept;
}
