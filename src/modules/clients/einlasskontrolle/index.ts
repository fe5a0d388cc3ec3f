export * from 'client-constants/corona-check-codes.constants';
export * from 'client-constants/einlasskontrolle-config-types.constants';
export * from 'client-constants/einlasskontrolle-constants.constants';
export * from 'client-constants/einlasskontrolle-entity-types.constants';
export * from 'clients/einlasskontrolle';
export * from 'store-operations/einlasskontrolle';
