// One table for both screens, so their actions meet here.
/* eslint-disable @typescript-eslint/no-restricted-imports */
import * as op from '@lumra-app/clients/incidents';
import * as leitstelleUi from '../leitstelle-detail/leitstelle-detail.actions.ui';
import { LeitstelleDetailPageUiEffects } from '../leitstelle-detail/leitstelle-detail.effects.ui';
import { LeitstelleDetailPageWsEffects } from '../leitstelle-detail/leitstelle-detail.effects.ws';
import * as leitstelle from '../leitstelle-detail/leitstelle-detail.reducer';
import * as leitstelleSelectors from '../leitstelle-detail/leitstelle-detail.selectors';
import * as meineUi from '../meine-aufgaben-detail/meine-aufgaben-detail.actions.ui';
import { MeineAufgabenDetailPageUiEffects } from '../meine-aufgaben-detail/meine-aufgaben-detail.effects.ui';
import { MeineAufgabenDetailPageWsEffects } from '../meine-aufgaben-detail/meine-aufgaben-detail.effects.ws';
import * as meine from '../meine-aufgaben-detail/meine-aufgaben-detail.reducer';
import * as meineSelectors from '../meine-aufgaben-detail/meine-aufgaben-detail.selectors';
import { incident, incidentStore } from './incident-store.testing';

/**
 * `A` starts with one picture, so that the picture test can tell an added id from a loaded one.
 * `B` is the incident that is not on screen, except where a test opens it.
 */
const [A, B] = [incident('A', { bilder_ids: ['1.jpeg'] }), incident('B')];
const meldung = { meldung_id: 'M', text: 'Tür klemmt' };
const answer = (detail: op.IncidentDetail) => new op.GetIncidentDetailErfolgreichAction(detail, detail.incident_id);
const failure = (id: string) => new op.GetIncidentDetailFehlerAction({ message: 'offline' }, id);

// Each test runs once per row. The screens name the action that sends a message differently;
// `MeldungAction` gives both one name, so that the tests need no case for the screen.
describe.each([
  {
    name: 'LeitstelleDetailPage',
    // A function, because the table is built while the tests are being collected: the TestBed has
    // to be configured anew for each test, not once per row.
    start: () =>
      incidentStore(leitstelle.LeitstelleDetailFeature, leitstelle.reducers, [
        LeitstelleDetailPageUiEffects,
        LeitstelleDetailPageWsEffects,
      ]),
    ui: { ...leitstelleUi, MeldungAction: leitstelleUi.PostMeldungErfassenUiAction },
    selectors: leitstelleSelectors,
  },
  {
    name: 'MeineAufgabenDetailPage',
    start: () =>
      incidentStore(meine.MeineAufgabenDetailFeature, meine.reducers, [
        MeineAufgabenDetailPageUiEffects,
        MeineAufgabenDetailPageWsEffects,
      ]),
    ui: { ...meineUi, MeldungAction: meineUi.PostIncidentMeldungSetzenUiAction },
    selectors: meineSelectors,
  },
])('What $name shares with the other detail screen', ({ start, ui, selectors }) => {
  // The empty object only serves the destructuring; `beforeEach` fills all three before a test
  // reads them.
  let { store, dispatch, melden }: ReturnType<typeof start> = {} as never;
  // In this order: id on screen, loading, failed, id of the chosen message. An incident or message
  // that is absent gives `undefined`. Each call reads the state as it is then.
  const gezeigt = () => [
    store.selectSignal(selectors.getIncidentDetail)()?.incident_id,
    store.selectSignal(selectors.getIncidentDetailLaden)(),
    store.selectSignal(selectors.getIncidentDetailFehler)(),
    store.selectSignal(selectors.getSelectedMeldung)()?.meldung_id,
  ];

  beforeEach(() => {
    ({ store, dispatch, melden } = start());
    expect(dispatch(new ui.PageStateResetAction())).toEqual([]);
    // Contained, not equal: a screen may load more than the detail when an incident is opened.
    // Every test begins here, with `A` opened and its answer still to come.
    expect(dispatch(new ui.SetzeIncidentDetailIdAction('A'))).toContainEqual(new op.GetIncidentDetailAction('A'));
  });

  it('shows only the incident that was opened, and nothing of the former one', () => {
    // Both carry the id of `B`, so the reducer leaves the slice as it is: still loading, no error,
    // although an answer and a failure have passed through.
    dispatch(answer(B), failure('B'));
    expect(gezeigt()).toEqual([undefined, true, false, undefined]);

    // The last action is another screen asking for `B`. Without the id check in the reducer,
    // loading would turn true here and stay so, as no answer for `A` is on its way.
    dispatch(answer(A), new ui.MeldungAusgewaehltAction(meldung), new op.GetIncidentDetailAction('B'));
    expect(gezeigt()).toEqual(['A', false, false, 'M']);

    // Opening the same incident again keeps its detail and the chosen message. The failure that
    // follows ends the loading and sets the error, but takes nothing off the screen.
    dispatch(new ui.SetzeIncidentDetailIdAction('A'), failure('A'));
    expect(gezeigt()).toEqual(['A', false, true, 'M']);

    // Another id clears the detail, the error and the chosen message. The late answer for `A` must
    // not fill the screen of `B`, which goes on loading.
    dispatch(new ui.SetzeIncidentDetailIdAction('B'), answer(A));
    expect(gezeigt()).toEqual([undefined, true, false, undefined]);
  });

  it('writes a new message or corrects the chosen one, once the incident is loaded', () => {
    // The same action object is sent three times; only the state decides what becomes of it.
    // Before the detail is loaded there is no target, so it is neither a new message nor a
    // correction.
    const schreiben = new ui.MeldungAction('Repariert');
    expect(dispatch(schreiben)).toEqual([]);

    dispatch(answer(A));
    const neu = dispatch(schreiben) as op.PostIncidentMeldungErfassenAction[];
    expect(neu).toMatchObject([
      {
        type: op.POST_INCIDENT_MELDUNG_ERFASSEN,
        optPayload: { titel: 'Titel A', action: schreiben },
        incidentMeldungRequest: { text: 'Repariert' },
      },
    ]);
    // Id and time differ in every run, so only their form is compared: 36 characters of hex digits
    // and dashes, and an ISO time in UTC.
    expect(neu[0].incidentMeldungRequest).toMatchObject({
      incident_id: 'A',
      meldung_id: expect.stringMatching(/^[-0-9a-f]{36}$/),
      zeitpunkt_utc: expect.stringMatching(/^\d{4}-\d\d-\d\dT.+Z$/),
    });

    dispatch(new ui.MeldungAusgewaehltAction(meldung));
    // Correcting message `N` must not end the correction of `M`: the reducer drops the choice only
    // if the ids are equal. So the next text still goes to `M`.
    const ofOther = { incident_id: 'A', meldung_id: 'N', text: '', zeitpunkt_utc: '' };
    dispatch(new op.PostIncidentMeldungAktualisierenAction(ofOther));
    expect(dispatch(schreiben)).toMatchObject([
      { type: op.POST_INCIDENT_MELDUNG_AKTUALISIEREN, incidentMeldungRequest: { meldung_id: 'M', text: 'Repariert' } },
    ]);
    // The command for `M` has passed the reducer by now and cleared the choice, so a further text
    // would be a new message.
    expect(gezeigt().at(-1)).toBeUndefined();
  });

  it('adds and removes pictures of the loaded incident', () => {
    // Without a loaded incident there is none to name in the request, and nothing is sent.
    expect(dispatch(new ui.BildIdHinzufuegenAction('2.jpeg'))).toEqual([]);

    dispatch(answer(A));
    expect(dispatch(new ui.BildIdHinzufuegenAction('2.jpeg'))).toMatchObject([
      { type: op.POST_INCIDENT_BILD_HINZUFUEGEN, incidentBildRequest: { incident_id: 'A', upload_id: '2.jpeg' } },
    ]);
    expect(dispatch(new ui.BildIdEntfernenAction('1.jpeg'))).toMatchObject([
      { type: op.POST_INCIDENT_BILD_ENTFERNEN, incidentBildRequest: { incident_id: 'A', upload_id: '1.jpeg' } },
    ]);
    // The added id stands behind the loaded one at once, without an answer from the server.
    // Sending the removal takes nothing out of the list here.
    expect(store.selectSignal(selectors.getIncidentDetail)()?.bilder_ids).toEqual(['1.jpeg', '2.jpeg']);
  });

  it('loads anew when the server reports the incident, also while it is still being loaded', () => {
    // `A` is still loading from `beforeEach`, and yet it is loaded again. Upper and lower case in
    // the names make no difference.
    expect(melden('inc.incident', 'detail', '{"incident_id":"A"}')).toEqual([new op.GetIncidentDetailAction('A')]);
    expect(melden('INC.INCIDENT', 'DETAIL', '{"incident_id":"B"}')).toEqual([]);
    // Text that cannot be parsed is passed over; an exception here would end up in the stream of
    // the effect.
    expect(melden('INC.INCIDENT', 'DETAIL', 'kein JSON')).toEqual([]);
    expect(melden('INC.ROLLE', 'DETAIL', '{"incident_id":"A"}')).toEqual([]);
    // Only the number is compared, not which load the screen chooses for this part.
    expect(melden('INC.INCIDENT', 'BILD', '{"incident_id":"A"}')).toHaveLength(1);
  });
});
