/*
 * Turns the signals of a list page into the sections that the template draws. The width of the
 * window and the presence of an inbox decide the layout: inbox and groups together, one of them
 * under a tab, or groups alone. The sections are computed from `seite`, so a change in the store
 * reaches them without a call. The page is imported as a type alone, because its own file imports
 * this component at run time.
 */
import { Component, computed, inject, input, linkedSignal, viewChild } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonSearchbar } from '@ionic/angular/ion-searchbar';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { call, calendarOutline, callOutline, checkmark, optionsOutline } from 'ionicons/icons';
import { fromEvent, map } from 'rxjs';
import { KontaktSheet } from 'app/shared/kontakt/kontakt-sheet.service';
import { ListPageComponent } from 'app/shared/list-page/list-page.component';
import { ReiterComponent } from 'app/shared/reiter/reiter.component';
import { SucheDirective } from 'app/shared/suche.directive';
import type { IncidentListePage } from './incident-liste.page';
import type { IncidentGruppe } from './incident-liste.reducer';
import { IncidentZeilenComponent } from './incident-zeilen.component';

/**
 * What each list of incidents looks like: search, what to show, the rows. A control room has an inbox besides; where there
 * is room, both stand side by side. Buttons for the bar and a footer go inside.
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
  readonly seite = input.required<IncidentListePage>();

  private readonly kontaktSheet = inject(KontaktSheet);
  private readonly translate = inject(TranslateService);
  private readonly suchfeld = viewChild(IonSearchbar);
  private readonly platzFuerBeides = matchMedia('(min-width: 768px)');

  protected readonly icons = { calendarOutline, callOutline, checkmark, optionsOutline };
  /**
   * The event only comes when the width crosses 768px, so the first value has to be read directly.
   */
  protected readonly beides = toSignal(
    fromEvent(this.platzFuerBeides, 'change').pipe(map(() => this.platzFuerBeides.matches)),
    { initialValue: this.platzFuerBeides.matches },
  );

  /** What the list shows is chosen rarely. What hides incidents from the user stays in sight. */
  protected readonly ansichtOffen = linkedSignal(() => this.beides());

  protected readonly mitEingang = computed(() => !!this.seite().eingang);
  protected readonly mitReitern = computed(() => this.mitEingang() && !this.beides());
  /**
   * Null means not known yet, an empty array means nothing to show. Wide, with an empty inbox and
   * two groups, there are three sections, the inbox first; narrow, the same empty inbox gives [].
   * While the inbox is not loaded, the groups beside it wait too.
   */
  protected readonly abschnitte = computed((): IncidentGruppe[] | null => {
    const seite = this.seite();
    const eingang = seite.eingang?.();
    // In a control room an empty group keeps its heading, but during a search it goes.
    const gruppen = seite.gruppen()?.filter(({ items }) => items.length || (this.mitEingang() && !seite.suchText()));
    if (!this.mitEingang() || (this.mitReitern() && seite.reiter() === 'liste')) {
      return gruppen ?? null;
    }
    const daneben = (this.beides() && gruppen) || [];
    const titel = this.beides() ? this.translate.instant('incidents.eingang') : '';
    const erster = eingang?.length || daneben.length ? [{ id: 'eingang', titel, items: eingang ?? [] }] : [];
    return eingang ? [...erster, ...daneben] : null;
  });

  /** What a search finds under the other tab alone. */
  protected readonly woanders = computed(() => {
    const { eingang, listeCount, reiter, suchText } = this.seite();
    const andere = reiter() === 'eingang' ? 'liste' : 'eingang';
    // Counts incidents, not rows: one that stands in two groups counts once.
    const anzahl = andere === 'liste' ? listeCount?.() : eingang?.()?.length;
    return this.mitReitern() && suchText() && anzahl
      ? { reiter: this.translate.instant(`incidents.${andere}`), anzahl }
      : null;
  });

  /**
   * Touches the field alone; the search text in the store is emptied by the reset that `neuLaden`
   * sends before.
   */
  sucheLeeren(): void {
    const suchfeld = this.suchfeld();
    if (suchfeld) {
      suchfeld.value = '';
    }
  }

  protected anrufen({ titel, rufnummer }: IncidentGruppe): Promise<void> {
    return this.kontaktSheet.present(titel, [{ text: `${rufnummer}`, icon: call, href: `tel:${rufnummer}` }]);
  }
}
