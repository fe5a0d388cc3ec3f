/*
 * Shows one run with its checklists and passes on what the user does as actions or navigation.
 * Content, loading state and pending answers come from the store as signals; the page changes none
 * of them directly. When it is built it clears the previous run, and each time it is entered it
 * asks for a load, so the reset has to come first. It also reports the deletion of the shown run
 * and draws the checklists one after another.
 */
import { afterRenderEffect, Component, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { Router } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonIcon } from '@ionic/angular/ion-icon';
import { NavController } from '@ionic/angular/nav-controller';
import { Actions, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { eyeOutline } from 'ionicons/icons';
import { filter } from 'rxjs';
import type { PrueflaufAntwort, PrueflaufAufgabe, PrueflaufCheckliste } from '@lumra-app/clients/qschecks';
import { NotificationService } from '@lumra-app/providers';
import { ListPageComponent } from 'app/shared/list-page/list-page.component';
import { getPrueflaufStatus } from '../qschecks-home/qschecks-home.reducer';
import { PrueflaufAufgabeComponent } from './prueflauf-aufgabe.component';
import { PrueflaufAntworten } from './prueflauf-antworten.service';
import * as ui from './qschecks-prueflauf-uebersicht.actions.ui';
import {
  getAntworten,
  getGeloeschte,
  getPrueflauf,
  getPrueflaufChecklisten,
  getPrueflaufFehler,
  getPrueflaufId,
  getPrueflaufLaden,
} from './qschecks-prueflauf-uebersicht.reducer';

@Component({
  selector: 'app-qschecks-prueflauf-uebersicht',
  templateUrl: './qschecks-prueflauf-uebersicht.page.html',
  styleUrl: './qschecks-prueflauf-uebersicht.page.scss',
  imports: [IonButton, IonFooter, IonIcon, ListPageComponent, PrueflaufAufgabeComponent, TranslatePipe],
  host: { '(ionViewWillEnter)': 'erneutLaden()' },
})
export class QschecksPrueflaufUebersichtPage {
  private readonly store = inject(Store);
  private readonly navController = inject(NavController);
  private readonly prueflaufAntworten = inject(PrueflaufAntworten);

  private readonly status = this.store.selectSignal(getPrueflaufStatus);
  readonly prueflauf = this.store.selectSignal(getPrueflauf);
  private readonly prueflaufId = this.store.selectSignal(getPrueflaufId);
  /**
   * Empty before the first load as well as for a run without checklists; liste tells the two
   * apart.
   */
  private readonly checklisten = this.store.selectSignal(getPrueflaufChecklisten);
  /** Unknown only while a run was asked for: who opens the app on this very screen has none. */
  readonly liste = computed(() => (this.prueflauf() || !this.prueflaufId() ? this.checklisten() : null));
  readonly antworten = this.store.selectSignal(getAntworten);
  /**
   * Goes by the id asked for, so missing answers are known even before the content has arrived.
   */
  readonly fehlende = computed(() => this.prueflaufAntworten.fehlende(this.prueflaufId() ?? ''));
  readonly laden = this.store.selectSignal(getPrueflaufLaden);
  /**
   * A failed load leaves the last content in the state, so this can be true while a run is shown.
   */
  readonly ladefehler = this.store.selectSignal(getPrueflaufFehler);
  /** A long run is drawn list by list, so that the first questions are there at once. */
  private readonly anzahlGezeichnet = signal(1);
  /**
   * With four checklists this grows from one to four, one per rendering. The count is not set back
   * on a reload, so lists already drawn stay.
   */
  readonly gezeichnet = computed(() => this.checklisten().slice(0, this.anzahlGezeichnet()));
  private readonly geloeschte = this.store.selectSignal(getGeloeschte);
  readonly istGeloescht = computed(() => this.geloeschte().includes(this.prueflauf()?.prueflauf_id ?? ''));
  /** Why no answer can be sent, as the text that says so. */
  readonly gesperrt = computed(() =>
    this.istGeloescht()
      ? 'qschecksPrueflauf.geloescht'
      : this.status()?.pruefer_rolle?.rolle
        ? null
        : 'qschecksPrueflauf.nurAnsehen',
  );
  readonly eyeOutline = eyeOutline;

  constructor() {
    // A browser's back button leads to the run again: without it here, the server would begin another one.
    if (inject(Router).currentNavigation()?.trigger !== 'popstate') {
      // Clears the shown run and the id asked for, which prueflaufRequest would otherwise prefer
      // to the newly chosen run. Pending answers and the ids of deleted runs survive the reset.
      this.store.dispatch(new ui.PageStateResetAction());
    }
    // Injected here because inject works only in the injection context, not later in the callback.
    const [notifications, translate] = [inject(NotificationService), inject(TranslateService)];
    // Also to whoever is writing a remark on it.
    inject(Actions)
      .pipe(
        ofType<ui.PrueflaufGeloeschtAction>(ui.PRUEFLAUF_GELOESCHT),
        filter(({ prueflaufId }) => prueflaufId === this.prueflauf()?.prueflauf_id),
        takeUntilDestroyed(),
      )
      .subscribe(() => {
        const text = translate.instant('qschecksPrueflauf.geloescht');
        // The title is still there, since the reducer keeps the content of a deleted run; the
        // filter above relies on that too.
        void notifications.showError(text, this.prueflauf()?.pruefobjekt_titel);
      });
    // Runs again after a rendering when one of the signals it reads has changed, so each added
    // list triggers the next step.
    afterRenderEffect(() => {
      // The slice is never longer than the checklists, so this ends by itself once all are drawn,
      // and an empty run starts no timer.
      if (this.gezeichnet().length < this.checklisten().length) {
        // The timeout gives the browser a chance to paint and take input between two lists.
        setTimeout(() => this.anzahlGezeichnet.update((anzahl) => anzahl + 1));
      }
    });
  }

  /**
   * Ionic calls this on each entry, also on the way back from a remark page, when the constructor
   * does not run again.
   */
  erneutLaden(): void {
    this.store.dispatch(new ui.PageLoadDataAction());
  }

  /**
   * Counts only what the server has shown: of five items with three antwort_id values it gives 3
   * of 5, and an answer still on its way does not count. Missing aufgaben give 0 of 0.
   */
  fortschritt({ aufgaben }: PrueflaufCheckliste): { beantwortet: number; anzahl: number } {
    return { beantwortet: aufgaben?.filter((each) => each.antwort_id).length ?? 0, anzahl: aufgaben?.length ?? 0 };
  }

  /**
   * The effects build the request from this and from the shown run; the item itself is not changed
   * here.
   */
  antwortSetzen(aufgabe: PrueflaufAufgabe, antwort: PrueflaufAntwort): void {
    this.store.dispatch(new ui.AufgabePruefenAction(aufgabe, antwort));
  }

  bemerkungAufgabeSetzen(aufgabe: PrueflaufAufgabe): void {
    // Dispatched before navigating, so that aktuelleAufgabe is set when the remark page opens.
    this.store.dispatch(new ui.AktuelleAufgabeSetzenAction(aufgabe));
    void this.navController.navigateForward('/qschecks/uebersicht/prueflauf-aufgabe-bemerkung');
  }

  /**
   * Needs no action beforehand, as the shown run is already in the state.
   */
  bemerkungPrueflaufSetzen(): void {
    void this.navController.navigateForward('/qschecks/uebersicht/prueflauf-bemerkung');
  }

  /**
   * Leaves the run in the state; it is cleared when the page is next built, except after a
   * browser's back button.
   */
  naechstesObjekt(): void {
    void this.navController.navigateBack('/qschecks');
  }
}
