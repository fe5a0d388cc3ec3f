// Generated from api/qschecks.yaml by "npm run generate".

export interface PrueflaufAntwort {
  antwort_id: string;
  titel?: string | null;
}
