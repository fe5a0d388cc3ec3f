/*
 * Feeds the shared list screen from the store slice of the central control room. The template
 * hands the page itself to `app-incident-liste`, which reads the signals set here, and the base
 * class builds its own signals from `selectors()`.
 */
import { Component } from '@angular/core';
import { IncidentListeComponent } from '../incident-liste/incident-liste.component';
import { IncidentListePage } from '../incident-liste/incident-liste.page';
import * as ui from './incident-leitzentrale.actions.ui';
import * as selectors from './incident-leitzentrale.reducer';

/** What reaches the central control room, and who sees to it. */
@Component({
  selector: 'app-incident-leitzentrale',
  template: `<app-incident-liste [seite]="this" />`,
  imports: [IncidentListeComponent],
})
export class IncidentLeitzentralePage extends IncidentListePage {
  protected readonly ui = ui;
  protected readonly detail = 'leitstelle-detail';
  readonly titel = this.store.selectSignal(selectors.getPageTitel);
  /**
   * Having this signal at all is what gives the list its inbox section or tab.
   */
  override readonly eingang = this.store.selectSignal(selectors.getEingang);
  override readonly listeCount = this.store.selectSignal(selectors.getListeCount);
  readonly gruppen = this.store.selectSignal(selectors.getGroupedListeVerantwortung);

  protected selectors() {
    return selectors;
  }
}
