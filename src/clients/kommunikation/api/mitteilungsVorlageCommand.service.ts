// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { MitteilungsVorlageDatenRequest } from '../model/mitteilungsVorlageDatenRequest';
import type { MitteilungsVorlageRequest } from '../model/mitteilungsVorlageRequest';
import type { MitteilungsVorlageRolleMultiRequest } from '../model/mitteilungsVorlageRolleMultiRequest';
import type { MitteilungsVorlageTypMultiRequest } from '../model/mitteilungsVorlageTypMultiRequest';
import { BASE_PATH } from '../variables';

/**
 * Changes mitteilungsvorlagen through eight POST calls. Create and update share one request type,
 * remove and copy share another, and the empfaenger rollen and veranstaltungstypen each have an
 * add and remove pair with a multi request. The four request types are all open records, so
 * passing one in place of another still compiles and the right body is up to the caller. The
 * answers are unknown; the typed reads are in MitteilungsVorlageQueryService.
 */
@Injectable({ providedIn: 'root' })
export class MitteilungsVorlageCommandService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  postMitteilungsVorlageAktualisieren<O extends Observe = 'body'>(
    body: MitteilungsVorlageDatenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    // The body type is the same as for postMitteilungsVorlageAnlegen, so the path is what
    // separates an update from a create.
    return this.request(
      'postMitteilungsVorlageAktualisieren',
      'POST',
      '/api/command/kommunikation/mitteilungsvorlagen/aktualisieren',
      { body },
      call,
    );
  }

  postMitteilungsVorlageAnlegen<O extends Observe = 'body'>(
    body: MitteilungsVorlageDatenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    // As the answer is unknown, its type does not promise the id of the new vorlage; code that
    // needs one has to check for it.
    return this.request(
      'postMitteilungsVorlageAnlegen',
      'POST',
      '/api/command/kommunikation/mitteilungsvorlagen/anlegen',
      { body },
      call,
    );
  }

  postMitteilungsVorlageEmpfaengerRollenEntfernen<O extends Observe = 'body'>(
    body: MitteilungsVorlageRolleMultiRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    // The method name puts Empfaenger before Rollen, while the path has rollen/empfaenger; keep
    // the path order when editing.
    return this.request(
      'postMitteilungsVorlageEmpfaengerRollenEntfernen',
      'POST',
      '/api/command/kommunikation/mitteilungsvorlagen/rollen/empfaenger/entfernen',
      { body },
      call,
    );
  }

  postMitteilungsVorlageEmpfaengerRollenHinzufuegen<O extends Observe = 'body'>(
    body: MitteilungsVorlageRolleMultiRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postMitteilungsVorlageEmpfaengerRollenHinzufuegen',
      'POST',
      '/api/command/kommunikation/mitteilungsvorlagen/rollen/empfaenger/hinzufuegen',
      { body },
      call,
    );
  }

  postMitteilungsVorlageEntfernen<O extends Observe = 'body'>(
    body: MitteilungsVorlageRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    // This path ends in entfernen directly below mitteilungsvorlagen, whereas the rollen and
    // veranstaltungstypen removals have segments in between. Dropping those segments there would
    // turn the call into this one.
    return this.request(
      'postMitteilungsVorlageEntfernen',
      'POST',
      '/api/command/kommunikation/mitteilungsvorlagen/entfernen',
      { body },
      call,
    );
  }

  postMitteilungsVorlageKopieren<O extends Observe = 'body'>(
    body: MitteilungsVorlageRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    // Takes the same request type as postMitteilungsVorlageEntfernen, so a mix-up of the two
    // methods is not caught by the compiler.
    return this.request(
      'postMitteilungsVorlageKopieren',
      'POST',
      '/api/command/kommunikation/mitteilungsvorlagen/kopieren',
      { body },
      call,
    );
  }

  postMitteilungsVorlageVeranstaltungsTypenEntfernen<O extends Observe = 'body'>(
    body: MitteilungsVorlageTypMultiRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postMitteilungsVorlageVeranstaltungsTypenEntfernen',
      'POST',
      '/api/command/kommunikation/mitteilungsvorlagen/veranstaltungstypen/entfernen',
      { body },
      call,
    );
  }

  postMitteilungsVorlageVeranstaltungsTypenHinzufuegen<O extends Observe = 'body'>(
    body: MitteilungsVorlageTypMultiRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    // Mirrors the entfernen call with the same body type; only the last path segment decides
    // whether the typen are added or removed. The list of typen can be read with
    // getMitteilungsVorlageVeranstaltungsTypen.
    return this.request(
      'postMitteilungsVorlageVeranstaltungsTypenHinzufuegen',
      'POST',
      '/api/command/kommunikation/mitteilungsvorlagen/veranstaltungstypen/hinzufuegen',
      { body },
      call,
    );
  }
}
