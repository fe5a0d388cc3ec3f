// Generated from api/qschecks.yaml by "npm run generate".

export interface PrueflaufAufgabeBemerkung {
  prueflauf_id: string;
  pruefaufgabe_id: string;
  bemerkung: string;
  bild_ids?: string[] | null;
}
