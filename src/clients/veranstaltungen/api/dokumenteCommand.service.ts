// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { DokumentAktualisierenRequest } from '../model/dokumentAktualisierenRequest';
import type { DokumentBerechtigungMultiRequest } from '../model/dokumentBerechtigungMultiRequest';
import type { DokumentBerechtigungRequest } from '../model/dokumentBerechtigungRequest';
import type { DokumentEntfernenRequest } from '../model/dokumentEntfernenRequest';
import type { DokumentHinzufuegenRequest } from '../model/dokumentHinzufuegenRequest';
import type { DokumentUploadAktualisierenRequest } from '../model/dokumentUploadAktualisierenRequest';
import { BASE_PATH } from '../variables';

@Injectable({ providedIn: 'root' })
export class DokumenteCommandService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  postDokumentAktualisieren<O extends Observe = 'body'>(
    body: DokumentAktualisierenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postDokumentAktualisieren',
      'POST',
      '/api/command/veranstaltungen/dokumente/aktualisieren',
      { body },
      call,
    );
  }

  postDokumentBearbeitenBerechtigungEntfernen<O extends Observe = 'body'>(
    body: DokumentBerechtigungRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postDokumentBearbeitenBerechtigungEntfernen',
      'POST',
      '/api/command/veranstaltungen/dokumente/berechtigung/bearbeiten/entfernen',
      { body },
      call,
    );
  }

  postDokumentBearbeitenBerechtigungEntfernenMulti<O extends Observe = 'body'>(
    body: DokumentBerechtigungMultiRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postDokumentBearbeitenBerechtigungEntfernenMulti',
      'POST',
      '/api/command/veranstaltungen/dokumente/berechtigung/bearbeiten/entfernen/multi',
      { body },
      call,
    );
  }

  postDokumentBearbeitenBerechtigungHinzufuegen<O extends Observe = 'body'>(
    body: DokumentBerechtigungRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postDokumentBearbeitenBerechtigungHinzufuegen',
      'POST',
      '/api/command/veranstaltungen/dokumente/berechtigung/bearbeiten/hinzufuegen',
      { body },
      call,
    );
  }

  postDokumentBearbeitenBerechtigungHinzufuegenMulti<O extends Observe = 'body'>(
    body: DokumentBerechtigungMultiRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postDokumentBearbeitenBerechtigungHinzufuegenMulti',
      'POST',
      '/api/command/veranstaltungen/dokumente/berechtigung/bearbeiten/hinzufuegen/multi',
      { body },
      call,
    );
  }

  postDokumentBerechtigungEntfernen<O extends Observe = 'body'>(
    body: DokumentBerechtigungRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postDokumentBerechtigungEntfernen',
      'POST',
      '/api/command/veranstaltungen/dokumente/berechtigung/entfernen',
      { body },
      call,
    );
  }

  postDokumentBerechtigungEntfernenMulti<O extends Observe = 'body'>(
    body: DokumentBerechtigungMultiRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postDokumentBerechtigungEntfernenMulti',
      'POST',
      '/api/command/veranstaltungen/dokumente/berechtigung/entfernen/multi',
      { body },
      call,
    );
  }

  postDokumentBerechtigungHinzufuegen<O extends Observe = 'body'>(
    body: DokumentBerechtigungRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postDokumentBerechtigungHinzufuegen',
      'POST',
      '/api/command/veranstaltungen/dokumente/berechtigung/hinzufuegen',
      { body },
      call,
    );
  }

  postDokumentBerechtigungHinzufuegenMulti<O extends Observe = 'body'>(
    body: DokumentBerechtigungMultiRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postDokumentBerechtigungHinzufuegenMulti',
      'POST',
      '/api/command/veranstaltungen/dokumente/berechtigung/hinzufuegen/multi',
      { body },
      call,
    );
  }

  postDokumentEntfernen<O extends Observe = 'body'>(
    body: DokumentEntfernenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postDokumentEntfernen',
      'POST',
      '/api/command/veranstaltungen/dokumente/entfernen',
      { body },
      call,
    );
  }

  postDokumentHinzufuegen<O extends Observe = 'body'>(
    body: DokumentHinzufuegenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postDokumentHinzufuegen',
      'POST',
      '/api/command/veranstaltungen/dokumente/hinzufuegen',
      { body },
      call,
    );
  }

  postDokumentUploadAktualisieren<O extends Observe = 'body'>(
    body: DokumentUploadAktualisierenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postDokumentUploadAktualisieren',
      'POST',
      '/api/command/veranstaltungen/dokumente/uploadaktualisieren',
      { body },
      call,
    );
  }
}
