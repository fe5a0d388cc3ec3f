// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { TroubleTicket } from '../model/troubleTicket';
import { BASE_PATH } from '../variables';

/**
 * Reads trouble tickets: a single one by id, an image belonging to it as a Blob, and the list of
 * sent ones.
 */
@Injectable({ providedIn: 'root' })
export class TroubleTicketQueryService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  getTroubleTicket<O extends Observe = 'body'>(
    troubleticketId: string,
    ...call: CallArguments<O>
  ): Answer<TroubleTicket, O> {
    // The mark is the field name troubleticket_id, the one required field of TroubleTicket, where
    // list calls pass '[]'.
    return this.request(
      'getTroubleTicket',
      'GET',
      '/api/query/kommunikation/troubleticket/{troubleticketId}',
      { path: { troubleticketId }, mark: 'troubleticket_id' },
      call,
    );
  }

  getTroubleTicketBild<O extends Observe = 'body'>(
    troubleticketId: string,
    bildId?: string | null,
    ...call: CallArguments<O>
  ): Answer<Blob, O> {
    // The parameter bildId is sent under the query name bild_id. It stands before the call
    // arguments, so a caller who wants to pass those without an image id must still fill its place
    // with undefined or null.
    return this.request(
      'getTroubleTicketBild',
      'GET',
      '/api/query/kommunikation/troubleticket/{troubleticketId}/bild',
      { path: { troubleticketId }, query: { bild_id: bildId }, accept: [] },
      call,
    );
  }

  getTroubleTicketsGesendete<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<TroubleTicket[], O> {
    return this.request(
      'getTroubleTicketsGesendete',
      'GET',
      '/api/query/kommunikation/troubleticket/gesendete',
      { mark: '[]' },
      call,
    );
  }
}
