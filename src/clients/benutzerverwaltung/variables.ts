// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { InjectionToken } from '@angular/core';

export const BASE_PATH = new InjectionToken<string | string[]>('basePath');
export { COLLECTION_FORMATS } from 'vrek/rest';
