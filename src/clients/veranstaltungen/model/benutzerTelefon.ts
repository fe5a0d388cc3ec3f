// Generated from api/veranstaltungen.yaml by "npm run generate".

export interface BenutzerTelefon {
  nummer: string;
}
