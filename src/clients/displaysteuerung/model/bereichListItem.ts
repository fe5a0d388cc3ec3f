// Generated from api/displaysteuerung.yaml by "npm run generate".

export interface BereichListItem {
  bereich_id: string;
  ist_externe_url?: boolean | null;
  externe_url?: string | null;
  titel?: string | null;
}
