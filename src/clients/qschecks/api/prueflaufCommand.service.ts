// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { PrueflaufAufgabeAntwortRequest } from '../model/prueflaufAufgabeAntwortRequest';
import type { PrueflaufAufgabeBemerkungRequest } from '../model/prueflaufAufgabeBemerkungRequest';
import type { PrueflaufAufgabeBildRequest } from '../model/prueflaufAufgabeBildRequest';
import type { PrueflaufBemerkungRequest } from '../model/prueflaufBemerkungRequest';
import type { PrueflaufBildRequest } from '../model/prueflaufBildRequest';
import type { PrueflaufRequest } from '../model/prueflaufRequest';
import { BASE_PATH } from '../variables';

@Injectable({ providedIn: 'root' })
export class PrueflaufCommandService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  postAufgabeBemerkungSetzen<O extends Observe = 'body'>(
    body: PrueflaufAufgabeBemerkungRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postAufgabeBemerkungSetzen',
      'POST',
      '/api/qschecks/command/prueflauf/aufgabe/bemerkung',
      { body },
      call,
    );
  }

  postAufgabeBildEntfernen<O extends Observe = 'body'>(
    body: PrueflaufAufgabeBildRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postAufgabeBildEntfernen',
      'POST',
      '/api/qschecks/command/prueflauf/aufgabe/bild/entfernen',
      { body },
      call,
    );
  }

  postAufgabeBildHinzufuegen<O extends Observe = 'body'>(
    body: PrueflaufAufgabeBildRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postAufgabeBildHinzufuegen',
      'POST',
      '/api/qschecks/command/prueflauf/aufgabe/bild/hinzufuegen',
      { body },
      call,
    );
  }

  postAufgabePruefen<O extends Observe = 'body'>(
    body: PrueflaufAufgabeAntwortRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postAufgabePruefen',
      'POST',
      '/api/qschecks/command/prueflauf/aufgabe/pruefen',
      { body },
      call,
    );
  }

  postPrueflaufBemerkungSetzen<O extends Observe = 'body'>(
    body: PrueflaufBemerkungRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postPrueflaufBemerkungSetzen',
      'POST',
      '/api/qschecks/command/prueflauf/bemerkung',
      { body },
      call,
    );
  }

  postPrueflaufBildEntfernen<O extends Observe = 'body'>(
    body: PrueflaufBildRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postPrueflaufBildEntfernen',
      'POST',
      '/api/qschecks/command/prueflauf/bild/entfernen',
      { body },
      call,
    );
  }

  postPrueflaufBildHinzufuegen<O extends Observe = 'body'>(
    body: PrueflaufBildRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postPrueflaufBildHinzufuegen',
      'POST',
      '/api/qschecks/command/prueflauf/bild/hinzufuegen',
      { body },
      call,
    );
  }

  postPrueflaufLoeschen<O extends Observe = 'body'>(
    body: PrueflaufRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request('postPrueflaufLoeschen', 'POST', '/api/qschecks/command/prueflauf/loeschen', { body }, call);
  }
}
