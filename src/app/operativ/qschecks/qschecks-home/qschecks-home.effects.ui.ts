/*
 * Leads from the home screen to the overview of a run. A load becomes a status request if plan,
 * role and event are known. Choosing an object opens the overview, or asks first if a run for it
 * has begun; if an earlier one did not open, a further action takes that one up again. The effects
 * hold no state of their own but read the store when an action arrives, after the reducers have
 * handled it.
 */
import { inject, Injectable } from '@angular/core';
import { NavigationStart, Router } from '@angular/router';
import { AlertController } from '@ionic/angular/alert-controller';
import { NavController } from '@ionic/angular/nav-controller';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { filter, map, tap } from 'rxjs';
import * as op from '@lumra-app/clients/qschecks';
import { getAktuelleVeranstaltungZuletztGewaehlt } from '../../app-state/app.state.reducer';
import { getGeloeschte, getPrueflauf } from '../qschecks-prueflauf-uebersicht/qschecks-prueflauf-uebersicht.reducer';
import * as ui from './qschecks-home.actions.ui';
import { getBegonneneLaeufe, getNichtGeoeffnete, getPrueflaufStatus } from './qschecks-home.reducer';

@Injectable()
export class QschecksHomeEffectsUi {
  /**
   * These fields must stand above the effects: createEffect calls its function at once, while the
   * class is being built, and that function reads actions$.
   */
  private readonly actions$ = inject(Actions);
  private readonly store = inject(Store);
  private readonly alerts = inject(AlertController);
  private readonly navController = inject(NavController);
  private readonly veranstaltung = this.store.selectSignal(getAktuelleVeranstaltungZuletztGewaehlt);
  private readonly status = this.store.selectSignal(getPrueflaufStatus);
  private readonly prueflauf = this.store.selectSignal(getPrueflauf);
  private readonly geloeschte = this.store.selectSignal(getGeloeschte);
  private readonly begonnene = this.store.selectSignal(getBegonneneLaeufe);
  private readonly nichtGeoeffnete = this.store.selectSignal(getNichtGeoeffnete);

  readonly datenLaden$ = createEffect(() =>
    this.actions$.pipe(
      ofType<ui.PageLoadDataAction>(ui.PAGE_DATEN_LADEN),
      map(({ pruefplanId, rolleId }) => {
        // Read for each action, so that the request names the event chosen at that moment.
        const veranstaltung = this.veranstaltung();
        // If one of the three is missing the result is null, and the filter below drops it: a load
        // with (null, 'R') sends nothing.
        return pruefplanId === null || rolleId === null || !veranstaltung
          ? null
          : new op.GetVeranstaltungPrueflaufStatusAction({
              pruefplan_id: pruefplanId,
              rolle_id: rolleId,
              veranstaltung_id: veranstaltung.veranstaltung_id,
              zeitpunkt_utc: new Date().toISOString(),
            });
      }),
      filter((action) => action !== null),
    ),
  );

  /**
   * Works on the same action as langsamenFortsetzen$: this effect opens the screen or asks, that
   * one sets the run to go on with. It must not dispatch, as the stream still carries the action
   * it listens to and would start itself again without end.
   */
  readonly setzeAktuellesPruefobjektAnzahl$ = createEffect(
    () =>
      this.actions$.pipe(
        ofType<ui.SetzeAktuellesPruefobjektAnzahlAction>(ui.SETZE_AKTUELLES_PRUEFOBJEKT_ANZAHL),
        tap(({ payload }) => {
          const status = this.status();
          // Begun runs come first, so the question is put even while there is no status.
          if (this.begonnene().some((lauf) => lauf.pruefobjekt_id === payload.pruefobjekt_id)) {
            void this.frageNachWeiteremPrueflauf(payload);
          } else if (status) {
            // Reached only with a status. While that is null, as between a change of plan and its
            // answer, the choice opens nothing.
            this.uebersichtOeffnen();
          }
        }),
      ),
    { dispatch: false },
  );

  /** Whoever went back from a run that did not open, and taps its object again, means that run: there would be two. */
  readonly langsamenFortsetzen$ = createEffect(() =>
    this.actions$.pipe(
      ofType<ui.SetzeAktuellesPruefobjektAnzahlAction>(ui.SETZE_AKTUELLES_PRUEFOBJEKT_ANZAHL),
      map(({ payload }) =>
        this.nichtGeoeffnete().find(
          (lauf) => lauf.pruefobjekt_id === payload.pruefobjekt_id && !this.geloeschte().includes(lauf.prueflauf_id),
        ),
      ),
      filter((anfrage) => anfrage !== undefined),
      map((anfrage) => new ui.SetzeAktuellenPrueflaufAction(anfrage)),
    ),
  );

  /** A browser's back button leads to the last run: its answers would go to the object that was chosen here since. */
  readonly zurueckZumPrueflauf$ = createEffect(() =>
    inject(Router).events.pipe(
      filter((event) => event instanceof NavigationStart && event.navigationTrigger === 'popstate'),
      map(() => this.prueflauf()),
      filter((prueflauf) => prueflauf !== null),
      map((prueflauf) => new ui.SetzeAktuellenPrueflaufAction(prueflauf)),
    ),
  );

  /**
   * Cancelling leaves the user where they are. The other button only has to navigate, as the
   * chosen object went through the store with the action before the question came up.
   */
  private async frageNachWeiteremPrueflauf({ titel }: op.PruefobjektAnzahl): Promise<void> {
    const alert = await this.alerts.create({
      header: 'Prüflauf bereits gestartet',
      subHeader: `Für ${titel} wurde bereits ein Prüflauf gestartet, der noch nicht abgeschlossen ist. Soll wirklich ein weiterer Prüflauf gestartet werden?`,
      buttons: [
        { text: 'Abbrechen', role: 'cancel' },
        { text: 'Neuen Prüflauf starten', handler: () => this.uebersichtOeffnen() },
      ],
    });
    // This waits until the alert is shown, not until it is answered: the answer comes through the
    // button's handler alone.
    await alert.present();
  }

  private uebersichtOeffnen(): void {
    void this.navController.navigateForward('/qschecks/uebersicht');
  }
}
