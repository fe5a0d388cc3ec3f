import { Component, computed, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonIcon } from '@ionic/angular/ion-icon';
import { Store } from '@ngrx/store';
import { TranslatePipe } from '@ngx-translate/core';
import { people, peopleOutline } from 'ionicons/icons';
import { getZugriffIncidentManagement } from 'app/navi/navi.reducer';
import { BefehleMenue } from 'app/shared/befehle-menue.service';
import { selectKept } from '../../app-state/select-kept';
import { IncidentListeComponent } from '../incident-liste/incident-liste.component';
import { NeuerIncident } from '../incident/neuer-incident.service';
import * as ui from './incident-abteilungsleitstelle.actions.ui';
import {
  getAbteilung,
  getEingang,
  getGroupedListeVerantwortung,
  getListeItems,
  getPageState,
  getPageTitel,
  getSelectedVeranstaltungsIds,
} from './incident-abteilungsleitstelle.reducer';

/** What reaches the control room of a department, and which of its roles sees to it. */
@Component({
  selector: 'app-incident-abteilungsleitstelle',
  template: `
    <app-incident-liste
      detail="leitstelle-detail"
      [titel]="titel()"
      [ui]="ui"
      [slice]="slice()"
      [veranstaltungsIds]="veranstaltungsIds()"
      [eingang]="abteilung() ? eingang() : []"
      [liste]="liste()"
      [gruppen]="gruppen()"
      [leerText]="abteilung() ? 'incidents.leer' : 'incidents.ohneLeitstand'"
    >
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
  host: { '(ionViewWillEnter)': 'viewWillEnterPage()' },
})
export class IncidentAbteilungsleitstellePage {
  private readonly store = inject(Store);
  private readonly menue = inject(BefehleMenue);
  private readonly neuerIncident = inject(NeuerIncident);
  private readonly zugriff = this.store.selectSignal(getZugriffIncidentManagement);

  readonly ui = ui;
  readonly titel = this.store.selectSignal(getPageTitel);
  readonly slice = this.store.selectSignal(getPageState);
  readonly veranstaltungsIds = this.store.selectSignal(getSelectedVeranstaltungsIds);
  readonly abteilung = this.store.selectSignal(getAbteilung);
  readonly abteilungen = computed(() => this.zugriff()?.leitstand_abteilungen ?? []);
  readonly eingang = selectKept(getEingang);
  readonly liste = selectKept(getListeItems);
  readonly gruppen = selectKept(getGroupedListeVerantwortung);
  readonly peopleOutline = peopleOutline;

  constructor() {
    const [erste] = this.abteilungen();
    if (erste) {
      this.store.dispatch(new ui.SetzeAbteilungAction(erste));
    }
  }

  viewWillEnterPage(): void {
    this.store.dispatch(new ui.PageStateResetAction());
  }

  presentLeitstandwechsel(): Promise<void> {
    return this.menue.oeffnen(
      this.abteilungen().map((abteilung) => ({
        text: abteilung.bezeichnung,
        icon: people,
        ausfuehren: () => this.store.dispatch(new ui.SetzeAbteilungAction(abteilung)),
      })),
      'Abteilungsleitstand auswählen',
    );
  }

  neuenIncidentAnlegen(): Promise<void> {
    return this.neuerIncident.melden();
  }
}
