import { HttpErrorResponse } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Action } from '@ngrx/store';
import { filter, tap } from 'rxjs';
import { START_APP_ACTION } from '@lumra-app/appstart/actions';
import { AuthService } from '@lumra-app/auth';
import * as op from '@lumra-app/clients/benutzerverwaltung';
import { POST_CORONA_CERT_VALIDATION_FEHLER } from '@lumra-app/clients/einlasskontrolle';
import { POST_INCIDENT_BILD_HINZUFUEGEN_FEHLER } from '@lumra-app/clients/incidents';
import {
  POST_AUFGABE_BILD_HINZUFUEGEN_FEHLER,
  POST_FEHLERBILD_HINZUFUEGEN_FEHLER,
} from '@lumra-app/clients/veranstaltungen';
import { NotificationService } from '@lumra-app/providers';
import { LOST_COMMAND_KEY } from './storage-keys';

/** The type text that all commands share when they did not reach the server or were refused. */
const failedCommand = /^\[\w+Modul\] Post\w+ Ladefehler$/;

const nichtUebertragen =
  'Die Aktion konnte nicht übertragen werden. Bitte prüfe die Verbindung und versuche es erneut.';

/** What a command is about. Whoever sends it may give this along as `optPayload`. */
type Betreff = { titel: string } | null | undefined;

/**
 * The app itself sends the first two; the admission screen shows for itself that a certificate was not checked. A photo
 * stays in its list, marked as on its way, and is sent again: whoever were told to try again would take it twice.
 */
const withoutToast: string[] = [
  op.POST_REGISTRIERE_PUSH_NOTIFICATION_FEHLER,
  op.POST_SCHREIBE_SCANNERLOG_FEHLER,
  POST_CORONA_CERT_VALIDATION_FEHLER,
  POST_AUFGABE_BILD_HINZUFUEGEN_FEHLER,
  POST_FEHLERBILD_HINZUFUEGEN_FEHLER,
  POST_INCIDENT_BILD_HINZUFUEGEN_FEHLER,
];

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
        filter((action: Action & { payload?: unknown; optPayload?: unknown }) => failedCommand.test(action.type)),
        filter(({ type }) => !withoutToast.includes(type)),
        tap(({ payload, optPayload }) => {
          if (this.startsNewSignIn(payload)) {
            sessionStorage.setItem(LOST_COMMAND_KEY, 'true');
          }
          void this.notificationService.showError(nichtUebertragen, (optPayload as Betreff)?.titel);
        }),
      ),
    { dispatch: false },
  );

  readonly nachNeuerAnmeldung$ = createEffect(
    () =>
      inject(Actions).pipe(
        ofType(START_APP_ACTION),
        filter(() => sessionStorage.getItem(LOST_COMMAND_KEY) !== null),
        tap(() => {
          sessionStorage.removeItem(LOST_COMMAND_KEY);
          void this.notificationService.showError(
            'Deine letzte Aktion ist nicht angekommen, weil deine Anmeldung beendet war. Bitte wiederhole sie.',
          );
        }),
      ),
    { dispatch: false },
  );

  private startsNewSignIn(error: unknown): boolean {
    return error instanceof HttpErrorResponse && error.status === 401 && !this.authService.hasValidToken();
  }
}
