export * from 'client-constants/displaysteuerung-config-types.constants';
export * from 'client-constants/displaysteuerung-constants.constants';
export * from 'client-constants/displaysteuerung-entity-types.constants';
export * from 'clients/displaysteuerung';
export * from 'store-operations/displaysteuerung';
