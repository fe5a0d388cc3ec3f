// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { ConstantTypeInfo } from '../model/constantTypeInfo';
import type { EntityTypeInfo } from '../model/entityTypeInfo';
import type { MitteilungIdentifier } from '../model/mitteilungIdentifier';
import type { MitteilungNotification } from '../model/mitteilungNotification';
import type { NotificationMessageTypeInfo } from '../model/notificationMessageTypeInfo';
import type { SmtpMandantOptions } from '../model/smtpMandantOptions';
import type { TroubleTicketMandantOptions } from '../model/troubleTicketMandantOptions';
import { BASE_PATH } from '../variables';

/**
 * Fetches the types, constants, notification data and mandant options found under
 * /api/kommunikation/templates. Each method is an independent GET with no parameters besides the
 * call arguments, so the calls need no order and this class keeps nothing between them. The three
 * calls that answer with an array pass mark '[]', while those for a single object or an unknown
 * answer pass empty options.
 */
@Injectable({ providedIn: 'root' })
export class KommunikationTemplatesService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  getKommunikationConfigTypes<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    // The answer is typed unknown and carries no mark, so the caller has to check its shape before
    // reading it, unlike the typed lists of constants and entity types.
    return this.request('getKommunikationConfigTypes', 'GET', '/api/kommunikation/templates/configtypes', {}, call);
  }

  getKommunikationConstants<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<ConstantTypeInfo[], O> {
    return this.request(
      'getKommunikationConstants',
      'GET',
      '/api/kommunikation/templates/constants',
      { mark: '[]' },
      call,
    );
  }

  getKommunikationEntityTypes<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<EntityTypeInfo[], O> {
    return this.request(
      'getKommunikationEntityTypes',
      'GET',
      '/api/kommunikation/templates/entitytypes',
      { mark: '[]' },
      call,
    );
  }

  getMitteilungIdentifier<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<MitteilungIdentifier, O> {
    return this.request(
      'getMitteilungIdentifier',
      'GET',
      '/api/kommunikation/templates/identifier/mitteilung',
      {},
      call,
    );
  }

  getMitteilungNotification<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<MitteilungNotification, O> {
    // MitteilungNotification names three required strings: absender, betreff and text. Most other
    // answers of this service are open records without named fields.
    return this.request(
      'getMitteilungNotification',
      'GET',
      '/api/kommunikation/templates/notifications/mitteilung',
      {},
      call,
    );
  }

  getNotificationTypes<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<NotificationMessageTypeInfo[], O> {
    return this.request(
      'getNotificationTypes',
      'GET',
      '/api/kommunikation/templates/notificationtypes',
      { mark: '[]' },
      call,
    );
  }

  getSmtpMandantOptions<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<SmtpMandantOptions, O> {
    // SmtpMandantOptions is an open record, so its values come out as unknown and a mistyped key
    // is not caught as a missing field.
    return this.request('getSmtpMandantOptions', 'GET', '/api/kommunikation/templates/config/smtp', {}, call);
  }

  getTroubleTicketMandantOptions<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<TroubleTicketMandantOptions, O> {
    // The recipients array is required in the answer type, but each recipient's empfaenger is
    // unknown[], so its elements need narrowing one by one.
    return this.request(
      'getTroubleTicketMandantOptions',
      'GET',
      '/api/kommunikation/templates/config/troubleticket',
      {},
      call,
    );
  }
}
