/*
 * Offers the triggers of one area, taken from the route, and fires one once the user has confirmed
 * it. The page holds no state of its own: it dispatches actions and reads area, loading, error and
 * trigger progress back as signals. Entering resets the slice and loads anew, while a refresh
 * loads without the reset.
 */
import { Component, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { Store } from '@ngrx/store';
import { TranslatePipe } from '@ngx-translate/core';
import { playCircleOutline } from 'ionicons/icons';
import { type BereichTrigger, GetBereichDetailAction } from '@lumra-app/clients/displaysteuerung';
import { ListPageComponent } from 'app/shared/list-page/list-page.component';
import { Rueckfrage } from 'app/shared/rueckfrage.service';
import { selectKept } from '../../app-state/select-kept';
import * as ui from './displaysteuerung-triggerauswahl.actions.ui';
import {
  getAusgeloeste,
  getBereich,
  getBereichFehler,
  getBereichLaden,
  getPageState,
} from './displaysteuerung-triggerauswahl.reducer';

@Component({
  selector: 'app-displaysteuerung-triggerauswahl',
  templateUrl: './displaysteuerung-triggerauswahl.page.html',
  imports: [IonIcon, IonSpinner, ListPageComponent, TranslatePipe],
  host: { '(ionViewWillEnter)': 'viewWillEnterPage()' },
})
export class DisplaysteuerungTriggerauswahlPage {
  private readonly store = inject(Store);
  private readonly rueckfrage = inject(Rueckfrage);

  /**
   * Read once from the snapshot, so an instance of the page stays with one area.
   */
  private readonly parameter: string | undefined = inject(ActivatedRoute).snapshot.params['bereich_id'];

  /**
   * An id of null written into a URL arrives as the text "null"; it counts as missing, like no
   * parameter at all.
   */
  readonly bereichId = !this.parameter || this.parameter === 'null' ? '' : this.parameter;
  /** Whoever switches displays goes on doing so while the area is loaded anew, and when that fails. */
  readonly bereich = selectKept((state) =>
    getPageState(state).bereichId === this.bereichId ? getBereich(state) : null,
  );
  readonly bereichLaden = this.store.selectSignal(getBereichLaden);
  readonly bereichFehler = this.store.selectSignal(getBereichFehler);
  readonly ausgeloeste = this.store.selectSignal(getAusgeloeste);
  readonly playCircleOutline = playCircleOutline;

  /**
   * Ionic calls this on each entry, also when it brings back a page it kept alive, where the
   * constructor does not run again.
   */
  viewWillEnterPage(): void {
    this.bereichErneutLaden();
  }

  /**
   * The reset leads to the load through an effect. It drops what is known of finished triggers but
   * keeps those still being sent.
   */
  bereichErneutLaden(): void {
    this.store.dispatch(new ui.PageStateResetAction(this.bereichId));
  }

  /** After a gap, and a while after each trigger: what became of the triggers stays in sight. */
  aktualisieren(): void {
    // Goes past the reset, so ausgeloeste keeps its entries.
    this.store.dispatch(new GetBereichDetailAction(this.bereichId));
  }

  /** Switches what thousands of people see, so it asks first. */
  async triggerAusloesen(trigger: BereichTrigger): Promise<void> {
    if (
      await this.rueckfrage.bestaetigt(
        'ACHTUNG',
        'Soll der Trigger wirklich ausgeführt werden?\n\n',
        trigger.titel ?? '',
      )
    ) {
      // Reached after a yes; otherwise nothing is dispatched and the trigger keeps its state.
      this.store.dispatch(new ui.TriggerAusloesenAction(trigger));
    }
  }
}
