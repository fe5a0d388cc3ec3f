// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { BenutzerEinstellungenAdminCommandService } from './benutzerEinstellungenAdminCommand.service';
import { BenutzerEinstellungenAdminQueryService } from './benutzerEinstellungenAdminQuery.service';
import { BenutzerverwaltungCommandService } from './benutzerverwaltungCommand.service';
import { BenutzerverwaltungQueryService } from './benutzerverwaltungQuery.service';
import { BenutzerverwaltungTemplatesService } from './benutzerverwaltungTemplates.service';
import { FunktionsbereicheCommandService } from './funktionsbereicheCommand.service';
import { FunktionsbereicheQueryService } from './funktionsbereicheQuery.service';
import { RollenCommandService } from './rollenCommand.service';
import { RollenQueryService } from './rollenQuery.service';

export const APIS = [
  BenutzerEinstellungenAdminCommandService,
  BenutzerEinstellungenAdminQueryService,
  BenutzerverwaltungCommandService,
  BenutzerverwaltungQueryService,
  BenutzerverwaltungTemplatesService,
  FunktionsbereicheCommandService,
  FunktionsbereicheQueryService,
  RollenCommandService,
  RollenQueryService,
];
export * from './benutzerEinstellungenAdminCommand.service';
export * from './benutzerEinstellungenAdminQuery.service';
export * from './benutzerverwaltungCommand.service';
export * from './benutzerverwaltungQuery.service';
export * from './benutzerverwaltungTemplates.service';
export * from './funktionsbereicheCommand.service';
export * from './funktionsbereicheQuery.service';
export * from './rollenCommand.service';
export * from './rollenQuery.service';
