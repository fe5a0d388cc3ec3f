/*
 * Ties the shared incident page to this feature's store. The base class works with the signals and
 * action classes given here, while the four commands at the end go through its befehlGeben as UI
 * actions. The store keeps an original next to the incident on display, and the page reads both,
 * since the displayed one may already hold changes that are still under way.
 */
import { Component, computed } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { checkmark, close } from 'ionicons/icons';
import { map } from 'rxjs';
import { getBenutzer } from '@lumra-app/mandant/reducer';
import { selectKept } from '../../app-state/select-kept';
import { IncidentDetailComponent } from '../incident-detail/incident-detail.component';
import { IncidentDetailPage } from '../incident-detail/incident-detail.page';
import { ZustaendigeComponent } from '../zustaendigkeit/zustaendige.component';
import * as ui from './meine-aufgaben-detail.actions.ui';
import * as selectors from './meine-aufgaben-detail.selectors';

/** An incident for whoever deals with it on the spot. */
@Component({
  selector: 'page-meine-aufgaben-detail',
  templateUrl: './meine-aufgaben-detail.page.html',
  imports: [IncidentDetailComponent, IonButton, IonFooter, IonIcon, TranslatePipe, ZustaendigeComponent],
})
export class MeineAufgabenDetailPage extends IncidentDetailPage {
  /**
   * These are the classes themselves, not instances: an action is made from them when it is
   * needed. The commands below are made on the spot instead.
   */
  protected readonly actions = {
    reset: ui.PageStateResetAction,
    incidentSetzen: ui.SetzeIncidentDetailIdAction,
    meldungAusgewaehlt: ui.MeldungAusgewaehltAction,
    meldungErfassen: ui.PostIncidentMeldungSetzenUiAction,
    bildEntfernen: ui.BildIdEntfernenAction,
  };
  /**
   * Field initialisers of a subclass run after the base constructor. So this.store is ready here,
   * but the base constructor cannot read any of these fields yet.
   */
  protected readonly selectedIncidentId = this.store.selectSignal(selectors.getSelectedIncidentId);
  readonly geladen = this.store.selectSignal(this.eigener(selectors.getIncidentDetail));
  /**
   * Reads the original, whereas geladen above reads the incident with the changes under way.
   */
  protected readonly stand = this.store.selectSignal(this.eigener(selectors.getIncidentDetailOriginal));
  readonly incident = selectKept(this.eigener(selectors.getIncidentDetail));
  readonly laden = this.store.selectSignal(selectors.getIncidentDetailLaden);
  readonly ladefehler = this.store.selectSignal(selectors.getIncidentDetailFehler);
  readonly selectedMeldung = this.store.selectSignal(selectors.getSelectedMeldung);
  /** A photo whose command is under way is in `getIncidentDetail` already: it would pass for arrived. */
  protected readonly bildIds$ = this.store
    .select(selectors.getIncidentDetailOriginal)
    .pipe(map((incident) => incident && { incident_id: incident.incident_id, bild_ids: incident.bilder_ids }));

  private readonly benutzer = this.store.selectSignal(getBenutzer);
  /**
   * The first test matters: with no user and no incident yet, both ids are undefined and would
   * count as equal. With user U it is true only while the incident's aktueller_benutzer has the id
   * U.
   */
  readonly istMeiner = computed(
    () => !!this.benutzer() && this.incident()?.aktueller_benutzer?.benutzer_id === this.benutzer()?.benutzer_id,
  );

  readonly icons = { checkmark, close };

  /**
   * Like the three commands below, the action names no incident; the id comes from the incident
   * loaded in the store. void marks that nobody here waits for the result.
   */
  incidentUebernehmen(): void {
    void this.befehlGeben(new ui.PostIncidentUebernehmenUiAction());
  }

  incidentAbgeben(): void {
    void this.befehlGeben(new ui.PostIncidentAbgebenUiAction());
  }

  incidentOk(): void {
    void this.befehlGeben(new ui.PostIncidentOkSetzenUiAction());
  }

  incidentNichtOk(): void {
    void this.befehlGeben(new ui.PostIncidentNichtOkSetzenUiAction());
  }
}
