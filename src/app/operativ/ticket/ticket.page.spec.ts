/*
 * Tests the ticket page with its real module, store and form, while photos, navigation and
 * messages are mocks and the server is played by HttpTestingController. One table of cases shows
 * that incomplete entries lead to a warning and no request. The long test follows one ticket
 * through a failed attempt, a repeat under the same id and the delayed way back to the list. Time
 * is faked, so that this delay can be measured to the millisecond.
 */
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { NavController } from '@ionic/angular/nav-controller';
import { EffectsModule } from '@ngrx/effects';
import { Store, StoreModule } from '@ngrx/store';
import { provideTranslateService } from '@ngx-translate/core';
import { GetMandantClientConfigErfolgreichAction } from '@lumra-app/clients/api';
import { MandantSetzenAction } from '@lumra-app/mandant/actions';
import { NotificationService } from '@lumra-app/providers';
import { FotoService } from 'app/shared/bilder/foto.service';
import { provideFormularTesting } from 'app/shared/formular/formular.testing';
import { TicketPageModule } from './ticket.module';
import { TicketPage } from './ticket.page';

describe('TicketPage', () => {
  const navigateBack = vi.fn();
  const notifications = { showAlertWarnung: vi.fn(), showMessageWithOk: vi.fn(), withdrawError: vi.fn() };
  const fotoErstellen = vi.fn();
  let http: HttpTestingController;
  let form: TicketPage;

  // Fails unless exactly one such request is open, so taking the command also proves that a double
  // tap did not send two.
  const command = () => http.expectOne(({ url }) => url.endsWith('/troubleticket/senden'));
  // Advancing by nothing still lets pending promises and timers that are already due run, which
  // brings the page as far as its next request or result.
  const settled = () => vi.advanceTimersByTimeAsync(0);

  beforeEach(() => {
    vi.clearAllMocks();
    vi.useFakeTimers();
    localStorage.clear();
    TestBed.configureTestingModule({
      imports: [StoreModule.forRoot(), EffectsModule.forRoot(), TicketPageModule],
      providers: [
        provideHttpClientTesting(),
        provideTranslateService(),
        provideFormularTesting(),
        {
          provide: FotoService,
          useValue: { fotoErstellen, fotoNachNeustart: async () => null, hochladen: async (ids: string[]) => ids },
        },
        { provide: NavController, useValue: { navigateBack } },
        { provide: NotificationService, useValue: notifications },
      ],
    });
    // The template is emptied because only the class is under test. The templateUrl has to go too,
    // since a component may not have both.
    TestBed.overrideComponent(TicketPage, { set: { template: '', templateUrl: undefined } });
    http = TestBed.inject(HttpTestingController);
    const store = TestBed.inject(Store);
    store.dispatch(new MandantSetzenAction({ mandant_id: 'A', beschreibung: 'A' }));
    // The index becomes the address: Technik gets 0, the two named IT get 1 and 2. The repeated
    // name is there on purpose, for the case of an ambiguous recipient.
    const recipients = ['Technik', 'IT', 'IT'].map((name, i) => ({ name, empfaenger: [{ stelle: i }] }));
    const config = { 'kom-troubleticket': { betreff: 'Störung', recipients } };
    store.dispatch(new GetMandantClientConfigErfolgreichAction(config));
    form = TestBed.createComponent(TicketPage).componentInstance;
    // A component made by TestBed gets no ionViewWillEnter from Ionic, so the hook is called by
    // hand.
    form.viewWillEnterPage();
  });

  afterEach(() => vi.useRealTimers());

  // Each row is recipient, text and expected warning. In the last one both are given, but two
  // recipients are called IT, so the name does not settle who is meant.
  it.each([
    ['', '', 'Bitte einen Empfänger auswählen.'],
    ['Technik', '', 'Bitte eine Nachricht angeben.'],
    ['IT', 'Zwei heißen so', 'Bitte einen Empfänger auswählen.'],
  ])('sends nothing to %s with the text "%s"', async (empfaenger, text, fehlt) => {
    form.eingabe.setzen({ empfaenger, beschreibung: text });
    await form.troubleTicketSenden();
    expect(notifications.showAlertWarnung).toHaveBeenCalledExactlyOnceWith('Fehlende Angaben', null, fehlt);
    // Fails if any request is still open, and so proves that nothing was sent.
    http.verify();
  });

  it('keeps everything until the server has taken it, and sends it once', async () => {
    const ticket = { empfaenger: 'Technik', beschreibung: ' Es tropft' };
    form.eingabe.setzen(ticket);
    for (const bildId of ['1.jpeg', '2.jpeg', '3.jpeg']) {
      fotoErstellen.mockResolvedValue({ bildId });
      await form.bilder.fotoErstellen();
    }
    form.bilder.entfernen('2.jpeg');

    // Two taps without waiting for the first. Together they may lead to one request.
    void form.troubleTicketSenden();
    void form.troubleTicketSenden();
    await settled();
    const first = command();
    const { troubleticket_id } = first.request.body;
    first.error(new ProgressEvent('error'));
    await settled();
    expect(troubleticket_id).toMatch(/^[-0-9a-f]{36}$/);
    // After the failure the entries are unchanged, down to the leading blank of the text, and the
    // photo that was taken out stays out.
    expect(form.eingabe.wert()).toEqual({ ...ticket, bild_ids: ['1.jpeg', '3.jpeg'] });
    expect(notifications.showMessageWithOk).not.toHaveBeenCalled();

    void form.troubleTicketSenden();
    await settled();
    const second = command();
    // The repeat carries the id of the failed attempt, so both name the same ticket. The address 0
    // is that of Technik, the first recipient.
    expect(second.request.body).toEqual({
      betreff: 'Störung',
      empfaenger: [{ stelle: 0 }],
      image_upload_ids: ['1.jpeg', '3.jpeg'],
      text: ' Es tropft',
      troubleticket_id,
      zeitpunkt_utc: expect.stringMatching(/^\d{4}-.*\.\d{3}Z$/),
    });
    second.flush({});
    // One millisecond short of the 500 that the page waits before it leaves: the message is there,
    // the navigation is not. The last millisecond below brings it.
    await vi.advanceTimersByTimeAsync(499);
    expect(notifications.showMessageWithOk).toHaveBeenCalledExactlyOnceWith('Trouble Ticket versendet.');
    expect(form.eingabe.wirdGesendet()).toBe(true); // until the screen has gone
    expect(navigateBack).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(1);
    expect(navigateBack).toHaveBeenCalledExactlyOnceWith('/tickets');
  });
});
