export * from 'client-constants/veranstaltung-config-types.constants';
export * from 'client-constants/veranstaltungen-entity-types.constants';
export * from 'client-constants/veranstaltungen-notificationtypes.constants';
export * from 'clients/veranstaltungen';
export * from 'store-operations/veranstaltungen';
