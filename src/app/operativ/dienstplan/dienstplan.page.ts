import { AsyncPipe } from '@angular/common';
import { Component, inject, viewChild } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import { IonSearchbar } from '@ionic/angular/ion-searchbar';
import { Store } from '@ngrx/store';
import { TranslatePipe } from '@ngx-translate/core';
import { call, callOutline, checkmark, mail, mailOutline } from 'ionicons/icons';
import { FoldRowComponent } from 'app/shared/fold-row/fold-row.component';
import { KontaktSheet } from 'app/shared/kontakt/kontakt-sheet.service';
import { PageHeaderComponent } from 'app/shared/page-header/page-header.component';
import { PageRefresherDirective } from 'app/shared/page-refresher.directive';
import type { DienstplanEintrag2, DienstplanFunktionsbereich2 } from '@lumra-app/clients/veranstaltungen-dienstplan';
import { ListFaceComponent } from 'vrek/components/list-face/list-face.component';
import { getAktuelleVeranstaltung } from '../app-state/app.state.reducer';
import * as ui from './dienstplan.actions.ui';
import {
  getBenutzerAnzeigen,
  getDienstplanFunktionsbereicheGefiltert,
  getFilterString,
  getKontakteAnzeigen,
  getUiZeigeDienstplanFunktionsbereicheLadefehler,
  getUiZeigeDienstplanFunktionsbereicheLaden,
} from './dienstplan.reducer';

@Component({
  selector: 'app-dienstplan',
  templateUrl: './dienstplan.page.html',
  styleUrl: './dienstplan.page.scss',
  imports: [
    AsyncPipe,
    FoldRowComponent,
    IonContent,
    IonIcon,
    IonRefresher,
    IonRefresherContent,
    IonSearchbar,
    ListFaceComponent,
    PageHeaderComponent,
    PageRefresherDirective,
    TranslatePipe,
  ],
  host: { '(ionViewWillEnter)': 'viewWillEnterPage()' },
})
export class DienstplanPage {
  private readonly store = inject(Store);
  private readonly kontaktSheet = inject(KontaktSheet);
  private readonly suchfeld = viewChild(IonSearchbar);

  readonly dienstplanFunktionsbereicheGefiltert$ = this.store.select(getDienstplanFunktionsbereicheGefiltert);
  readonly uiZeigeDienstplanFunktionsbereichLaden$ = this.store.select(getUiZeigeDienstplanFunktionsbereicheLaden);
  readonly uiZeigeDienstplanFunktionsbereichLadefehler$ = this.store.select(
    getUiZeigeDienstplanFunktionsbereicheLadefehler,
  );
  readonly aktuelleVeranstaltung$ = this.store.select(getAktuelleVeranstaltung);
  readonly filterString$ = this.store.select(getFilterString);
  readonly benutzerAnzeigen$ = this.store.select(getBenutzerAnzeigen);
  readonly kontakteAnzeigen$ = this.store.select(getKontakteAnzeigen);
  readonly callOutline = callOutline;
  readonly checkmark = checkmark;
  readonly mailOutline = mailOutline;

  viewWillEnterPage(): void {
    this.store.dispatch(new ui.PageStateResetAction());
    // Set here and not bound: a slow phone would put back the text of a moment ago while the user types on.
    const suchfeld = this.suchfeld();
    if (suchfeld) {
      suchfeld.value = '';
    }
    this.dienstplanErneutLaden();
  }

  dienstplanErneutLaden(): void {
    this.store.dispatch(new ui.PageLoadDataAction());
  }

  benutzerSuchen(filterString: string | null | undefined): void {
    this.store.dispatch(new ui.BenutzerSuchenAction(filterString ?? ''));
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
    if (eintrag.telefonbuch_eintrag_liste.length) {
      console.log('KONTAKT ANRUFEN');
    }
    const wege = eintrag.telefonbuch_eintrag_liste.map(({ nummer, bezeichnung }) => ({
      text: bezeichnung ? `${nummer} (${bezeichnung})` : nummer,
      icon: call,
      href: `tel:${nummer}`,
    }));
    if (eintrag.mail) {
      wege.push({ text: `E-Mail an ${eintrag.mail}`, icon: mail, href: `mailto:${eintrag.mail}` });
    }
    return this.kontaktSheet.present(eintrag.display_vorname_nachname, wege);
  }
}
