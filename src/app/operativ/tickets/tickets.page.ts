/*
 * Shows the tickets that were sent and leads to the form for a new one. The page holds no data
 * itself: it dispatches a load action and reads list, loading and error from the store as signals.
 */
import { Component, inject } from '@angular/core';
import { Router } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import { NavController } from '@ionic/angular/nav-controller';
import { Store } from '@ngrx/store';
import { TranslatePipe } from '@ngx-translate/core';
import { ListPageComponent } from 'app/shared/list-page/list-page.component';
import { wann } from 'vrek/wann';
import * as ui from './tickets.actions.ui';
import {
  getTroubleTicketsGesendete,
  getUiZeigeTroubleTicketsGesendeteLadefehler,
  getUiZeigeTroubleTicketsGesendeteLaden,
} from './tickets.reducer';

/**
 * Ionic fires ionViewWillEnter on a return to a kept page too, when no new component is made. Thus
 * the list is queried again after a ticket has been written.
 */
@Component({
  selector: 'app-tickets',
  templateUrl: './tickets.page.html',
  imports: [IonButton, IonFooter, ListPageComponent, TranslatePipe],
  host: { '(ionViewWillEnter)': 'ticketsErneutLaden()' },
})
export class TicketsPage {
  private readonly store = inject(Store);
  private readonly router = inject(Router);
  private readonly navController = inject(NavController);

  readonly tickets = this.store.selectSignal(getTroubleTicketsGesendete);
  readonly laden = this.store.selectSignal(getUiZeigeTroubleTicketsGesendeteLaden);
  readonly ladefehler = this.store.selectSignal(getUiZeigeTroubleTicketsGesendeteLadefehler);
  readonly wann = wann;

  ticketsErneutLaden(): void {
    this.store.dispatch(new ui.PageLoadDataAction());
  }

  /**
   * Hands the present address to the form without its query: from /tickets?a=1 it takes /tickets.
   */
  neuesTicket(): void {
    const [returnUrl] = this.router.url.split('?');
    void this.navController.navigateForward('/ticket', { queryParams: { returnUrl } });
  }
}
