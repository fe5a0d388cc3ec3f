/*
 * Hands a subject to the websocket service when the app starts and turns what arrives in it, along
 * with the connection's own events, into store actions. Each pair of the table gives one filtered
 * stream, which parses the content and wraps it in its action class; merged, these streams form a
 * single effect. Refusals alone take a detour through `eigene`, which may delay or drop them.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Action, Store } from '@ngrx/store';
import { filter, map, merge, mergeMap, Observable, of, Subject, take, tap, timeout } from 'rxjs';
import { START_APP_ACTION } from '@lumra-app/appstart/actions';
import type { MyNotificationMessage } from '@lumra-app/clients/api';
import {
  IncidentsNotificationTypes,
  KommunikationNotificationTypes,
  MandantenNotificationTypes,
  NotificationTypes,
  VeranstaltungenNotificationtypes,
} from 'client-constants';
import { parseRecord, textOf } from 'vrek/json';
import { WebsocketService } from '@lumra-app/websocket';
import { getDaten } from './operativ/app-state/app.state.reducer';
import * as ws from './websocket.actions';

/** Notification type and the action that carries its content. */
const notificationActions = [
  [NotificationTypes.READ_MODEL_UPDATED_NOTIFICATION, ws.WsReadModelUpdatedAction],
  [MandantenNotificationTypes.MANDANT_CONFIG_UPDATED_NOTIFICATION, ws.WsMandantConfigUpdatedAction],
  [NotificationTypes.COMMAND_SUCCEEDED_NOTIFICATION, ws.WsCommandSucceededAction],
  [NotificationTypes.COMMAND_FAILED_NOTIFICATION, ws.WsCommandFailedAction],
  [NotificationTypes.BENUTZER_ZUGRIFF_UPDATED_NOTIFICATION, ws.WsBenutzerZugriffUpdatedAction],
  [KommunikationNotificationTypes.MITTEILUNG_NOTIFICATION, ws.WsMitteilungAction],
  [VeranstaltungenNotificationtypes.AUFGABE_ERINNERUNG_NOTIFICATION, ws.WsAufgabeErinnerungAction],
  [VeranstaltungenNotificationtypes.AUFGABE_ESKALATION_NOTIFICATION, ws.WsAufgabeEskalationAction],
  [VeranstaltungenNotificationtypes.AUFGABE_NICHT_OK_NOTIFICATION, ws.WsAufgabeNichtOkAction],
  [VeranstaltungenNotificationtypes.FUNKTIONSBEREICH_OK_NOTIFICATION, ws.WsFunktionsbereichOkAction],
  [VeranstaltungenNotificationtypes.MEIN_DIENSTPLAN_NOTIFICATION, ws.WsMeinDienstplanAction],
  [IncidentsNotificationTypes.INCIDENT_ZENTRALE_NOTIFICATION, ws.WsIncidentManagementZentraleAction],
  [IncidentsNotificationTypes.INCIDENT_ABTEILUNG_NOTIFICATION, ws.WsIncidentManagementAbteilungAction],
  [IncidentsNotificationTypes.INCIDENT_DELEGATION_NOTIFICATION, ws.WsIncidentManagementDelegationAction],
] as const;

/** What was sent passes for taken soon after its answer: a refusal that is told later takes nothing back. */
const GEDULD = 3000;

/** Turns what the hub pushes into store actions. */
@Injectable()
export class WebsocketInitEffects {
  private readonly actions$ = inject(Actions);
  private readonly websocketService = inject(WebsocketService);
  private readonly store = inject(Store);

  /**
   * Has to stand above `notifications$`, which reads it while the fields are being initialised. A
   * plain subject replays nothing, so a late subscriber misses what came before.
   */
  readonly notification$ = new Subject<MyNotificationMessage>();

  /**
   * `take(1)` keeps a repeated start action from registering the subject a second time.
   */
  readonly appStarted$ = createEffect(
    () =>
      this.actions$.pipe(
        ofType(START_APP_ACTION),
        take(1),
        tap(() => this.websocketService.register('Notitfy', this.notification$)),
      ),
    { dispatch: false },
  );

  readonly verbunden$ = createEffect(() =>
    this.websocketService.firstConnected$.pipe(map(() => new ws.WsVerbundenAction())),
  );

  readonly wiederVerbunden$ = createEffect(() =>
    this.websocketService.reconnected$.pipe(map(() => new ws.WsWiederVerbundenAction())),
  );

  /**
   * `never` lets one call fit all the constructors, at the price that the compiler does not check
   * the pairs: a wrong class in the table goes unnoticed. `mergeMap` lets other notifications
   * overtake a refusal that is still waiting, where `concatMap` would hold them all up.
   */
  readonly notifications$ = createEffect(() =>
    merge(
      ...notificationActions.map(([notificationType, NotificationAction]) =>
        this.subscribeToNotification<never>(notificationType).pipe(
          map(({ content }) => new NotificationAction(content)),
        ),
      ),
    ).pipe(mergeMap((action) => (action instanceof ws.WsCommandFailedAction ? this.eigene(action) : of(action)))),
  );

  /**
   * A refusal does not say what it is about: whatever this user has just sent counts as refused. It passes unless it is
   * known to be somebody else's, for which it waits until the own user record has come.
   */
  private eigene(ablehnung: ws.WsCommandFailedAction): Observable<Action> {
    // The store emits its present state at once, so with a loaded user record there is no wait.
    // Otherwise the first record, a failed loading or the end of the 3000 ms decides; the last two
    // leave no record, and the refusal passes. For `user_id` 'a' and an own id 'b' it is dropped;
    // without a `user_id` it passes. `take(1)` stands before the comparison, so the first answer
    // is final and later changes of the state cannot let the refusal through again.
    const { user_id } = ablehnung.message;
    return this.store.select(getDaten).pipe(
      filter(({ benutzer, benutzerFehler }) => !!benutzer || benutzerFehler),
      map(({ benutzer }) => benutzer),
      timeout({ first: GEDULD, with: () => of(null) }),
      take(1),
      filter((benutzer) => !user_id || !benutzer || user_id === benutzer.benutzer_id),
      map(() => ablehnung),
    );
  }

  /**
   * Gives the parsed content together with the message it came in. Each subscription filters and
   * parses for itself, and `T` is the caller's claim about the content, not something checked
   * here.
   */
  subscribeToNotification<T extends object>(
    notificationType: string,
  ): Observable<{ content: T; message: MyNotificationMessage }> {
    // Both sides are put into lower case, so the hub's spelling may differ in case from the
    // constant. Messages without content are then dropped silently, before the parsing.
    return this.notification$.pipe(
      filter((message) => textOf(message?.notification_type).toLowerCase() === notificationType.toLowerCase()),
      filter((message) => !!message.content),
      map((message) => ({ content: parseRecord<T>(message.content), message })),
      filter((notification): notification is { content: T; message: MyNotificationMessage } => {
        // Only content that was there but could not be parsed gets this far, which is why it earns
        // a warning. The log names the type and leaves out the content.
        if (!notification.content) {
          console.warn('Unreadable notification dropped', notificationType);
        }
        return !!notification.content;
      }),
    );
  }
}
