/*
 * Hands the template the tenant's data and the page state from the store, and lets it request the
 * tenant configuration again. Data flows one way: the page reads through selectors and changes
 * nothing itself, it only dispatches.
 */
import { AsyncPipe } from '@angular/common';
import { Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { Store } from '@ngrx/store';
import { TranslatePipe } from '@ngx-translate/core';
import { callOutline, mailOutline } from 'ionicons/icons';
import { GetMandantClientConfigAction } from '@lumra-app/clients/api';
import { getMandantStammOptions, getPageState } from '@lumra-app/mandant/reducer';
import { ListFaceComponent } from 'vrek/components/list-face/list-face.component';
import { PageHeaderComponent } from 'app/shared/page-header/page-header.component';

@Component({
  selector: 'app-impressum',
  templateUrl: './impressum.page.html',
  imports: [AsyncPipe, IonContent, IonIcon, ListFaceComponent, PageHeaderComponent, TranslatePipe],
})
export class ImpressumPage {
  private readonly store = inject(Store);

  readonly mandantStammOptions$ = this.store.select(getMandantStammOptions);
  readonly config = this.store.selectSignal(getPageState);
  /**
   * A template reaches only members of its class, so the imported icons are repeated as fields.
   */
  readonly callOutline = callOutline;
  readonly mailOutline = mailOutline;

  /**
   * Returns at once without a result; whatever comes of the action can reach this page only
   * through the two selections above.
   */
  neuLaden(): void {
    this.store.dispatch(new GetMandantClientConfigAction());
  }
}
