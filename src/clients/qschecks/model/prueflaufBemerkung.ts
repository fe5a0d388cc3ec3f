// Generated from api/qschecks.yaml by "npm run generate".

export interface PrueflaufBemerkung {
  prueflauf_id: string;
  bemerkung: string;
  bild_ids?: string[] | null;
}
