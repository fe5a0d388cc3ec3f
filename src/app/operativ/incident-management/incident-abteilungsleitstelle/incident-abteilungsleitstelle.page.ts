/*
 * Shows the incidents of one department's control room and lets the user switch between the
 * departments open to them. Layout and most of the behaviour come from the shared list component
 * and the base class, to which this page hands its actions, selectors and texts. On creation it
 * sets the first available department; that action makes the reducer store it and the effects load
 * its data.
 */
import { Component, computed, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { people, peopleOutline } from 'ionicons/icons';
import { getZugriffIncidentManagement } from 'app/navi/navi.reducer';
import { BefehleMenue } from 'app/shared/befehle-menue.service';
import { IncidentListeComponent } from '../incident-liste/incident-liste.component';
import { IncidentListePage } from '../incident-liste/incident-liste.page';
import { NeuerIncident } from '../incident/neuer-incident.service';
import * as ui from './incident-abteilungsleitstelle.actions.ui';
import * as selectors from './incident-abteilungsleitstelle.reducer';

/** What reaches the control room of a department, and which of its roles sees to it. */
@Component({
  selector: 'app-incident-abteilungsleitstelle',
  template: `
    <app-incident-liste [seite]="this">
      @if (abteilungen().length > (abteilung() ? 1 : 0)) {
        <ion-button
          leiste
          [attr.aria-label]="'incidents.leitstandWechseln' | translate"
          (click)="presentLeitstandwechsel()"
        >
          <ion-icon slot="icon-only" aria-hidden="true" [icon]="peopleOutline" />
        </ion-button>
      }
      <ion-footer class="commands">
        <ion-button (click)="neuenIncidentAnlegen()">{{ 'incident.neu' | translate }}</ion-button>
      </ion-footer>
    </app-incident-liste>
  `,
  imports: [IncidentListeComponent, IonButton, IonFooter, IonIcon, TranslatePipe],
})
export class IncidentAbteilungsleitstellePage extends IncidentListePage {
  protected readonly ui = ui;
  protected readonly detail = 'leitstelle-detail';
  private readonly menue = inject(BefehleMenue);
  private readonly neuerIncident = inject(NeuerIncident);
  private readonly zugriff = this.store.selectSignal(getZugriffIncidentManagement);
  private readonly eingangDerAbteilung = this.store.selectSignal(selectors.getEingang);

  readonly titel = this.store.selectSignal(selectors.getPageTitel);
  readonly abteilung = this.store.selectSignal(selectors.getAbteilung);
  /**
   * Empty as long as no access data is there, so the code below needs no check for null.
   */
  readonly abteilungen = computed(() => this.zugriff()?.leitstand_abteilungen ?? []);
  /**
   * Without a department no request goes out, so an empty list takes the place of the stored one.
   */
  override readonly eingang = computed(() => (this.abteilung() ? this.eingangDerAbteilung() : []));
  override readonly listeCount = this.store.selectSignal(selectors.getListeCount);
  readonly gruppen = this.store.selectSignal(selectors.getGroupedListeVerantwortung);
  /**
   * Tells apart a department without incidents and a user for whom no department is chosen.
   */
  override readonly leerText = () => (this.abteilung() ? 'incidents.leer' : 'incidents.ohneLeitstand');
  readonly peopleOutline = peopleOutline;

  constructor() {
    super();
    // The departments are read just once here. If they arrive later, the user chooses through the
    // button: without a chosen department one is enough to show it (1 > 0), with one chosen it
    // takes a second (1 > 1 is false).
    const [erste] = this.abteilungen();
    if (erste) {
      this.store.dispatch(new ui.SetzeAbteilungAction(erste));
    }
  }

  presentLeitstandwechsel(): Promise<void> {
    return this.menue.oeffnen(
      this.abteilungen().map((abteilung) => ({
        text: abteilung.bezeichnung,
        icon: people,
        // Choosing the department already shown keeps its incidents on screen and loads them
        // again.
        ausfuehren: () => this.store.dispatch(new ui.SetzeAbteilungAction(abteilung)),
      })),
      'Abteilungsleitstand auswählen',
    );
  }

  neuenIncidentAnlegen(): Promise<void> {
    return this.neuerIncident.melden();
  }

  /**
   * A method is available even while the base class constructor runs; fields of this class are set
   * only after super() has returned.
   */
  protected selectors() {
    return selectors;
  }
}
