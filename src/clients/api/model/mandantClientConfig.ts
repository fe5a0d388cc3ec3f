// Generated from api/api.yaml by "npm run generate".

import type { CustomUrlMandantOptions } from './customUrlMandantOptions';
import type { MandantStammOptions } from './mandantStammOptions';

export interface MandantClientConfig {
  stamm?: MandantStammOptions | null;
  'custom-url'?: CustomUrlMandantOptions | null;
  'inc-anzeige'?: unknown;
  'kom-troubleticket'?: unknown;
}
