export * from 'clients/veranstaltungen-dienstplan';
export * from 'store-operations/veranstaltungen-dienstplan';
