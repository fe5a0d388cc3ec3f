import { Component, computed, effect, inject, OnDestroy, untracked, viewChild } from '@angular/core';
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
import { FotoSeite } from 'app/shared/bilder/foto-seite';
import { FormularFotos, type MitFotos } from 'app/shared/bilder/formular-fotos';
import { FotosComponent } from 'app/shared/bilder/fotos.component';
import { Eingabe } from 'app/shared/formular/eingabe';
import { InzwischenComponent } from 'app/shared/formular/inzwischen.component';
import { ladeNachLuecke } from 'app/shared/lade-nach-luecke';
import { PageHeaderComponent } from 'app/shared/page-header/page-header.component';
import { Rueckfrage } from 'app/shared/rueckfrage.service';
import { ListFaceComponent } from 'vrek/components/list-face/list-face.component';
import { getZentraleText } from '../zustaendigkeit/zentrale-text';
import { ZustaendigkeitComponent } from '../zustaendigkeit/zustaendigkeit.component';
import * as ui from './incident.actions.ui';
import {
  Bericht,
  getDelegationRollen,
  getIncidentDetailOriginal,
  getPageState,
  IncidentEingabe,
} from './incident.reducer';

/** The address of the form for a new one, which also opens in a dialog. */
const NEUER_INCIDENT = '/incident-management/incident/null';

/** What is entered: a new incident, or what can be changed of an existing one. */
type Eintragung = IncidentEingabe & MitFotos & { abteilung?: Bericht['abteilungSelected'] };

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
    InzwischenComponent,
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
export class IncidentPage extends FotoSeite implements OnDestroy {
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
    { bild_ids: [] },
    {
      titel: ({ titel }) => titel || this.translate.instant('incident.titel'),
      senden: ({ wert, id }) =>
        new ui.IncidentSpeichernAction(
          wert.bild_ids,
          this.incidentId ? { ...wert, incident_id: this.incidentId, bilder_ids: wert.bild_ids } : wert,
          id,
        ),
      schliessen: () => void this.fertig(),
      seite: () => (this.incidentId ? this.router.url : NEUER_INCIDENT),
    },
  );
  readonly bilder = new FormularFotos('troubletickets', this.eingabe);
  /** Null until an existing incident has arrived. */
  readonly incident = computed<IncidentEingabe | null>(() => {
    const original = this.page().incidentDetailOriginal;
    return this.incidentId && !original ? null : { ...original, ...this.eingabe.wert() };
  });
  /** What somebody else has changed of an existing incident since the user began to change the same. */
  readonly inzwischen = computed(() => {
    const { titel, ort, beschreibung, veranstaltung_id: id } = this.eingabe.inzwischen() ?? {};
    const veranstaltung = this.page().veranstaltungen.find(({ veranstaltung_id }) => veranstaltung_id === id);
    return [titel, ort, beschreibung, veranstaltung?.titel].filter(Boolean).join('\n');
  });
  readonly icons = { close };
  private readonly titelInput = viewChild<IonTextarea>('titelInput');
  private readonly titelFokus: ReturnType<typeof setTimeout>;

  constructor() {
    super();
    this.store.dispatch(new ui.SetzeIncidentDetailIdAction(this.incidentId ?? ''));
    if (this.dialog) {
      this.mitBildschirmSchliessen(this.dialog);
    }
    if (!this.incidentId) {
      this.bilder.beginnen(NEUER_INCIDENT);
    }
    this.store
      .select(getIncidentDetailOriginal)
      .pipe(filter(Boolean), takeUntilDestroyed())
      .subscribe((incident) =>
        this.eingabe.geladen({ ...beschreibungVon(incident), bild_ids: incident.bilder_ids ?? [] }),
      );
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
    if (await this.eingabe.senden()) {
      await this.showToast(this.gespeichert());
    }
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

  private async fertig(): Promise<void> {
    await this.dialog?.dismiss({ result: true, message: this.gespeichert() });
    await this.navController.navigateBack('/incident-management');
  }

  private gespeichert(): string {
    return this.incidentId
      ? 'Der Incident wurde gespeichert.'
      : `Der Incident wurde an die ${this.zentraleText() || 'Zentrale'} oder an die ausgewählte Abteilung übergeben.`;
  }

  private showToast(message: string): Promise<void> {
    return this.notifications.showMessage(message, 2000);
  }

  private uebergeben(): void {
    const { abteilung = null } = this.eingabe.wert();
    this.store.dispatch(
      new ui.BerichtUebergebenAction({ incidentDetail: this.incident(), abteilungSelected: abteilung }),
    );
  }

  /** What follows from a choice is for the slice to say; what comes of it lies in the form. */
  private aendern(action: Action): void {
    this.uebergeben();
    this.store.dispatch(action);
    const { incidentDetail, abteilungSelected: abteilung } = this.page();
    this.eingabe.setzen(this.incidentId ? beschreibungVon(incidentDetail!) : { ...incidentDetail, abteilung });
  }
}

/** All that can be changed of an existing incident. */
const beschreibungVon = ({ titel, beschreibung, ort, veranstaltung_id }: IncidentEingabe) => ({
  titel,
  beschreibung,
  ort,
  veranstaltung_id,
});

function incidentIdOf({ snapshot }: ActivatedRoute): string | null {
  const id: string | undefined = snapshot.params['incident_id'];
  return id && id !== 'null' ? id : null;
}
