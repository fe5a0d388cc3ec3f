// Generated from api/displaysteuerung.yaml by "npm run generate".

export interface BereichTrigger {
  trigger_id: string;
  bereich_id: string;
  titel?: string | null;
}
