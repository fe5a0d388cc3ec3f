// Generated from api/api.yaml by "npm run generate".

export interface MandantInfo {
  mandant_id: string;
  beschreibung: string;
  logo_base64?: string | null;
}
