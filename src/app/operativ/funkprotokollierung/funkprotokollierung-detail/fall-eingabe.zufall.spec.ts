/*
 * Plays random chains of user steps and network trouble against the detail page and checks where
 * each typed text ends up. `tue` turns a step name into a call on the page and then passes it to
 * `netz`, whose requests `Server` answers from its maps. `texte` holds what is expected: the
 * latest version of a text and its case. A run must set `server`, `netz`, `texte` and `anzahl`
 * before `starten`, and `starten` before the first step, because it creates `seite`. At the end
 * the server's entries and the app's unsent ones are compared with `texte`.
 */
import { type ComponentFixture, TestBed } from '@angular/core/testing';
import { ActivatedRoute } from '@angular/router';
import * as fc from 'fast-check';
import { BehaviorSubject } from 'rxjs';
import { Eintraege } from 'app/shared/formular/eintraege.service';
import { fehlt, istWeg } from 'app/shared/formular/eintrag';
import { type Anfrage, stoerung, Zufallsnetz } from 'app/shared/formular/zufall.testing';
import type { Text } from './fall-eingabe';
import { FunkprotokollierungDetailPage } from './funkprotokollierung-detail.page';
import { prepareDetailPage } from './funkprotokollierung-detail.testing';

/**
 * The weights add up to 48, so a disturbance comes in 18 of 48 steps. A name listed twice is drawn
 * twice as often within its group: 'tippen' has 2/5 of 14/48, about 12 percent.
 */
const schritt = fc.oneof(
  { weight: 14, arbitrary: fc.constantFrom('tippen', 'tippen', 'eintragen', 'eintragen', 'zwischenspeichern') },
  { weight: 8, arbitrary: fc.constantFrom('fertig', 'nochmal', 'korrigieren', 'waehlen', 'uebergeben') },
  { weight: 8, arbitrary: fc.constantFrom('oeffnen', 'oeffnen', 'neuerFall', 'neustart', 'schliessen', 'loeschen') },
  { weight: 18, arbitrary: stoerung },
);

/** An entry that is sent again must neither take its correction with it nor replace it. */
const korrigierte = [
  'tippen hubWeg zwischenspeichern langsam warten offline tippen nochmal',
  'ablehnen ablehnen hubWeg tippen zwischenspeichern tippen neustart warten oeffnen zwischenspeichern',
  'tippen eintragen warten hubWeg tippen zwischenspeichern tippen zwischenspeichern online warten nochmal',
].flatMap((ablauf) => [0, 1500].map((verzug): [number, string[]] => [verzug, ablauf.split(' ')]));

/**
 * `bearbeite` casts a request body to this type, so nothing checks the fields at run time.
 */
interface Eintrag {
  fall_id: string;
  eintrag_id: string;
  text: string;
}

/** Keeps the log, and what is wrong with it at any moment. */
class Server {
  /**
   * Both maps are keyed by id, so sending something again replaces it instead of adding a second
   * one. They also keep insertion order, which 'loeschen' and 'oeffnen' use to pick a case.
   */
  stand = {
    faelle: new Map<string, { titel: string; ist_abgeschlossen: boolean }>(),
    eintraege: new Map<string, Eintrag>(),
  };
  /**
   * Collected while the steps run and compared with an empty list at the end of the run.
   */
  readonly verstoesse: string[] = [];
  /** What was written for a case when the user handed it over, the last time first. */
  readonly uebergaben: { um: number; fall_id: string; texte: string[] }[] = [];

  /** Gives null for a case that is not there. */
  bearbeite({ request: { url, body, method } }: Anfrage): object | null {
    const fall_id = method === 'GET' ? url.split('/').at(-1)! : body!['fall_id'];
    // Comes before the check for an unknown case, because this request is what creates one.
    if (url.endsWith('/fall/erfassen')) {
      const { titel } = body!;
      this.pruefe(titel.startsWith('F'), 'Titel verloren');
      // The order of the spreads matters: a stored `ist_abgeschlossen` wins over the default and
      // the sent title wins over the stored one. A closed case that gets a new title therefore
      // stays closed.
      this.stand.faelle.set(fall_id, { ist_abgeschlossen: false, ...this.stand.faelle.get(fall_id), titel });
    } else if (!this.stand.faelle.has(fall_id)) {
      return null;
    } else if (method === 'GET') {
      const fall = this.zeige(fall_id);
      TestBed.inject(Eintraege).gesehen(fall);
      return fall;
    } else if (url.endsWith('/eintrag/erfassen')) {
      this.stand.eintraege.set(body!['eintrag_id'], body as unknown as Eintrag);
    } else if (url.includes('/incidents/')) {
      this.uebernimm(fall_id, Date.parse(body!['zeitpunkt_utc']));
    }
    // Other requests for a known case succeed without changing anything.
    return {};
  }

  zeige(fall_id: string) {
    const eintraege = [...this.stand.eintraege.values()].filter((each) => each.fall_id === fall_id);
    return { fall_id, ...this.stand.faelle.get(fall_id), erinnerung_in_minuten: 10, eintraege };
  }

  loesche(fall_id: string): string[] {
    // Must be read before the entries are deleted, since their texts are needed below and by the
    // caller.
    const { eintraege } = this.zeige(fall_id);
    this.stand.faelle.delete(fall_id);
    eintraege.forEach(({ eintrag_id }) => this.stand.eintraege.delete(eintrag_id));
    const texte = eintraege.map(({ text }) => text);
    // Nobody can hand that over any more.
    this.uebergaben.forEach((each) => (each.texte = each.texte.filter((text) => !texte.includes(text))));
    return texte;
  }

  private uebernimm(fall_id: string, um: number): void {
    // Of a refusal that the hub could not tell the app knows nothing yet.
    const uebrige = TestBed.inject(Eintraege)
      .mitPraefix<Text>('funkprotokoll')
      .filter((each) => !fehlt(each) || each.um > um)
      .map(({ wert }) => wert);
    // The part before the first '+' identifies a text through all its corrections: 'T3+' and
    // 'T3+7+' both give 'T3'. Values under the same prefix that have no text give undefined and
    // match nothing.
    const da = [...this.stand.eintraege.values(), ...uebrige].map(({ text }) => text?.split('+')[0]);
    // The latest handover comes first, so this finds the one the request belongs to even when it
    // arrives late. With handovers at 5000 and 1000, a request stamped 3000 gets the one of 1000.
    const { texte } = this.uebergaben.find((each) => each.fall_id === fall_id && each.um <= um)!;
    texte.forEach((text) => this.pruefe(da.includes(text.split('+')[0]), `Nicht übergeben: ${text}`));
  }

  private pruefe(stimmt: boolean, verstoss: string): void {
    if (!stimmt) {
      this.verstoesse.push(verstoss);
    }
  }
}

describe('the radio log in a hurry, whatever happens', () => {
  let netz: Zufallsnetz;
  let server: Server;
  let fixture: ComponentFixture<FunkprotokollierungDetailPage> | undefined;
  let seite: FunkprotokollierungDetailPage;
  let params: BehaviorSubject<object>;
  /** The last version of each text, and the case that it was written for. */
  let texte: Map<string, string>;
  // Only counts up within a run, even across a restart, which keeps texts and titles distinct. It
  // also picks the case in 'oeffnen'.
  let anzahl: number;

  function oeffnen(fall_id?: string): void {
    fixture?.destroy();
    // Has to be replaced before the component is created, because the page reads its case from the
    // route. Empty params stand for a new case.
    params = new BehaviorSubject(fall_id ? { fall_id } : {});
    fixture = TestBed.createComponent(FunkprotokollierungDetailPage);
    seite = fixture.componentInstance;
  }

  function starten(): void {
    netz.starten(() => {
      // Keeps `oeffnen` from destroying a page that belonged to the previous start.
      fixture = undefined;
      const route = {
        // A getter, because `oeffnen` replaces the subject while the route object stays the same.
        get params() {
          return params;
        },
      };
      prepareDetailPage([...netz.providers, { provide: ActivatedRoute, useFactory: () => route }]);
    });
    oeffnen();
  }

  async function tue(was: string): Promise<void> {
    const { eingabe } = seite;
    // Taken before the step runs, so 'nochmal' and 'korrigieren' work on what was unsent until
    // then.
    const ungesendete = seite.fall() ? eingabe.neueMeldung.ungesendete().filter((each) => !istWeg(each)) : [];
    switch (was) {
      case 'tippen':
        if (seite.fall()) {
          const vorher = eingabe.meldung().wert().text;
          // With `anzahl` at 0 an empty entry becomes 'T0+'; typing on when it is at 5 gives
          // 'T0+5+'. The old version leaves `texte`, so only the latest one is expected.
          const text = `${vorher || 'T'}${anzahl++}+`;
          texte.delete(vorher);
          texte.set(text, eingabe.fallId());
          if (eingabe.istNeu() && !eingabe.kopf.wirdGesendet() && !eingabe.kopf.wert().titel) {
            eingabe.kopfSetzen({ titel: `F${anzahl++}` });
          }
          eingabe.meldungSetzen({ text });
        }
        break;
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
          // Not awaited, so that the next steps can meet a request still under way.
          void seite.protokollFallUndEintragSpeichern();
        }
        break;
      case 'nochmal':
        ungesendete.forEach((each) => void eingabe.neueMeldung.senden(each));
        break;
      case 'korrigieren':
        eingabe.neueMeldung.korrigieren(ungesendete.at(0) ?? null);
        break;
      case 'waehlen':
        if (seite.meldungen().length && !eingabe.korrektur.istOffen()) {
          seite.protokollEintragAuswaehlen(seite.meldungen()[0]);
        }
        break;
      case 'uebergeben':
        if (seite.fall() && !eingabe.istNeu() && !eingabe.uebergabe.wirdGesendet()) {
          const fall_id = eingabe.fallId();
          const eigene = [...texte.keys()].filter((text) => texte.get(text) === fall_id);
          // Noted before the page sends, since `uebernimm` looks it up when the request arrives.
          // `unshift` keeps the latest first.
          server.uebergaben.unshift({ um: Date.now(), fall_id, texte: eigene });
          void seite.incidentErstellen();
        }
        break;
      case 'schliessen':
        server.stand.faelle.forEach((fall) => (fall.ist_abgeschlossen = !fall.ist_abgeschlossen));
        break;
      case 'loeschen':
        [...server.stand.faelle.keys()]
          .slice(0, 1)
          .forEach((id) => server.loesche(id).forEach((text) => texte.delete(text)));
        break;
      case 'oeffnen': {
        const begonnene = TestBed.inject(Eintraege).ungesendete();
        const alle = [...server.stand.faelle.keys(), ...begonnene.map(({ formular }) => formular.split('::')[2])];
        // With three candidates and `anzahl` at 7 this opens index 1. With none, the remainder is
        // NaN, the id undefined, and a new case opens.
        oeffnen(alle[anzahl % alle.length]);
        break;
      }
      case 'neuerFall':
      case 'verlassen':
        oeffnen();
        break;
      case 'neustart':
        starten();
    }
    // Lets the page react to the step before the network acts; the second tick brings the outcome
    // to the page before the next step.
    TestBed.tick();
    await netz.tue(was);
    TestBed.tick();
  }

  afterEach(() => vi.useRealTimers());

  it('keeps every entry until the server has it, once, in its case', async () => {
    // Without the size, fast-check would favour arrays much shorter than `maxLength`.
    const schritte = fc.array<string>(schritt, { maxLength: 40, size: 'max' });
    const regel = fc.asyncProperty(fc.constantFrom(0, 1500), schritte, async (verzug, ablauf) => {
      server = new Server();
      netz = new Zufallsnetz(server, verzug);
      [texte, anzahl] = [new Map(), 0];
      starten();
      await netz.spielen(ablauf, tue);
      TestBed.inject(Eintraege).gesehen([...server.stand.faelle.keys()].map((id) => server.zeige(id)));
      const beimServer = [...server.stand.eintraege.values()].map(({ text, fall_id }) => [text, fall_id]);
      const ungesendete = TestBed.inject(Eintraege)
        .ungesendete()
        .filter(({ wert }) => typeof wert === 'object' && 'text' in wert!)
        .map(({ wert, formular }) => [(wert as Text).text, formular.split('::')[2]]);
      // Leaves out replaced versions and the texts of deleted cases, which are no longer in
      // `texte`.
      const orte = [...beimServer, ...ungesendete].filter(([text]) => texte.has(text));
      // A lost text makes the left side shorter, one held twice makes it longer, and one in the
      // wrong case differs in its id.
      expect(orte.sort()).toEqual([...texte].sort());
      // Catches an old version left beside its correction, which the comparison above filters out:
      // 'T0+' and 'T0+5+' would give 'T0' twice.
      const fassungen = beimServer.map(([text]) => text.split('+')[0]);
      expect(fassungen).toEqual([...new Set(fassungen)]);
      expect(server.verstoesse).toEqual([]);
    });
    // Before a change of the rules, let many more run with changing seeds.
    await fc.assert(regel, { numRuns: 300, seed: 8201, examples: korrigierte });
  });
});
