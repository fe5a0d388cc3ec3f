/*
 * Shows the documents of the current event in two sections, match day and general, each divided
 * into groups that can be folded, and opens a document as a PDF. The loaded list, the search text
 * and the open groups come from the store. Search and grouping are computed here with the
 * reducer's functions, from a kept copy of the list, so the display need not go blank when the
 * slice is reset.
 */
import { NgTemplateOutlet } from '@angular/common';
import { Component, computed, inject } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonSearchbar } from '@ionic/angular/ion-searchbar';
import { Store } from '@ngrx/store';
import { TranslatePipe } from '@ngx-translate/core';
import { documentTextOutline } from 'ionicons/icons';
import type { Dokument } from '@lumra-app/clients/veranstaltungen';
import { apiPath } from '@lumra-app/providers';
import { DocumentOpener } from 'app/shared/document-viewer/document-opener.service';
import { FoldRowComponent } from 'app/shared/fold-row/fold-row.component';
import { ListPageComponent } from 'app/shared/list-page/list-page.component';
import { SucheDirective } from 'app/shared/suche.directive';
import { getAktuelleVeranstaltung } from '../app-state/app.state.reducer';
import { selectKept } from '../app-state/select-kept';
import * as ui from './dokumente.actions.ui';
import {
  getActiveDokumenteGroups,
  getFilterString,
  getGeladeneDokumente,
  getUiZeigeVeranstaltungDokumenteLadefehler,
  getUiZeigeVeranstaltungDokumenteLaden,
  gruppiereAllgemeine,
  gruppiereSpieltag,
  OHNE_GRUPPE,
  sucheDokumente,
} from './dokumente.reducer';

@Component({
  selector: 'app-dokumente',
  templateUrl: './dokumente.page.html',
  imports: [
    FoldRowComponent,
    IonIcon,
    IonSearchbar,
    ListPageComponent,
    NgTemplateOutlet,
    SucheDirective,
    TranslatePipe,
  ],
  host: { '(ionViewWillEnter)': 'viewWillEnterPage()' },
})
export class DokumentePage {
  private readonly store = inject(Store);
  private readonly documentOpener = inject(DocumentOpener);
  private readonly geladene = selectKept(getGeladeneDokumente);
  private readonly offeneGruppen = this.store.selectSignal(getActiveDokumenteGroups);

  readonly aktuelleVeranstaltung = this.store.selectSignal(getAktuelleVeranstaltung);
  readonly filterString = this.store.selectSignal(getFilterString);
  readonly laden = this.store.selectSignal(getUiZeigeVeranstaltungDokumenteLaden);
  readonly ladefehler = this.store.selectSignal(getUiZeigeVeranstaltungDokumenteLadefehler);
  /**
   * Null as long as no list has arrived. An empty list is truthy and gives an empty result, so
   * "not loaded" and "no documents" stay apart.
   */
  readonly dokumente = computed(() => this.geladene() && sucheDokumente(this.geladene(), this.filterString()));
  readonly abschnitte = computed(() =>
    [
      { titel: 'dokumente.spieltag', gruppiere: gruppiereSpieltag },
      { titel: 'dokumente.allgemein', gruppiere: gruppiereAllgemeine },
    ].map(({ titel, gruppiere }) => {
      const gruppen = gruppiere(this.dokumente() ?? [], this.offeneGruppen());
      // Counts the hits of the search, unlike the counts in the page state, which cover the whole
      // list.
      return { titel, gruppen, anzahl: gruppen.flatMap(({ value }) => value).length };
    }),
  );
  readonly ohneGruppe = OHNE_GRUPPE;
  readonly documentTextOutline = documentTextOutline;

  /**
   * The reset has to come first: it clears veranstaltungId, and after the request it would make
   * the reducer drop the answer. It also empties the search and closes the groups.
   */
  viewWillEnterPage(): void {
    this.store.dispatch(new ui.PageStateResetAction());
    this.dokumenteErneutLaden();
  }

  /**
   * Used alone, this leaves the search text and the open groups as they are.
   */
  dokumenteErneutLaden(): void {
    this.store.dispatch(new ui.PageLoadDataAction());
  }

  dokumentSuchen(filterString: string): void {
    this.store.dispatch(new ui.DokumentSuchenAction(filterString));
  }

  toggleDokumenteGroup(groupKey: string): void {
    this.store.dispatch(new ui.ToggleDokumenteGroupAction(groupKey));
  }

  dokumentAnzeigen({ veranstaltung_id, dokument_id, dokument_upload_id, titel }: Dokument): Promise<void> {
    // Without an upload id the query is left off and the path names just the document.
    const upload = dokument_upload_id ? apiPath`?uploadId=${dokument_upload_id}` : '';
    // A missing title still gives a valid file name, "Veranstaltung_.pdf".
    return this.documentOpener.open(
      apiPath`/api/query/veranstaltungen/${veranstaltung_id}/dokumente/${dokument_id}` + upload,
      `Veranstaltung_${titel ?? ''}.pdf`,
      'Dokument wird geladen...',
      { titel: titel ?? undefined },
    );
  }
}
