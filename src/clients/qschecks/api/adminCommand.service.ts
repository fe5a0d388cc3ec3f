// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { PruefAntwortModelRequest } from '../model/pruefAntwortModelRequest';
import type { PruefaufgabeModelRequest } from '../model/pruefaufgabeModelRequest';
import type { PruefaufgabeReihenfolgeRequest } from '../model/pruefaufgabeReihenfolgeRequest';
import type { PruefaufgabeRequest } from '../model/pruefaufgabeRequest';
import type { PruefchecklisteModelRequest } from '../model/pruefchecklisteModelRequest';
import type { PruefchecklisteReihenfolgeRequest } from '../model/pruefchecklisteReihenfolgeRequest';
import type { PruefchecklisteRequest } from '../model/pruefchecklisteRequest';
import type { PruefobjektModelRequest } from '../model/pruefobjektModelRequest';
import type { PruefobjektRequest } from '../model/pruefobjektRequest';
import type { PruefplanModelRequest } from '../model/pruefplanModelRequest';
import type { PruefplanRequest } from '../model/pruefplanRequest';
import type { PruefplanRolleMultiRequest } from '../model/pruefplanRolleMultiRequest';
import type { PruefplanRolleRequest } from '../model/pruefplanRolleRequest';
import { BASE_PATH } from '../variables';

@Injectable({ providedIn: 'root' })
export class AdminCommandService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  postPruefplanHinzufuegen<O extends Observe = 'body'>(
    body: PruefplanModelRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postPruefplanHinzufuegen',
      'POST',
      '/api/qschecks/command/admin/pruefplan/hinzufuegen',
      { body },
      call,
    );
  }

  postPruefplanAktualisieren<O extends Observe = 'body'>(
    body: PruefplanModelRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postPruefplanAktualisieren',
      'POST',
      '/api/qschecks/command/admin/pruefplan/aktualisieren',
      { body },
      call,
    );
  }

  postPruefplanEntfernen<O extends Observe = 'body'>(
    body: PruefplanRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postPruefplanEntfernen',
      'POST',
      '/api/qschecks/command/admin/pruefplan/entfernen',
      { body },
      call,
    );
  }

  postPruefplanKopieren<O extends Observe = 'body'>(
    body: PruefplanRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postPruefplanKopieren',
      'POST',
      '/api/qschecks/command/admin/pruefplan/kopieren',
      { body },
      call,
    );
  }

  postPruefobjektHinzufuegen<O extends Observe = 'body'>(
    body: PruefobjektModelRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postPruefobjektHinzufuegen',
      'POST',
      '/api/qschecks/command/admin/pruefobjekt/hinzufuegen',
      { body },
      call,
    );
  }

  postPruefobjektAktualisieren<O extends Observe = 'body'>(
    body: PruefobjektModelRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postPruefobjektAktualisieren',
      'POST',
      '/api/qschecks/command/admin/pruefobjekt/aktualisieren',
      { body },
      call,
    );
  }

  postPruefobjektEntfernen<O extends Observe = 'body'>(
    body: PruefobjektRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postPruefobjektEntfernen',
      'POST',
      '/api/qschecks/command/admin/pruefobjekt/entfernen',
      { body },
      call,
    );
  }

  postPruefobjektKopieren<O extends Observe = 'body'>(
    body: PruefobjektRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postPruefobjektKopieren',
      'POST',
      '/api/qschecks/command/admin/pruefobjekt/kopieren',
      { body },
      call,
    );
  }

  postPruefchecklisteHinzufuegen<O extends Observe = 'body'>(
    body: PruefchecklisteModelRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postPruefchecklisteHinzufuegen',
      'POST',
      '/api/qschecks/command/admin/pruefcheckliste/hinzufuegen',
      { body },
      call,
    );
  }

  postPruefchecklisteAktualisieren<O extends Observe = 'body'>(
    body: PruefchecklisteModelRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postPruefchecklisteAktualisieren',
      'POST',
      '/api/qschecks/command/admin/pruefcheckliste/aktualisieren',
      { body },
      call,
    );
  }

  postPruefchecklisteEntfernen<O extends Observe = 'body'>(
    body: PruefchecklisteRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postPruefchecklisteEntfernen',
      'POST',
      '/api/qschecks/command/admin/pruefcheckliste/entfernen',
      { body },
      call,
    );
  }

  postPruefchecklisteKopieren<O extends Observe = 'body'>(
    body: PruefchecklisteRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postPruefchecklisteKopieren',
      'POST',
      '/api/qschecks/command/admin/pruefcheckliste/kopieren',
      { body },
      call,
    );
  }

  postPruefchecklisteReihenfolgeSetzen<O extends Observe = 'body'>(
    body: PruefchecklisteReihenfolgeRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postPruefchecklisteReihenfolgeSetzen',
      'POST',
      '/api/qschecks/command/admin/pruefcheckliste/reihenfolge',
      { body },
      call,
    );
  }

  postPruefaufgabeHinzufuegen<O extends Observe = 'body'>(
    body: PruefaufgabeModelRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postPruefaufgabeHinzufuegen',
      'POST',
      '/api/qschecks/command/admin/pruefaufgabe/hinzufuegen',
      { body },
      call,
    );
  }

  postPruefaufgabeAktualisieren<O extends Observe = 'body'>(
    body: PruefaufgabeModelRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postPruefaufgabeAktualisieren',
      'POST',
      '/api/qschecks/command/admin/pruefaufgabe/aktualisieren',
      { body },
      call,
    );
  }

  postPruefaufgabeEntfernen<O extends Observe = 'body'>(
    body: PruefaufgabeRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postPruefaufgabeEntfernen',
      'POST',
      '/api/qschecks/command/admin/pruefaufgabe/entfernen',
      { body },
      call,
    );
  }

  postPruefaufgabeKopieren<O extends Observe = 'body'>(
    body: PruefaufgabeRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postPruefaufgabeKopieren',
      'POST',
      '/api/qschecks/command/admin/pruefaufgabe/kopieren',
      { body },
      call,
    );
  }

  postPruefaufgabeReihenfolgeSetzen<O extends Observe = 'body'>(
    body: PruefaufgabeReihenfolgeRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postPruefaufgabeReihenfolgeSetzen',
      'POST',
      '/api/qschecks/command/admin/pruefaufgabe/reihenfolge',
      { body },
      call,
    );
  }

  postPruefAntwortAktualisieren<O extends Observe = 'body'>(
    body: PruefAntwortModelRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postPruefAntwortAktualisieren',
      'POST',
      '/api/qschecks/command/admin/pruefantwort/aktualisieren',
      { body },
      call,
    );
  }

  postPruefplanRollenPrueferHinzufuegen<O extends Observe = 'body'>(
    body: PruefplanRolleMultiRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postPruefplanRollenPrueferHinzufuegen',
      'POST',
      '/api/qschecks/command/admin/pruefplan/rollen/pruefer/hinzufuegen',
      { body },
      call,
    );
  }

  postPruefplanRollenPrueferEntfernen<O extends Observe = 'body'>(
    body: PruefplanRolleRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postPruefplanRollenPrueferEntfernen',
      'POST',
      '/api/qschecks/command/admin/pruefplan/rollen/pruefer/entfernen',
      { body },
      call,
    );
  }

  postPruefplanRollenControllerHinzufuegen<O extends Observe = 'body'>(
    body: PruefplanRolleMultiRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postPruefplanRollenControllerHinzufuegen',
      'POST',
      '/api/qschecks/command/admin/pruefplan/rollen/controller/hinzufuegen',
      { body },
      call,
    );
  }

  postPruefplanRolleControllerEntfernen<O extends Observe = 'body'>(
    body: PruefplanRolleRequest,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'postPruefplanRolleControllerEntfernen',
      'POST',
      '/api/qschecks/command/admin/pruefplan/rollen/controller/entfernen',
      { body },
      call,
    );
  }
}
