/*
 * Gives a list of incidents its behaviour: it reads the store through signals and turns what the
 * user does into actions or navigation. A subclass supplies the actions, the selectors and the
 * detail route; the component gets the page as its input. Entering the view runs `neuLaden`, whose
 * reset action is also what the effects answer with new requests. `ansicht` is the one direct way
 * from the page into the component, needed to empty the search field.
 */
import { Directive, inject, Signal, signal, viewChild } from '@angular/core';
import { ModalController } from '@ionic/angular/modal-controller';
import { NavController } from '@ionic/angular/nav-controller';
import { Action, Selector, Store } from '@ngrx/store';
import { TranslateService } from '@ngx-translate/core';
import type { IncidentKopf } from '@lumra-app/clients/incidents';
import { VeranstaltungselektionPage } from '../veranstaltungsselection/veranstaltungselektion.page';
import { IncidentListeComponent } from './incident-liste.component';
import type { IncidentGruppe, IncidentListeState, LeitstandState, listeSelectors } from './incident-liste.reducer';

/** Each list has actions of its own under these names. */
interface ListeActions {
  PageStateResetAction: new () => Action;
  IncidentAusgewaehltAction: new (incident: IncidentKopf) => Action;
  SetzeAbgeschlosseneAnzeigenAction: new () => Action;
  SetzeLetzteMeldungenAnzeigenAction: new () => Action;
  SetzeLetzteSystemMeldungenAnzeigenAction: new () => Action;
  SetzeSuchtextAction: new (text: string) => Action;
}

/** Likewise selectors. */
interface ListeSelectors extends Omit<ReturnType<typeof listeSelectors>, 'gefiltert' | 'sichtbar'> {
  /**
   * The two flags are optional because a list that loads only `eingang` has no second request;
   * readers of `slice` have to expect undefined.
   */
  getPageState: Selector<object, IncidentListeState & Partial<Pick<LeitstandState, 'listeLaden' | 'listeFehler'>>>;
  getSelectedVeranstaltungsIds: Selector<object, string[]>;
}

/** The screen of each list of incidents. `app-incident-liste` draws it. */
@Directive({ host: { '(ionViewWillEnter)': 'neuLaden()' } })
export abstract class IncidentListePage {
  /**
   * Has to stand above the signals below, whose initialisers use it. Fields of a subclass are set
   * after all of these and can use it too.
   */
  protected readonly store = inject(Store);
  protected readonly translate = inject(TranslateService);
  private readonly modals = inject(ModalController);
  private readonly navController = inject(NavController);
  private readonly ansicht = viewChild(IncidentListeComponent);

  /**
   * Set only after the fields of this class, so it can be read in methods but not in an
   * initialiser here.
   */
  protected abstract readonly ui: ListeActions;
  /** The screen that shows one incident. */
  protected abstract readonly detail: string;
  abstract readonly titel: Signal<string>;
  abstract readonly gruppen: Signal<IncidentGruppe[] | null>;
  /** The inbox of a control room. Like the groups null while nobody knows whether there is anything. */
  readonly eingang?: Signal<IncidentKopf[] | null>;
  readonly listeCount?: Signal<number | null>;
  readonly leerText: () => string = () => 'incidents.leer';
  readonly reiter = signal<'eingang' | 'liste'>('eingang');

  readonly slice = this.store.selectSignal(this.selectors().getPageState);
  readonly selectedVeranstaltungsIds = this.store.selectSignal(this.selectors().getSelectedVeranstaltungsIds);
  readonly suchText = this.store.selectSignal(this.selectors().getSuchText);
  readonly selectedIncident = this.store.selectSignal(this.selectors().getSelectedIncident);
  readonly abgeschlosseneAnzeigen = this.store.selectSignal(this.selectors().getAbgeschlosseneAnzeigen);
  readonly letzteMeldungAnzeigen = this.store.selectSignal(this.selectors().getLetzteMeldungAnzeigen);
  readonly letzteSystemMeldungAnzeigen = this.store.selectSignal(this.selectors().getLetzteSystemMeldungAnzeigen);

  /** No field: those of a list are not set yet when these here need them. */
  protected abstract selectors(): ListeSelectors;

  /** Begins anew, also with the search; not so when the user has not asked for it. */
  neuLaden(anlass: 'nutzer' | 'luecke' = 'nutzer'): void {
    // Read before the reset, which empties it in the store. With 'luecke' and a search for 'tor'
    // the text goes to '' and then back to 'tor'; with 'nutzer' it stays empty and the field is
    // cleared to match.
    const suchText = this.suchText();
    this.store.dispatch(new this.ui.PageStateResetAction());
    if (anlass === 'luecke') {
      this.suchen(suchText);
    } else {
      this.ansicht()?.sucheLeeren();
    }
  }

  suchen(text: string): void {
    this.store.dispatch(new this.ui.SetzeSuchtextAction(text));
  }

  loescheSuche(): void {
    this.suchen('');
  }

  setzeAbgeschlosseneAnzeigen(): void {
    this.store.dispatch(new this.ui.SetzeAbgeschlosseneAnzeigenAction());
  }

  setzeLetzteMeldungenAnzeigen(): void {
    this.store.dispatch(new this.ui.SetzeLetzteMeldungenAnzeigenAction());
  }

  setzeLetzteSystemMeldungenAnzeigen(): void {
    this.store.dispatch(new this.ui.SetzeLetzteSystemMeldungenAnzeigenAction());
  }

  setzeSelektiertenIncident(incident: IncidentKopf): void {
    this.store.dispatch(new this.ui.IncidentAusgewaehltAction(incident));
  }

  /**
   * For id 7 in the central control room this goes to /incident-management/leitstelle-detail/7.
   */
  oeffneIncident({ incident_id }: IncidentKopf): void {
    void this.navController.navigateForward(['/incident-management', this.detail, incident_id]);
  }

  async veranstaltungenFiltern(): Promise<void> {
    const modal = await this.modals.create({
      component: VeranstaltungselektionPage,
      htmlAttributes: { 'aria-label': this.translate.instant('incidentVeranstaltungen.titel') },
    });
    await modal.present();
    const { data } = await modal.onDidDismiss<{ ausgewaehlteVeranstaltungIds: string[] }>();
    // Closing without a choice brings no data, and then list and search stay as they are. The ids
    // in `data` are not used here; only their coming counts.
    if (data) {
      this.neuLaden();
    }
  }
}
