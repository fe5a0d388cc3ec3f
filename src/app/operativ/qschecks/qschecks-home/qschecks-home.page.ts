/*
 * Shows the runs and check objects of the chosen event, plan and role under two tabs, and lets the
 * user begin a run or go on with one. On entering, the page dispatches the stored choice; the
 * answer comes back through the store, and the computed signals build the list from it. Runs with
 * unsent answers or remarks are held under the first tab, for which two services are asked besides
 * the store. Construction resets the state first, and the load follows when the view is entered.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonIcon } from '@ionic/angular/ion-icon';
import { NavController } from '@ionic/angular/nav-controller';
import { Store } from '@ngrx/store';
import { TranslatePipe } from '@ngx-translate/core';
import { chevronForward } from 'ionicons/icons';
import type { Prueflauf, PruefobjektAnzahl } from '@lumra-app/clients/qschecks';
import { Eintraege } from 'app/shared/formular/eintraege.service';
import { ListPageComponent } from 'app/shared/list-page/list-page.component';
import { DisplayBenutzerPipe } from 'app/shared/pipes/display-benutzer.pipe';
import { ReiterComponent } from 'app/shared/reiter/reiter.component';
import { wann } from 'vrek/wann';
import { getAktuelleVeranstaltungZuletztGewaehlt } from '../../app-state/app.state.reducer';
import { PrueflaufAntworten } from '../qschecks-prueflauf-uebersicht/prueflauf-antworten.service';
import { BEMERKUNG_FORMULAR, PRUEFPLAN_ID_KEY, ROLLE_ID_KEY } from '../storage-keys';
import * as ui from './qschecks-home.actions.ui';
import {
  getBegonneneLaeufe,
  getPrueflaufStatus,
  getPrueflaufStatusFehler,
  getPrueflaufStatusLaden,
  getPruefplanId,
  getRolleId,
} from './qschecks-home.reducer';

@Component({
  selector: 'app-qschecks-home',
  templateUrl: './qschecks-home.page.html',
  styleUrl: './qschecks-home.page.scss',
  imports: [DisplayBenutzerPipe, IonIcon, ListPageComponent, ReiterComponent, RouterLink, TranslatePipe],
  host: { '(ionViewWillEnter)': 'erneutLaden()' },
})
export class QschecksHomePage {
  private readonly store = inject(Store);
  private readonly navController = inject(NavController);
  /**
   * Answers and remarks that wait to be sent lie in two places, here and in eintraege;
   * nichtGesendet adds them up.
   */
  private readonly antworten = inject(PrueflaufAntworten);
  private readonly eintraege = inject(Eintraege);

  private readonly veranstaltung = this.store.selectSignal(getAktuelleVeranstaltungZuletztGewaehlt);
  readonly status = this.store.selectSignal(getPrueflaufStatus);
  readonly laden = this.store.selectSignal(getPrueflaufStatusLaden);
  readonly ladefehler = this.store.selectSignal(getPrueflaufStatusFehler);
  /**
   * An empty string means that the screen was not entered yet, null that nothing is chosen; fehlt
   * reacts to null only.
   */
  private readonly pruefplanId = this.store.selectSignal(getPruefplanId);
  private readonly rolleId = this.store.selectSignal(getRolleId);
  /**
   * Includes runs that this phone began and the server does not list yet; empty as long as there
   * is no status.
   */
  private readonly begonnene = this.store.selectSignal(getBegonneneLaeufe);
  readonly reiterQsChecks = signal<'aktuell' | 'abgeschlossen'>('aktuell');
  /** A run is not finished while something of it waits to be sent: whoever misses it here begins another one. */
  readonly laeufe = computed(() => {
    // Without a status there are no finished runs. With one, a finished run that still has 2
    // answers waiting is listed under both tabs, since the count serves as the condition and only
    // 0 drops it.
    const fertige = this.status()?.abgeschlossene ?? [];
    return this.reiterQsChecks() === 'aktuell'
      ? [...this.begonnene(), ...fertige.filter((lauf) => this.nichtGesendet(lauf))]
      : fertige;
  });
  /** A new run can be begun only under the first tab. */
  readonly pruefobjekte = computed(() =>
    this.reiterQsChecks() === 'aktuell' ? (this.status()?.pruefobjekte ?? []) : [],
  );
  /**
   * An empty list means that a choice is missing, null that the status is not there yet, so the
   * two can be told apart. With 2 runs and 3 objects the list has 5 entries, runs first.
   */
  readonly liste = computed(() => (this.fehlt() ? [] : this.status() && [...this.laeufe(), ...this.pruefobjekte()]));
  /** What the user has to choose first, as the text that says so. */
  readonly fehlt = computed(() =>
    !this.veranstaltung()
      ? 'qschecks.ohneVeranstaltung'
      : this.pruefplanId() === null || this.rolleId() === null
        ? 'qschecks.ohnePlan'
        : null,
  );
  /**
   * A template reaches only members of its class, so the imported icon and function are held as
   * fields.
   */
  readonly chevronForward = chevronForward;
  readonly wann = wann;

  constructor() {
    // Drops what an earlier visit left, so that its list does not show before the new choice is
    // loaded.
    this.store.dispatch(new ui.PageStateResetAction());
  }

  /**
   * Bound to ionViewWillEnter because Ionic can keep a page alive and show it again without
   * constructing it. An empty entry in localStorage becomes null, as '' in the state means not
   * entered yet.
   */
  erneutLaden(): void {
    this.store.dispatch(
      new ui.PageLoadDataAction(
        localStorage.getItem(PRUEFPLAN_ID_KEY) || null,
        localStorage.getItem(ROLLE_ID_KEY) || null,
      ),
    );
  }

  /** How often the object was checked to the end. */
  geprueft({ pruefobjekt_id, anzahl }: PruefobjektAnzahl): number {
    // The count includes runs still open, so these are taken off: with anzahl 5 and 2 open runs of
    // the object the result is 3. Only runs of the status count here, as anzahl comes from the
    // same answer; own runs that it does not show yet are left out.
    const begonnen = this.status()?.aktuelle?.filter((lauf) => lauf.pruefobjekt_id === pruefobjekt_id) ?? [];
    return (anzahl ?? 0) - begonnen.length;
  }

  /** How many answers and remarks of the run wait. */
  nichtGesendet({ prueflauf_id }: Prueflauf): number {
    return (
      Object.keys(this.antworten.fehlende(prueflauf_id)).length +
      this.eintraege.offeneMitPraefix(BEMERKUNG_FORMULAR + prueflauf_id).length
    );
  }

  /** A handler opens the run, or asks first. */
  prueflaufStarten(pruefobjekt: PruefobjektAnzahl): void {
    this.store.dispatch(new ui.SetzeAktuellesPruefobjektAnzahlAction(pruefobjekt));
  }

  prueflaufBearbeiten(prueflauf: Prueflauf): void {
    // The run goes into the store before the navigation starts, so that the overview opens with it
    // already chosen.
    this.store.dispatch(new ui.SetzeAktuellenPrueflaufAction(prueflauf));
    void this.navController.navigateForward('/qschecks/uebersicht');
  }
}
