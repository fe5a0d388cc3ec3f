import { Component, computed, DestroyRef, effect, inject, OnDestroy, untracked, viewChild } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { ActivatedRoute, NavigationEnd, Router } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonInput } from '@ionic/angular/ion-input';
import { IonModalToken } from '@ionic/angular/ion-modal-token';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { IonTextarea } from '@ionic/angular/ion-textarea';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { NavController } from '@ionic/angular/nav-controller';
import { Action, Store } from '@ngrx/store';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { close } from 'ionicons/icons';
import { filter } from 'rxjs';
import * as op from '@lumra-app/clients/incidents';
import { NotificationService } from '@lumra-app/providers';
import { getZugriffIncidentManagement } from 'app/navi/navi.reducer';
import { AuswahlDirective } from 'app/shared/auswahl.directive';
import { FormularFotos } from 'app/shared/bilder/formular-fotos';
import { FotosComponent } from 'app/shared/bilder/fotos.component';
import { CommandService } from 'app/shared/formular/command.service';
import { Eingabe } from 'app/shared/formular/eingabe';
import { ladeNachLuecke } from 'app/shared/lade-nach-luecke';
import { PageHeaderComponent } from 'app/shared/page-header/page-header.component';
import { Rueckfrage } from 'app/shared/rueckfrage.service';
import { ListFaceComponent } from 'vrek/components/list-face/list-face.component';
import { getZentraleText } from '../zustaendigkeit/zentrale-text';
import { ZustaendigkeitComponent } from '../zustaendigkeit/zustaendigkeit.component';
import * as ui from './incident.actions.ui';
import { Bericht, getDelegationRollen, getPageState, IncidentEingabe } from './incident.reducer';

/** All that can be changed of an existing incident. */
const FELDER = ['titel', 'beschreibung', 'ort', 'veranstaltung_id'] as const;

/** The address of the form for a new one, which also opens in a dialog. */
const NEUER_INCIDENT = '/incident-management/incident/null';

/** What is entered: a new incident, or what is changed of an existing one. */
interface Eintragung {
  incident: IncidentEingabe;
  abteilung: Bericht['abteilungSelected'];
  bild_ids: string[];
}

/**
 * Reports a new incident or changes what an existing one says. In a dialog it is always a new one: the address there is
 * that of the screen below.
 */
@Component({
  selector: 'app-incident',
  templateUrl: './incident.page.html',
  imports: [
    AuswahlDirective,
    FotosComponent,
    IonButton,
    IonButtons,
    IonContent,
    IonFooter,
    IonHeader,
    IonIcon,
    IonInput,
    IonSelect,
    IonSelectOption,
    IonSpinner,
    IonTextarea,
    IonTitle,
    IonToolbar,
    ListFaceComponent,
    PageHeaderComponent,
    TranslatePipe,
    ZustaendigkeitComponent,
  ],
})
export class IncidentPage implements OnDestroy {
  private readonly commands = inject(CommandService);
  private readonly destroyRef = inject(DestroyRef);
  private readonly navController = inject(NavController);
  private readonly notifications = inject(NotificationService);
  private readonly route = inject(ActivatedRoute);
  private readonly router = inject(Router);
  private readonly rueckfrage = inject(Rueckfrage);
  private readonly store = inject(Store);
  private readonly translate = inject(TranslateService);
  readonly dialog = inject(IonModalToken, { optional: true });

  /** Null for a new incident. */
  readonly incidentId = this.dialog ? null : incidentIdOf(this.route);
  readonly page = this.store.selectSignal(getPageState);
  readonly delegationRollen = this.store.selectSignal(getDelegationRollen);
  readonly zugriff = this.store.selectSignal(getZugriffIncidentManagement);
  private readonly zentraleText = this.store.selectSignal(getZentraleText);

  readonly eingabe = new Eingabe<Eintragung>(
    () => `incident::${this.incidentId ?? 'neu'}`,
    { incident: {}, abteilung: null, bild_ids: [] },
    {
      titel: ({ incident }) =>
        incident.titel || this.page().incidentDetailOriginal?.titel || this.translate.instant('incident.titel'),
      dochAngekommen: () => void this.fertig(),
      senden: ({ bild_ids }, id) => this.uebertragen(bild_ids, id),
      seite: () => (this.incidentId ? this.router.url : NEUER_INCIDENT),
    },
  );
  readonly bilder = new FormularFotos('troubletickets', this.eingabe);
  /** Null until an existing incident has arrived. */
  readonly incident = computed<IncidentEingabe | null>(() => {
    const { incident } = this.eingabe.wert();
    const original = this.page().incidentDetailOriginal;
    return this.incidentId ? original && { ...original, ...incident } : incident;
  });
  readonly icons = { close };
  private readonly titelInput = viewChild<IonTextarea>('titelInput');
  private readonly titelFokus: ReturnType<typeof setTimeout>;

  constructor() {
    this.store.dispatch(new ui.SetzeIncidentDetailIdAction(this.incidentId ?? ''));
    if (this.dialog) {
      this.mitBildschirmSchliessen(this.dialog);
    }
    if (!this.incidentId) {
      this.bilder.beginnen(NEUER_INCIDENT);
    }
    effect(() => {
      this.eingabe.wert();
      untracked(() => this.uebergeben()); // the roles to choose from depend on it
    });
    this.store.dispatch(new ui.LadeAktuelleVeranstaltungenAction());
    ladeNachLuecke(() => this.datenLaden());
    this.titelFokus = setTimeout(() => void this.titelInput()?.setFocus(), 500);
  }

  /** Brings up to date what the form did not make itself; what the user has entered stays. */
  datenLaden(): void {
    this.store.dispatch(new ui.LadeAktuelleVeranstaltungenAction());
    if (this.incidentId) {
      this.store.dispatch(new op.GetIncidentDetailAction(this.incidentId));
    }
  }

  ngOnDestroy(): void {
    clearTimeout(this.titelFokus);
    this.back();
  }

  /**
   * Whoever goes back drops what is in the form, unless it could not be sent. The menu, or a session that ends, may just
   * interrupt the user.
   */
  async darfVerlassen(ziel: string): Promise<boolean> {
    const istRueckweg = ziel.startsWith('/incident-management');
    return !istRueckweg || this.eingabe.istGescheitert() || this.rueckfrage.verwerfen(this.eingabe);
  }

  back(): void {
    this.bilder.beenden();
    this.store.dispatch(new ui.SetzeIncidentDetailIdAction(''));
  }

  schliessen(): void {
    void this.dialog?.dismiss();
  }

  changeVeranstaltung(veranstaltungId: string): void {
    if (veranstaltungId) {
      this.aendern(new ui.SetzeVeranstaltungsIdAction(veranstaltungId));
    }
  }

  setzeTitel(titel: string): void {
    this.aendern(new ui.SetzeIncidentTitelAction(titel));
  }

  setzeBeschreibung(beschreibung: string): void {
    this.aendern(new ui.SetzeIncidentBeschreibungAction(beschreibung));
  }

  setzeOrt(ort: string): void {
    this.aendern(new ui.SetzeIncidentOrtAction(ort));
  }

  setzeVerantwortungZentral(): void {
    this.aendern(new ui.SetzeIncidentZentraleAction());
  }

  setzeVerantwortungAbteilung(funktionsbereichId: string): void {
    const abteilung = this.zugriff()?.anlegen?.abteilungen?.find(
      (each) => each.funktionsbereich_id === funktionsbereichId,
    );
    this.aendern(new ui.SetzeIncidentAbteilungAction(abteilung ?? null));
  }

  setzeDelegationRolle(rolle: op.Rolle): void {
    this.aendern(new ui.SetzeIncidentDelegationRolleAction(rolle));
  }

  /** The form stays as it is until the server has taken the incident. */
  async ok(): Promise<void> {
    const titel = this.incident()?.titel;
    if (!titel) {
      await this.notifications.showMessageWithOk(
        'Bitte einen Titel angeben. Sonst kann der Incident nicht gespeichert werden.',
      );
      return;
    }
    if (!(await this.eingabe.senden())) {
      return;
    }
    const message = this.incidentId
      ? 'Der Incident wurde gespeichert.'
      : `Der Incident wurde an die ${this.zentraleText() || 'Zentrale'} oder an die ausgewählte Abteilung übergeben.`;
    await this.showToast(message);
    await this.fertig(message);
  }

  /** The dialog goes with the screen below it. What is entered stays: the browser, or a new session, led the user away. */
  private mitBildschirmSchliessen(dialog: HTMLIonModalElement): void {
    const { url } = this.router;
    dialog.canDismiss = async () => this.router.url !== url || this.darfVerlassen(url);
    this.router.events
      .pipe(
        filter((event) => event instanceof NavigationEnd && this.router.url !== url),
        takeUntilDestroyed(),
      )
      .subscribe(() => void dialog.dismiss());
  }

  private async fertig(message?: string): Promise<void> {
    if (!this.destroyRef.destroyed) {
      this.back();
      await this.dialog?.dismiss(message && { result: true, message });
      await this.navController.navigateBack('/incident-management');
    }
  }

  private async uebertragen(bild_ids: string[], id: string): Promise<boolean> {
    const bericht = this.bericht();
    const uploadIds = await this.bilder.hochladen(bild_ids);
    if (!uploadIds) {
      return false;
    }
    // Another form may have come up while the photos were on their way.
    this.store.dispatch(new ui.BerichtUebergebenAction(bericht));
    return this.commands.sendFor(new ui.IncidentSpeichernAction(uploadIds, id));
  }

  private showToast(message: string): Promise<void> {
    return this.notifications.showMessage(message, 2000);
  }

  private bericht(): Bericht {
    return { incidentDetail: this.incident(), abteilungSelected: this.eingabe.wert().abteilung };
  }

  private uebergeben(): void {
    this.store.dispatch(new ui.BerichtUebergebenAction(this.bericht()));
  }

  /** What follows from a choice is for the slice to say; what comes of it lies in the form. */
  private aendern(action: Action): void {
    this.uebergeben();
    this.store.dispatch(action);
    const { incidentDetail, incidentDetailOriginal: original, abteilungSelected: abteilung } = this.page();
    const geaendert = FELDER.filter((feld) => incidentDetail?.[feld] !== original?.[feld]);
    const incident = this.incidentId
      ? Object.fromEntries(geaendert.map((feld) => [feld, incidentDetail?.[feld]]))
      : incidentDetail;
    this.eingabe.setzen({ incident: incident ?? {}, abteilung });
  }
}

function incidentIdOf({ snapshot }: ActivatedRoute): string | null {
  const id: string | undefined = snapshot.params['incident_id'];
  return id && id !== 'null' ? id : null;
}
