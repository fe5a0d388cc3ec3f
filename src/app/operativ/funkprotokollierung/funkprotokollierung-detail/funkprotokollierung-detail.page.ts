/*
 * Runs the editor of one radio log case: it opens the case named in the route, takes what is typed
 * for the case and its entries, and sends saves and commands. What is typed lives in the
 * FallEingabe of this page instance, while the store slice, which all such pages share, gets the
 * case and entry that a command is about. Whenever the open case changes, an effect resets that
 * slice. Methods that save and then move on start the save first, because moving on changes what
 * the form stands for.
 */
import {
  ChangeDetectorRef,
  Component,
  computed,
  effect,
  ElementRef,
  inject,
  InjectionToken,
  Signal,
  signal,
  untracked,
  viewChild,
} from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import type { RangeValue } from '@ionic/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonInput } from '@ionic/angular/ion-input';
import { IonRange } from '@ionic/angular/ion-range';
import { IonTextarea } from '@ionic/angular/ion-textarea';
import { Action, Store } from '@ngrx/store';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { add, alarmOutline, close, downloadOutline, ellipsisHorizontal } from 'ionicons/icons';
import * as op from '@lumra-app/clients/veranstaltungen';
import { apiPath, NotificationService } from '@lumra-app/providers';
import { aufDerSeite } from 'app/shared/auf-der-seite';
import { BefehleMenue } from 'app/shared/befehle-menue.service';
import { DocumentOpener } from 'app/shared/document-viewer/document-opener.service';
import { InzwischenComponent } from 'app/shared/formular/inzwischen.component';
import { UngesendeteComponent } from 'app/shared/formular/ungesendete.component';
import { FristComponent } from 'app/shared/frist/frist.component';
import { ladeNachLuecke } from 'app/shared/lade-nach-luecke';
import { PageHeaderComponent } from 'app/shared/page-header/page-header.component';
import { ReiterComponent } from 'app/shared/reiter/reiter.component';
import { Rueckfrage } from 'app/shared/rueckfrage.service';
import { ScrollAnchorDirective } from 'app/shared/scroll-anchor.directive';
import { replaceSpecialCharacter } from 'app/shared/wrapper/stringWrapper';
import { ListFaceComponent } from 'vrek/components/list-face/list-face.component';
import { wann } from 'vrek/wann';
import { getAktuelleVeranstaltungZuletztGewaehlt } from '../../app-state/app.state.reducer';
import { VeranstaltungAnlass } from '../../app-state/veranstaltung-anlass.service';
import { ErinnerungService } from '../funkprotokollierung-liste/erinnerung-popover/erinnerung.service';
import { FallEingabe, type Text } from './fall-eingabe';
import * as ui from './funkprotokollierung-detail.actions.ui';
import {
  type Fall,
  getAktuellerProtokollFallFehler,
  getAktuellerProtokollFallLaden,
  type Meldung,
} from './funkprotokollierung-detail.reducer';
import { UhrzeitComponent } from './uhrzeit.component';
import { zeitpunktUm } from './zeitpunkt-um';

const UEBERGABE_ANZEIGE = 2000;

/** The cases that incident management has from here, also once the user has left their screen. */
const UEBERGEBENE = new InjectionToken('Cases handed over', { factory: () => new Set<string>() });

/**
 * The key events bubble up to the host, so both shortcuts work from whichever field inside the
 * page has the focus.
 */
@Component({
  selector: 'page-funkprotokollierung-detail',
  templateUrl: './funkprotokollierung-detail.page.html',
  styleUrl: './funkprotokollierung-detail.page.scss',
  imports: [
    FristComponent,
    InzwischenComponent,
    IonButton,
    IonContent,
    IonFooter,
    IonIcon,
    IonInput,
    IonRange,
    IonTextarea,
    ListFaceComponent,
    PageHeaderComponent,
    ReiterComponent,
    ScrollAnchorDirective,
    TranslatePipe,
    UhrzeitComponent,
    UngesendeteComponent,
  ],
  host: {
    '(ionViewDidEnter)': 'viewDidEnterPage()',
    '(keydown.control.enter)': 'protokollFallUndEintragSpeichernUndNeueMeldung()',
    '(keydown.meta.enter)': 'protokollFallUndEintragSpeichernUndNeueMeldung()',
  },
})
export class FunkprotokollierungDetailPage {
  private readonly store = inject(Store);
  private readonly changes = inject(ChangeDetectorRef);
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly menue = inject(BefehleMenue);
  private readonly documents = inject(DocumentOpener);
  private readonly erinnerungen = inject(ErinnerungService);
  private readonly notifications = inject(NotificationService);
  private readonly rueckfrage = inject(Rueckfrage);
  private readonly translate = inject(TranslateService);

  /**
   * The three fields are undefined until the template has rendered them, so the uses below go
   * through ?. and then do nothing.
   */
  protected readonly eintragText = viewChild<IonTextarea>('eintragText');
  protected readonly melder = viewChild<IonInput>('melder');
  protected readonly fallTitel = viewChild<IonTextarea>('fallTitel');

  /**
   * 'klassifizierung' is the tab that zeigen() goes back to before it moves the focus into a
   * field.
   */
  readonly reiter = signal<'klassifizierung' | 'verlauf'>('klassifizierung');
  /** Also when it has left the list of current ones: what is being worked on still belongs to it. */
  readonly veranstaltung = this.store.selectSignal(getAktuelleVeranstaltungZuletztGewaehlt);
  readonly laden = this.store.selectSignal(getAktuellerProtokollFallLaden);
  readonly ladefehler = this.store.selectSignal(getAktuellerProtokollFallFehler);
  readonly icons = { add, alarmOutline, close, ellipsisHorizontal };
  readonly wann = wann;
  /**
   * A reporter 'Nord' with the text 'Rauch' gives 'Nord: Rauch'. The time steps in only for a text
   * that is null or undefined: an empty text stays empty, is filtered out, and leaves 'Nord'.
   */
  readonly meldungText = ({ melder, text, melde_zeitpunkt_utc }: Partial<Text>) =>
    [melder, text ?? wann(melde_zeitpunkt_utc)].filter(Boolean).join(': ');

  /**
   * Gets the event id as a signal and not as a value, since it may be undefined at first or change
   * while the page exists. The fields below take their signals from this object, so it has to be
   * initialised before them.
   */
  readonly eingabe = new FallEingabe(computed(() => this.veranstaltung()?.veranstaltung_id));
  readonly fall = this.eingabe.fall;
  readonly meldungen = this.eingabe.alleMeldungen;

  readonly gesperrt = this.eingabe.befehle.laeuft;
  /**
   * The token's factory runs once for the whole app, so every instance of this page works on the
   * same set. Ids are added after a successful hand-over and stay until the app is loaded again.
   */
  private readonly uebergebene = inject(UEBERGEBENE);
  readonly kannSpeichern = this.eingabe.kannSpeichern;

  constructor() {
    // The router can keep this instance and change only the parameter, so the id is followed and
    // not read once.
    inject(ActivatedRoute)
      .params.pipe(takeUntilDestroyed())
      .subscribe(({ fall_id }) => {
        // A route segment is text, so a case without an id arrives as the string 'null'. It is
        // opened with an empty id.
        this.eingabe.oeffnen(fall_id === 'null' ? '' : fall_id);
        // Has to come after oeffnen, so that the question about corrections is answered for the
        // case just opened.
        this.reiter.set(this.eingabe.mitKorrektur().length ? 'verlauf' : 'klassifizierung');
      });

    const istAufDerSeite = aufDerSeite();
    // Follows the open id, whether the case is new, and whether the page is in front. For a new
    // case the store gets '', upon which the reducer builds an empty one; for a known id it keeps
    // what it shows until the answer comes.
    effect(() => {
      const fallId = this.eingabe.fallId();
      const geladener = this.eingabe.istNeu() ? '' : fallId;
      // All pages share a slice: whoever comes back to this one may find another case there, or an old state of this one.
      if (istAufDerSeite()) {
        // A dispatch runs reducers and subscribers at once. Without untracked, signals read on
        // that way would become dependencies of this effect and could start it again.
        untracked(() => this.store.dispatch(new ui.PageStateResetAction(geladener)));
      }
    });
    // Only what the server has can have changed.
    const laden = () => !['neu', 'geloescht'].includes(this.eingabe.lage()) && this.neuLaden();
    // Both triggers share this function, so a case that is 'neu' or 'geloescht' is reloaded by
    // neither of them.
    ladeNachLuecke(laden);
    inject(VeranstaltungAnlass)
      .geaendert(op.VeranstaltungenEntityTypes.FUNKPROTOKOLL_ENTITY)
      .pipe(takeUntilDestroyed())
      .subscribe(laden);
  }

  /**
   * Runs when the page transition is over. A new case starts at its title, a known one at the
   * reporter of the next entry.
   */
  viewDidEnterPage(): void {
    // Whoever types already goes on where they are.
    if (!this.element.querySelector(':is(input, textarea):focus')) {
      void (this.eingabe.istNeu() ? this.fallTitel() : this.melder())?.setFocus();
    }
  }

  /**
   * The reducer takes an answer only while its id is still the one last given with
   * PageStateResetAction, so switching cases during a reload does not bring the earlier case back.
   */
  neuLaden(): void {
    this.store.dispatch(new ui.FallNeuLadenAction(this.eingabe.fallId()));
  }

  /** The new time goes to the server with the next save. */
  erinnernRangeChange(value: RangeValue): void {
    // The cast holds for a range with a single knob. With two knobs Ionic would give an object
    // with lower and upper.
    this.eingabe.kopfSetzen({ erinnerung_in_minuten: value as number });
  }

  uhrzeitSetzen(uhrzeit: string): void {
    // The field gives only hours and minutes, so zeitpunktUm needs a moment to start from: the
    // time the corrected entry has so far, or now when there is none.
    const vorher = this.eingabe.korrigierte()?.melde_zeitpunkt_utc ?? new Date().toISOString();
    this.eingabe.meldungSetzen({ melde_zeitpunkt_utc: zeitpunktUm(uhrzeit, vorher) });
  }

  /** The entry just saved stays open for more, unless the user has begun something else meanwhile. */
  async protokollFallUndEintragSpeichern(): Promise<void> {
    const gespeicherte = await this.speichern();
    // Read after the wait, because the signals then tell what is open and typed now. If nothing
    // was saved, the left side below is undefined, equals no id, and the form stays as it is.
    const { fallId, kannSpeichern, korrigierte } = this.eingabe;
    if (gespeicherte?.fall_id === fallId() && !kannSpeichern() && !korrigierte()) {
      this.eingabe.korrigieren(gespeicherte);
    }
  }

  /** The fields are free at once: the next call does not wait for a slow network. */
  protokollFallUndEintragSpeichernUndNeueMeldung(): void {
    // The key shortcuts call this method directly, whatever state the buttons are in, so the check
    // has to be made here.
    if (this.kannSpeichern()) {
      // Started before korrigierte is cleared, so that the save still sees which entry the text
      // belongs to.
      void this.speichern();
      this.eingabe.korrigierte.set(null);
      void this.zeigen(this.eintragText);
    }
  }

  protokollFallUndEintragSpeichernUndNeuerFall(): void {
    // Has to start before oeffnen() switches to an empty case, since the save takes what is in the
    // form at that moment.
    void this.speichern();
    this.protokollFallAbbrechenUndNeu();
  }

  /** What is here of the last case waits in the list. */
  protokollFallAbbrechenUndNeu(): void {
    this.eingabe.oeffnen();
    void this.zeigen(this.fallTitel);
  }

  async protokollEintragAbbrechenUndNeu(): Promise<void> {
    // If the user declines, the correction stays open and the fields keep their text.
    if (await this.rueckfrage.verwerfen(this.eingabe.korrektur)) {
      this.eingabe.korrigierte.set(null);
      void this.zeigen(this.eintragText);
    }
  }

  /** A new entry waits in its form meanwhile, and so does the correction of another one. */
  protokollEintragAuswaehlen(eintrag: Meldung): void {
    this.eingabe.korrigieren(eintrag);
    void this.zeigen(this.eintragText);
  }

  /** The fields are free at once: what is typed next is another entry. */
  async protokollEintragEntfernen(): Promise<void> {
    // Needs an entry that is open for correction. It is kept in a constant because korrigierte is
    // cleared before the command has finished.
    const eintrag = this.eingabe.korrigierte()!;
    // MeldungEntfernenAction carries no entry itself, so the one to remove has to be in the store
    // before the command is given.
    this.store.dispatch(new ui.MeldungAusgewaehltAction(eintrag));
    const entfernt = this.befehlGeben(new ui.MeldungEntfernenAction());
    this.eingabe.korrigierte.set(null);
    if (await entfernt) {
      // Only a successful removal drops what was typed for this entry; after a failed one the
      // correction is still there.
      this.eingabe.verwerfen(eintrag);
    }
  }

  async protokollFallEntfernen(): Promise<void> {
    // Kept from before the wait: by the time the command succeeds, fall() may already give another
    // case.
    const fall = this.fall()!;
    // The server does not know a new case, so no command is sent for it and only the input is
    // dropped.
    if (this.eingabe.istNeu() || (await this.befehlGeben(new ui.ProtokollFallEntfernenAction()))) {
      this.eingabe.verwerfen(fall);
    }
  }

  async protokollFallAbschliessen(): Promise<void> {
    // The outcome is not needed: unlike after a removal, no input has to be dropped here.
    await this.befehlGeben(new ui.ProtokollFallAbschliessenAction());
  }

  async protokollFallReaktivieren(): Promise<void> {
    await this.befehlGeben(new ui.ProtokollFallReaktivierenAction());
  }

  /** Each hand-over makes an incident of its own, unless the last one may not have arrived. */
  async incidentErstellen(): Promise<void> {
    const fallId = this.eingabe.fallId();
    // At the first hand-over the id is not in the set and nothing is asked. After a successful one
    // it is, and the user has to confirm another incident. While the last attempt is still open,
    // sending again repeats that one, so there is no question either.
    const istWeitere = this.uebergebene.has(fallId) && !this.eingabe.uebergabe.istOffen();
    const text = (teil: string) => this.translate.instant(`funkprotokollierungDetail.nochmalUebergeben${teil}`);
    if (istWeitere && !(await this.rueckfrage.bestaetigt(text('Titel'), text('Frage')))) {
      return;
    }
    // Started first, so that what is typed is on its way before the hand-over is sent.
    void this.speichern();
    if (await this.eingabe.uebergabe.senden()) {
      // Noted only after success; a failed hand-over does not make the next one count as a further
      // incident.
      this.uebergebene.add(fallId);
      await this.notifications.showInfo(
        'Der Incident wurde ans Incident-Management weiter gegeben.',
        UEBERGABE_ANZEIGE,
      );
    }
  }

  async erinnerungVerlaengern(event: Event, { fall_id, titel }: Fall): Promise<void> {
    // Needs a case that has an id and a chosen event; both are asserted and not checked.
    await this.erinnerungen.verlaengern(event, { fall_id: fall_id!, titel }, this.veranstaltung()!.veranstaltung_id);
  }

  moreActionsDetail(fall: Fall): Promise<void> {
    // The menu entry holds on to the case it was opened for, so that one is exported even if
    // another case is opened before the choice.
    return this.menue.oeffnen(
      [{ text: 'Export als PDF', icon: downloadOutline, ausfuehren: () => this.downloadPdfDetail(fall) }],
      'Funkprotokoll-Fall-Aktionen',
      'action-sheets-basic-page',
    );
  }

  private downloadPdfDetail({ fall_id, titel }: Fall): Promise<void> {
    // The title is free text, so the file name made from it goes through replaceSpecialCharacter
    // first.
    const veranstaltung_id = this.veranstaltung()?.veranstaltung_id;
    return this.documents.open(
      apiPath`/api/query/veranstaltungen/funkprotokoll/${veranstaltung_id}/pdf?fall_id=${fall_id}`,
      replaceSpecialCharacter(`${titel}_funkprotokoll.pdf`),
      `Funkprotokoll-Export für  ${titel} wird geladen`,
      { spinner: 'dots' },
    );
  }

  /** Others lose it as well. */
  protected async nachFrage(frage: string, name: string, entfernen: () => unknown): Promise<void> {
    // frage is the last part of a translation key, so 'xy' asks with the text of
    // 'funkprotokollierungDetail.xy'. The removal runs only after a yes, and its result is not
    // awaited.
    if (await this.rueckfrage.bestaetigtText(`funkprotokollierungDetail.${frage}`, name)) {
      entfernen();
    }
  }

  /**
   * Not async on purpose of the order: both renderings and the start of the save happen in the
   * same turn as the key press or click, and only the callers wait for the answer.
   */
  private speichern(): Promise<Meldung | null> {
    this.changes.detectChanges(); // a field that does not know what was typed would not be emptied, …
    const gespeichert = this.eingabe.speichern();
    this.changes.detectChanges(); // … and it has to be before the next letter comes
    return gespeichert;
  }

  /**
   * The commands have no payload and work on the case in the store, so the one on screen is put
   * there first. Needs an open case. Resolves to true when the command succeeded, which the
   * removals rely on before they drop any input.
   */
  private befehlGeben(befehl: Action): Promise<boolean> {
    this.store.dispatch(new ui.ProtokollFallEingabeAction(this.fall()!));
    return this.eingabe.befehle.geben(befehl);
  }

  /** The next letters are typed there. */
  private async zeigen(feld: Signal<IonTextarea | undefined>): Promise<void> {
    // The field may not be rendered while the other tab is open. So the tab is switched and
    // rendered first, and feld, passed as a signal, is read only afterwards.
    this.reiter.set('klassifizierung');
    this.changes.detectChanges();
    const eingabe = await feld()?.getInputElement();
    if (eingabe) {
      eingabe.readOnly = false; // the kit gets to it a frame later, and the first letters would be lost
      eingabe.focus();
    }
  }
}
