// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentBeschreibungRequest } from './incidentBeschreibungRequest';
import type { IncidentDelegationRequest } from './incidentDelegationRequest';
import type { IncidentVerantwortlichkeitRequest } from './incidentVerantwortlichkeitRequest';

export interface IncidentAnlegen2Request {
  incident_id: string;
  zeitpunkt_utc: string;
  anlegen_request: IncidentBeschreibungRequest;
  verantwortlichkeit_request?: IncidentVerantwortlichkeitRequest | null;
  delegation_request?: IncidentDelegationRequest | null;
}
