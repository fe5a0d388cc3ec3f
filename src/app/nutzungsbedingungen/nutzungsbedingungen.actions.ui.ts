/**
 * Defines the actions of the terms-of-use page: loading the terms with its two outcomes, sending a
 * decision, the confirmed results and the reset. A decision takes two steps: the send action
 * carries what the user wants, and a separate action follows once the server has confirmed it.
 */
export const NUTZUNGSBEDINGUNGEN_BENUTZER_NUTZUNGS_BEDINGUNGEN_LADEN_UI =
  '[NutzungsbedingungenPage] Nutzungsbedingungen laden';
export const NUTZUNGSBEDINGUNGEN_BENUTZER_NUTZUNGS_BEDINGUNGEN_LADEN_UI_ERFOLGREICH =
  '[NutzungsbedingungenPage] Nutzungsbedingungen laden erfolgreich';
export const NUTZUNGSBEDINGUNGEN_BENUTZER_NUTZUNGS_BEDINGUNGEN_LADEN_UI_FEHLER =
  '[NutzungsbedingungenPage] Nutzungsbedingungen laden Fehler';
export const NUTZUNGSBEDINGUNGEN_SENDEN_ACTION = '[NutzungsbedingungenPage] Nutzungsbedingungen senden';
export const NUTZUNGSBEDINGUNGEN_AKZEPTIERT_ACTION = '[NutzungsbedingungenPage] Nutzungsbedingungen akzeptiert';
export const NUTZUNGSBEDINGUNGEN_ABGELEHNT_ACTION = '[NutzungsbedingungenPage] Nutzungsbedingungen abgelehnt';
export const PAGE_STATE_RESET = '[NutzungsbedingungenPage] Page State reset';

export class BenutzerNutzungsBedingungenLadenUiAction {
  readonly type = NUTZUNGSBEDINGUNGEN_BENUTZER_NUTZUNGS_BEDINGUNGEN_LADEN_UI;
}

export class BenutzerNutzungsBedingungenLadenUiErfolgreichAction {
  readonly type = NUTZUNGSBEDINGUNGEN_BENUTZER_NUTZUNGS_BEDINGUNGEN_LADEN_UI_ERFOLGREICH;
  /**
   * Typed as unknown, so a reader must narrow it before use.
   */
  constructor(readonly payload: unknown) {}
}

export class BenutzerNutzungsBedingungenLadenUiFehlerAction {
  readonly type = NUTZUNGSBEDINGUNGEN_BENUTZER_NUTZUNGS_BEDINGUNGEN_LADEN_UI_FEHLER;
  constructor(readonly payload: unknown) {}
}

/**
 * True accepts and false declines. This is only the wish: whatever depends on the result should
 * wait for the accepted or declined action.
 */
export class NutzungsbedingungenSendenAction {
  readonly type = NUTZUNGSBEDINGUNGEN_SENDEN_ACTION;
  constructor(readonly akzeptiert: boolean) {}
}

/** The server has confirmed that the user accepts. */
export class NutzungsbedingungenAkzeptiertAction {
  readonly type = NUTZUNGSBEDINGUNGEN_AKZEPTIERT_ACTION;
}

/** The server has confirmed that the user declines. */
export class NutzungsbedingungenAbgelehntAction {
  readonly type = NUTZUNGSBEDINGUNGEN_ABGELEHNT_ACTION;
}

/**
 * Carries no data, as the type alone asks for the reset.
 */
export class PageStateResetAction {
  readonly type = PAGE_STATE_RESET;
}
