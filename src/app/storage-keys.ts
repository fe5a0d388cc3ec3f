/** Local-storage keys of what the user chose last; a restart goes on there. */
export const MANDANT_ID_KEY = 'mandant_id';
export const VERANSTALTUNG_ID_KEY = 'veranstaltung_id';
/** The page for which a photo is being taken. */
export const FOTO_SEITE_KEY = 'foto_seite';
