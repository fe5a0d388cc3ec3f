// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface MitteilungenSendenRequest2 {
  /**
   * The type requires every id list and flag, so a group that is not addressed takes an empty
   * array or false, not a left-out field.
   */
  fb_benutzer_funktionsbereich_ids: string[];
  fb_freigeber_funktionsbereich_ids: string[];
  rolle_benutzer_rollen_ids: string[];
  veranstaltung_id: string;
  zeitpunkt_utc: string;
  text: string;
  senden_an_dienstplan: boolean;
  senden_an_fb_benutzer: boolean;
  senden_an_fb_freigeber: boolean;
  senden_an_alle_fb_freigeber: boolean;
  senden_an_rolle_benutzer: boolean;
}
