// Generated from api/qschecks.yaml by "npm run generate".

import { AdminCommandService } from './adminCommand.service';
import { AdminQueryService } from './adminQuery.service';
import { ControllingCommandService } from './controllingCommand.service';
import { ControllingQueryService } from './controllingQuery.service';
import { PrueflaufCommandService } from './prueflaufCommand.service';
import { PrueflaufQueryService } from './prueflaufQuery.service';
import { QsChecksQueryService } from './qsChecksQuery.service';
import { QsChecksTemplatesService } from './qsChecksTemplates.service';
import { RollenCommandService } from './rollenCommand.service';
import { RollenQueryService } from './rollenQuery.service';

export const APIS = [
  AdminCommandService,
  AdminQueryService,
  ControllingCommandService,
  ControllingQueryService,
  PrueflaufCommandService,
  PrueflaufQueryService,
  QsChecksQueryService,
  QsChecksTemplatesService,
  RollenCommandService,
  RollenQueryService,
];
export * from './adminCommand.service';
export * from './adminQuery.service';
export * from './controllingCommand.service';
export * from './controllingQuery.service';
export * from './prueflaufCommand.service';
export * from './prueflaufQuery.service';
export * from './qsChecksQuery.service';
export * from './qsChecksTemplates.service';
export * from './rollenCommand.service';
export * from './rollenQuery.service';
