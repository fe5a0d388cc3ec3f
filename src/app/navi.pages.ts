export interface NaviPage {
  title: string;
  path: string;
  showOnlyWhenLoggedIn: boolean;
  showOnlyWhenEventIsLoaded: boolean;
  dev: boolean;
  hideWhenLoggedIn: boolean;
  mustAdmin: boolean;
  active: boolean;
  key: string | null;
}

function page(title: string, path: string, key: string | null = null, options: Partial<NaviPage> = {}): NaviPage {
  return {
    title,
    path,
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
  page('Login', '/login', null, { showOnlyWhenLoggedIn: false, hideWhenLoggedIn: true }),
  page('Home', '/veranstaltung', null, { showOnlyWhenEventIsLoaded: true }),
  page('Dienstplan', '/dienstplan', 'VERANSTALTUNGEN', { showOnlyWhenEventIsLoaded: true }),
  page('Trouble Tickets', '/tickets', 'TROUBLETICKETS'),
  page('Veranstaltung wechseln', '/veranstaltung-auswaehlen'),
  page('Incident Management', '/incident-management', 'INCIDENTMANAGEMENT', { showOnlyWhenEventIsLoaded: true }),
  page('Einlasskontrolle', '/einlasskontrolle', 'EINLASSKONTROLLE'),
  page('Displaysteuerung', '/displaysteuerung', 'DISPLAYSTEUERUNG'),
  page('QS-Checks', '/qschecks', 'QSCHECKS'),
  page('Funkprotokollierung', '/funkprotokollierung', 'VERANSTALTUNGEN_FUNKPROTOKOLL'),
  page('Nutzungsbedingungen', '/nutzungsbedingungen'),
];
