export { KommunikationConfigTypes, KommunikationEntityTypes, KommunikationNotificationTypes } from 'client-constants';
export * from 'clients/kommunikation';
export * from 'store-operations/kommunikation';
