/** The reset of the message list, word for word: whoever comes back to the list ends the form with it. */
export const PAGE_STATE_RESET = '[MitteilungenPage] Page State reset';

export class PageStateResetAction {
  readonly type = PAGE_STATE_RESET;
}
