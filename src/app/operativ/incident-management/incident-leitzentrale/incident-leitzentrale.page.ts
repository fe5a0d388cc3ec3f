import { Component, inject } from '@angular/core';
import { Store } from '@ngrx/store';
import { selectKept } from '../../app-state/select-kept';
import { IncidentListeComponent } from '../incident-liste/incident-liste.component';
import * as ui from './incident-leitzentrale.actions.ui';
import {
  getEingang,
  getGroupedListeVerantwortung,
  getListeItems,
  getPageState,
  getPageTitel,
  getSelectedVeranstaltungsIds,
} from './incident-leitzentrale.reducer';

/** What reaches the central control room, and who sees to it. */
@Component({
  selector: 'app-incident-leitzentrale',
  template: `
    <app-incident-liste
      detail="leitstelle-detail"
      [titel]="titel()"
      [ui]="ui"
      [slice]="slice()"
      [veranstaltungsIds]="veranstaltungsIds()"
      [eingang]="eingang()"
      [liste]="liste()"
      [gruppen]="gruppen()"
    />
  `,
  imports: [IncidentListeComponent],
  host: { '(ionViewWillEnter)': 'viewWillEnterPage()' },
})
export class IncidentLeitzentralePage {
  private readonly store = inject(Store);

  readonly ui = ui;
  readonly titel = this.store.selectSignal(getPageTitel);
  readonly slice = this.store.selectSignal(getPageState);
  readonly veranstaltungsIds = this.store.selectSignal(getSelectedVeranstaltungsIds);
  readonly eingang = selectKept(getEingang);
  readonly liste = selectKept(getListeItems);
  readonly gruppen = selectKept(getGroupedListeVerantwortung);

  viewWillEnterPage(): void {
    this.store.dispatch(new ui.PageStateResetAction());
  }
}
