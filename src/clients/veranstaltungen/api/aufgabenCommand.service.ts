// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { AufgabeBemerkungRequest } from '../model/aufgabeBemerkungRequest';
import type { AufgabeBildRequest } from '../model/aufgabeBildRequest';
import type { AufgabeFreigebenRequest } from '../model/aufgabeFreigebenRequest';
import type { AufgabeRequest } from '../model/aufgabeRequest';
import { BASE_PATH } from '../variables';

@Injectable({ providedIn: 'root' })
export class AufgabenCommandService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  postAufgabeBemerkungErfassen<O extends Observe = 'body'>(
    body: AufgabeBemerkungRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postAufgabeBemerkungErfassen',
      'POST',
      '/api/command/veranstaltungen/aufgaben/bemerkung',
      { body },
      call,
    );
  }

  postAufgabeBildEntfernen<O extends Observe = 'body'>(
    body: AufgabeBildRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postAufgabeBildEntfernen',
      'POST',
      '/api/command/veranstaltungen/aufgaben/bild/entfernen',
      { body },
      call,
    );
  }

  postAufgabeBildHinzufuegen<O extends Observe = 'body'>(
    body: AufgabeBildRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postAufgabeBildHinzufuegen',
      'POST',
      '/api/command/veranstaltungen/aufgaben/bild/hinzufuegen',
      { body },
      call,
    );
  }

  postAufgabeErinnerungVersenden<O extends Observe = 'body'>(
    body: AufgabeRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postAufgabeErinnerungVersenden',
      'POST',
      '/api/command/veranstaltungen/aufgaben/erinnerung',
      { body },
      call,
    );
  }

  postAufgabeEskalationVersenden<O extends Observe = 'body'>(
    body: AufgabeRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postAufgabeEskalationVersenden',
      'POST',
      '/api/command/veranstaltungen/aufgaben/eskalation',
      { body },
      call,
    );
  }

  postAufgabeFreigeben<O extends Observe = 'body'>(
    body: AufgabeFreigebenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postAufgabeFreigeben',
      'POST',
      '/api/command/veranstaltungen/aufgaben/freigeben',
      { body },
      call,
    );
  }

  postAufgabeNichtOkErfassen<O extends Observe = 'body'>(
    body: AufgabeRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postAufgabeNichtOkErfassen',
      'POST',
      '/api/command/veranstaltungen/aufgaben/nok',
      { body },
      call,
    );
  }

  postAufgabeOkErfassen<O extends Observe = 'body'>(
    body: AufgabeRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request('postAufgabeOkErfassen', 'POST', '/api/command/veranstaltungen/aufgaben/ok', { body }, call);
  }
}
