/*
 * Answers NATIVE_RESUME with three queries: the list of current events, and the Deckblatt and
 * Berechtigung of the chosen one. It is a single stream, which VeranstaltungAnlass feeds with the
 * event's id.
 */
import { inject, Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { filter, mergeMap } from 'rxjs';
import { AuthService } from '@lumra-app/auth';
import * as op from '@lumra-app/clients/veranstaltungen';
import { NATIVE_RESUME } from 'app/native.actions';
import { VeranstaltungAnlass } from '../veranstaltung-anlass.service';

/** The phone was in a pocket: what the chosen event shows may be old. */
@Injectable()
export class NativeEffects {
  private readonly anlass = inject(VeranstaltungAnlass);
  private readonly authService = inject(AuthService);

  /**
   * Without a chosen event aktion gives no id, so not even the list is loaded.
   */
  readonly nativeResume$ = createEffect(() =>
    this.anlass.aktion(NATIVE_RESUME).pipe(
      filter(() => this.authService.hasValidToken()),
      mergeMap((id) => [
        new op.GetVeranstaltungenAktuelleAction(),
        new op.GetVeranstaltungDeckblattAction(id),
        new op.GetVeranstaltungBerechtigungAction(id),
      ]),
    ),
  );
}
