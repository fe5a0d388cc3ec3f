/** Local-storage keys of what the user chose last; a restart goes on there. */
export const MANDANT_ID_KEY = 'mandant_id';
export const VERANSTALTUNG_ID_KEY = 'veranstaltung_id';
