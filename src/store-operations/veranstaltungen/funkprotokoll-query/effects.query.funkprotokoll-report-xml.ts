// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunkprotokollQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_FUNKPROTOKOLL_REPORT_XML,
  type GetFunkprotokollReportXmlAction,
  GetFunkprotokollReportXmlErfolgreichAction,
  GetFunkprotokollReportXmlFehlerAction,
} from './actions.query.funkprotokoll-report-xml';

/**
 * Requests the XML report for a veranstaltung_id and fall_id and reports the outcome as an action.
 * Success says that the call completed and for which ids, without passing the response on.
 */
@Injectable()
export class VeranstaltungenFunkprotokollReportXmlEffects {
  readonly FunkprotokollReportXml$ = createEffect(() =>
    storeOperation(
      GET_FUNKPROTOKOLL_REPORT_XML,
      FunkprotokollQueryService,
      ({ veranstaltung_id, fall_id, optPayload }: GetFunkprotokollReportXmlAction) => ({
        request: (service) => service.getFunkprotokollReportXml(veranstaltung_id, fall_id),
        // The response is dropped here, so this constructor starts with veranstaltung_id, whereas
        // the failure constructor takes the error before the ids.
        success: () => new GetFunkprotokollReportXmlErfolgreichAction(veranstaltung_id, fall_id, optPayload),
        failure: (error) => new GetFunkprotokollReportXmlFehlerAction(error, veranstaltung_id, fall_id, optPayload),
      }),
    ),
  );
}
