import { HttpTestingController, type TestRequest } from '@angular/common/http/testing';
import { type ComponentFixture, TestBed } from '@angular/core/testing';
import { ActivatedRoute } from '@angular/router';
import { Store } from '@ngrx/store';
import { Subject } from 'rxjs';
import { NotificationService } from '@lumra-app/providers';
import { Eintraege } from 'app/shared/formular/eintraege.service';
import { Rueckfrage } from 'app/shared/rueckfrage.service';
import { WsCommandFailedAction, WsWiederVerbundenAction } from 'app/websocket.actions';
import { FunkprotokollierungDetailPage } from './funkprotokollierung-detail.page';
import { chooseEvent, prepareDetailPage } from './funkprotokollierung-detail.testing';

/** A server that loses what the test tells it to lose. */
describe('FunkprotokollierungDetailPage', () => {
  let http: HttpTestingController;
  let seite: FunkprotokollierungDetailPage;
  let fixture: ComponentFixture<FunkprotokollierungDetailPage>;
  let params: Subject<object>;
  const showError = vi.fn();
  const showInfo = vi.fn();

  beforeEach(() => {
    localStorage.clear();
    showError.mockClear();
    params = new Subject();
    http = prepareDetailPage([
      { provide: ActivatedRoute, useValue: { params } },
      {
        provide: NotificationService,
        useValue: { showMessage: vi.fn(), showError, showInfo, withdrawError: vi.fn() },
      },
    ]);
    fixture = TestBed.createComponent(FunkprotokollierungDetailPage);
    seite = fixture.componentInstance;
    params.next({});
  });

  const tippe = (titel: string | null, text: string) => {
    if (titel !== null) {
      seite.eingabe.kopfSetzen({ titel });
    }
    seite.eingabe.meldungSetzen({ text });
  };
  const steht = () => [seite.eingabe.kopf.wert().titel, seite.eingabe.meldung().wert().text];
  /** What has left its field and is not there yet. */
  const ungesendet = () => seite.eingabe.neueMeldung.ungesendete().map(({ wert }) => wert.text);

  /** The commands under way, and what they say. */
  const befehl = (art: 'fall' | 'eintrag') => http.expectOne(({ url }) => url.endsWith(`/${art}/erfassen`));
  /** An entry asks first whether its case is still there. */
  const eintragBefehl = async (stand: object | null = {}) => {
    const frage = http.match(({ method, url }) => method === 'GET' && url.includes('/funkprotokoll/')).at(-1)!;
    const fall = { fall_id: 'A', titel: 'Rauch', erinnerung_in_minuten: 10, eintraege: [], ...stand };
    frage.flush(fall, stand ? {} : { status: 404, statusText: 'Not Found' });
    await geschehen();
    return http.match(({ url }) => url.endsWith('/eintrag/erfassen')).at(-1);
  };
  const beantworten = async (request: TestRequest, angekommen = true) => {
    if (angekommen) {
      request.flush({});
    } else {
      request.error(new ProgressEvent('error'));
    }
    await geschehen();
    http.match(({ method }) => method === 'GET'); // the case is loaded anew; here its answer never comes
  };
  const geschehen = async () => {
    await new Promise((resolve) => setTimeout(resolve));
    TestBed.tick();
  };

  it('takes the next entry at once, and gives a new case to all its entries', async () => {
    tippe('Rauch', 'Es raucht');
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    expect([steht(), ungesendet()]).toEqual([['Rauch', ''], ['Es raucht']]);
    tippe(null, 'Es brennt');
    const fall = befehl('fall');
    http.expectNone(({ url }) => url.endsWith('/eintrag/erfassen')); // it would stand there without a case
    await beantworten(fall);
    expect(steht()).toEqual(['Rauch', 'Es brennt']);
    const erste = befehl('eintrag');
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    const zweite = (await eintragBefehl())!;
    const { fall_id } = fall.request.body;
    expect([erste, zweite].map(({ request: { body } }) => [body.fall_id, body.text])).toEqual([
      [fall_id, 'Es raucht'],
      [fall_id, 'Es brennt'],
    ]);
    expect(erste.request.body.eintrag_id).not.toBe(zweite.request.body.eintrag_id);
    http.expectNone(({ url }) => url.endsWith('/fall/erfassen'));
  });

  it('brings a new case back as a whole, and sends it as a whole', async () => {
    tippe('Rauch', 'Es raucht');
    seite.protokollFallUndEintragSpeichernUndNeuerFall();
    expect(steht()).toEqual(['', '']);
    const erster = befehl('fall');
    await beantworten(erster, false);
    expect([steht(), ungesendet()]).toEqual([['', ''], []]);

    params.next({});
    expect([steht(), ungesendet()]).toEqual([['Rauch', ''], ['Es raucht']]);
    seite.eingabe.kopfSetzen({ titel: 'Feuer' });
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    const { fall_id } = erster.request.body;
    const zweiter = befehl('fall');
    expect(zweiter.request.body).toMatchObject({ fall_id, titel: 'Feuer' });
    await beantworten(zweiter);
    expect(befehl('eintrag').request.body).toMatchObject({ fall_id, text: 'Es raucht' });
  });

  it('goes on with the next case when the last one arrives', async () => {
    tippe('Rauch', 'Es raucht');
    seite.protokollFallUndEintragSpeichernUndNeuerFall();
    await beantworten(befehl('fall'));
    expect([seite.eingabe.istNeu(), steht()]).toEqual([true, ['', '']]);
  });

  it('gives up a new case as a whole', async () => {
    tippe('Rauch', 'Es raucht');
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    await beantworten(befehl('fall'), false);
    await seite.protokollFallAbbrechenUndNeu();
    expect(localStorage).toHaveLength(0);
  });

  it('has a new case as a new one again when the server refuses it after all, on screen and later', async () => {
    tippe('Rauch', 'Es raucht');
    for (const dazwischen of [() => undefined, () => params.next({ fall_id: 'A' })]) {
      seite.protokollFallUndEintragSpeichernUndNeueMeldung();
      const fall = befehl('fall');
      await beantworten(fall);
      await beantworten(befehl('eintrag'));
      expect(seite.eingabe.istNeu()).toBe(false);
      dazwischen();
      TestBed.inject(Eintraege).abgelehnt();
      await geschehen();
      if (seite.eingabe.fallId() === 'A') {
        params.next({});
      }
      expect([seite.eingabe.istNeu(), steht(), ungesendet()]).toEqual([true, ['Rauch', ''], ['Es raucht']]);
    }
  });

  it('keeps an entry that failed in its case, and begins the next case empty', async () => {
    tippe('Rauch', 'Es raucht');
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    const fall = befehl('fall');
    await beantworten(fall);
    await beantworten(befehl('eintrag'), false);
    tippe(null, 'Es brennt');
    expect([steht(), ungesendet()]).toEqual([['Rauch', 'Es brennt'], ['Es raucht']]);

    params.next({});
    expect([steht(), ungesendet()]).toEqual([['', ''], []]);
    tippe('Sanitäter', 'Block C');
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    expect(befehl('fall').request.body.fall_id).not.toBe(fall.request.body.fall_id);

    params.next({ fall_id: fall.request.body.fall_id });
    expect([steht()[1], ungesendet()]).toEqual(['Es brennt', ['Es raucht']]);
  });

  it('forgets a new case of which nothing is left, and only then', async () => {
    seite.eingabe.kopfSetzen({ titel: 'Rauch' });
    seite.eingabe.kopfSetzen({ titel: '' });
    expect(localStorage).toHaveLength(0);

    tippe(null, 'Es raucht');
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    await beantworten(befehl('fall'), false);
    tippe(null, 'x');
    tippe(null, '');
    params.next({});
    expect(ungesendet()).toEqual(['Es raucht']);
  });

  it('sends no entry to the event that was chosen while it was on its way', async () => {
    tippe('Rauch', 'Es raucht');
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    const fall = befehl('fall');
    chooseEvent('W');
    await beantworten(fall);
    http.expectNone(({ url }) => url.endsWith('/eintrag/erfassen'));
  });

  /** Opens a case that the server has. */
  const oeffnen = async (fall = {}) => {
    params.next({ fall_id: 'A' });
    http
      .expectOne(({ url }) => url.includes('/A'))
      .flush({ fall_id: 'A', titel: 'Rauch', erinnerung_in_minuten: 10, eintraege: [], ...fall });
    await geschehen();
  };

  it('has the new title of a stored case in its field again when the server refuses it after all', async () => {
    await oeffnen();
    tippe('Feuer', '');
    void seite.protokollFallUndEintragSpeichern();
    await beantworten(befehl('fall'));
    expect(TestBed.inject(Eintraege).abgelehnt()).toEqual(['Feuer']);
    TestBed.inject(Eintraege).gesehen({ fall_id: 'A', titel: 'Rauch', erinnerung_in_minuten: 10 });
    expect([seite.eingabe.kopf.wert().titel, seite.kannSpeichern()]).toEqual(['Feuer', true]);
  });

  it('shows a case again that the server refuses to close after all', async () => {
    await oeffnen();
    void seite.protokollFallAbschliessen();
    await geschehen();
    http.expectOne(({ url }) => url.endsWith('/fall/abschliessen')).flush({});
    await geschehen();
    expect(seite.erledigt()).toBe('abgeschlossen');
    TestBed.inject(Store).dispatch(new WsCommandFailedAction({}));
    http.expectOne(({ url }) => url.includes('/A')).flush({ fall_id: 'A', titel: 'Rauch', eintraege: [] });
    await geschehen();
    expect([seite.erledigt(), seite.fall()?.titel]).toEqual([null, 'Rauch']);
  });

  it('loads a stored case anew after a gap of the hub, and keeps what is being written', async () => {
    tippe('Rauch', '');
    TestBed.inject(Store).dispatch(new WsWiederVerbundenAction());
    http.expectNone(({ method }) => method === 'GET');

    await oeffnen();
    tippe(null, 'Es brennt');
    TestBed.inject(Store).dispatch(new WsWiederVerbundenAction());
    const eintraege = [{ eintrag_id: '1', text: 'Es raucht' }];
    http
      .expectOne(({ url }) => url.includes('/A'))
      .flush({ fall_id: 'A', titel: 'Feuer', erinnerung_in_minuten: 10, eintraege });
    await geschehen();
    expect([steht(), seite.meldungen()]).toEqual([['Feuer', 'Es brennt'], eintraege]);

    seite.neuLaden();
    await beantworten(
      http.expectOne(({ url }) => url.includes('/A')),
      false,
    );
    expect(seite.meldungen()).toEqual(eintraege);
  });

  it('sends of a stored case only what the user has changed', async () => {
    await oeffnen();
    tippe(null, 'Es brennt');
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    expect((await eintragBefehl())?.request.body).toMatchObject({ fall_id: 'A', text: 'Es brennt' });
    const erinnerung = http.expectOne(({ url }) => url.endsWith('/fall/erinnerung'));
    expect(erinnerung.request.body).toMatchObject({ fall_id: 'A', erinnerung_in_minuten: 10 });
    expect(erinnerung.request.body).not.toHaveProperty('titel');
    http.expectNone(({ url }) => url.endsWith('/fall/erfassen'));

    seite.eingabe.kopfSetzen({ titel: 'Feuer' });
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    await geschehen();
    expect(befehl('fall').request.body).toMatchObject({ fall_id: 'A', titel: 'Feuer' });
    http.expectNone(({ url }) => url.endsWith('/eintrag/erfassen'));
  });

  it('keeps the title that a colleague has given meanwhile when only the reminder is changed', async () => {
    await oeffnen();
    seite.eingabe.kopfSetzen({ erinnerung_in_minuten: 20 });
    seite.neuLaden();
    const fall = { fall_id: 'A', titel: 'Feuer', erinnerung_in_minuten: 10, eintraege: [] };
    http.expectOne(({ url }) => url.includes('/A')).flush(fall);
    await geschehen();
    expect(seite.eingabe.kopf.wert()).toMatchObject({ titel: 'Feuer', erinnerung_in_minuten: 20 });
    void seite.protokollFallUndEintragSpeichern();
    http.expectOne(({ url }) => url.endsWith('/fall/erinnerung'));
    http.expectNone(({ url }) => url.endsWith('/fall/erfassen'));
  });

  it('says that incident management has a case also when the hub shows it and the answer is lost', async () => {
    await oeffnen();
    void seite.incidentErstellen();
    await geschehen();
    const uebergabe = http.expectOne(({ url }) => url.includes('/incidents/command/'));
    const { incident_id } = uebergabe.request.body;
    TestBed.inject(Eintraege).gesehen({ incident_id });
    await beantworten(uebergabe, false);
    expect(showInfo).toHaveBeenCalledOnce();

    const frage = vi.spyOn(TestBed.inject(Rueckfrage), 'bestaetigtText').mockResolvedValue(false);
    fixture.destroy(); // back to the list, and in again
    seite = TestBed.createComponent(FunkprotokollierungDetailPage).componentInstance;
    await oeffnen();
    await seite.incidentErstellen();
    expect(frage).toHaveBeenCalledOnce();
    http.expectNone(({ url }) => url.includes('/incidents/command/'));
  });

  it('leaves a reminder alone that a colleague has put off for longer', async () => {
    await oeffnen(); // the hub has not told of it
    tippe(null, 'Es brennt');
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    await eintragBefehl({ erinnerung_zeitpunkt_utc: new Date(Date.now() + 3_600_000).toISOString() });
    http.expectNone(({ url }) => url.endsWith('/fall/erinnerung'));
  });

  it('leaves the reminder alone while the network is gone: its notice would cover the entry that did not arrive', async () => {
    await oeffnen();
    tippe(null, 'Es brennt');
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    http.match(({ method }) => method === 'GET').forEach((frage) => frage.error(new ProgressEvent('error')));
    await geschehen();
    await beantworten(befehl('eintrag'), false);
    http.expectNone(({ url }) => url.endsWith('/fall/erinnerung'));
  });

  it('puts no entry into a case that was closed or deleted meanwhile before its writer knows', async () => {
    await oeffnen();
    tippe(null, 'Es brennt');
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    await beantworten((await eintragBefehl())!, false);
    const nochmal = () => void seite.eingabe.neueMeldung.senden(seite.eingabe.neueMeldung.ungesendete()[0]);
    nochmal();
    expect(await eintragBefehl({ ist_abgeschlossen: true })).toBeUndefined();
    expect([ungesendet(), showError.mock.calls.length]).toEqual([['Es brennt'], 1]);

    nochmal();
    await beantworten((await eintragBefehl({ ist_abgeschlossen: true }))!, false);
    nochmal();
    expect(await eintragBefehl(null)).toBeUndefined();
    expect([seite.eingabe.istNeu(), steht(), ungesendet()]).toEqual([true, ['Rauch', ''], ['Es brennt']]);
    const seiten = TestBed.inject(Eintraege)
      .ungesendete()
      .map((eintrag) => eintrag.seite);
    expect(seiten[0]).toBe(seiten[1]); // one thing for the user, wherever they are by now
  });

  it('leaves the next case alone when the answer to a command for the last one comes late', async () => {
    params.next({ fall_id: 'A' });
    http.expectOne(({ url }) => url.includes('/A')).flush({ fall_id: 'A', titel: 'Rauch', eintraege: [] });
    await geschehen();
    void seite.protokollFallAbschliessen();
    await geschehen();
    expect(seite.gesperrt()).toBe(true);

    await seite.protokollFallAbbrechenUndNeu();
    tippe('Sanitäter', 'Block C');
    expect(seite.kannSpeichern()).toBe(true);
    await beantworten(http.expectOne(({ url }) => url.endsWith('/fall/abschliessen')));
    expect([seite.erledigt(), steht()]).toEqual([null, ['Sanitäter', 'Block C']]);
  });

  it('leaves a half-typed entry alone while an unsent one is corrected, however empty that gets', async () => {
    tippe('Rauch', 'Es raucht');
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    await beantworten(befehl('fall'), false);
    tippe(null, 'Ordner 4 br');
    const { neueMeldung } = seite.eingabe;
    neueMeldung.korrigieren(neueMeldung.ungesendete()[0]);
    for (const text of ['', 'Es brennt']) {
      tippe(null, text);
      expect(steht()[1]).toBe(text);
    }
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    expect([steht()[1], ungesendet()]).toEqual(['Ordner 4 br', ['Es brennt']]);
  });

  it('shows at its entry a correction that did not arrive', async () => {
    await oeffnen({ eintraege: [{ eintrag_id: '1', text: 'Es raucht' }] });
    await seite.protokollEintragAuswaehlen(seite.meldungen()[0]);
    tippe(null, 'Es brennt');
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    await beantworten((await eintragBefehl())!, false);
    params.next({ fall_id: 'A' });
    expect([seite.reiter(), seite.eingabe.mitKorrektur(), steht()[1]]).toEqual(['verlauf', ['1'], '']);
  });

  it('drops with the next letters nothing that is on its way', async () => {
    tippe('Rauch', 'Es raucht');
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    tippe(null, 'x');
    await seite.protokollFallAbbrechenUndNeu();
    await beantworten(befehl('fall'), false);
    params.next({});
    expect([steht(), ungesendet()]).toEqual([['Rauch', ''], ['Es raucht']]);
  });

  it('goes on with the entry just saved, also when an older one is answered later', async () => {
    await oeffnen();
    tippe(null, 'Es raucht');
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    const erste = (await eintragBefehl())!;
    tippe(null, 'Es brennt');
    const gespeichert = seite.protokollFallUndEintragSpeichern();
    (await eintragBefehl())!.flush({});
    erste.flush({});
    await gespeichert;
    expect(steht()[1]).toBe('Es brennt');
  });

  it('leaves the case of the next page alone when the answer for a new one comes after its page has gone', async () => {
    tippe('Rauch', 'Es raucht');
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    fixture.destroy();
    seite = TestBed.createComponent(FunkprotokollierungDetailPage).componentInstance;
    params.next({ fall_id: 'A' });
    for (const art of ['fall', 'eintrag'] as const) {
      befehl(art).flush({});
      await geschehen();
    }
    // The first question is older than the user's own command, and is asked again.
    for (const titel of ['Tür', 'Tor']) {
      http.expectOne(({ url }) => url.endsWith('/A')).flush({ fall_id: 'A', titel, eintraege: [] });
      await geschehen();
    }
    expect(seite.fall()?.titel).toBe('Tor');
  });
});
