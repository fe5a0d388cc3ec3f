// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { AufgabeErinnerungNotification } from '../model/aufgabeErinnerungNotification';
import type { AufgabeEskalationNotification } from '../model/aufgabeEskalationNotification';
import type { AufgabeIdentifier } from '../model/aufgabeIdentifier';
import type { AufgabeNichtOkNotification } from '../model/aufgabeNichtOkNotification';
import type { ChecklisteIdentifier } from '../model/checklisteIdentifier';
import type { ConstantTypeInfo } from '../model/constantTypeInfo';
import type { DokumentIdentifier } from '../model/dokumentIdentifier';
import type { EntityTypeInfo } from '../model/entityTypeInfo';
import type { FehlerIdentifier } from '../model/fehlerIdentifier';
import type { FunktionsbereichIdentifier } from '../model/funktionsbereichIdentifier';
import type { FunktionsbereichOkNotification } from '../model/funktionsbereichOkNotification';
import type { MeinDienstplanNotification } from '../model/meinDienstplanNotification';
import type { MeldeartIdentifier } from '../model/meldeartIdentifier';
import type { NotificationMessageTypeInfo } from '../model/notificationMessageTypeInfo';
import type { RolleIdentifier } from '../model/rolleIdentifier';
import type { VeranstaltungIdentifier } from '../model/veranstaltungIdentifier';
import type { VeranstaltungenMandantOptions } from '../model/veranstaltungenMandantOptions';
import { BASE_PATH } from '../variables';

/**
 * Reads template and type information for the Veranstaltungen area: one notification or identifier
 * object per call, lists of types and constants, the Mandant options, and XML and XSD files for
 * the Prüfbericht. None of the methods takes an id or another argument of its own; the caller
 * passes just the call arguments, which go on to the inherited request. The addresses start with
 * /api/veranstaltungen/templates, without the 'query' segment that the query services use. What
 * differs from method to method is the end of the address, the answer type and the options that go
 * with it.
 */
@Injectable({ providedIn: 'root' })
export class VeranstaltungenTemplatesService extends RestService {
  /**
   * Passes on the same BASE_PATH import as the other services of this folder, so changing it
   * affects them all, not just the templates.
   */
  constructor() {
    super(BASE_PATH);
  }

  getAufgabeErinnerungNotification<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<AufgabeErinnerungNotification, O> {
    // An empty options object is still passed, because the call arguments come after it as the
    // fifth argument.
    return this.request(
      'getAufgabeErinnerungNotification',
      'GET',
      '/api/veranstaltungen/templates/notifications/aufgabeerinnerung',
      {},
      call,
    );
  }

  getAufgabeEskalationNotification<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<AufgabeEskalationNotification, O> {
    return this.request(
      'getAufgabeEskalationNotification',
      'GET',
      '/api/veranstaltungen/templates/notifications/aufgabeeskalation',
      {},
      call,
    );
  }

  getAufgabeNichtOkNotification<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<AufgabeNichtOkNotification, O> {
    // The last segment is the notification name in lower case and without separators:
    // AufgabeNichtOk becomes 'aufgabenichtok'. The sibling notification methods follow the same
    // scheme.
    return this.request(
      'getAufgabeNichtOkNotification',
      'GET',
      '/api/veranstaltungen/templates/notifications/aufgabenichtok',
      {},
      call,
    );
  }

  getFunktionsbereichOkNotification<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<FunktionsbereichOkNotification, O> {
    return this.request(
      'getFunktionsbereichOkNotification',
      'GET',
      '/api/veranstaltungen/templates/notifications/funktionsbereichok',
      {},
      call,
    );
  }

  /**
   * The result describes the notification about a Dienstplan; the Dienstplan of a Veranstaltung
   * itself is read by getVeranstaltungDienstplan in VeranstaltungenQueryService.
   */
  getMeinDienstplanNotification<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<MeinDienstplanNotification, O> {
    return this.request(
      'getMeinDienstplanNotification',
      'GET',
      '/api/veranstaltungen/templates/notifications/meindienstplan',
      {},
      call,
    );
  }

  getNotificationTypes<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<NotificationMessageTypeInfo[], O> {
    // Answers with an array of type descriptions under 'notificationtypes', a segment next to
    // 'notifications', where the single notification objects are found.
    return this.request(
      'getNotificationTypes',
      'GET',
      '/api/veranstaltungen/templates/notificationtypes',
      { mark: '[]' },
      call,
    );
  }

  /**
   * Returns one AufgabeIdentifier object, not a list, and takes no id. It therefore can't be used
   * to look up a particular Aufgabe. The other identifier methods work the same way.
   */
  getAufgabeIdentifier<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<AufgabeIdentifier, O> {
    return this.request('getAufgabeIdentifier', 'GET', '/api/veranstaltungen/templates/identifier/aufgabe', {}, call);
  }

  getChecklisteIdentifier<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<ChecklisteIdentifier, O> {
    return this.request(
      'getChecklisteIdentifier',
      'GET',
      '/api/veranstaltungen/templates/identifier/checkliste',
      {},
      call,
    );
  }

  getDokumentIdentifier<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<DokumentIdentifier, O> {
    return this.request('getDokumentIdentifier', 'GET', '/api/veranstaltungen/templates/identifier/dokument', {}, call);
  }

  getFehlerIdentifier<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<FehlerIdentifier, O> {
    return this.request('getFehlerIdentifier', 'GET', '/api/veranstaltungen/templates/identifier/fehler', {}, call);
  }

  getFunktionsbereichIdentifier<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<FunktionsbereichIdentifier, O> {
    // Each identifier has its own model type, so adding another kind means a new method and a new
    // import, not a parameter on an existing one.
    return this.request(
      'getFunktionsbereichIdentifier',
      'GET',
      '/api/veranstaltungen/templates/identifier/funktionsbereich',
      {},
      call,
    );
  }

  getMeldeartIdentifier<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<MeldeartIdentifier, O> {
    return this.request('getMeldeartIdentifier', 'GET', '/api/veranstaltungen/templates/identifier/meldeart', {}, call);
  }

  getRolleIdentifier<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<RolleIdentifier, O> {
    return this.request('getRolleIdentifier', 'GET', '/api/veranstaltungen/templates/identifier/rolle', {}, call);
  }

  getVeranstaltungIdentifier<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<VeranstaltungIdentifier, O> {
    // This is the identifier object for templates; the data of a Veranstaltung comes from
    // VeranstaltungenQueryService, which needs its id.
    return this.request(
      'getVeranstaltungIdentifier',
      'GET',
      '/api/veranstaltungen/templates/identifier/veranstaltung',
      {},
      call,
    );
  }

  /**
   * Typed unknown, in contrast to the constants and entity types, which come as arrays of model
   * types, so the result needs narrowing before it is looped over.
   */
  getVeranstaltungenConfigTypes<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request('getVeranstaltungenConfigTypes', 'GET', '/api/veranstaltungen/templates/configtypes', {}, call);
  }

  getVeranstaltungenConstants<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<ConstantTypeInfo[], O> {
    // The mark '[]' matches ConstantTypeInfo[]; if the answer type ever becomes a single object,
    // the mark has to go with it.
    return this.request(
      'getVeranstaltungenConstants',
      'GET',
      '/api/veranstaltungen/templates/constants',
      { mark: '[]' },
      call,
    );
  }

  getVeranstaltungenEntityTypes<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<EntityTypeInfo[], O> {
    return this.request(
      'getVeranstaltungenEntityTypes',
      'GET',
      '/api/veranstaltungen/templates/entitytypes',
      { mark: '[]' },
      call,
    );
  }

  /**
   * The options are read without naming a Mandant, so nothing in the arguments tells which one
   * they belong to.
   */
  getVeranstaltungenMandantOptions<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<VeranstaltungenMandantOptions, O> {
    return this.request(
      'getVeranstaltungenMandantOptions',
      'GET',
      '/api/veranstaltungen/templates/config/veranstaltungenmandantoptions',
      {},
      call,
    );
  }

  getVeranstaltungPruefberichtXmlTemplate<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<Blob, O> {
    // The address ends in 'data', yet the answer is a Blob and not an object, unlike the 'data'
    // calls for a Prüfbericht in VeranstaltungenQueryService.
    return this.request(
      'getVeranstaltungPruefberichtXmlTemplate',
      'GET',
      '/api/veranstaltungen/templates/pruefbericht/data',
      { accept: [] },
      call,
    );
  }

  /**
   * Differs from getVeranstaltungPruefberichtXmlTemplate by 'emptydata' in place of 'data'. Both
   * answers are Blobs, so mixing the two up shows only in the file content.
   */
  getVeranstaltungPruefberichtEmptyXmlTemplate<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<Blob, O> {
    return this.request(
      'getVeranstaltungPruefberichtEmptyXmlTemplate',
      'GET',
      '/api/veranstaltungen/templates/pruefbericht/emptydata',
      { accept: [] },
      call,
    );
  }

  getVeranstaltungPruefberichtXsdTemplate<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<Blob, O> {
    // Delivers the schema, which describes the structure and holds no report values. It comes as a
    // Blob with the same empty accept list as the two XML templates.
    return this.request(
      'getVeranstaltungPruefberichtXsdTemplate',
      'GET',
      '/api/veranstaltungen/templates/pruefbericht/schema',
      { accept: [] },
      call,
    );
  }
}
