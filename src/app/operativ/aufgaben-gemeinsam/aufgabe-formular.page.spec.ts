import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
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
import { AufgabeMeldungen } from './aufgabe-meldungen.service';
import { RETURN_CHECKLISTE_ID_KEY } from './storage-keys';

describe.each([
  {
    name: 'AufgabebemerkungPage',
    page: AufgabebemerkungPage,
    module: AufgabebemerkungPageModule,
    ordner: 'bemerkung',
    text: ['/aufgaben/A/bemerkung', 'bemerkung', '/aufgaben/bemerkung', 'bemerkung'],
    bilder: ['/aufgaben/A/bild_ids', '/aufgaben/bild/hinzufuegen', 'ver.aufg'],
    textTeil: 'bemerkung',
    wartet: false,
  },
  {
    name: 'FehlerbeschreibungPage',
    page: FehlerbeschreibungPage,
    module: FehlerbeschreibungPageModule,
    ordner: 'fehler',
    text: ['/aufgaben/A/fehler/beschreibung', 'beschreibung', '/fehler/beschreibung', 'fehlerbeschreibung'],
    bilder: ['/aufgaben/A/fehler/bild_ids', '/fehler/bild/hinzufuegen', 'ver.fehlr'],
    textTeil: 'beschreibung',
    wartet: true, // and leaves by itself as soon as it can
  },
])('$name', ({ page, module, ordner, text, bilder, textTeil, wartet }) => {
  const [textQuery, textField, textCommand, textArgument] = text;
  const [bilderQuery, bildCommand, entityType] = bilder;
  const navigateBack = vi.fn();
  const showMessage = vi.fn();
  const fotoErstellen = vi.fn();
  let http: HttpTestingController;
  const route = { snapshot: { params: {} } };

  const request = (method: string, path: string) =>
    http.expectOne((call) => call.method === method && call.url.endsWith(path));
  const settled = () => new Promise((resolve) => setTimeout(resolve));

  function open(aufgabeId?: string): AufgabeFormularPage {
    route.snapshot.params = aufgabeId
      ? { veranstaltungId: 'V', funktionsbereichId: 'F', checklisteId: 'C', aufgabeId }
      : {};
    const form = TestBed.createComponent<AufgabeFormularPage>(page).componentInstance;
    form.viewWillEnterPage();
    return form;
  }

  beforeEach(() => {
    localStorage.clear();
    vi.clearAllMocks();
    TestBed.configureTestingModule({
      imports: [StoreModule.forRoot(), EffectsModule.forRoot(), module],
      providers: [
        provideHttpClientTesting(),
        provideTranslateService(),
        provideFormularTesting(),
        { provide: AufgabeMeldungen, useValue: { istNichtOkOffen: () => false } },
        { provide: ActivatedRoute, useValue: route },
        { provide: NavController, useValue: { navigateBack } },
        { provide: NotificationService, useValue: { showMessage } },
        { provide: Rueckfrage, useValue: { bestaetigt: async () => true } },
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
    TestBed.overrideComponent(page, { set: { template: '', templateUrl: undefined } });
    http = TestBed.inject(HttpTestingController);
  });

  it('shows the stored text, but never in place of what was typed', () => {
    const form = open('A');
    request('GET', textQuery).flush({ [textField]: 'Stand' });
    expect(form.eingabe.wert()).toBe('Stand');

    form.eingabe.setzen('Getippt');
    form.ladeDaten(form.aufgabe!);
    request('GET', textQuery).flush({ [textField]: null });
    expect(form.eingabe.wert()).toBe('Getippt');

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
    TestBed.inject(Store).dispatch(
      new WsReadModelUpdatedAction({ entity_type: entityType, entity_part: textTeil, entity }),
    );
    request('GET', textQuery).flush({ [textField]: 'Von jemand anderem' });
    expect([form.eingabe.wert(), form.eingabe.inzwischen()]).toEqual(['Getippt', 'Von jemand anderem']);
  });

  it('can be sent without a text once the stored one is known, whatever became of the photos', () => {
    const form = open('A');
    request('GET', bilderQuery).error(new ProgressEvent('error'));
    expect([form.ladefehler(), form.textFehlt()]).toEqual([true, true]);
    request('GET', textQuery).flush({ [textField]: '' });
    expect([form.ladefehler(), form.textFehlt()]).toEqual([true, false]);
  });

  it('keeps the answers for one task from the next', () => {
    open('A').viewWillLeavePage();
    const form = open('B');
    request('GET', textQuery).flush({ [textField]: 'von A' });
    request('GET', bilderQuery).flush({ aufgabe_id: 'A', bild_ids: ['a.jpeg'] });
    expect([form.eingabe.wert(), form.bilder.bildIds]).toEqual(['', []]);
  });

  it('leaves only after the server has taken the text, and loses none until then', async () => {
    localStorage.setItem(RETURN_CHECKLISTE_ID_KEY, 'C 2');
    let form = open('A');
    form.eingabe.setzen('Die Tür klemmt');
    void form.senden();
    void form.senden();
    await settled();
    request('POST', textCommand).error(new ProgressEvent('error'));
    await settled();
    expect([form.eingabe.wirdGesendet(), form.eingabe.wert(), navigateBack.mock.calls.length]).toEqual([
      false,
      'Die Tür klemmt',
      wartet ? 1 : 0,
    ]);
    vi.clearAllMocks();

    form.viewWillLeavePage();
    form = open('A');
    expect(form.eingabe.wert()).toBe('Die Tür klemmt');

    void form.senden();
    await settled();
    const command = request('POST', textCommand);
    expect(command.request.body).toMatchObject({ [textArgument]: 'Die Tür klemmt', aufgabe_id: 'A' });
    expect(showMessage).not.toHaveBeenCalled();
    command.flush({});
    await settled();
    expect(showMessage).toHaveBeenCalledOnce();
    expect(navigateBack).toHaveBeenCalledExactlyOnceWith(
      '/veranstaltung/V/funktionsbereiche-checklisten/funktionsbereich/F/checkliste/C%202',
    );
  });

  it('shows photos as the server reports them, also that the last one is gone', async () => {
    const { store, report } = { store: TestBed.inject(Store), report: `{"aufgabe_id":"A"}` };
    const reportedIds = (bild_ids: string[] | null) => {
      store.dispatch(new WsReadModelUpdatedAction({ entity_type: entityType, entity_part: 'bild', entity: report }));
      request('GET', bilderQuery).flush({ aufgabe_id: 'A', bild_ids });
      return form.bilder.bildIds;
    };
    const form = open('A');
    request('GET', bilderQuery).flush({ aufgabe_id: 'A', bild_ids: [] });

    fotoErstellen.mockImplementation((folder) => TestBed.inject(FotoAblage).ablegen('data:image/png,x', folder));
    await form.bilder.fotoErstellen();
    expect(fotoErstellen).toHaveBeenCalledWith(`veranstaltungen/V/aufgaben/A/${ordner}`);
    request('POST', '/upload').flush({ upload_id: 'neu.jpeg' });
    await settled();
    const command = request('POST', bildCommand);
    expect(command.request.body).toMatchObject({ bild_id: 'neu.jpeg', checkliste_id: 'C' });
    command.flush({});
    expect([form.bilder.bildIds, form.bilder.istUnterwegs(0)]).toEqual([[expect.any(String)], true]);

    expect(reportedIds(['neu.jpeg'])).toEqual(['neu.jpeg']);
    void form.bilder.entfernen('neu.jpeg');
    await settled();
    expect(request('POST', bildCommand.replace('hinzufuegen', 'entfernen')).request.body.bild_id).toBe('neu.jpeg');
    expect(reportedIds(null)).toEqual([]);
  });

  it('asks and sends nothing when the address names no task', async () => {
    const form = open();
    await form.senden();
    http.verify();
    expect(form.eingabe.wirdGesendet()).toBe(false);
  });
});
