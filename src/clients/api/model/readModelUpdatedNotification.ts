// Generated from api/api.yaml by "npm run generate".

export interface ReadModelUpdatedNotification {
  entity_type?: string | null;
  entity_part?: string | null;
  reason?: string | null;
  method?: string | null;
  entity: string;
}
