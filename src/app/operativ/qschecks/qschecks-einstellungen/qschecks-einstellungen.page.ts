/*
 * Lets the user choose a plan and role for the event that was chosen last. Each time the page is
 * entered it reads the stored choice and asks for the list again; the answer comes back through
 * the store into the signals here. A choice is written to localStorage as three ids before the
 * page goes back, so it reaches the home screen through storage and not through the store.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { NavController } from '@ionic/angular/nav-controller';
import { Store } from '@ngrx/store';
import { TranslatePipe } from '@ngx-translate/core';
import { checkmarkCircle, chevronForward } from 'ionicons/icons';
import type { FunktionsbereichPruefplanRolle } from '@lumra-app/clients/qschecks';
import { ListPageComponent } from 'app/shared/list-page/list-page.component';
import { getAktuelleVeranstaltungZuletztGewaehlt } from '../../app-state/app.state.reducer';
import { PRUEFPLAN_ID_KEY, PRUEFPLANROLLE_ID_KEY, ROLLE_ID_KEY } from '../storage-keys';
import * as ui from './qschecks-einstellungen.actions.ui';
import {
  getPruefplanRollenListe,
  getPruefplanRollenListeFehler,
  getPruefplanRollenListeLaden,
} from './qschecks-einstellungen.reducer';

@Component({
  selector: 'app-qschecks-einstellungen',
  templateUrl: './qschecks-einstellungen.page.html',
  imports: [IonIcon, ListPageComponent, TranslatePipe],
  host: { '(ionViewDidEnter)': 'viewDidEnterPage()' },
})
export class QschecksEinstellungenPage {
  private readonly store = inject(Store);
  private readonly navController = inject(NavController);
  private readonly liste = this.store.selectSignal(getPruefplanRollenListe);

  readonly veranstaltung = this.store.selectSignal(getAktuelleVeranstaltungZuletztGewaehlt);
  /**
   * Null means that an event is chosen but no list has arrived. Without an event the result is an
   * empty array, and so it is for a list that lacks pruefplan_rollen: {} gives [].
   */
  readonly pruefplanRollen = computed(() => {
    const liste = this.liste();
    return this.veranstaltung() ? liste && (liste.pruefplan_rollen ?? []) : [];
  });
  readonly laden = this.store.selectSignal(getPruefplanRollenListeLaden);
  readonly ladefehler = this.store.selectSignal(getPruefplanRollenListeFehler);
  /**
   * Null before the first entry, and after it if no choice is stored.
   */
  readonly pruefplanRolleSelektiertId = signal<string | null>(null);
  readonly checkmarkCircle = checkmarkCircle;
  readonly chevronForward = chevronForward;

  viewDidEnterPage(): void {
    // localStorage tells no signal about changes, so the mark is read anew on each entry.
    this.pruefplanRolleSelektiertId.set(localStorage.getItem(PRUEFPLANROLLE_ID_KEY));
    this.erneutLaden();
  }

  erneutLaden(): void {
    this.store.dispatch(new ui.PageLoadDataAction());
  }

  /** The home screen reads the choice when it is entered. */
  async pruefplanRolleAuswaehlen({ id, pruefplan, pruefer_rolle }: FunktionsbereichPruefplanRolle): Promise<void> {
    // All three ids describe one choice and are written together, before the navigation starts:
    // otherwise the next screen could read an old plan with a new role.
    localStorage.setItem(PRUEFPLAN_ID_KEY, `${pruefplan.pruefplan_id}`);
    localStorage.setItem(ROLLE_ID_KEY, `${pruefer_rolle.rolle_id}`);
    localStorage.setItem(PRUEFPLANROLLE_ID_KEY, `${id}`);
    await this.navController.navigateBack('/qschecks');
  }
}
