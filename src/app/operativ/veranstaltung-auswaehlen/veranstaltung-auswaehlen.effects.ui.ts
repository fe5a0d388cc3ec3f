/*
 * Loads the current events when the page asks for them or the server reports an event. The report
 * only dispatches the page's load action, so both ways pass the same check of the login.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { filter, map } from 'rxjs';
import { getIsLoggedIn } from '@lumra-app/auth';
import * as op from '@lumra-app/clients/veranstaltungen';
import { ofReadModel } from 'app/shared/read-model';
import * as ui from './veranstaltung-auswaehlen.actions.ui';

@Injectable()
export class VeranstaltungAuswaehlenPageUiEffects {
  private readonly actions$ = inject(Actions);
  private readonly isLoggedIn = inject(Store).selectSignal(getIsLoggedIn);

  /**
   * The login is read anew for each action. Without one the action ends here: no query starts, and
   * the loading flag stays unset.
   */
  readonly datenLaden$ = createEffect(() =>
    this.actions$.pipe(
      ofType(ui.PAGE_DATEN_LADEN),
      filter(() => this.isLoggedIn()),
      map(() => new op.GetVeranstaltungenAktuelleAction()),
    ),
  );

  /** An event has just been published, or is over. */
  readonly wsVeranstaltung$ = createEffect(() =>
    this.actions$.pipe(
      ofReadModel(op.VeranstaltungenEntityTypes.VERANSTALTUNG_ENTITY),
      map(() => new ui.PageLoadDataAction()),
    ),
  );
}
