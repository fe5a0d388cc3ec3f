// Generated from api/einlasskontrolle.yaml by "npm run generate".

export interface CoronaCertValidationResult {
  t?: string | null;
  /**
   * ist_ok, ist_nicht_ok and ist_fehler are separate required booleans; the type does not stop
   * several or none of them from being true.
   */
  ist_ok: boolean;
  ist_nicht_ok: boolean;
  ist_fehler: boolean;
  ist_stichprobe: boolean;
  ist_2g_plus_ok: boolean;
  standard_name: string;
  check_date_utc: string;
  fehler_text: string;
  fehler_code: number;
  nicht_ok_text: string;
  nicht_ok_code: number;
  display_vorname_nachname?: string | null;
  display_geburtsdatum?: string | null;
}
