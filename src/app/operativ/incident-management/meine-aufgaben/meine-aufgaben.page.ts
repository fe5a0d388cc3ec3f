import { Component, inject } from '@angular/core';
import { Store } from '@ngrx/store';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import type { IncidentKopf } from '@lumra-app/clients/incidents';
import { selectKept } from '../../app-state/select-kept';
import { IncidentListeComponent } from '../incident-liste/incident-liste.component';
import * as ui from './meine-aufgaben.actions.ui';
import { getEingang, getPageState, getSelectedVeranstaltungsIds } from './meine-aufgaben.reducer';

const istEigener = ({ ist_meins, ist_meine_delegation }: IncidentKopf) => ist_meins || ist_meine_delegation;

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
      [liste]="liste()"
      [gruppen]="gruppen"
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
  readonly liste = selectKept(getEingang);
  readonly gruppen = [
    { id: 'eigene', titel: this.translate.instant('incidents.eigene'), enthaelt: istEigener },
    {
      id: 'weitere',
      titel: this.translate.instant('incidents.weitere'),
      enthaelt: (incident: IncidentKopf) => !istEigener(incident),
    },
  ];

  viewWillEnterPage(): void {
    this.store.dispatch(new ui.PageStateResetAction());
  }
}
