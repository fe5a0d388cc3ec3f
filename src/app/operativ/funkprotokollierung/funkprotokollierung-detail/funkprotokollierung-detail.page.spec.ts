/*
 * Drives the detail page through its own methods against a simulated HTTP backend and checks the
 * requests, the fields and what is still unsent. A test usually types with tippe, calls a save
 * method, waits with geschehen, picks up the request with befehl and settles it with beantworten.
 * Picking up a request takes it off the open ones, so a later check for an empty list speaks only
 * of requests made since. Moving to another case is a new value in params.
 */
import { HttpTestingController, type TestRequest } from '@angular/common/http/testing';
import { type ComponentFixture, TestBed } from '@angular/core/testing';
import { ActivatedRoute } from '@angular/router';
import { Store } from '@ngrx/store';
import { Subject } from 'rxjs';
import { NotificationService } from '@lumra-app/providers';
import { Eintraege } from 'app/shared/formular/eintraege.service';
import { Rueckfrage } from 'app/shared/rueckfrage.service';
import { WsCommandFailedAction, WsWiederVerbundenAction } from 'app/websocket.actions';
import { sameMoment } from 'vrek/utc';
import { AktuelleVeranstaltungSetzenAction } from '../../app-state/actions/veranstaltung.actions';
import { FunkprotokollierungDetailPage } from './funkprotokollierung-detail.page';
import { prepareDetailPage } from './funkprotokollierung-detail.testing';

/** A server that loses what the test tells it to lose. */
describe('FunkprotokollierungDetailPage', () => {
  let http: HttpTestingController;
  let seite: FunkprotokollierungDetailPage;
  let fixture: ComponentFixture<FunkprotokollierungDetailPage>;
  // A plain Subject keeps no value for late subscribers. A page that is created anew learns of its
  // case only when the test emits the parameters again.
  let params: Subject<object>;
  const showError = vi.fn();
  const showInfo = vi.fn();
  const withdrawError = vi.fn();

  beforeEach(() => {
    // What the page keeps of unsent work lands in localStorage, so remains of one test would turn
    // up in the next.
    localStorage.clear();
    showError.mockClear();
    params = new Subject();
    http = prepareDetailPage([
      { provide: ActivatedRoute, useValue: { params } },
      {
        provide: NotificationService,
        useValue: { showMessage: vi.fn(), showError, showInfo, withdrawError },
      },
    ]);
    // The page has to exist before the first parameters are emitted, as the Subject would drop
    // them otherwise. The empty object stands for the address of a new case.
    fixture = TestBed.createComponent(FunkprotokollierungDetailPage);
    seite = fixture.componentInstance;
    params.next({});
  });

  // Runs after a failed test as well. With timers still faked, the setTimeout in geschehen would
  // not fire in the next test.
  afterEach(() => vi.useRealTimers());

  // A title of null leaves the title field alone, while an empty string is written into it. The
  // text is set in either case.
  const tippe = (titel: string | null, text: string) => {
    if (titel !== null) {
      seite.eingabe.kopfSetzen({ titel });
    }
    seite.eingabe.meldungSetzen({ text });
  };
  // Title and entry text as the fields have them now, in that order.
  const steht = () => [seite.eingabe.kopf.wert().titel, seite.eingabe.meldung().wert().text];
  /** What has left its field and is not there yet. */
  const ungesendet = () => seite.eingabe.neueMeldung.ungesendete().map(({ wert }) => wert.text);

  /** The commands under way. */
  const befehle = (art: string) => http.match(({ method, url }) => method === 'POST' && url.endsWith(art));
  // Fails unless exactly one such request is open, whereas befehle also accepts none or several.
  // For a case the address ends in /fall/erfassen.
  const befehl = (art: 'fall' | 'eintrag') => http.expectOne(({ url }) => url.endsWith(`/${art}/erfassen`));
  const geschehen = async () => {
    // Runs pending signal effects first, because they may be what starts a command.
    TestBed.tick();
    // Each command leaves in a task of its own after the one before.
    for (let i = 0; i < 3; i++) {
      // Needs a setTimeout that is not faked. Tests that call geschehen therefore fake the date or
      // the intervals at most.
      await new Promise((resolve) => setTimeout(resolve));
    }
    // The tasks may have changed signals, so their effects have to run before the test looks at
    // the page.
    TestBed.tick();
  };
  // With angekommen false the request ends in a network error without a status. The page cannot
  // tell from that whether the server has carried out the command.
  const beantworten = async (request: TestRequest, angekommen = true) => {
    if (angekommen) {
      request.flush({});
    } else {
      request.error(new ProgressEvent('error'));
    }
    await geschehen();
  };
  /** What the server has of a case, for whoever asks. */
  const zeigen = async (fall: object | null) => {
    // Lets a reload that has just been set off send its request before the open ones are
    // collected.
    await geschehen();
    const fragen = http.match(({ method }) => method === 'GET');
    // A plain case A with the title Rauch and a reminder after 10 minutes, of which the test
    // overrides what it needs. Spreading null adds nothing.
    const antwort = { fall_id: 'A', titel: 'Rauch', erinnerung_in_minuten: 10, eintraege: [], ...fall };
    // A cancelled request must be left out, as flushing it throws. Without a case the answer is a
    // 404, which the page takes as deleted.
    fragen.filter(({ cancelled }) => !cancelled).forEach((each) => each.flush(antwort, fall ? {} : nichtDa));
    await geschehen();
  };
  const nichtDa = { status: 404, statusText: 'Not Found' };
  /** Opens a case that the server has. */
  const oeffnen = async (fall = {}) => {
    params.next({ fall_id: 'A' });
    await zeigen(fall);
  };

  it('takes the next entry at once, and gives a new case to all its entries', async () => {
    tippe('Rauch', 'Es raucht');
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    // Checked before anything is awaited: the text leaves its field in the same step as the call,
    // so typing can go on at once.
    expect([steht(), ungesendet()]).toEqual([['Rauch', ''], ['Es raucht']]);
    tippe(null, 'Es brennt');
    await geschehen();
    const fall = befehl('fall');
    expect(befehle('/eintrag/erfassen')).toEqual([]); // it would stand there without a case
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    await beantworten(fall);
    expect([steht(), seite.eingabe.istNeu()]).toEqual([['Rauch', ''], false]);
    const erste = befehl('eintrag');
    await beantworten(erste);
    const zweite = befehl('eintrag');
    // The id of the case comes from the request, not from an answer, so the entries that were
    // waiting can carry it.
    const { fall_id } = fall.request.body;
    expect([erste, zweite].map(({ request: { body } }) => [body.fall_id, body.text])).toEqual([
      [fall_id, 'Es raucht'],
      [fall_id, 'Es brennt'],
    ]);
    expect(erste.request.body.eintrag_id).not.toBe(zweite.request.body.eintrag_id);
    // The second save has the same title, so it must not send the case again.
    expect(befehle('/fall/erfassen')).toEqual([]);
  });

  it('sends one entry after the other, however long they take together', async () => {
    await oeffnen();
    // All timers are faked here, so time moves by advanceTimersByTimeAsync and geschehen cannot be
    // used.
    vi.useFakeTimers();
    for (const text of ['Es raucht', 'Es brennt', 'Gelöscht']) {
      tippe(null, text);
      seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    }
    // Four seconds before the first answer and four after it: eight together must not count
    // against the second entry. The third is still waiting, or befehl would find two requests.
    await vi.advanceTimersByTimeAsync(4000);
    befehl('eintrag').flush({});
    await vi.advanceTimersByTimeAsync(4000);
    expect(befehl('eintrag').request.body.text).toBe('Es brennt');
  });

  it('knows when it will remind of a new case before the server shows it', async () => {
    // Only the date stands still, so that the setTimeout in geschehen goes on working.
    vi.useFakeTimers({ toFake: ['Date'] });
    tippe('Rauch', '');
    // Four minutes lie between typing and saving. A reminder counted from the typing would be off
    // by those four from the one in the request.
    vi.setSystemTime(Date.now() + 4 * 60_000);
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    await geschehen();
    const fall = befehl('fall');
    await beantworten(fall);
    expect(seite.eingabe.istNeu()).toBe(false);
    const [gesendet, gezeigt] = [fall.request.body, seite.fall()!].map((each) => each.erinnerung_zeitpunkt_utc);
    expect(sameMoment(gezeigt, gesendet)).toBe(true);
  });

  it('begins a new case empty, always, and finds the last one again as a whole', async () => {
    tippe('Rauch', 'Es raucht');
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    tippe(null, 'Es brennt');
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    await geschehen();
    const erster = befehl('fall');
    // The entries wait for their case. As its answer is lost, both stay unsent.
    await beantworten(erster, false);
    tippe(null, 'Die Feuerwehr');
    // Two ways to a new case, by the command on the page and by an address without an id. Neither
    // may bring along anything of the last one.
    for (const neuerFall of [() => seite.protokollFallAbbrechenUndNeu(), () => params.next({})]) {
      neuerFall();
      await geschehen();
      expect([seite.eingabe.istNeu(), steht(), ungesendet()]).toEqual([true, ['', ''], []]);
    }
    // The id that went out with the lost command is also the address under which the page finds
    // the case again, with its unsaved text.
    const { fall_id } = erster.request.body;
    params.next({ fall_id });
    await geschehen();
    expect([steht(), ungesendet()]).toEqual([
      ['Rauch', 'Die Feuerwehr'],
      ['Es raucht', 'Es brennt'],
    ]);
    seite.eingabe.kopfSetzen({ titel: 'Feuer' });
    seite.protokollFallUndEintragSpeichernUndNeuerFall();
    await geschehen();
    const zweiter = befehl('fall');
    // The new title goes out under the old id. Should the server have taken the first command
    // after all, this replaces the case instead of adding a second.
    expect(zweiter.request.body).toMatchObject({ fall_id, titel: 'Feuer' });
    await beantworten(zweiter);
    // The third text was still in the field and was saved by the last call, so it comes after the
    // two that had been waiting.
    for (const text of ['Es raucht', 'Es brennt', 'Die Feuerwehr']) {
      const eintrag = befehl('eintrag');
      expect(eintrag.request.body).toMatchObject({ fall_id, text });
      await beantworten(eintrag);
    }
    expect([seite.eingabe.istNeu(), steht()]).toEqual([true, ['', '']]);
  });

  it('has a new case as a new one again when the server refuses it after all, on screen and later', async () => {
    tippe('Rauch', 'Es raucht');
    // The first round has the refusal come while the case is on screen, the second after the user
    // has moved on to case A.
    for (const dazwischen of [() => undefined, () => params.next({ fall_id: 'A' })]) {
      seite.protokollFallUndEintragSpeichernUndNeueMeldung();
      await geschehen();
      const fall = befehl('fall');
      await beantworten(fall);
      await beantworten(befehl('eintrag'));
      expect(seite.eingabe.istNeu()).toBe(false);
      dazwischen();
      TestBed.inject(Eintraege).ablehnen();
      params.next({ fall_id: fall.request.body.fall_id });
      await geschehen();
      // The entry had been answered too, but it falls with its case: it comes back among the
      // unsent ones and not into the field.
      expect([seite.eingabe.istNeu(), steht(), ungesendet()]).toEqual([true, ['Rauch', ''], ['Es raucht']]);
    }
  });

  it('goes on with a new case whose answer was lost once the server shows it', async () => {
    tippe('Rauch', 'Es raucht');
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    await geschehen();
    const fall = befehl('fall');
    await beantworten(fall, false);
    const { fall_id } = fall.request.body;
    // The server reports the case although its command seemed lost. That settles the title but not
    // the entry, which still has to be sent.
    TestBed.inject(Eintraege).gesehen([{ fall_id, titel: 'Rauch' }]);
    expect(showError).toHaveBeenCalledExactlyOnceWith(expect.anything(), 'Rauch: Es raucht'); // that is not there
    await zeigen({ fall_id });
    expect([seite.eingabe.istNeu(), steht(), ungesendet()]).toEqual([false, ['Rauch', ''], ['Es raucht']]);
    void seite.eingabe.neueMeldung.senden(seite.eingabe.neueMeldung.ungesendete()[0]);
    await geschehen();
    expect(befehle('/fall/erfassen')).toEqual([]); // it would have no title
    expect(befehl('eintrag').request.body).toMatchObject({ fall_id, text: 'Es raucht' });
  });

  it('shows a case that is opened again with its title, or not yet', async () => {
    tippe('Rauch', '');
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    await geschehen();
    const fall = befehl('fall');
    await beantworten(fall);
    const { fall_id } = fall.request.body;
    // Leaves the page and enters it again. The parameters are emitted once more because the new
    // page has not seen the earlier ones.
    const nochmal = async () => {
      fixture.destroy();
      fixture = TestBed.createComponent(FunkprotokollierungDetailPage);
      seite = fixture.componentInstance;
      params.next({ fall_id });
      await geschehen();
    };
    await nochmal();
    // The command was answered, yet the server has not shown the case. The page has none to show
    // then, rather than one without a title.
    expect(seite.fall()).toBeNull();
    await zeigen({ fall_id });
    await nochmal();
    // Once shown, the case is there on the next visit without another answer from the server.
    expect([seite.fall()?.titel, steht()[0]]).toEqual(['Rauch', 'Rauch']);
  });

  it('forgets a new case of which nothing is left, or which the user gives up', async () => {
    seite.eingabe.kopfSetzen({ titel: 'Rauch' });
    seite.eingabe.kopfSetzen({ titel: '' });
    // A title typed and emptied again must leave nothing stored, or an empty case would be found
    // later.
    expect(localStorage).toHaveLength(0);
    tippe('Rauch', 'Es raucht');
    await seite.protokollFallEntfernen();
    expect([localStorage.length, steht()]).toEqual([0, ['', '']]);
  });

  it('replaces at the server what is corrected after a lost answer', async () => {
    await oeffnen();
    tippe(null, 'Es raucht');
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    await geschehen();
    const erster = befehl('eintrag');
    await beantworten(erster, false);
    const { neueMeldung } = seite.eingabe;
    // A draft that is in the field when the correction begins. It has to step aside for the text
    // being corrected and come back afterwards.
    tippe(null, 'Ordner 4 br');
    neueMeldung.korrigieren(neueMeldung.ungesendete()[0]);
    // An emptied field is still the correction. It must not fall back to the draft or to the text
    // as it was sent.
    for (const text of ['', 'Es brennt']) {
      tippe(null, text);
      expect(steht()[1]).toBe(text);
    }
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    expect([steht()[1], ungesendet()]).toEqual(['Ordner 4 br', ['Es brennt']]);
    await geschehen();
    const { body } = erster.request;
    const { eintrag_id } = body;
    const zweiter = befehl('eintrag');
    // The same entry id as in the lost command, so the server replaces the entry if it has it
    // already.
    expect(zweiter.request.body).toMatchObject({ eintrag_id, text: 'Es brennt' });
    await beantworten(zweiter, false);
    const gesehen = (text: string) => TestBed.inject(Eintraege).gesehen([{ ...body, text }]);
    // Seeing the entry with its old text proves the first command only. The correction stays
    // unsent until the server shows Es brennt.
    gesehen('Es raucht');
    expect(ungesendet()).toEqual(['Es brennt']);
    gesehen('Es brennt');
    expect(ungesendet()).toEqual([]);
  });

  it('keeps the correction of a time that did not arrive, although the server shows the entry as it was', async () => {
    const eintrag = {
      fall_id: 'A',
      eintrag_id: 'E',
      melder: '',
      text: 'Es raucht',
      melde_zeitpunkt_utc: '2027-01-02T14:00:00',
    };
    const fall = { eintraege: [eintrag] };
    await oeffnen(fall);
    seite.protokollEintragAuswaehlen(eintrag);
    await geschehen();
    // The typed time is an hour ahead of UTC on that day in January: 15:05 goes out as 14:05Z,
    // with the date of the entry unchanged.
    seite.uhrzeitSetzen('15:05');
    void seite.protokollFallUndEintragSpeichern();
    await geschehen();
    const korrektur = befehl('eintrag');
    expect(korrektur.request.body).toMatchObject({ melde_zeitpunkt_utc: '2027-01-02T14:05:00.000Z' });
    await beantworten(korrektur, false);
    // The server still shows 14:00, so the correction to 14:05 has not arrived and must stay
    // marked at its entry.
    TestBed.inject(Eintraege).gesehen(fall);
    expect(seite.eingabe.mitKorrektur()).toEqual(['E']);
  });

  it('has the new title of a stored case in its field again when the server refuses it after all', async () => {
    await oeffnen();
    tippe('Feuer', '');
    void seite.protokollFallUndEintragSpeichern();
    await geschehen();
    await beantworten(befehl('fall'));
    // The refusal hands back what it concerned, here the new title.
    expect(TestBed.inject(Eintraege).ablehnen()).toEqual(['Feuer']);
    // A report with the old title must not overwrite the refused one: Feuer stays in the field and
    // can be saved again.
    TestBed.inject(Eintraege).gesehen({ fall_id: 'A', titel: 'Rauch', erinnerung_in_minuten: 10 });
    expect([seite.eingabe.kopf.wert().titel, seite.kannSpeichern()]).toEqual(['Feuer', true]);
  });

  it.each([
    ['writes another one', 'Feuer'],
    ['drops it', 'Rauch'],
  ])('takes back that a title did not arrive when the user %s', async (_, titel) => {
    await oeffnen();
    tippe('Grill', '');
    void seite.protokollFallUndEintragSpeichern();
    await geschehen();
    await beantworten(befehl('fall'), false);
    // The spy is shared by all tests of the suite, so it is cleared for the count to cover this
    // one change.
    withdrawError.mockClear();
    // Feuer is a further title to be saved, while Rauch is the stored one and leaves nothing to
    // save. The message about Grill is void in both cases.
    seite.eingabe.kopfSetzen({ titel });
    expect(withdrawError).toHaveBeenCalledExactlyOnceWith('Grill');
  });

  it('shows what has become of a case after a command, also when the server refuses it after all', async () => {
    await oeffnen();
    void seite.protokollFallAbschliessen();
    await beantworten(http.expectOne(({ url }) => url.endsWith('/fall/abschliessen')));
    // The answer does not yet show the case as closed, so its commands stay locked until it has
    // been loaded anew.
    expect([seite.fall()?.titel, seite.gesperrt()]).toEqual(['Rauch', true]);
    for (const ist_abgeschlossen of [true, false]) {
      // The failure sets off a reload, which zeigen answers. The second round shows the case open
      // again, as after a refusal.
      TestBed.inject(Store).dispatch(new WsCommandFailedAction({}));
      await zeigen({ ist_abgeschlossen });
      expect([seite.fall()?.ist_abgeschlossen, seite.gesperrt()]).toEqual([ist_abgeschlossen, false]);
    }
  });

  it('keeps what is here of a case whose deletion the hub refuses, and has its commands at once', async () => {
    await oeffnen();
    tippe(null, 'Es brennt');
    void seite.protokollFallEntfernen();
    // The refusal comes before the answer to the request itself. The late answer must then neither
    // drop the text nor lock the page.
    TestBed.inject(Store).dispatch(new WsCommandFailedAction({}));
    await beantworten(http.expectOne(({ url }) => url.endsWith('/fall/entfernen')));
    expect([steht()[1], seite.gesperrt()]).toEqual(['Es brennt', false]);
  });

  it('leaves nothing to be sent of a case that the user has deleted, unless the server refuses that after all', async () => {
    await oeffnen();
    void seite.incidentErstellen();
    await geschehen();
    await beantworten(befehle('/anlegen/funkprotokoll')[0], false);
    tippe(null, 'Es brennt');
    const ungesendete = TestBed.inject(Eintraege).ungesendete;
    // The two are the hand-over whose answer was lost and the entry still in the field.
    expect(ungesendete()).toHaveLength(2);
    void seite.protokollFallEntfernen();
    await beantworten(http.expectOne(({ url }) => url.endsWith('/fall/entfernen')));
    expect(ungesendete()).toEqual([]);
    // With the deletion refused, both come back, so they must not be thrown away for good when it
    // is answered.
    TestBed.inject(Eintraege).ablehnen();
    expect(ungesendete()).toHaveLength(2);
  });

  it('gives its commands back although a reload hangs, and has those of the next case at once', async () => {
    await oeffnen();
    expect([seite.fall()?.titel, seite.gesperrt()]).toEqual(['Rauch', false]);
    seite.neuLaden();
    await beantworten(
      http.expectOne(({ url }) => url.includes('/A')),
      false,
    );
    // This reload is left unanswered on purpose. A pending reload alone must not lock the
    // commands.
    seite.neuLaden();
    expect(seite.gesperrt()).toBe(false);

    // The setTimeout stays real for geschehen, while the intervals and the date are moved by the
    // test.
    vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval', 'Date'] });
    void seite.protokollFallAbschliessen();
    await beantworten(http.expectOne(({ url }) => url.endsWith('/fall/abschliessen')));
    seite.protokollFallAbbrechenUndNeu();
    // The lock belongs to case A and not to the page: a new case is free at once, and A is still
    // locked on return.
    expect(seite.gesperrt()).toBe(false);
    params.next({ fall_id: 'A' });
    expect(seite.gesperrt()).toBe(true);
    // No reload has been answered, so it is the passing of time that ends the lock here.
    await vi.advanceTimersByTimeAsync(5000);
    expect(seite.gesperrt()).toBe(false);
  });

  it('loads a stored case anew after a gap of the hub, and keeps what is being written', async () => {
    await oeffnen();
    tippe(null, 'Es brennt');
    TestBed.inject(Store).dispatch(new WsWiederVerbundenAction());
    const eintraege = [{ eintrag_id: '1', text: 'Es raucht' }];
    // The title was not touched and takes the new value from the server. The text was typed and
    // stays.
    await zeigen({ titel: 'Feuer', eintraege });
    expect([steht(), seite.meldungen()]).toEqual([['Feuer', 'Es brennt'], eintraege]);

    seite.neuLaden();
    await beantworten(
      http.expectOne(({ url }) => url.includes('/A')),
      false,
    );
    // A reload that fails leaves the entries of the last good one on the page.
    expect(seite.meldungen()).toEqual(eintraege);
  });

  it('sends of a stored case only what the user has changed', async () => {
    await oeffnen();
    seite.eingabe.kopfSetzen({ erinnerung_in_minuten: 20 });
    seite.neuLaden();
    // Somebody else has renamed the case meanwhile. The reminder must travel without a title, or
    // the old one would overwrite Feuer.
    await zeigen({ titel: 'Feuer' });
    void seite.protokollFallUndEintragSpeichern();
    await geschehen();
    const [erinnerung] = befehle('/fall/erinnerung');
    expect(erinnerung.request.body).toMatchObject({ fall_id: 'A', erinnerung_in_minuten: 20 });
    expect(erinnerung.request.body).not.toHaveProperty('titel');
    await beantworten(erinnerung);

    seite.eingabe.kopfSetzen({ titel: 'Großfeuer' });
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    await geschehen();
    expect(befehl('fall').request.body).toMatchObject({ fall_id: 'A', titel: 'Großfeuer' });
    // The address ending covers cases and entries alike. The case command has been picked up
    // above, and an empty text makes no entry.
    expect(befehle('/erfassen')).toEqual([]);
  });

  it.each([
    ['puts the reminder off with a new entry', 5, 'V', 1],
    ['leaves a reminder alone that a colleague has put off for longer', 60, 'V', 0],
    ['sends no reminder to the tenant that the user has gone to meanwhile', 5, 'anderswo', 0],
  ])('%s', async (_, minuten, veranstaltung_id, anzahl) => {
    // The case reminds after 10 minutes. A reminder due in 5 is moved on by a new entry, while one
    // due in 60 lies beyond that and stays.
    await oeffnen({ erinnerung_zeitpunkt_utc: new Date(Date.now() + minuten * 60_000).toISOString() });
    tippe(null, 'Es brennt');
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    await geschehen();
    const eintrag = befehl('eintrag');
    expect(befehle('/fall/erinnerung')).toEqual([]); // its failure would cover that of the entry
    // The event changes before the entry is answered, as the reminder is sent only after that
    // answer and has to look at the event once more.
    TestBed.inject(Store).dispatch(new AktuelleVeranstaltungSetzenAction({ veranstaltung_id, titel: '' }));
    await beantworten(eintrag);
    expect(befehle('/fall/erinnerung')).toHaveLength(anzahl);
  });

  it('asks whose title and whose entry count when two people have changed them', async () => {
    const eintrag = { eintrag_id: '1', melder: 'Tor 7', text: 'Es raucht', melde_zeitpunkt_utc: '2027-01-01T12:00:00' };
    await oeffnen({ eintraege: [eintrag] });
    seite.protokollEintragAuswaehlen(seite.meldungen()[0]);
    await geschehen();
    tippe('Feuer', 'Es brennt');
    seite.neuLaden();
    await zeigen({ titel: 'Grill', eintraege: [{ ...eintrag, text: 'Es grillt' }] });
    const { kopf, korrektur } = seite.eingabe;
    expect([kopf.inzwischen(), korrektur.inzwischen()]).toEqual([{ titel: 'Grill' }, { text: 'Es grillt' }]);
    // Both sides have changed the title and the text. Saving is blocked until the user has decided
    // on each of them.
    expect([steht(), seite.kannSpeichern()]).toEqual([['Feuer', 'Es brennt'], false]);

    kopf.uebernehmen();
    korrektur.behalten();
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    await geschehen();
    expect(befehl('eintrag').request.body).toMatchObject({ eintrag_id: '1', text: 'Es brennt' });
    // Taking over Grill leaves no title to send, so only the kept text goes out as a correction of
    // entry 1.
    expect([steht(), befehle('/fall/erfassen')]).toEqual([['Grill', ''], []]);
  });

  it('hands a case over with all that was written for it, or says why not', async () => {
    await oeffnen();
    const uebergabe = () => befehle('/anlegen/funkprotokoll');
    tippe(null, 'Es raucht');
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    tippe(null, 'Es brennt');
    // The text still in the field belongs to the case as well, so two entries have to arrive
    // before the hand-over may leave.
    void seite.incidentErstellen();
    await geschehen();
    await beantworten(befehl('eintrag'));
    await beantworten(befehl('eintrag'), false);
    // The second entry was lost, so there is no hand-over, and the user is told once.
    expect([uebergabe(), showError.mock.calls.length]).toEqual([[], 1]);

    const { neueMeldung } = seite.eingabe;
    void neueMeldung.senden(neueMeldung.ungesendete().at(-1));
    void seite.incidentErstellen();
    // The user is already at the next case. The hand-over of A has to go on without the page
    // showing it.
    params.next({}); // the next call
    await geschehen();
    await beantworten(befehl('eintrag'));
    const [request] = uebergabe();
    const { incident_id, fall_id } = request.request.body;
    expect(fall_id).toBe('A');
    // The server reports the incident before the answer is lost. That counts as arrived, so the
    // page gives an information.
    TestBed.inject(Eintraege).gesehen({ incident_id });
    await beantworten(request, false);
    expect(showInfo).toHaveBeenCalledOnce();

    // The user answers no. Resolving the question here keeps incidentErstellen from waiting for a
    // dialog.
    const frage = vi.spyOn(TestBed.inject(Rueckfrage), 'bestaetigt').mockResolvedValue(false);
    fixture.destroy(); // back to the list, and in again
    seite = TestBed.createComponent(FunkprotokollierungDetailPage).componentInstance;
    await oeffnen();
    await seite.incidentErstellen();
    // The page was built anew and still knows that the case was handed over. It asks first and
    // sends nothing after a no.
    expect(frage).toHaveBeenCalledOnce();
    expect(uebergabe()).toEqual([]);
  });

  it('repeats a hand-over that was refused after all without a question, as the same incident', async () => {
    await oeffnen();
    const frage = vi.spyOn(TestBed.inject(Rueckfrage), 'bestaetigt');
    const uebergeben = async () => {
      void seite.incidentErstellen();
      await geschehen();
      const [request] = befehle('/anlegen/funkprotokoll');
      await beantworten(request);
      return request.request.body.incident_id;
    };
    const erste = await uebergeben();
    TestBed.inject(Eintraege).ablehnen();
    // The repeated hand-over carries the same incident id, so the server can tell that it is the
    // same incident.
    expect(await uebergeben()).toBe(erste);
    expect(frage).not.toHaveBeenCalled();
  });

  it('makes a new case of what was written for one that somebody has deleted', async () => {
    await oeffnen({ eintraege: [{ eintrag_id: '1', text: 'Es qualmt' }] });
    seite.protokollEintragAuswaehlen(seite.meldungen()[0]);
    await geschehen();
    tippe(null, 'Es qualmt stark');
    // Leaves the correction of entry 1 without sending it, so that what is typed next is an entry
    // of its own.
    seite.eingabe.korrigierte.set(null);
    tippe('Qualm', 'Es raucht');
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    await geschehen();
    await beantworten(befehl('fall')); // the server has not shown it yet
    await beantworten(befehl('eintrag'));
    tippe('Feuer', 'Es brennt');
    seite.neuLaden();
    await zeigen(null);
    // Nothing written is lost with the deleted case: the open correction and the answered entry
    // that the server had not shown both wait as entries of the new one.
    expect([seite.eingabe.istNeu(), steht(), ungesendet()]).toEqual([
      true,
      ['Feuer', 'Es brennt'],
      ['Es qualmt stark', 'Es raucht'],
    ]);
    expect(showError).toHaveBeenCalledExactlyOnceWith(expect.anything(), 'Feuer');
    withdrawError.mockClear();
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    await geschehen();
    expect(withdrawError).toHaveBeenCalledWith('Feuer'); // it asked for that
    expect(befehl('fall').request.body).toMatchObject({ titel: 'Feuer' });
  });

  it('has the commands of the new case when an entry was to be deleted that went with the old one', async () => {
    await oeffnen({ eintraege: [{ fall_id: 'A', eintrag_id: '1', text: 'Es raucht' }] });
    tippe(null, 'Es brennt');
    seite.protokollEintragAuswaehlen(seite.meldungen()[0]);
    seite.neuLaden(); // while the user is asked
    await zeigen(null);
    // The entry chosen went with the old case, so there is nothing to delete. The call must not
    // leave the new case locked.
    void seite.protokollEintragEntfernen();
    await geschehen();
    expect([seite.eingabe.istNeu(), seite.gesperrt()]).toEqual([true, false]);
  });

  it('says that a case is deleted of which nothing is left here, and asks for it no more', async () => {
    await oeffnen();
    seite.neuLaden();
    await zeigen(null);
    // Nothing was being written, so no new case is made of it. The page has no case and says that
    // it was deleted.
    expect([seite.fall(), seite.eingabe.lage()]).toEqual([null, 'geloescht']);
    TestBed.inject(Store).dispatch(new WsWiederVerbundenAction());
    await geschehen();
    expect(http.match(({ method }) => method === 'GET')).toEqual([]);
  });

  it.each([true, false])('drops what is here of a case with it, whether the answer arrives: %s', async (kommtAn) => {
    await oeffnen();
    tippe(null, 'Falscher Fall');
    void seite.protokollFallEntfernen();
    const loeschen = http.expectOne(({ url }) => url.endsWith('/fall/entfernen'));
    // The reload meets a 404 while the deletion is still under way. What is here must be dropped
    // and not turned into a new case, because the user asked for the deletion.
    seite.neuLaden(); // the server reports the change before it answers
    await zeigen(null);
    await beantworten(loeschen, kommtAn);
    // A further 404 after the deletion has been settled must not change the outcome or raise an
    // error.
    seite.neuLaden();
    await zeigen(null);
    expect([seite.eingabe.lage(), steht()[1]]).toEqual(['geloescht', '']);
    expect(showError).not.toHaveBeenCalled();
  });

  it('shows at its entry a correction that did not arrive', async () => {
    await oeffnen({ eintraege: [{ eintrag_id: '1', text: 'Es raucht' }] });
    seite.protokollEintragAuswaehlen(seite.meldungen()[0]);
    await geschehen();
    tippe(null, 'Es brennt');
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    await geschehen();
    await beantworten(befehl('eintrag'), false);
    // Entering the same case again shows the list with entry 1 marked. The correction stays with
    // its entry and does not fill the field for the next one.
    params.next({ fall_id: 'A' });
    expect([seite.reiter(), seite.eingabe.mitKorrektur(), steht()[1]]).toEqual(['verlauf', ['1'], '']);
  });

  it('takes the next entry while one is being deleted, whose correction goes with it', async () => {
    await oeffnen({ eintraege: [{ fall_id: 'A', eintrag_id: '1', text: 'Es raucht' }] });
    seite.protokollEintragAuswaehlen(seite.meldungen()[0]);
    await geschehen();
    tippe(null, 'Es raucht stark');
    void seite.protokollEintragEntfernen();
    // Typed after the deletion was asked for, so it belongs to a new entry and not to the one on
    // its way out.
    tippe(null, 'Es brennt');
    // The correction is kept until the server has answered, as the deletion could still fail.
    expect(seite.eingabe.mitKorrektur()).toEqual(['1']);
    await beantworten(http.expectOne(({ url }) => url.endsWith('/eintrag/entfernen')));
    expect([steht()[1], seite.eingabe.mitKorrektur(), seite.meldungen()]).toEqual(['Es brennt', [], []]);
  });

  it('goes on with the entry just saved', async () => {
    await oeffnen();
    tippe(null, 'Es raucht');
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    tippe(null, 'Es brennt');
    // This call, unlike the one before, does not ask for a new entry, so the field goes on with
    // the entry it has just saved.
    void seite.protokollFallUndEintragSpeichern();
    await geschehen();
    await beantworten(befehl('eintrag'));
    const gespeicherter = befehl('eintrag');
    await beantworten(gespeicherter);
    tippe(null, 'Es brennt nicht');
    seite.protokollFallUndEintragSpeichernUndNeueMeldung();
    await geschehen();
    // What is typed afterwards is a correction under the same id. A new id would leave both texts
    // in the case.
    const { eintrag_id } = gespeicherter.request.body;
    expect(befehl('eintrag').request.body).toMatchObject({ eintrag_id, text: 'Es brennt nicht' });
  });
});
