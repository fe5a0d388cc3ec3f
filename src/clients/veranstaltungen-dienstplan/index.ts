// Generated from api/veranstaltungen-dienstplan.yaml by "npm run generate".

export * from './api/api';
export type * from './model/models';
export * from './variables';
export * from './configuration';
export * from './api.module';
export type * from './param';
