/*
 * Tests the detail screen's class with its real module, store and effects, and replaces only the
 * surroundings: the server, the dialogs and device services. The template is emptied, so the tests
 * call the page's methods and read its signals directly. They play the server by answering open
 * requests in a chosen order, which is how they reproduce failures, late answers and changes by
 * somebody else. Each test starts with incident 'A' loaded and delegated within 'Technik'.
 */
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { ActivatedRoute } from '@angular/router';
import { NavController } from '@ionic/angular/nav-controller';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import { provideTranslateService } from '@ngx-translate/core';
import { NEVER } from 'rxjs';
import type { IncidentDetail } from '@lumra-app/clients/incidents';
import { ImageService, NotificationService } from '@lumra-app/providers';
import { globalFeatureName, reducers as appReducers } from 'app/operativ/app-state/app.state.reducer';
import { FotoService } from 'app/shared/bilder/foto.service';
import { provideFormularTesting } from 'app/shared/formular/formular.testing';
import { DocumentOpener } from 'app/shared/document-viewer/document-opener.service';
import { Rueckfrage } from 'app/shared/rueckfrage.service';
import { NeuerIncident } from '../incident/neuer-incident.service';
import { entscheidungVon } from '../zustaendigkeit/verantwortung';
import { LeitstelleDetailPageModule } from './leitstelle-detail.module';
import { LeitstelleDetailPage } from './leitstelle-detail.page';

/**
 * Id and name are the same text, so 'Sanität' can be expected both in a request and in a message
 * to the user.
 */
const abteilung = (bezeichnung: string) => ({
  abteilung: { funktionsbereich_id: bezeichnung, bezeichnung, rufnummer: '', zentrale_darf_delegieren: true },
});
/**
 * The role's title and the current user both appear in the question that the page asks before it
 * moves this incident.
 */
const delegiert: Partial<IncidentDetail> = {
  incident_id: 'A',
  veranstaltung_id: 'V',
  titel: 'Tür klemmt',
  ist_verantwortlichkeit_abteilung: true,
  verantwortlichkeit_funktionsbereich_id: 'Technik',
  delegation_rolle_id: 'R',
  delegation_rolle: { rolle_id: 'R', titel: 'Schlosser', funktionsbereich_id: 'Technik' },
  aktueller_benutzer: { benutzer_id: 'U', display_vorname_nachname: 'Ina Kurz' },
  abteilungen: [abteilung('Technik'), abteilung('Sanität')],
};

describe('LeitstelleDetailPage', () => {
  // Answers for both bestaetigt and bestaetigtText. The method verwerfen is the real one, running
  // on the replaced object.
  const bestaetigt = vi.fn();
  const showMessageParts = vi.fn();
  let http: HttpTestingController;
  let page: LeitstelleDetailPage;

  // expectOne throws unless exactly one open request matches, so this also proves that nothing was
  // sent twice. Only the end of the address is compared.
  const request = (method: string, path: string) =>
    http.expectOne((call) => call.method === method && call.url.endsWith(path));
  // Reloads the incident and answers at once, as if the server had this state by now.
  const serverHat = (incident: object) => {
    page.datenLaden();
    request('GET', '/incident/A/detail').flush(incident);
  };
  // A timeout runs after all promise callbacks that are already waiting, so the page has finished
  // its reaction by then.
  const settled = () => new Promise((resolve) => setTimeout(resolve));

  beforeEach(() => {
    // What one test leaves in the browser's storage must not show up in the next.
    localStorage.clear();
    // Clears the recorded calls but not the answers set for bestaetigt, so a test that depends on
    // an answer sets its own.
    vi.clearAllMocks();
    // One test below switches to fake timers and does not switch back itself.
    vi.useRealTimers();
    TestBed.configureTestingModule({
      imports: [
        StoreModule.forRoot(),
        StoreModule.forFeature(globalFeatureName, appReducers),
        EffectsModule.forRoot(),
        LeitstelleDetailPageModule,
      ],
      providers: [
        provideHttpClientTesting(),
        provideFormularTesting(),
        provideTranslateService(),
        { provide: ActivatedRoute, useValue: { snapshot: { params: { incident_id: 'A' } } } },
        { provide: DocumentOpener, useValue: {} },
        { provide: FotoService, useValue: { fotoNachNeustart: async () => null } },
        { provide: ImageService, useValue: { getIncidentBildScaledWithHttpInfo: () => NEVER } },
        { provide: NotificationService, useValue: { showMessageParts, withdrawError() {} } },
        { provide: NavController, useValue: {} },
        { provide: NeuerIncident, useValue: {} },
        {
          provide: Rueckfrage,
          useValue: { bestaetigt, bestaetigtText: bestaetigt, verwerfen: Rueckfrage.prototype.verwerfen },
        },
      ],
    });
    // Without a template no child component has to be created or supplied with data.
    TestBed.overrideComponent(LeitstelleDetailPage, { set: { template: '', templateUrl: undefined, imports: [] } });
    http = TestBed.inject(HttpTestingController);
    const fixture = TestBed.createComponent(LeitstelleDetailPage);
    fixture.detectChanges();
    page = fixture.componentInstance;
    // Ionic does not drive the page in this test, so its hook is called by hand. The two requests
    // answered next must be open by then.
    page.viewWillEnterPage();
    request('GET', '/incident/A/detail').flush(delegiert);
    request('GET', '/incident/A/bilds_ids').flush({ incident_id: 'A', bild_ids: ['1.jpeg'] });
  });

  it('asks before a delegated incident goes elsewhere, and thanks only after it was saved', async () => {
    page.setzeVerantwortungAbteilung('Sanität');
    // This answer holds for the first save only. The lasting one further down covers both later
    // attempts.
    bestaetigt.mockResolvedValueOnce(false);
    await page.incidentSpeichern(page.incident()!);
    // The arguments are joined without a separator, which is why the heading runs straight into
    // the sentence.
    expect(bestaetigt.mock.lastCall?.join('')).toBe(
      'ACHTUNGDer Fall wurde bereits delegiert: Schlosser und ist dem Benutzer Ina Kurz zugewiesen.' +
        ' Soll die Speicherung trotzdem durchgeführt werden?',
    );
    http.expectNone(({ method }) => method === 'POST');

    bestaetigt.mockResolvedValue(true);
    // Not awaited, because the save waits for an answer that the test gives only afterwards.
    void page.incidentSpeichern(page.incident()!);
    await settled();
    request('POST', '/aktualisieren2').flush({}, { status: 403, statusText: 'Forbidden' });
    await settled();
    // After the refusal there is no message of thanks, and the choice still counts as unsaved, so
    // the user can try again.
    expect([showMessageParts.mock.calls, page.entscheidung.istOffen()]).toEqual([[], true]);

    void page.incidentSpeichern(page.incident()!);
    await settled();
    request('POST', '/aktualisieren2').flush({});
    await settled();
    expect(showMessageParts).toHaveBeenCalledExactlyOnceWith(
      ['Der Incident wurde gespeichert und an Abteilung ', 'Sanität', ' delegiert'],
      2000,
    );
  });

  it('sends what the user chose, whatever is written about the incident while the question stands', async () => {
    page.setzeVerantwortungAbteilung('Sanität');
    // The reload happens while the question is open. It brings a new message but still names
    // 'Technik', and the request must carry 'Sanität' all the same.
    bestaetigt.mockImplementation(async () => {
      serverHat({ ...delegiert, verlauf: [{ meldung_id: 'M', text: 'Bin da' }] });
      return true;
    });
    void page.incidentSpeichern(page.incident()!);
    await settled();
    expect(request('POST', '/aktualisieren2').request.body.aktualisieren_request).toMatchObject({
      ist_verantwortlichkeit_abteilung: true,
      verantwortlichkeit_funktionsbereich_id: 'Sanität',
    });
  });

  // Each row holds the method to call, the department expected afterwards and whether the decision
  // is still unsaved. After uebernehmen the central office is responsible, so no department is
  // expected.
  it.each([
    ['behalten', 'Sanität', true],
    ['uebernehmen', undefined, false],
  ] as const)('lets the user decide when somebody else moved the incident: %s', async (wahl, abteilung, istOffen) => {
    // Differs from the loaded incident in two points, the central responsibility and the relevance
    // for the event. These are the two lines that inzwischen returns below.
    const zentral = { ...delegiert, ...entscheidungVon(delegiert as IncidentDetail), ist_veranstaltungsrelevant: true };
    Object.assign(zentral, { ist_verantwortlichkeit_zentrale: true, ist_verantwortlichkeit_abteilung: false });
    page.setzeVerantwortungAbteilung('Sanität');
    bestaetigt.mockImplementation(async () => {
      serverHat(zentral);
      return true;
    });
    // Can be awaited, since the save ends without a request although the question was answered
    // with yes.
    await page.incidentSpeichern(page.incident()!);
    http.expectNone(({ method }) => method === 'POST');
    // No translations are loaded, so the second line shows the bare key.
    expect(page.inzwischen()).toBe('Zentraler Leitstand\nincident.veranstaltungsrelevant');

    page.entscheidung[wahl]();
    expect([page.inzwischen(), page.entscheidung.istOffen()]).toEqual([null, istOffen]);
    const { ist_verantwortlichkeit_zentrale: zentrale, verantwortlichkeit_funktionsbereich_id: id } = page.incident()!;
    expect(zentrale ? undefined : id).toBe(abteilung);
  });

  it('asks before an unsaved choice is left behind, but not on the way to a form that leads back', async () => {
    // Exactly two questions are expected: the first is declined, the second confirmed.
    bestaetigt.mockResolvedValueOnce(false).mockResolvedValueOnce(true);
    const liste = '/incident-management/incident-leitzentrale';
    expect(await page.darfVerlassen(liste)).toBe(true);

    page.setzeVeranstaltungrelevanz(true);
    expect(await page.darfVerlassen('/incident-management/incident/A')).toBe(true);
    expect(await page.darfVerlassen('/veranstaltung/V/veranstaltung-home')).toBe(true); // after a new sign-in
    expect(bestaetigt).not.toHaveBeenCalled();
    // Array elements are evaluated from left to right, so the incident is read after the answer.
    // Declining keeps the choice, and confirming in the next line discards it.
    expect([await page.darfVerlassen(liste), page.incident()?.ist_veranstaltungsrelevant]).toEqual([false, true]);
    expect([await page.darfVerlassen(liste), page.incident()?.ist_veranstaltungsrelevant]).toEqual([true, false]);
  });

  it('offers no other command before it shows what came of the last, for which it asks by itself', async () => {
    // setTimeout stays real, otherwise settled would never resolve in this test.
    vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval', 'Date'] });
    page.incidentAbschliessen();
    request('POST', '/abschliessen').flush({});
    // The first command has been answered, but the incident does not show as closed yet, so this
    // second call must send nothing.
    page.incidentAbschliessen();
    http.expectNone(({ method }) => method === 'POST');

    // This record brings a message but not the closed state, so the page goes on waiting.
    serverHat({ ...delegiert, verlauf: [{ meldung_id: 'M', text: 'Bin da' }] });
    await settled();
    expect(page.befehlLaeuft()).toBe(true);
    // Whoever has left the screen may be back before the server shows it.
    expect(TestBed.createComponent(LeitstelleDetailPage).componentInstance.befehlLaeuft()).toBe(true);
    // Nobody calls datenLaden here: the detail request answered next comes from the page itself.
    await vi.advanceTimersByTimeAsync(3000);
    request('GET', '/incident/A/detail').flush({ ...delegiert, ist_abgeschlossen: true });
    await settled();
    expect(page.befehlLaeuft()).toBe(false);

    page.incidentReaktivieren();
    request('POST', '/reaktivieren').flush({});
    // No detail answer follows this time, and the page must still release its commands instead of
    // blocking them for good.
    await vi.advanceTimersByTimeAsync(5000);
    expect(page.befehlLaeuft()).toBe(false); // its new state hangs
  });

  it('keeps a message that did not arrive beside the next one, and sends it again under its id', async () => {
    page.meldungsTextSetzen('Bin da');
    void page.meldungSetzen();
    page.meldungsTextSetzen('Brauche Hilfe');
    const erste = request('POST', '/meldung/erfassen');
    // Stands for a lost connection, where no status comes back from the server.
    erste.error(new ProgressEvent('error'));
    await settled();
    const [ungesendete] = page.neueMeldung.ungesendete();
    // The failed text moves to the unsent messages, because the field already holds the next one.
    expect([page.meldungsText(), ungesendete.wert]).toEqual(['Brauche Hilfe', 'Bin da']);

    // Also while an older one is open for correction.
    page.selectMeldung({ meldung_id: 'M', text: 'Bin dda' });
    // The open correction must not redirect this text: it goes to erfassen again, with the same
    // content except for the time.
    void page.neueMeldung.senden(ungesendete);
    expect(request('POST', '/meldung/erfassen').request.body).toEqual({
      ...erste.request.body,
      zeitpunkt_utc: expect.any(String),
    });
  });

  it('corrects a message without touching the one that is being written', async () => {
    const waehle = (meldung: Parameters<typeof page.selectMeldung>[0]) => {
      page.selectMeldung(meldung);
      // Lets pending signal effects run, so the page has reacted to the selection before the text
      // is read.
      TestBed.tick();
    };
    page.meldungsTextSetzen('Halb getippt');
    waehle({ meldung_id: 'M', text: 'Bin dda' });
    expect(page.meldungsText()).toBe('Bin dda');

    page.meldungsTextSetzen('Bin da');
    void page.meldungSetzen();
    // Once the correction is on its way, the field returns to the draft that was there before.
    expect(page.meldungsText()).toBe('Halb getippt');
    request('POST', '/meldung/aktualisieren').error(new ProgressEvent('error'));
    await settled();
    // The draft was not touched meanwhile, so the failed correction may come back into the field.
    expect([page.selectedMeldung()?.meldung_id, page.meldungsText()]).toEqual(['M', 'Bin da']);

    void page.meldungSetzen();
    // This time the user types on before the failure arrives, and the correction must not push the
    // new text aside.
    page.meldungsTextSetzen('Halb getippt, und weiter');
    request('POST', '/meldung/aktualisieren').error(new ProgressEvent('error'));
    await settled();
    expect(page.meldungsText()).toBe('Halb getippt, und weiter');

    waehle({ meldung_id: 'M', text: 'Bin dda' });
    // Selecting the message again brings back the unsent correction, not the text 'Bin dda' that
    // is passed in.
    expect(page.meldungsText()).toBe('Bin da');
    waehle(null);
    expect(page.meldungsText()).toBe('Halb getippt, und weiter');

    // Whoever comes back has both before their eyes.
    const spaeter = TestBed.createComponent(LeitstelleDetailPage).componentInstance;
    expect([spaeter.incidentDetailsSegment(), spaeter.mitKorrektur()]).toEqual(['verlauf', ['M']]);
  });

  it('lets the user decide when somebody else has corrected the same message meanwhile', () => {
    const mitMeldung = (text: string) => ({ ...delegiert, verlauf: [{ meldung_id: 'M', text }] });
    serverHat(mitMeldung('Bin dda'));
    page.selectMeldung(page.incident()!.verlauf![0]);
    TestBed.tick();
    page.meldungsTextSetzen('Bin da');
    // The server's text changes under the open correction. The field keeps the user's version, and
    // the other one is offered in inzwischen.
    serverHat(mitMeldung('Bin gleich da'));
    TestBed.tick();
    expect([page.meldungsText(), page.korrektur.inzwischen()]).toEqual(['Bin da', 'Bin gleich da']);
  });
});
