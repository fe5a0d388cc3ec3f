// Generated from api/displaysteuerung.yaml by "npm run generate".

import { DisplaysteuerungCommandService } from './displaysteuerungCommand.service';
import { DisplaysteuerungQueryService } from './displaysteuerungQuery.service';
import { DisplaysteuerungTemplatesService } from './displaysteuerungTemplates.service';
import { VerwaltenCommandService } from './verwaltenCommand.service';
import { VerwaltenQueryService } from './verwaltenQuery.service';

/**
 * Collects the five Displaysteuerung services in the APIS array and re-exports whatever their
 * files export, so callers can import from this one module. A new service needs both an array
 * entry and an export line, since neither brings the other.
 */
export const APIS = [
  DisplaysteuerungCommandService,
  DisplaysteuerungQueryService,
  DisplaysteuerungTemplatesService,
  VerwaltenCommandService,
  VerwaltenQueryService,
];
export * from './displaysteuerungCommand.service';
export * from './displaysteuerungQuery.service';
export * from './displaysteuerungTemplates.service';
export * from './verwaltenCommand.service';
export * from './verwaltenQuery.service';
