// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface Aktion {
  aktion_id: string;
  titel?: string | null;
  beschreibung?: string | null;
}
