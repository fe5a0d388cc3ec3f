/*
 * Shows the radio log of an event as open and closed cases, with search, reminders and export.
 * Cases from the store are merged with local entries that the server has not shown yet, then
 * searched, then narrowed to the chosen tab, all as computed signals. User input goes the other
 * way as actions, and opening a case also navigates to its detail page. A reset of the page state
 * is what starts the loading, through the UI effects.
 */
import { NgTemplateOutlet } from '@angular/common';
import { Component, computed, inject, signal, viewChild } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonSearchbar } from '@ionic/angular/ion-searchbar';
import { NavController } from '@ionic/angular/nav-controller';
import { Store } from '@ngrx/store';
import { TranslatePipe } from '@ngx-translate/core';
import { alarmOutline, create, downloadOutline, ellipsisHorizontal } from 'ionicons/icons';
import type * as op from '@lumra-app/clients/veranstaltungen';
import { apiPath, WindowRefService } from '@lumra-app/providers';
import { BefehleMenue } from 'app/shared/befehle-menue.service';
import { DocumentOpener } from 'app/shared/document-viewer/document-opener.service';
import { Eintraege } from 'app/shared/formular/eintraege.service';
import { istWeg } from 'app/shared/formular/eintrag';
import { ListPageComponent } from 'app/shared/list-page/list-page.component';
import { ReiterComponent } from 'app/shared/reiter/reiter.component';
import { SucheDirective } from 'app/shared/suche.directive';
import { replaceSpecialCharacter } from 'app/shared/wrapper/stringWrapper';
import { getAktuelleVeranstaltung, getAktuelleVeranstaltungZuletztGewaehlt } from '../../app-state/app.state.reducer';
import { selectKept } from '../../app-state/select-kept';
import { FristComponent } from 'app/shared/frist/frist.component';
import { formularOf, zielOf } from '../fall-formular';
import { ErinnerungService } from './erinnerung-popover/erinnerung.service';
import * as ui from './funkprotokollierung-liste.actions.ui';
import {
  getListeAbgeschlosseneFaelle,
  getListeAktiveFaelle,
  getListeFehler,
  getListeLaden,
  getSuchText,
  type ListenFall,
  sucheFaelle,
} from './funkprotokollierung-liste.reducer';

/**
 * Ionic may keep the page alive beneath a detail page and show it again without running the
 * constructor. The listener on ionViewWillEnter makes sure that the list starts afresh then too.
 */
@Component({
  selector: 'page-funkprotokollierung-liste',
  templateUrl: './funkprotokollierung-liste.page.html',
  styleUrl: './funkprotokollierung-liste.page.scss',
  imports: [
    FristComponent,
    IonButton,
    IonFooter,
    IonIcon,
    IonSearchbar,
    ListPageComponent,
    NgTemplateOutlet,
    ReiterComponent,
    SucheDirective,
    TranslatePipe,
  ],
  host: { '(ionViewWillEnter)': 'neuBeginnen()' },
})
export class FunkprotokollierungListePage {
  private readonly store = inject(Store);
  private readonly navController = inject(NavController);
  private readonly menue = inject(BefehleMenue);
  private readonly documents = inject(DocumentOpener);
  private readonly erinnerungen = inject(ErinnerungService);
  private readonly windowRef = inject(WindowRefService);
  private readonly eintraege = inject(Eintraege);

  /**
   * A required query throws when it is read before the view exists, so keep it out of the
   * constructor and of field initialisers.
   */
  private readonly suchfeld = viewChild.required(IonSearchbar);
  /**
   * Held here and not in the store, so a reset of the page state leaves the tab as it is.
   */
  readonly reiter = signal<'aktive' | 'abgeschlossene'>('aktive');
  readonly aktuelleVeranstaltung = this.store.selectSignal(getAktuelleVeranstaltung);
  /** The log on screen belongs to it, also once it is no longer among the current ones. */
  readonly veranstaltung = this.store.selectSignal(getAktuelleVeranstaltungZuletztGewaehlt);
  readonly laden = this.store.selectSignal(getListeLaden);
  readonly ladefehler = this.store.selectSignal(getListeFehler);
  readonly suchText = this.store.selectSignal(getSuchText);
  private readonly aktive = selectKept(getListeAktiveFaelle);
  private readonly abgeschlossene = selectKept(getListeAbgeschlosseneFaelle);
  /** The cases of which something lies here that the server has not shown, with the oldest of it. */
  readonly ungesendete = computed(() => {
    const eintraege = this.eintraege.mitPraefix(formularOf(this.veranstaltung()?.veranstaltung_id));
    // A later pair overwrites an earlier one with the same fall_id, so the order of the entries
    // decides: from B1, C1, B2 the map keeps B2 for B, still in first place.
    return new Map(eintraege.map((eintrag) => [zielOf(eintrag).fall_id, eintrag]));
  });
  /** Cases that the server does not show stand first, also where it cannot be reached. */
  private readonly offene = computed(() => {
    // After a failed load the list counts as empty, so that local cases can still be shown. While
    // the answer is merely outstanding it stays null and nothing is listed.
    const aktive = this.aktive() ?? (this.ladefehler() ? [] : null);
    // Closed cases count as known too; otherwise a local entry for one would bring it up a second
    // time among the open ones.
    const bekannte = [...(aktive ?? []), ...(this.abgeschlossene() ?? [])].map(({ fall_id }) => fall_id);
    // With local entries for A and B and only A known to the server, just B remains. It has no
    // more than an id and a title, and the other fields are filled so that it fits a ListenFall.
    const neue = [...this.ungesendete()]
      .filter(([fall_id]) => !bekannte.includes(fall_id))
      .map(([fall_id, { titel }]): ListenFall => ({
        fall_id,
        titel,
        letzter_eintrag: null,
        erinnerung_in_minuten: 0,
        erinnerung_zeitpunkt_utc: '',
      }));
    // Without new cases the stored value is passed on as it is. After a failure it therefore does
    // not become an empty list, which would look like an event without cases.
    return aktive && neue.length ? [...neue, ...aktive] : this.aktive();
  });
  /**
   * Both tabs are searched whichever is open, because woanders needs the hits of the other one.
   */
  readonly treffer = computed(() => ({
    aktive: sucheFaelle(this.offene(), this.suchText()),
    abgeschlossene: sucheFaelle(this.abgeschlossene(), this.suchText()),
  }));
  readonly faelle = computed(() => this.treffer()[this.reiter()]);
  /** The tab in which a search finds what it does not find in this one. */
  readonly woanders = computed(() => {
    // Meant for a tab without hits, as open cases are asked first. In the closed tab, three open
    // hits give trefferOffen; with no open hit and one closed it is trefferAbgeschlossen.
    const { aktive, abgeschlossene } = this.treffer();
    return aktive?.length ? 'trefferOffen' : abgeschlossene?.length ? 'trefferAbgeschlossen' : 'keinTreffer';
  });
  /** So many cases fill a screen of any size. */
  readonly portion = 25;
  readonly istWeg = istWeg;
  readonly icons = { alarmOutline, ellipsisHorizontal };

  constructor() {
    this.neuBeginnen();
  }

  neuBeginnen(): void {
    // The reducer clears list, search text and chosen case, and the effect datenLaden$ then
    // requests the list.
    this.store.dispatch(new ui.PageStateResetAction());
  }

  /** Whoever asks for the present state wants to see all of it; after a gap of the hub nothing moves. */
  neuLaden(anlass: 'nutzer' | 'luecke'): void {
    // After a gap the user may be in the middle of a search, so the list is renewed without
    // clearing the text.
    if (anlass === 'luecke') {
      this.store.dispatch(new ui.ListeNeuLadenAction());
    } else {
      // The reset empties only the text in the store. The field is cleared along with it, so that
      // no old text stands above an unfiltered list.
      this.suchfeld().value = '';
      this.neuBeginnen();
    }
  }

  suchen(text: string): void {
    this.store.dispatch(new ui.SetzeSuchtextAction(text));
  }

  protokollFallAuswaehlen(fall: op.FunkprotokollFall): Promise<boolean> {
    // Dispatched before the navigation, so the case is already in the store when the detail page
    // opens.
    this.store.dispatch(new ui.FallAusgewaehltAction(fall));
    return this.oeffnen(fall.fall_id);
  }

  protokollFallNeu(): Promise<boolean> {
    this.store.dispatch(new ui.FallHinzufuegenAction());
    return this.oeffnen('');
  }

  erinnerungVerlaengern(event: Event, fall: op.FunkprotokollFall): Promise<void> {
    // Needs an event to be set. It takes the one whose log is on screen, which may no longer be
    // among the current ones.
    return this.erinnerungen.verlaengern(event, fall, this.veranstaltung()!.veranstaltung_id);
  }

  moreActions(): Promise<void> {
    // The commands run on being chosen and read the event then, not when the menu opens.
    return this.menue.oeffnen(
      [
        { text: 'Export als Excel', icon: create, ausfuehren: () => this.excelAusgabe() },
        { text: 'Export als PDF', icon: downloadOutline, ausfuehren: () => this.downloadPdf() },
      ],
      'Funkprotokoll-Aktionen',
      'action-sheets-basic-page',
    );
  }

  private async excelAusgabe(): Promise<void> {
    await this.exportieren('excel', 'xls', 'Dokument wird geladen', (text) => this.windowRef.nativeWindow.alert(text));
  }

  private async downloadPdf(): Promise<void> {
    const titel = this.veranstaltung()?.titel;
    await this.exportieren('pdf', 'pdf', `Funkprotokoll-Export für  ${titel} wird geladen`);
  }

  /**
   * The parameter art ends the request path and endung the file name: for an event called
   * Heimspiel, pdf gives Heimspiel_funkprotokoll.pdf before special characters are replaced.
   * Without an event nothing happens.
   */
  private async exportieren(art: string, endung: string, message: string, melden?: (text: string) => void) {
    const veranstaltung = this.veranstaltung();
    if (veranstaltung) {
      await this.documents.open(
        apiPath`/api/query/veranstaltungen/funkprotokoll/${veranstaltung.veranstaltung_id}/` + art,
        replaceSpecialCharacter(`${veranstaltung.titel}_funkprotokoll.${endung}`),
        message,
        { spinner: 'dots', melden },
      );
    }
  }

  private oeffnen(fall_id: string): Promise<boolean> {
    // Encoding keeps an id within one path segment: a/b becomes a%2Fb instead of opening a further
    // level of the route.
    return this.navController.navigateForward(
      `/funkprotokollierung/funkprotokollierung-detail/${encodeURIComponent(fall_id)}`,
    );
  }
}
