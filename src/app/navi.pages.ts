import {
  alertCircleOutline,
  calendarNumberOutline,
  clipboardOutline,
  documentTextOutline,
  homeOutline,
  logInOutline,
  peopleOutline,
  radioOutline,
  scanOutline,
  ticketOutline,
  tvOutline,
} from 'ionicons/icons';

/** A right that an entry can need. `navi/navi.reducer.ts` says which answer of the server grants it. */
export type NaviKey =
  | 'VERANSTALTUNGEN'
  | 'VERANSTALTUNGEN_FUNKPROTOKOLL'
  | 'TROUBLETICKETS'
  | 'INCIDENTMANAGEMENT'
  | 'EINLASSKONTROLLE'
  | 'DISPLAYSTEUERUNG'
  | 'QSCHECKS';

export interface NaviPage {
  title: string;
  path: string;
  icon: string;
  showOnlyWhenLoggedIn: boolean;
  showOnlyWhenEventIsLoaded: boolean;
  /** An agreed name, like `mustAdmin`: no rule reads it. */
  dev: boolean;
  hideWhenLoggedIn: boolean;
  mustAdmin: boolean;
  active: boolean;
  key: NaviKey | null;
}

export function page(
  title: string,
  path: string,
  icon: string,
  key: NaviKey | null = null,
  options: Partial<Omit<NaviPage, 'dev' | 'mustAdmin'>> = {},
): NaviPage {
  return {
    title,
    path,
    icon,
    showOnlyWhenLoggedIn: true,
    showOnlyWhenEventIsLoaded: false,
    dev: false,
    hideWhenLoggedIn: false,
    mustAdmin: false,
    active: true,
    key,
    ...options,
  };
}

export const pagesDef: NaviPage[] = [
  page('Login', '/login', logInOutline, null, { showOnlyWhenLoggedIn: false, hideWhenLoggedIn: true }),
  page('Home', '/veranstaltung', homeOutline, null, { showOnlyWhenEventIsLoaded: true }),
  page('Dienstplan', '/dienstplan', peopleOutline, 'VERANSTALTUNGEN', { showOnlyWhenEventIsLoaded: true }),
  page('Trouble Tickets', '/tickets', ticketOutline, 'TROUBLETICKETS'),
  page('Veranstaltung wechseln', '/veranstaltung-auswaehlen', calendarNumberOutline),
  page('Incident Management', '/incident-management', alertCircleOutline, 'INCIDENTMANAGEMENT'),
  page('Einlasskontrolle', '/einlasskontrolle', scanOutline, 'EINLASSKONTROLLE'),
  page('Displaysteuerung', '/displaysteuerung', tvOutline, 'DISPLAYSTEUERUNG'),
  page('QS-Checks', '/qschecks', clipboardOutline, 'QSCHECKS'),
  page('Funkprotokollierung', '/funkprotokollierung', radioOutline, 'VERANSTALTUNGEN_FUNKPROTOKOLL'),
  page('Nutzungsbedingungen', '/nutzungsbedingungen', documentTextOutline),
];

/** What staff use at work each day, the most frequent first. The side menu begins with it. */
export const taeglich = [
  '/veranstaltung',
  '/incident-management',
  '/funkprotokollierung',
  '/einlasskontrolle',
  '/qschecks',
];

/** What hardly anybody needs during a shift: it ends the side menu. */
export const selten = ['/veranstaltung-auswaehlen', '/nutzungsbedingungen'];
