export { MandantenConfigTypes } from 'client-constants';
export * from 'clients/api';
export * from 'store-operations/api';
