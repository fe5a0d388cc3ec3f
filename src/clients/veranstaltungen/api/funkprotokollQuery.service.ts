// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { Funkprotokoll } from '../model/funkprotokoll';
import type { FunkprotokollFall } from '../model/funkprotokollFall';
import type { Meldeart } from '../model/meldeart';
import { BASE_PATH } from '../variables';

/**
 * Builds the GET calls that read a Funkprotokoll, its Fall and Meldeart entries and its exports.
 * The methods hold no logic of their own: each puts its arguments into path or query, adds mark or
 * accept for some answers, and hands the collected call arguments to the inherited request, whose
 * result it returns unchanged. The type parameter O is 'body' unless the caller picks another, and
 * it decides together with the model type what Answer stands for. No fields are declared here, so
 * the methods share nothing beyond what RestService keeps.
 */
@Injectable({ providedIn: 'root' })
export class FunkprotokollQueryService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  getFunkprotokoll<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<Funkprotokoll, O> {
    // The key in path has to be spelled like the name in braces, so renaming the parameter means
    // changing the template too.
    return this.request(
      'getFunkprotokoll',
      'GET',
      '/api/query/veranstaltungen/funkprotokoll/{veranstaltungId}',
      { path: { veranstaltungId } },
      call,
    );
  }

  /**
   * The answer is typed unknown, so a caller has to narrow or cast it before reading any property.
   */
  getFunkprotokollAktuelleVeranstaltungen<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request(
      'getFunkprotokollAktuelleVeranstaltungen',
      'GET',
      '/api/query/veranstaltungen/funkprotokoll/veranstaltungen/aktuelle',
      {},
      call,
    );
  }

  getFunkprotokollBeendeteVeranstaltungen<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<unknown, O> {
    return this.request(
      'getFunkprotokollBeendeteVeranstaltungen',
      'GET',
      '/api/query/veranstaltungen/funkprotokoll/veranstaltungen/beendete',
      {},
      call,
    );
  }

  getFunkprotokollExcel<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<Blob, O> {
    // An empty accept list goes with the Blob answers in this class; the methods with model types
    // leave it out.
    return this.request(
      'getFunkprotokollExcel',
      'GET',
      '/api/query/veranstaltungen/funkprotokoll/{veranstaltungId}/excel',
      { path: { veranstaltungId }, accept: [] },
      call,
    );
  }

  getFunkprotokollFall<O extends Observe = 'body'>(
    veranstaltungId: string,
    fallId: string,
    ...call: CallArguments<O>
  ): Answer<FunkprotokollFall, O> {
    // Both ids follow the prefix directly, so a fallId of 'excel' or 'pdf' would give the same
    // address as the export methods.
    return this.request(
      'getFunkprotokollFall',
      'GET',
      '/api/query/veranstaltungen/funkprotokoll/{veranstaltungId}/{fallId}',
      { path: { veranstaltungId, fallId }, mark: 'fall_id' },
      call,
    );
  }

  getFunkprotokollMeldeartDetail<O extends Observe = 'body'>(
    meldeartId: string,
    ...call: CallArguments<O>
  ): Answer<Meldeart, O> {
    return this.request(
      'getFunkprotokollMeldeartDetail',
      'GET',
      '/api/query/veranstaltungen/funkprotokoll/meldearten/{meldeartId}',
      { path: { meldeartId } },
      call,
    );
  }

  getFunkprotokollMeldeartListe<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<Meldeart[], O> {
    // The '[]' mark accompanies the array answer; the method for a single Meldeart sends no mark.
    return this.request(
      'getFunkprotokollMeldeartListe',
      'GET',
      '/api/query/veranstaltungen/funkprotokoll/meldearten',
      { mark: '[]' },
      call,
    );
  }

  /**
   * fallId stands before the call arguments, so passing options without a Fall needs an explicit
   * undefined or null in its place.
   */
  getFunkprotokollReportData<O extends Observe = 'body'>(
    veranstaltungId: string,
    fallId?: string | null,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getFunkprotokollReportData',
      'GET',
      '/api/query/veranstaltungen/funkprotokoll/{veranstaltungId}/reportdata',
      { path: { veranstaltungId }, query: { fall_id: fallId } },
      call,
    );
  }

  /**
   * Both optional values are strings, so swapping them still compiles. Choosing a Fall without a
   * version is written ('v1', undefined, 'f7').
   */
  getFunkprotokollReportPdf<O extends Observe = 'body'>(
    veranstaltungId: string,
    reportVersion?: string | null,
    fallId?: string | null,
    ...call: CallArguments<O>
  ): Answer<Blob, O> {
    return this.request(
      'getFunkprotokollReportPdf',
      'GET',
      '/api/query/veranstaltungen/funkprotokoll/{veranstaltungId}/pdf',
      { path: { veranstaltungId }, query: { reportVersion, fall_id: fallId }, accept: [] },
      call,
    );
  }

  getFunkprotokollReportXml<O extends Observe = 'body'>(
    veranstaltungId: string,
    fallId?: string | null,
    ...call: CallArguments<O>
  ): Answer<Blob, O> {
    // The query key is fall_id while the parameter is fallId; the shorthand used for path would
    // send the wrong name here.
    return this.request(
      'getFunkprotokollReportXml',
      'GET',
      '/api/query/veranstaltungen/funkprotokoll/{veranstaltungId}/reportxml',
      { path: { veranstaltungId }, query: { fall_id: fallId }, accept: [] },
      call,
    );
  }

  getFunkprotokollXmlTemplate<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<Blob, O> {
    return this.request(
      'getFunkprotokollXmlTemplate',
      'GET',
      '/api/query/veranstaltungen/funkprotokoll/xml',
      { accept: [] },
      call,
    );
  }

  getFunkprotokollXsdTemplate<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<Blob, O> {
    return this.request(
      'getFunkprotokollXsdTemplate',
      'GET',
      '/api/query/veranstaltungen/funkprotokoll/schema',
      { accept: [] },
      call,
    );
  }
}
