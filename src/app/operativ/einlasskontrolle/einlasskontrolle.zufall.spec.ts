/*
 * Drives the page with its store and effects through thousands of random sequences of scans,
 * answers, menus and interruptions, and compares it after each step with a model of its own. The
 * server, the scanner and the menu are fakes: `lesen` takes a request and leaves it open until
 * `antworten` completes it, in whatever order the sequence says. `ereignisse` is the model's
 * memory of the current visitor, and `darfHinein` works the verdict out from it. `tue` performs a
 * step and tells `pruefeRegeln` what may disappear by it. Each sequence ends with a new visitor
 * who must get in, so no state may leave the screen stuck.
 */
import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { EffectsModule } from '@ngrx/effects';
import { Store, StoreModule } from '@ngrx/store';
import * as fc from 'fast-check';
import { EMPTY, Subject } from 'rxjs';
import { AppResetAction } from '@lumra-app/appstart/actions';
import { BenutzerverwaltungCommandService } from '@lumra-app/clients/benutzerverwaltung';
import { CoronaCertValidationRequest, EinlasskontrolleService } from '@lumra-app/clients/einlasskontrolle';
import { EnvironmentOptions } from '@lumra-app/env';
import { ScannerServiceProvider } from '@lumra-app/providers';
import { NaviBoundedContextZugriffSetzenAction, NaviOpenAction } from 'app/navi/navi.actions';
import { naviReducer, StoreNaviFeature } from 'app/navi/navi.reducer';
import { Befehl, BefehleMenue } from 'app/shared/befehle-menue.service';
import { EinlasskontrollePageModule } from './einlasskontrolle.module';
import { EinlasskontrollePage } from './einlasskontrolle.page';
import { Pruefergebnis } from './einlasskontrolle.besucher';
import { getResult1, getResult2 } from './einlasskontrolle.reducer';

const ZEIGEN_MS = 1000;

/** What visitors hold up, with the server's verdict. */
const codes = {
  impfungA: { t: 'v', standard_name: 'A', ist_ok: true },
  testA: { t: 't', standard_name: 'A', ist_ok: true },
  boosterA: { t: 'r', standard_name: 'A', ist_ok: true, ist_2g_plus_ok: true },
  impfungB: { t: 'v', standard_name: 'B', ist_ok: true },
  testB: { t: 't', standard_name: 'B', ist_ok: true },
  abgelaufenA: { t: 'v', standard_name: 'A', ist_nicht_ok: true },
  positivA: { t: 't', standard_name: 'A', ist_nicht_ok: true },
  plakat: { standard_name: '', ist_fehler: true },
} satisfies Record<string, Pruefergebnis>;
/**
 * The key doubles as the text in the QR code, so `lesen` finds the verdict by it. A step's number
 * 0 to 7 picks one of the eight in the order above, 0 being `impfungA` and 7 `plakat`; a further
 * code needs a larger range in `schritt`.
 */
type Code = keyof typeof codes;
/**
 * Where a decision belongs: 'impfung' is `result1`, 'test' is `result2`, and 'namen' is the
 * question whether both are one person's.
 */
type Platz = 'impfung' | 'test' | 'namen';

/** What happens next; the number says which code, request, menu or choice it is. */
const schritt = fc.tuple(
  fc.oneof(
    { weight: 6, arbitrary: fc.constant('scan') },
    { weight: 5, arbitrary: fc.constant('antwort') },
    { weight: 3, arbitrary: fc.constantFrom('weiter', 'menue', 'zeit') },
    { weight: 2, arbitrary: fc.constantFrom('stichprobe', 'verloren') },
    { weight: 1, arbitrary: fc.constantFrom('navigation', 'mitteilung', 'pause', 'einstellungen', 'abmelden') },
  ),
  fc.nat(7),
);

/** A code read or a decision made since the visitor came, in the order in which the user saw it happen. */
interface Ereignis {
  /**
   * Missing if the user decided by hand.
   */
  code?: Code;
  /**
   * Stays empty in "2G" and for a code without a kind, such as `plakat`.
   */
  platz?: Platz;
  /**
   * Undefined as long as nothing has been accepted for the code, null if the user discarded the
   * certificate.
   */
  ergebnis?: Pruefergebnis | null;
  /** Answers that are still awaited. */
  unterwegs: number;
}

describe('at the gate, whatever happens', () => {
  let store: Store;
  let page: EinlasskontrollePage;
  let modus: string;
  // Set by the page itself, through `pause` and `resume` of the fake scanner.
  let scannt: boolean;
  let naviOffen: boolean;
  /** Somebody else's dialog. */
  let mitteilung: HTMLElement | null;
  let versteckt: boolean;
  let ereignisse: Ereignis[];
  // Requests without an answer so far, oldest first. They outlive the visitor, so an answer may
  // come for somebody who has gone.
  let anfragen: { ereignis: Ereignis; antwort: Subject<Pruefergebnis> }[];
  let menue: { befehle: Befehl[]; schliessen: () => void; platz?: Platz; gilt?: () => boolean } | null;

  beforeEach(() => {
    vi.useFakeTimers();
    // Read afresh on each access, so changing `versteckt` is enough to hide the document; the
    // event is sent separately.
    vi.spyOn(document, 'hidden', 'get').mockImplementation(() => versteckt);
    localStorage.clear();
    TestBed.configureTestingModule({
      imports: [
        StoreModule.forRoot(),
        EffectsModule.forRoot(),
        StoreModule.forFeature(StoreNaviFeature, naviReducer),
        EinlasskontrollePageModule,
      ],
      providers: [
        { provide: EnvironmentOptions, useValue: { debug: false } },
        { provide: BenutzerverwaltungCommandService, useValue: { postSchreibeScannerlog: () => EMPTY } },
        { provide: EinlasskontrolleService, useValue: { postCoronaCertValidation: lesen } },
        {
          provide: BefehleMenue,
          useValue: {
            oeffnen: (befehle: Befehl[]) =>
              new Promise<void>((schliessen) => {
                // The promise's callback runs at once, so `menue` is set as soon as the page opens
                // it. The promise stays pending until `waehlen` calls `schliessen`, just as a real
                // menu stays open.
                menue = { befehle, schliessen };
              }),
          },
        },
        {
          provide: ScannerServiceProvider,
          useValue: {
            state: signal('running'),
            start: () => undefined,
            stop: () => undefined,
            forget: () => undefined,
            pause: () => (scannt = false),
            resume: () => (scannt = true),
            getDeviceId: () => 'Gerät',
          },
        },
      ],
    });
    store = TestBed.inject(Store);
  });

  afterEach(() => {
    vi.useRealTimers();
    vi.restoreAllMocks();
  });

  /** What the user sees. */
  const bild = () => ({
    urteil: page.urteil(),
    wer: page.anzeige()?.standard_name,
    stichprobe: page.showStichprobe(),
  });
  const istEntschieden = ({ urteil }: ReturnType<typeof bild>) => urteil !== 'offen' && urteil !== 'stichprobe';
  const zertifikat = (platz: string) => store.selectSignal(platz === 'test' ? getResult2 : getResult1)();

  function anmelden() {
    store.dispatch(new AppResetAction());
    const zugriff = { ist_aktiv: true, ist_protokollierung_aktivierbar: false };
    store.dispatch(new NaviBoundedContextZugriffSetzenAction('EINLASSKONTROLLE', zugriff));
    ereignisse = [];
  }

  // The mode has to be stored before the page is entered. Entering starts a new visitor.
  function betreten(neuerModus: string) {
    modus = neuerModus;
    localStorage.setItem('einlass_modus', modus);
    ereignisse = [];
    page.viewDidEnterPage();
  }

  function lesen({ qr_code }: CoronaCertValidationRequest) {
    // Stands in for the server's check. The same code again, while it has no result, counts as one
    // event with two requests under way. "2G Plus" gathers events, while in "2G" only the last
    // code matters and replaces the others.
    let ereignis = ereignisse.at(-1);
    // Read twice before it is checked, a code is still one.
    if (ereignis?.code !== qr_code || ereignis.ergebnis) {
      ereignis = { code: qr_code as Code, unterwegs: 0 };
      ereignisse = modus === '2G Plus' ? [...ereignisse, ereignis] : [ereignis];
    }
    ereignis.unterwegs++;
    const antwort = new Subject<Pruefergebnis>();
    anfragen.push({ ereignis, antwort });
    return antwort;
  }

  function antworten(wie: string, nummer: number) {
    // Any open request may be answered next: with two open, number 5 takes the one at index 1.
    // There must be at least one.
    const [{ ereignis, antwort }] = anfragen.splice(nummer % anfragen.length, 1);
    if (wie === 'verloren') {
      // An earlier answer to the same code has already set the count to 0, and it must not fall
      // below that.
      ereignis.unterwegs = Math.max(0, ereignis.unterwegs - 1);
      antwort.error({ status: 0 });
      return;
    }
    const code: Pruefergebnis = codes[ereignis.code!];
    const ergebnis = { ...code, ist_stichprobe: wie === 'stichprobe' };
    // Both 'v' and 'r' go to the vaccination's place, only 't' to the test's.
    const platz = modus !== '2G Plus' || !code.t ? undefined : code.t === 't' ? 'test' : 'impfung';
    // Something on the screen has to be seen first.
    const istBesetzt = istEntschieden(bild()) || (platz && zertifikat(platz)?.ist_stichprobe);
    // Only the first answer to a code counts, and only if nothing on the screen blocks it. This is
    // settled before `next`, because the answer changes the very state that is asked about here.
    if (ereignis.unterwegs && !istBesetzt) {
      Object.assign(ereignis, { platz, ergebnis });
    }
    ereignis.unterwegs = 0;
    antwort.next(ergebnis);
  }

  // Goes through the page's own buttons, so nothing opens when the page does not offer the menu.
  // In that case the details land in a throwaway object.
  function oeffnen(platz: Platz) {
    const { text, befehl } = page.hinweis();
    if (platz !== 'namen' && page.istZweiGPlus()) {
      page
        .zertifikate()
        .find(({ name }) => name === platz)!
        .aktionen();
    } else if (platz === 'namen' && text === 'namenVerschieden' && !page.anzeige()) {
      befehl!.ausfuehren();
    }
    const gemeint = platz === 'namen' ? ['impfung', 'test'] : [platz];
    // An answer may replace a certificate while the menu is open. `gilt` compares the objects
    // themselves, so a choice counts only for the certificates that the user saw when opening it.
    const gesehen = gemeint.map(zertifikat);
    Object.assign(menue ?? {}, { platz, gilt: () => gemeint.every((each, i) => zertifikat(each) === gesehen[i]) });
  }

  const istVerdeckt = () => naviOffen || !!mitteilung;

  async function mitteilen() {
    if (mitteilung) {
      mitteilung.remove();
      mitteilung = null;
      // Closing the message starts afresh with a new visitor, unless the navigation or a menu is
      // still open.
      ereignisse = naviOffen || menue ? ereignisse : [];
    } else {
      mitteilung = document.querySelector('ion-app')!.appendChild(document.createElement('ion-alert'));
    }
    // The page hears of it a moment later.
    await Promise.resolve();
  }

  async function waehlen(wahl: number) {
    const { befehle, schliessen, platz, gilt } = menue!;
    // For the names, 0 means one person and 1 two persons, which ends the visit. For a
    // certificate, 0 approves, 1 rejects and 2 discards. Any other number closes the menu without
    // a choice that the model counts.
    if (gilt!() && platz === 'namen' && wahl < 2) {
      ereignisse = wahl ? [] : [...ereignisse, { platz, unterwegs: 0 }];
    } else if (gilt!() && platz !== 'namen' && wahl < 3) {
      // A decision by hand changes the verdict but keeps the name and kind of the certificate.
      // Without any event there is no certificate of this visitor to keep.
      const vorher = ereignisse.length ? zertifikat(platz!) : {};
      const ergebnis = wahl === 2 ? null : { ...vorher, ist_ok: !wahl, ist_nicht_ok: !!wahl, ist_fehler: false };
      ereignisse = [...ereignisse, { platz, ergebnis, unterwegs: 0 }];
    }
    // Runs after the model has been updated, because `gilt` has to see the certificates as they
    // were before the command.
    befehle[wahl]?.ausfuehren();
    if (ereignisse.at(-1)?.ergebnis?.ist_nicht_ok && !ereignisse.at(-1)?.code) {
      expect(page.urteil(), 'a rejection by hand shows at once').toBe('abgelehnt');
    }
    menue = null;
    schliessen();
    // Lets the code that waited for the menu go on before the rules are checked.
    await Promise.resolve();
    await Promise.resolve();
  }

  /** Does the step, or what the screen waits for if it offers no such step now. Tells what may go by that. */
  async function tue([was, nummer]: [string, number]): Promise<'nichts' | 'ergebnis' | 'alles'> {
    // The branches below are ordered by what lies on top. A step that is not possible now falls
    // through to the one the screen waits for, and 'weiter' always does. 'nichts' means that a
    // shown result must stay, 'ergebnis' that it may go but a spot check may not, and 'alles' that
    // both may.
    const istFrei = !menue && !istVerdeckt() && !versteckt;
    const { text, befehl } = page.hinweis();
    if (['antwort', 'stichprobe', 'verloren'].includes(was) && anfragen.length) {
      antworten(was, nummer);
    } else if (was === 'zeit') {
      return warten(nummer % 2 ? ZEIGEN_MS : ZEIGEN_MS / 2);
    } else if (was === 'pause' || versteckt) {
      versteckt = !versteckt;
      document.dispatchEvent(new Event('visibilitychange'));
      // Hiding the page and coming back both end the visit.
      ereignisse = [];
      return 'ergebnis';
    } else if (was === 'mitteilung' || (mitteilung && !menue)) {
      await mitteilen();
      return 'ergebnis';
    } else if (menue) {
      await waehlen(nummer % 4);
      return 'alles';
    } else if (was === 'navigation' || naviOffen) {
      naviOffen = !naviOffen;
      store.dispatch(new NaviOpenAction(naviOffen));
      ereignisse = istVerdeckt() ? ereignisse : [];
      return 'ergebnis';
    } else if (was === 'einstellungen') {
      page.viewWillLeavePage();
      betreten(modus === '2G' ? '2G Plus' : '2G');
      return 'alles';
    } else if (was === 'abmelden') {
      anmelden();
      return 'alles';
    } else if (was === 'menue' && istFrei) {
      oeffnen((['namen', 'impfung', 'test'] as const)[nummer % 3]);
    } else if (was === 'scan' && scannt) {
      // A paused camera reads nothing, so the step then turns into whatever the screen waits for.
      page.didScan(Object.keys(codes)[nummer]);
    } else if (page.showStichprobe()) {
      // In "2G Plus" the certificates still count after the confirmation; in "2G" it ends the
      // visit.
      if (page.istZweiGPlus()) {
        page.result2GPlusUeberprueft();
      } else {
        page.resultUeberprueft();
        ereignisse = [];
      }
      return 'alles';
    } else if (!page.anzeige() && text !== 'namenVerschieden' && befehl) {
      befehl.ausfuehren();
    } else {
      return warten(ZEIGEN_MS);
    }
    return 'nichts';
  }

  function warten(ms: number) {
    const vorher = bild();
    vi.advanceTimersByTime(ms);
    // A verdict that has gone from the screen takes its visitor along.
    ereignisse = istEntschieden(vorher) && !istEntschieden(bild()) ? [] : ereignisse;
    // While a menu or something else covers the screen, the time must not run out, so the shown
    // result has to stay.
    return menue || istVerdeckt() ? 'nichts' : 'ergebnis';
  }

  /** Whether "2G Plus" lets the visitor in, worked out anew from all that has happened. Null: either may be said. */
  function darfHinein(): boolean | null {
    // Replays the events in order, each replacing what was in its place before.
    let [impfung, test]: (Pruefergebnis | null)[] = [null, null];
    let istEinePerson = false;
    let istBoosterNeuer = false;
    for (const { platz, code, ergebnis = null } of ereignisse) {
      // The answer about the names holds through further decisions by hand but not through a new
      // code, which may belong to somebody else.
      istEinePerson = platz === 'namen' || (istEinePerson && !code);
      if (platz === 'impfung') {
        impfung = ergebnis;
        // Stays true until a test follows, even if another vaccination takes the booster's place.
        istBoosterNeuer ||= !!code && !!ergebnis?.ist_2g_plus_ok;
      } else if (platz === 'test') {
        test = ergebnis;
        istBoosterNeuer = false;
      }
    }
    const letzterCode = ereignisse.map(({ code }) => !!code).lastIndexOf(true);
    // Without any code the empty result stands for "nothing is missing".
    const { ergebnis, unterwegs } = ereignisse[letzterCode] ?? { ergebnis: {}, unterwegs: 0 };
    // Events after the last code are decisions by hand, counted once per place. A code without a
    // result blocks the OK until one place has been decided, or two while its answer is still
    // under way.
    const entschieden = new Set(ereignisse.slice(letzterCode + 1).map(({ platz }) => platz)).size;
    if (!impfung?.ist_ok || (!ergebnis && entschieden <= (unterwegs ? 1 : 0))) {
      return false;
    } else if (impfung.ist_2g_plus_ok && (istBoosterNeuer || !test)) {
      // The model does not record whether the test's spot check was confirmed, so it leaves both
      // open.
      return test?.ist_stichprobe ? null : true;
    }
    const istPaar = !!test?.ist_ok && (istEinePerson || impfung.standard_name === test.standard_name);
    // After `testA`, `boosterA` and `impfungA` the booster has been replaced, yet it was newer
    // than the test. Vaccination and test make a pair, but the model does not insist on an OK.
    return istPaar && istBoosterNeuer ? null : istPaar;
  }

  function pruefeRegeln(vorher: ReturnType<typeof bild>, geht: Awaited<ReturnType<typeof tue>>) {
    const jetzt = bild();
    const letztes = ereignisse.at(-1);
    if (geht === 'nichts' && istEntschieden(vorher)) {
      expect(jetzt, 'what is shown stays until it has been seen').toEqual(vorher);
    }
    if (geht !== 'alles' && vorher.stichprobe) {
      expect(jetzt.stichprobe, 'a spot check waits').toBe(true);
    }
    if (modus === '2G' && !jetzt.stichprobe) {
      const { ergebnis } = letztes ?? {};
      const urteil = !ergebnis ? 'offen' : ergebnis.ist_ok ? 'ok' : ergebnis.ist_fehler ? 'fehler' : 'abgelehnt';
      // Spot checks are left out here, as they show no verdict before they are confirmed.
      expect(jetzt.urteil, "the server's word on the last code").toBe(urteil);
    } else if (modus === '2G Plus' && jetzt.urteil === 'ok' && vorher.urteil !== 'ok') {
      // Asked only when the OK appears. Null passes here and in the opposite check below, so
      // undecided cases fail neither.
      expect(darfHinein(), 'OK for who has all it needs').not.toBe(false);
    } else if (modus === '2G Plus' && jetzt.urteil === 'offen') {
      expect(darfHinein(), 'no OK for who has all it needs').not.toBe(true);
    }
    if (page.resultLaden()) {
      expect(
        anfragen.some(({ ereignis }) => ereignisse.includes(ereignis)),
        'something is being checked',
      ).toBe(true);
    }
    if (jetzt.urteil === 'offen' && letztes?.code && !letztes.ergebnis) {
      const { text, befehl } = page.hinweis();
      // The user must learn that the check is running or get a command to act on.
      expect(text === 'wirdGeprueft' || !!befehl, 'a code without a result is told').toBe(true);
    }
    const istFrei = jetzt.urteil === 'offen' && !menue && !istVerdeckt();
    expect(scannt, 'the camera reads unless something has to be seen first').toBe(istFrei);
  }

  async function laesstDenNaechstenEin() {
    for (let i = 0; menue || istVerdeckt() || versteckt || page.showStichprobe() || page.urteil() !== 'offen'; i++) {
      // A screen that never gets free would loop forever; the limit turns that into a failure.
      expect(i, 'the screen gets free').toBeLessThan(20);
      // In a menu, 3 closes it without a choice.
      await tue(['weiter', 3]);
    }
    for (const code of ['impfungB', 'testB'] as const) {
      // In "2G" the vaccination alone gives the verdict, so the test is not scanned.
      if (page.urteil() === 'offen') {
        page.didScan(code);
        // Answers the newest request and leaves older ones open, as they may hang for good.
        antworten('antwort', anfragen.length - 1);
      }
    }
    expect(bild(), 'the next visitor gets in').toMatchObject({ urteil: 'ok', wer: 'B' });
  }

  // The fixed example at the end reads `impfungA`, has it answered, reads it again and then reads
  // `testB`. With two requests open, number 1 answers `testB`, so the names differ. The user then
  // says that they are two persons while the second check of `impfungA` is still out.
  it('lets in exactly those whom the rules let in', async () => {
    const ablauf = fc.array(schritt, { maxLength: 40, size: 'max' });
    const regel = fc.asyncProperty(fc.constantFrom('2G Plus', '2G'), ablauf, async (ersterModus, schritte) => {
      // `beforeEach` runs once for all sequences, so each one has to reset these variables, the
      // document and, by `anmelden`, the shared store.
      [naviOffen, mitteilung, versteckt, scannt, menue, anfragen] = [false, null, false, false, null, []];
      document.body.innerHTML = '<ion-app></ion-app>';
      anmelden();
      page = TestBed.runInInjectionContext(() => new EinlasskontrollePage());
      betreten(ersterModus);
      try {
        for (const each of schritte) {
          const vorher = bild();
          pruefeRegeln(vorher, await tue(each));
        }
        await laesstDenNaechstenEin();
      } finally {
        // Needed after a failure too, since fast-check then runs shorter sequences on the same
        // store to find the smallest one that fails.
        page.viewWillLeavePage();
        store.dispatch(new NaviOpenAction(false));
      }
    });
    // A code is checked a second time while the names of the two certificates turn out to differ.
    const nochUnterwegs: [string, number][] = [
      ['scan', 0],
      ['antwort', 0],
      ['scan', 0],
      ['scan', 4],
      ['antwort', 1],
      ['menue', 0],
      ['weiter', 1],
    ];
    // Before a change of the rules, let many more run with changing seeds.
    await fc.assert(regel, { numRuns: 3000, seed: 1, examples: [['2G Plus', nochUnterwegs]] });
  });
});
