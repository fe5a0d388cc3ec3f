export {
  IncidentsConfigTypes,
  IncidentsConstants,
  IncidentsEntityTypes,
  IncidentsNotificationTypes,
} from 'client-constants';
export * from 'clients/incidents';
export * from 'store-operations/incidents';
