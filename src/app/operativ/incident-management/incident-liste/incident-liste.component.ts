import { Component, computed, inject, input, linkedSignal, signal, viewChild } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonSearchbar } from '@ionic/angular/ion-searchbar';
import { ModalController } from '@ionic/angular/modal-controller';
import { NavController } from '@ionic/angular/nav-controller';
import { Action, Store } from '@ngrx/store';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { call, calendarOutline, callOutline, checkmark, optionsOutline } from 'ionicons/icons';
import { fromEvent, map } from 'rxjs';
import type { IncidentKopf } from '@lumra-app/clients/incidents';
import { KontaktSheet } from 'app/shared/kontakt/kontakt-sheet.service';
import { ListPageComponent } from 'app/shared/list-page/list-page.component';
import { ReiterComponent } from 'app/shared/reiter/reiter.component';
import { SucheDirective } from 'app/shared/suche.directive';
import { VeranstaltungselektionPage } from '../veranstaltungsselection/veranstaltungselektion.page';
import { gefiltert, IncidentGruppe } from './incident-gruppe';
import { IncidentListeState, LeitstandState } from './incident-liste.reducer';
import { IncidentZeilenComponent } from './incident-zeilen.component';

/** Each list has actions of its own under these names. */
interface ListeActions {
  PageStateResetAction: new () => Action;
  IncidentAusgewaehltAction: new (incident: IncidentKopf) => Action;
  SetzeAbgeschlosseneAnzeigenAction: new () => Action;
  SetzeLetzteMeldungenAnzeigenAction: new () => Action;
  SetzeLetzteSystemMeldungenAnzeigenAction: new () => Action;
  SetzeSuchtextAction: new (text: string) => Action;
}

/**
 * The screen of each list of incidents: search, what to show, the rows. A control room has an inbox besides; where there is
 * room, both stand side by side. Buttons for the bar and a footer go inside.
 */
@Component({
  selector: 'app-incident-liste',
  templateUrl: './incident-liste.component.html',
  styleUrl: './incident-liste.component.scss',
  imports: [
    IncidentZeilenComponent,
    IonButton,
    IonIcon,
    IonSearchbar,
    ListPageComponent,
    ReiterComponent,
    SucheDirective,
    TranslatePipe,
  ],
})
export class IncidentListeComponent {
  readonly titel = input.required<string>();
  readonly ui = input.required<ListeActions>();
  readonly slice = input.required<IncidentListeState & Partial<Pick<LeitstandState, 'listeLaden' | 'listeFehler'>>>();
  readonly veranstaltungsIds = input.required<readonly string[]>();
  /** The screen that shows one incident. */
  readonly detail = input.required<string>();
  /** The inbox of a control room. Like the others null while nobody knows whether there is anything. */
  readonly eingang = input<readonly IncidentKopf[] | null>();
  /** All that a control room lists: an incident may stand in two groups, or in none. */
  readonly liste = input<readonly IncidentKopf[] | null>();
  readonly gruppen = input.required<readonly IncidentGruppe[] | null>();
  readonly leerText = input('incidents.leer');

  private readonly store = inject(Store);
  private readonly modals = inject(ModalController);
  private readonly navController = inject(NavController);
  private readonly kontaktSheet = inject(KontaktSheet);
  private readonly translate = inject(TranslateService);
  private readonly suchfeld = viewChild.required(IonSearchbar);
  private readonly platzFuerBeides = matchMedia('(min-width: 768px)');
  private readonly suchText = computed(() => this.slice().suchText);
  private readonly abgeschlosseneAnzeigen = computed(() => this.slice().abgeschlosseneAnzeigen);

  protected readonly icons = { calendarOutline, callOutline, checkmark, optionsOutline };
  protected readonly reiter = signal<'eingang' | 'liste'>('eingang');
  protected readonly beides = toSignal(
    fromEvent(this.platzFuerBeides, 'change').pipe(map(() => this.platzFuerBeides.matches)),
    { initialValue: this.platzFuerBeides.matches },
  );

  /** What the list shows is chosen rarely. What hides incidents from the user stays in sight. */
  protected readonly ansichtOffen = linkedSignal(() => this.beides());

  protected readonly mitEingang = computed(() => this.eingang() !== undefined);
  protected readonly mitReitern = computed(() => this.mitEingang() && !this.beides());
  protected readonly sichtbarerEingang = computed(() => this.sichtbare(this.eingang()));
  protected readonly sichtbareListe = computed(() => this.sichtbare(this.liste()));
  protected readonly abschnitte = computed((): IncidentGruppe[] | null => {
    const eingang = this.sichtbarerEingang();
    const gruppen = this.gruppen()
      ?.map((gruppe) => ({ ...gruppe, items: this.sichtbare(gruppe.items) }))
      .filter(({ items }) => items.length || !this.suchText());
    if (!this.mitEingang()) {
      return gruppen?.filter(({ items }) => items.length) ?? null;
    } else if (this.mitReitern() && this.reiter() === 'liste') {
      return gruppen ?? null;
    }
    const daneben = (this.beides() && gruppen) || [];
    const titel = this.beides() ? this.translate.instant('incidents.eingang') : '';
    const erster = eingang?.length || daneben.length ? [{ id: 'eingang', titel, items: eingang ?? [] }] : [];
    return eingang && [...erster, ...daneben];
  });

  /** What a search finds under the other tab alone. */
  protected readonly woanders = computed(() => {
    const andere = this.reiter() === 'eingang' ? 'liste' : 'eingang';
    const treffer = andere === 'liste' ? this.sichtbareListe() : this.sichtbarerEingang();
    return this.mitReitern() && this.suchText() && treffer?.length
      ? { reiter: this.translate.instant(`incidents.${andere}`), anzahl: treffer.length }
      : null;
  });

  /** Begins anew, also with the search; not so when the user has not asked for it. */
  neuLaden(anlass: 'nutzer' | 'luecke' = 'nutzer'): void {
    const suchText = this.suchText();
    this.store.dispatch(new (this.ui().PageStateResetAction)());
    if (anlass === 'luecke') {
      this.suchen(suchText);
    } else {
      this.suchfeld().value = '';
    }
  }

  suchen(text: string): void {
    this.store.dispatch(new (this.ui().SetzeSuchtextAction)(text));
  }

  setzeAbgeschlosseneAnzeigen(): void {
    this.store.dispatch(new (this.ui().SetzeAbgeschlosseneAnzeigenAction)());
  }

  setzeLetzteMeldungenAnzeigen(): void {
    this.store.dispatch(new (this.ui().SetzeLetzteMeldungenAnzeigenAction)());
  }

  setzeLetzteSystemMeldungenAnzeigen(): void {
    this.store.dispatch(new (this.ui().SetzeLetzteSystemMeldungenAnzeigenAction)());
  }

  oeffneIncident(incident: IncidentKopf): void {
    this.store.dispatch(new (this.ui().IncidentAusgewaehltAction)(incident));
    void this.navController.navigateForward(['/incident-management', this.detail(), incident.incident_id]);
  }

  anrufen({ titel, rufnummer }: IncidentGruppe): Promise<void> {
    return this.kontaktSheet.present(titel, [{ text: `${rufnummer}`, icon: call, href: `tel:${rufnummer}` }]);
  }

  async veranstaltungenFiltern(): Promise<void> {
    const modal = await this.modals.create({
      component: VeranstaltungselektionPage,
      htmlAttributes: { 'aria-label': this.translate.instant('incidentVeranstaltungen.titel') },
    });
    await modal.present();
    const { data } = await modal.onDidDismiss<{ ausgewaehlteVeranstaltungIds: string[] }>();
    if (data) {
      this.neuLaden();
    }
  }

  /** None is a number only when the server has said so. */
  protected anzahl(incidents: IncidentKopf[] | null | undefined): number | null {
    const { eingangLaden, eingangFehler, listeLaden, listeFehler } = this.slice();
    const ungewiss = eingangLaden || eingangFehler || listeLaden || listeFehler;
    return incidents && (incidents.length || !ungewiss) ? incidents.length : null;
  }

  private sichtbare<T extends readonly IncidentKopf[] | null | undefined>(incidents: T) {
    return incidents && gefiltert(incidents, this.suchText(), this.abgeschlosseneAnzeigen());
  }
}
