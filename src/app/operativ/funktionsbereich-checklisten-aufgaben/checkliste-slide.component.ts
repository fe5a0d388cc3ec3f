/*
 * Draws one checklist as a slide and, when it is opened afresh, scrolls its own list to the first
 * task that is still open. The parent hands in the entry and the running commands and is told by
 * outputs when to reload or which task was tapped; the slide itself changes no data. Progress and
 * the view-only state are derived from the entry, so they follow each new list. The scrolling is
 * left out while local storage names a task to return to, because the page then moves to that row.
 */
import { afterNextRender, Component, computed, ElementRef, inject, input, output, viewChild } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import { TranslatePipe } from '@ngx-translate/core';
import { cameraOutline, chevronForward, eyeOutline } from 'ionicons/icons';
import { Aufgabe, PhasenChecklistenAufgaben } from '@lumra-app/clients/veranstaltungen';
import { Befehlsfolge } from 'app/shared/formular/befehlsfolge';
import { PageRefresherDirective } from 'app/shared/page-refresher.directive';
import { DisplayBenutzerPipe } from 'app/shared/pipes/display-benutzer.pipe';
import { VrekStatusBubbleComponent } from 'app/shared/vrek-status-bubble/vrek-status-bubble.component';
import { ListFaceComponent } from 'vrek/components/list-face/list-face.component';
import { wann } from 'vrek/wann';
import { FristComponent } from 'app/shared/frist/frist.component';
import { AufgabeMeldungen } from '../aufgaben-gemeinsam/aufgabe-meldungen.service';
import { istErledigt } from '../aufgaben-gemeinsam/ist-erledigt';
import { SLIDER_SCROLL_TO_AUFGABE_ID_KEY } from '../aufgaben-gemeinsam/storage-keys';

/** One checklist with its tasks, phase by phase. */
@Component({
  selector: 'app-checkliste-slide',
  templateUrl: './checkliste-slide.component.html',
  styleUrl: './checkliste-slide.component.scss',
  imports: [
    FristComponent,
    IonContent,
    IonIcon,
    IonRefresher,
    IonRefresherContent,
    ListFaceComponent,
    PageRefresherDirective,
    TranslatePipe,
    VrekStatusBubbleComponent,
  ],
})
export class ChecklisteSlideComponent {
  readonly eintrag = input.required<PhasenChecklistenAufgaben>();
  readonly befehle = input.required<Befehlsfolge>();
  readonly aktualisieren = output();
  readonly oeffnen = output<Aufgabe>();

  protected readonly cameraOutline = cameraOutline;
  protected readonly chevronForward = chevronForward;
  protected readonly eyeOutline = eyeOutline;
  protected readonly istErledigt = istErledigt;
  protected readonly meldungen = inject(AufgabeMeldungen);
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly content = viewChild.required(IonContent);

  /** Null if the server does not say how far the checklist is. */
  protected readonly fortschritt = computed(() => {
    // One element per phase; a phase without a status adds nothing to either sum. With 4 tasks and
    // 1 done in the first phase and no status in the second, the result is 4 and 1.
    const status = this.eintrag().phasen.map((phase) => phase.checkliste_status);
    const anzahl = status.reduce((summe, each) => summe + (each?.anzahl_aufgaben ?? 0), 0);
    const erledigt = status.reduce((summe, each) => summe + (each?.anzahl_aufgaben_erledigt ?? 0), 0);
    // A sum of 0 gives null as well, so a progress with a total of 0 never reaches the template.
    return anzahl ? { anzahl, erledigt } : null;
  });

  protected readonly aufgaben = computed(() => this.eintrag().phasen.flatMap((phase) => phase.aufgaben));
  /**
   * Only an explicit false counts as forbidden; a task that leaves the permission out counts as
   * editable. The length is checked because every() is true for an empty list, which would make a
   * checklist without tasks view-only.
   */
  protected readonly nurAnsehen = computed(
    () => this.aufgaben().length > 0 && this.aufgaben().every((aufgabe) => aufgabe.benutzer_darf_bearbeiten === false),
  );

  constructor() {
    // Who comes back from a task is led to that one.
    if (!localStorage.getItem(SLIDER_SCROLL_TO_AUFGABE_ID_KEY)) {
      // The required view child can't be read before the first rendering, so the call waits for
      // it.
      afterNextRender(() => this.zeigeErsteOffene());
    }
  }

  /** A checklist is opened to go on with it: what is done lies above. */
  private async zeigeErsteOffene(): Promise<void> {
    const liste = await this.content().getScrollElement();
    // The screen may still be coming up, and the list has no height yet.
    const gezeichnet = new ResizeObserver(() => {
      // Measured anew on each call, since the rows may have moved since the last one. Without an
      // open task this is undefined and the list stays where it is.
      const offene = this.element.querySelector('.row:not(.erledigt)')?.getBoundingClientRect();
      const sicht = liste.getBoundingClientRect();
      if (sicht.height) {
        // Once the list has a height the observer has done its work. If it went on, a later resize
        // would scroll the list away from where the user has put it.
        gezeichnet.disconnect();
        if (offene && offene.bottom > sicht.bottom) {
          // Puts the row a third of the way down. With a list from 100 to 700 and a row at 900,
          // the list scrolls by 900 - 100 - 200 = 600, and the row then stands at 300.
          liste.scrollTop += offene.top - sicht.top - sicht.height / 3;
        }
      }
    });
    // The observer also reports once right after this call, so a list that already has its height
    // needs no resize.
    gezeichnet.observe(liste);
  }

  /** What became of a task: the word for it, the reason of a release, who reported it and when. */
  protected stand(wort: string, aufgabe: Aufgabe): string {
    const name = DisplayBenutzerPipe.getDisplayBenutzerText(null, aufgabe.bearbeitet_benutzer);
    // Empty parts drop out together with their separator: the word "Freigegeben" and the reason
    // "Regen", with neither name nor time, give "Freigegeben · Regen".
    return [wort, aufgabe.freigabe_text, name, wann(aufgabe.bearbeitet_zeitpunkt_utc)].filter(Boolean).join(' · ');
  }
}
