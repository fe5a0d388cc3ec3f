// Generated from api/incidents.yaml by "npm run generate".

import { AbteilungQueryService } from './abteilungQuery.service';
import { IncidentsCommandService } from './incidentsCommand.service';
import { IncidentsQueryService } from './incidentsQuery.service';
import { IncidentsReportingService } from './incidentsReporting.service';
import { IncidentsReportingTemplatesService } from './incidentsReportingTemplates.service';
import { IncidentsTemplatesService } from './incidentsTemplates.service';
import { ZentraleQueryService } from './zentraleQuery.service';

/**
 * Bundles the seven incident services in the APIS array and re-exports their files, so callers can
 * import from this one module. The services are also provided in root, so injecting one does not
 * depend on APIS; listing the array in the providers of a child injector would create separate
 * instances there.
 */
export const APIS = [
  AbteilungQueryService,
  IncidentsCommandService,
  IncidentsQueryService,
  IncidentsReportingService,
  IncidentsReportingTemplatesService,
  IncidentsTemplatesService,
  ZentraleQueryService,
];
export * from './abteilungQuery.service';
export * from './incidentsCommand.service';
export * from './incidentsQuery.service';
export * from './incidentsReporting.service';
export * from './incidentsReportingTemplates.service';
export * from './incidentsTemplates.service';
export * from './zentraleQuery.service';
