export {
  CoronaCheckCodes,
  EinlasskontrolleConfigTypes,
  EinlasskontrolleConstants,
  EinlasskontrolleEntityTypes,
} from 'client-constants';
export * from 'clients/einlasskontrolle';
export * from 'store-operations/einlasskontrolle';
