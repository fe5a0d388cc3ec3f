// Generated from api/kommunikation.yaml by "npm run generate".

export interface Mitteilung {
  korrelation_id?: string | null;
}
