/*
 * Derives the tabs from the user's rights and the counters, and decides which of them opens.
 * Whenever the rights change, the first open tab becomes the remembered route; `merkeRoute` can
 * replace it until the next change. Each time the view is about to enter, the page resets its
 * slice, asks for fresh counters and navigates to the remembered route.
 */
import { Component, computed, inject } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { Router } from '@angular/router';
import { IonBadge } from '@ionic/angular/ion-badge';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonTabBar } from '@ionic/angular/ion-tab-bar';
import { IonTabButton } from '@ionic/angular/ion-tab-button';
import { Store } from '@ngrx/store';
import { TranslatePipe } from '@ngx-translate/core';
import { businessOutline, peopleOutline, personOutline } from 'ionicons/icons';
import { NetworkService } from '@lumra-app/providers';
import { getZugriffIncidentManagement } from 'app/navi/navi.reducer';
import { TabsComponent } from 'app/shared/tabs.component';
import { selectKept } from '../../app-state/select-kept';
import { PageLoadDataAction, PageStateResetAction } from './incident-main.actions.ui';
import { getCounter } from './incident-main.reducer';

/** The frame around the lists of incidents: a tab for each place that the user works in. */
@Component({
  selector: 'app-incident-main',
  templateUrl: './incident-main.page.html',
  imports: [IonBadge, IonIcon, IonLabel, IonTabBar, IonTabButton, TabsComponent, TranslatePipe],
  styles: `
    ion-badge {
      padding: 2px 5px;
      font-size: 12px;
    }
  `,
  host: { '(ionViewWillEnter)': 'viewWillEnterPage()' },
})
export class IncidentMainPage {
  private readonly store = inject(Store);
  private readonly router = inject(Router);
  private readonly zugriffIncidentManagement = this.store.selectSignal(getZugriffIncidentManagement);
  private readonly counter = selectKept(getCounter);
  /** The tab that the user left the area on, unless the rights have changed since. */
  private routeForOutlet = '';

  /**
   * The order of the entries matters, as the first open one is the default. With
   * `hat_abteilung_leitstand` alone, `incident-abteilungsleitstelle` comes first and
   * `meine-aufgaben` second. The last entry is open to everybody, so the list is never empty and
   * `tabs()[0]` exists even before any rights have arrived.
   */
  readonly tabs = computed(() => {
    const [zugriff, counter] = [this.zugriffIncidentManagement(), this.counter()];
    return [
      {
        tab: 'incident-leitzentrale',
        titel: 'incidents.leitzentrale',
        icon: businessOutline,
        anzahl: counter?.anzahl_zentrale,
        offen: zugriff?.hat_zentrale_leitstand,
      },
      {
        tab: 'incident-abteilungsleitstelle',
        titel: 'incidents.abteilung',
        icon: peopleOutline,
        anzahl: counter?.anzahl_abteilung,
        offen: zugriff?.hat_abteilung_leitstand,
      },
      {
        tab: 'meine-aufgaben',
        titel: 'incidents.meineAufgaben',
        icon: personOutline,
        anzahl: counter?.anzahl_meine,
        offen: true,
      },
    ]
      .filter(({ offen }) => offen)
      .map((eintrag) => ({ ...eintrag, route: `/incident-management/${eintrag.tab}` }));
  });
  /** Agreed with others who build on this app, like the names of the slice. */
  readonly isNetworkConnected = toSignal(inject(NetworkService).isOnline());

  constructor() {
    // The store emits the present rights on subscribing, so `routeForOutlet` is filled before the
    // view enters for the first time.
    this.store
      .select(getZugriffIncidentManagement)
      .pipe(takeUntilDestroyed())
      .subscribe(() => this.merkeRoute(this.tabs()[0].route));
  }

  viewWillEnterPage(): void {
    // The reset has to come before the loading: the other way round it would wipe out the
    // `counterLaden` that the request has just set.
    this.store.dispatch(new PageStateResetAction());
    this.ladeDaten();
    // Replaces the address of the bare frame in the history, so that going back does not lead to a
    // page without a tab.
    void this.router.navigateByUrl(this.routeForOutlet, { replaceUrl: true });
  }

  ladeDaten(): void {
    this.store.dispatch(new PageLoadDataAction());
  }

  merkeRoute(route: string): void {
    this.routeForOutlet = route;
  }
}
