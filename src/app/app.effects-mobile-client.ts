/*
 * When the app resumes, two independent effects answer the same action: one has the sign-in token
 * refreshed, the other asks for a websocket refresh through the store. Neither waits for the
 * other.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { filter, map, tap } from 'rxjs';
import { AuthService } from '@lumra-app/auth';
import { getMandant } from '@lumra-app/mandant/reducer';
import { WebsocketRefreshAction } from '@lumra-app/websocket/actions';
import * as ui from './native.actions';

/** Carries sign-in and hub across the app's stays in the background. */
@Injectable()
export class AppEffectsMobileClient {
  private readonly actions$ = inject(Actions);
  private readonly store = inject(Store);
  private readonly authService = inject(AuthService);
  private readonly mandant = this.store.selectSignal(getMandant);

  readonly nativeResume$ = createEffect(
    () =>
      this.actions$.pipe(
        ofType(ui.NATIVE_RESUME),
        tap(() => this.authService.doTokenRefresh(this.store)),
      ),
    { dispatch: false },
  );

  /**
   * Ends without an action if the token is no longer valid or no tenant is set. Tenant and token
   * are read at the resume itself, so the action carries what holds then.
   */
  readonly nativeResume2$ = createEffect(() =>
    this.actions$.pipe(
      ofType(ui.NATIVE_RESUME),
      filter(() => this.authService.hasValidToken()),
      map(() => this.mandant()),
      filter((mandant) => mandant !== null),
      map((mandant) => new WebsocketRefreshAction(mandant.mandant_id, this.authService.accessToken)),
    ),
  );
}
