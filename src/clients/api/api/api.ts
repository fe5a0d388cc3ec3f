// Generated from api/api.yaml by "npm run generate".

import { AccountService } from './account.service';
import { ApiService } from './api.service';
import { CommonTemplatesService } from './commonTemplates.service';
import { MandantVerwaltungService } from './mandantVerwaltung.service';
import { MandantenService } from './mandanten.service';
import { MandantenTemplatesService } from './mandantenTemplates.service';
import { UploadService } from './upload.service';

/**
 * Gathers the service classes in one array, so that code can go through them or provide them
 * together. A further service needs three entries here: its import, its place in the array and its
 * export, as the array alone does not make the class importable from this module.
 */
export const APIS = [
  AccountService,
  ApiService,
  CommonTemplatesService,
  MandantVerwaltungService,
  MandantenService,
  MandantenTemplatesService,
  UploadService,
];
export * from './account.service';
export * from './api.service';
export * from './commonTemplates.service';
export * from './mandantVerwaltung.service';
export * from './mandanten.service';
export * from './mandantenTemplates.service';
export * from './upload.service';
