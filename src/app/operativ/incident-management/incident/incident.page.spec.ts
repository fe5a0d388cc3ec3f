/*
 * Runs the report form with its real module, slice and effects against a faked HTTP backend;
 * photos, navigation, notifications and the confirmation are mocks. The tests are about what
 * happens to an entry when sending fails, is repeated or is answered late, when the app ends and
 * when the user leaves. `setUp` has to come first in each test, then `open`, which may be called
 * again to see what a new form finds.
 */
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { ActivatedRoute } from '@angular/router';
import { IonModalToken } from '@ionic/angular/ion-modal-token';
import { NavController } from '@ionic/angular/nav-controller';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import { provideTranslateService } from '@ngx-translate/core';
import { NotificationService } from '@lumra-app/providers';
import { globalFeatureName, reducers as appReducers } from 'app/operativ/app-state/app.state.reducer';
import { FotoService } from 'app/shared/bilder/foto.service';
import { Eintraege } from 'app/shared/formular/eintraege.service';
import { provideFormularTesting } from 'app/shared/formular/formular.testing';
import { Rueckfrage } from 'app/shared/rueckfrage.service';
import { IncidentPageModule } from './incident.module';
import { IncidentPage } from './incident.page';

describe('IncidentPage', () => {
  const navigateBack = vi.fn();
  const dismiss = vi.fn();
  const notifications = { showMessage: vi.fn(), showMessageWithOk: vi.fn(), withdrawError: vi.fn() };
  const fotoErstellen = vi.fn();
  const bestaetigtText = vi.fn();
  let http: HttpTestingController;

  // `expectOne` fails on no match as well as on two, so each use also proves that nothing was sent
  // twice.
  const command = (path: string) => http.expectOne((call) => call.method === 'POST' && call.url.endsWith(path));
  // A timeout runs after all promise callbacks that are already waiting; `ok` reaches the backend
  // only after some of them.
  const settled = () => new Promise((resolve) => setTimeout(resolve));

  /** In a dialog the address is that of the incident below. */
  function setUp(incident_id: string, modal: unknown) {
    TestBed.configureTestingModule({
      imports: [
        StoreModule.forRoot(),
        StoreModule.forFeature(globalFeatureName, appReducers),
        EffectsModule.forRoot(),
        IncidentPageModule,
      ],
      providers: [
        provideHttpClientTesting(),
        provideFormularTesting(),
        provideTranslateService(),
        { provide: ActivatedRoute, useValue: { snapshot: { params: { incident_id } } } },
        {
          provide: FotoService,
          useValue: { fotoErstellen, fotoNachNeustart: async () => null, hochladen: async (ids: string[]) => ids },
        },
        { provide: IonModalToken, useValue: modal },
        { provide: NavController, useValue: { navigateBack } },
        { provide: NotificationService, useValue: notifications },
        { provide: Rueckfrage, useValue: { bestaetigtText, verwerfen: Rueckfrage.prototype.verwerfen } },
      ],
    });
    // Has to happen before the first `inject`, after which TestBed takes no more overrides.
    TestBed.overrideComponent(IncidentPage, { set: { template: '', templateUrl: undefined, imports: [] } });
    http = TestBed.inject(HttpTestingController);
  }

  // Creates a further form in the same TestBed; earlier ones live on unless the test destroys
  // them.
  function open() {
    const fixture = TestBed.createComponent(IncidentPage);
    fixture.detectChanges();
    return fixture;
  }

  beforeEach(() => {
    // Entries that one test leaves in the storage must not turn up in the next one.
    localStorage.clear();
    // Clears the recorded calls, not what a mock has been told to return.
    vi.clearAllMocks();
  });

  it('keeps a report until the server has taken it, and sends it once', async () => {
    // The address says `A`, but in a dialog that is ignored: the requests below go to `/anlegen2`,
    // not to the change of an existing incident.
    setUp('A', { dismiss });
    const page = open().componentInstance;
    // Without a title there is a message and no request.
    await page.ok();
    expect(notifications.showMessageWithOk).toHaveBeenCalledOnce();

    page.setzeTitel('Licht aus');
    fotoErstellen.mockResolvedValue({ bildId: '1.jpeg', data: 'data:,', type: 'image/jpeg' });
    await page.bilder.fotoErstellen();
    // Two taps in a row: the second must not send another request while the first is under way.
    void page.ok();
    void page.ok();
    await settled();
    const first = command('/anlegen2');
    first.error(new ProgressEvent('error'));
    await settled();
    // After the failure the title is still there, and neither the dialog nor the page has been
    // closed.
    expect([page.incident()?.titel, dismiss.mock.calls, navigateBack.mock.calls]).toEqual(['Licht aus', [], []]);

    void page.ok();
    await settled();
    const second = command('/anlegen2');
    // The second attempt carries the `incident_id` of the first, so both stand for one report, and
    // the photo is still part of it.
    expect(second.request.body).toMatchObject({
      incident_id: first.request.body.incident_id,
      anlegen_request: { titel: 'Licht aus', bilder_upload_ids: ['1.jpeg'] },
    });
    second.flush({});
    await settled();
    // `Zentrale` is the fallback of the page, as this store holds no other name for it.
    const message = 'Der Incident wurde an die Zentrale oder an die ausgewählte Abteilung übergeben.';
    expect(notifications.showMessage).toHaveBeenCalledExactlyOnceWith(message, 2000);
    expect(dismiss).toHaveBeenCalledExactlyOnceWith({ result: true, message });
    expect(navigateBack).toHaveBeenCalledExactlyOnceWith('/incident-management');
    // Once the server has taken the report, the next form starts empty.
    expect(open().componentInstance.incident()?.titel).toBeUndefined();
  });

  it('closes when a report has arrived after all: people reported it again', async () => {
    setUp('A', { dismiss });
    const page = open().componentInstance;
    page.setzeTitel('Licht aus');
    void page.ok();
    await settled();
    // The request stays unanswered; its id is all that the test needs from it.
    const { incident_id } = command('/anlegen2').request.body;
    const lost = TestBed.inject(Eintraege);
    lost.ablehnen();
    await settled();
    expect([page.incident()?.titel, dismiss.mock.calls.length]).toEqual(['Licht aus', 0]);
    // An incident with the id of the report has been seen, so the report did arrive and the form
    // closes itself. `dismiss` is called before the first await in `fertig`, hence no waiting
    // here.
    lost.gesehen([{ incident_id }]);
    expect(dismiss).toHaveBeenCalledOnce();
  });

  it('has the report again after the app was ended, but not after the user has dropped it', async () => {
    // The text `null` in the address and no dialog: the form for a new incident on its own page.
    setUp('null', null);
    // The user first declines to drop the entry, then agrees.
    bestaetigtText.mockResolvedValueOnce(false).mockResolvedValueOnce(true);
    const first = open();
    first.componentInstance.setzeTitel('Licht aus');
    fotoErstellen.mockResolvedValue({ bildId: '1.jpeg', data: 'data:,', type: 'image/jpeg' });
    await first.componentInstance.bilder.fotoErstellen();
    // Runs the pending effects of the form before the next one opens.
    first.detectChanges();

    // The first form is not destroyed: an app that is ended does not run `ngOnDestroy` either.
    const second = open();
    expect([second.componentInstance.incident()?.titel, second.componentInstance.eingabe.wert().bild_ids]).toEqual([
      'Licht aus',
      ['1.jpeg'],
    ]);
    const page = second.componentInstance;
    // `/login` lies outside `/incident-management`, so leaving is allowed without a question and
    // the entry stays.
    expect([await page.darfVerlassen('/login'), bestaetigtText.mock.calls.length]).toEqual([true, 0]);
    const liste = '/incident-management/incident-leitzentrale';
    // Declined: the form must not be left, and a new one still finds the title. With the next
    // answer it may be left, and the title is gone.
    expect([await page.darfVerlassen(liste), open().componentInstance.incident()?.titel]).toEqual([false, 'Licht aus']);
    expect([await page.darfVerlassen(liste), open().componentInstance.incident()?.titel]).toEqual([true, undefined]);
  });

  it('has the report again when it failed after the user had left', async () => {
    setUp('null', null);
    const first = open();
    first.componentInstance.setzeTitel('Licht aus');
    first.detectChanges();
    void first.componentInstance.ok();
    await settled();
    // The form is gone before the answer comes, so keeping the entry cannot depend on the
    // component.
    first.destroy();
    command('/anlegen2').error(new ProgressEvent('error'));
    await settled();
    expect(open().componentInstance.incident()?.titel).toBe('Licht aus');
  });

  it('has the report again when the server refuses it a moment after taking it', async () => {
    setUp('null', null);
    const first = open();
    first.componentInstance.setzeTitel('Licht aus');
    fotoErstellen.mockResolvedValue({ bildId: '1.jpeg', data: 'data:,', type: 'image/jpeg' });
    await first.componentInstance.bilder.fotoErstellen();
    first.detectChanges();
    // The success message is shown after `senden` has reported success; refusing at that very
    // moment puts the rejection behind the acceptance.
    notifications.showMessage.mockImplementationOnce(() => void TestBed.inject(Eintraege).ablehnen());
    void first.componentInstance.ok();
    await settled();
    command('/anlegen2').flush({});
    await settled();
    first.detectChanges();
    // Leaving the form afterwards must not take away the entry that the refusal has brought back.
    first.destroy();
    expect(open().componentInstance.incident()?.titel).toBe('Licht aus');
  });

  it('changes the incident of its address, and nothing that somebody else has changed meanwhile', async () => {
    // No dialog this time, so the `A` of the address counts and the form changes an existing
    // incident.
    setUp('A', null);
    const page = open().componentInstance;
    // Answers the one open request for the detail; the place is `Tor 1` each time, and just the
    // title varies.
    const laden = (titel: string) =>
      http.expectOne(({ url }) => url.endsWith('/incident/A/detail')).flush({ incident_id: 'A', titel, ort: 'Tor 1' });
    laden('Licht');
    page.setzeOrt('Block C');
    // Loads again after the user has changed the place, while somebody else has changed the title.
    page.datenLaden();
    laden('Licht aus');
    void page.ok();
    await settled();
    const speichern = command('/incident/titel');
    speichern.flush({});
    // The title comes from the second answer, as the user never touched it; the place is the
    // user's `Block C` and not the `Tor 1` of the server.
    expect(speichern.request.body).toMatchObject({ incident_id: 'A', titel: 'Licht aus', ort: 'Block C' });
  });
});
