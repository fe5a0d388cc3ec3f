// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';

import { BASE_PATH } from '../variables';

@Injectable({ providedIn: 'root' })
export class IncidentsReportingTemplatesService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  getIncidentsReportingXmlTemplate<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<Blob, O> {
    return this.request(
      'getIncidentsReportingXmlTemplate',
      'GET',
      '/api/incidents/query/reporting/templates/xml',
      { accept: [] },
      call,
    );
  }

  getIncidentsReportingXsdTemplate<O extends Observe = 'body'>(...call: CallArguments<O>): Answer<Blob, O> {
    return this.request(
      'getIncidentsReportingXsdTemplate',
      'GET',
      '/api/incidents/query/reporting/templates/schema',
      { accept: [] },
      call,
    );
  }
}
