import { Component, computed, inject } from '@angular/core';
import { Store } from '@ngrx/store';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { selectKept } from '../../app-state/select-kept';
import { IncidentListeComponent } from '../incident-liste/incident-liste.component';
import * as ui from './meine-aufgaben.actions.ui';
import {
  getEingang,
  getEingangAbgeschlossen,
  getPageState,
  getSelectedVeranstaltungsIds,
} from './meine-aufgaben.reducer';

/** What the user works on or is to work on, then what else concerns them. */
@Component({
  selector: 'app-meine-aufgaben',
  template: `
    <app-incident-liste
      detail="meine-aufgaben-detail"
      leerText="incidents.keineAufgaben"
      [titel]="'incidents.meineAufgaben' | translate"
      [ui]="ui"
      [slice]="slice()"
      [veranstaltungsIds]="veranstaltungsIds()"
      [gruppen]="gruppen()"
    />
  `,
  imports: [IncidentListeComponent, TranslatePipe],
  host: { '(ionViewWillEnter)': 'viewWillEnterPage()' },
})
export class MeineAufgabenPage {
  private readonly store = inject(Store);
  private readonly translate = inject(TranslateService);

  readonly ui = ui;
  readonly slice = this.store.selectSignal(getPageState);
  readonly veranstaltungsIds = this.store.selectSignal(getSelectedVeranstaltungsIds);
  private readonly eigene = selectKept(getEingang);
  private readonly weitere = selectKept(getEingangAbgeschlossen);
  readonly gruppen = computed(() => {
    const [eigene, weitere] = [this.eigene(), this.weitere()];
    return (
      eigene &&
      weitere && [
        { id: 'eigene', titel: this.translate.instant('incidents.eigene'), items: eigene },
        { id: 'weitere', titel: this.translate.instant('incidents.weitere'), items: weitere },
      ]
    );
  });

  viewWillEnterPage(): void {
    this.store.dispatch(new ui.PageStateResetAction());
  }
}
