// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { FunktionsbereichFreigebenRequest } from '../model/funktionsbereichFreigebenRequest';
import type { FunktionsbereichHinzufuegenMultiRequest } from '../model/funktionsbereichHinzufuegenMultiRequest';
import type { FunktionsbereichRequest } from '../model/funktionsbereichRequest';
import { BASE_PATH } from '../variables';

/**
 * Sends the POST commands that remove, release and add Funktionsbereich entries. Each method wraps
 * its typed request object as body and passes it, with the caller's call arguments, to the
 * inherited request. The ids travel inside the body, so the addresses are fixed strings without
 * placeholders. Answers are typed unknown, so success has to be judged from the call itself and
 * not from a typed result.
 */
@Injectable({ providedIn: 'root' })
export class FunktionsbereicheCommandService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  postFunktionsbereichEntfernen<O extends Observe = 'body'>(
    body: FunktionsbereichRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postFunktionsbereichEntfernen',
      'POST',
      '/api/command/veranstaltungen/funktionsbereiche/entfernen',
      { body },
      call,
    );
  }

  postFunktionsbereichFreigeben<O extends Observe = 'body'>(
    body: FunktionsbereichFreigebenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    // The release takes its own request type, not the FunktionsbereichRequest that the removal
    // uses, so the two bodies are typed separately.
    return this.request(
      'postFunktionsbereichFreigeben',
      'POST',
      '/api/command/veranstaltungen/funktionsbereiche/freigeben',
      { body },
      call,
    );
  }

  postFunktionsbereichHinzufuegenMulti<O extends Observe = 'body'>(
    body: FunktionsbereichHinzufuegenMultiRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postFunktionsbereichHinzufuegenMulti',
      'POST',
      '/api/command/veranstaltungen/funktionsbereiche/hinzufuegen/multi',
      { body },
      call,
    );
  }
}
