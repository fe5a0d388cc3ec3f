import { AsyncPipe, DatePipe } from '@angular/common';
import { Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import { Store } from '@ngrx/store';
import { checkmarkCircle, chevronForward } from 'ionicons/icons';
import type { Veranstaltung } from '@lumra-app/clients/veranstaltungen';
import { PageHeaderComponent } from 'app/shared/page-header/page-header.component';
import { PageRefresherDirective } from 'app/shared/page-refresher.directive';
import { VERANSTALTUNG_ID_KEY } from 'app/storage-keys';
import { ListFaceComponent } from 'vrek/components/list-face/list-face.component';
import { parseUtc } from 'vrek/utc';
import { AktuelleVeranstaltungSetzenAction } from '../app-state/actions/veranstaltung.actions';
import { getAktuelleVeranstaltung } from '../app-state/app.state.reducer';
import * as ui from './veranstaltung-auswaehlen.actions.ui';
import {
  getUiZeigeVeranstaltungenAktuelleLadefehler,
  getUiZeigeVeranstaltungenAktuelleLaden,
  getVeranstaltungenAktuelle,
} from './veranstaltung-auswaehlen.reducer';

@Component({
  selector: 'app-veranstaltung-auswaehlen',
  templateUrl: './veranstaltung-auswaehlen.page.html',
  styleUrl: './veranstaltung-auswaehlen.page.scss',
  imports: [
    AsyncPipe,
    DatePipe,
    IonContent,
    IonIcon,
    IonRefresher,
    IonRefresherContent,
    ListFaceComponent,
    PageHeaderComponent,
    PageRefresherDirective,
  ],
  host: { '(ionViewWillEnter)': 'viewWillEnterPage()' },
})
export class VeranstaltungAuswaehlenPage {
  private readonly store = inject(Store);

  readonly aktuelleVeranstaltung$ = this.store.select(getAktuelleVeranstaltung);
  readonly veranstaltungen$ = this.store.select(getVeranstaltungenAktuelle);
  readonly laden$ = this.store.select(getUiZeigeVeranstaltungenAktuelleLaden);
  readonly ladefehler$ = this.store.select(getUiZeigeVeranstaltungenAktuelleLadefehler);
  readonly parseUtc = parseUtc;
  readonly checkmarkCircle = checkmarkCircle;
  readonly chevronForward = chevronForward;

  viewWillEnterPage(): void {
    this.store.dispatch(new ui.PageStateResetAction());
    this.pageAktualisieren();
  }

  pageAktualisieren(): void {
    this.store.dispatch(new ui.PageLoadDataAction());
  }

  /** What follows from the choice, the navigation too, is the business of the root handlers. */
  veranstaltungAusweahlen(veranstaltung: Veranstaltung): void {
    localStorage.setItem(VERANSTALTUNG_ID_KEY, veranstaltung.veranstaltung_id);
    this.store.dispatch(new AktuelleVeranstaltungSetzenAction(veranstaltung));
  }
}
