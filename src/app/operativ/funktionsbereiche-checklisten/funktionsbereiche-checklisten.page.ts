import { Component, computed, ElementRef, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { ActivatedRoute, Router } from '@angular/router';
import { IonIcon } from '@ionic/angular/ion-icon';
import { Store } from '@ngrx/store';
import { TranslatePipe } from '@ngx-translate/core';
import { chevronDown, chevronUp, ellipsisHorizontal } from 'ionicons/icons';
import * as op from '@lumra-app/clients/veranstaltungen';
import { ListPageComponent } from 'app/shared/list-page/list-page.component';
import { nachUndNach } from 'app/shared/nach-und-nach';
import { VrekStatusBubbleComponent } from 'app/shared/vrek-status-bubble/vrek-status-bubble.component';
import { getAktuelleVeranstaltung, getVeranstaltungBerechtigung } from '../app-state/app.state.reducer';
import { selectKept } from '../app-state/select-kept';
import { istErledigt } from '../aufgaben-gemeinsam/ist-erledigt';
import {
  RETURN_CHECKLISTE_ID_KEY,
  SLIDER_CHECKLISTE_ID_KEY,
  SLIDER_SCROLL_TO_AUFGABE_ID_KEY,
  TAB_SCROLL_TO_CHECKLISTE_ID_KEY,
} from '../aufgaben-gemeinsam/storage-keys';
import { zeigeZeile } from '../aufgaben-gemeinsam/zeige-zeile';
import * as ui from './funktionsbereiche-checklisten.actions.ui';
import {
  anzeigePhasen,
  getActiveFunktionsbereiche,
  getGeladenePhasen,
  getPhasenVeranstaltungFunktionsbereiche,
  getUiZeigePhasenVeranstaltungFunktionsbereicheLadefehler,
  getUiZeigePhasenVeranstaltungFunktionsbereicheLaden,
} from './funktionsbereiche-checklisten.reducer';
import { FunktionsbereicheMenue } from './funktionsbereiche-menue.service';

@Component({
  selector: 'app-funktionsbereiche-checklisten',
  templateUrl: './funktionsbereiche-checklisten.page.html',
  styleUrl: './funktionsbereiche-checklisten.page.scss',
  imports: [IonIcon, ListPageComponent, TranslatePipe, VrekStatusBubbleComponent],
  host: { '(ionViewWillEnter)': 'viewWillEnterPage()', '(ionViewWillLeave)': 'viewEntered = false' },
})
export class FunktionsbereicheChecklistenPage {
  private readonly store = inject(Store);
  private readonly router = inject(Router);
  private readonly route = inject(ActivatedRoute);
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  readonly menue = inject(FunktionsbereicheMenue);
  readonly veranstaltung = this.store.selectSignal(getAktuelleVeranstaltung);
  readonly laden = this.store.selectSignal(getUiZeigePhasenVeranstaltungFunktionsbereicheLaden);
  readonly ladefehler = this.store.selectSignal(getUiZeigePhasenVeranstaltungFunktionsbereicheLadefehler);
  readonly berechtigung = this.store.selectSignal(getVeranstaltungBerechtigung);
  readonly chevronDown = chevronDown;
  readonly chevronUp = chevronUp;
  readonly ellipsisHorizontal = ellipsisHorizontal;

  private readonly geladenePhasen = selectKept(getGeladenePhasen);
  private readonly activeFunktionsbereiche = this.store.selectSignal(getActiveFunktionsbereiche);
  readonly phasen = computed(
    () => this.geladenePhasen() && anzeigePhasen(this.geladenePhasen(), this.activeFunktionsbereiche()),
  );
  /** A phase alone, without any of them, is nothing to work on. */
  readonly funktionsbereiche = computed(() => this.phasen()?.flatMap(({ funktionsbereiche }) => funktionsbereiche));

  /** The row to return to has its place only when all rows have theirs. */
  readonly hatWegZurueck = localStorage.getItem(TAB_SCROLL_TO_CHECKLISTE_ID_KEY) !== null;
  /** Function areas of each phase. */
  readonly gezeichnet = nachUndNach(this.hatWegZurueck ? Infinity : 4, () =>
    Math.max(...(this.phasen() ?? []).map(({ funktionsbereiche }) => funktionsbereiche.length)),
  );
  viewEntered = false;

  constructor() {
    this.store
      .select(getPhasenVeranstaltungFunktionsbereiche)
      .pipe(takeUntilDestroyed())
      .subscribe(() => this.zeigeZuletztGeoeffneteCheckliste());
    // The first visit begins here already: until the page is ready to be shown, the answer can be on its way.
    this.viewWillEnterPage();
  }

  viewWillEnterPage(): void {
    if (this.viewEntered) {
      return;
    }
    this.viewEntered = true;
    localStorage.removeItem(RETURN_CHECKLISTE_ID_KEY);
    this.store.dispatch(new ui.PageStateResetAction());
    this.checklistenUndVeranstaltungErneutLaden();
  }

  checklistenUndVeranstaltungErneutLaden(): void {
    this.store.dispatch(new ui.PageLoadDataAction());
  }

  toggleFunktionsbereich({ funktionsbereich_status }: op.PhaseFunktionsbereichChecklisten): void {
    const { funktionsbereich_id, phase_id } = funktionsbereich_status;
    this.store.dispatch(new ui.ToggleFunktionsbereichAction(funktionsbereich_id, phase_id));
  }

  /** Takes the element id of the checklist's row, to find it again on return. */
  oeffneCheckliste(
    { funktionsbereich_id, titel }: op.Funktionsbereich,
    { checkliste_id }: op.Checkliste,
    anker: string,
  ): void {
    localStorage.setItem(TAB_SCROLL_TO_CHECKLISTE_ID_KEY, anker);
    // Left over when the user came here from a task: the slider would open that task's checklist instead of this one.
    localStorage.removeItem(SLIDER_CHECKLISTE_ID_KEY);
    localStorage.removeItem(SLIDER_SCROLL_TO_AUFGABE_ID_KEY);
    void this.router.navigate(['funktionsbereich', funktionsbereich_id, 'checkliste', checkliste_id], {
      relativeTo: this.route,
      state: { titel },
    });
  }

  fortschritt(checklisten: op.PhaseCheckliste[]): { fertig: number; anzahl: number } {
    const fertige = checklisten.filter(({ checkliste_status }) => istErledigt(checkliste_status?.status));
    return { fertig: fertige.length, anzahl: checklisten.length };
  }

  /** The list changes on return too, so this is where the way back ends. */
  private zeigeZuletztGeoeffneteCheckliste(): void {
    const anker = localStorage.getItem(TAB_SCROLL_TO_CHECKLISTE_ID_KEY);
    if (!anker) {
      return;
    }
    localStorage.removeItem(TAB_SCROLL_TO_CHECKLISTE_ID_KEY);
    setTimeout(() => {
      const zeile = this.element.querySelector(`[id="${CSS.escape(anker)}"]`);
      if (zeile) {
        zeigeZeile(zeile);
      }
    }, 800);
  }
}
