/*
 * Runs the screen at the gate: it passes codes from the scanner to the store and shows what the
 * store makes of them. Entering starts one subscription, `besuch`, which pauses and resumes the
 * scanner, times the results and clears the visitor after an interruption; leaving ends it.
 * Signals from the store give the verdict, the two certificates and the hint for the next step.
 * Decisions by hand go through action sheets, which hold everything still while they are open.
 */
import { Component, computed, inject, Signal, signal } from '@angular/core';
import { RouterLink } from '@angular/router';
import { Capacitor } from '@capacitor/core';
import { ScreenOrientation } from '@capacitor/screen-orientation';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonIcon } from '@ionic/angular/ion-icon';
import { Action, Store } from '@ngrx/store';
import { TranslatePipe } from '@ngx-translate/core';
import {
  alertCircle,
  checkmark,
  checkmarkCircle,
  closeCircle,
  ellipseOutline,
  flash,
  idCard,
  settingsOutline,
} from 'ionicons/icons';
import {
  BehaviorSubject,
  combineLatest,
  distinctUntilChanged,
  EMPTY,
  filter,
  fromEvent,
  map,
  merge,
  Observable,
  Subscription,
  switchMap,
  tap,
  timer,
} from 'rxjs';
import { EnvironmentOptions } from '@lumra-app/env';
import { openDialogs$, ScannerDelegate, ScannerServiceProvider } from '@lumra-app/providers';
import { getNaviOpen, getZugriffEinlasskontrolle } from 'app/navi/navi.reducer';
import { Befehl, BefehleMenue } from 'app/shared/befehle-menue.service';
import { PageHeaderComponent } from 'app/shared/page-header/page-header.component';
import * as ui from './einlasskontrolle.actions.ui';
import { ladeEinstellungen } from './einlasskontrolle.einstellungen';
import { EinlasskontrolleModi, Pruefergebnis, Urteil, urteilUeber } from './einlasskontrolle.besucher';
import {
  getAnzeige,
  getCheckName,
  getQrCode,
  getResult1,
  getResult2,
  getResultFehler,
  getResultLaden,
  getShowScanResult,
  getShowStichprobe,
  getWirdGeprueft,
} from './einlasskontrolle.reducer';

/** Nobody should have to tell a verdict by its colour alone. */
const urteile: Record<Urteil, { farbe: string; icon: string }> = {
  ok: { farbe: 'ok', icon: checkmarkCircle },
  abgelehnt: { farbe: 'nok', icon: closeCircle },
  fehler: { farbe: 'arbeit', icon: alertCircle },
  stichprobe: { farbe: 'frei', icon: idCard },
  offen: { farbe: 'offen', icon: ellipseOutline },
};

/**
 * Ionic can keep a page alive while another one covers it, so the work is bound to its enter and
 * leave events and not to creation and destruction.
 */
@Component({
  selector: 'app-einlasskontrolle',
  templateUrl: './einlasskontrolle.page.html',
  styleUrl: './einlasskontrolle.page.scss',
  imports: [IonButton, IonContent, IonFooter, IonIcon, PageHeaderComponent, RouterLink, TranslatePipe],
  host: { '(ionViewDidEnter)': 'viewDidEnterPage()', '(ionViewWillLeave)': 'viewWillLeavePage()' },
})
export class EinlasskontrollePage implements ScannerDelegate {
  private readonly store = inject(Store);
  private readonly scanner = inject(ScannerServiceProvider);
  private readonly befehleMenue = inject(BefehleMenue);
  private readonly isNative = Capacitor.isNativePlatform();
  /**
   * True while one of this page's own sheets is open. `verdeckt$` leaves sheets out, so that an
   * open decision pauses the scanner without counting as an interruption that clears the visitor.
   */
  private readonly menueOffen$ = new BehaviorSubject(false);
  /** Something that has nothing to do with the visitor lies above the screen. The only sheets here are this one's own. */
  private readonly verdeckt$ = combineLatest([
    this.store.select(getNaviOpen),
    openDialogs$.pipe(map((dialogs) => dialogs.some((dialog) => !dialog.matches('ion-action-sheet')))),
  ]).pipe(
    map((was) => was.includes(true)),
    distinctUntilChanged(),
  );
  private readonly zugriff = this.store.selectSignal(getZugriffEinlasskontrolle);
  private readonly wirdGeprueft = this.store.selectSignal(getWirdGeprueft);
  private readonly qrCode = this.store.selectSignal(getQrCode);
  private readonly resultFehler = this.store.selectSignal(getResultFehler);
  private readonly result1 = this.store.selectSignal(getResult1);
  private readonly result2 = this.store.selectSignal(getResult2);
  /**
   * A computed signal returns the same object until one of its sources changes. A sheet about both
   * certificates can therefore tell by identity whether either was replaced.
   */
  private readonly paar = computed(() => ({ result1: this.result1(), result2: this.result2() }));
  private readonly checkName = this.store.selectSignal(getCheckName);
  /**
   * Runs on when the page is left and entered again, for as long as this instance lives.
   */
  private scanIterator = 0;
  /**
   * Starts as an empty subscription, so leaving can always unsubscribe.
   */
  private besuch = new Subscription();

  readonly debug = inject(EnvironmentOptions).debug;
  readonly einstellungen = signal(ladeEinstellungen());
  readonly istPausiert = signal(false);
  readonly resultLaden = this.store.selectSignal(getResultLaden);
  readonly showStichprobe = this.store.selectSignal(getShowStichprobe);
  readonly anzeige = this.store.selectSignal(getAnzeige);
  readonly urteil = computed(() => urteilUeber(this.anzeige()));
  readonly urteile = urteile;
  readonly settingsOutline = settingsOutline;
  readonly istZweiGPlus = computed(() => this.einstellungen().modus === EinlasskontrolleModi.ZWEI_G_PLUS);
  /** The two certificates that a visitor shows in "2G Plus". */
  readonly zertifikate = computed(() => [
    { name: 'impfung', urteil: urteilUeber(this.result1()), aktionen: () => this.presentActionSheetAktionenResult1() },
    { name: 'test', urteil: urteilUeber(this.result2()), aktionen: () => this.presentActionSheetAktionenResult2() },
  ]);
  /** What the texts speak of. */
  readonly werte = computed(() => {
    // With `||` an empty name also falls through to the next choice; without a result it ends at
    // "?".
    const halter = (result: Pruefergebnis | null) => result?.display_vorname_nachname || result?.standard_name || '?';
    return { modus: this.einstellungen().modus, impfung: halter(this.result1()), test: halter(this.result2()) };
  });
  /** What comes next, and the command that helps if scanning on does not. */
  readonly hinweis = computed((): { text: string; befehl?: Befehl } => {
    // The order is a ranking: without a camera or access no scan can help, so these come first. A
    // running check hides an earlier failure, and what is missing is named only when nothing else
    // is in the way.
    const kamera = this.scanner.state();
    const fehler = this.resultFehler();
    if (kamera === 'off' || kamera === 'starting') {
      return { text: 'starting' };
    } else if (kamera !== 'running') {
      return { text: kamera, befehl: { text: 'erneutVersuchen', ausfuehren: () => this.scannerStart() } };
    } else if (!this.zugriff()) {
      return { text: 'ohneZugriff' };
    } else if (this.wirdGeprueft()) {
      return { text: 'wirdGeprueft' };
    } else if (fehler) {
      // Sending the same code again keeps its scan number while it has no result, so in "2G" and
      // "3G" too the retry does not begin another visitor.
      return { text: fehler, befehl: { text: 'erneutPruefen', ausfuehren: () => this.didScan(this.qrCode()) } };
    } else if (this.checkName()) {
      return {
        text: 'namenVerschieden',
        befehl: { text: 'klaeren', ausfuehren: () => this.presentActionSheetAufloesen() },
      };
    }
    // The two negations compare presence only: both there or both absent gives "bereit". With just
    // `result1` the test is missing, with just `result2` the vaccination.
    return { text: !this.result1() === !this.result2() ? 'bereit' : this.result1() ? 'testFehlt' : 'impfungFehlt' };
  });

  viewDidEnterPage(): void {
    this.einstellungen.set(ladeEinstellungen());
    if (this.isNative) {
      ScreenOrientation.lock({ orientation: 'portrait' }).catch(() => undefined); // some tablets always turn
    }
    // Whoever stood there before the menu, a message or a break is no longer the one who stands there after it, unless the
    // user was about to decide on them: the sheet for that is still open.
    this.besuch = merge(
      this.zeigenUndScannen(),
      this.verdeckt$.pipe(
        filter((verdeckt) => !verdeckt && !this.menueOffen$.value),
        // Whoever is to show an identity card is still the same, and needs no second check.
        tap(() => this.showStichprobe() || this.scanner.forget()),
      ),
      fromEvent(document, 'visibilitychange').pipe(
        tap(() => (document.hidden ? this.scanner.stop() : this.scannerStart())),
      ),
    ).subscribe(() => this.store.dispatch(new ui.ClearResultWindowAction()));
    // Comes after the subscription, so that pausing, timing and clearing are in place before the
    // first code arrives.
    this.scannerStart();
  }

  viewWillLeavePage(): void {
    // Has to come first: clearing the results changes what `zeigenUndScannen` listens to, and
    // while subscribed it could resume the scanner on a page that is being left. It also drops a
    // timer still running.
    this.besuch.unsubscribe();
    this.doClearUi();
    this.scanner.stop();
    if (this.isNative) {
      void ScreenOrientation.unlock();
    }
  }

  /**
   * Called by the scanner as its delegate, and by the page for demo scans and retries. The
   * settings are taken at the moment of the scan, and the first scan is sent with number 0.
   */
  didScan(code: string, demoModus = false): void {
    const { modus, stichProbeImmer, protokollierungAktiv } = this.einstellungen();
    this.store.dispatch(
      new ui.QrScanUiAction(code, modus, demoModus, stichProbeImmer, this.scanIterator++, protokollierungAktiv),
    );
  }

  /**
   * The code must not be empty, or `scans$` would drop it. As a demo, the same text counts as a
   * new scan each time.
   */
  demoScan(): void {
    this.didScan('abc', true);
  }

  /** The user has compared the certificate with the person. */
  resultUeberprueft(): void {
    this.store.dispatch(new ui.QrScanClearResultUiAction());
  }

  result2GPlusUeberprueft(): void {
    this.store.dispatch(new ui.SetzeResult2GPlusStichprobeGeprueftAction());
  }

  /**
   * Passes the signal itself and not its value, because the sheet reads it twice: on opening and
   * when a button is pressed.
   */
  presentActionSheetAktionenResult1(): Promise<void> {
    return this.presentActionSheetAktionen(
      this.result1,
      new ui.Result1ManuellOkAction(),
      new ui.Result1ManuellNichtOkAction(),
      new ui.Result1PruefergebnisVerwerfenAction(),
    );
  }

  presentActionSheetAktionenResult2(): Promise<void> {
    return this.presentActionSheetAktionen(
      this.result2,
      new ui.Result2ManuellOkAction(),
      new ui.Result2ManuellNichtOkAction(),
      new ui.Result2PruefergebnisVerwerfenAction(),
    );
  }

  presentActionSheetAufloesen(): Promise<void> {
    return this.presentActionSheet(this.paar, 'Personaldaten Überpüfung', [
      ['Gleiche Person identifiziert', checkmark, new ui.SetzeGleichePersonOkAction(1)],
      ['Keine Übereinstimmung', flash, new ui.SetzeGleichePersonOkAction(-1)],
    ]);
  }

  /**
   * The spec picks a command by its position, so the order of the buttons counts.
   */
  private presentActionSheetAktionen(gesehen: Signal<unknown>, ok: Action, nichtOk: Action, verwerfen: Action) {
    return this.presentActionSheet(gesehen, 'Ergebnis der Überpüfung?', [
      ['Manuelle Sichtkontrolle - OK', checkmark, ok],
      ['Manuelle Sichtkontrolle - NICHT OK', flash, nichtOk],
      ['Prüfergebnis verwerfen', flash, verwerfen],
    ]);
  }

  /** A decision is about what the user saw when the sheet opened: nothing moves on meanwhile, and if it does, it is void. */
  private async presentActionSheet(
    gesehen: Signal<unknown>,
    header: string,
    buttons: [text: string, icon: string, action: Action][],
  ) {
    // Results are compared by identity. If another answer replaces `result1` while the sheet is
    // open, even one with equal contents, the button dispatches nothing.
    const vorher = gesehen();
    // Set before the sheet opens, so the scanner pauses and a running display timer is dropped at
    // once.
    this.menueOffen$.next(true);
    await this.befehleMenue.oeffnen(
      buttons.map(([text, icon, action]) => ({
        text,
        icon,
        ausfuehren: () => gesehen() === vorher && this.store.dispatch(action),
      })),
      header,
    );
    // This runs `zeigenUndScannen` again: a result that is still up gets its full time from now,
    // not the rest of it.
    this.menueOffen$.next(false);
  }

  /** Holds the scanner while something has to be seen first, and tells when a result has been shown for long enough. */
  private zeigenUndScannen(): Observable<unknown> {
    // Any change among the three sources cancels the running timer and decides afresh. With 1000
    // ms set, a sheet opened after 600 ms stops the timer, and closing it without a decision
    // starts another full 1000 ms.
    return combineLatest([this.store.select(getShowScanResult), this.verdeckt$, this.menueOffen$]).pipe(
      switchMap(([{ showScanresult, istStichprobe }, verdeckt, menueOffen]) => {
        this.istPausiert.set(showScanresult || istStichprobe || verdeckt || menueOffen);
        if (this.istPausiert()) {
          this.scanner.pause();
        } else {
          this.scanner.resume();
        }
        // A spot check gets no timer and so waits for the user. `EMPTY` ends only this inner
        // stream; the next change is still heard. What the timer emits makes `viewDidEnterPage`
        // dispatch the clearing action.
        return showScanresult && !istStichprobe && !verdeckt && !menueOffen
          ? timer(this.einstellungen().showResultTime)
          : EMPTY;
      }),
    );
  }

  /**
   * The delegate is set before the start, so that the first code already has a receiver. The retry
   * command and the return from the background come through here as well.
   */
  private scannerStart(): void {
    this.scanner.delegate = this;
    this.scanner.start();
  }

  private doClearUi(): void {
    this.store.dispatch(new ui.QrScanClearResultUiAction());
    this.store.dispatch(new ui.QrScanClearResult1UiAction());
    this.store.dispatch(new ui.QrScanClearResult2UiAction());
  }
}
