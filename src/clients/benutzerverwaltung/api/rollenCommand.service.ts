// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { RolleAnlegenRequest } from '../model/rolleAnlegenRequest';
import type { RolleBenutzerMultiRequest } from '../model/rolleBenutzerMultiRequest';
import type { RolleBenutzerRequest } from '../model/rolleBenutzerRequest';
import type { RolleDienstplanSichtbarkeitFestlegenRequest } from '../model/rolleDienstplanSichtbarkeitFestlegenRequest';
import type { RolleExternerAnsprechpartnerFestlegenRequest } from '../model/rolleExternerAnsprechpartnerFestlegenRequest';
import type { RolleRequest } from '../model/rolleRequest';
import type { RolleUmbenennenRequest } from '../model/rolleUmbenennenRequest';
import type { RolleVeranstaltungHomeSichtbarkeitFestlegenRequest } from '../model/rolleVeranstaltungHomeSichtbarkeitFestlegenRequest';
import { BASE_PATH } from '../variables';

@Injectable({ providedIn: 'root' })
export class RollenCommandService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  postRolleAnlegen<O extends Observe = 'body'>(
    body: RolleAnlegenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request('postRolleAnlegen', 'POST', '/api/command/benutzerverwaltung/rollen/anlegen', { body }, call);
  }

  postRolleBenutzerEntfernen<O extends Observe = 'body'>(
    body: RolleBenutzerRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postRolleBenutzerEntfernen',
      'POST',
      '/api/command/benutzerverwaltung/rollen/benutzer/entfernen',
      { body },
      call,
    );
  }

  postRolleBenutzerHinzufuegen<O extends Observe = 'body'>(
    body: RolleBenutzerRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postRolleBenutzerHinzufuegen',
      'POST',
      '/api/command/benutzerverwaltung/rollen/benutzer/hinzufuegen',
      { body },
      call,
    );
  }

  postRolleBenutzerHinzufuegenMulti<O extends Observe = 'body'>(
    body: RolleBenutzerMultiRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postRolleBenutzerHinzufuegenMulti',
      'POST',
      '/api/command/benutzerverwaltung/rollen/benutzer/hinzufuegen/multi',
      { body },
      call,
    );
  }

  postRolleDienstplanSichtbarkeitFestlegen<O extends Observe = 'body'>(
    body: RolleDienstplanSichtbarkeitFestlegenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postRolleDienstplanSichtbarkeitFestlegen',
      'POST',
      '/api/command/benutzerverwaltung/rollen/dienstplansichtbar',
      { body },
      call,
    );
  }

  postRolleExternerAnsprechpartnerFestlegen<O extends Observe = 'body'>(
    body: RolleExternerAnsprechpartnerFestlegenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postRolleExternerAnsprechpartnerFestlegen',
      'POST',
      '/api/command/benutzerverwaltung/rollen/externeransprechpartner',
      { body },
      call,
    );
  }

  postRolleLoeschen<O extends Observe = 'body'>(body: RolleRequest, ...call: CallArguments<O>): Answer<unknown, O> {
    return this.request('postRolleLoeschen', 'POST', '/api/command/benutzerverwaltung/rollen/loeschen', { body }, call);
  }

  postRolleUmbenennen<O extends Observe = 'body'>(
    body: RolleUmbenennenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postRolleUmbenennen',
      'POST',
      '/api/command/benutzerverwaltung/rollen/umbenennen',
      { body },
      call,
    );
  }

  postRolleVeranstaltungHomeSichtbarkeitFestlegen<O extends Observe = 'body'>(
    body: RolleVeranstaltungHomeSichtbarkeitFestlegenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postRolleVeranstaltungHomeSichtbarkeitFestlegen',
      'POST',
      '/api/command/benutzerverwaltung/rollen/veranstaltunghomesichtbar',
      { body },
      call,
    );
  }
}
