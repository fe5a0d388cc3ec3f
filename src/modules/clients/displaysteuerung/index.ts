export { DisplaysteuerungConfigTypes, DisplaysteuerungConstants, DisplaysteuerungEntityTypes } from 'client-constants';
export * from 'clients/displaysteuerung';
export * from 'store-operations/displaysteuerung';
