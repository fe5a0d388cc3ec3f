// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { FunktionsbereichAnlegenRequest } from '../model/funktionsbereichAnlegenRequest';
import type { FunktionsbereichBenutzerRequest } from '../model/funktionsbereichBenutzerRequest';
import type { FunktionsbereichEmpfaengerRequest } from '../model/funktionsbereichEmpfaengerRequest';
import type { FunktionsbereichExpliziteFreigabeErforderlichFestlegenRequest } from '../model/funktionsbereichExpliziteFreigabeErforderlichFestlegenRequest';
import type { FunktionsbereichRequest } from '../model/funktionsbereichRequest';
import type { FunktionsbereichUmbenennenRequest } from '../model/funktionsbereichUmbenennenRequest';
import type { RolleRequest } from '../model/rolleRequest';
import { BASE_PATH } from '../variables';

@Injectable({ providedIn: 'root' })
export class FunktionsbereicheCommandService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  postFunktionsbereichAdminEntfernen<O extends Observe = 'body'>(
    body: FunktionsbereichBenutzerRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postFunktionsbereichAdminEntfernen',
      'POST',
      '/api/command/benutzerverwaltung/funktionsbereiche/admin/entfernen',
      { body },
      call,
    );
  }

  postFunktionsbereichAdminHinzufuegen<O extends Observe = 'body'>(
    body: FunktionsbereichBenutzerRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postFunktionsbereichAdminHinzufuegen',
      'POST',
      '/api/command/benutzerverwaltung/funktionsbereiche/admin/hinzufuegen',
      { body },
      call,
    );
  }

  postFunktionsbereichAnlegen<O extends Observe = 'body'>(
    body: FunktionsbereichAnlegenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postFunktionsbereichAnlegen',
      'POST',
      '/api/command/benutzerverwaltung/funktionsbereiche/anlegen',
      { body },
      call,
    );
  }

  postFunktionsbereichEMailBenachrichtigungBereitschaft<O extends Observe = 'body'>(
    body: FunktionsbereichEmpfaengerRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postFunktionsbereichEMailBenachrichtigungBereitschaft',
      'POST',
      '/api/command/benutzerverwaltung/funktionsbereiche/benachrichtigung/bereitschaft/email',
      { body },
      call,
    );
  }

  postFunktionsbereichEMailBenachrichtigungFehlerfall<O extends Observe = 'body'>(
    body: FunktionsbereichEmpfaengerRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postFunktionsbereichEMailBenachrichtigungFehlerfall',
      'POST',
      '/api/command/benutzerverwaltung/funktionsbereiche/benachrichtigung/fehlerfall/email',
      { body },
      call,
    );
  }

  postFunktionsbereichExpliziteFreigabeFestlegen<O extends Observe = 'body'>(
    body: FunktionsbereichExpliziteFreigabeErforderlichFestlegenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postFunktionsbereichExpliziteFreigabeFestlegen',
      'POST',
      '/api/command/benutzerverwaltung/funktionsbereiche/explizitefreigabe',
      { body },
      call,
    );
  }

  postFunktionsbereichFreigabeBerechtigungRolleEntfernen<O extends Observe = 'body'>(
    body: RolleRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postFunktionsbereichFreigabeBerechtigungRolleEntfernen',
      'POST',
      '/api/command/benutzerverwaltung/funktionsbereiche/freigabeberechtigung/rolle/entfernen',
      { body },
      call,
    );
  }

  postFunktionsbereichFreigabeBerechtigungRolleHinzufuegen<O extends Observe = 'body'>(
    body: RolleRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postFunktionsbereichFreigabeBerechtigungRolleHinzufuegen',
      'POST',
      '/api/command/benutzerverwaltung/funktionsbereiche/freigabeberechtigung/rolle/hinzufuegen',
      { body },
      call,
    );
  }

  postFunktionsbereichLoeschen<O extends Observe = 'body'>(
    body: FunktionsbereichRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postFunktionsbereichLoeschen',
      'POST',
      '/api/command/benutzerverwaltung/funktionsbereiche/loeschen',
      { body },
      call,
    );
  }

  postFunktionsbereichUmbenennen<O extends Observe = 'body'>(
    body: FunktionsbereichUmbenennenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postFunktionsbereichUmbenennen',
      'POST',
      '/api/command/benutzerverwaltung/funktionsbereiche/umbenennen',
      { body },
      call,
    );
  }
}
