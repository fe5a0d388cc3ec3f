// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface Phase {
  phase_id: string;
  titel?: string | null;
}
