// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { AufgabeModelRequest } from '../model/aufgabeModelRequest';
import type { AufgabeRequest } from '../model/aufgabeRequest';
import type { AufgabenBenutzerIdsRequest } from '../model/aufgabenBenutzerIdsRequest';
import type { ChecklisteHinzufuegenMultiRequest } from '../model/checklisteHinzufuegenMultiRequest';
import type { ChecklisteRequest } from '../model/checklisteRequest';
import type { VeranstaltungAktionEntfernenRequest } from '../model/veranstaltungAktionEntfernenRequest';
import type { VeranstaltungAktionErfassenRequest } from '../model/veranstaltungAktionErfassenRequest';
import type { VeranstaltungAktionReihenfolgeSetzenMultiRequest } from '../model/veranstaltungAktionReihenfolgeSetzenMultiRequest';
import type { VeranstaltungAnlegenRequest } from '../model/veranstaltungAnlegenRequest';
import type { VeranstaltungInfoKategorieEntfernenRequest } from '../model/veranstaltungInfoKategorieEntfernenRequest';
import type { VeranstaltungInfoKategorieErfassenRequest } from '../model/veranstaltungInfoKategorieErfassenRequest';
import type { VeranstaltungInfoKategorieReihenfolgeSetzenMultiRequest } from '../model/veranstaltungInfoKategorieReihenfolgeSetzenMultiRequest';
import type { VeranstaltungKopfdatenAktualisierenRequest } from '../model/veranstaltungKopfdatenAktualisierenRequest';
import type { VeranstaltungLogoAktualisierenRequest } from '../model/veranstaltungLogoAktualisierenRequest';
import type { VeranstaltungRequest } from '../model/veranstaltungRequest';
import type { VeranstaltungRolleRequest } from '../model/veranstaltungRolleRequest';
import { BASE_PATH } from '../variables';

/**
 * Sends the administrative changes to events, their tasks, checklists, actions and info
 * categories, each as one POST whose data travels entirely in the body. A method only picks its
 * operation name, URL and body type, then hands over to the inherited request; the class keeps no
 * state between calls. O defaults to 'body' and selects the form of the answer through the
 * trailing call options. Answers are typed unknown, so a caller must narrow a result before
 * reading it. Several methods share a body type, and there the URL alone decides what happens.
 */
@Injectable({ providedIn: 'root' })
export class AdminCommandService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  /**
   * Takes the same AufgabeRequest as postAufgabeDeaktivieren, so calling the wrong one of the two
   * still compiles.
   */
  postAufgabeAktivieren<O extends Observe = 'body'>(
    body: AufgabeRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postAufgabeAktivieren',
      'POST',
      '/api/command/veranstaltungen/admin/aufgaben/aktivieren',
      { body },
      call,
    );
  }

  /**
   * Takes AufgabeModelRequest, not the AufgabeRequest used for switching a task on or off.
   */
  postAufgabeAktualisieren<O extends Observe = 'body'>(
    body: AufgabeModelRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postAufgabeAktualisieren',
      'POST',
      '/api/command/veranstaltungen/admin/aufgaben/aktualisieren',
      { body },
      call,
    );
  }

  /**
   * Counterpart of postAufgabeAktivieren; the last path segment is what separates the two
   * requests.
   */
  postAufgabeDeaktivieren<O extends Observe = 'body'>(
    body: AufgabeRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postAufgabeDeaktivieren',
      'POST',
      '/api/command/veranstaltungen/admin/aufgaben/deaktivieren',
      { body },
      call,
    );
  }

  /**
   * Uses the same body type as the matching hinzufuegen call, so one request object can be used to
   * grant and later withdraw.
   */
  postAufgabenBenutzerBerechtigungenEntfernen<O extends Observe = 'body'>(
    body: AufgabenBenutzerIdsRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postAufgabenBenutzerBerechtigungenEntfernen',
      'POST',
      '/api/command/veranstaltungen/admin/aufgaben/berechtigungen/benutzer/entfernen',
      { body },
      call,
    );
  }

  /**
   * Goes to the same path as the removal except for the last segment, hinzufuegen instead of
   * entfernen.
   */
  postAufgabenBenutzerBerechtigungenHinzufuegen<O extends Observe = 'body'>(
    body: AufgabenBenutzerIdsRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postAufgabenBenutzerBerechtigungenHinzufuegen',
      'POST',
      '/api/command/veranstaltungen/admin/aufgaben/berechtigungen/benutzer/hinzufuegen',
      { body },
      call,
    );
  }

  /**
   * Has its own body type, so the object used for adding checklists is not declared as input here.
   */
  postChecklisteEntfernen<O extends Observe = 'body'>(
    body: ChecklisteRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postChecklisteEntfernen',
      'POST',
      '/api/command/veranstaltungen/admin/checklisten/entfernen',
      { body },
      call,
    );
  }

  /**
   * The only add operation for checklists in this class; the path ends in an extra multi segment.
   */
  postChecklisteHinzufuegenMulti<O extends Observe = 'body'>(
    body: ChecklisteHinzufuegenMultiRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postChecklisteHinzufuegenMulti',
      'POST',
      '/api/command/veranstaltungen/admin/checklisten/hinzufuegen/multi',
      { body },
      call,
    );
  }

  /**
   * Command paths use the singular aktion, while the reads in AdminQueryService use aktionen.
   */
  postVeranstaltungAktionEntfernen<O extends Observe = 'body'>(
    body: VeranstaltungAktionEntfernenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postVeranstaltungAktionEntfernen',
      'POST',
      '/api/command/veranstaltungen/admin/aktion/entfernen',
      { body },
      call,
    );
  }

  /**
   * The event is not part of the URL, so the body has to say where the action belongs.
   */
  postVeranstaltungAktionErfassen<O extends Observe = 'body'>(
    body: VeranstaltungAktionErfassenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postVeranstaltungAktionErfassen',
      'POST',
      '/api/command/veranstaltungen/admin/aktion/erfassen',
      { body },
      call,
    );
  }

  /**
   * Takes a Multi request although the method name does not say so, and the path ends in
   * reihenfolge without a verb.
   */
  postVeranstaltungAktionReihenfolgeSetzen<O extends Observe = 'body'>(
    body: VeranstaltungAktionReihenfolgeSetzenMultiRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postVeranstaltungAktionReihenfolgeSetzen',
      'POST',
      '/api/command/veranstaltungen/admin/aktion/reihenfolge',
      { body },
      call,
    );
  }

  /**
   * The answer is unknown, so any id of the new event it may carry is not visible to the type
   * checker.
   */
  postVeranstaltungAnlegen<O extends Observe = 'body'>(
    body: VeranstaltungAnlegenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postVeranstaltungAnlegen',
      'POST',
      '/api/command/veranstaltungen/admin/anlegen',
      { body },
      call,
    );
  }

  /**
   * Shares VeranstaltungRequest with the calls for copying, deleting, publishing, unpublishing and
   * reactivating, so the compiler cannot tell a mixed-up call among these six.
   */
  postVeranstaltungBeenden<O extends Observe = 'body'>(
    body: VeranstaltungRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postVeranstaltungBeenden',
      'POST',
      '/api/command/veranstaltungen/admin/beenden',
      { body },
      call,
    );
  }

  /**
   * Shares VeranstaltungRolleRequest with the call for the event leader; the role is chosen by the
   * URL segment beobachter, not by a separate argument.
   */
  postVeranstaltungBeobachterFestlegen<O extends Observe = 'body'>(
    body: VeranstaltungRolleRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postVeranstaltungBeobachterFestlegen',
      'POST',
      '/api/command/veranstaltungen/admin/rolle/beobachter',
      { body },
      call,
    );
  }

  /**
   * Removal and entry of an info category have separate body types, unlike the paired calls for
   * task permissions.
   */
  postVeranstaltungInfoKategorieEntfernen<O extends Observe = 'body'>(
    body: VeranstaltungInfoKategorieEntfernenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postVeranstaltungInfoKategorieEntfernen',
      'POST',
      '/api/command/veranstaltungen/admin/infokategorie/entfernen',
      { body },
      call,
    );
  }

  /**
   * Posts to the singular infokategorie; the corresponding reads use infokategorien.
   */
  postVeranstaltungInfoKategorieErfassen<O extends Observe = 'body'>(
    body: VeranstaltungInfoKategorieErfassenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postVeranstaltungInfoKategorieErfassen',
      'POST',
      '/api/command/veranstaltungen/admin/infokategorie/erfassen',
      { body },
      call,
    );
  }

  /**
   * Mirrors the ordering call for actions, with its own Multi body type and the path ending in
   * reihenfolge.
   */
  postVeranstaltungInfoKategorieReihenfolgeSetzen<O extends Observe = 'body'>(
    body: VeranstaltungInfoKategorieReihenfolgeSetzenMultiRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postVeranstaltungInfoKategorieReihenfolgeSetzen',
      'POST',
      '/api/command/veranstaltungen/admin/infokategorie/reihenfolge',
      { body },
      call,
    );
  }

  /**
   * The path stops at kopfdaten; the update is expressed by the method name and the POST alone.
   */
  postVeranstaltungKopfdatenAktualisieren<O extends Observe = 'body'>(
    body: VeranstaltungKopfdatenAktualisierenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postVeranstaltungKopfdatenAktualisieren',
      'POST',
      '/api/command/veranstaltungen/admin/kopfdaten',
      { body },
      call,
    );
  }

  /**
   * Needs no more than the VeranstaltungRequest used by the status calls, so there is no separate
   * argument for the copy's data.
   */
  postVeranstaltungKopieren<O extends Observe = 'body'>(
    body: VeranstaltungRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postVeranstaltungKopieren',
      'POST',
      '/api/command/veranstaltungen/admin/kopieren',
      { body },
      call,
    );
  }

  /**
   * Sent as a POST like the other commands, not as an HTTP DELETE. No confirmation happens here,
   * so a caller that wants one must ask first.
   */
  postVeranstaltungLoeschen<O extends Observe = 'body'>(
    body: VeranstaltungRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postVeranstaltungLoeschen',
      'POST',
      '/api/command/veranstaltungen/admin/loeschen',
      { body },
      call,
    );
  }

  /**
   * The logo has its own command and body type, apart from the one for the header data.
   */
  postVeranstaltungLogoAktualisieren<O extends Observe = 'body'>(
    body: VeranstaltungLogoAktualisierenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postVeranstaltungLogoAktualisieren',
      'POST',
      '/api/command/veranstaltungen/admin/logo',
      { body },
      call,
    );
  }

  /**
   * Counterpart of postVeranstaltungVeroeffentlichen with the same body; the path writes
   * nichtveroeffentlichen as one word.
   */
  postVeranstaltungNichtVeroeffentlichen<O extends Observe = 'body'>(
    body: VeranstaltungRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postVeranstaltungNichtVeroeffentlichen',
      'POST',
      '/api/command/veranstaltungen/admin/nichtveroeffentlichen',
      { body },
      call,
    );
  }

  /**
   * Takes the same request object as postVeranstaltungBeenden, with reaktivieren as the last
   * segment.
   */
  postVeranstaltungReaktivieren<O extends Observe = 'body'>(
    body: VeranstaltungRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postVeranstaltungReaktivieren',
      'POST',
      '/api/command/veranstaltungen/admin/reaktivieren',
      { body },
      call,
    );
  }

  /**
   * The method name contains Veranstaltungleiter but the path segment is veranstaltungsleiter, so
   * the URL cannot be derived from the name.
   */
  postVeranstaltungVeranstaltungleiterFestlegen<O extends Observe = 'body'>(
    body: VeranstaltungRolleRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postVeranstaltungVeranstaltungleiterFestlegen',
      'POST',
      '/api/command/veranstaltungen/admin/rolle/veranstaltungsleiter',
      { body },
      call,
    );
  }

  /**
   * Sends only the event request; nothing on the client checks the event's state beforehand.
   */
  postVeranstaltungVeroeffentlichen<O extends Observe = 'body'>(
    body: VeranstaltungRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postVeranstaltungVeroeffentlichen',
      'POST',
      '/api/command/veranstaltungen/admin/veroeffentlichen',
      { body },
      call,
    );
  }
}
