import { HttpErrorResponse } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect } from '@ngrx/effects';
import { Action } from '@ngrx/store';
import { filter, tap } from 'rxjs';
import { AuthService } from '@lumra-app/auth';
import * as op from '@lumra-app/clients/benutzerverwaltung';
import { NotificationService } from '@lumra-app/providers';

/** The type text that all commands share when they did not reach the server or were refused. */
const failedCommand = /^\[\w+Modul\] Post\w+ Ladefehler$/;

/** Sent by the app itself: the user waits for neither. */
const backgroundCommands: string[] = [op.POST_REGISTRIERE_PUSH_NOTIFICATION_FEHLER, op.POST_SCHREIBE_SCANNERLOG_FEHLER];

/**
 * Screens leave as soon as a command is on its way. Whoever believes that a report was saved must hear when it was
 * not, on whatever screen they are by then.
 */
@Injectable()
export class FailedCommandEffects {
  private readonly authService = inject(AuthService);
  private readonly notificationService = inject(NotificationService);

  readonly failedCommand$ = createEffect(
    () =>
      inject(Actions).pipe(
        filter((action: Action & { payload?: unknown }) => failedCommand.test(action.type)),
        filter(({ type }) => !backgroundCommands.includes(type)),
        filter(({ payload }) => !this.startsNewSignIn(payload)),
        tap(() =>
          this.notificationService.showError(
            'Die Aktion konnte nicht übertragen werden. Bitte prüfe die Verbindung und versuche es erneut.',
          ),
        ),
      ),
    { dispatch: false },
  );

  /** Such an answer already shows its own notice. */
  private startsNewSignIn(error: unknown): boolean {
    return error instanceof HttpErrorResponse && error.status === 401 && !this.authService.hasValidToken();
  }
}
