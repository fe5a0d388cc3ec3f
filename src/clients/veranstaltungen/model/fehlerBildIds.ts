// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface FehlerBildIds {
  aufgabe_id: string;
  bild_ids?: string[] | null;
}
