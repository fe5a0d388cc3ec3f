// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { PrueflaufAufgabeBemerkung } from '../model/prueflaufAufgabeBemerkung';
import type { PrueflaufBemerkung } from '../model/prueflaufBemerkung';
import type { PrueflaufBerechtigung } from '../model/prueflaufBerechtigung';
import type { PrueflaufDetail } from '../model/prueflaufDetail';
import type { PrueflaufRequest } from '../model/prueflaufRequest';
import type { PrueflaufStatusRequest } from '../model/prueflaufStatusRequest';
import type { VeranstaltungPrueflaufStatus } from '../model/veranstaltungPrueflaufStatus';
import type { VeranstaltungPruefplanRollenListe } from '../model/veranstaltungPruefplanRollenListe';
import { BASE_PATH } from '../variables';

@Injectable({ providedIn: 'root' })
export class PrueflaufQueryService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  getPrueflaufAufgabeBemerkung<O extends Observe = 'body'>(
    prueflaufId: string,
    aufgabeId: string,
    ...call: CallArguments<O>
  ): Answer<PrueflaufAufgabeBemerkung, O> {
    return this.request(
      'getPrueflaufAufgabeBemerkung',
      'GET',
      '/api/qschecks/query/prueflauf/{prueflaufId}/aufgaben/{aufgabeId}/bemerkung',
      { path: { prueflaufId, aufgabeId }, mark: 'prueflauf_id' },
      call,
    );
  }

  getPrueflaufAufgabeBild<O extends Observe = 'body'>(
    prueflaufId: string,
    aufgabeId: string,
    bildId?: string | null,
    width?: number | null,
    height?: number | null,
    ...call: CallArguments<O>
  ): Answer<Blob, O> {
    return this.request(
      'getPrueflaufAufgabeBild',
      'GET',
      '/api/qschecks/query/prueflauf/{prueflaufId}/aufgaben/{aufgabeId}/bild',
      { path: { prueflaufId, aufgabeId }, query: { bild_id: bildId, width, height }, accept: [] },
      call,
    );
  }

  getPrueflaufBemerkung<O extends Observe = 'body'>(
    prueflaufId: string,
    ...call: CallArguments<O>
  ): Answer<PrueflaufBemerkung, O> {
    return this.request(
      'getPrueflaufBemerkung',
      'GET',
      '/api/qschecks/query/prueflauf/{prueflaufId}/bemerkung',
      { path: { prueflaufId }, mark: 'prueflauf_id' },
      call,
    );
  }

  getPrueflaufBerechtigung<O extends Observe = 'body'>(
    body: PrueflaufStatusRequest,
    ...call: CallArguments<O>
  ): Answer<PrueflaufBerechtigung, O> {
    return this.request(
      'getPrueflaufBerechtigung',
      'POST',
      '/api/qschecks/query/prueflauf/berechtigung/prueflauf',
      { body },
      call,
    );
  }

  getPrueflaufBild<O extends Observe = 'body'>(
    prueflaufId: string,
    bildId?: string | null,
    width?: number | null,
    height?: number | null,
    ...call: CallArguments<O>
  ): Answer<Blob, O> {
    return this.request(
      'getPrueflaufBild',
      'GET',
      '/api/qschecks/query/prueflauf/{prueflaufId}/bild',
      { path: { prueflaufId }, query: { bild_id: bildId, width, height }, accept: [] },
      call,
    );
  }

  getVeranstaltungPrueflauf<O extends Observe = 'body'>(
    body: PrueflaufRequest,
    ...call: CallArguments<O>
  ): Answer<PrueflaufDetail, O> {
    return this.request(
      'getVeranstaltungPrueflauf',
      'POST',
      '/api/qschecks/query/prueflauf/veranstaltungen/prueflauf',
      { body, mark: 'prueflauf_id' },
      call,
    );
  }

  getVeranstaltungPrueflaufStatus<O extends Observe = 'body'>(
    body: PrueflaufStatusRequest,
    ...call: CallArguments<O>
  ): Answer<VeranstaltungPrueflaufStatus, O> {
    return this.request(
      'getVeranstaltungPrueflaufStatus',
      'POST',
      '/api/qschecks/query/prueflauf/veranstaltung/prueflaufstatus',
      { body },
      call,
    );
  }

  getVeranstaltungPruefplanRollenListe<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<VeranstaltungPruefplanRollenListe, O> {
    return this.request(
      'getVeranstaltungPruefplanRollenListe',
      'GET',
      '/api/qschecks/query/prueflauf/veranstaltungen/{veranstaltungId}/pruefplanrollenliste',
      { path: { veranstaltungId } },
      call,
    );
  }
}
