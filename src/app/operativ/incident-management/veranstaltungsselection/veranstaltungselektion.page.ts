/*
 * Lets the user choose events and filter them by open incidents. The component keeps no state of
 * its own: it shows signals from the store and answers each input with an action, and the effects
 * do the loading. Whoever opened it learns the outcome from the data passed to dismiss.
 */
import { Component, inject, Input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToggle } from '@ionic/angular/ion-toggle';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { ModalController } from '@ionic/angular/modal-controller';
import { Store } from '@ngrx/store';
import { TranslatePipe } from '@ngx-translate/core';
import { VrekListComponent } from 'app/shared/vrek-list/vrek-list.component';
import * as ui from './veranstaltungselektion.actions.ui';
import {
  getNurVeranstaltungenMitOffenenIncidents,
  getSelectedVeranstaltungsIds,
  getVeranstaltungenFehler,
  getVeranstaltungenLaden,
  getVeranstaltungenList,
} from './veranstaltungselektion.reducer';

/** Which events' incidents the area shows. Each mark counts at once; the lists follow when the dialog is confirmed. */
@Component({
  selector: 'app-veranstaltungselektion',
  templateUrl: './veranstaltungselektion.page.html',
  styleUrl: './veranstaltungselektion.page.scss',
  imports: [
    IonButton,
    IonButtons,
    IonFooter,
    IonHeader,
    IonTitle,
    IonToggle,
    IonToolbar,
    TranslatePipe,
    VrekListComponent,
  ],
  host: { class: 'ion-page' },
})
export class VeranstaltungselektionPage {
  @Input() untertitel?: string;

  private readonly store = inject(Store);
  private readonly modals = inject(ModalController);

  readonly veranstaltungen = this.store.selectSignal(getVeranstaltungenList);
  readonly laden = this.store.selectSignal(getVeranstaltungenLaden);
  readonly ladefehler = this.store.selectSignal(getVeranstaltungenFehler);
  readonly ids = this.store.selectSignal(getSelectedVeranstaltungsIds);
  readonly nurMitIncidents = this.store.selectSignal(getNurVeranstaltungenMitOffenenIncidents);

  /**
   * Opening the dialog drops the list of the last time and, through the effects, asks for a new
   * one. The selection is another slice and stays.
   */
  constructor() {
    this.store.dispatch(new ui.PageStateResetAction());
  }

  /**
   * The list component reports the full set of marked ids, which replaces the stored one.
   */
  selectedVeranstaltungIdsChanged(ids: string[]): void {
    this.store.dispatch(new ui.SetzeSelektierteVeranstaltungAction(ids));
  }

  /**
   * Tests for undefined and not for truth, since false is a proper value: the filter was switched
   * off. The filter goes to the store first, because the request made by the refresh reads it from
   * there.
   */
  mitIncidentsChecked({ detail }: CustomEvent<{ checked?: boolean }>): void {
    if (detail.checked !== undefined) {
      this.store.dispatch(new ui.NurVeranstaltungenMitOffenenIncidentsSetzenAction(detail.checked));
      this.refreshData();
    }
  }

  refreshData(): void {
    this.store.dispatch(new ui.RefreshDataAction());
  }

  /**
   * Returns the ids as the store holds them now, including any shortening by the latest answer.
   */
  ok(): void {
    void this.modals.dismiss({ ausgewaehlteVeranstaltungIds: this.ids() });
  }

  /**
   * Closes without data, which lets the opener tell it from a confirmation. Marks already made
   * stay in the store, as nothing is rolled back here.
   */
  abbrechen(): void {
    void this.modals.dismiss();
  }
}
