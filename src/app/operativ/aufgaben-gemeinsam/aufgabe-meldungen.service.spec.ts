import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import type { WritableSignal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { EffectsModule } from '@ngrx/effects';
import { Store, StoreModule } from '@ngrx/store';
import { provideTranslateService } from '@ngx-translate/core';
import { EMPTY } from 'rxjs';
import * as op from '@lumra-app/clients/veranstaltungen';
import { NotificationService } from '@lumra-app/providers';
import { WebsocketService } from '@lumra-app/websocket/websocket.service';
import { FotoAblage } from 'app/shared/bilder/foto-ablage';
import { CommandService } from 'app/shared/formular/command.service';
import { Eintraege } from 'app/shared/formular/eintraege.service';
import { provideFormularTesting } from 'app/shared/formular/formular.testing';
import { NeuerVersuch } from 'app/shared/formular/neuer-versuch.service';
import { WsCommandFailedAction } from 'app/websocket.actions';
import { AufgabeMeldungen, formularOf, fotosOf } from './aufgabe-meldungen.service';
import { meldung } from './aufgabe-ids';

const aufgabe: op.Aufgabe = {
  aufgabe_id: 'A',
  veranstaltung_id: 'V',
  funktionsbereich_id: 'F',
  checkliste_id: 'C',
  titel: 'Tor 3',
  reihenfolge: 1,
  status: 'OFFEN',
};

/** A server that knows one task, and a network that comes and goes. */
describe('AufgabeMeldungen', () => {
  let http: HttpTestingController;
  let server: Pick<op.Aufgabe, 'status' | 'bearbeitet_zeitpunkt_utc'>;
  let fehler: { beschreibung: string; fehler_bilder_ids: string[] };
  let istOnline: boolean;
  let lehntNichtOkAb: boolean;
  /** It takes everything, and shows or does nothing of it. */
  let zeigtNichts: boolean;
  let angekommen: string[];

  beforeEach(() => {
    vi.useFakeTimers();
    localStorage.clear();
    [server, istOnline, lehntNichtOkAb, angekommen] = [{ status: 'OFFEN' }, true, false, []];
    fehler = { beschreibung: '', fehler_bilder_ids: [] };
    zeigtNichts = false;
    TestBed.configureTestingModule({
      imports: [
        StoreModule.forRoot(),
        EffectsModule.forRoot([
          op.VeranstaltungenAufgabeNichtOkErfassenEffects,
          op.VeranstaltungenAufgabeOkErfassenEffects,
          op.VeranstaltungenAufgabeBildHinzufuegenEffects,
          op.VeranstaltungenFehlerbeschreibungHinzufuegenEffects,
          op.VeranstaltungenFehlerbildHinzufuegenEffects,
        ]),
      ],
      providers: [
        provideHttpClient(),
        provideHttpClientTesting(),
        provideTranslateService(),
        provideFormularTesting(),
        { provide: NotificationService, useValue: { showError() {}, showMessage() {}, withdrawError() {} } },
      ],
    });
    http = TestBed.inject(HttpTestingController);
    hub().set(1);
    TestBed.inject(AufgabeMeldungen);
  });
  afterEach(() => vi.useRealTimers());

  const hub = () => TestBed.inject(WebsocketService).verbundenSeit as WritableSignal<number | null>;

  /** Lets everything happen that can, questions before commands, and notes which commands the server gets. */
  async function geschehen(): Promise<string[]> {
    for (let runde = 0; runde < 20; runde++) {
      await vi.advanceTimersByTimeAsync(10);
      const fragen = http.match(({ method }) => method === 'GET');
      for (const request of fragen.length ? fragen : http.match(() => true)) {
        const { method, url, body } = request.request;
        const befehl = url.split('/').slice(-2).join('/');
        if (!istOnline) {
          request.error(new ProgressEvent('error'));
        } else if (method === 'GET') {
          request.flush({ aufgabe: { ...aufgabe, ...server }, fehler });
        } else if (lehntNichtOkAb && url.endsWith('/nok')) {
          angekommen.push(befehl);
          request.flush(null, { status: 409, statusText: 'Conflict' });
        } else {
          if (!zeigtNichts && (url.endsWith('/nok') || url.endsWith('/ok'))) {
            server = {
              status: url.endsWith('/ok') ? 'OK' : 'NICHT_OK',
              bearbeitet_zeitpunkt_utc: body.zeitpunkt_utc,
            };
          }
          if (!zeigtNichts) {
            fehler.beschreibung = body.fehlerbeschreibung ?? fehler.beschreibung;
            fehler.fehler_bilder_ids.push(...(body.bild_id ? [body.bild_id] : []));
          }
          angekommen.push(befehl);
          request.flush(url.endsWith('/upload') ? { upload_id: 'neu.jpeg' } : {});
        }
      }
    }
    return angekommen.splice(0);
  }

  const online = (ja: boolean) => {
    istOnline = ja;
    TestBed.inject(NeuerVersuch).jetzt();
  };
  const meldungen = () => TestBed.inject(AufgabeMeldungen);
  const beschreiben = (beschreibung: string) => void meldungen().beschreiben(aufgabe, { beschreibung });
  const fotografieren = async () => {
    const { bildId } = await TestBed.inject(FotoAblage).ablegen('data:image/png,x', 'fehler');
    const formular = fotosOf('fehlerbeschreibung', 'A') + bildId;
    const wert = { bild_ids: [bildId] };
    meldungen().zeigen('A', TestBed.inject(Eintraege).setzen({ formular, wert, anfang: wert, titel: 'Fehler: Tor 3' }));
  };

  it('brings status, photo and words in their order after a dead zone, with one report for all', async () => {
    istOnline = false;
    meldungen().nichtOk(aufgabe);
    await fotografieren();
    beschreiben('Klemmt');
    expect(await geschehen()).toEqual([]);
    expect([...meldungen().ungesendete().keys()]).toEqual(['A']);

    await vi.advanceTimersByTimeAsync(6000);
    online(true);
    const [erstes, ...teile] = (await geschehen()).filter((befehl) => !befehl.endsWith('upload'));
    expect(erstes).toBe('aufgaben/nok');
    expect(teile.sort()).toEqual(['bild/hinzufuegen', 'fehler/beschreibung']);
    await vi.advanceTimersByTimeAsync(20_000);
    expect([...meldungen().ungesendete().keys()]).toEqual([]);
  });

  it.each([
    ['has arrived', () => undefined, true],
    ['was given up', () => meldungen().fehlerVerwerfen('A'), false],
    [
      'was taken back',
      () => TestBed.inject(Store).dispatch(new op.PostAufgabeOkErfassenAction(meldung(aufgabe))),
      false,
    ],
  ])('tells whether a fault that is on its way no more %s', async (_, danach, istDa) => {
    meldungen().nichtOk(aufgabe);
    const gesendet = meldungen().beschreiben(aufgabe, { beschreibung: 'Klemmt' });
    danach();
    await geschehen();
    await vi.advanceTimersByTimeAsync(10_000);
    await geschehen();
    expect([await gesendet, meldungen().hatFehler('A')]).toEqual([istDa, false]);
  });

  it('raises no alarm about a fault that arrived while the hub was still being reached', async () => {
    hub().set(null);
    const showError = vi.spyOn(TestBed.inject(NotificationService), 'showError');
    meldungen().nichtOk(aufgabe);
    beschreiben('Klemmt');
    expect(await geschehen()).toEqual(['aufgaben/nok', 'fehler/beschreibung']);
    hub().set(Date.now());
    TestBed.tick();
    TestBed.inject(Eintraege).gesehen([{ ...aufgabe, ...server }]); // the screen has loaded anew
    await vi.advanceTimersByTimeAsync(6000);
    expect(showError).not.toHaveBeenCalled();
  });

  it('makes no fault again of one that somebody has ended before its words came, unless the user wants that', async () => {
    meldungen().nichtOk(aufgabe);
    await geschehen();
    server = { status: 'OK', bearbeitet_zeitpunkt_utc: new Date().toISOString() };
    await vi.advanceTimersByTimeAsync(1000);
    beschreiben('Klemmt');
    expect([await geschehen(), meldungen().brauchtEntscheidung('A')]).toEqual([[], true]);

    meldungen().nochmalSenden({ ...aufgabe, ...server });
    expect(await geschehen()).toEqual(['aufgaben/nok', 'fehler/beschreibung']);
  });

  it('leaves it to the user when somebody has reported the task since', async () => {
    istOnline = false;
    meldungen().nichtOk(aufgabe);
    beschreiben('Klemmt');
    await geschehen();
    await vi.advanceTimersByTimeAsync(120_000);
    server = { status: 'OK', bearbeitet_zeitpunkt_utc: new Date().toISOString() };
    online(true);
    expect([await geschehen(), ...meldungen().ungesendete().keys()]).toEqual([[], 'A']);
    expect(meldungen().brauchtEntscheidung('A')).toBe(true);

    meldungen().nochmalSenden({ ...aufgabe, ...server });
    expect(await geschehen()).toEqual(['aufgaben/nok', 'fehler/beschreibung']);
  });

  it('keeps photos and words together that the user adds after somebody has reported the task', async () => {
    istOnline = false;
    meldungen().nichtOk(aufgabe);
    await fotografieren();
    await geschehen();
    expect(meldungen().istNichtOkOffen('A')).toBe(true);
    await vi.advanceTimersByTimeAsync(120_000);
    server = { status: 'OK', bearbeitet_zeitpunkt_utc: new Date().toISOString() };
    online(true);
    await geschehen();
    expect(meldungen().istNichtOkOffen('A')).toBe(false); // nothing is sent by itself any more

    beschreiben('Klemmt');
    expect(await geschehen()).toEqual([]);
    meldungen().nochmalSenden({ ...aufgabe, ...server });
    await geschehen();
    expect([server.status, fehler.beschreibung, fehler.fehler_bilder_ids.length]).toEqual(['NICHT_OK', 'Klemmt', 1]);
  });

  it('reports a task that had been OK before', async () => {
    Object.assign(server, { status: 'OK', bearbeitet_zeitpunkt_utc: new Date().toISOString() });
    istOnline = false;
    meldungen().nichtOk({ ...aufgabe, ...server });
    await geschehen();
    await vi.advanceTimersByTimeAsync(120_000);
    online(true);
    expect(await geschehen()).toEqual(['aufgaben/nok']);
  });

  it('reports a task once that the server shows as not OK only later', async () => {
    zeigtNichts = true;
    meldungen().nichtOk(aufgabe);
    expect(await geschehen()).toEqual(['aufgaben/nok']);
    beschreiben('Klemmt');
    await vi.advanceTimersByTimeAsync(1000);
    expect(await geschehen()).toEqual([]);
    server.status = 'NICHT_OK';
    await vi.advanceTimersByTimeAsync(1000);
    expect(await geschehen()).toEqual(['fehler/beschreibung']);
  });

  it("takes the user's own former words, on their way when they went on with them, for nobody else's", async () => {
    server = { status: 'NICHT_OK' };
    beschreiben('Klemmt');
    vi.spyOn(TestBed.inject(CommandService), 'ausgang').mockImplementationOnce(async () => {
      await new Promise((resolve) => setTimeout(resolve, 1000));
      fehler.beschreibung = 'Klemmt';
      return 'angenommen';
    });
    await geschehen();
    beschreiben('Klemmt, Schlosser bestellt');
    await vi.advanceTimersByTimeAsync(1000);
    expect([await geschehen(), fehler.beschreibung]).toEqual([['fehler/beschreibung'], 'Klemmt, Schlosser bestellt']);
  });

  it('does not bother a server again and again that refuses the report', async () => {
    lehntNichtOkAb = true;
    meldungen().nichtOk(aufgabe);
    beschreiben('Klemmt');
    expect(await geschehen()).toContain('aufgaben/nok');
    await vi.advanceTimersByTimeAsync(120_000);
    await geschehen();
    await vi.advanceTimersByTimeAsync(120_000);
    expect([await geschehen(), ...meldungen().ungesendete().keys()]).toEqual([[], 'A']);
  });

  it('reports the task again with its fault when the hub has refused the first report', async () => {
    zeigtNichts = true;
    meldungen().nichtOk(aufgabe);
    await geschehen();
    TestBed.inject(Eintraege).abgelehnt();
    await vi.advanceTimersByTimeAsync(1000);
    zeigtNichts = false;
    online(true);
    expect(await geschehen()).toEqual([]); // what was refused is not tried again and again
    beschreiben('Klemmt');
    expect(await geschehen()).toEqual(['aufgaben/nok', 'fehler/beschreibung']);
  });

  it('sends what was refused of a fault again only when the user wants that', async () => {
    server = { status: 'NICHT_OK' };
    zeigtNichts = true;
    beschreiben('Klemmt');
    await fotografieren();
    await geschehen();
    TestBed.inject(Eintraege).abgelehnt();
    zeigtNichts = false;
    TestBed.inject(Store).dispatch(new WsCommandFailedAction({ user_id: 'U', error_text: 'Gerade nicht.' }));
    await vi.advanceTimersByTimeAsync(20_000);
    online(true);
    expect([await geschehen(), ...meldungen().ungesendete().keys()]).toEqual([[], 'A']);

    meldungen().nochmalSenden({ ...aufgabe, ...server });
    expect((await geschehen()).sort()).toEqual(['bild/hinzufuegen', 'fehler/beschreibung']);
  });

  it('keeps what the user says of a fault after an "OK" that is still on its way', async () => {
    TestBed.inject(Store).dispatch(new op.PostAufgabeOkErfassenAction(meldung(aufgabe)));
    await vi.advanceTimersByTimeAsync(1);
    meldungen().nichtOk(aufgabe);
    await fotografieren();
    const zuerst = await geschehen();
    online(true);
    expect([...zuerst, ...(await geschehen())]).toContain('bild/hinzufuegen');
    expect(server.status).toBe('NICHT_OK');
  });

  it.each([
    ['OK', () => TestBed.inject(Store).dispatch(new op.PostAufgabeOkErfassenAction(meldung(aufgabe)))],
    ['Nicht OK', () => meldungen().nichtOk(aufgabe)],
  ])('calls a task on its way until the server shows the report: %s', async (was, melden) => {
    zeigtNichts = true;
    melden();
    await geschehen();
    expect(meldungen().wirdUebertragen(aufgabe)).toBe(true);
    server = { status: was === 'OK' ? 'OK' : 'NICHT_OK', bearbeitet_zeitpunkt_utc: new Date().toISOString() };
    await vi.advanceTimersByTimeAsync(1000);
    await geschehen();
    expect(meldungen().wirdUebertragen({ ...aufgabe, ...server })).toBe(false);
  });

  it('goes on with a fault after the user has left the tenant while its task was asked for', async () => {
    vi.spyOn(TestBed.inject(op.AufgabenQueryService), 'getAufgabeDetail').mockReturnValueOnce(EMPTY);
    beschreiben('Klemmt');
    expect(await geschehen()).toEqual([]);
    await vi.advanceTimersByTimeAsync(120_000);
    expect(await geschehen()).toEqual(['aufgaben/nok', 'fehler/beschreibung']);
  });

  it('attaches no photo to a remark that is there already: its answer was lost', async () => {
    Object.assign(server, { status: 'OK', bilder_ids: ['da.jpeg'] });
    for (const [bild_id, befehle] of [
      ['da.jpeg', []],
      ['neu.jpeg', ['bild/hinzufuegen']],
    ] as const) {
      const befehl = new op.PostAufgabeBildHinzufuegenAction({ ...meldung(aufgabe), bild_id });
      const angekommen = TestBed.inject(CommandService).send(befehl);
      expect(await geschehen()).toEqual(befehle);
      expect(await angekommen).toBe(true);
    }
  });

  it('keeps the photo of a remark that did not get through: it would stand alone at an open task', async () => {
    const eintraege = TestBed.inject(Eintraege);
    const formular = formularOf('aufgabebemerkung', 'A');
    const eintrag = eintraege.setzen({ formular, wert: 'Steht offen', anfang: '', titel: 'Kommentar' });
    eintraege.aendern(eintrag, { versuch: eintrag.wert });
    const befehl = new op.PostAufgabeBildHinzufuegenAction({ ...meldung(aufgabe), bild_id: 'neu.jpeg' });
    void TestBed.inject(CommandService).send(befehl);
    expect(await geschehen()).toEqual([]);
  });

  it('forgets an unsent fault when the user reports the task OK', async () => {
    istOnline = false;
    meldungen().nichtOk(aufgabe);
    await fotografieren();
    beschreiben('Klemmt');
    await geschehen();
    istOnline = true;
    TestBed.inject(Store).dispatch(new op.PostAufgabeOkErfassenAction(meldung(aufgabe)));
    await vi.advanceTimersByTimeAsync(1);
    online(true); // what waits is tried again just now
    expect((await geschehen()).filter((befehl) => !befehl.endsWith('upload'))).toEqual(['aufgaben/ok']);
    server = { status: 'OFFEN' }; // it shows its new state a moment later
    online(true);
    expect(await geschehen()).toEqual([]);
    await vi.advanceTimersByTimeAsync(500);
    online(true);
    expect([await geschehen(), ...meldungen().ungesendete().keys()]).toEqual([[]]);
  });
});
