/**
 * Defines the action that sets the state of the ticket page back to its start.
 */
export const PAGE_STATE_RESET = '[TicketPage] Page State reset';

export class PageStateResetAction {
  readonly type = PAGE_STATE_RESET;
}
