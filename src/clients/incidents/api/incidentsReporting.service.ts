// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { IncidentsReportRequest } from '../model/incidentsReportRequest';
import { BASE_PATH } from '../variables';

@Injectable({ providedIn: 'root' })
export class IncidentsReportingService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  getIncidentReportPdf<O extends Observe = 'body'>(
    incidentId: string,
    reportVersion?: string | null,
    ...call: CallArguments<O>
  ): Answer<Blob, O> {
    return this.request(
      'getIncidentReportPdf',
      'GET',
      '/api/incidents/query/reporting/incident/{incidentId}/pdf',
      { path: { incidentId }, query: { reportVersion }, accept: [] },
      call,
    );
  }

  getIncidentReportXml<O extends Observe = 'body'>(incidentId: string, ...call: CallArguments<O>): Answer<Blob, O> {
    return this.request(
      'getIncidentReportXml',
      'GET',
      '/api/incidents/query/reporting/incident/{incidentId}/xml',
      { path: { incidentId }, accept: [] },
      call,
    );
  }

  getIncidentsReportPdf<O extends Observe = 'body'>(
    body: IncidentsReportRequest,
    ...call: CallArguments<O>
  ): Answer<Blob, O> {
    return this.request(
      'getIncidentsReportPdf',
      'POST',
      '/api/incidents/query/reporting/incidents/pdf',
      { body, accept: [] },
      call,
    );
  }

  getIncidentsReportXml<O extends Observe = 'body'>(
    body: IncidentsReportRequest,
    ...call: CallArguments<O>
  ): Answer<Blob, O> {
    return this.request(
      'getIncidentsReportXml',
      'POST',
      '/api/incidents/query/reporting/incidents/xml',
      { body, accept: [] },
      call,
    );
  }
}
