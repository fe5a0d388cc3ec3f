// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { AufgabeBemerkung } from '../model/aufgabeBemerkung';
import type { AufgabeBildIds } from '../model/aufgabeBildIds';
import type { AufgabeDetail } from '../model/aufgabeDetail';
import type { Fehler } from '../model/fehler';
import type { FehlerBeschreibung } from '../model/fehlerBeschreibung';
import type { FehlerBildIds } from '../model/fehlerBildIds';
import { BASE_PATH } from '../variables';

@Injectable({ providedIn: 'root' })
export class AufgabenQueryService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  getAufgabeBemerkung<O extends Observe = 'body'>(
    aufgabeId: string,
    ...call: CallArguments<O>
  ): Answer<AufgabeBemerkung, O> {
    return this.request(
      'getAufgabeBemerkung',
      'GET',
      '/api/query/veranstaltungen/aufgaben/{aufgabeId}/bemerkung',
      { path: { aufgabeId } },
      call,
    );
  }

  getAufgabeBild<O extends Observe = 'body'>(
    aufgabeId: string,
    bildId: string,
    ...call: CallArguments<O>
  ): Answer<Blob, O> {
    return this.request(
      'getAufgabeBild',
      'GET',
      '/api/query/veranstaltungen/aufgaben/{aufgabeId}/bild/{bildId}',
      { path: { aufgabeId, bildId }, accept: [] },
      call,
    );
  }

  getAufgabeBildIds<O extends Observe = 'body'>(
    aufgabeId: string,
    ...call: CallArguments<O>
  ): Answer<AufgabeBildIds, O> {
    return this.request(
      'getAufgabeBildIds',
      'GET',
      '/api/query/veranstaltungen/aufgaben/{aufgabeId}/bild_ids',
      { path: { aufgabeId }, mark: 'aufgabe_id' },
      call,
    );
  }

  getAufgabeBildScaled<O extends Observe = 'body'>(
    aufgabeId: string,
    bildId: string,
    width: number,
    height: number,
    ...call: CallArguments<O>
  ): Answer<Blob, O> {
    return this.request(
      'getAufgabeBildScaled',
      'GET',
      '/api/query/veranstaltungen/aufgaben/{aufgabeId}/bild/{bildId}/scale/{width}/{height}',
      { path: { aufgabeId, bildId, width, height }, accept: [] },
      call,
    );
  }

  getAufgabeDetail<O extends Observe = 'body'>(aufgabeId: string, ...call: CallArguments<O>): Answer<AufgabeDetail, O> {
    return this.request(
      'getAufgabeDetail',
      'GET',
      '/api/query/veranstaltungen/aufgaben/{aufgabeId}',
      { path: { aufgabeId } },
      call,
    );
  }

  getAufgabeFehler<O extends Observe = 'body'>(aufgabeId: string, ...call: CallArguments<O>): Answer<Fehler, O> {
    return this.request(
      'getAufgabeFehler',
      'GET',
      '/api/query/veranstaltungen/aufgaben/{aufgabeId}/fehler',
      { path: { aufgabeId }, mark: 'aufgabe_id' },
      call,
    );
  }

  getAufgabeFehlerBeschreibung<O extends Observe = 'body'>(
    aufgabeId: string,
    ...call: CallArguments<O>
  ): Answer<FehlerBeschreibung, O> {
    return this.request(
      'getAufgabeFehlerBeschreibung',
      'GET',
      '/api/query/veranstaltungen/aufgaben/{aufgabeId}/fehler/beschreibung',
      { path: { aufgabeId } },
      call,
    );
  }

  getAufgabeFehlerBild<O extends Observe = 'body'>(
    aufgabeId: string,
    bildId: string,
    ...call: CallArguments<O>
  ): Answer<Blob, O> {
    return this.request(
      'getAufgabeFehlerBild',
      'GET',
      '/api/query/veranstaltungen/aufgaben/{aufgabeId}/fehlerbild/{bildId}',
      { path: { aufgabeId, bildId }, accept: [] },
      call,
    );
  }

  getAufgabeFehlerBildIds<O extends Observe = 'body'>(
    aufgabeId: string,
    ...call: CallArguments<O>
  ): Answer<FehlerBildIds, O> {
    return this.request(
      'getAufgabeFehlerBildIds',
      'GET',
      '/api/query/veranstaltungen/aufgaben/{aufgabeId}/fehler/bild_ids',
      { path: { aufgabeId }, mark: 'aufgabe_id' },
      call,
    );
  }

  getAufgabeFehlerBildScaled<O extends Observe = 'body'>(
    aufgabeId: string,
    bildId: string,
    width: number,
    height: number,
    ...call: CallArguments<O>
  ): Answer<Blob, O> {
    return this.request(
      'getAufgabeFehlerBildScaled',
      'GET',
      '/api/query/veranstaltungen/aufgaben/{aufgabeId}/fehlerbild/{bildId}/scale/{width}/{height}',
      { path: { aufgabeId, bildId, width, height }, accept: [] },
      call,
    );
  }
}
