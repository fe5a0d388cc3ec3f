/*
 * Connects change notices about parts of an incident with the requests that fetch those parts
 * again for the detail screen.
 */
import { Injectable } from '@angular/core';
import * as op from '@lumra-app/clients/incidents';
import { IncidentHandler } from '../incident-detail/incident-handler';
import * as selectors from './leitstelle-detail.selectors';

const { INCIDENT_ENTITY_PART_BILD, INCIDENT_ENTITY_PART_DETAIL } = op.IncidentsEntityTypes;

@Injectable()
export class LeitstelleDetailPageWsEffects {
  private readonly incident = new IncidentHandler(selectors);

  /**
   * Detail and pictures have separate effects, so each part is paired with the request that brings
   * it up to date.
   */
  readonly wsUpdateDetailLadeIncidentDetail$ = this.incident.neuLaden(
    op.GetIncidentDetailAction,
    INCIDENT_ENTITY_PART_DETAIL,
  );
  readonly wsUpdateDetailLadeIncidentBild$ = this.incident.neuLaden(
    op.GetIncidentBildIdsAction,
    INCIDENT_ENTITY_PART_BILD,
  );
}
