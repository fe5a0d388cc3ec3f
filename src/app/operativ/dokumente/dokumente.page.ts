import { AsyncPipe, NgTemplateOutlet } from '@angular/common';
import { Component, inject, viewChild } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import { IonSearchbar } from '@ionic/angular/ion-searchbar';
import { Store } from '@ngrx/store';
import { TranslatePipe } from '@ngx-translate/core';
import { documentTextOutline } from 'ionicons/icons';
import type { Dokument } from '@lumra-app/clients/veranstaltungen';
import { apiPath } from '@lumra-app/providers';
import { DocumentOpener } from 'app/shared/document-viewer/document-opener.service';
import { FoldRowComponent } from 'app/shared/fold-row/fold-row.component';
import { PageHeaderComponent } from 'app/shared/page-header/page-header.component';
import { PageRefresherDirective } from 'app/shared/page-refresher.directive';
import { ListFaceComponent } from 'vrek/components/list-face/list-face.component';
import { getAktuelleVeranstaltung } from '../app-state/app.state.reducer';
import * as ui from './dokumente.actions.ui';
import {
  getAllgemeineDokumente,
  getAnzahlAllgemeineDokumente,
  getAnzahlSpieltagDokumente,
  getDokumente,
  getFilterString,
  getSpieltagsDokumente,
  getUiZeigeVeranstaltungDokumenteLadefehler,
  getUiZeigeVeranstaltungDokumenteLaden,
  OHNE_GRUPPE,
} from './dokumente.reducer';

@Component({
  selector: 'app-dokumente',
  templateUrl: './dokumente.page.html',
  imports: [
    AsyncPipe,
    FoldRowComponent,
    IonContent,
    IonIcon,
    IonRefresher,
    IonRefresherContent,
    IonSearchbar,
    ListFaceComponent,
    NgTemplateOutlet,
    PageHeaderComponent,
    PageRefresherDirective,
    TranslatePipe,
  ],
  host: { '(ionViewWillEnter)': 'viewWillEnterPage()' },
})
export class DokumentePage {
  private readonly store = inject(Store);
  private readonly documentOpener = inject(DocumentOpener);
  private readonly suchfeld = viewChild(IonSearchbar);

  readonly dokumente$ = this.store.select(getDokumente);
  readonly aktuelleVeranstaltung$ = this.store.select(getAktuelleVeranstaltung);
  readonly filterString$ = this.store.select(getFilterString);
  readonly laden$ = this.store.select(getUiZeigeVeranstaltungDokumenteLaden);
  readonly ladefehler$ = this.store.select(getUiZeigeVeranstaltungDokumenteLadefehler);
  readonly abschnitte = [
    {
      titel: 'dokumente.spieltag',
      anzahl$: this.store.select(getAnzahlSpieltagDokumente),
      gruppen$: this.store.select(getSpieltagsDokumente),
    },
    {
      titel: 'dokumente.allgemein',
      anzahl$: this.store.select(getAnzahlAllgemeineDokumente),
      gruppen$: this.store.select(getAllgemeineDokumente),
    },
  ];
  readonly ohneGruppe = OHNE_GRUPPE;
  readonly documentTextOutline = documentTextOutline;

  viewWillEnterPage(): void {
    this.store.dispatch(new ui.PageStateResetAction());
    // Set here and not bound: a slow phone would put back the text of a moment ago while the user types on.
    const suchfeld = this.suchfeld();
    if (suchfeld) {
      suchfeld.value = '';
    }
    this.dokumenteErneutLaden();
  }

  dokumenteErneutLaden(): void {
    this.store.dispatch(new ui.PageLoadDataAction());
  }

  dokumentSuchen(filterString: string | null | undefined): void {
    this.store.dispatch(new ui.DokumentSuchenAction(filterString ?? ''));
  }

  toggleDokumenteGroup(groupKey: string): void {
    this.store.dispatch(new ui.ToggleDokumenteGroupAction(groupKey));
  }

  dokumentAnzeigen({ veranstaltung_id, dokument_id, dokument_upload_id, titel }: Dokument): Promise<void> {
    return this.documentOpener.open(
      apiPath`/api/query/veranstaltungen/${veranstaltung_id}/dokumente/${dokument_id}?uploadId=${dokument_upload_id}`,
      `Veranstaltung_${titel ?? ''}.pdf`,
      'Dokument wird geladen...',
    );
  }
}
