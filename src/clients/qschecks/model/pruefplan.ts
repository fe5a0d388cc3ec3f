// Generated from api/qschecks.yaml by "npm run generate".

export interface Pruefplan {
  pruefplan_id: string;
  titel?: string | null;
}
