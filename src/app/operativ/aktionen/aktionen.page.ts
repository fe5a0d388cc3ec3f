/*
 * Lists the Aktionen of the chosen event and lets the user open and close them. The entries and
 * the loading flags come from the global Deckblatt state, while only the open entries belong to
 * this page's own feature. The methods dispatch, and the signals bring the result back to the
 * template.
 */
import { Component, inject } from '@angular/core';
import { Store } from '@ngrx/store';
import type { Aktion } from '@lumra-app/clients/veranstaltungen';
import { FoldRowComponent } from 'app/shared/fold-row/fold-row.component';
import { MarkdownComponent } from 'app/shared/markdown/markdown.component';
import { ListPageComponent } from 'app/shared/list-page/list-page.component';
import { PageLoadDataAction } from '../app-state/actions/veranstaltung.actions';
import { getVeranstaltungDeckblattFehler, getVeranstaltungDeckblattLaden } from '../app-state/app.state.reducer';
import * as ui from './aktionen.actions.ui';
import { getAktionen } from './aktionen.reducer';

@Component({
  selector: 'app-aktionen',
  templateUrl: './aktionen.page.html',
  imports: [FoldRowComponent, ListPageComponent, MarkdownComponent],
  host: { '(ionViewWillEnter)': 'viewWillEnterPage()' },
})
export class AktionenPage {
  private readonly store = inject(Store);

  readonly aktionen = this.store.selectSignal(getAktionen);
  readonly laden = this.store.selectSignal(getVeranstaltungDeckblattLaden);
  readonly ladefehler = this.store.selectSignal(getVeranstaltungDeckblattFehler);

  /**
   * Closes all entries first and then asks for the data, so that a visit starts folded.
   */
  viewWillEnterPage(): void {
    this.store.dispatch(new ui.PageStateResetAction());
    this.aktionenErneutLaden();
  }

  /**
   * Separate from entering the page, so a repeated load leaves the opened entries as they are.
   */
  aktionenErneutLaden(): void {
    this.store.dispatch(new PageLoadDataAction());
  }

  /**
   * Passes on only the id, because the entry given by the template is a copy made by the selector.
   */
  toggleAktion({ aktion_id }: Aktion): void {
    this.store.dispatch(new ui.ToggleAktionAction(aktion_id));
  }
}
