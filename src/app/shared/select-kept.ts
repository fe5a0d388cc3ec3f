import { inject, linkedSignal, Signal } from '@angular/core';
import { Store } from '@ngrx/store';
import { getMandant } from '@lumra-app/mandant/reducer';
import { getAktuelleVeranstaltungZuletztGewaehlt } from 'app/operativ/app-state/app.state.reducer';

/**
 * What a screen shows of its slice. Each visit begins with an empty slice; what was on the screen stays there until the
 * answer has come. Null means that nothing has been loaded yet. Data of another tenant or event are gone at once.
 */
export function selectKept<T>(selector: (state: object) => T | null | undefined): Signal<T | null> {
  const store = inject(Store);
  const value = store.selectSignal(selector);
  const mandant = store.selectSignal(getMandant);
  const veranstaltung = store.selectSignal(getAktuelleVeranstaltungZuletztGewaehlt);
  return linkedSignal<{ value: T | null; place: string }, T | null>({
    source: () => ({
      value: value() ?? null,
      place: `${mandant()?.mandant_id}/${veranstaltung()?.veranstaltung_id}`,
    }),
    computation: (now, before) => now.value ?? (before?.source.place === now.place ? before.value : null),
  });
}
