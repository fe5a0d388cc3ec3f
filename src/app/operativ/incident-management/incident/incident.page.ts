import { Component, computed, effect, DestroyRef, inject, OnDestroy, viewChild } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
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
import { Store } from '@ngrx/store';
import { TranslatePipe } from '@ngx-translate/core';
import { close } from 'ionicons/icons';
import { EMPTY } from 'rxjs';
import * as op from '@lumra-app/clients/incidents';
import { NotificationService } from '@lumra-app/providers';
import { getZugriffIncidentManagement } from 'app/navi/navi.reducer';
import { BilderListe } from 'app/shared/bilder/bilder-liste';
import { FotoService } from 'app/shared/bilder/foto.service';
import { FotosComponent } from 'app/shared/bilder/fotos.component';
import { CommandService } from 'app/shared/formular/command.service';
import { Eingabe } from 'app/shared/formular/eingabe';
import { ladeNachLuecke } from 'app/shared/lade-nach-luecke';
import { PageHeaderComponent } from 'app/shared/page-header/page-header.component';
import { ListFaceComponent } from 'vrek/components/list-face/list-face.component';
import type { AnzeigeBild } from 'vrek/components/bild-vorschau';
import { getZentraleText } from '../zustaendigkeit/zentrale-text';
import { ZustaendigkeitComponent } from '../zustaendigkeit/zustaendigkeit.component';
import * as ui from './incident.actions.ui';
import { Entwurf, getDelegationRollen, getEntwurf, getPageState, initialPageState } from './incident.reducer';

const ORDNER = 'troubletickets';

/**
 * Reports a new incident or changes what an existing one says. In a dialog it is always a new one: the address there is
 * that of the screen below.
 */
@Component({
  selector: 'app-incident',
  templateUrl: './incident.page.html',
  imports: [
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
  private readonly fotos = inject(FotoService);
  private readonly navController = inject(NavController);
  private readonly notifications = inject(NotificationService);
  private readonly route = inject(ActivatedRoute);
  private readonly store = inject(Store);
  readonly dialog = inject(IonModalToken, { optional: true });

  /** Null for a new incident. */
  readonly incidentId = this.dialog ? null : incidentIdOf(this.route);
  readonly page = this.store.selectSignal(getPageState);
  readonly incident = computed(() => this.page().incidentDetail);
  readonly delegationRollen = this.store.selectSignal(getDelegationRollen);
  readonly zugriff = this.store.selectSignal(getZugriffIncidentManagement);
  private readonly entwurf = this.store.selectSignal(getEntwurf);
  private readonly zentraleText = this.store.selectSignal(getZentraleText);

  /** Keeps a new incident on the device: a phone may end the app while its camera is open. */
  readonly eingabe = new Eingabe(() => 'incident', {
    ...getEntwurf.projector(initialPageState),
    bildIds: [] as string[],
  });
  /** From then on the draft is no longer this form's: a refusal brings it back for the next one. */
  private gesendet = false;
  readonly bilder = new BilderListe();
  readonly icons = { close };
  private readonly titelInput = viewChild<IonInput>('titelInput');
  private readonly titelFokus: ReturnType<typeof setTimeout>;

  constructor() {
    this.store.dispatch(new ui.SetzeIncidentDetailIdAction(this.incidentId ?? ''));
    if (!this.incidentId) {
      this.eingabe.beginnen();
      const { bildIds, ...entwurf } = this.eingabe.wert();
      this.store.dispatch(new ui.EntwurfFortsetzenAction(entwurf));
      this.bilder.laden(bildIds, () => EMPTY);
      effect(() => this.merken(this.entwurf()));
      void this.fotoAnhaengen(this.fotos.fotoNachNeustart(ORDNER, '/incident-management/incident/null'));
    }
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

  /** Whoever leaves the form drops what is in it. */
  back(): void {
    if (!this.incidentId && !this.gesendet) {
      this.eingabe.leeren();
    }
    this.store.dispatch(new ui.SetzeIncidentDetailIdAction(''));
  }

  schliessen(): void {
    void this.dialog?.dismiss();
  }

  changeVeranstaltung(veranstaltungId: string): void {
    if (veranstaltungId) {
      this.store.dispatch(new ui.SetzeVeranstaltungsIdAction(veranstaltungId));
    }
  }

  setzeTitel(titel: string): void {
    this.store.dispatch(new ui.SetzeIncidentTitelAction(titel));
  }

  setzeBeschreibung(beschreibung: string): void {
    this.store.dispatch(new ui.SetzeIncidentBeschreibungAction(beschreibung));
  }

  setzeOrt(ort: string): void {
    this.store.dispatch(new ui.SetzeIncidentOrtAction(ort));
  }

  setzeVerantwortungZentral(): void {
    this.store.dispatch(new ui.SetzeIncidentZentraleAction());
  }

  setzeVerantwortungAbteilung(funktionsbereichId: string): void {
    const abteilung = this.zugriff()?.anlegen?.abteilungen?.find(
      (each) => each.funktionsbereich_id === funktionsbereichId,
    );
    this.store.dispatch(new ui.SetzeIncidentAbteilungAction(abteilung ?? null));
  }

  setzeDelegationRolle(rolle: op.Rolle): void {
    this.store.dispatch(new ui.SetzeIncidentDelegationRolleAction(rolle));
  }

  fotoErstellen(): Promise<void> {
    return this.fotoAnhaengen(this.fotos.fotoErstellen(ORDNER));
  }

  fotoAuswaehlen(): Promise<void> {
    return this.fotoAnhaengen(this.fotos.fotoAuswaehlen(ORDNER));
  }

  /** The form stays as it is until the server has taken the incident. */
  async ok(): Promise<void> {
    if (!this.incident()?.titel) {
      await this.notifications.showMessageWithOk(
        'Bitte einen Titel angeben. Sonst kann der Incident nicht gespeichert werden.',
      );
      return;
    }
    const eingabe = this.eingabe.wert();
    const speichern = new ui.IncidentSpeichernAction(this.bilder.bildIds);
    const angekommen = await this.eingabe.senden(() => this.commands.sendFor(speichern));
    const { destroyed } = this.destroyRef;
    if (!angekommen) {
      if (destroyed && !this.incidentId) {
        this.eingabe.setzen(eingabe); // for the next time that the form is opened
      }
      return;
    }
    this.gesendet = true;
    const message = this.incidentId
      ? 'Der Incident wurde gespeichert.'
      : `Der Incident wurde an die ${this.zentraleText() || 'Zentrale'} oder an die ausgewählte Abteilung übergeben.`;
    await this.showToast(message);
    if (!destroyed) {
      this.back();
      await this.dialog?.dismiss({ result: true, message });
      await this.navController.navigateBack('/incident-management');
    }
  }

  private showToast(message: string): Promise<void> {
    return this.notifications.showMessage(message, 2000);
  }

  bildEntfernen(bildId: string): void {
    this.bilder.entfernen(bildId);
    this.merken(this.entwurf());
  }

  private merken(entwurf: Entwurf): void {
    if (!this.gesendet) {
      this.eingabe.setzen({ ...entwurf, bildIds: this.bilder.bildIds });
    }
  }

  private async fotoAnhaengen(aufnahme: Promise<AnzeigeBild | null>): Promise<void> {
    const foto = await aufnahme;
    if (foto) {
      this.bilder.hinzufuegen(foto);
      this.merken(this.entwurf());
    }
  }
}

function incidentIdOf({ snapshot }: ActivatedRoute): string | null {
  const id: string | undefined = snapshot.params['incident_id'];
  return id && id !== 'null' ? id : null;
}
