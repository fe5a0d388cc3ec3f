/*
 * Runs the same tests against the remark page and the fault description page, with their modules,
 * store and effects in place, while HTTP, navigation, notices and the taking of photos are
 * replaced. A test opens a page with open, then either answers single requests through request or
 * lets geschehen play the server or a dead network. Commands that geschehen answers are recorded
 * in gesendete, and its later answers are built from them.
 */
import { HttpTestingController, provideHttpClientTesting, type TestRequest } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { ActivatedRoute } from '@angular/router';
import { NavController } from '@ionic/angular/nav-controller';
import { EffectsModule } from '@ngrx/effects';
import { Store, StoreModule } from '@ngrx/store';
import { provideTranslateService } from '@ngx-translate/core';
import { NEVER } from 'rxjs';
import { ImageService, NotificationService } from '@lumra-app/providers';
import { FotoAblage } from 'app/shared/bilder/foto-ablage';
import { FotoService } from 'app/shared/bilder/foto.service';
import { provideFormularTesting } from 'app/shared/formular/formular.testing';
import { Rueckfrage } from 'app/shared/rueckfrage.service';
import { WsReadModelUpdatedAction } from 'app/websocket.actions';
import { AufgabebemerkungPageModule } from '../aufgabebemerkung/aufgabebemerkung.module';
import { AufgabebemerkungPage } from '../aufgabebemerkung/aufgabebemerkung.page';
import { FehlerbeschreibungPageModule } from '../fehlerbeschreibung/fehlerbeschreibung.module';
import { FehlerbeschreibungPage } from '../fehlerbeschreibung/fehlerbeschreibung.page';
import { AufgabeFormularPage } from './aufgabe-formular.page';
import { RETURN_CHECKLISTE_ID_KEY } from './storage-keys';

// The tuples go by position. text holds the query's path, the field in its answer and the field in
// the command; bilder holds the query's path, the command's path and the hub's entity type. The
// second and third of text can differ: the fault page reads beschreibung but sends
// fehlerbeschreibung.
describe.each([
  {
    name: 'AufgabebemerkungPage',
    page: AufgabebemerkungPage,
    module: AufgabebemerkungPageModule,
    ordner: 'bemerkung',
    text: ['/aufgaben/A/bemerkung', 'bemerkung', 'bemerkung'],
    bilder: ['/aufgaben/A/bild_ids', '/aufgaben/bild/hinzufuegen', 'ver.aufg'],
    textTeil: 'bemerkung',
    // The method for sending has another name in each page, hence the cast.
    senden: (form: AufgabeFormularPage) => (form as AufgabebemerkungPage).aufgabebemerkungSenden(),
  },
  {
    name: 'FehlerbeschreibungPage',
    page: FehlerbeschreibungPage,
    module: FehlerbeschreibungPageModule,
    ordner: 'fehler',
    text: ['/aufgaben/A/fehler/beschreibung', 'beschreibung', 'fehlerbeschreibung'],
    bilder: ['/aufgaben/A/fehler/bild_ids', '/fehler/bild/hinzufuegen', 'ver.fehlr'],
    textTeil: 'beschreibung',
    senden: (form: AufgabeFormularPage) => (form as FehlerbeschreibungPage).fehlerbeschreibungSenden(),
  },
])('$name', ({ page, module, ordner, text, bilder, textTeil, senden }) => {
  const [textQuery, textField, textArgument] = text;
  const [bilderQuery, bildCommand, entityType] = bilder;
  const navigateBack = vi.fn();
  const showMessage = vi.fn();
  const fotoErstellen = vi.fn();
  let http: HttpTestingController;
  let gesendete: Record<string, string>[];
  // The provider keeps this very object, so open can change the params without configuring the
  // TestBed again.
  const route = { snapshot: { params: {} } };

  // Fails unless exactly one open request matches, and takes that one out of the open ones, so the
  // same path can be expected again later.
  const request = (method: string, path: string) =>
    http.expectOne((call) => call.method === method && call.url.endsWith(path));
  // A timer fires after the pending microtasks, so promise chains that wait for nothing else are
  // through by then.
  const settled = () => new Promise((resolve) => setTimeout(resolve));

  function open(aufgabeId?: string): AufgabeFormularPage {
    // Has to come before the component is created, because the page reads the route's snapshot in
    // a field initialiser.
    route.snapshot.params = aufgabeId
      ? { veranstaltungId: 'V', funktionsbereichId: 'F', checklisteId: 'C', aufgabeId }
      : {};
    const form = TestBed.createComponent<AufgabeFormularPage>(page).componentInstance;
    // The kit's event for entering does not fire here, so the handler is called by hand.
    form.viewWillEnterPage();
    return form;
  }

  // Commands without a bild_id add nothing: one text and one photo give a single id.
  const bildIds = () => gesendete.flatMap(({ bild_id }) => bild_id ?? []);

  /** Lets everything happen that can, with a server that has the task as the form expects it, or without a network. */
  async function geschehen(istOnline: boolean): Promise<void> {
    // An answer can cause the next request, as an upload is followed by the command that carries
    // its id. Hence several rounds, with a limit so that the exchange ends.
    for (let runde = 0; runde < 10; runde++) {
      await settled();
      for (const anfrage of http.match(() => true)) {
        const { method, url, body } = anfrage.request;
        if (!istOnline) {
          // Offline requests fail before they are recorded, so gesendete holds only what the
          // server got.
          anfrage.error(new ProgressEvent('error'));
        } else if (method === 'POST') {
          gesendete.push(body);
          // All commands get this answer. It matters for an upload, whose upload_id comes back as
          // bild_id in the next command.
          anfrage.flush({ upload_id: 'neu.jpeg' });
        } else if (url.endsWith('/aufgaben/A')) {
          // The last command's text counts as stored, so after 'Die Tür klemmt' was sent the task
          // reports just that. Before the first command it is ''.
          const text = gesendete.at(-1)?.[textArgument] ?? '';
          const fehler = { beschreibung: text, fehler_bilder_ids: bildIds() };
          const status = ordner === 'fehler' ? 'NICHT_OK' : 'OK';
          const aufgabe = { aufgabe_id: 'A', checkliste_id: 'C', status, bemerkung: text, bilder_ids: bildIds() };
          anfrage.flush({ aufgabe, fehler });
        } else {
          // One body serves both the text and the photo query, each of which finds its own field
          // in it.
          anfrage.flush({ aufgabe_id: 'A', [textField]: '', bild_ids: bildIds() });
        }
      }
    }
  }

  beforeEach(() => {
    gesendete = [];
    // The checklist id that one test stores would otherwise change where the next one leads back
    // to.
    localStorage.clear();
    // Forgets the calls but keeps an implementation that a test has set.
    vi.clearAllMocks();
    TestBed.configureTestingModule({
      imports: [StoreModule.forRoot(), EffectsModule.forRoot(), module],
      providers: [
        provideHttpClientTesting(),
        provideTranslateService(),
        provideFormularTesting(),
        { provide: ActivatedRoute, useValue: route },
        { provide: NavController, useValue: { navigateBack } },
        { provide: NotificationService, useValue: { showMessage, showError() {}, withdrawError() {} } },
        { provide: Rueckfrage, useValue: { loeschenBestaetigt: async () => true } },
        { provide: FotoService, useValue: { fotoErstellen, fotoNachNeustart: async () => null } },
        {
          provide: ImageService,
          useValue: {
            getAufgabeBemerkungBildScaledWithHttpInfo: () => NEVER,
            getAufgabeFehlerBildScaledWithHttpInfo: () => NEVER,
          },
        },
      ],
    });
    // The empty template leaves the page class alone under test. This has to come before the first
    // inject, which instantiates the test module and rules out further overrides.
    TestBed.overrideComponent(page, { set: { template: '', templateUrl: undefined } });
    http = TestBed.inject(HttpTestingController);
  });

  it('shows the stored text, but never in place of what was typed', () => {
    const form = open('A');
    request('GET', textQuery).flush({ [textField]: 'Stand' });
    expect(form.eingabe.wert()).toBe('Stand');

    form.eingabe.setzen('Getippt');
    form.ladeDaten(form.aufgabe!);
    // Even an answer without a text must not clear what was typed.
    request('GET', textQuery).flush({ [textField]: null });
    expect(form.eingabe.wert()).toBe('Getippt');

    // An emptied field leaves no draft behind, so the next page for the same task takes the
    // server's text.
    form.eingabe.setzen('');
    form.viewWillLeavePage();
    const later = open('A');
    request('GET', textQuery).flush({ [textField]: 'Von jemand anderem' });
    expect(later.eingabe.wert()).toBe('Von jemand anderem');
  });

  it('tells of what somebody else writes meanwhile, before it would be replaced', () => {
    const form = open('A');
    request('GET', textQuery).flush({ [textField]: '' });
    form.eingabe.setzen('Getippt');
    const entity = '{"aufgabe_id":"A"}';
    // The page listens for this type and part while it is entered, and asks for the text again
    // because the id is that of the open task.
    TestBed.inject(Store).dispatch(
      new WsReadModelUpdatedAction({ entity_type: entityType, entity_part: textTeil, entity }),
    );
    request('GET', textQuery).flush({ [textField]: 'Von jemand anderem' });
    expect([form.eingabe.wert(), form.eingabe.inzwischen()]).toEqual(['Getippt', 'Von jemand anderem']);
  });

  it('can be sent without a text once the stored one is known, whatever became of the photos', () => {
    const form = open('A');
    request('GET', bilderQuery).error(new ProgressEvent('error'));
    // Nothing is typed, so kannSenden hangs on the text query: while that is loading, the result
    // is false. Once '' has arrived, neither loading nor failure holds it back, although the
    // failed photo query still leaves the form incomplete.
    expect([form.istUnvollstaendig(), form.kannSenden()]).toEqual([true, false]);
    request('GET', textQuery).flush({ [textField]: '' });
    expect([form.istUnvollstaendig(), form.kannSenden()]).toEqual([true, true]);
  });

  it('keeps the answers for one task from the next', () => {
    open('A').viewWillLeavePage();
    const form = open('B');
    // Both paths name task A, so these are late answers to the page that was left, arriving while
    // B is open.
    request('GET', textQuery).flush({ [textField]: 'von A' });
    request('GET', bilderQuery).flush({ aufgabe_id: 'A', bild_ids: ['a.jpeg'] });
    expect([form.eingabe.wert(), form.bilder.bildIds]).toEqual(['', []]);
  });

  it('leads back at once, thanks when the server has the text, and shows it until then', async () => {
    // The stored id goes before the 'C' of the route, and its space shows that the address is
    // encoded: 'C 2' becomes C%202.
    localStorage.setItem(RETURN_CHECKLISTE_ID_KEY, 'C 2');
    let form = open('A');
    form.eingabe.setzen('Die Tür klemmt');
    // Not awaited, as navigateBack has to be called before anything else is waited for.
    void senden(form);
    expect(navigateBack).toHaveBeenCalledExactlyOnceWith(
      '/veranstaltung/V/funktionsbereiche-checklisten/funktionsbereich/F/checkliste/C%202',
    );
    await geschehen(false);
    form.viewWillLeavePage();
    form = open('A');
    // After the failed attempt a new page still shows the text, and no thanks have been given.
    expect([form.eingabe.wert(), showMessage.mock.calls]).toEqual(['Die Tür klemmt', []]);

    void senden(form);
    await geschehen(true);
    // The array has to match in length too, so the two attempts end in a single recorded command.
    expect(gesendete).toMatchObject([{ [textArgument]: 'Die Tür klemmt', aufgabe_id: 'A' }]);
    expect(showMessage).toHaveBeenCalledOnce();
  });

  it('shows photos as the server reports them, also that the last one is gone', async () => {
    const { store, report } = { store: TestBed.inject(Store), report: `{"aufgabe_id":"A"}` };
    // Plays a hub report, answers the query it causes and returns the ids the page then shows. It
    // uses form, declared further down, so it may be called only after that line.
    const reportedIds = async (bild_ids: string[] | null) => {
      store.dispatch(new WsReadModelUpdatedAction({ entity_type: entityType, entity_part: 'bild', entity: report }));
      const anfragen: TestRequest[] = [];
      // match takes requests out of the open ones, so they are collected across polls; push
      // returns the new length, which is compared with 1.
      await expect.poll(() => anfragen.push(...http.match(({ url }) => url.endsWith(bilderQuery)))).toBe(1);
      anfragen[0].flush({ aufgabe_id: 'A', bild_ids });
      // Runs pending signal effects, so that bildIds is read after they have taken the answer in.
      TestBed.tick();
      return form.bilder.bildIds;
    };
    const form = open('A');
    request('GET', bilderQuery).flush({ aufgabe_id: 'A', bild_ids: [] });

    // Puts a photo into the real FotoAblage, so that there is something to upload.
    fotoErstellen.mockImplementation((folder) => TestBed.inject(FotoAblage).ablegen('data:image/png,x', folder));
    await form.fotoErstellen();
    expect(fotoErstellen).toHaveBeenCalledWith(`veranstaltungen/V/aufgaben/A/${ordner}`);
    TestBed.tick();
    expect(form.bilder.bildIds.map((bildId) => form.bilder.istUnterwegs(bildId))).toEqual([true]);
    await geschehen(true);
    expect(gesendete.at(-1)).toMatchObject({ bild_id: 'neu.jpeg', checkliste_id: 'C' });
    TestBed.tick();
    // The sent photo is still listed once, though no hub report has named it yet.
    expect(form.bilder.bildIds).toHaveLength(1);

    expect(await reportedIds(['neu.jpeg'])).toEqual(['neu.jpeg']);
    form.bildEntfernen('neu.jpeg');
    await settled();
    expect(request('POST', bildCommand.replace('hinzufuegen', 'entfernen')).request.body.bild_id).toBe('neu.jpeg');
    // Null in place of a list means no photos, so the removed one has to vanish.
    expect(await reportedIds(null)).toEqual([]);
  });

  it('asks nothing when the address names no task', () => {
    // Without params the page has no task and returns at once on entering; verify would fail on
    // any open request.
    const form = open();
    http.verify();
    expect(form.aufgabe).toBeNull();
  });
});
