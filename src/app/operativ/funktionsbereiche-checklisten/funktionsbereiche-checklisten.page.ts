/*
 * Shows the checklists of the current event by phase and function area, and offers the commands
 * for them. On entry the page resets its state and asks for a load; effects fetch the list, and
 * the signals here combine it with the expanded areas for the template. Commands pass through a
 * question or a reason prompt and then through `befehle`, which is given the action that loads the
 * list anew. Opening a checklist leaves the row's anchor in `localStorage`, where the page finds
 * it on return, draws without its initial limit of 4 areas and scrolls to the row.
 */
import { Component, computed, ElementRef, inject } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute, Router } from '@angular/router';
import { IonIcon } from '@ionic/angular/ion-icon';
import { Store } from '@ngrx/store';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import {
  chevronDown,
  chevronUp,
  documentTextOutline,
  ellipsisHorizontal,
  flagOutline,
  lockOpenOutline,
} from 'ionicons/icons';
import { filter } from 'rxjs';
import * as op from '@lumra-app/clients/veranstaltungen';
import { apiPath } from '@lumra-app/providers';
import { BefehleMenue } from 'app/shared/befehle-menue.service';
import { DocumentOpener } from 'app/shared/document-viewer/document-opener.service';
import { Befehlsfolge } from 'app/shared/formular/befehlsfolge';
import { ListPageComponent } from 'app/shared/list-page/list-page.component';
import { nachUndNach } from 'app/shared/nach-und-nach';
import { Rueckfrage } from 'app/shared/rueckfrage.service';
import { VrekStatusBubbleComponent } from 'app/shared/vrek-status-bubble/vrek-status-bubble.component';
import { getAktuelleVeranstaltung, getVeranstaltungBerechtigung } from '../app-state/app.state.reducer';
import { selectKept } from '../app-state/select-kept';
import { FreigabePrompt } from '../aufgaben-gemeinsam/freigabe-prompt.service';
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
  private readonly befehleMenue = inject(BefehleMenue);
  private readonly documents = inject(DocumentOpener);
  private readonly freigabePrompt = inject(FreigabePrompt);
  private readonly rueckfrage = inject(Rueckfrage);
  private readonly translate = inject(TranslateService);
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  /**
   * Turns null as soon as no event is current, unlike the private signal below, which holds on to
   * the last one.
   */
  readonly veranstaltung = this.store.selectSignal(getAktuelleVeranstaltung);
  /** The last one there was: the commands still count for it when it has just left the list. */
  private readonly aktuelleVeranstaltung = toSignal(
    this.store.select(getAktuelleVeranstaltung).pipe(filter((veranstaltung) => veranstaltung !== null)),
  );
  /** By the phase, and by phase and function area. */
  readonly befehle = new Befehlsfolge(
    () =>
      new op.GetVeranstaltungFunktionsbereicheChecklistenAction(this.aktuelleVeranstaltung()?.veranstaltung_id ?? ''),
  );
  readonly laden = this.store.selectSignal(getUiZeigePhasenVeranstaltungFunktionsbereicheLaden);
  readonly ladefehler = this.store.selectSignal(getUiZeigePhasenVeranstaltungFunktionsbereicheLadefehler);
  readonly berechtigung = this.store.selectSignal(getVeranstaltungBerechtigung);
  readonly chevronDown = chevronDown;
  readonly chevronUp = chevronUp;
  readonly ellipsisHorizontal = ellipsisHorizontal;

  /**
   * Keeps its value while the list of the same event is loaded anew, although the reset on entry
   * discards it in the store. A list is not carried over to another event.
   */
  private readonly geladenePhasen = selectKept(getGeladenePhasen);
  private readonly activeFunktionsbereiche = this.store.selectSignal(getActiveFunktionsbereiche);
  /**
   * Stays empty until a list has been loaded. Toggling an area recomputes the phases from the list
   * at hand, without a request.
   */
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
  /**
   * True from entering the view until Ionic reports that it is being left. It stops the Ionic hook
   * from repeating the load that the constructor has already started.
   */
  viewEntered = false;

  /**
   * `select` emits on subscribing, so a stored anchor is taken out of the storage right here.
   * `hatWegZurueck` has to read it earlier, in its field initialiser, or it would find nothing.
   */
  constructor() {
    this.store
      .select(getPhasenVeranstaltungFunktionsbereiche)
      .pipe(takeUntilDestroyed())
      .subscribe(() => this.zeigeZuletztGeoeffneteCheckliste());
    // The first visit begins here already: until the page is ready to be shown, the answer can be on its way.
    this.viewWillEnterPage();
  }

  /**
   * Runs twice on the first visit, from the constructor and from the Ionic hook, but takes effect
   * once. Later visits take effect because leaving sets `viewEntered` back to false.
   */
  viewWillEnterPage(): void {
    if (this.viewEntered) {
      return;
    }
    this.viewEntered = true;
    localStorage.removeItem(RETURN_CHECKLISTE_ID_KEY);
    // The reset has to precede the load request. With the old list discarded, a websocket
    // notification about an area missing from it causes another load until the new answer is
    // there.
    this.store.dispatch(new ui.PageStateResetAction());
    this.checklistenUndVeranstaltungErneutLaden();
  }

  /**
   * Carries no event id: the effects add that of the current event, and without one nothing is
   * loaded.
   */
  checklistenUndVeranstaltungErneutLaden(): void {
    this.store.dispatch(new ui.PageLoadDataAction());
  }

  /**
   * Takes both ids from the status, because that is where the area is tied to its phase. The phase
   * id is needed so that the toggle applies to this phase alone.
   */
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
    // Must be stored before navigating. It is read and removed by
    // `zeigeZuletztGeoeffneteCheckliste`, and a page created anew also derives `hatWegZurueck`
    // from it.
    localStorage.setItem(TAB_SCROLL_TO_CHECKLISTE_ID_KEY, anker);
    // Left over when the user came here from a task: the slider would open that task's checklist instead of this one.
    localStorage.removeItem(SLIDER_CHECKLISTE_ID_KEY);
    localStorage.removeItem(SLIDER_SCROLL_TO_AUFGABE_ID_KEY);
    // The title travels in the navigation state and so does not appear in the address.
    void this.router.navigate(['funktionsbereich', funktionsbereich_id, 'checkliste', checkliste_id], {
      relativeTo: this.route,
      state: { titel },
    });
  }

  /**
   * Gives the two numbers of a progress display: with 5 checklists of which 2 are done, `fertig`
   * is 2 and `anzahl` is 5. A checklist without a status still counts towards `anzahl`.
   */
  fortschritt(checklisten: op.PhaseCheckliste[]): { fertig: number; anzahl: number } {
    const fertige = checklisten.filter(({ checkliste_status }) => istErledigt(checkliste_status?.status));
    return { fertig: fertige.length, anzahl: checklisten.length };
  }

  /**
   * Both entries lead to a question first, so choosing one here does not send anything yet. A
   * phase without a title opens the menu without a heading.
   */
  phaseMenueOeffnen(phase: op.Phase): Promise<void> {
    return this.befehleMenue.oeffnen(
      [
        {
          text: this.translate.instant('funktionsbereicheChecklisten.veranstaltungFreigeben'),
          icon: lockOpenOutline,
          ausfuehren: () => this.veranstaltungFreigeben(phase),
        },
        {
          text: this.translate.instant('funktionsbereicheChecklisten.phaseBeenden'),
          icon: flagOutline,
          ausfuehren: () => this.veranstaltungPhaseBeenden(phase),
        },
      ],
      phase.titel ?? undefined,
    );
  }

  /** Offers the release only where something is left to release. */
  funktionsbereichMenueOeffnen(
    { veranstaltung_status, phase }: op.PhasenVeranstaltungFunktionsbereiche,
    { funktionsbereich, funktionsbereich_status: { status } }: op.PhaseFunktionsbereichChecklisten,
  ): Promise<void> {
    // Built in any case but added to the menu only if the check below allows it; the report entry
    // is always there.
    const freigeben = {
      text: this.translate.instant('funktionsbereicheChecklisten.funktionsbereichFreigeben'),
      icon: lockOpenOutline,
      ausfuehren: () => this.funktionsbereichFreigeben(funktionsbereich, phase),
    };
    // Nothing is left to release when the event has ended, when the area is done, or when a
    // release for this area and phase is still running. The key must be put together exactly as in
    // `funktionsbereichFreigeben`: phase P and area F give PF in both places.
    const nichtsFreizugeben =
      veranstaltung_status?.ist_beendet ||
      istErledigt(status) ||
      this.befehle.laeuft(phase.phase_id + funktionsbereich.funktionsbereich_id);
    return this.befehleMenue.oeffnen(
      [
        ...(nichtsFreizugeben ? [] : [freigeben]),
        {
          text: this.translate.instant('funktionsbereicheChecklisten.pruefbericht'),
          icon: documentTextOutline,
          ausfuehren: () => this.funktionsbereichBerichtOeffnen(funktionsbereich),
        },
      ],
      funktionsbereich.titel,
    );
  }

  /**
   * Ends without a command when the question is denied or no event has been current, as
   * `bestaetigt` then gives null. The method does not wait for the command itself, which is filed
   * under the phase id.
   */
  async veranstaltungFreigeben(phase: op.Phase): Promise<void> {
    const request = await this.bestaetigt('Veranstaltung freigeben', ' freigegeben werden?', phase);
    if (request) {
      void this.befehle.geben(new op.PostVeranstaltungFreigebenAction(request, { titel: phase.titel }), phase.phase_id);
    }
  }

  /**
   * Works like `veranstaltungFreigeben` and files its command under the same key, the phase id, so
   * the two commands of a phase are not told apart there.
   */
  async veranstaltungPhaseBeenden(phase: op.Phase): Promise<void> {
    const request = await this.bestaetigt('Veranstaltung beenden', ' beendet werden?', phase);
    if (request) {
      void this.befehle.geben(
        new op.PostVeranstaltungPhaseBeendenAction(request, { titel: phase.titel }),
        phase.phase_id,
      );
    }
  }

  async funktionsbereichFreigeben(
    { funktionsbereich_id, titel }: op.Funktionsbereich,
    { phase_id }: op.Phase,
  ): Promise<void> {
    // Read before the prompt opens, so the release goes to the event the user started from, even
    // if another one becomes current while the reason is being typed. The time, by contrast, is
    // taken when the command is built.
    const veranstaltung_id = this.aktuelleVeranstaltung()?.veranstaltung_id;
    if (!veranstaltung_id) {
      return;
    }
    await this.freigabePrompt.freigeben(
      'Funktionsbereich freigeben',
      'Bitte nenne den Grund für die Freigabe des Funktionsbereichs ',
      titel,
      (freigabe_text) =>
        new op.PostFunktionsbereichFreigebenAction(
          { veranstaltung_id, freigabe_text, funktionsbereich_id, zeitpunkt_utc: new Date().toISOString(), phase_id },
          { titel },
        ),
      (befehl) => this.befehle.geben(befehl, phase_id + funktionsbereich_id),
    );
  }

  /** The report belongs to the event of the function area, whichever event is current by now. */
  funktionsbereichBerichtOeffnen({ veranstaltung_id, funktionsbereich_id, titel }: op.Funktionsbereich): Promise<void> {
    // The `apiPath` tag encodes the inserted ids, so an id with a slash, V/1 for example, becomes
    // V%2F1 and does not split the path. A plain template string would not do this.
    return this.documents.open(
      apiPath`/api/query/veranstaltungen/${veranstaltung_id}/pruefbericht/funktionsbereiche/${funktionsbereich_id}`,
      `Pruefbericht_Funktionsbereich_${titel}.pdf`,
      `Prüfbericht für Funktionsbereich ${titel} wird geladen`,
    );
  }

  /** Asks whether the current event is meant, and in which phase; a yes gives the body of the command. */
  private async bestaetigt(
    header: string,
    frage: string,
    { phase_id, titel }: op.Phase,
  ): Promise<op.VeranstaltungPhaseRequest | null> {
    // Read once, before the wait for an answer: the event named in the question is then also the
    // one in the command, whatever becomes current in the meantime.
    const veranstaltung = this.aktuelleVeranstaltung();
    const text = ['Soll die Veranstaltung ', veranstaltung?.titel ?? '', `${frage}\n\n`, titel ?? ''];
    // Without an event the `&&` ends the check at once, so no question is asked and the result is
    // null. The time is taken after the yes and thus marks the confirmation, not the opening of
    // the dialog.
    return veranstaltung && (await this.rueckfrage.bestaetigt(header, ...text))
      ? { veranstaltung_id: veranstaltung.veranstaltung_id, zeitpunkt_utc: new Date().toISOString(), phase_id }
      : null;
  }

  /** The list changes on return too, so this is where the way back ends. */
  private zeigeZuletztGeoeffneteCheckliste(): void {
    // Called for each new value of the list. Without an anchor, the usual case, there is nothing
    // to do.
    const anker = localStorage.getItem(TAB_SCROLL_TO_CHECKLISTE_ID_KEY);
    if (!anker) {
      return;
    }
    // Removed at once and not inside the timer, so that the next change of the list does not start
    // a second scroll to the same row.
    localStorage.removeItem(TAB_SCROLL_TO_CHECKLISTE_ID_KEY);
    // The wait gives the rows time to be drawn. The row is looked up only afterwards and may be
    // absent, for instance when its checklist is no longer on the list; the page then stays where
    // it is.
    setTimeout(() => {
      // The anchor is built from ids, so it is escaped before it becomes part of a selector.
      const zeile = this.element.querySelector(`[id="${CSS.escape(anker)}"]`);
      if (zeile) {
        zeigeZeile(zeile);
      }
    }, 800);
  }
}
