/*
 * Turns a request of the page, a resume of the app or a change to an event's read model into the
 * same action, which asks for the current events. Nothing is loaded or stored here.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { filter, map } from 'rxjs';
import { AuthService } from '@lumra-app/auth';
import * as op from '@lumra-app/clients/veranstaltungen';
import { NATIVE_RESUME } from 'app/native.actions';
import { ofReadModel } from 'app/shared/read-model';
import * as ui from './veranstaltung.actions.ui';

/** Keeps the list of current events fresh: it decides whether the chosen event is still one of them. */
@Injectable()
export class VeranstaltungPageUiEffects {
  private readonly actions$ = inject(Actions);
  private readonly authService = inject(AuthService);

  /**
   * The token is checked at each action: a resume without a valid one is dropped, not made up for
   * later.
   */
  readonly datenLaden$ = createEffect(() =>
    this.actions$.pipe(
      ofType(ui.PAGE_DATEN_LADEN, NATIVE_RESUME),
      filter(() => this.authService.hasValidToken()),
      map(() => new op.GetVeranstaltungenAktuelleAction()),
    ),
  );

  readonly wsVeranstaltung$ = createEffect(() =>
    this.actions$.pipe(
      ofReadModel(op.VeranstaltungenEntityTypes.VERANSTALTUNG_ENTITY),
      filter(() => this.authService.hasValidToken()),
      map(() => new op.GetVeranstaltungenAktuelleAction()),
    ),
  );
}
