/*
 * Fills the shared incident list with the user's tasks, split into two groups. The page hands
 * itself to the list component, which shows what these members supply, while the base class gets
 * the actions and selectors from here.
 */
import { Component, computed } from '@angular/core';
import { IncidentListeComponent } from '../incident-liste/incident-liste.component';
import { IncidentListePage } from '../incident-liste/incident-liste.page';
import * as ui from './meine-aufgaben.actions.ui';
import * as selectors from './meine-aufgaben.reducer';

/** What the user works on or is to work on, then what else concerns them. */
@Component({
  selector: 'app-meine-aufgaben',
  template: `<app-incident-liste [seite]="this" />`,
  imports: [IncidentListeComponent],
})
export class MeineAufgabenPage extends IncidentListePage {
  protected readonly ui = ui;
  protected readonly detail = 'meine-aufgaben-detail';
  private readonly eigene = this.store.selectSignal(selectors.getEingang);
  private readonly weitere = this.store.selectSignal(selectors.getEingangAbgeschlossen);

  readonly titel = computed(() => this.translate.instant('incidents.meineAufgaben'));
  /**
   * Gives no groups until both lists are loaded. An empty list is truthy, so a user without tasks
   * still gets both groups, each with no items.
   */
  readonly gruppen = computed(() => {
    const [eigene, weitere] = [this.eigene(), this.weitere()];
    return (
      eigene &&
      weitere && [
        { id: 'eigene', titel: this.translate.instant('incidents.eigene'), items: eigene },
        { id: 'weitere', titel: this.translate.instant('incidents.weitere'), items: weitere },
      ]
    );
  });
  /**
   * Returns the key of the translation, not the text.
   */
  override readonly leerText = () => 'incidents.keineAufgaben';

  /**
   * As a method this is there even while the base class is being constructed, when the fields
   * above are not yet set.
   */
  protected selectors() {
    return selectors;
  }
}
