/*
 * Tests the message form against a real store and real effects, with the HTTP backend, the alerts
 * and the navigation replaced. The setup fills the store for event A and opens a form; the tests
 * then call its methods directly, as no template is rendered. Requests are answered or failed by
 * hand, which lets a test stop between sending and the answer. Opening a second form with oeffne
 * shows what has survived of the first.
 */
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import type { AlertOptions } from '@ionic/angular';
import { AlertController } from '@ionic/angular/alert-controller';
import { NavController } from '@ionic/angular/nav-controller';
import { EffectsModule } from '@ngrx/effects';
import { Store, StoreModule } from '@ngrx/store';
import { provideTranslateService } from '@ngx-translate/core';
import * as op from '@lumra-app/clients/veranstaltungen';
import { NotificationService } from '@lumra-app/providers';
import { Eintraege } from 'app/shared/formular/eintraege.service';
import { provideFormularTesting } from 'app/shared/formular/formular.testing';
import { Rueckfrage } from 'app/shared/rueckfrage.service';
import { AktuelleVeranstaltungSetzenAction } from '../app-state/actions/veranstaltung.actions';
import { globalFeatureName, reducers } from '../app-state/app.state.reducer';
import { MitteilungPageModule } from './mitteilung.module';
import { leer, MitteilungPage } from './mitteilung.page';

/**
 * Id and title are the same word, so expectations can name an entry by its title.
 */
const rolle = (titel: string) => ({ rolle: { rolle_id: titel, titel } });
const bereich = (titel: string) => ({ funktionsbereich_id: titel, titel });

describe('MitteilungPage', () => {
  const navigateBack = vi.fn();
  const showMessage = vi.fn();
  const showAlertWarnung = vi.fn();
  const showError = vi.fn();
  const alert = vi.fn();
  let http: HttpTestingController;
  let store: Store;
  let form: MitteilungPage;

  // expectOne throws unless exactly one request matches, so this also proves that nothing was
  // posted twice.
  const command = () => http.expectOne(({ url }) => url.endsWith('/mitteilungen/senden2'));
  const gesendete = () => http.expectOne(({ url }) => url.endsWith('/gesendet/gruppiert'));
  // No Ionic outlet fires the view event here, so the loading on entry has to be called by hand.
  const oeffne = () => {
    const { componentInstance } = TestBed.createComponent(MitteilungPage);
    componentInstance.viewWillEnterPage();
    return componentInstance;
  };
  // A timeout runs after the promise callbacks already queued, so the awaits inside the form have
  // moved on by then.
  const settled = () => new Promise((resolve) => setTimeout(resolve));
  /** By now the list would show what has arrived at the first attempt. */
  const nochmalSenden = async () => {
    // The fake clock passes three seconds without waiting for them. Real timers must return
    // afterwards, or settled would hang on a timeout that never fires.
    vi.useFakeTimers();
    void form.mitteilungSenden();
    await vi.advanceTimersByTimeAsync(3000);
    vi.useRealTimers();
  };
  /** Switches a group on and ticks these entries of its list. */
  const waehle = async (feld: MitteilungPage['gruppen'][number]['feld'], ...titel: string[]) => {
    // Passing true only opens the choice; the picks arrive through the handler of the alert's
    // second button, called below in place of a tap on it. Without any titel the group ends up
    // switched on but empty. The labels on offer are returned, so a test can check them too.
    form[form.gruppen.find((each) => each.feld === feld)!.zeigeAuswahl](true);
    await settled();
    const { inputs, buttons } = alert.mock.lastCall![0] as AlertOptions;
    const [, fertig] = buttons as { handler: (values: unknown[]) => void }[];
    fertig.handler(inputs!.filter(({ label }) => titel.includes(label!)).map(({ value }) => value));
    return inputs!.map(({ label }) => label);
  };

  // Covers a test that fails inside nochmalSenden, before it has put the real timers back.
  afterEach(() => vi.useRealTimers());
  beforeEach(() => {
    vi.clearAllMocks();
    // Stored entries outlive a single test and could turn up in the next form.
    localStorage.clear();
    // The form awaits the created alert and then calls present on it.
    alert.mockResolvedValue({ present: vi.fn() });
    TestBed.configureTestingModule({
      imports: [
        StoreModule.forRoot(),
        StoreModule.forFeature(globalFeatureName, reducers),
        EffectsModule.forRoot(),
        MitteilungPageModule,
      ],
      providers: [
        provideHttpClientTesting(),
        provideTranslateService(),
        provideFormularTesting(),
        { provide: AlertController, useValue: { create: alert } },
        { provide: NavController, useValue: { navigateBack } },
        {
          provide: NotificationService,
          useValue: { showAlertWarnung, showError, showMessage, withdrawError: vi.fn() },
        },
      ],
    });
    // With an empty template there is no textarea, so the form's viewChild stays undefined and
    // setting the focus is skipped.
    TestBed.overrideComponent(MitteilungPage, { set: { template: '', templateUrl: undefined } });
    http = TestBed.inject(HttpTestingController);
    store = TestBed.inject(Store);
    const a = { veranstaltung_id: 'A', titel: 'Heimspiel' };
    store.dispatch(new op.GetVeranstaltungenAktuelleErfolgreichAction([a]));
    store.dispatch(new AktuelleVeranstaltungSetzenAction(a));
    // Supplies 'Heimspiel' for the placeholder TITEL. As the Deckblatt is already there, entering
    // the page does not request it.
    store.dispatch(new op.GetVeranstaltungDeckblattErfolgreichAction(a, 'A'));
    store.dispatch(
      new op.GetVeranstaltungMitteilungBerechtigungErfolgreichAction(
        {
          darf_mitteilungen_senden: true,
          funktionsbereiche: [bereich('Einlass'), bereich('Technik')],
          senden_an_benutzer_funktionsbereich_ids: ['Technik'],
          rollen: [rolle('Leitstelle')],
        },
        'A',
      ),
    );
    // Must follow the dispatches: without a current event the form has no id and loads nothing.
    form = oeffne();
  });

  it('takes text and recipients from a template', async () => {
    // These two settings are there to be wiped: the expected value below starts from leer, so a
    // template replaces earlier recipients instead of adding to them.
    form.eingabe.setzen({ istMitteilungAnAlleFbFreigeber: true });
    await waehle('ausgewaehlteFunktionsbereiche', 'Technik');
    const empfaenger_rollen = [rolle('Leitstelle'), rolle('Schicht')];
    // TITEL is filled in both places, while EINLASS has no value and leaves nothing behind.
    // Schicht is not among the roles the user may pick from, yet it is taken over from the
    // template.
    form.nachrichtenTemplateSenden({ beschreibung: '{{TITEL}}: Tor zu. {{TITEL}}!{{EINLASS:t}}', empfaenger_rollen });
    expect(form.eingabe.wert()).toEqual({
      ...leer,
      mitteilungstext: 'Heimspiel: Tor zu. Heimspiel!',
      ausgewaehlteRollen: ['Leitstelle', 'Schicht'].map((titel) => ({ id: titel, titel })),
    });
    // The one alert is that of waehle; roles from a template do not open the choice.
    expect(alert).toHaveBeenCalledOnce();

    // A template without roles is addressed to all, and a missing text becomes an empty one.
    form.nachrichtenTemplateSenden({ beschreibung: null, empfaenger_rollen: [] });
    expect(form.eingabe.wert()).toEqual({ ...leer, istMitteilungAnAlle: true });
  });

  it('offers the templates of its own event alone', () => {
    const titel = () => form.vorlagen().map((vorlage) => vorlage.titel);
    const antworte = (id: string) =>
      store.dispatch(
        new op.GetVeranstaltungMitteilungsVorlagenErfolgreichAction(
          [{ titel: `Aus ${id}`, empfaenger_rollen: [] }],
          id,
        ),
      );
    antworte('A');
    expect(titel()).toEqual(['Aus A']);

    const b = { veranstaltung_id: 'B', titel: 'Konzert' };
    store.dispatch(new op.GetVeranstaltungenAktuelleErfolgreichAction([b]));
    store.dispatch(new AktuelleVeranstaltungSetzenAction(b));
    // A form holds on to the first event id it gets, so event B needs a new one.
    form = oeffne();
    expect(titel()).toEqual([]);
    antworte('B');
    // The late answer for A comes last on purpose: a list that simply kept the newest answer would
    // now show 'Aus A'.
    antworte('A');
    expect(titel()).toEqual(['Aus B']);
  });

  it('offers the members of all areas only to those who lead the event', async () => {
    // The rights name only Technik for members, but the areas of the Freigeber are not narrowed by
    // them.
    expect(await waehle('ausgewaehlteFunktionsbereiche')).toEqual(['Technik']);
    expect(await waehle('ausgewaehlteFreigeberFunktionsbereiche')).toEqual(['Einlass', 'Technik']);
    const leitung = { veranstaltung_id: 'A', benutzer_ist_veranstaltungsleiter: true };
    store.dispatch(new op.GetVeranstaltungBerechtigungErfolgreichAction(leitung, 'A'));
    expect(await waehle('ausgewaehlteFunktionsbereiche')).toEqual(['Einlass', 'Technik']);
  });

  it('says what is missing', async () => {
    const fehlt = async () => {
      await form.mitteilungSenden();
      return showAlertWarnung.mock.lastCall?.[2];
    };
    // Text and recipients are both missing here, and the recipients are named first.
    expect(await fehlt()).toBe('Bitte mindestens eine Empfängergruppe auswählen.');
    form.eingabe.setzen({ mitteilungstext: 'Tor zu' });
    // Switches the group on without ticking anyone, which still counts as no recipient.
    await waehle('ausgewaehlteRollen');
    expect(await fehlt()).toBe('Bitte mindestens eine Empfängergruppe auswählen.');
    form.eingabe.setzen({ mitteilungstext: '' });
    await waehle('ausgewaehlteRollen', 'Leitstelle');
    expect(await fehlt()).toBe('Bitte eine Nachricht angeben.');
    http.expectNone(({ method }) => method === 'POST');
  });

  it('keeps everything until the server has taken it, and sends it once', async () => {
    // A single space is not empty, so it passes the check and has to reach the server unchanged.
    form.eingabe.setzen({ mitteilungstext: ' ' });
    await waehle('ausgewaehlteFunktionsbereiche', 'Technik');
    void form.mitteilungSenden();
    void form.mitteilungSenden();
    const failing = command();
    // A network error leaves open whether the message has arrived, so the entry must still be
    // there in a new form.
    failing.error(new ProgressEvent('error'));
    await settled();
    form = oeffne();
    expect(form.eingabe.wert()).toMatchObject({
      mitteilungstext: ' ',
      ausgewaehlteFunktionsbereiche: [{ id: 'Technik' }],
    });

    await nochmalSenden();
    // The second attempt asks for the sent messages first. An empty list shows that nothing
    // arrived, and only then is the message posted again.
    gesendete().flush([]);
    await settled();
    const senden = command();
    expect(senden.request.body).toEqual({
      fb_benutzer_funktionsbereich_ids: ['Technik'],
      fb_freigeber_funktionsbereich_ids: [],
      rolle_benutzer_rollen_ids: [],
      veranstaltung_id: 'A',
      zeitpunkt_utc: expect.stringMatching(/^\d{4}-.*\.\d{3}Z$/),
      text: ' ',
      senden_an_dienstplan: false,
      senden_an_fb_benutzer: true,
      senden_an_fb_freigeber: false,
      senden_an_alle_fb_freigeber: false,
      senden_an_rolle_benutzer: false,
    });
    expect(navigateBack).not.toHaveBeenCalled();
    senden.flush({});
    await settled();
    expect(navigateBack).toHaveBeenCalledExactlyOnceWith('/veranstaltung/A/mitteilungen');
    // Nothing is left for a second tap to send, or to complain about, until the screen has gone.
    await form.mitteilungSenden();
    expect([showAlertWarnung.mock.calls, oeffne().eingabe.wert()]).toEqual([[], leer]);
  });

  it('finds a message in the list whose answer was lost, but takes none of the same words for it', async () => {
    form.eingabe.setzen({ mitteilungstext: 'Tor zu', istMitteilungAnAlle: true });
    void form.mitteilungSenden();
    const senden = command();
    const { text, zeitpunkt_utc } = senden.request.body;
    senden.error(new ProgressEvent('error'));
    await settled();
    const eintraege = TestBed.inject(Eintraege);
    // Same words but another time: this is a different message, and the form keeps its text.
    eintraege.gesehen([{ mitteilungen: [{ text, zeitpunkt_utc: '2026-05-01T18:00:00.000Z' }] }]);
    expect(form.eingabe.wert().mitteilungstext).toBe(text);
    // Text and time both match what was sent, so the message counts as delivered and the form is
    // emptied without a second post.
    eintraege.gesehen([{ mitteilungen: [{ text, zeitpunkt_utc }] }]);
    expect(form.eingabe.wert()).toEqual(leer);
  });

  it('sends nothing again as long as nobody can say whether it has arrived', async () => {
    form.eingabe.setzen({ mitteilungstext: 'Tor zu', istMitteilungAnAlle: true });
    void form.mitteilungSenden();
    command().error(new ProgressEvent('error'));
    await settled();
    await nochmalSenden();
    // The question about the first attempt fails as well, so it stays unknown whether a second
    // post would be a duplicate.
    gesendete().error(new ProgressEvent('error'));
    await settled();
    http.expectNone(({ method }) => method === 'POST');
    expect([form.eingabe.wirdGesendet(), form.eingabe.wert().mitteilungstext, showError.mock.calls.length]).toEqual([
      false,
      'Tor zu',
      1,
    ]);
  });

  it.each([
    ['the way back', '/veranstaltung/A/mitteilungen', ''],
    ['the menu', '/dokumente', 'Halb fertig'],
  ])('has, for those who left it by %s, this text again: "%s" leaves "%s"', async (_, url, text) => {
    // Answers yes to the question, which matters only for the way back; the menu must not ask at
    // all, hence the expected count of 0 or 1.
    const frage = vi.spyOn(TestBed.inject(Rueckfrage), 'bestaetigtText').mockResolvedValue(true);
    form.eingabe.setzen({ mitteilungstext: 'Halb fertig' });
    expect(await form.darfVerlassen(url)).toBe(true);
    expect([oeffne().eingabe.wert().mitteilungstext, frage.mock.calls.length]).toEqual([text, text ? 0 : 1]);
  });
});
