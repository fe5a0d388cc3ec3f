/*
 * Turns notification actions from the store into messages and alerts on the screen. The effects
 * share one path: pick an action type, drop the action unless there is a valid token, then call
 * the notification service with texts built from the fields that are present. They have `dispatch:
 * false` because their streams still carry the incoming action; dispatched again, it would trigger
 * the same effect without end.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { filter, MonoTypeOperatorFunction, tap } from 'rxjs';
import { AuthService } from '@lumra-app/auth';
import { NotificationService } from '@lumra-app/providers';
import { environment } from 'environments/environment';
import { wann } from 'vrek/wann';
import { getBenutzer } from './operativ/app-state/app.state.reducer';
import { Eintraege } from './shared/formular/eintraege.service';
import * as ws from './websocket.actions';

/**
 * The falsy members let a caller write `value && text`: without the value the piece is falsy, and
 * `join` leaves it out.
 */
type Text = string | null | undefined | false;

/** Joins what there is: a notification may lack any of its fields. */
function join(separator: string, ...texts: Text[]): string {
  // With ': ', 'Erinnerung' and a missing title the result is 'Erinnerung', without a dangling
  // colon. If no piece is left, it is the empty string.
  return texts.filter(Boolean).join(separator);
}

/** Shows what the server has to tell the person who holds the phone. */
@Injectable()
export class WebsocketEffects {
  /**
   * Has to stand above the effects: `createEffect` runs its function at once, while the fields are
   * being initialised, and that function reads `actions$`.
   */
  private readonly actions$ = inject(Actions);
  private readonly notificationService = inject(NotificationService);
  private readonly authService = inject(AuthService);
  private readonly eintraege = inject(Eintraege);
  private readonly benutzer = inject(Store).selectSignal(getBenutzer);

  /**
   * A success is shown only for the user's own command and only outside production. The refusal
   * below needs no such check, as the init effects have already dropped those known to be somebody
   * else's.
   */
  readonly commandSuccedded$ = createEffect(
    () =>
      this.actions$.pipe(
        ofType<ws.WsCommandSucceededAction>(ws.WS_COMMAND_SUCCEEDED),
        this.nurAngemeldet(),
        filter(({ message }) => this.istEigener(message.user_id)),
        filter(() => !environment.production),
        tap(() =>
          this.notificationService.showMessage(
            'Daten erfolgreich verarbeitet (Diese Nachricht ist nur im Debug-Modus sichtbar!)',
          ),
        ),
      ),
    { dispatch: false },
  );

  /**
   * `ablehnen()` is called for every refusal that gets past the token check, and what it returns
   * goes to the error message as further arguments. Without a valid token it is not called either.
   */
  readonly commandFailed$ = createEffect(
    () =>
      this.actions$.pipe(
        ofType<ws.WsCommandFailedAction>(ws.WS_COMMAND_FAILED),
        this.nurAngemeldet(),
        tap(({ message }) => this.notificationService.showError(message.error_text, ...this.eintraege.ablehnen())),
      ),
    { dispatch: false },
  );

  readonly aufgabeErinnerungMessage$ = createEffect(
    () =>
      this.actions$.pipe(
        ofType<ws.WsAufgabeErinnerungAction>(ws.WS_AUFGABE_ERINNERUNG),
        this.nurAngemeldet(),
        tap(({ message }) =>
          this.notificationService.showAlertInfo(
            join(': ', 'Erinnerung', message.aufgabe_titel),
            join(' | ', message.funktionsbereich_titel, message.checkliste_titel),
            'Diese Aufgabe steht zur Bearbeitung an.',
          ),
        ),
      ),
    { dispatch: false },
  );

  readonly aufgabeEskalationMessage$ = createEffect(
    () =>
      this.actions$.pipe(
        ofType<ws.WsAufgabeEskalationAction>(ws.WS_AUFGABE_ESKALATION),
        this.nurAngemeldet(),
        tap(({ message }) => {
          // Takes the leading zero off the hour: '08:30' becomes '8:30' and '00:15' becomes
          // '0:15', while '10:05' stays, since its zeros are not a digit before the colon's last
          // one at the start of a number.
          const seit = wann(message.eskalation_zeitpunkt_utc).replace(/\b0(?=\d:)/, '');
          // If `seit` is empty, its piece drops out and the text reads 'Diese Aufgabe sollte
          // erledigt sein.'
          return this.notificationService.showAlertError(
            join(': ', 'Eskalation', message.aufgabe_titel),
            join(' | ', message.funktionsbereich_titel, message.checkliste_titel),
            join(' ', 'Diese Aufgabe sollte', seit && `seit ${seit} Uhr`, 'erledigt sein.'),
          );
        }),
      ),
    { dispatch: false },
  );

  /**
   * The title of the area stands in the heading and in the text. Without it they still read as
   * 'startklar' and 'Der Funktionsbereich hat alle Checklisten abgearbeitet und ist startklar!'.
   */
  readonly funktionsbereichOkMessage$ = createEffect(
    () =>
      this.actions$.pipe(
        ofType<ws.WsFunktionsbereichOkAction>(ws.WS_FUNKTIONSBEREICH_OK),
        this.nurAngemeldet(),
        tap(({ message }) =>
          this.notificationService.showAlertInfo(
            join(' ', message.funktionsbereich_titel, 'startklar'),
            message.veranstaltung_titel,
            join(
              ' ',
              'Der Funktionsbereich',
              message.funktionsbereich_titel,
              'hat alle Checklisten abgearbeitet und ist startklar!',
            ),
          ),
        ),
      ),
    { dispatch: false },
  );

  /**
   * Sender, subject and text are passed on as they came, with the sender in the place where the
   * other alerts have their heading.
   */
  readonly mitteilungMessage$ = createEffect(
    () =>
      this.actions$.pipe(
        ofType<ws.WsMitteilungAction>(ws.WS_MITTEILUNG),
        this.nurAngemeldet(),
        tap(({ message }) => this.notificationService.showAlertInfo(message.absender, message.betreff, message.text)),
      ),
    { dispatch: false },
  );

  /**
   * For the task 'Licht' without a sender the text is 'Die Aufgabe Licht wurde nicht Ok gemeldet';
   * a sender adds 'durch' and the name before 'nicht Ok'.
   */
  readonly aufgabeNichtOkMessage$ = createEffect(
    () =>
      this.actions$.pipe(
        ofType<ws.WsAufgabeNichtOkAction>(ws.WS_AUFGABE_NICHT_OK),
        this.nurAngemeldet(),
        tap(({ message }) =>
          this.notificationService.showAlertError(
            join(': ', 'NOK', message.aufgabe_titel),
            join(' | ', message.funktionsbereich_titel, message.checkliste_titel),
            join(
              ' ',
              'Die Aufgabe',
              message.aufgabe_titel,
              'wurde',
              message.absender && `durch ${message.absender}`,
              'nicht Ok gemeldet',
            ),
          ),
        ),
      ),
    { dispatch: false },
  );

  readonly incidentZentrale$ = this.incidentAlert(ws.WS_INCIDENT_ZENTRALE);
  readonly incidentAbteilung$ = this.incidentAlert(ws.WS_INCIDENT_ABTEILUNG);
  readonly incidentDelegation$ = this.incidentAlert(ws.WS_INCIDENT_DELEGATION);

  /**
   * As `type` is a plain string here, `ofType` cannot infer the action from it. The union is
   * therefore written out, and a further incident type has to be added to it.
   */
  private incidentAlert(type: string) {
    return createEffect(
      () =>
        this.actions$.pipe(
          ofType<
            | ws.WsIncidentManagementZentraleAction
            | ws.WsIncidentManagementAbteilungAction
            | ws.WsIncidentManagementDelegationAction
          >(type),
          this.nurAngemeldet(),
          tap(({ message }) =>
            this.notificationService.showAlertError('Incident Management', message.titel, message.text),
          ),
        ),
      { dispatch: false },
    );
  }

  /** What arrives before the sign-in is complete or after the sign-out is not shown, nor shown later. */
  private nurAngemeldet<T>(): MonoTypeOperatorFunction<T> {
    // The token is asked for anew with each action, not once when the pipe is built, so signing in
    // or out takes effect without subscribing again.
    return filter(() => this.authService.hasValidToken());
  }

  /**
   * The check for an id comes first because a missing id and a missing user record would otherwise
   * both be undefined and pass for equal. Until the record has come, nothing counts as the user's
   * own.
   */
  private istEigener(userId: string | null | undefined): boolean {
    return !!userId && this.benutzer()?.benutzer_id === userId;
  }
}
