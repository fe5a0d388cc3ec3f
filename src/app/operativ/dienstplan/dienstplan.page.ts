/*
 * Shows the duty roster of the current event, with a search, two switches for team and contacts,
 * and areas that fold. User input goes to the store as actions and comes back as signals, so the
 * page holds no state of its own beyond the kept roster. Loading runs through the effects, which
 * add the event id.
 */
import { Component, computed, inject } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonSearchbar } from '@ionic/angular/ion-searchbar';
import { Store } from '@ngrx/store';
import { TranslatePipe } from '@ngx-translate/core';
import { call, callOutline, checkmark, mail, mailOutline } from 'ionicons/icons';
import type { DienstplanEintrag2, DienstplanFunktionsbereich2 } from '@lumra-app/clients/veranstaltungen-dienstplan';
import { FoldRowComponent } from 'app/shared/fold-row/fold-row.component';
import { KontaktSheet } from 'app/shared/kontakt/kontakt-sheet.service';
import { ListPageComponent } from 'app/shared/list-page/list-page.component';
import { SucheDirective } from 'app/shared/suche.directive';
import { getAktuelleVeranstaltung } from '../app-state/app.state.reducer';
import { selectKept } from '../app-state/select-kept';
import * as ui from './dienstplan.actions.ui';
import {
  filterDienstplan,
  getBenutzerAnzeigen,
  getDienstplanFunktionsbereiche,
  getFilterString,
  getKontakteAnzeigen,
  getPageState,
  getUiZeigeDienstplanFunktionsbereicheLadefehler,
  getUiZeigeDienstplanFunktionsbereicheLaden,
} from './dienstplan.reducer';

@Component({
  selector: 'app-dienstplan',
  templateUrl: './dienstplan.page.html',
  imports: [FoldRowComponent, IonIcon, IonSearchbar, ListPageComponent, SucheDirective, TranslatePipe],
  host: { '(ionViewWillEnter)': 'viewWillEnterPage()' },
})
export class DienstplanPage {
  private readonly store = inject(Store);
  private readonly kontaktSheet = inject(KontaktSheet);
  /**
   * Read through selectKept instead of selectSignal, because the slice falls back to null at each
   * entry of the page.
   */
  private readonly geladene = selectKept(getDienstplanFunktionsbereiche);
  private readonly slice = this.store.selectSignal(getPageState);

  readonly laden = this.store.selectSignal(getUiZeigeDienstplanFunktionsbereicheLaden);
  readonly ladefehler = this.store.selectSignal(getUiZeigeDienstplanFunktionsbereicheLadefehler);
  readonly filterString = this.store.selectSignal(getFilterString);
  readonly benutzerAnzeigen = this.store.selectSignal(getBenutzerAnzeigen);
  readonly kontakteAnzeigen = this.store.selectSignal(getKontakteAnzeigen);
  readonly aktuelleVeranstaltung = this.store.selectSignal(getAktuelleVeranstaltung);
  /**
   * Null stays null here, whereas filterDienstplan would turn it into an empty list: that keeps
   * "nothing loaded yet" apart from "nothing found". The filter runs on the kept roster but with
   * the current slice, so search and switches take effect at once.
   */
  readonly bereiche = computed(() => this.geladene() && filterDienstplan(this.geladene(), this.slice()));
  readonly callOutline = callOutline;
  readonly checkmark = checkmark;
  readonly mailOutline = mailOutline;

  /**
   * Bound to Ionic's event because a page in the stack is not built again when the user returns to
   * it. The reset has to come first: after the load it would clear the event id that the request
   * had noted, and the reducer would then drop the answer.
   */
  viewWillEnterPage(): void {
    this.store.dispatch(new ui.PageStateResetAction());
    this.dienstplanErneutLaden();
  }

  dienstplanErneutLaden(): void {
    this.store.dispatch(new ui.PageLoadDataAction());
  }

  benutzerSuchen(filterString: string): void {
    this.store.dispatch(new ui.BenutzerSuchenAction(filterString));
  }

  setzeBenutzerAnzeigen(): void {
    this.store.dispatch(new ui.SetzeBenutzerAnzeigenAction());
  }

  setzeKontakteAnzeigen(): void {
    this.store.dispatch(new ui.SetzeKontakteAnzeigenAction());
  }

  toggleFunktionsbereich({ funktionsbereich_id }: DienstplanFunktionsbereich2): void {
    this.store.dispatch(new ui.ToggleFunktionsbereicheAction(funktionsbereich_id));
  }

  presentActionSheet(eintrag: DienstplanEintrag2): Promise<void> {
    // One entry per phone number, with the label in brackets if there is one: number 123 with the
    // label Office reads "123 (Office)", but the link stays tel:123.
    const wege = eintrag.telefonbuch_eintrag_liste.map(({ nummer, bezeichnung }) => ({
      text: bezeichnung ? `${nummer} (${bezeichnung})` : nummer,
      icon: call,
      href: `tel:${nummer}`,
    }));
    // Mail comes after all numbers, and only if there is an address. Without numbers and mail the
    // sheet gets an empty list.
    if (eintrag.mail) {
      wege.push({ text: `E-Mail an ${eintrag.mail}`, icon: mail, href: `mailto:${eintrag.mail}` });
    }
    return this.kontaktSheet.present(eintrag.display_vorname_nachname, wege);
  }
}
