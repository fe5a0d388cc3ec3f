import { Directive, inject, Signal, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { Router } from '@angular/router';
import { NavController } from '@ionic/angular/nav-controller';
import { Actions } from '@ngrx/effects';
import { Action, Store } from '@ngrx/store';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { catchError, firstValueFrom, Observable, of, Subscription } from 'rxjs';
import {
  type PrueflaufBemerkungRequest,
  PrueflaufQueryService,
  QsChecksEntityTypes,
} from '@lumra-app/clients/qschecks';
import { ImageService, NotificationService } from '@lumra-app/providers';
import { aufDerSeite } from 'app/shared/auf-der-seite';
import { FotoSeite } from 'app/shared/bilder/foto-seite';
import { FotoService } from 'app/shared/bilder/foto.service';
import { FormularFotos } from 'app/shared/bilder/formular-fotos';
import { CommandService } from 'app/shared/formular/command.service';
import { Eingabe } from 'app/shared/formular/eingabe';
import { type Eintrag, gleich } from 'app/shared/formular/eintrag';
import { TextFotoFormularComponent } from 'app/shared/formular/text-foto-formular.component';
import { ladeNachLuecke } from 'app/shared/lade-nach-luecke';
import { ofShownRecord } from 'app/shared/read-model';
import { getAktuelleVeranstaltungZuletztGewaehlt } from '../app-state/app.state.reducer';
import { getPrueflaufRolle } from './qschecks-home/qschecks-home.reducer';
import { getPrueflauf } from './qschecks-prueflauf-uebersicht/qschecks-prueflauf-uebersicht.reducer';
import { BEMERKUNG_FORMULAR, BEMERKUNG_ID_KEY } from './storage-keys';
import { adresseDerWahl } from './wahl-der-adresse';

/** What the shared template needs. */
export const bemerkungFormularImports = [TextFotoFormularComponent, TranslatePipe];

interface Bemerkung {
  bemerkung: string;
  bild_ids: string[];
}

/** What the server has. */
type Gespeichert = { bemerkung: string; bild_ids?: string[] | null } | null;

/** One run or check item, whatever the user has opened since. */
export interface Ziel {
  setzen: (request: PrueflaufBemerkungRequest, betreff: { titel: string }) => Action;
  fragen: () => Observable<Gespeichert>;
}

/**
 * A text and photos that are sent as one. The remark on a whole run and that on one of its check items differ only in
 * what they are about, and in how they are loaded and sent.
 */
@Directive({
  host: { '(ionViewWillEnter)': 'viewWillEnterPage()', '(ionViewWillLeave)': 'viewWillLeavePage()' },
})
export abstract class BemerkungFormularPage extends FotoSeite {
  protected readonly store = inject(Store);
  protected readonly images = inject(ImageService);
  protected readonly prueflaeufe = inject(PrueflaufQueryService);
  protected readonly prueflauf = this.store.selectSignal(getPrueflauf);
  private readonly commands = inject(CommandService);
  private readonly fotos = inject(FotoService);
  private readonly navController = inject(NavController);
  private readonly notifications = inject(NotificationService);
  private readonly router = inject(Router);
  private readonly translate = inject(TranslateService);
  private readonly veranstaltung = this.store.selectSignal(getAktuelleVeranstaltungZuletztGewaehlt);
  private readonly rolle = this.store.selectSignal(getPrueflaufRolle);

  /** What the remark is about; null if the app was opened on this very screen. */
  abstract readonly gegenstand: Signal<{ id: string; titel?: string | null } | null>;
  protected abstract readonly ladeAction: new () => Action;
  /** Null until it has arrived. */
  protected abstract readonly gespeichert$: Observable<Gespeichert>;
  abstract readonly laden: Signal<boolean>;
  abstract readonly ladefehler: Signal<boolean>;

  /** Android may have ended the app behind the camera: the photo belongs to the remark that was open, and waits there. */
  private readonly vorNeustart = localStorage.getItem(BEMERKUNG_ID_KEY);
  readonly eingabe = new Eingabe<Bemerkung>(
    () => BEMERKUNG_FORMULAR + (this.gegenstand()?.id ?? this.vorNeustart),
    { bemerkung: '', bild_ids: [] },
    {
      // A notice can come when the user is at another object.
      titel: () => {
        const worum = new Set([this.prueflauf()?.pruefobjekt_titel, this.gegenstand()?.titel]);
        return [this.translate.instant('qschecksBemerkung.titel'), ...worum].filter(Boolean).join(': ');
      },
      senden: (eintrag) => this.uebertragen(eintrag),
      // This screen's own address leads to the remark that was opened last.
      seite: () => adresseDerWahl(this.router, this.veranstaltung()?.veranstaltung_id),
      schliessen: () =>
        setTimeout(() => this.istAufDerSeite() && void this.navController.navigateBack('/qschecks/uebersicht'), 500),
    },
  );
  readonly bilder = new FormularFotos('qschecks', this.eingabe, (bildId) => this.ladeBild(bildId));
  /**
   * What was loaded last shows at once. Nothing goes out before the server has said what it has by now: it would take the
   * place of that unseen.
   */
  readonly istGeladen = signal(false);
  private gespeichert: Gespeichert = null;
  private readonly istAufDerSeite = aufDerSeite();
  private besuch = Subscription.EMPTY;

  constructor() {
    super();
    ladeNachLuecke(() => this.erneutLaden());
    inject(Actions)
      .pipe(ofShownRecord('prueflauf_id', this.prueflauf, QsChecksEntityTypes.PRUEFLAUF_ENTITY), takeUntilDestroyed())
      .subscribe(() => this.erneutLaden());
  }

  protected abstract ladeBild(bildId: string): Observable<Blob>;
  protected abstract ziel(): Ziel;

  viewWillEnterPage(): void {
    const id = this.gegenstand()?.id;
    if (id) {
      localStorage.setItem(BEMERKUNG_ID_KEY, id);
    }
    this.istGeladen.set(false);
    this.erneutLaden();
    this.bilder.beginnen();
    this.besuch = this.gespeichert$.subscribe((gespeichert) => {
      if (gespeichert && id) {
        this.gespeichert = gespeichert;
        const { bemerkung, bild_ids } = gespeichert;
        this.eingabe.geladen({ bemerkung, bild_ids: this.bilder.hiesige(bild_ids) });
        this.istGeladen.set(!this.laden());
      }
    });
  }

  viewWillLeavePage(): void {
    this.besuch.unsubscribe();
    this.bilder.beenden();
  }

  erneutLaden(): void {
    this.store.dispatch(new this.ladeAction());
  }

  async senden(): Promise<void> {
    const [gegenstand, prueflauf, veranstaltung] = [this.gegenstand(), this.prueflauf(), this.veranstaltung()];
    if (!gegenstand || !prueflauf || !veranstaltung || !this.rolle()?.rolle) {
      return;
    }
    const angekommen = await this.eingabe.senden();
    this.erneutLaden();
    if (angekommen) {
      await this.notifications.showInfo('Prüflauf Bemerkung gespeichert.');
    }
  }

  private async uebertragen({ wert, titel, um, versuche = [] }: Eintrag<Bemerkung>): Promise<boolean> {
    const { prueflauf_id, pruefobjekt_id, pruefplan_id } = this.prueflauf()!;
    const { veranstaltung_id } = this.veranstaltung()!;
    const { rolle_id } = this.rolle()!.rolle!;
    const [ziel, bekannte] = [this.ziel(), [this.gespeichert, ...versuche]];
    const uploadIds = await this.fotos.hochladen(wert.bild_ids, titel);
    if (!uploadIds) {
      return false;
    }
    // A colleague may have written here: that would be gone unseen, with their photos.
    const jetzt = await firstValueFrom(ziel.fragen().pipe(catchError(() => of(undefined))), {
      defaultValue: undefined,
    });
    if (jetzt === undefined || !bekannte.some((each) => gleich(this.inhalt(each), this.inhalt(jetzt)))) {
      const grund = `qschecksBemerkung.${jetzt === undefined ? 'ungewiss' : 'geaendert'}`;
      void this.notifications.showError(this.translate.instant(grund), titel);
      return false;
    }
    const request = {
      bemerkung: wert.bemerkung,
      prueflauf_id,
      pruefobjekt_id,
      pruefplan_id,
      rolle_id,
      veranstaltung_id,
      bild_ids: uploadIds,
      zeitpunkt_utc: new Date(um).toISOString(),
    };
    return this.commands.send(ziel.setzen(request, { titel }));
  }

  private inhalt(gespeichert: Gespeichert): [string, string[]] {
    return [gespeichert?.bemerkung ?? '', this.bilder.hiesige(gespeichert?.bild_ids)];
  }
}
