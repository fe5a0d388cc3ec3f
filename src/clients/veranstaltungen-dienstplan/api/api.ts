// Generated from api/veranstaltungen-dienstplan.yaml by "npm run generate".

import { DienstplanQueryService } from './dienstplanQuery.service';

export const APIS = [DienstplanQueryService];
export * from './dienstplanQuery.service';
