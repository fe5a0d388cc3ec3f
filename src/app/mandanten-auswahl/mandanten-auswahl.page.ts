/*
 * Lets the user choose one of their clients from a list. Entering the page resets its state and
 * requests the list; the reducer stores the answer, and the signals bring it to the template. A
 * choice is remembered and dispatched, and the page itself does not navigate.
 */
import { Component, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { Actions, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { TranslatePipe } from '@ngx-translate/core';
import { checkmarkCircle, chevronForward } from 'ionicons/icons';
import { filter } from 'rxjs';
import * as op from '@lumra-app/clients/api';
import { MANDANT_SETZEN, MandantSetzenAction } from '@lumra-app/mandant/actions';
import { getMandant as getGewaehlterMandant } from '@lumra-app/mandant/reducer';
import { wahlMerken } from 'app/letzte-wahl';
import { ListPageComponent } from 'app/shared/list-page/list-page.component';
import { MANDANT_ID_KEY } from 'app/storage-keys';
import * as ui from './mandanten-auswahl.actions.ui';
import { getMandant, getMandanten, getMandantenFehler, getMandantenLaden } from './mandanten-auswahl.reducer';

@Component({
  selector: 'app-mandanten-auswahl',
  templateUrl: './mandanten-auswahl.page.html',
  styleUrl: './mandanten-auswahl.page.scss',
  imports: [IonIcon, IonSpinner, ListPageComponent, TranslatePipe],
  host: { '(ionViewWillEnter)': 'viewWillEnterPage()' },
})
export class MandantenAuswahlPage {
  private readonly store = inject(Store);

  readonly mandanten = this.store.selectSignal(getMandanten);
  readonly laden = this.store.selectSignal(getMandantenLaden);
  readonly ladefehler = this.store.selectSignal(getMandantenFehler);
  /**
   * This comes from the page's own state and is emptied by its reset, while `gewaehlter` reads the
   * state of the mandant feature.
   */
  readonly mandant = this.store.selectSignal(getMandant);
  readonly gewaehlter = this.store.selectSignal(getGewaehlterMandant);
  readonly checkmarkCircle = checkmarkCircle;
  readonly chevronForward = chevronForward;

  constructor() {
    // Whoever signs in while this screen is open is led to it, and does not enter it anew.
    inject(Actions)
      .pipe(
        ofType<MandantSetzenAction>(MANDANT_SETZEN),
        filter(({ mandant }) => mandant === null),
        takeUntilDestroyed(),
      )
      .subscribe(() => this.mandantenLaden());
  }

  /**
   * The reset must come first: after the request it would set the loading flag back to false while
   * the request is still running.
   */
  viewWillEnterPage(): void {
    this.store.dispatch(new ui.PageStateResetAction());
    this.mandantenLaden();
  }

  /**
   * Requests without a reset, so a list already shown stays until the new answer arrives.
   */
  mandantenLaden(): void {
    this.store.dispatch(new op.GetMeineMandantenAction(true, 50, 50));
  }

  /** What follows from the choice, the navigation too, is the business of the root handlers. */
  mandantAuswaehlen(mandant: op.MandantInfo): void {
    // Called before the dispatch, so whatever handles the action runs after it.
    wahlMerken(MANDANT_ID_KEY, mandant.mandant_id);
    this.store.dispatch(new MandantSetzenAction(mandant));
  }
}
