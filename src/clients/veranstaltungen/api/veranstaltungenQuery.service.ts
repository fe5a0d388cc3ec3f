// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { Dokument } from '../model/dokument';
import type { DokumentBerechtigung } from '../model/dokumentBerechtigung';
import type { Funktionsbereich } from '../model/funktionsbereich';
import type { PhasenVeranstaltungFunktionsbereiche } from '../model/phasenVeranstaltungFunktionsbereiche';
import type { Veranstaltung } from '../model/veranstaltung';
import type { VeranstaltungBerechtigung } from '../model/veranstaltungBerechtigung';
import type { VeranstaltungDetail } from '../model/veranstaltungDetail';
import type { VeranstaltungStatus } from '../model/veranstaltungStatus';
import type { VeranstaltungenBenutzerZugriff } from '../model/veranstaltungenBenutzerZugriff';
import { BASE_PATH } from '../variables';

/**
 * Builds the GET calls that read Veranstaltung data: lists, one Veranstaltung with its
 * permissions, status, documents and logo, and the Prüfbericht at three levels. Arguments become
 * path values only, since no method here sends a query or a body. The answer type goes along with
 * the options: arrays carry the '[]' mark, Blob answers an empty accept list. Callers usually need
 * an id first, which the lists or their own context supply, because apart from the lists and the
 * access check the methods require a veranstaltungId. The class declares no fields and leaves
 * sending to the inherited request.
 */
@Injectable({ providedIn: 'root' })
export class VeranstaltungenQueryService extends RestService {
  /**
   * The constructor takes no arguments, so code that creates the service can't choose another base
   * path at this point; it comes from the shared BASE_PATH import.
   */
  constructor() {
    super(BASE_PATH);
  }

  getVeranstaltungBenutzerZugriff<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<VeranstaltungenBenutzerZugriff, O> {
    // No veranstaltungId is passed: the question concerns the access of the user in general, not
    // one Veranstaltung.
    return this.request('getVeranstaltungBenutzerZugriff', 'GET', '/api/query/veranstaltungen/zugriff', {}, call);
  }

  getVeranstaltungBerechtigung<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<VeranstaltungBerechtigung, O> {
    // The mark names the id field as 'veranstaltung_id', in snake case, while the path key keeps
    // the spelling in the braces. The two are separate names and can't be merged.
    return this.request(
      'getVeranstaltungBerechtigung',
      'GET',
      '/api/query/veranstaltungen/{veranstaltungId}/berechtigung',
      { path: { veranstaltungId }, mark: 'veranstaltung_id' },
      call,
    );
  }

  getVeranstaltungDeckblatt<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<VeranstaltungDetail, O> {
    // The id is the last segment, so an id of 'aktuelle', 'alle' or 'zugriff' would give the same
    // address as the methods that use those words. It carries the same mark as the permission
    // call.
    return this.request(
      'getVeranstaltungDeckblatt',
      'GET',
      '/api/query/veranstaltungen/{veranstaltungId}',
      { path: { veranstaltungId }, mark: 'veranstaltung_id' },
      call,
    );
  }

  /**
   * The Dienstplan has no model type, so its structure has to be checked or cast by the caller.
   */
  getVeranstaltungDienstplan<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getVeranstaltungDienstplan',
      'GET',
      '/api/query/veranstaltungen/{veranstaltungId}/dienstplan',
      { path: { veranstaltungId } },
      call,
    );
  }

  getVeranstaltungDokument<O extends Observe = 'body'>(
    veranstaltungId: string,
    dokumentId: string,
    ...call: CallArguments<O>
  ): Answer<Blob, O> {
    // Returns the file content as a Blob; the descriptions of the files come from
    // getVeranstaltungDokumente, whose address is this one without the last segment.
    return this.request(
      'getVeranstaltungDokument',
      'GET',
      '/api/query/veranstaltungen/{veranstaltungId}/dokumente/{dokumentId}',
      { path: { veranstaltungId, dokumentId }, accept: [] },
      call,
    );
  }

  /**
   * Concerns one Dokument, whereas getVeranstaltungBerechtigung answers for the Veranstaltung, so
   * the two results have different types and one can't stand in for the other.
   */
  getVeranstaltungDokumentBerechtigung<O extends Observe = 'body'>(
    veranstaltungId: string,
    dokumentId: string,
    ...call: CallArguments<O>
  ): Answer<DokumentBerechtigung, O> {
    return this.request(
      'getVeranstaltungDokumentBerechtigung',
      'GET',
      '/api/query/veranstaltungen/{veranstaltungId}/dokumente/{dokumentId}/berechtigung',
      { path: { veranstaltungId, dokumentId } },
      call,
    );
  }

  getVeranstaltungDokumente<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<Dokument[], O> {
    return this.request(
      'getVeranstaltungDokumente',
      'GET',
      '/api/query/veranstaltungen/{veranstaltungId}/dokumente',
      { path: { veranstaltungId }, mark: '[]' },
      call,
    );
  }

  getVeranstaltungFunktionsbereiche<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<Funktionsbereich[], O> {
    // A flat array of Funktionsbereich entries. For the view grouped by phase together with the
    // Checklisten, getVeranstaltungFunktionsbereicheChecklisten is the one to use.
    return this.request(
      'getVeranstaltungFunktionsbereiche',
      'GET',
      '/api/query/veranstaltungen/{veranstaltungId}/funktionsbereiche',
      { path: { veranstaltungId }, mark: '[]' },
      call,
    );
  }

  getVeranstaltungFunktionsbereicheChecklisten<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<PhasenVeranstaltungFunktionsbereiche[], O> {
    // 'funktionsbereichechecklisten' is one word in the address, not a segment below
    // 'funktionsbereiche'.
    return this.request(
      'getVeranstaltungFunktionsbereicheChecklisten',
      'GET',
      '/api/query/veranstaltungen/{veranstaltungId}/funktionsbereichechecklisten',
      { path: { veranstaltungId }, mark: '[]' },
      call,
    );
  }

  getVeranstaltungLogo<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<Blob, O> {
    return this.request(
      'getVeranstaltungLogo',
      'GET',
      '/api/query/veranstaltungen/{veranstaltungId}/logo',
      { path: { veranstaltungId }, accept: [] },
      call,
    );
  }

  /**
   * Both sizes are numbers, so swapped arguments compile without a warning. Width goes first:
   * ('v1', 200, 100) asks for .../v1/logo/scale/200/100. Neither is checked here for zero,
   * negative or fractional values, so the caller has to pass sensible ones.
   */
  getVeranstaltungLogoScaled<O extends Observe = 'body'>(
    veranstaltungId: string,
    width: number,
    height: number,
    ...call: CallArguments<O>
  ): Answer<Blob, O> {
    return this.request(
      'getVeranstaltungLogoScaled',
      'GET',
      '/api/query/veranstaltungen/{veranstaltungId}/logo/scale/{width}/{height}',
      { path: { veranstaltungId, width, height }, accept: [] },
      call,
    );
  }

  /**
   * Uses the address .../berechtigung/mitteilung and an answer typed unknown, while
   * getVeranstaltungMitteilungBerechtigung in MitteilungenQueryService reads another address and
   * has a model type.
   */
  getVeranstaltungMitteilungBerechtigungALT<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getVeranstaltungMitteilungBerechtigungALT',
      'GET',
      '/api/query/veranstaltungen/{veranstaltungId}/berechtigung/mitteilung',
      { path: { veranstaltungId } },
      call,
    );
  }

  getVeranstaltungStatus<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<VeranstaltungStatus, O> {
    // Answers with VeranstaltungStatus alone, so a caller who needs just the status doesn't have
    // to load the Deckblatt.
    return this.request(
      'getVeranstaltungStatus',
      'GET',
      '/api/query/veranstaltungen/{veranstaltungId}/status',
      { path: { veranstaltungId } },
      call,
    );
  }

  getVeranstaltungenAktuelle<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<Veranstaltung[], O> {
    // Typed as Veranstaltung[], so its entries can be used directly, unlike the result of
    // getVeranstaltungenAlle, which is unknown.
    return this.request(
      'getVeranstaltungenAktuelle',
      'GET',
      '/api/query/veranstaltungen/aktuelle',
      { mark: '[]' },
      call,
    );
  }

  getVeranstaltungenAlle<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request('getVeranstaltungenAlle', 'GET', '/api/query/veranstaltungen/alle', {}, call);
  }

  getVeranstaltungPruefberichtData<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<Record<string, unknown>, O> {
    // The Prüfbericht address serves several forms by suffix: '/data' gives the values as an
    // object, '/xml' the XML, and no suffix the PDF. The keys of the object are open and its
    // values are unknown, so each one needs a check before use.
    return this.request(
      'getVeranstaltungPruefberichtData',
      'GET',
      '/api/query/veranstaltungen/{veranstaltungId}/pruefbericht/data',
      { path: { veranstaltungId } },
      call,
    );
  }

  getVeranstaltungPruefberichtPdf<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<Blob, O> {
    // Without a suffix the address means the PDF, so appending a segment here would ask for
    // another form of the report.
    return this.request(
      'getVeranstaltungPruefberichtPdf',
      'GET',
      '/api/query/veranstaltungen/{veranstaltungId}/pruefbericht',
      { path: { veranstaltungId }, accept: [] },
      call,
    );
  }

  getVeranstaltungPruefberichtXml<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getVeranstaltungPruefberichtXml',
      'GET',
      '/api/query/veranstaltungen/{veranstaltungId}/pruefbericht/xml',
      { path: { veranstaltungId } },
      call,
    );
  }

  getVeranstaltungFunktionsbereichPruefberichtData<O extends Observe = 'body'>(
    veranstaltungId: string,
    funktionsbereichId: string,
    ...call: CallArguments<O>
  ): Answer<Record<string, unknown>, O> {
    // One level deeper than the report of the whole Veranstaltung: the Funktionsbereich id is
    // inserted before the '/data' suffix.
    return this.request(
      'getVeranstaltungFunktionsbereichPruefberichtData',
      'GET',
      '/api/query/veranstaltungen/{veranstaltungId}/pruefbericht/funktionsbereiche/{funktionsbereichId}/data',
      { path: { veranstaltungId, funktionsbereichId } },
      call,
    );
  }

  /**
   * Both ids are strings, so the compiler won't notice if they are swapped. The first is always
   * the Veranstaltung, the second the Funktionsbereich.
   */
  getVeranstaltungFunktionsbereichPruefberichtPdf<O extends Observe = 'body'>(
    veranstaltungId: string,
    funktionsbereichId: string,
    ...call: CallArguments<O>
  ): Answer<Blob, O> {
    return this.request(
      'getVeranstaltungFunktionsbereichPruefberichtPdf',
      'GET',
      '/api/query/veranstaltungen/{veranstaltungId}/pruefbericht/funktionsbereiche/{funktionsbereichId}',
      { path: { veranstaltungId, funktionsbereichId }, accept: [] },
      call,
    );
  }

  getVeranstaltungFunktionsbereichPruefberichtXml<O extends Observe = 'body'>(
    veranstaltungId: string,
    funktionsbereichId: string,
    ...call: CallArguments<O>
  ): Answer<Blob, O> {
    // The answer is a Blob, so the XML arrives as file content; a caller who wants to parse it has
    // to read it as text first.
    return this.request(
      'getVeranstaltungFunktionsbereichPruefberichtXml',
      'GET',
      '/api/query/veranstaltungen/{veranstaltungId}/pruefbericht/funktionsbereiche/{funktionsbereichId}/xml',
      { path: { veranstaltungId, funktionsbereichId }, accept: [] },
      call,
    );
  }

  getVeranstaltungFunktionsbereichChecklistePruefberichtData<O extends Observe = 'body'>(
    veranstaltungId: string,
    funktionsbereichId: string,
    checklisteId: string,
    ...call: CallArguments<O>
  ): Answer<Record<string, unknown>, O> {
    // The deepest level of the report needs all three ids, since the Checkliste is addressed below
    // its Funktionsbereich and that below its Veranstaltung.
    return this.request(
      'getVeranstaltungFunktionsbereichChecklistePruefberichtData',
      'GET',
      '/api/query/veranstaltungen/{veranstaltungId}/pruefbericht/funktionsbereiche/{funktionsbereichId}/checklisten/{checklisteId}/data',
      { path: { veranstaltungId, funktionsbereichId, checklisteId } },
      call,
    );
  }

  getVeranstaltungFunktionsbereichChecklistePruefberichtPdf<O extends Observe = 'body'>(
    veranstaltungId: string,
    funktionsbereichId: string,
    checklisteId: string,
    ...call: CallArguments<O>
  ): Answer<Blob, O> {
    // The order of the keys in path doesn't matter, only their names do: each must appear in
    // braces in the address, and each placeholder needs its key.
    return this.request(
      'getVeranstaltungFunktionsbereichChecklistePruefberichtPdf',
      'GET',
      '/api/query/veranstaltungen/{veranstaltungId}/pruefbericht/funktionsbereiche/{funktionsbereichId}/checklisten/{checklisteId}',
      { path: { veranstaltungId, funktionsbereichId, checklisteId }, accept: [] },
      call,
    );
  }

  getVeranstaltungFunktionsbereichChecklistePruefberichtXml<O extends Observe = 'body'>(
    veranstaltungId: string,
    funktionsbereichId: string,
    checklisteId: string,
    ...call: CallArguments<O>
  ): Answer<Blob, O> {
    // Follows the same pattern as the two upper levels, with '/xml' after the last id, so a change
    // to the suffix has to be made at each level.
    return this.request(
      'getVeranstaltungFunktionsbereichChecklistePruefberichtXml',
      'GET',
      '/api/query/veranstaltungen/{veranstaltungId}/pruefbericht/funktionsbereiche/{funktionsbereichId}/checklisten/{checklisteId}/xml',
      { path: { veranstaltungId, funktionsbereichId, checklisteId }, accept: [] },
      call,
    );
  }
}
