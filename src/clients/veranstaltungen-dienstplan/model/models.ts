// Generated from api/veranstaltungen-dienstplan.yaml by "npm run generate".
export type * from './dienstplanEintrag2';
export type * from './dienstplanFunktionsbereich2';
export type * from './telefonbuchEintrag2';
