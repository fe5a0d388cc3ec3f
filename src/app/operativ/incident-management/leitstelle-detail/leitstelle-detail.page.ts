import { Component, computed, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonToggle } from '@ionic/angular/ion-toggle';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { add, alertCircleOutline, createOutline } from 'ionicons/icons';
import * as op from '@lumra-app/clients/incidents';
import { NotificationService } from '@lumra-app/providers';
import { getAktuelleVeranstaltung } from 'app/operativ/app-state/app.state.reducer';
import { selectKept } from '../../app-state/select-kept';
import { Befehl } from 'app/shared/befehle-menue.service';
import { EventSelectionButtonComponent } from 'app/shared/event-selection-button/event-selection-button.component';
import { DisplayBenutzerPipe } from 'app/shared/pipes/display-benutzer.pipe';
import { Rueckfrage } from 'app/shared/rueckfrage.service';
import { IncidentDetailComponent } from '../incident-detail/incident-detail.component';
import { IncidentDetailPage } from '../incident-detail/incident-detail.page';
import { NeuerIncident } from '../incident/neuer-incident.service';
import { verantwortlicheAbteilung } from '../zustaendigkeit/verantwortung';
import { ZustaendigkeitComponent } from '../zustaendigkeit/zustaendigkeit.component';
import * as ui from './leitstelle-detail.actions.ui';
import * as selectors from './leitstelle-detail.selectors';

/** An incident for the control room: who answers for it, and what is to become of it. */
@Component({
  selector: 'app-leitstelle-detail',
  templateUrl: './leitstelle-detail.page.html',
  styleUrl: './leitstelle-detail.page.scss',
  imports: [
    DisplayBenutzerPipe,
    EventSelectionButtonComponent,
    IncidentDetailComponent,
    IonButton,
    IonFooter,
    IonIcon,
    IonToggle,
    TranslatePipe,
    ZustaendigkeitComponent,
  ],
})
export class LeitstelleDetailPage extends IncidentDetailPage {
  private readonly navController = inject(NavController);
  private readonly neuerIncident = inject(NeuerIncident);
  private readonly notifications = inject(NotificationService);
  private readonly rueckfrage = inject(Rueckfrage);

  protected readonly actions = {
    reset: ui.PageStateResetAction,
    incidentSetzen: ui.SetzeIncidentDetailIdAction,
    meldungAusgewaehlt: ui.MeldungAusgewaehltAction,
    meldungErfassen: ui.PostMeldungErfassenUiAction,
    bildHinzufuegen: ui.BildIdHinzufuegenAction,
    bildEntfernen: ui.BildIdEntfernenAction,
  };
  protected readonly selectedIncidentId = this.store.selectSignal(selectors.getSelectedIncidentId);
  readonly geladen = this.store.selectSignal(this.eigener(selectors.getIncidentDetail));
  protected readonly stand = this.store.selectSignal(this.eigener(selectors.getIncidentDetailOriginal));
  readonly incident = selectKept(this.eigener(selectors.getIncidentDetail));
  readonly laden = this.store.selectSignal(selectors.getLaden);
  readonly fehler = this.store.selectSignal(selectors.getLadefehler);
  readonly selectedMeldung = this.store.selectSignal(selectors.getSelectedMeldung);
  protected readonly bildIds$ = this.store.select(selectors.getIncidentBildIds);

  readonly veranstaltung = this.store.selectSignal(getAktuelleVeranstaltung);
  readonly ungespeichert = this.store.selectSignal(selectors.getUngespeichert);
  readonly auswahlErsetzt = this.store.selectSignal(selectors.getAuswahlErsetzt);
  readonly abteilungen = computed(() => this.incident()?.abteilungen?.map(({ abteilung }) => abteilung) ?? []);
  readonly rollen = this.store.selectSignal(selectors.getDelegationRollen);

  readonly icons = { add, alertCircleOutline };

  /** Choices that were not saved at the last visit are gone. */
  protected override wiederLaden(): void {
    this.neuLaden();
  }

  override datenLaden(): void {
    super.datenLaden();
    this.store.dispatch(new op.GetIncidentBildIdsAction(this.incidentId));
  }

  setzeVeranstaltungrelevanz(relevant: boolean): void {
    this.store.dispatch(new ui.SetzeVeranstaltungsrelevantAction(relevant));
  }

  setzeVerantwortungZentral(zentral: boolean): void {
    this.store.dispatch(new ui.SetzeVerantwortungZentralAction(zentral));
  }

  setzeVerantwortungAbteilung(funktionsbereichId: string): void {
    this.store.dispatch(new ui.SetzeVerantwortungAbteilungAction(funktionsbereichId));
  }

  setzeDelegationRolle(rolle: op.Rolle): void {
    this.store.dispatch(new ui.SetzeDelegationRolleAction(rolle));
  }

  async incidentSpeichern(incident: op.IncidentDetail): Promise<void> {
    const original = this.stand();
    const anderswo =
      incident.verantwortlichkeit_funktionsbereich_id !== original?.verantwortlichkeit_funktionsbereich_id;
    if (
      anderswo &&
      original?.delegation_rolle_id &&
      !(await this.rueckfrage.bestaetigt('ACHTUNG', ...frage(original)))
    ) {
      return;
    }
    // A newer record may have taken the place of the user's choices while the question stood.
    const gesendet = this.geladen();
    if (gesendet && (await this.befehlGeben(new ui.PostIncidentSpeichernUiAction()))) {
      void this.notifications.showMessageParts(gespeichert(gesendet), 2000);
    }
  }

  incidentAbschliessen(): void {
    void this.befehlGeben(new ui.PostIncidentAbschliessenUiAction());
  }

  incidentReaktivieren(): void {
    void this.befehlGeben(new ui.PostIncidentReaktivierenUiAction());
  }

  neuenIncidentAnlegen(): Promise<void> {
    return this.neuerIncident.melden();
  }

  veranstaltungWechseln(): void {
    void this.navController.navigateForward(['/veranstaltung-auswaehlen'], { preserveFragment: true });
  }

  protected override weitereBefehle(incident: op.IncidentDetail): Befehl[] {
    const bearbeiten = {
      text: 'Incident bearbeiten',
      icon: createOutline,
      ausfuehren: () => this.navController.navigateForward(['/incident-management/incident', incident.incident_id]),
    };
    const darf = incident.berechtigung?.benutzer_ist_manager || !incident.ist_abgeschlossen;
    return [...(darf ? [bearbeiten] : []), ...super.weitereBefehle(incident)];
  }
}

/** Plain and bold parts in turn. */
function frage({ delegation_rolle, aktueller_benutzer }: op.IncidentDetail): string[] {
  const weiter = ' Soll die Speicherung trotzdem durchgeführt werden?';
  return [
    `Der Fall wurde bereits delegiert${delegation_rolle ? ': ' : ''}`,
    delegation_rolle?.titel ?? '',
    ...(aktueller_benutzer
      ? [' und ist dem Benutzer ', aktueller_benutzer.display_vorname_nachname ?? '', ` zugewiesen.${weiter}`]
      : [weiter]),
  ];
}

function gespeichert(incident: op.IncidentDetail): string[] {
  const text = 'Der Incident wurde gespeichert';
  if (incident.ist_verantwortlichkeit_zentrale) {
    return [`${text} und an die `, 'Zentrale', ' delegiert'];
  }
  return incident.ist_verantwortlichkeit_abteilung
    ? [`${text} und an Abteilung `, verantwortlicheAbteilung(incident)?.bezeichnung ?? '', ' delegiert']
    : [text];
}
