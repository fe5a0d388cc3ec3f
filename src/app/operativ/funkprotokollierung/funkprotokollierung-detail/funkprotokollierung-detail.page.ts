import { DatePipe } from '@angular/common';
import {
  ChangeDetectorRef,
  Component,
  computed,
  DestroyRef,
  effect,
  ElementRef,
  inject,
  linkedSignal,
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
import { add, alarmOutline, checkmark, downloadOutline, ellipsisHorizontal, trashOutline } from 'ionicons/icons';
import { apiPath, UuidService } from '@lumra-app/providers';
import { BefehleMenue } from 'app/shared/befehle-menue.service';
import { DocumentOpener } from 'app/shared/document-viewer/document-opener.service';
import { CommandService } from 'app/shared/formular/command.service';
import { Eingabe } from 'app/shared/formular/eingabe';
import { Eintraege } from 'app/shared/formular/eintraege.service';
import { FristComponent } from 'app/shared/frist/frist.component';
import { ladeNachLuecke } from 'app/shared/lade-nach-luecke';
import { PageHeaderComponent } from 'app/shared/page-header/page-header.component';
import { Rueckfrage } from 'app/shared/rueckfrage.service';
import { replaceSpecialCharacter } from 'app/shared/wrapper/stringWrapper';
import { ListFaceComponent } from 'vrek/components/list-face/list-face.component';
import { wann } from 'vrek/wann';
import { getAktuelleVeranstaltungZuletztGewaehlt } from '../../app-state/app.state.reducer';
import { ErinnerungService } from '../funkprotokollierung-liste/erinnerung-popover/erinnerung.service';
import * as ui from './funkprotokollierung-detail.actions.ui';
import {
  type Fall,
  getAktuellerProtokollFall,
  getAktuellerProtokollFallFehler,
  getAktuellerProtokollFallLaden,
  getFallStand,
  type Meldung,
  neuerFall,
} from './funkprotokollierung-detail.reducer';
import { zeitpunktUm } from './zeitpunkt-um';

/** What is typed about a case as a whole. */
type Kopf = Pick<Fall, 'titel' | 'erinnerung_in_minuten'>;

/** What is typed of one entry. The time is that of the first letter, unless the user says otherwise. */
interface Text {
  melder: string;
  text: string;
  melde_zeitpunkt_utc: string | null;
}

const ohneText: Text = { melder: '', text: '', melde_zeitpunkt_utc: null };

/** So begins the name of a case that the server does not have yet. */
const NEU = 'neu::';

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
    IonFooter,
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
  private readonly changes = inject(ChangeDetectorRef);
  private readonly destroyRef = inject(DestroyRef);
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly commands = inject(CommandService);
  private readonly eintraege = inject(Eintraege);
  private readonly menue = inject(BefehleMenue);
  private readonly documents = inject(DocumentOpener);
  private readonly erinnerungen = inject(ErinnerungService);
  private readonly rueckfrage = inject(Rueckfrage);
  private readonly translate = inject(TranslateService);
  private readonly uuids = inject(UuidService);

  protected readonly eintragText = viewChild<IonTextarea>('eintragText');
  protected readonly melder = viewChild<IonInput>('melder');
  protected readonly fallTitel = viewChild<IonTextarea>('fallTitel');

  readonly reiter = signal<'klassifizierung' | 'verlauf'>('klassifizierung');
  /** Also when it has left the list of current ones: what is being worked on still belongs to it. */
  readonly veranstaltung = this.store.selectSignal(getAktuelleVeranstaltungZuletztGewaehlt);
  readonly laden = this.store.selectSignal(getAktuellerProtokollFallLaden);
  readonly fehler = this.store.selectSignal(getAktuellerProtokollFallFehler);
  readonly icons = { add, alarmOutline, checkmark, ellipsisHorizontal, trashOutline };
  readonly wann = wann;

  /** The case on screen. A new one has a name of its own from the start, so that nothing written for it goes elsewhere. */
  readonly fallId = signal('');
  readonly istNeu = computed(() => this.fallId().startsWith(NEU));
  private readonly bereich = computed(() => `funkprotokoll::${this.veranstaltung()?.veranstaltung_id}::`);
  private readonly formular = () => this.bereich() + this.fallId();
  private readonly entwuerfe = computed(() => this.eintraege.offene(this.bereich() + NEU));

  readonly kopf = new Eingabe<Kopf>(this.formular, { titel: '', erinnerung_in_minuten: 5 });
  /** The entry that is open for correction. */
  readonly korrigierte = signal<Meldung | null>(null);
  private readonly neueMeldung = new Eingabe<Text>(() => `${this.formular()}::meldung`, ohneText, true);
  private readonly korrektur = new Eingabe<Text>(
    () => `${this.formular()}::${this.korrigierte()?.eintrag_id}`,
    ohneText,
  );
  readonly meldung = computed(() => (this.korrigierte() ? this.korrektur : this.neueMeldung));
  readonly leer = computed(() => {
    const { melder, text } = this.meldung().wert();
    return !(melder + text).trim();
  });

  private readonly protokollFall = this.store.selectSignal(getAktuellerProtokollFall);
  /** What the server has of the case; a reload that fails takes nothing off the screen. */
  readonly fall = linkedSignal<[string, Fall | null], Fall | null>({
    source: () => [this.fallId(), this.protokollFall()],
    computation: ([fallId, fall], vorher) => {
      if (fallId.startsWith(NEU)) {
        return neuerFall();
      }
      return fall?.fall_id === fallId ? fall : vorher?.source[0] === fallId ? vorher.value : null;
    },
  });
  readonly meldungen = computed(() => this.fall()?.eintraege ?? []);

  /** A command is under way after which this case looks different. The user may go on with another one meanwhile. */
  private readonly gesperrterFall = signal<string | null>(null);
  readonly gesperrt = computed(() => this.gesperrterFall() === this.fallId());
  /** What has become of the case when it leaves the screen. */
  readonly erledigt = signal<Ende | null>(null);
  private readonly ungespeichert = computed(() => this.kopf.istOffen() || this.meldung().istOffen());
  readonly kannSpeichern = computed(
    () => !!this.veranstaltung() && !!this.fall() && this.ungespeichert() && !this.gesperrt(),
  );

  /** New cases on their way, by the names that they had here. Their entries wait for them. */
  private readonly unterwegs = new Map<string, Promise<string | null>>();
  private fokus?: ReturnType<typeof setTimeout>;

  constructor() {
    inject(ActivatedRoute)
      .params.pipe(takeUntilDestroyed())
      .subscribe(({ fall_id }) => (!fall_id || fall_id === 'null' ? this.neuerFall() : this.oeffnen(fall_id)));

    // That shows as well what was saved meanwhile, which else would come back into its field.
    ladeNachLuecke(() => !this.istNeu() && !this.erledigt() && this.neuLaden());
    const fallStand = this.store.selectSignal(getFallStand);
    effect(() => {
      const stand = fallStand();
      if (stand?.fall_id === this.fallId()) {
        const { titel, erinnerung_in_minuten } = stand;
        untracked(() => this.kopf.geladen({ titel, erinnerung_in_minuten }));
        this.erledigt.set(null); // the server has refused the command after all
      }
    });
    effect(() => {
      // The server has refused the case after all: it is a new one again.
      const entwurf = this.entwuerfe().find(({ id }) => id === this.fallId());
      if (entwurf) {
        untracked(() => this.neuerFall(entwurf));
      }
    });
    this.destroyRef.onDestroy(() => clearTimeout(this.fokus));
  }

  viewDidEnterPage(): void {
    if (!this.gewaehltesFeld()) {
      void (this.istNeu() ? this.fallTitel() : this.melder())?.setFocus();
    }
  }

  neuLaden(): void {
    this.erledigt.set(null);
    this.store.dispatch(new ui.FallNeuLadenAction(this.fallId()));
  }

  /** An entry is as old as its first letter. */
  protokollEintragEingabe(aenderung: Partial<Text>): void {
    const meldung = this.meldung();
    const { melde_zeitpunkt_utc } = meldung.wert();
    meldung.setzen({ melde_zeitpunkt_utc: melde_zeitpunkt_utc ?? new Date().toISOString(), ...aenderung });
    if (this.leer() && !this.korrigierte()) {
      meldung.verwerfen();
    }
  }

  /** The new time goes to the server with the next save. */
  erinnernRangeChange(value: RangeValue): void {
    this.kopf.setzen({ erinnerung_in_minuten: value as number });
  }

  uhrzeitSetzen(uhrzeit: string | null | undefined): void {
    const { melde_zeitpunkt_utc } = this.meldung().wert();
    if (uhrzeit && melde_zeitpunkt_utc) {
      this.protokollEintragEingabe({ melde_zeitpunkt_utc: zeitpunktUm(uhrzeit, melde_zeitpunkt_utc) });
    }
  }

  /** The entry just saved stays open for more, unless the user has begun something else meanwhile. */
  async protokollFallUndEintragSpeichern(): Promise<void> {
    const gespeicherte = await this.speichern();
    if (gespeicherte && gespeicherte.fall_id === this.fallId() && !this.ungespeichert() && !this.korrigierte()) {
      this.auswaehlen(gespeicherte);
    }
  }

  /** The fields are free at once: the next call does not wait for a slow network. */
  protokollFallUndEintragSpeichernUndNeueMeldung(): void {
    if (this.kannSpeichern()) {
      void this.speichern();
      this.korrigierte.set(null);
      this.zeigen(this.eintragText);
    }
  }

  protokollFallUndEintragSpeichernUndNeuerFall(): void {
    void this.speichern();
    this.neuerFall();
    this.zeigen(this.fallTitel);
  }

  async protokollFallAbbrechenUndNeu(): Promise<void> {
    if (await this.verworfen(this.kopf, this.meldung())) {
      this.neuerFall();
      this.zeigen(this.fallTitel);
    }
  }

  async protokollEintragAbbrechenUndNeu(): Promise<void> {
    if (await this.verworfen(this.korrektur)) {
      this.korrigierte.set(null);
      this.zeigen(this.eintragText);
    }
  }

  /** A new entry waits in its form meanwhile. */
  async protokollEintragAuswaehlen(eintrag: Meldung): Promise<void> {
    if (!this.korrigierte() || (await this.verworfen(this.korrektur))) {
      this.auswaehlen(eintrag);
      this.zeigen(this.eintragText);
    }
  }

  async protokollEintragEntfernen(): Promise<void> {
    const eintrag = this.korrigierte()!;
    if (await this.bestaetigt('meldungLoeschen', eintrag.text)) {
      this.store.dispatch(new ui.MeldungAusgewaehltAction(eintrag));
      if ((await this.befehlGeben(new ui.MeldungEntfernenAction())) && this.korrigierte() === eintrag) {
        this.korrektur.verwerfen();
        this.korrigierte.set(null);
      }
    }
  }

  async protokollFallEntfernen(): Promise<void> {
    if (await this.bestaetigt('loeschen', this.fall()!.titel)) {
      await this.erledigen('geloescht', new ui.ProtokollFallEntfernenAction());
    }
  }

  async protokollFallAbschliessen(): Promise<void> {
    if (await this.verworfen(this.kopf, this.meldung())) {
      await this.erledigen('abgeschlossen', new ui.ProtokollFallAbschliessenAction());
    }
  }

  async protokollFallReaktivieren(): Promise<void> {
    if (await this.verworfen(this.kopf, this.meldung())) {
      await this.erledigen('geoeffnet', new ui.ProtokollFallReaktivierenAction());
    }
  }

  async incidentErstellen(): Promise<void> {
    await this.befehlGeben(new ui.NeuerIncidentAction());
  }

  async erinnerungVerlaengern(event: Event, { fall_id, titel }: Fall): Promise<void> {
    const erinnerung = await this.erinnerungen.verlaengern(
      event,
      { fall_id: fall_id!, titel },
      this.veranstaltung()!.veranstaltung_id,
    );
    this.erinnerungZeigen(fall_id!, erinnerung);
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

  /** A new case that was left unsaved comes back, with the entries that were meant for it. */
  private neuerFall(entwurf = this.entwuerfe().at(0)): void {
    const bereich = this.bereich();
    const name = entwurf?.formular.slice(bereich.length + NEU.length).split('::')[0] ?? this.uuids.generateUUID();
    if (entwurf) {
      this.eintraege.umbenennen(bereich + entwurf.id, bereich + NEU + name);
    }
    this.beginnen(NEU + name);
    this.store.dispatch(new ui.PageStateResetAction(''));
  }

  private oeffnen(fallId: string): void {
    this.beginnen(fallId);
    this.store.dispatch(new ui.PageStateResetAction(fallId));
  }

  private beginnen(fallId: string): void {
    this.fallId.set(fallId);
    this.korrigierte.set(null);
    this.erledigt.set(null);
  }

  private auswaehlen(eintrag: Meldung): void {
    const { melder, text, melde_zeitpunkt_utc } = eintrag;
    this.korrigierte.set(eintrag);
    this.korrektur.geladen({ melder, text, melde_zeitpunkt_utc });
  }

  /** Sends what the user has changed, and nothing else: somebody may have changed the rest. Gives the saved entry. */
  private speichern(): Promise<Meldung | null> {
    const { titel } = this.kopf.wert();
    const fall = this.istNeu() ? this.neuenFallSichern(titel) : this.fallSichern(titel);
    const meldung = this.leer() ? Promise.resolve(null) : this.meldungSichern(titel, fall);
    this.changes.detectChanges(); // before the next letter is typed
    return meldung;
  }

  private neuenFallSichern(titel: string): Promise<string | null> {
    const [name, formular, bereich] = [this.fallId(), this.formular(), this.bereich()];
    const sichern = async () => {
      let fall_id = '';
      const angekommen = await this.kopf.senden(titel, (kopf, id) => {
        fall_id = id;
        return this.fallSenden({ ...neuerFall(), ...kopf, fall_id });
      });
      this.unterwegs.delete(name);
      if (!angekommen) {
        return null;
      }
      this.eintraege.umbenennen(`${formular}::`, `${bereich}${fall_id}::`);
      if (this.fallId() === name && !this.destroyRef.destroyed) {
        this.oeffnen(fall_id);
        this.kopf.geladen({ titel, erinnerung_in_minuten: this.protokollFall()!.erinnerung_in_minuten });
      }
      return fall_id;
    };
    const unterwegs = this.unterwegs.get(name) ?? sichern();
    this.unterwegs.set(name, unterwegs);
    return unterwegs;
  }

  /** Whoever only corrects an entry does not want to be reminded later. */
  private async fallSichern(titel: string): Promise<string | null> {
    const fall = this.fall()!;
    if (titel !== fall.titel) {
      void this.kopf.senden(titel, (kopf) => this.fallSenden({ ...fall, ...kopf }));
    } else if (this.kopf.istOffen()) {
      void this.kopf.senden(titel, ({ erinnerung_in_minuten }) => this.erinnern(fall, erinnerung_in_minuten));
    } else if (!this.korrigierte()) {
      void this.erinnern(fall, fall.erinnerung_in_minuten);
    }
    return fall.fall_id;
  }

  private fallSenden(fall: Fall): Promise<boolean> {
    this.store.dispatch(new ui.ProtokollFallEingabeAction(fall));
    return this.commands.sendFor(new ui.ProtokollFallSpeichernAction(false));
  }

  private async erinnern({ fall_id, titel }: Fall, minuten: number): Promise<boolean> {
    const veranstaltung_id = this.veranstaltung()!.veranstaltung_id;
    const erinnerung = await this.erinnerungen.setzen(fall_id!, veranstaltung_id, minuten, titel);
    this.erinnerungZeigen(fall_id!, erinnerung);
    return !!erinnerung;
  }

  private erinnerungZeigen(fall_id: string, erinnerung: Partial<Fall> | null): void {
    const fall = this.protokollFall();
    if (erinnerung && fall?.fall_id === fall_id) {
      this.store.dispatch(new ui.ProtokollFallEingabeAction({ ...fall, ...erinnerung }));
    }
  }

  private async meldungSichern(titel: string, fall: Promise<string | null>): Promise<Meldung | null> {
    const [korrigierte, bereich] = [this.korrigierte(), this.bereich()];
    let meldung: Meldung | null = null;
    const angekommen = await this.meldung().senden(titel, async (text, id) => {
      const fall_id = await fall;
      if (!fall_id || bereich !== this.bereich()) {
        return false; // it would belong to no case, or to one of another event
      }
      meldung = { fall_id, eintrag_id: korrigierte?.eintrag_id ?? id, ...text } as Meldung;
      this.store.dispatch(new ui.MeldungEingabeAction(meldung));
      return this.commands.sendFor(new ui.MeldungSpeichernAction(false));
    });
    return angekommen ? meldung : null;
  }

  private async erledigen(ende: Ende, befehl: Action): Promise<void> {
    const fallId = this.fallId();
    if ((await this.befehlGeben(befehl)) && this.fallId() === fallId) {
      this.erledigt.set(ende);
    }
  }

  /** Gives a command for the case on screen, one at a time, and tells whether the server has taken it. */
  private async befehlGeben(befehl: Action): Promise<boolean> {
    const fallId = this.fallId();
    this.gesperrterFall.set(fallId);
    this.store.dispatch(new ui.ProtokollFallEingabeAction(this.fall()!));
    const angekommen = await this.commands.sendFor(befehl);
    this.gesperrterFall.update((gesperrter) => (gesperrter === fallId ? null : gesperrter));
    return angekommen;
  }

  /** Drops what is not saved, unless the user wants to keep it. */
  private async verworfen(...eingaben: Pick<Eingabe, 'istOffen' | 'verwerfen'>[]): Promise<boolean> {
    const offene = eingaben.filter((eingabe) => eingabe.istOffen());
    if (offene.length && !(await this.bestaetigt('verwerfen'))) {
      return false;
    }
    offene.forEach((eingabe) => eingabe.verwerfen());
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
        void feld()?.setFocus();
      }
    }, 300);
  }
}
