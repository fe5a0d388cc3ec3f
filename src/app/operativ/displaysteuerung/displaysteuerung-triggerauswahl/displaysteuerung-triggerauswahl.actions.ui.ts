import type { BereichTrigger, BereichTriggerRequest } from '@lumra-app/clients/displaysteuerung';

export const PAGE_STATE_RESET = '[DisplaysteuerungTriggerauswahlPage] Page State reset';
export const TRIGGER_AUSLOESEN = '[DisplaysteuerungTriggerauswahlPage] Trigger auslösen';
export const TRIGGER_ENDGUELTIG = '[DisplaysteuerungTriggerauswahlPage] Trigger endgültig';

/** Begins the page anew for the area with the given id. */
export class PageStateResetAction {
  readonly type = PAGE_STATE_RESET;
  constructor(public payload: string) {}
}

export class TriggerAusloesenAction {
  readonly type = TRIGGER_AUSLOESEN;
  constructor(public payload: BereichTrigger) {}
}

/** The server can no longer refuse what this command has switched. */
export class TriggerEndgueltigAction {
  readonly type = TRIGGER_ENDGUELTIG;
  constructor(public payload: BereichTriggerRequest) {}
}
