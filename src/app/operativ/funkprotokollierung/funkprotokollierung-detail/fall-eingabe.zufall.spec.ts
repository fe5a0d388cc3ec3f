import { HttpTestingController, type TestRequest } from '@angular/common/http/testing';
import { signal } from '@angular/core';
import { type ComponentFixture, TestBed } from '@angular/core/testing';
import { ActivatedRoute } from '@angular/router';
import { Store } from '@ngrx/store';
import * as fc from 'fast-check';
import { BehaviorSubject } from 'rxjs';
import { NotificationService } from '@lumra-app/providers';
import { WebsocketService } from '@lumra-app/websocket/websocket.service';
import { Eintraege } from 'app/shared/formular/eintraege.service';
import { WsCommandFailedAction } from 'app/websocket.actions';
import type { Text } from './fall-eingabe';
import { FunkprotokollierungDetailPage } from './funkprotokollierung-detail.page';
import { prepareDetailPage } from './funkprotokollierung-detail.testing';

const schritt = fc.oneof(
  { weight: 8, arbitrary: fc.constantFrom('tippen', 'eintragen') },
  { weight: 6, arbitrary: fc.constantFrom('antworten') },
  { weight: 3, arbitrary: fc.constantFrom('fertig', 'zwischenspeichern', 'nochmal', 'korrigieren', 'waehlen') },
  { weight: 3, arbitrary: fc.constantFrom('scheitern', 'verlieren', 'ablehnen', 'warten', 'schliessen') },
  { weight: 2, arbitrary: fc.constantFrom('neuerFall', 'anderer', 'neustart', 'trennen', 'verbinden', 'loeschen') },
);

interface Eintrag {
  fall_id: string;
  eintrag_id: string;
  text: string;
}

describe('the radio log in a hurry, whatever happens', () => {
  const verbundenSeit = signal<number | null>(1);
  let http: HttpTestingController;
  let fixture: ComponentFixture<FunkprotokollierungDetailPage>;
  let seite: FunkprotokollierungDetailPage;
  let params: BehaviorSubject<object>;
  let faelle: Map<string, { titel: string; ist_abgeschlossen: boolean }>;
  let eintraege: Map<string, Eintrag>;
  let offene: TestRequest[];
  /** The last version of each text, and the case that it was written for. */
  let texte: Map<string, string>;
  let anzahl: number;

  function oeffnen(fall_id?: string): void {
    fixture?.destroy();
    params = new BehaviorSubject(fall_id ? { fall_id } : {});
    fixture = TestBed.createComponent(FunkprotokollierungDetailPage);
    seite = fixture.componentInstance;
  }

  function starten(): void {
    const jetzt = Date.now();
    vi.clearAllTimers();
    vi.setSystemTime(jetzt);
    offene = [];
    TestBed.resetTestingModule();
    http = prepareDetailPage([
      { provide: WebsocketService, useValue: { verbundenSeit } },
      { provide: ActivatedRoute, useFactory: () => ({ params }) },
      { provide: NotificationService, useValue: { showMessage() {}, showError() {}, withdrawError() {} } },
    ]);
    verbundenSeit.set(Date.now());
    fixture = undefined!;
    oeffnen();
  }

  const anfragen = () => (offene = [...offene, ...http.match(() => true)].filter(({ cancelled }) => !cancelled));
  const befehle = () => anfragen().filter(({ request }) => request.method === 'POST');
  const erledigt = (anfrage: TestRequest) => (offene = offene.filter((each) => each !== anfrage));

  function ausfuehren({ request: { url, body } }: TestRequest): void {
    if (url.endsWith('/eintrag/erfassen') && faelle.has(body.fall_id)) {
      eintraege.set(body.eintrag_id, body);
    } else if (url.endsWith('/fall/erfassen')) {
      faelle.set(body.fall_id, { ...{ ist_abgeschlossen: false }, ...faelle.get(body.fall_id), titel: body.titel });
    }
  }

  const fallView = (fall_id: string) => ({
    fall_id,
    ...faelle.get(fall_id),
    erinnerung_in_minuten: 10,
    eintraege: [...eintraege.values()].filter((each) => each.fall_id === fall_id),
  });

  function antworten(anfrage: TestRequest): void {
    erledigt(anfrage);
    const { method, url } = anfrage.request;
    if (method === 'POST') {
      ausfuehren(anfrage);
      const fehlt = url.endsWith('/eintrag/erfassen') && !eintraege.has(anfrage.request.body.eintrag_id);
      anfrage.flush({}, fehlt ? { status: 404, statusText: 'Not Found' } : {});
      return;
    }
    const fall_id = url.split('/').at(-1)!;
    if (faelle.has(fall_id)) {
      const antwort = fallView(fall_id);
      TestBed.inject(Eintraege).gesehen(antwort);
      anfrage.flush(antwort);
    } else {
      anfrage.flush({}, { status: 404, statusText: 'Not Found' });
    }
  }

  async function tue(was: string): Promise<void> {
    const { eingabe } = seite;
    switch (was) {
      case 'tippen': {
        const vorher = eingabe.meldung().wert().text;
        const text = vorher ? `${vorher}+` : `T${anzahl++}`;
        texte.delete(vorher);
        texte.set(text, eingabe.fallId());
        if (eingabe.istNeu() && !eingabe.kopf.wirdGesendet() && !eingabe.kopf.wert().titel) {
          eingabe.kopfSetzen({ titel: `F${anzahl++}` });
        }
        eingabe.meldungSetzen({ text });
        break;
      }
      case 'eintragen':
        seite.protokollFallUndEintragSpeichernUndNeueMeldung();
        break;
      case 'fertig':
        if (seite.kannSpeichern() && !eingabe.istLeer()) {
          seite.protokollFallUndEintragSpeichernUndNeuerFall();
        }
        break;
      case 'zwischenspeichern':
        if (seite.kannSpeichern()) {
          void seite.protokollFallUndEintragSpeichern();
        }
        break;
      case 'nochmal':
        eingabe.neueMeldung.ungesendete().forEach((each) => !each.weg && void eingabe.neueMeldung.senden(each));
        break;
      case 'korrigieren':
        eingabe.neueMeldung.korrigieren(eingabe.neueMeldung.ungesendete().find(({ weg }) => !weg) ?? null);
        break;
      case 'waehlen':
        if (seite.meldungen().length && !eingabe.korrektur.istOffen()) {
          await seite.protokollEintragAuswaehlen(seite.meldungen()[0]);
        }
        break;
      case 'antworten':
        anfragen().forEach(antworten);
        break;
      case 'scheitern':
        anfragen().forEach((each) => (erledigt(each), each.error(new ProgressEvent('error'))));
        break;
      case 'verlieren':
        befehle().forEach((each) => (ausfuehren(each), erledigt(each), each.error(new ProgressEvent('error'))));
        break;
      case 'ablehnen': {
        const [anfrage] = befehle();
        if (anfrage && verbundenSeit()) {
          erledigt(anfrage);
          anfrage.flush({});
          TestBed.inject(Eintraege).abgelehnt();
          TestBed.inject(Store).dispatch(new WsCommandFailedAction({}));
        }
        break;
      }
      case 'warten':
        await vi.advanceTimersByTimeAsync(6000);
        break;
      case 'schliessen':
        faelle.forEach((fall) => (fall.ist_abgeschlossen = !fall.ist_abgeschlossen));
        break;
      case 'loeschen': {
        const [fall_id] = faelle.keys();
        faelle.delete(fall_id);
        for (const [id, each] of eintraege) {
          if (each.fall_id === fall_id) {
            eintraege.delete(id);
            texte.delete(each.text);
          }
        }
        break;
      }
      case 'neuerFall':
        oeffnen();
        break;
      case 'anderer':
        oeffnen([...faelle.keys()].at(0));
        break;
      case 'trennen':
        verbundenSeit.set(null);
        break;
      case 'verbinden':
        verbundenSeit.set(verbundenSeit() ?? Date.now());
        break;
      case 'neustart':
        starten();
    }
    TestBed.tick();
    await vi.advanceTimersByTimeAsync(50);
  }

  beforeEach(() => vi.useFakeTimers());
  afterEach(() => vi.useRealTimers());

  it('keeps every entry until the server has it, once, in its case', async () => {
    const regel = fc.asyncProperty(fc.array(schritt, { maxLength: 40, size: 'max' }), async (ablauf) => {
      localStorage.clear();
      [faelle, eintraege, texte, anzahl] = [new Map(), new Map(), new Map(), 0];
      starten();
      for (const was of [...ablauf, 'antworten', 'antworten', 'antworten', 'warten', 'neustart', 'warten']) {
        await tue(was);
      }
      TestBed.inject(Eintraege).gesehen([...faelle.keys()].map(fallView));
      const beimServer = [...eintraege.values()].map(({ text, fall_id }) => [text, fall_id]);
      const ungesendete = TestBed.inject(Eintraege)
        .ungesendete()
        .filter(({ wert }) => typeof wert === 'object' && 'text' in wert!)
        .map(({ wert, formular }) => [(wert as Text).text, formular.split('::')[2]]);
      const orte = [...beimServer, ...ungesendete].filter(([text]) => texte.has(text));
      expect(orte.sort()).toEqual([...texte].sort());
      expect(beimServer.filter(([, fall_id]) => !faelle.has(fall_id))).toEqual([]);
    });
    // Before a change of the rules, let many more run with changing seeds.
    await fc.assert(regel, { numRuns: 150, seed: 13 });
  });
});
