// Generated from api/einlasskontrolle.yaml by "npm run generate".

export interface EinlasskontrolleBenutzerZugriff {
  ist_aktiv?: boolean | null;
  ist_protokollierung_aktivierbar: boolean;
}
