// Generated from api/displaysteuerung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { BereichKopfdatenRequest } from '../model/bereichKopfdatenRequest';
import type { BereichLogoRequest } from '../model/bereichLogoRequest';
import type { BereichRequest } from '../model/bereichRequest';
import type { BereichRolleMultiRequest } from '../model/bereichRolleMultiRequest';
import type { BereichRolleRequest } from '../model/bereichRolleRequest';
import type { BereichTriggerDatenRequest } from '../model/bereichTriggerDatenRequest';
import type { BereichTriggerReihenfolgeRequest } from '../model/bereichTriggerReihenfolgeRequest';
import type { BereichTriggerRequest } from '../model/bereichTriggerRequest';
import { BASE_PATH } from '../variables';

/**
 * Posts the commands that administer areas: the area itself, its header data and logo, its roles
 * and its triggers. Each method sends one body to its own path under /command/verwalten/bereich
 * through the inherited request. Nothing is kept between calls, so a changed area has to be read
 * again through a query service. Apart from BereichTriggerRequest, the body types are open
 * records, which means the compiler checks neither field names nor whether a body fits the method
 * it is passed to.
 */
@Injectable({ providedIn: 'root' })
export class VerwaltenCommandService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  postBereichAnlegen<O extends Observe = 'body'>(body: BereichRequest, ...call: CallArguments<O>): Answer<unknown, O> {
    return this.request(
      'postBereichAnlegen',
      'POST',
      '/api/displaysteuerung/command/verwalten/bereich/anlegen',
      { body },
      call,
    );
  }

  /**
   * Takes the same BereichRequest type as postBereichAnlegen, so only the path separates creating
   * from removing; mixing up the two methods compiles.
   */
  postBereichEntfernen<O extends Observe = 'body'>(
    body: BereichRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postBereichEntfernen',
      'POST',
      '/api/displaysteuerung/command/verwalten/bereich/entfernen',
      { body },
      call,
    );
  }

  /**
   * Header data has its own path and body type, apart from the logo, so changing both takes two
   * requests that can succeed or fail separately.
   */
  postBereichKopfdatenAktualisieren<O extends Observe = 'body'>(
    body: BereichKopfdatenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postBereichKopfdatenAktualisieren',
      'POST',
      '/api/displaysteuerung/command/verwalten/bereich/kopfdaten',
      { body },
      call,
    );
  }

  postBereichLogoAktualisieren<O extends Observe = 'body'>(
    body: BereichLogoRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postBereichLogoAktualisieren',
      'POST',
      '/api/displaysteuerung/command/verwalten/bereich/logo',
      { body },
      call,
    );
  }

  /**
   * Shares its body type with postBereichRolleHinzufuegen; the last path segment, entfernen or
   * hinzufuegen, decides what happens to the role.
   */
  postBereichRolleEntfernen<O extends Observe = 'body'>(
    body: BereichRolleRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postBereichRolleEntfernen',
      'POST',
      '/api/displaysteuerung/command/verwalten/bereich/rolle/entfernen',
      { body },
      call,
    );
  }

  postBereichRolleHinzufuegen<O extends Observe = 'body'>(
    body: BereichRolleRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postBereichRolleHinzufuegen',
      'POST',
      '/api/displaysteuerung/command/verwalten/bereich/rolle/hinzufuegen',
      { body },
      call,
    );
  }

  /**
   * Uses a path and a body type of its own for several roles in one request.
   * BereichRolleMultiRequest is an open record too, so a body meant for the single variant is
   * accepted here without a compile error.
   */
  postBereichRolleHinzufuegenMulti<O extends Observe = 'body'>(
    body: BereichRolleMultiRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postBereichRolleHinzufuegenMulti',
      'POST',
      '/api/displaysteuerung/command/verwalten/bereich/rolle/hinzufuegen/multi',
      { body },
      call,
    );
  }

  postBereichTriggerAktualisieren<O extends Observe = 'body'>(
    body: BereichTriggerDatenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postBereichTriggerAktualisieren',
      'POST',
      '/api/displaysteuerung/command/verwalten/bereich/trigger/aktualisieren',
      { body },
      call,
    );
  }

  /**
   * Needs the full BereichTriggerRequest, the type that also serves for firing a trigger, so
   * zeitpunkt_utc must be filled in even though the call removes the trigger.
   */
  postBereichTriggerEntfernen<O extends Observe = 'body'>(
    body: BereichTriggerRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postBereichTriggerEntfernen',
      'POST',
      '/api/displaysteuerung/command/verwalten/bereich/trigger/entfernen',
      { body },
      call,
    );
  }

  /**
   * Has the same body type as postBereichTriggerAktualisieren, and again just the path tells
   * adding from updating.
   */
  postBereichTriggerHinzufuegen<O extends Observe = 'body'>(
    body: BereichTriggerDatenRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postBereichTriggerHinzufuegen',
      'POST',
      '/api/displaysteuerung/command/verwalten/bereich/trigger/hinzufuegen',
      { body },
      call,
    );
  }

  /**
   * Order is set by a separate command with its own body type, not through the trigger update.
   */
  postBereichTriggerReihenfolgeSetzen<O extends Observe = 'body'>(
    body: BereichTriggerReihenfolgeRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postBereichTriggerReihenfolgeSetzen',
      'POST',
      '/api/displaysteuerung/command/verwalten/bereich/trigger/reihenfolge',
      { body },
      call,
    );
  }
}
