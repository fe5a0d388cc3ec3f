/*
 * Runs real actions through the reducer and reads the outcome through the filtering selector, so
 * both are tested together. The cases cover search and switches, what a new visit resets, and
 * answers that belong to another event.
 */
import * as op from '@lumra-app/clients/veranstaltungen-dienstplan';
import * as ui from './dienstplan.actions.ui';
import {
  DienstplanFeature,
  getDienstplanFunktionsbereicheGefiltert,
  initialPageState,
  pageReducer,
} from './dienstplan.reducer';

type Aktion = Parameters<typeof pageReducer>[1];

/**
 * An entry with just the fields that the filter and the output need. Without a display text its id
 * is the string "null".
 */
const eintrag = (typ: string, display_text: string | null, titel: string | null = null) => ({
  eintrag_id: `${display_text}`,
  typ,
  display_text,
  titel,
  display_vorname_nachname: '',
  telefonbuch_eintrag_liste: [],
});

/**
 * The spelling "Kontakt" beside "BENUTZER" checks that the type is compared without regard to
 * case. The entry in Technik has no display text, so it can be found and printed by its title
 * alone.
 */
const dienstplan: op.DienstplanFunktionsbereich2[] = [
  {
    funktionsbereich_id: '1',
    funktionsbereich_titel: 'Einlass',
    elemente: [eintrag('BENUTZER', 'Aylin Kaya', 'Helferin'), eintrag('Kontakt', 'Bereitschaft')],
  },
  { funktionsbereich_id: '2', funktionsbereich_titel: 'Technik', elemente: [eintrag('BENUTZER', null, 'Strom')] },
];

describe('duty roster', () => {
  // Each run begins with the request for event A, since the reducer ignores an answer to an event
  // that was not requested. The given actions then follow on a loaded roster.
  const reduce = (...aktionen: Aktion[]) =>
    [
      new op.GetVeranstaltungDienstplan2Action('A'),
      new op.GetVeranstaltungDienstplan2ErfolgreichAction(dienstplan, 'A'),
      ...aktionen,
    ].reduce(pageReducer, initialPageState);

  const team = new ui.SetzeBenutzerAnzeigenAction();
  const kontakte = new ui.SetzeKontakteAnzeigenAction();

  // Each switch starts as on, so one action turns it off: "team" leaves only the contacts. Areas
  // left empty by a switch remain listed, as in "Technik: ", but a search removes them, which is
  // why the last two cases expect an empty string.
  it.each<[string, Aktion[], string]>([
    ['everything', [], 'Einlass: Aylin Kaya, Bereitschaft | Technik: Strom'],
    ['only contacts', [team], 'Einlass: Bereitschaft | Technik: '],
    ['only the team', [kontakte], 'Einlass: Aylin Kaya | Technik: Strom'],
    ['nobody', [team, kontakte], 'Einlass:  | Technik: '],
    ['a name', [new ui.BenutzerSuchenAction('KAYA')], 'Einlass: Aylin Kaya'],
    ['a duty', [new ui.BenutzerSuchenAction('strom')], 'Technik: Strom'],
    ['an area, which is not searched', [new ui.BenutzerSuchenAction('Technik')], ''],
    ['a name that is filtered out', [team, new ui.BenutzerSuchenAction('Kaya')], ''],
  ])('lists %s', (_, aktionen, expected) => {
    // The selector starts from the root state, so the page's state is wrapped under its feature
    // name.
    const bereiche = getDienstplanFunktionsbereicheGefiltert({ [DienstplanFeature]: { page: reduce(...aktionen) } });
    expect(
      bereiche
        .map(
          (each) => `${each.funktionsbereich_titel}: ${each.elemente.map((e) => e.display_text ?? e.titel).join(', ')}`,
        )
        .join(' | '),
    ).toBe(expected);
  });

  it('begins anew at each visit, but for what the user wants to see', () => {
    const verlassen = [team, new ui.BenutzerSuchenAction('x'), new ui.ToggleFunktionsbereicheAction('1')];
    expect(reduce(...verlassen, new ui.PageStateResetAction())).toEqual({
      ...initialPageState,
      benutzerAnzeigen: false,
    });
  });

  // The request for B clears the roster of A at once. The late answer for A must then return the
  // very same state object, which toBe checks by identity.
  it('never shows the people of another event', () => {
    const gewechselt = reduce(new op.GetVeranstaltungDienstplan2Action('B'));
    expect(gewechselt.dienstplanFunktionsbereiche).toBeNull();
    expect(pageReducer(gewechselt, new op.GetVeranstaltungDienstplan2ErfolgreichAction(dienstplan, 'A'))).toBe(
      gewechselt,
    );
  });
});
