export { BenutzerverwaltungEntityTypes } from 'client-constants';
export * from 'clients/benutzerverwaltung';
export * from 'store-operations/benutzerverwaltung';
