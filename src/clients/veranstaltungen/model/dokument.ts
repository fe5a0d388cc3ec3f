// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface Dokument {
  dokument_id: string;
  dokument_upload_id: string;
  veranstaltung_id: string;
  titel: string;
  ist_allgemeines_dokument: boolean;
  gruppierung?: string | null;
}
