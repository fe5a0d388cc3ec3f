// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { BenutzerZugriffUpdatedNotification } from '../model/benutzerZugriffUpdatedNotification';
import type { CommandFailedNotification } from '../model/commandFailedNotification';
import type { CommandSucceededNotification } from '../model/commandSucceededNotification';
import type { MyNotificationMessage } from '../model/myNotificationMessage';
import type { NotificationMessageTypeInfo } from '../model/notificationMessageTypeInfo';
import type { ReadModelUpdatedNotification } from '../model/readModelUpdatedNotification';
import { BASE_PATH } from '../variables';

/**
 * Fetches samples of the notifications and lists of their types. Each method hands its name, verb,
 * path and options to the inherited request and passes the caller's arguments on as one array.
 */
@Injectable({ providedIn: 'root' })
export class CommonTemplatesService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  /**
   * The answer is unknown, unlike the notification types below, so the caller must establish its
   * shape.
   */
  getApiConfigTypes<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request('getApiConfigTypes', 'GET', '/api/templates/configtypes', {}, call);
  }

  getApiNotificationTypes<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<NotificationMessageTypeInfo[], O> {
    // The mark '[]' stands only with this call, the one in this class whose answer is an array.
    return this.request('getApiNotificationTypes', 'GET', '/api/templates/notificationtypes', { mark: '[]' }, call);
  }

  /**
   * A plain GET for a sample; it changes no access rights and takes no user id.
   */
  getBenutzerZugriffUpdatedNotification<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<BenutzerZugriffUpdatedNotification, O> {
    return this.request(
      'getBenutzerZugriffUpdatedNotification',
      'GET',
      '/api/templates/notifications/benutzerzugriffupdated',
      {},
      call,
    );
  }

  /**
   * Gives the shape of a refused command's message. The generic O changes only how the answer is
   * wrapped, not the notification type inside it.
   */
  getCommandFailedNotification<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<CommandFailedNotification, O> {
    return this.request('getCommandFailedNotification', 'GET', '/api/templates/notifications/commandfailed', {}, call);
  }

  /**
   * The counterpart for a command that went through, with a type and path of its own.
   */
  getCommandSucceededNotification<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<CommandSucceededNotification, O> {
    return this.request(
      'getCommandSucceededNotification',
      'GET',
      '/api/templates/notifications/commandsucceeded',
      {},
      call,
    );
  }

  /**
   * The answer type is checked at compile time only; nothing here tests the received object
   * against it.
   */
  getMyNotificationMessage<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<MyNotificationMessage, O> {
    return this.request(
      'getMyNotificationMessage',
      'GET',
      '/api/templates/notifications/mynotificationmessage',
      {},
      call,
    );
  }

  /**
   * Describes the message that reports a changed read model. Real ones reach the app through the
   * hub and not through this call.
   */
  getReadModelUpdatedNotification<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<ReadModelUpdatedNotification, O> {
    return this.request(
      'getReadModelUpdatedNotification',
      'GET',
      '/api/templates/notifications/readmodelupdated',
      {},
      call,
    );
  }
}
