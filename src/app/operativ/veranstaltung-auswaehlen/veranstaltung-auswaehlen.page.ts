/*
 * Lets the user choose the event to work for. The list comes from the store and is split by
 * istHeute into two groups, of which an empty one is left out, so that no heading stands without
 * events. A choice is remembered by its id and then dispatched as the current event.
 */
import { DatePipe } from '@angular/common';
import { Component, computed, inject } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { Store } from '@ngrx/store';
import { checkmarkCircle, chevronForward } from 'ionicons/icons';
import type { Veranstaltung } from '@lumra-app/clients/veranstaltungen';
import { wahlMerken } from 'app/letzte-wahl';
import { ListPageComponent } from 'app/shared/list-page/list-page.component';
import { VERANSTALTUNG_ID_KEY } from 'app/storage-keys';
import { parseUtc } from 'vrek/utc';
import { AktuelleVeranstaltungSetzenAction } from '../app-state/actions/veranstaltung.actions';
import { getAktuelleVeranstaltung } from '../app-state/app.state.reducer';
import { selectKept } from '../app-state/select-kept';
import { istHeute } from './ist-heute';
import * as ui from './veranstaltung-auswaehlen.actions.ui';
import {
  getUiZeigeVeranstaltungenAktuelleLadefehler,
  getUiZeigeVeranstaltungenAktuelleLaden,
  getVeranstaltungenAktuelle,
} from './veranstaltung-auswaehlen.reducer';

@Component({
  selector: 'app-veranstaltung-auswaehlen',
  templateUrl: './veranstaltung-auswaehlen.page.html',
  styleUrl: './veranstaltung-auswaehlen.page.scss',
  imports: [DatePipe, IonIcon, ListPageComponent],
  host: { '(ionViewWillEnter)': 'viewWillEnterPage()' },
})
export class VeranstaltungAuswaehlenPage {
  private readonly store = inject(Store);

  readonly aktuelleVeranstaltung = this.store.selectSignal(getAktuelleVeranstaltung);
  readonly veranstaltungen = selectKept(getVeranstaltungenAktuelle);
  /** Those of today first. */
  readonly gruppen = computed(() =>
    [true, false]
      .map((heute) => ({
        heute,
        veranstaltungen: this.veranstaltungen()?.filter((each) => istHeute(each.beginn_utc) === heute) ?? [],
      }))
      .filter((gruppe) => gruppe.veranstaltungen.length),
  );
  readonly laden = this.store.selectSignal(getUiZeigeVeranstaltungenAktuelleLaden);
  readonly ladefehler = this.store.selectSignal(getUiZeigeVeranstaltungenAktuelleLadefehler);
  /**
   * A template reaches only members of its class, hence this field and the icons below.
   */
  readonly parseUtc = parseUtc;
  readonly checkmarkCircle = checkmarkCircle;
  readonly chevronForward = chevronForward;

  /**
   * The reset has to come first. After the load action it would wipe out the loading flag that the
   * query has just set.
   */
  viewWillEnterPage(): void {
    this.store.dispatch(new ui.PageStateResetAction());
    this.pageAktualisieren();
  }

  /**
   * Loads without a reset, so the events in the state stay until the answer replaces them.
   */
  pageAktualisieren(): void {
    this.store.dispatch(new ui.PageLoadDataAction());
  }

  /** What follows from the choice, the navigation too, is the business of the root handlers. */
  veranstaltungAusweahlen(veranstaltung: Veranstaltung): void {
    // Remembered before the dispatch, so that whatever reacts to the action runs after this step.
    wahlMerken(VERANSTALTUNG_ID_KEY, veranstaltung.veranstaltung_id);
    this.store.dispatch(new AktuelleVeranstaltungSetzenAction(veranstaltung));
  }
}
