export { QsChecksConstants, QsChecksEntityTypes } from 'client-constants';
export * from 'clients/qschecks';
export * from 'store-operations/qschecks';
