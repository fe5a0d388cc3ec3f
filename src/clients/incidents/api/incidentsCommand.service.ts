// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { IncidentAktualisieren2Request } from '../model/incidentAktualisieren2Request';
import type { IncidentAktualisierenRequest } from '../model/incidentAktualisierenRequest';
import type { IncidentAnlegen2Request } from '../model/incidentAnlegen2Request';
import type { IncidentBeschreibungRequest } from '../model/incidentBeschreibungRequest';
import type { IncidentBildRequest } from '../model/incidentBildRequest';
import type { IncidentDelegationRequest } from '../model/incidentDelegationRequest';
import type { IncidentFunkprotokollRequest } from '../model/incidentFunkprotokollRequest';
import type { IncidentMeldungRequest } from '../model/incidentMeldungRequest';
import type { IncidentRequest } from '../model/incidentRequest';
import type { IncidentsFunktionsbereichAbteilungRequest } from '../model/incidentsFunktionsbereichAbteilungRequest';
import type { IncidentsRolleBerechtigungenRequest } from '../model/incidentsRolleBerechtigungenRequest';
import type { IncidentsRolleOptionenRequest } from '../model/incidentsRolleOptionenRequest';
import { BASE_PATH } from '../variables';

/**
 * Posts the commands that change incidents, along with a few settings for roles and
 * Funktionsbereiche. Every method takes one body, adds its own name and a fixed path, and hands
 * both to the inherited request; the id of an incident is never part of the path, so it has to
 * travel in the body. All answers are typed unknown. The class remembers nothing between calls, so
 * it neither enforces an order of commands nor refreshes data read earlier.
 */
@Injectable({ providedIn: 'root' })
export class IncidentsCommandService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  /**
   * One of four commands here whose path lies outside /command/incident; it concerns a
   * Funktionsbereich, not a single incident.
   */
  postFunktionsbereichAbteilungSetzen<O extends Observe = 'body'>(
    body: IncidentsFunktionsbereichAbteilungRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postFunktionsbereichAbteilungSetzen',
      'POST',
      '/api/incidents/command/funktionsbereich/abteilung',
      { body },
      call,
    );
  }

  /**
   * The first of eight commands that share the IncidentRequest type. For these the path alone
   * carries the action, so calling the wrong one compiles and still sends a body of the right
   * shape.
   */
  postIncidentAbgeben<O extends Observe = 'body'>(
    body: IncidentRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request('postIncidentAbgeben', 'POST', '/api/incidents/command/incident/abgeben', { body }, call);
  }

  /**
   * Its counterpart is postIncidentReaktivieren, which takes the same body type, so one and the
   * same object can be used for both calls.
   */
  postIncidentAbschliessen<O extends Observe = 'body'>(
    body: IncidentRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postIncidentAbschliessen',
      'POST',
      '/api/incidents/command/incident/abschliessen',
      { body },
      call,
    );
  }

  /**
   * Exists beside postIncidentAktualisieren2 with a different path and a different body type. When
   * moving a caller from one to the other, change the body together with the method name.
   */
  postIncidentAktualisieren<O extends Observe = 'body'>(
    body: IncidentAktualisierenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postIncidentAktualisieren',
      'POST',
      '/api/incidents/command/incident/aktualisieren',
      { body },
      call,
    );
  }

  postIncidentAktualisieren2<O extends Observe = 'body'>(
    body: IncidentAktualisieren2Request,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postIncidentAktualisieren2',
      'POST',
      '/api/incidents/command/incident/aktualisieren2',
      { body },
      call,
    );
  }

  /**
   * Creates from an IncidentBeschreibungRequest, the type that
   * postIncidentTitelUndBeschreibungSetzen also uses to change an existing incident.
   */
  postIncidentAnlegen<O extends Observe = 'body'>(
    body: IncidentBeschreibungRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request('postIncidentAnlegen', 'POST', '/api/incidents/command/incident/anlegen', { body }, call);
  }

  /**
   * Unlike postIncidentAnlegen, this takes IncidentAnlegen2Request, a type no other command here
   * uses.
   */
  postIncidentAnlegen2<O extends Observe = 'body'>(
    body: IncidentAnlegen2Request,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request('postIncidentAnlegen2', 'POST', '/api/incidents/command/incident/anlegen2', { body }, call);
  }

  /**
   * The path extends that of postIncidentAnlegen by one segment, /anlegen/funkprotokoll, so a path
   * filter that matches the prefix /anlegen catches this command and postIncidentAnlegen2 as well.
   */
  postIncidentAnlegenAusFunkprotokoll<O extends Observe = 'body'>(
    body: IncidentFunkprotokollRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postIncidentAnlegenAusFunkprotokoll',
      'POST',
      '/api/incidents/command/incident/anlegen/funkprotokoll',
      { body },
      call,
    );
  }

  /**
   * Removing and adding an image use the same IncidentBildRequest type; the final path segment
   * makes the difference.
   */
  postIncidentBildEntfernen<O extends Observe = 'body'>(
    body: IncidentBildRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postIncidentBildEntfernen',
      'POST',
      '/api/incidents/command/incident/bild/entfernen',
      { body },
      call,
    );
  }

  postIncidentBildHinzufuegen<O extends Observe = 'body'>(
    body: IncidentBildRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postIncidentBildHinzufuegen',
      'POST',
      '/api/incidents/command/incident/bild/hinzufuegen',
      { body },
      call,
    );
  }

  /**
   * Delegating needs more than an IncidentRequest and so has a body type of its own, whereas
   * postIncidentAbgeben and postIncidentUebernehmen make do with the shared one.
   */
  postIncidentDelegieren<O extends Observe = 'body'>(
    body: IncidentDelegationRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request('postIncidentDelegieren', 'POST', '/api/incidents/command/incident/delegieren', { body }, call);
  }

  /**
   * Updating, removing and recording a message all take IncidentMeldungRequest. The type therefore
   * cannot express which fields matter to just one of the three actions.
   */
  postIncidentMeldungAktualisieren<O extends Observe = 'body'>(
    body: IncidentMeldungRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postIncidentMeldungAktualisieren',
      'POST',
      '/api/incidents/command/incident/meldung/aktualisieren',
      { body },
      call,
    );
  }

  postIncidentMeldungEntfernen<O extends Observe = 'body'>(
    body: IncidentMeldungRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postIncidentMeldungEntfernen',
      'POST',
      '/api/incidents/command/incident/meldung/entfernen',
      { body },
      call,
    );
  }

  postIncidentMeldungErfassen<O extends Observe = 'body'>(
    body: IncidentMeldungRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postIncidentMeldungErfassen',
      'POST',
      '/api/incidents/command/incident/meldung/erfassen',
      { body },
      call,
    );
  }

  /**
   * The path uses the short form nok where the method name says NichtOk; postIncidentOkErfassen
   * ends in ok. The two differ by one letter in a request log.
   */
  postIncidentNichtOkErfassen<O extends Observe = 'body'>(
    body: IncidentRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request('postIncidentNichtOkErfassen', 'POST', '/api/incidents/command/incident/nok', { body }, call);
  }

  postIncidentOkErfassen<O extends Observe = 'body'>(
    body: IncidentRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request('postIncidentOkErfassen', 'POST', '/api/incidents/command/incident/ok', { body }, call);
  }

  /**
   * Pinning is switched by two separate commands and not by a flag in the body, so a toggle in the
   * interface has to choose the method from the current state.
   */
  postIncidentPinnwandAktivieren<O extends Observe = 'body'>(
    body: IncidentRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postIncidentPinnwandAktivieren',
      'POST',
      '/api/incidents/command/incident/pinnwand/aktivieren',
      { body },
      call,
    );
  }

  postIncidentPinnwandDeaktivieren<O extends Observe = 'body'>(
    body: IncidentRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postIncidentPinnwandDeaktivieren',
      'POST',
      '/api/incidents/command/incident/pinnwand/deaktivieren',
      { body },
      call,
    );
  }

  postIncidentReaktivieren<O extends Observe = 'body'>(
    body: IncidentRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postIncidentReaktivieren',
      'POST',
      '/api/incidents/command/incident/reaktivieren',
      { body },
      call,
    );
  }

  /**
   * The path ends in titel although the name and body type cover the description too.
   */
  postIncidentTitelUndBeschreibungSetzen<O extends Observe = 'body'>(
    body: IncidentBeschreibungRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postIncidentTitelUndBeschreibungSetzen',
      'POST',
      '/api/incidents/command/incident/titel',
      { body },
      call,
    );
  }

  postIncidentUebernehmen<O extends Observe = 'body'>(
    body: IncidentRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postIncidentUebernehmen',
      'POST',
      '/api/incidents/command/incident/uebernehmen',
      { body },
      call,
    );
  }

  /**
   * Sets permissions with a dedicated body type, apart from the two role commands below, which
   * share IncidentsRolleOptionenRequest.
   */
  postIncidentsRolleBerechtigungenSetzen<O extends Observe = 'body'>(
    body: IncidentsRolleBerechtigungenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postIncidentsRolleBerechtigungenSetzen',
      'POST',
      '/api/incidents/command/rolle/berechtigungen',
      { body },
      call,
    );
  }

  /**
   * Has the same body type as postRolleZentraleSetzen; the segment abteilung or zentrale decides
   * which setting of the role is written. Setting both takes two requests, and one can fail after
   * the other has succeeded.
   */
  postRolleAbteilungSetzen<O extends Observe = 'body'>(
    body: IncidentsRolleOptionenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request('postRolleAbteilungSetzen', 'POST', '/api/incidents/command/rolle/abteilung', { body }, call);
  }

  postRolleZentraleSetzen<O extends Observe = 'body'>(
    body: IncidentsRolleOptionenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request('postRolleZentraleSetzen', 'POST', '/api/incidents/command/rolle/zentrale', { body }, call);
  }
}
