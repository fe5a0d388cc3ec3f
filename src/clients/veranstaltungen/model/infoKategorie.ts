// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface InfoKategorie {
  kategorie_id: string;
  titel?: string | null;
  beschreibung?: string | null;
}
