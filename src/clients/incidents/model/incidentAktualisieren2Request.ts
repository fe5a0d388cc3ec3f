// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentAktualisierenRequest } from './incidentAktualisierenRequest';
import type { IncidentDelegationRequest } from './incidentDelegationRequest';

export interface IncidentAktualisieren2Request {
  incident_id: string;
  zeitpunkt_utc: string;
  aktualisieren_request: IncidentAktualisierenRequest;
  delegation_request?: IncidentDelegationRequest | null;
}
