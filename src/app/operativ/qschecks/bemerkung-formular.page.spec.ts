/*
 * Tests the form for a remark with photos, once for a run and once for a single check item, since
 * both pages derive from the same behaviour. The store, the page module and its effects are real,
 * while HTTP, camera, upload, navigation and notifications are replaced. A test opens the form,
 * answers the GET by hand and then looks at the form's signals or at the POST. Answering by hand
 * lets the tests place late, failed and repeated answers exactly where they matter.
 */
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { NavController } from '@ionic/angular/nav-controller';
import { EffectsModule } from '@ngrx/effects';
import { Store, StoreModule } from '@ngrx/store';
import { provideTranslateService } from '@ngx-translate/core';
import { firstValueFrom, of } from 'rxjs';
import * as op from '@lumra-app/clients/qschecks';
import { ImageService, NotificationService } from '@lumra-app/providers';
import { FotoService } from 'app/shared/bilder/foto.service';
import { Eintraege } from 'app/shared/formular/eintraege.service';
import { provideFormularTesting } from 'app/shared/formular/formular.testing';
import { WsReadModelUpdatedAction } from 'app/websocket.actions';
import { globalFeatureName, reducers as appReducers } from '../app-state/app.state.reducer';
import { initialDatenState } from '../app-state/daten.reducer';
import { BemerkungFormularPage } from './bemerkung-formular.page';
import {
  initialPageState as home,
  QsChecksHomeFeature,
  reducers as homeReducers,
} from './qschecks-home/qschecks-home.reducer';
import { QsChecksPrueflaufAufgabeBemerkungPageModule } from './qschecks-prueflauf-aufgabe-bemerkung/qschecks-prueflauf-aufgabe-bemerkung.module';
import { QschecksPrueflaufAufgabeBemerkungPage } from './qschecks-prueflauf-aufgabe-bemerkung/qschecks-prueflauf-aufgabe-bemerkung.page';
import { QsChecksPrueflaufBemerkungPageModule } from './qschecks-prueflauf-bemerkung/qschecks-prueflauf-bemerkung.module';
import { QschecksPrueflaufBemerkungPage } from './qschecks-prueflauf-bemerkung/qschecks-prueflauf-bemerkung.page';
import {
  QsChecksPrueflaufUebersichtFeature,
  reducers as uebersichtReducers,
} from './qschecks-prueflauf-uebersicht/qschecks-prueflauf-uebersicht.reducer';
import {
  AktuelleAufgabeSetzenAction,
  PageStateResetAction,
} from './qschecks-prueflauf-uebersicht/qschecks-prueflauf-uebersicht.actions.ui';

// Each row gives the path to load from, the path of the command and, in eigenes, the fields its
// command carries beyond the common ones. For the run there are none; for the item it is the id
// A1, which fits open('1').
describe.each([
  {
    name: 'remark on a run',
    page: QschecksPrueflaufBemerkungPage,
    module: QsChecksPrueflaufBemerkungPageModule,
    pfad: (id: string) => `/prueflauf/L${id}/bemerkung`,
    befehl: '/command/prueflauf/bemerkung',
    eigenes: {},
  },
  {
    name: 'remark on a check item',
    page: QschecksPrueflaufAufgabeBemerkungPage,
    module: QsChecksPrueflaufAufgabeBemerkungPageModule,
    pfad: (id: string) => `/prueflauf/L${id}/aufgaben/A${id}/bemerkung`,
    befehl: '/command/prueflauf/aufgabe/bemerkung',
    eigenes: { pruefaufgabe_id: 'A1' },
  },
])('$name', ({ page, module, pfad, befehl, eigenes }) => {
  // These mocks are shared by the tests. clearAllMocks in beforeEach empties their recorded calls
  // but leaves what they return.
  const navigateBack = vi.fn();
  const showError = vi.fn(async () => undefined);
  const showInfo = vi.fn(async () => undefined);
  const fotoErstellen = vi.fn();
  const fotoNachNeustart = vi.fn();
  const hochladen = vi.fn(async (ids: string[]) => ids);
  const bild = (bildId: string) => ({ bildId, data: `data:${bildId}`, type: 'image/jpeg' });
  let http: HttpTestingController;
  let store: Store;

  // Also an assertion: expectOne throws if no open request matches or if more than one does.
  const request = (method: string, path: string) =>
    http.expectOne((call) => call.method === method && call.url.endsWith(path));
  // A timer runs after the promise callbacks already queued, so waiting for it lets chained awaits
  // get on.
  const settled = () => new Promise((resolve) => setTimeout(resolve));

  /** Opens the form for the run and the item with this number. */
  function open(id: string): BemerkungFormularPage {
    const prueflauf = { prueflauf_id: `L${id}`, pruefobjekt_id: 'K', pruefobjekt_titel: 'Kiosk 5', pruefplan_id: 'P' };
    const anfrage = { prueflauf_id: `L${id}` } as op.PrueflaufRequest;
    store.dispatch(new op.GetVeranstaltungPrueflaufAction(anfrage));
    store.dispatch(new op.GetVeranstaltungPrueflaufErfolgreichAction(prueflauf, anfrage));
    store.dispatch(new AktuelleAufgabeSetzenAction({ pruefaufgabe_id: `A${id}` }));
    const form = TestBed.createComponent<BemerkungFormularPage>(page).componentInstance;
    // No Ionic outlet takes part here, so the tests call the enter and leave hooks themselves.
    form.viewWillEnterPage();
    return form;
  }

  beforeEach(() => {
    // What an earlier test left in the storage would otherwise be there for the next one.
    localStorage.clear();
    vi.clearAllMocks();
    const veranstaltung = { veranstaltung_id: 'V', titel: 'Heimspiel' };
    const daten = {
      ...initialDatenState,
      aktuelleVeranstaltungen: [veranstaltung],
      aktuelleVeranstaltung: veranstaltung,
    };
    // The role R turns up again as rolle_id in the command that the sending test expects.
    const prueflaufStatus = { pruefer_rolle: { rolle: { rolle_id: 'R' } }, aktuelle: [] };
    TestBed.configureTestingModule({
      imports: [
        StoreModule.forRoot(),
        StoreModule.forFeature(globalFeatureName, appReducers, { initialState: { daten } }),
        StoreModule.forFeature(QsChecksHomeFeature, homeReducers, {
          initialState: { page: { ...home, prueflaufStatus } },
        }),
        StoreModule.forFeature(QsChecksPrueflaufUebersichtFeature, uebersichtReducers),
        EffectsModule.forRoot(),
        module,
      ],
      providers: [
        provideHttpClientTesting(),
        provideTranslateService(),
        provideFormularTesting(),
        { provide: NavController, useValue: { navigateBack } },
        { provide: NotificationService, useValue: { showError, showInfo, withdrawError() {} } },
        {
          provide: FotoService,
          useValue: { fotoErstellen, fotoNachNeustart, hochladen },
        },
        {
          provide: ImageService,
          useValue: {
            getPrueflaufBildWithHttpInfo: () => of(new Blob(['x'])),
            getPrueflaufAufgabeBildWithHttpInfo: () => of(new Blob(['x'])),
          },
        },
      ],
    });
    // The empty template leaves just the logic of the page to test. Overrides must come before the
    // first inject, which instantiates the testing module and rules out further ones.
    TestBed.overrideComponent(page, { set: { template: '', templateUrl: undefined } });
    http = TestBed.inject(HttpTestingController);
    store = TestBed.inject(Store);
  });

  it('takes text and photos at once, and sends them once it knows what the server has', async () => {
    const form = open('1');
    // The first load fails on purpose: typing and taking a photo must work even so.
    request('GET', pfad('1')).error(new ProgressEvent('error'));
    fotoErstellen.mockResolvedValue(bild('neu.jpeg'));
    form.eingabe.setzen({ bemerkung: 'Neu' });
    await form.bilder.fotoErstellen();
    expect([form.istGeladen(), form.ladefehler()]).toEqual([false, true]);
    form.erneutLaden();
    request('GET', pfad('1')).flush({
      prueflauf_id: 'L1',
      pruefaufgabe_id: 'A1',
      bemerkung: 'Alt',
      bild_ids: ['1.jpeg'],
    });
    // The typed text wins over the loaded one, which stays readable in inzwischen. Photos are
    // merged instead: 1.jpeg from the server comes first, then the new one.
    expect([form.istGeladen(), form.eingabe.wert(), form.eingabe.inzwischen()?.bemerkung]).toEqual([
      true,
      { bemerkung: 'Neu', bild_ids: ['1.jpeg', 'neu.jpeg'] },
      'Alt',
    ]);
  });

  it('shows the remark loaded last at once, never that on another one, and sends nothing before the new answer', () => {
    const remark = { prueflauf_id: 'L1', pruefaufgabe_id: 'A1', bemerkung: 'von 1', bild_ids: ['1.jpeg'] };
    const gezeigt = ({ istGeladen, eingabe }: BemerkungFormularPage) => [istGeladen(), eingabe.wert().bemerkung];
    const erste = open('1');
    request('GET', pfad('1')).flush(remark);
    expect(gezeigt(erste)).toEqual([true, 'von 1']);
    erste.viewWillLeavePage();
    // Opened again, the form shows the known text while istGeladen is still false, because its own
    // GET has not been answered.
    const wieder = open('1');
    expect(gezeigt(wieder)).toEqual([false, 'von 1']);
    wieder.viewWillLeavePage();

    const andere = open('2');
    // This is the GET from the second opening of run 1, answered only now that run 2 is open. Its
    // text must not appear there.
    request('GET', pfad('1')).flush(remark);
    expect(gezeigt(andere)).toEqual([false, '']);
    request('GET', pfad('2')).flush({ prueflauf_id: 'L2', pruefaufgabe_id: 'A2', bemerkung: 'von 2' });
    expect(gezeigt(andere)).toEqual([true, 'von 2']);
  });

  it('knows of a photo that somebody else adds meanwhile', () => {
    const form = open('1');
    // A null answer stands for a remark that does not exist yet; the form counts on it as an empty
    // start.
    request('GET', pfad('1')).flush(null);
    const entity = { prueflauf_id: 'L1' };
    store.dispatch(new WsReadModelUpdatedAction({ entity_type: 'QS.PRUEFLAUF', entity: JSON.stringify(entity) }));
    // The reported change makes the form ask again, so a second GET to the same path is open here.
    request('GET', pfad('1')).flush({ ...entity, pruefaufgabe_id: 'A1', bemerkung: '', bild_ids: ['1.jpeg'] });
    expect(form.eingabe.wert().bild_ids).toEqual(['1.jpeg']);
  });

  it('keeps the photo for the remark behind whose camera the app was ended', async () => {
    open('1');
    request('GET', pfad('1')).flush(null);
    // Imitates the restart: the first form is never left properly, the page state is emptied, and
    // a new page gets the photo from fotoNachNeustart. That photo must then turn up when the
    // remark on run 1 is opened again.
    store.dispatch(new PageStateResetAction());
    fotoNachNeustart.mockResolvedValueOnce(bild('neu.jpeg'));
    const nachNeustart = TestBed.createComponent<BemerkungFormularPage>(page).componentInstance;
    nachNeustart.viewWillEnterPage();
    await settled();
    nachNeustart.viewWillLeavePage();

    const form = open('1');
    request('GET', pfad('1')).flush(null);
    expect(form.eingabe.wert().bild_ids).toEqual(['neu.jpeg']);
  });

  it('sends text and photos as one, and keeps both until the server has taken them', async () => {
    const gespeichert = { prueflauf_id: 'L1', pruefaufgabe_id: 'A1', bemerkung: 'Alt', bild_ids: ['1.jpeg', '2.jpeg'] };
    /** The server is asked once more before a remark takes the place of what it has. */
    const nachfragen = async () => {
      // Waits first so that the form can issue its request, and afterwards so that it can work
      // through the answer. Unlike expectOne, match accepts that there may be no request at all.
      await settled();
      http.match(({ url }) => url.endsWith(pfad('1'))).forEach((frage) => frage.flush(gespeichert));
      await settled();
    };
    const form = open('1');
    await nachfragen();
    fotoErstellen.mockResolvedValue(bild('neu.jpeg'));
    form.eingabe.setzen({ bemerkung: 'Neu' });
    // Of the stored photos 1.jpeg and 2.jpeg the first is removed and a new one is added, hence
    // 2.jpeg and neu.jpeg both in the preview and in the command.
    form.bilder.entfernen('1.jpeg');
    await form.bilder.fotoErstellen();
    expect(fotoErstellen).toHaveBeenCalledWith('qschecks');
    // Nothing renders here, so pending effects have to be run by hand.
    TestBed.tick();
    await expect
      .poll(async () => (await firstValueFrom(form.bilder.bilder$)).map((each) => each?.bildId))
      .toEqual(['2.jpeg', 'neu.jpeg']);

    // Two calls like a double tap; the expectOne behind request would throw if they led to two
    // commands.
    void form.senden();
    void form.senden();
    await nachfragen();
    const erster = request('POST', befehl);
    expect(erster.request.body).toEqual({
      bemerkung: 'Neu',
      prueflauf_id: 'L1',
      pruefobjekt_id: 'K',
      pruefplan_id: 'P',
      rolle_id: 'R',
      veranstaltung_id: 'V',
      ...eigenes,
      bild_ids: ['2.jpeg', 'neu.jpeg'],
      zeitpunkt_utc: expect.any(String),
    });
    erster.error(new ProgressEvent('error'));
    await settled();
    // After the failed POST the entry is unchanged, nothing is reported as saved and the form
    // stays open. The entry is then listed as unsent, under a title that contains the name of the
    // object.
    expect([form.eingabe.wert(), showInfo.mock.calls, navigateBack.mock.calls]).toEqual([
      { bemerkung: 'Neu', bild_ids: ['2.jpeg', 'neu.jpeg'] },
      [],
      [],
    ]);
    expect(TestBed.inject(Eintraege).ungesendete()[0].titel).toContain('Kiosk 5');

    const zweiter = form.senden();
    await nachfragen();
    request('POST', befehl).flush({});
    await zweiter;
    expect(showInfo).toHaveBeenCalledExactlyOnceWith('Prüflauf Bemerkung gespeichert.');
    await expect.poll(() => navigateBack.mock.calls).toEqual([['/qschecks/uebersicht']]);
  });

  // Text and server start at "Alt". If the server still says so after the upload, one command goes
  // out; if it says something else, none does and one error is shown instead.
  it.each([
    { wer: 'nobody', bemerkung: 'Alt', gesendet: [eigenes] },
    { wer: 'a colleague', bemerkung: 'Von Petra', gesendet: [] },
  ])(
    'goes to no other object and over nobody else’s words when its photos took long and $wer wrote meanwhile',
    async ({ bemerkung, gesendet }) => {
      const gespeichert = { prueflauf_id: 'L1', pruefaufgabe_id: 'A1', bemerkung: 'Alt', bild_ids: [] };
      const form = open('1');
      request('GET', pfad('1')).flush(gespeichert);
      // The promise executor runs at once, so hochgeladen is set before the upload starts, and the
      // test decides when it ends.
      let hochgeladen!: (ids: string[]) => void;
      hochladen.mockReturnValueOnce(new Promise((resolve) => (hochgeladen = resolve)));
      form.eingabe.setzen({ bemerkung: 'Neu', bild_ids: ['foto:neu.jpeg'] });
      TestBed.tick();
      void form.senden();
      // While the upload hangs, the user leaves and opens run 2; the command must still name L1.
      form.viewWillLeavePage();
      open('2');

      hochgeladen(['neu.jpeg']);
      await settled();
      // This GET is the question asked before sending; its answer decides between the two cases.
      request('GET', pfad('1')).flush({ ...gespeichert, bemerkung });
      await settled();
      // Uses match because in the second case an empty result is the expected one, where expectOne
      // would throw.
      const befehle = http.match(({ method, url }) => method === 'POST' && url.endsWith(befehl));
      expect(befehle.map((each) => each.request.body)).toEqual(
        gesendet.map((ids) => expect.objectContaining({ prueflauf_id: 'L1', bemerkung: 'Neu', ...ids })),
      );
      expect(showError).toHaveBeenCalledTimes(gesendet.length ? 0 : 1);
    },
  );
});
