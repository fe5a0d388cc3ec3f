// Generated from api/veranstaltungen.yaml by "npm run generate".

import { AdminCommandService } from './adminCommand.service';
import { AdminQueryService } from './adminQuery.service';
import { AufgabenCommandService } from './aufgabenCommand.service';
import { AufgabenQueryService } from './aufgabenQuery.service';
import { BenutzerVerwaltungExtensionCommandService } from './benutzerVerwaltungExtensionCommand.service';
import { BenutzerVerwaltungExtensionQueryService } from './benutzerVerwaltungExtensionQuery.service';
import { ChecklistenCommandService } from './checklistenCommand.service';
import { ChecklistenQueryService } from './checklistenQuery.service';
import { DokumenteCommandService } from './dokumenteCommand.service';
import { FehlerCommandService } from './fehlerCommand.service';
import { FunkprotokollCommandService } from './funkprotokollCommand.service';
import { FunkprotokollQueryService } from './funkprotokollQuery.service';
import { FunktionsbereicheCommandService } from './funktionsbereicheCommand.service';
import { FunktionsbereicheQueryService } from './funktionsbereicheQuery.service';
import { MitteilungenCommandService } from './mitteilungenCommand.service';
import { MitteilungenQueryService } from './mitteilungenQuery.service';
import { RollenCommandService } from './rollenCommand.service';
import { VeranstaltungenCommandService } from './veranstaltungenCommand.service';
import { VeranstaltungenQueryService } from './veranstaltungenQuery.service';
import { VeranstaltungenTemplatesService } from './veranstaltungenTemplates.service';

export const APIS = [
  AdminCommandService,
  AdminQueryService,
  AufgabenCommandService,
  AufgabenQueryService,
  BenutzerVerwaltungExtensionCommandService,
  BenutzerVerwaltungExtensionQueryService,
  ChecklistenCommandService,
  ChecklistenQueryService,
  DokumenteCommandService,
  FehlerCommandService,
  FunkprotokollCommandService,
  FunkprotokollQueryService,
  FunktionsbereicheCommandService,
  FunktionsbereicheQueryService,
  MitteilungenCommandService,
  MitteilungenQueryService,
  RollenCommandService,
  VeranstaltungenCommandService,
  VeranstaltungenQueryService,
  VeranstaltungenTemplatesService,
];
export * from './adminCommand.service';
export * from './adminQuery.service';
export * from './aufgabenCommand.service';
export * from './aufgabenQuery.service';
export * from './benutzerVerwaltungExtensionCommand.service';
export * from './benutzerVerwaltungExtensionQuery.service';
export * from './checklistenCommand.service';
export * from './checklistenQuery.service';
export * from './dokumenteCommand.service';
export * from './fehlerCommand.service';
export * from './funkprotokollCommand.service';
export * from './funkprotokollQuery.service';
export * from './funktionsbereicheCommand.service';
export * from './funktionsbereicheQuery.service';
export * from './mitteilungenCommand.service';
export * from './mitteilungenQuery.service';
export * from './rollenCommand.service';
export * from './veranstaltungenCommand.service';
export * from './veranstaltungenQuery.service';
export * from './veranstaltungenTemplates.service';
