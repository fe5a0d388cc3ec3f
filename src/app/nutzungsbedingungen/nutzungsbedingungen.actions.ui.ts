export const NUTZUNGSBEDINGUNGEN_BENUTZER_NUTZUNGS_BEDINGUNGEN_LADEN_UI =
  '[NutzungsbedingungenPage] Nutzungsbedingungen laden';
export const NUTZUNGSBEDINGUNGEN_SENDEN_ACTION = '[NutzungsbedingungenPage] Nutzungsbedingungen senden';
export const NUTZUNGSBEDINGUNGEN_AKZEPTIERT_ACTION = '[NutzungsbedingungenPage] Nutzungsbedingungen akzeptiert';
export const NUTZUNGSBEDINGUNGEN_ABGELEHNT_ACTION = '[NutzungsbedingungenPage] Nutzungsbedingungen abgelehnt';

export class BenutzerNutzungsBedingungenLadenUiAction {
  readonly type = NUTZUNGSBEDINGUNGEN_BENUTZER_NUTZUNGS_BEDINGUNGEN_LADEN_UI;
}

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
