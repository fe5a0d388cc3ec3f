export * from 'client-constants/incidents-config-types.constants';
export * from 'client-constants/incidents-constants.constants';
export * from 'client-constants/incidents-entity-types.constants';
export * from 'client-constants/incidents-notification-types.constants';
export * from 'clients/incidents';
export * from 'store-operations/incidents';
