export * from 'client-constants/mandanten-config-types.constants';
export * from 'clients/api';
export * from 'store-operations/api';
