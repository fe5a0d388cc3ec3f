// Generated from api/kommunikation.yaml by "npm run generate".
export type KommunikationBenutzerZugriff = Record<string, unknown>;
