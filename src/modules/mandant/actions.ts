/*
 * Defines the action that carries the chosen tenant, or null.
 */
import type { MandantInfo } from '@lumra-app/clients/api';

export const MANDANT_SETZEN = '[MandantModule] Mandant setzen';

export class MandantSetzenAction {
  readonly type = MANDANT_SETZEN;
  constructor(public mandant: MandantInfo | null) {}
}
