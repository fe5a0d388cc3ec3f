// Generated from api/pandemie.yaml by "npm run generate".

import { PandemieService } from './pandemie.service';
import { PandemieCommandService } from './pandemieCommand.service';
import { PandemieQueryService } from './pandemieQuery.service';
import { PandemieTemplatesService } from './pandemieTemplates.service';

/**
 * Gathers the four pandemie services in one array and re-exports their files; a further service
 * would need an import, an array entry and an export line.
 */
export const APIS = [PandemieService, PandemieCommandService, PandemieQueryService, PandemieTemplatesService];
export * from './pandemie.service';
export * from './pandemieCommand.service';
export * from './pandemieQuery.service';
export * from './pandemieTemplates.service';
