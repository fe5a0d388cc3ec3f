// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type RolleExternerAnsprechpartnerFestlegenRequest = Record<string, unknown>;
