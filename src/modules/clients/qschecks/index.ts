export * from 'client-constants/qs-checks-constants.constants';
export * from 'client-constants/qs-checks-entity-types.constants';
export * from 'clients/qschecks';
export * from 'store-operations/qschecks';
