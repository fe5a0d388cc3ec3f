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
import { TranslatePipe } from '@ngx-translate/core';
import { add, alarmOutline, downloadOutline, ellipsisHorizontal, trashOutline } from 'ionicons/icons';
import * as op from '@lumra-app/clients/veranstaltungen';
import { apiPath, NotificationService } from '@lumra-app/providers';
import { BefehleMenue } from 'app/shared/befehle-menue.service';
import { DocumentOpener } from 'app/shared/document-viewer/document-opener.service';
import { CommandService } from 'app/shared/formular/command.service';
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
  getFallStand,
  type Meldung,
} from './funkprotokollierung-detail.reducer';
import { UhrzeitComponent } from './uhrzeit.component';
import { zeitpunktUm } from './zeitpunkt-um';

const UEBERGABE_ANZEIGE = 2000;

type Ende = 'abgeschlossen' | 'geoeffnet' | 'geloescht';

/** The cases that incident management has from here, also once the user has left their screen. */
const UEBERGEBENE = new InjectionToken('Cases handed over', { factory: () => new Set<string>() });

@Component({
  selector: 'page-funkprotokollierung-detail',
  templateUrl: './funkprotokollierung-detail.page.html',
  styleUrl: './funkprotokollierung-detail.page.scss',
  imports: [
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
    ReiterComponent,
    ScrollAnchorDirective,
    TranslatePipe,
    UhrzeitComponent,
    UngesendeteComponent,
  ],
  host: {
    '(ionViewWillEnter)': 'viewWillEnterPage()',
    '(ionViewDidEnter)': 'viewDidEnterPage()',
    '(keydown.control.enter)': 'protokollFallUndEintragSpeichernUndNeueMeldung()',
    '(keydown.meta.enter)': 'protokollFallUndEintragSpeichernUndNeueMeldung()',
  },
})
export class FunkprotokollierungDetailPage {
  private readonly store = inject(Store);
  private readonly changes = inject(ChangeDetectorRef);
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly commands = inject(CommandService);
  private readonly menue = inject(BefehleMenue);
  private readonly documents = inject(DocumentOpener);
  private readonly erinnerungen = inject(ErinnerungService);
  private readonly notifications = inject(NotificationService);
  private readonly rueckfrage = inject(Rueckfrage);

  protected readonly eintragText = viewChild<IonTextarea>('eintragText');
  protected readonly melder = viewChild<IonInput>('melder');
  protected readonly fallTitel = viewChild<IonTextarea>('fallTitel');

  readonly reiter = signal<'klassifizierung' | 'verlauf'>('klassifizierung');
  /** Also when it has left the list of current ones: what is being worked on still belongs to it. */
  readonly veranstaltung = this.store.selectSignal(getAktuelleVeranstaltungZuletztGewaehlt);
  readonly laden = this.store.selectSignal(getAktuellerProtokollFallLaden);
  readonly ladefehler = this.store.selectSignal(getAktuellerProtokollFallFehler);
  readonly icons = { add, alarmOutline, ellipsisHorizontal, trashOutline };
  readonly wann = wann;
  readonly meldungText = ({ melder, text }: Text) => [melder, text].filter(Boolean).join(': ');

  readonly eingabe = new FallEingabe(computed(() => this.veranstaltung()?.veranstaltung_id));
  readonly fall = this.eingabe.fall;
  readonly meldungen = computed(() => this.fall()?.eintraege ?? []);

  /** A command is under way after which this case looks different. The user may go on with another one meanwhile. */
  private readonly gesperrterFall = signal<string | null>(null);
  private readonly uebergebene = inject(UEBERGEBENE);
  readonly gesperrt = computed(() => this.gesperrterFall() === this.eingabe.fallId());
  /** What has become of the case when it leaves the screen. */
  readonly erledigt = signal<Ende | null>(null);
  readonly kannSpeichern = computed(
    () => !!this.veranstaltung() && !!this.fall() && this.eingabe.istOffen() && !this.gesperrt(),
  );

  constructor() {
    inject(ActivatedRoute)
      .params.pipe(takeUntilDestroyed())
      .subscribe(({ fall_id }) => {
        this.erledigt.set(null);
        if (!fall_id || fall_id === 'null') {
          this.eingabe.neuerFall();
        } else {
          this.eingabe.oeffnen(fall_id);
        }
        this.reiter.set(this.eingabe.mitKorrektur().length ? 'verlauf' : 'klassifizierung');
      });

    const laden = () => !this.eingabe.istNeu() && !this.gesperrt() && !this.erledigt() && this.neuLaden();
    ladeNachLuecke(laden);
    inject(VeranstaltungAnlass)
      .geaendert(op.VeranstaltungenEntityTypes.FUNKPROTOKOLL_ENTITY)
      .pipe(takeUntilDestroyed())
      .subscribe(laden);
    const fallStand = this.store.selectSignal(getFallStand);
    effect(() => {
      const stand = fallStand();
      if (stand?.fall_id === this.eingabe.fallId()) {
        const { titel, erinnerung_in_minuten } = stand;
        untracked(() => this.eingabe.kopf.geladen({ titel, erinnerung_in_minuten }));
        this.erledigt.set(null); // the server has refused the command after all
      }
    });
  }

  viewWillEnterPage(): void {
    if (!this.gesperrt() && !this.erledigt()) {
      this.eingabe.laden();
    }
  }

  viewDidEnterPage(): void {
    if (!this.gewaehltesFeld()) {
      void (this.eingabe.istNeu() ? this.fallTitel() : this.melder())?.setFocus();
    }
  }

  neuLaden(): void {
    this.erledigt.set(null);
    this.store.dispatch(new ui.FallNeuLadenAction(this.eingabe.fallId()));
  }

  /** The new time goes to the server with the next save. */
  erinnernRangeChange(value: RangeValue): void {
    this.eingabe.kopfSetzen({ erinnerung_in_minuten: value as number });
  }

  uhrzeitSetzen(uhrzeit: string): void {
    const vorher = this.eingabe.korrigierte()?.melde_zeitpunkt_utc ?? new Date().toISOString();
    this.eingabe.meldungSetzen({ melde_zeitpunkt_utc: zeitpunktUm(uhrzeit, vorher) });
  }

  /** The entry just saved stays open for more, unless the user has begun something else meanwhile. */
  async protokollFallUndEintragSpeichern(): Promise<void> {
    const gespeicherte = await this.speichern();
    if (gespeicherte?.fall_id === this.eingabe.fallId() && !this.eingabe.istOffen() && !this.eingabe.korrigierte()) {
      this.eingabe.korrigieren(gespeicherte);
    }
  }

  /** The fields are free at once: the next call does not wait for a slow network. */
  protokollFallUndEintragSpeichernUndNeueMeldung(): void {
    if (this.kannSpeichern()) {
      void this.speichern();
      this.eingabe.korrigieren(null);
      void this.zeigen(this.eintragText);
    }
  }

  protokollFallUndEintragSpeichernUndNeuerFall(): void {
    void this.speichern();
    this.neuerFall();
  }

  async protokollFallAbbrechenUndNeu(): Promise<void> {
    if (await this.rueckfrage.verwerfen(this.eingabe)) {
      this.neuerFall();
    }
  }

  async protokollEintragAbbrechenUndNeu(): Promise<void> {
    if (await this.rueckfrage.verwerfen(this.eingabe.korrektur)) {
      this.eingabe.korrigieren(null);
      void this.zeigen(this.eintragText);
    }
  }

  /** A new entry waits in its form meanwhile. */
  async protokollEintragAuswaehlen(eintrag: Meldung): Promise<void> {
    if (!this.eingabe.korrigierte() || (await this.rueckfrage.verwerfen(this.eingabe.korrektur))) {
      this.eingabe.korrigieren(eintrag);
      void this.zeigen(this.eintragText);
    }
  }

  async protokollEintragEntfernen(): Promise<void> {
    const eintrag = this.eingabe.korrigierte()!;
    if (await this.rueckfrage.bestaetigtText('funkprotokollierungDetail.meldungLoeschen', eintrag.text)) {
      this.store.dispatch(new ui.MeldungAusgewaehltAction(eintrag));
      const entfernt = await this.befehlGeben(() => this.commands.send(new ui.MeldungEntfernenAction()));
      if (entfernt && this.eingabe.korrigierte() === eintrag) {
        this.eingabe.korrektur.verwerfen();
        this.eingabe.korrigieren(null);
      }
    }
  }

  async protokollFallEntfernen(): Promise<void> {
    if (await this.rueckfrage.bestaetigtText('funkprotokollierungDetail.loeschen', this.fall()!.titel)) {
      await this.erledigen('geloescht', new ui.ProtokollFallEntfernenAction());
    }
  }

  async protokollFallAbschliessen(): Promise<void> {
    if (await this.rueckfrage.verwerfen(this.eingabe)) {
      await this.erledigen('abgeschlossen', new ui.ProtokollFallAbschliessenAction());
    }
  }

  async protokollFallReaktivieren(): Promise<void> {
    if (await this.rueckfrage.verwerfen(this.eingabe)) {
      await this.erledigen('geoeffnet', new ui.ProtokollFallReaktivierenAction());
    }
  }

  /** Each hand-over makes an incident of its own. */
  async incidentErstellen(): Promise<void> {
    const fallId = this.eingabe.fallId();
    const istZweite = this.uebergebene.has(fallId);
    if (istZweite && !(await this.rueckfrage.bestaetigtText('funkprotokollierungDetail.nochmalUebergeben'))) {
      return;
    }
    if (await this.befehlGeben(() => this.eingabe.uebergabe.senden())) {
      this.uebergebene.add(fallId);
      await this.notifications.showInfo(
        'Der Incident wurde ans Incident-Management weiter gegeben.',
        UEBERGABE_ANZEIGE,
      );
    }
  }

  async erinnerungVerlaengern(event: Event, { fall_id, titel }: Fall): Promise<void> {
    const erinnerung = await this.erinnerungen.verlaengern(
      event,
      { fall_id: fall_id!, titel },
      this.veranstaltung()!.veranstaltung_id,
    );
    this.eingabe.erinnerungZeigen(fall_id!, erinnerung);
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

  private neuerFall(): void {
    this.erledigt.set(null);
    this.eingabe.neuerFall();
    void this.zeigen(this.fallTitel);
  }

  private speichern(): Promise<Meldung | null> {
    const gespeichert = this.eingabe.speichern();
    this.changes.detectChanges(); // before the next letter is typed
    return gespeichert;
  }

  private async erledigen(ende: Ende, befehl: Action): Promise<void> {
    const fallId = this.eingabe.fallId();
    if ((await this.befehlGeben(() => this.commands.send(befehl))) && this.eingabe.fallId() === fallId) {
      this.erledigt.set(ende);
    }
  }

  /** Gives a command for the case on screen, one at a time, and tells whether the server has taken it. */
  private async befehlGeben(senden: () => Promise<boolean>): Promise<boolean> {
    const fallId = this.eingabe.fallId();
    this.gesperrterFall.set(fallId);
    this.store.dispatch(new ui.ProtokollFallEingabeAction(this.fall()!));
    const angekommen = await senden();
    this.gesperrterFall.update((gesperrter) => (gesperrter === fallId ? null : gesperrter));
    return angekommen;
  }

  /** Where the user types: a field that takes the focus by itself must not take the next words as well. */
  private gewaehltesFeld(): Element | null {
    const feld = document.activeElement;
    return feld?.matches('input, textarea') && this.element.contains(feld) ? feld : null;
  }

  /** The next letters are typed there. */
  private async zeigen(feld: Signal<IonTextarea | undefined>): Promise<void> {
    this.reiter.set('klassifizierung');
    this.changes.detectChanges();
    const eingabe = await feld()?.getInputElement();
    if (eingabe) {
      eingabe.readOnly = false; // the kit gets to it a frame later, and the first letters would be lost
      eingabe.focus();
    }
  }
}
