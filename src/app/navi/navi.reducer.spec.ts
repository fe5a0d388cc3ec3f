/*
 * Checks which menu entries `getPages` lets through, by sign-in and by rights, on hand-made states
 * without a store.
 */
import { type NaviKey, type NaviPage, page } from '../navi.pages';
import { getPages, initialNaviState, NaviState, Zugriffe } from './navi.reducer';

/** The server's records with only the flags that matter here. */
type Flags = Partial<Record<keyof Zugriffe, Record<string, boolean>>>;

describe('getPages', () => {
  // Builds just the two slices that the selector reads. The cast is needed because the flags are
  // only parts of the server's records.
  const titles = (pages: NaviPage[], zugriff: Flags = {}, isLoggedIn = true) =>
    getPages({
      Navi: { ...initialNaviState, pages, zugriff: zugriff as NaviState['zugriff'] },
      Auth: { auth: { isLoggedIn } },
    }).map(({ title }) => title);

  it('keeps the order, and leaves out what is off or does not fit the sign-in', () => {
    const pages = [
      page('nur angemeldet', '/a', ''),
      page('aus', '/b', '', null, { active: false }),
      page('immer', '/c', '', null, { showOnlyWhenLoggedIn: false }),
      page('nur abgemeldet', '/d', '', null, { showOnlyWhenLoggedIn: false, hideWhenLoggedIn: true }),
    ];
    // The entry "aus" is missing from both results, as `active: false` counts whatever the
    // sign-in. "nur angemeldet" relies on the default of `page`.
    expect(titles(pages)).toEqual(['nur angemeldet', 'immer']);
    expect(titles(pages, {}, false)).toEqual(['immer', 'nur abgemeldet']);
  });

  // Both flags are set, so a case that fails with this record fails for want of the other module's
  // right.
  const verwaltung = { incidentmanagement_sichtbar: true, troubletickets_sichtbar: true };

  // Each row holds a key, the rights that are just enough, and sets that each lack one of them. An
  // empty `VERANSTALTUNGEN` record is enough for its key, because only its presence counts.
  it.each<[NaviKey, Flags, missing: Flags[]]>([
    ['VERANSTALTUNGEN', { VERANSTALTUNGEN: {} }, []],
    [
      'VERANSTALTUNGEN_FUNKPROTOKOLL',
      { VERANSTALTUNGEN: { ist_funkprotokoll_benutzer: true } },
      [{ VERANSTALTUNGEN: {} }],
    ],
    [
      'TROUBLETICKETS',
      { VERANSTALTUNGEN: {}, BENUTZERVERWALTUNG: verwaltung },
      [{ VERANSTALTUNGEN: {} }, { BENUTZERVERWALTUNG: verwaltung }],
    ],
    [
      'INCIDENTMANAGEMENT',
      { INCIDENTMANAGEMENT: { ist_aktiv: true }, BENUTZERVERWALTUNG: verwaltung },
      [{ INCIDENTMANAGEMENT: { ist_aktiv: true } }, { BENUTZERVERWALTUNG: verwaltung }],
    ],
    ['EINLASSKONTROLLE', { EINLASSKONTROLLE: { ist_aktiv: true } }, [{ EINLASSKONTROLLE: {} }]],
    ['DISPLAYSTEUERUNG', { DISPLAYSTEUERUNG: { ist_aktiv: true } }, [{ DISPLAYSTEUERUNG: {} }]],
    ['QSCHECKS', { QSCHECKS: { ist_qs_pruefer: true } }, [{ QSCHECKS: {} }]],
  ])('opens %s to whom the server lets in, and to nobody else', (key, zugriff, missing) => {
    const pages = [page(key, '/', '', key)];
    expect(titles(pages, zugriff)).toEqual([key]);
    // The empty object stands for no answer at all. `TROUBLETICKETS` is thus tried three times:
    // with nothing, and with each of its two records alone.
    for (const each of [{}, ...missing]) {
      expect(titles(pages, each)).toEqual([]);
    }
  });
});
