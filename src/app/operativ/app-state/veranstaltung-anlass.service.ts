import { inject, Injectable } from '@angular/core';
import { Actions, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { filter, map, Observable } from 'rxjs';
import { ofShownRecord } from 'app/shared/read-model';
import { AKTUELLE_VERANSTALTUNG_SETZEN, AktuelleVeranstaltungSetzenAction } from './actions/veranstaltung.actions';
import { getAktuelleVeranstaltung } from './app.state.reducer';

/** The occasions at which a screen loads data of the chosen event. Each gives the event's id. */
@Injectable({ providedIn: 'root' })
export class VeranstaltungAnlass {
  private readonly actions$ = inject(Actions);
  private readonly veranstaltung = inject(Store).selectSignal(getAktuelleVeranstaltung);

  /** Another event has been chosen, or the same one again. */
  readonly gewaehlt$: Observable<string> = this.actions$.pipe(
    ofType<AktuelleVeranstaltungSetzenAction>(AKTUELLE_VERANSTALTUNG_SETZEN),
    map(({ payload }) => payload?.veranstaltung_id),
    filter((id): id is string => !!id),
  );

  /** An action of these types while there is a chosen event. */
  aktion(...types: string[]): Observable<string> {
    return this.actions$.pipe(
      ofType(...types),
      map(() => this.veranstaltung()?.veranstaltung_id),
      filter((id) => id !== undefined),
    );
  }

  /** The server reports a change in the chosen event. */
  geaendert(entityType: string, ...entityParts: string[]): Observable<string> {
    return this.actions$.pipe(ofShownRecord('veranstaltung_id', this.veranstaltung, entityType, ...entityParts));
  }
}
