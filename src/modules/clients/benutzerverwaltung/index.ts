export * from 'client-constants/benutzerverwaltung-entity-types.constants';
export * from 'clients/benutzerverwaltung';
export * from 'store-operations/benutzerverwaltung';
