// Generated from api/pandemie.yaml by "npm run generate".
export type LandkreisInzidenz = Record<string, unknown>;
