export * from 'client-constants/kommunikation-config-types.constants';
export * from 'client-constants/kommunikation-entity-types.constants';
export * from 'client-constants/kommunikation-notification-types.constants';
export * from 'clients/kommunikation';
export * from 'store-operations/kommunikation';
