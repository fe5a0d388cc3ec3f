import { AsyncPipe } from '@angular/common';
import { Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { Store } from '@ngrx/store';
import { TranslatePipe } from '@ngx-translate/core';
import { chevronForward } from 'ionicons/icons';
import * as op from '@lumra-app/clients/api';
import { MandantSetzenAction } from '@lumra-app/mandant/actions';
import { PageHeaderComponent } from 'app/shared/page-header/page-header.component';
import { PageRefresherDirective } from 'app/shared/page-refresher.directive';
import { MANDANT_ID_KEY } from 'app/storage-keys';
import { ListFaceComponent } from 'vrek/components/list-face/list-face.component';
import * as ui from './mandanten-auswahl.actions.ui';
import { getMandant, getMandanten, getMandantenFehler, getMandantenLaden } from './mandanten-auswahl.reducer';

@Component({
  selector: 'app-mandanten-auswahl',
  templateUrl: './mandanten-auswahl.page.html',
  styleUrl: './mandanten-auswahl.page.scss',
  imports: [
    AsyncPipe,
    IonContent,
    IonIcon,
    IonRefresher,
    IonRefresherContent,
    IonSpinner,
    ListFaceComponent,
    PageHeaderComponent,
    PageRefresherDirective,
    TranslatePipe,
  ],
  host: { '(ionViewWillEnter)': 'viewWillEnterPage()' },
})
export class MandantenAuswahlPage {
  private readonly store = inject(Store);

  readonly mandanten$ = this.store.select(getMandanten);
  readonly mandantenLaden$ = this.store.select(getMandantenLaden);
  readonly mandantenFehler$ = this.store.select(getMandantenFehler);
  readonly mandant$ = this.store.select(getMandant);
  readonly chevronForward = chevronForward;

  viewWillEnterPage(): void {
    this.store.dispatch(new ui.PageStateResetAction());
    this.mandantenLaden();
  }

  mandantenLaden(): void {
    this.store.dispatch(new op.GetMeineMandantenAction(true, 50, 50));
  }

  /** What follows from the choice, the navigation too, is the business of the root handlers. */
  mandantAuswaehlen(mandant: op.MandantInfo): void {
    localStorage.setItem(MANDANT_ID_KEY, mandant.mandant_id);
    this.store.dispatch(new MandantSetzenAction(mandant));
  }
}
