// Generated from api/veranstaltungen-dienstplan.yaml by "npm run generate".
export * from './dienstplan-query/actions.query.veranstaltung-dienstplan2';
export * from './dienstplan-query/effects.query.veranstaltung-dienstplan2';
