import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { NavigationEnd, Router } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonTabBar } from '@ionic/angular/ion-tab-bar';
import { IonTabButton } from '@ionic/angular/ion-tab-button';
import { NavController } from '@ionic/angular/nav-controller';
import { Store } from '@ngrx/store';
import {
  alertCircle,
  alertCircleOutline,
  chatbubble,
  chatbubbleOutline,
  checkmarkCircle,
  checkmarkCircleOutline,
  document,
  documentOutline,
  home,
  homeOutline,
} from 'ionicons/icons';
import { filter, map } from 'rxjs';
import { NetworkService } from '@lumra-app/providers';
import { TabsComponent } from 'app/shared/tabs.component';
import {
  getAktuelleVeranstaltung,
  getAktuelleVeranstaltungenFehler,
  getAktuelleVeranstaltungenLaden,
  getAktuelleVeranstaltungZuletztGewaehlt,
  getVeranstaltungDeckblatt,
} from '../app-state/app.state.reducer';
import * as ui from './veranstaltung.actions.ui';

const tabs = [
  { titel: 'Home', icon: home, iconOutline: homeOutline, tab: 'veranstaltung-home' },
  { titel: 'Aktionen', icon: alertCircle, iconOutline: alertCircleOutline, tab: 'aktionen' },
  { titel: 'Mitteilungen', icon: chatbubble, iconOutline: chatbubbleOutline, tab: 'mitteilungen' },
  { titel: 'Dokumente', icon: document, iconOutline: documentOutline, tab: 'dokumente' },
  {
    titel: 'Checklisten',
    icon: checkmarkCircle,
    iconOutline: checkmarkCircleOutline,
    tab: 'funktionsbereiche-checklisten',
  },
];

/** The frame around everything that belongs to the chosen event. */
@Component({
  selector: 'app-veranstaltung',
  templateUrl: './veranstaltung.page.html',
  styleUrl: './veranstaltung.page.scss',
  imports: [IonButton, IonIcon, IonLabel, IonTabBar, IonTabButton, TabsComponent],
  host: { '(ionViewWillEnter)': 'viewWillEnterPage()' },
})
export class VeranstaltungPage {
  private readonly store = inject(Store);
  private readonly router = inject(Router);
  private readonly navController = inject(NavController);
  private readonly deckblatt = this.store.selectSignal(getVeranstaltungDeckblatt);

  private readonly aktuelle = this.store.selectSignal(getAktuelleVeranstaltung);
  private readonly gewaehlte = this.store.selectSignal(getAktuelleVeranstaltungZuletztGewaehlt);
  private readonly listeLaden = this.store.selectSignal(getAktuelleVeranstaltungenLaden);

  readonly listeFehler = this.store.selectSignal(getAktuelleVeranstaltungenFehler);
  /** The chosen event is not among the current ones: its tabs get no new data. */
  readonly istVerschwunden = computed(() => !!this.gewaehlte() && !this.aktuelle() && !this.listeLaden());
  readonly tabs = tabs;
  readonly tabsOhneAktionen = tabs.filter(({ tab }) => tab !== 'aktionen');
  /** All until the cover sheet says that there are no actions: a tab that comes later moves others under the thumb. */
  readonly sichtbareTabs = computed(() =>
    this.deckblatt() && !this.deckblatt()?.aktionen?.length ? this.tabsOhneAktionen : this.tabs,
  );
  /** Without an address the kit leaves the tabs out of the keyboard's way. */
  readonly adresse = computed(() => `/veranstaltung/${encodeURIComponent(this.gewaehlte()?.veranstaltung_id ?? '')}/`);
  readonly isNetworkConnected = toSignal(inject(NetworkService).isOnline());

  /** The last part of the address: a tab's name, or something below a tab, which has the whole screen to itself. */
  readonly ort = toSignal(
    this.router.events.pipe(
      filter((event) => event instanceof NavigationEnd),
      map(({ urlAfterRedirects }) => urlAfterRedirects),
      filter((url) => url.startsWith('/veranstaltung/')),
      map((url) => url.split(/[?#]/)[0].split('/').at(-1)),
    ),
  );
  readonly istTab = computed(() => tabs.some(({ tab }) => tab === this.ort()));

  viewWillEnterPage(): void {
    this.store.dispatch(new ui.PageStateResetAction());
    this.ladeDaten();
  }

  ladeDaten(): void {
    this.store.dispatch(new ui.PageLoadDataAction());
  }

  veranstaltungWechseln(): void {
    void this.navController.navigateForward('/veranstaltung-auswaehlen');
  }
}
