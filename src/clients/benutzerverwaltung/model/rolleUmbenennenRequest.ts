// Generated from api/benutzerverwaltung.yaml by "npm run generate".
export type RolleUmbenennenRequest = Record<string, unknown>;
