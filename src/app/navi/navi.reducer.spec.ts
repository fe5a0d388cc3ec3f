import { pagesDef } from '../navi.pages';
import { getPages, initialNaviState, NaviState, Zugriffe } from './navi.reducer';

/** The server's records with only the flags that matter here. */
type Flags = Partial<Record<keyof Zugriffe, Record<string, boolean>>>;

const immer = ['Home', 'Veranstaltung wechseln', 'Nutzungsbedingungen'];

describe('getPages', () => {
  const titles = (zugriff: Flags, isLoggedIn = true) =>
    getPages({
      Navi: { ...initialNaviState, pages: pagesDef, zugriff: zugriff as NaviState['zugriff'] },
      Auth: { auth: { isLoggedIn } },
    }).map(({ title }) => title);

  it.each<[string, Flags, string[]]>([
    ['no record yet', {}, immer],
    ['an events record', { VERANSTALTUNGEN: {} }, ['Home', 'Dienstplan', ...immer.slice(1)]],
    [
      'a radio operator',
      { VERANSTALTUNGEN: { ist_funkprotokoll_benutzer: true } },
      ['Home', 'Dienstplan', 'Veranstaltung wechseln', 'Funkprotokollierung', 'Nutzungsbedingungen'],
    ],
    ['tickets without an events record', { BENUTZERVERWALTUNG: { troubletickets_sichtbar: true } }, immer],
    [
      'tickets with an events record',
      { VERANSTALTUNGEN: {}, BENUTZERVERWALTUNG: { troubletickets_sichtbar: true } },
      ['Home', 'Dienstplan', 'Trouble Tickets', ...immer.slice(1)],
    ],
    ['incidents without the area being visible', { INCIDENTMANAGEMENT: { ist_aktiv: true } }, immer],
    [
      'everything else',
      {
        INCIDENTMANAGEMENT: { ist_aktiv: true },
        BENUTZERVERWALTUNG: { incidentmanagement_sichtbar: true },
        EINLASSKONTROLLE: { ist_aktiv: true },
        DISPLAYSTEUERUNG: { ist_aktiv: true },
        QSCHECKS: { ist_qs_pruefer: true },
      },
      [
        'Home',
        'Veranstaltung wechseln',
        'Incident Management',
        'Einlasskontrolle',
        'Displaysteuerung',
        'QS-Checks',
        'Nutzungsbedingungen',
      ],
    ],
  ])('with %s', (_, zugriff, expected) => {
    expect(titles(zugriff)).toEqual(expected);
  });

  it('offers only the sign-in to who is signed out', () => {
    expect(titles({ DISPLAYSTEUERUNG: { ist_aktiv: true } }, false)).toEqual(['Login']);
  });
});
