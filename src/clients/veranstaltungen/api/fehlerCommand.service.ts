// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { AufgabeBildRequest } from '../model/aufgabeBildRequest';
import type { FehlerbeschreibungHinzufuegenRequest } from '../model/fehlerbeschreibungHinzufuegenRequest';
import { BASE_PATH } from '../variables';

@Injectable({ providedIn: 'root' })
export class FehlerCommandService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  postFehlerbeschreibungHinzufuegen<O extends Observe = 'body'>(
    body: FehlerbeschreibungHinzufuegenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postFehlerbeschreibungHinzufuegen',
      'POST',
      '/api/command/veranstaltungen/fehler/beschreibung',
      { body },
      call,
    );
  }

  postFehlerbildEntfernen<O extends Observe = 'body'>(
    body: AufgabeBildRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postFehlerbildEntfernen',
      'POST',
      '/api/command/veranstaltungen/fehler/bild/entfernen',
      { body },
      call,
    );
  }

  postFehlerbildHinzufuegen<O extends Observe = 'body'>(
    body: AufgabeBildRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postFehlerbildHinzufuegen',
      'POST',
      '/api/command/veranstaltungen/fehler/bild/hinzufuegen',
      { body },
      call,
    );
  }
}
