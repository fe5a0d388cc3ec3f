// Generated from api/qschecks.yaml by "npm run generate".

export interface PruefobjektAnzahl {
  pruefobjekt_id: string;
  titel: string;
  anzahl?: number | null;
}
