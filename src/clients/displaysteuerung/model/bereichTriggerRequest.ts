// Generated from api/displaysteuerung.yaml by "npm run generate".

export interface BereichTriggerRequest {
  trigger_id: string;
  bereich_id: string;
  zeitpunkt_utc: string;
}
