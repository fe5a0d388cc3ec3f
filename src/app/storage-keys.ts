/** Of what the user chose last: `letzteWahl` reads them. */
export const MANDANT_ID_KEY = 'mandant_id';
export const VERANSTALTUNG_ID_KEY = 'veranstaltung_id';
/** The page for which a photo is being taken. */
export const FOTO_SEITE_KEY = 'foto_seite';
/** In the session storage while a command is lost to a session that had ended: the sign-in takes the notice away. */
export const LOST_COMMAND_KEY = 'LUMRAApp::lostCommand';

/** In the session storage: the page is loaded anew for the sake of this screen. */
export const PAGE_AFTER_RELOAD_KEY = 'LUMRAApp::pageAfterReload';

/**
 * What begins so belongs to the device, whoever uses it: the look, the identity client's record, the scanner, how a gate
 * works and which events the incidents are shown of. Everything else in the local storage goes with its user.
 */
export const DEVICE_KEYS = ['LUMRAApp::', 'aad-', 'scanner_', 'einlass_', 'veranstaltungselektionPage'];
