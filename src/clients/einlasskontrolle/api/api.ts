// Generated from api/einlasskontrolle.yaml by "npm run generate".

import { EinlasskontrolleService } from './einlasskontrolle.service';
import { EinlasskontrolleCommandService } from './einlasskontrolleCommand.service';
import { EinlasskontrolleQueryService } from './einlasskontrolleQuery.service';
import { EinlasskontrolleSqlService } from './einlasskontrolleSql.service';
import { EinlasskontrolleTemplatesService } from './einlasskontrolleTemplates.service';

/**
 * Gathers the five Einlasskontrolle services in one array and re-exports their files, giving
 * callers a single import point. The array holds the classes, not instances, so it can be listed
 * as Angular providers. Its entries and the export lines must be kept in step by hand.
 */
export const APIS = [
  EinlasskontrolleService,
  EinlasskontrolleCommandService,
  EinlasskontrolleQueryService,
  EinlasskontrolleSqlService,
  EinlasskontrolleTemplatesService,
];
export * from './einlasskontrolle.service';
export * from './einlasskontrolleCommand.service';
export * from './einlasskontrolleQuery.service';
export * from './einlasskontrolleSql.service';
export * from './einlasskontrolleTemplates.service';
