// Generated from api/einlasskontrolle.yaml by "npm run generate".
export type * from './boolResponse';
export type * from './constantTypeInfo';
export type * from './coronaCertValidationRequest';
export type * from './coronaCertValidationResult';
export type * from './einlasskontrolleBenutzerZugriff';
export type * from './einlasskontrolleRolleBerechtigung';
export type * from './einlasskontrolleRolleOptionenRequest';
export type * from './entityTypeInfo';
export type * from './messageResponse';
export type * from './statistikEntity';
