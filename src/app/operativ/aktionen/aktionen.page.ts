import { AsyncPipe } from '@angular/common';
import { Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import { Store } from '@ngrx/store';
import type { Aktion } from '@lumra-app/clients/veranstaltungen';
import { FoldRowComponent } from 'app/shared/fold-row/fold-row.component';
import { MarkdownComponent } from 'app/shared/markdown/markdown.component';
import { PageHeaderComponent } from 'app/shared/page-header/page-header.component';
import { PageRefresherDirective } from 'app/shared/page-refresher.directive';
import { ListFaceComponent } from 'vrek/components/list-face/list-face.component';
import { PageLoadDataAction } from '../app-state/actions/veranstaltung.actions';
import { getVeranstaltungDeckblattFehler, getVeranstaltungDeckblattLaden } from '../app-state/app.state.reducer';
import * as ui from './aktionen.actions.ui';
import { getAktionen } from './aktionen.reducer';

@Component({
  selector: 'app-aktionen',
  templateUrl: './aktionen.page.html',
  imports: [
    AsyncPipe,
    FoldRowComponent,
    IonContent,
    IonRefresher,
    IonRefresherContent,
    ListFaceComponent,
    MarkdownComponent,
    PageHeaderComponent,
    PageRefresherDirective,
  ],
  host: { '(ionViewWillEnter)': 'viewWillEnterPage()' },
})
export class AktionenPage {
  private readonly store = inject(Store);

  readonly aktionen$ = this.store.select(getAktionen);
  readonly veranstaltungDeckblattLaden$ = this.store.select(getVeranstaltungDeckblattLaden);
  readonly veranstaltungDeckblattFehler$ = this.store.select(getVeranstaltungDeckblattFehler);

  viewWillEnterPage(): void {
    this.store.dispatch(new ui.PageStateResetAction());
    this.aktionenErneutLaden();
  }

  aktionenErneutLaden(): void {
    this.store.dispatch(new PageLoadDataAction());
  }

  toggleAktion({ aktion_id }: Aktion): void {
    this.store.dispatch(new ui.ToggleAktionAction(aktion_id));
  }
}
