// Generated from api/api.yaml by "npm run generate".

import type { AzureAdMandantOptions } from './azureAdMandantOptions';
import type { CustomUrlMandantOptions } from './customUrlMandantOptions';
import type { MandantStammOptions } from './mandantStammOptions';

export interface MandantClientConfig {
  stamm?: MandantStammOptions | null;
  azuread?: AzureAdMandantOptions | null;
  'custom-url'?: CustomUrlMandantOptions | null;
  'inc-anzeige'?: unknown;
  'kom-troubleticket'?: unknown;
  'kom-smtp'?: unknown;
  'pan-pandemie'?: unknown;
  'ver-veranstaltungen'?: unknown;
}
