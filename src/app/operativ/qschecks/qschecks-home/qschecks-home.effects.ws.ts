/*
 * Turns server notices about runs into a reload of the start screen's data. A notice has to pass
 * three filters: it is a deletion or the start screen is open, plan and role are set, and it
 * belongs to the event chosen now. The reload then carries the plan and role that the store
 * already holds, so the reducer sees no change of choice and keeps the list on screen.
 */
import { inject, Injectable } from '@angular/core';
import { Router } from '@angular/router';
import { Actions, createEffect } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { filter, map } from 'rxjs';
import { QsChecksEntityTypes } from '@lumra-app/clients/qschecks';
import { ofReadModel } from 'app/shared/read-model';
import { getAktuelleVeranstaltungZuletztGewaehlt } from '../../app-state/app.state.reducer';
import * as ui from './qschecks-home.actions.ui';
import { getPruefplanId, getRolleId } from './qschecks-home.reducer';

@Injectable()
export class QsChecksHomeWsEffects {
  private readonly router = inject(Router);
  private readonly store = inject(Store);
  private readonly veranstaltung = this.store.selectSignal(getAktuelleVeranstaltungZuletztGewaehlt);
  /**
   * The filter stops '' here, which stands until the screen was entered; null, for no choice,
   * passes it.
   */
  private readonly pruefplanId = this.store.selectSignal(getPruefplanId);
  private readonly rolleId = this.store.selectSignal(getRolleId);

  /** The screen loads anew on each visit; before that only a run that is gone matters, which must not be offered. */
  readonly wsUpdateList$ = createEffect(() =>
    inject(Actions).pipe(
      ofReadModel(QsChecksEntityTypes.PRUEFLAUF_ENTITY),
      filter(({ method }) => method === 'DELETE' || this.router.url === '/qschecks'),
      filter(() => this.pruefplanId() !== '' && this.rolleId() !== ''),
      filter(({ entity }) => {
        // Read anew for each notice, as the chosen event can change while the effect runs; without
        // one nothing passes.
        const veranstaltung = this.veranstaltung();
        return !!veranstaltung && entity['veranstaltung_id'] === veranstaltung.veranstaltung_id;
      }),
      map(() => new ui.PageLoadDataAction(this.pruefplanId(), this.rolleId())),
    ),
  );
}
