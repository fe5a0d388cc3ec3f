import { DatePipe } from '@angular/common';
import {
  Component,
  computed,
  DestroyRef,
  effect,
  ElementRef,
  inject,
  Signal,
  signal,
  untracked,
  viewChild,
} from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import type { RangeValue } from '@ionic/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonInput } from '@ionic/angular/ion-input';
import { IonRange } from '@ionic/angular/ion-range';
import { IonTextarea } from '@ionic/angular/ion-textarea';
import { Action, Store } from '@ngrx/store';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { add, alarmOutline, checkmark, downloadOutline, ellipsisHorizontal, trashOutline } from 'ionicons/icons';
import { map, of, switchMap, timer } from 'rxjs';
import { apiPath } from '@lumra-app/providers';
import { BefehleMenue } from 'app/shared/befehle-menue.service';
import { DocumentOpener } from 'app/shared/document-viewer/document-opener.service';
import { leseEntwurf, merkeEntwurf } from 'app/shared/formular/entwurf';
import { PageHeaderComponent } from 'app/shared/page-header/page-header.component';
import { Rueckfrage } from 'app/shared/rueckfrage.service';
import { replaceSpecialCharacter } from 'app/shared/wrapper/stringWrapper';
import { ListFaceComponent } from 'vrek/components/list-face/list-face.component';
import { wann } from 'vrek/wann';
import { getAktuelleVeranstaltung } from '../../app-state/app.state.reducer';
import { FristComponent } from 'app/shared/frist/frist.component';
import { ErinnerungService } from '../funkprotokollierung-liste/erinnerung-popover/erinnerung.service';
import * as ui from './funkprotokollierung-detail.actions.ui';
import {
  type Fall,
  getAktuelleMeldung,
  getAktuellerProtokollFall,
  getAktuellerProtokollFallFehler,
  getAktuellerProtokollFallLaden,
  getAktuellerProtokollFallMeldungen,
  getFallGeaendert,
  getMeldungGeaendert,
  getUngespeichert,
  getWirdGespeichert,
  istLeer,
  type Meldung,
} from './funkprotokollierung-detail.reducer';

/** The name of its draft. */
const NAECHSTER_TEXT = 'funkprotokoll::naechster';

/** A save that takes longer than this lets the user write on elsewhere. */
const GEDULD = 200;

type Ende = 'abgeschlossen' | 'geoeffnet' | 'geloescht';

@Component({
  selector: 'page-funkprotokollierung-detail',
  templateUrl: './funkprotokollierung-detail.page.html',
  styleUrl: './funkprotokollierung-detail.page.scss',
  imports: [
    DatePipe,
    FristComponent,
    IonButton,
    IonContent,
    IonIcon,
    IonInput,
    IonRange,
    IonTextarea,
    ListFaceComponent,
    PageHeaderComponent,
    TranslatePipe,
  ],
  host: {
    '(ionViewDidEnter)': 'viewDidEnterPage()',
    '(keydown.control.enter)': 'protokollFallUndEintragSpeichernUndNeueMeldung()',
    '(keydown.meta.enter)': 'protokollFallUndEintragSpeichernUndNeueMeldung()',
  },
})
export class FunkprotokollierungDetailPage {
  private readonly store = inject(Store);
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly menue = inject(BefehleMenue);
  private readonly documents = inject(DocumentOpener);
  private readonly erinnerungen = inject(ErinnerungService);
  private readonly rueckfrage = inject(Rueckfrage);
  private readonly translate = inject(TranslateService);

  protected readonly eintragText = viewChild<IonTextarea>('eintragText');
  protected readonly melder = viewChild<IonInput>('melder');
  protected readonly fallTitel = viewChild<IonTextarea>('fallTitel');

  /** The case that the screen was opened with, empty for a new one. */
  readonly fallId = signal('');
  readonly reiter = signal<'klassifizierung' | 'verlauf'>('klassifizierung');
  readonly veranstaltung = this.store.selectSignal(getAktuelleVeranstaltung);
  readonly laden = this.store.selectSignal(getAktuellerProtokollFallLaden);
  readonly fehler = this.store.selectSignal(getAktuellerProtokollFallFehler);
  readonly meldung = this.store.selectSignal(getAktuelleMeldung);
  readonly meldungen = this.store.selectSignal(getAktuellerProtokollFallMeldungen);
  readonly gesperrt = this.store.selectSignal(getWirdGespeichert);
  readonly wann = wann;
  readonly icons = { add, alarmOutline, checkmark, ellipsisHorizontal, trashOutline };

  private readonly protokollFall = this.store.selectSignal(getAktuellerProtokollFall);
  private readonly fallGeaendert = this.store.selectSignal(getFallGeaendert);
  private readonly meldungGeaendert = this.store.selectSignal(getMeldungGeaendert);
  private readonly ungespeichert = this.store.selectSignal(getUngespeichert);
  readonly kannSpeichern = computed(
    () => !!this.veranstaltung() && !!this.fall() && this.ungespeichert() && !this.gesperrt(),
  );

  readonly leer = computed(() => {
    const meldung = this.meldung();
    return !meldung || istLeer(meldung);
  });

  /** The case, once it is the one that the screen was opened with: until then there is still the last one. */
  readonly fall = computed(() => {
    const fall = this.protokollFall();
    return !this.fallId() || this.fallId() === fall?.fall_id ? fall : null;
  });
  /** What becomes of the case when it leaves the screen. */
  readonly erledigt = signal<Ende | null>(null);

  /** The next call does not wait for a slow network: it is written down here and goes into the next entry. */
  readonly naechsterText = signal(leseEntwurf<string>(NAECHSTER_TEXT)?.eingabe ?? '');
  private readonly naechste = viewChild<string, ElementRef<HTMLIonTextareaElement>>('naechste', { read: ElementRef });
  readonly dauertLange = toSignal(
    this.store
      .select(getWirdGespeichert)
      .pipe(switchMap((gesperrt) => (gesperrt ? timer(GEDULD).pipe(map(() => true)) : of(false)))),
  );

  private fokus?: ReturnType<typeof setTimeout>;

  constructor() {
    inject(ActivatedRoute)
      .params.pipe(takeUntilDestroyed())
      .subscribe(({ fall_id }) => {
        this.fallId.set(!fall_id || fall_id === 'null' ? '' : fall_id);
        this.store.dispatch(new ui.PageStateResetAction(this.fallId()));
      });

    effect(() => {
      const meldung = this.meldung();
      const text = this.naechsterText();
      if (text && meldung && istLeer(meldung) && !this.gesperrt()) {
        this.protokollEintragEingabe({ text });
        this.naechsterTextSetzen('');
      }
    });

    effect(() => {
      const naechste = untracked(this.naechste)?.nativeElement;
      if (!this.dauertLange() && !this.naechsterText() && naechste?.contains(document.activeElement)) {
        void this.eintragText()?.setFocus(); // the field for the next call is about to go
      }
    });

    inject(DestroyRef).onDestroy(() => clearTimeout(this.fokus));
  }

  viewDidEnterPage(): void {
    if (!this.fallId() && !this.gewaehltesFeld()) {
      void this.fallTitel()?.setFocus();
    }
  }

  neuLaden(): void {
    this.store.dispatch(new ui.FallNeuLadenAction(this.fallId()));
  }

  protokollFallEingabe(aenderung: Partial<Fall>): void {
    this.store.dispatch(new ui.ProtokollFallEingabeAction({ ...this.fall()!, ...aenderung }));
  }

  /** The new time goes to the server with the next save. */
  erinnernRangeChange(value: RangeValue): void {
    this.protokollFallEingabe({ erinnerung_in_minuten: value as number });
  }

  /** An entry is as old as its first letter, unless the user says otherwise. */
  protokollEintragEingabe(aenderung: Partial<Meldung>): void {
    const meldung = this.meldung()!;
    const beginn = istLeer(meldung) && !meldung.eintrag_id ? { melde_zeitpunkt_utc: new Date().toISOString() } : {};
    this.store.dispatch(new ui.MeldungEingabeAction({ ...meldung, ...beginn, ...aenderung }));
  }

  naechsterTextSetzen(text: string): void {
    this.naechsterText.set(text);
    merkeEntwurf(NAECHSTER_TEXT, { eingabe: text, stand: '' });
  }

  protokollFallUndEintragSpeichern(neu = false): void {
    if (this.leer()) {
      this.store.dispatch(new ui.ProtokollFallSpeichernAction(neu));
    } else if (this.meldung()?.eintrag_id && !this.fallGeaendert()) {
      // Who only corrects an entry does not want to be reminded later.
      this.store.dispatch(new ui.MeldungSpeichernAction(neu));
    } else {
      this.store.dispatch(new ui.ProtokollFallUndMeldungSpeichernAction(false, neu));
    }
  }

  protokollFallUndEintragSpeichernUndNeueMeldung(): void {
    if (this.kannSpeichern()) {
      this.protokollFallUndEintragSpeichern(true);
      this.zeigen(this.eintragText);
    }
  }

  protokollFallUndEintragSpeichernUndNeuerFall(): void {
    this.fallId.set('');
    this.store.dispatch(new ui.ProtokollFallUndMeldungSpeichernAction(true, true));
    this.zeigen(this.fallTitel);
  }

  async protokollFallAbbrechenUndNeu(): Promise<void> {
    const istNeu = this.fall()?.fall_id === null;
    if (await this.meldungVerwerfen(this.ungespeichert())) {
      this.fallId.set('');
      // A new case that was left for the one on screen comes back.
      this.store.dispatch(istNeu ? new ui.NeuerFallAction() : new ui.PageStateResetAction(''));
      this.zeigen(this.fallTitel);
    }
  }

  async protokollEintragAbbrechenUndNeu(): Promise<void> {
    if (await this.meldungVerwerfen(this.meldungGeaendert())) {
      this.zeigen(this.eintragText);
    }
  }

  async protokollEintragAuswaehlen(eintrag: Meldung): Promise<void> {
    if (await this.meldungVerwerfen(this.meldungGeaendert())) {
      this.store.dispatch(new ui.MeldungAusgewaehltAction(eintrag));
      this.zeigen(this.eintragText);
    }
  }

  async protokollEintragEntfernen(): Promise<void> {
    if (await this.bestaetigt('meldungLoeschen', this.meldung()!.text)) {
      this.store.dispatch(new ui.MeldungEntfernenAction());
    }
  }

  async protokollFallEntfernen(): Promise<void> {
    if (await this.bestaetigt('loeschen', this.fall()!.titel)) {
      this.erledigen('geloescht', new ui.ProtokollFallEntfernenAction());
    }
  }

  async protokollFallAbschliessen(): Promise<void> {
    if (await this.meldungVerwerfen(this.ungespeichert())) {
      this.erledigen('abgeschlossen', new ui.ProtokollFallAbschliessenAction());
    }
  }

  async protokollFallReaktivieren(): Promise<void> {
    if (await this.meldungVerwerfen(this.ungespeichert())) {
      this.erledigen('geoeffnet', new ui.ProtokollFallReaktivierenAction());
    }
  }

  incidentErstellen(): void {
    this.store.dispatch(new ui.NeuerIncidentAction());
  }

  async erinnerungVerlaengern(event: Event, { fall_id }: Fall): Promise<void> {
    const erinnerung = await this.erinnerungen.verlaengern(
      event,
      { fall_id: fall_id! },
      this.veranstaltung()!.veranstaltung_id,
    );
    if (erinnerung && this.fall()?.fall_id === fall_id) {
      // Else the next save would bring back the old one.
      this.protokollFallEingabe({
        erinnerung_in_minuten: erinnerung.erinnerung_in_minuten,
        erinnerung_zeitpunkt_utc: erinnerung.erinnerung_zeitpunkt_utc.toISOString(),
      });
    }
  }

  /** That time on the day of the entry, or on the day before if it is still to come. */
  uhrzeitSetzen(uhrzeit: string | null | undefined): void {
    if (!uhrzeit) {
      return;
    }
    const [stunden, minuten] = uhrzeit.split(':').map(Number);
    const zeitpunkt = new Date(this.meldung()!.melde_zeitpunkt_utc);
    zeitpunkt.setHours(stunden, minuten, 0, 0);
    if (zeitpunkt.getTime() > Date.now()) {
      zeitpunkt.setDate(zeitpunkt.getDate() - 1);
    }
    this.protokollEintragEingabe({ melde_zeitpunkt_utc: zeitpunkt.toISOString() });
  }

  moreActionsDetail(fall: Fall): Promise<void> {
    return this.menue.oeffnen(
      [{ text: 'Export als PDF', icon: downloadOutline, ausfuehren: () => this.downloadPdfDetail(fall) }],
      'Funkprotokoll-Fall-Aktionen',
      'action-sheets-basic-page',
    );
  }

  private downloadPdfDetail({ fall_id, titel }: Fall): Promise<void> {
    const veranstaltung_id = this.veranstaltung()?.veranstaltung_id;
    return this.documents.open(
      apiPath`/api/query/veranstaltungen/funkprotokoll/${veranstaltung_id}/pdf?fall_id=${fall_id}`,
      replaceSpecialCharacter(`${titel}_funkprotokoll.pdf`),
      `Funkprotokoll-Export für  ${titel} wird geladen`,
      { spinner: 'dots' },
    );
  }

  private erledigen(ende: Ende, befehl: Action): void {
    this.erledigt.set(ende);
    this.store.dispatch(befehl);
  }

  /** Begins a new entry, unless the user wants to keep what is not saved. */
  private async meldungVerwerfen(ungespeichert: boolean): Promise<boolean> {
    if (ungespeichert && !(await this.bestaetigt('verwerfen'))) {
      return false;
    }
    this.store.dispatch(new ui.NeueMeldungAction());
    return true;
  }

  private bestaetigt(frage: string, titel = ''): Promise<boolean> {
    const [header, text] = ['Titel', 'Frage'].map((teil) =>
      this.translate.instant(`funkprotokollierungDetail.${frage}${teil}`),
    );
    return this.rueckfrage.bestaetigt(header, text, titel);
  }

  /** Where the user types: a field that takes the focus by itself must not take the next words as well. */
  private gewaehltesFeld(): Element | null {
    const feld = document.activeElement;
    return feld?.matches('input, textarea') && this.element.contains(feld) ? feld : null;
  }

  /** Lets the user type at once, when the screen has changed. */
  private zeigen(feld: Signal<IonInput | IonTextarea | undefined>): void {
    this.reiter.set('klassifizierung');
    clearTimeout(this.fokus);
    const vorher = this.gewaehltesFeld();
    this.fokus = setTimeout(() => {
      const jetzt = this.gewaehltesFeld();
      if (!jetzt || jetzt === vorher) {
        void (this.naechste()?.nativeElement ?? feld())?.setFocus();
      }
    }, 300);
  }
}
