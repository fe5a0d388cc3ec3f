export {
  VeranstaltungConfigTypes,
  VeranstaltungenEntityTypes,
  VeranstaltungenNotificationtypes,
} from 'client-constants';
export * from 'clients/veranstaltungen';
export * from 'store-operations/veranstaltungen';
