/*
 * Shows the checklists of a function area as slides and keeps the visible one in view while new
 * lists arrive. On entering, the page empties its store slice, names area and checklist and asks
 * for the list; the answer comes back through the selectors as signals, and after rendering these
 * are carried over to Swiper. The visible slide is remembered by the checklist's id, not its
 * index, and a swipe writes that id back. Local storage carries the way to a task and back: which
 * slide to begin with, which row to scroll to and which address to return to.
 */
import { AsyncPipe, Location } from '@angular/common';
import {
  afterRenderEffect,
  Component,
  computed,
  CUSTOM_ELEMENTS_SCHEMA,
  ElementRef,
  inject,
  linkedSignal,
  signal,
  viewChild,
} from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute, Router } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import { Store } from '@ngrx/store';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { documentTextOutline, ellipsisHorizontal, lockOpenOutline } from 'ionicons/icons';
import { filter, map, scan } from 'rxjs';
import type { SwiperContainer } from 'swiper/element/bundle';
import type { SwiperOptions } from 'swiper/types';
import * as op from '@lumra-app/clients/veranstaltungen';
import { apiPath } from '@lumra-app/providers';
import { BefehleMenue } from 'app/shared/befehle-menue.service';
import { DocumentOpener } from 'app/shared/document-viewer/document-opener.service';
import { Befehlsfolge } from 'app/shared/formular/befehlsfolge';
import { ladeNachLuecke } from 'app/shared/lade-nach-luecke';
import { PageHeaderComponent } from 'app/shared/page-header/page-header.component';
import { PageRefresherDirective } from 'app/shared/page-refresher.directive';
import { ListFaceComponent } from 'vrek/components/list-face/list-face.component';
import { keepEqualParts } from 'vrek/keep-equal-parts';
import { FreigabePrompt } from '../aufgaben-gemeinsam/freigabe-prompt.service';
import { istErledigt } from '../aufgaben-gemeinsam/ist-erledigt';
import {
  RETURN_CHECKLISTE_ID_KEY,
  SLIDER_CHECKLISTE_ID_KEY,
  SLIDER_SCROLL_TO_AUFGABE_ID_KEY,
} from '../aufgaben-gemeinsam/storage-keys';
import { zeigeZeile } from '../aufgaben-gemeinsam/zeige-zeile';
import { ChecklisteSlideComponent } from './checkliste-slide.component';
import * as ui from './funktionsbereich-checklisten-aufgaben.actions.ui';
import {
  getAktuellerFunktionsbereich,
  getPageState,
  getSlideOps,
  getUiZeigeFbChecklistenAufgabenLaden,
  getUiZeigeFbChecklistenAufgabenLadenFehler,
} from './funktionsbereich-checklisten-aufgaben.reducer';

/**
 * Fixed settings for the slider; the number of slides per view and the first slide are added when
 * it is initialised. Swiper itself fills in the index in the bullet message.
 */
const slideOptionen: SwiperOptions = {
  spaceBetween: 50,
  centeredSlides: true,
  pagination: { clickable: true, dynamicBullets: true },
  scrollbar: { draggable: true, dragSize: 48 },
  navigation: true,
  // Two taps in a row are a task opened with cold fingers, not a wish to enlarge.
  zoom: { minRatio: 1, maxRatio: 3, toggle: false },
  observer: true,
  observeParents: true,
  observeSlideChildren: true,
  a11y: {
    prevSlideMessage: 'Vorherige Checkliste',
    nextSlideMessage: 'Nächste Checkliste',
    firstSlideMessage: 'Das ist die erste Checkliste',
    lastSlideMessage: 'Das ist die letzte Checkliste',
    paginationBulletMessage: 'Checkliste {{index}} zeigen',
  },
};

/** The checklists of one function area, one beside the other. */
@Component({
  selector: 'app-funktionsbereich-checklisten-aufgaben',
  templateUrl: './funktionsbereich-checklisten-aufgaben.page.html',
  styleUrl: './funktionsbereich-checklisten-aufgaben.page.scss',
  imports: [
    AsyncPipe,
    ChecklisteSlideComponent,
    IonButton,
    IonContent,
    IonIcon,
    IonRefresher,
    IonRefresherContent,
    ListFaceComponent,
    PageHeaderComponent,
    PageRefresherDirective,
    TranslatePipe,
  ],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  host: {
    '(ionViewWillEnter)': 'viewWillEnterPage()',
    '(ionViewDidEnter)': 'nachbarn.set(1)',
    '(ionViewWillLeave)': 'viewEntered.set(false)',
  },
})
export class FunktionsbereichChecklistenAufgabenPage {
  private readonly store = inject(Store);
  private readonly router = inject(Router);
  private readonly route = inject(ActivatedRoute);
  private readonly befehleMenue = inject(BefehleMenue);
  private readonly documents = inject(DocumentOpener);
  private readonly freigabePrompt = inject(FreigabePrompt);
  private readonly translate = inject(TranslateService);
  private readonly params = this.route.snapshot.params;
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  /**
   * Undefined as long as the template draws no slider, so each reader has to allow for that.
   */
  private readonly slides = viewChild<ElementRef<SwiperContainer>>('slides');

  /** By checklist and phase. */
  readonly befehle = new Befehlsfolge(
    () => new op.GetFunktionsbereichChecklistenAufgabenAction(this.params['funktionsbereichId']),
  );

  /**
   * Set through the store by viewWillEnterPage; null after a reset.
   */
  private readonly aktuellerFunktionsbereich = this.store.selectSignal(getAktuellerFunktionsbereich);

  readonly laden$ = this.store.select(getUiZeigeFbChecklistenAufgabenLaden);
  readonly ladefehler$ = this.store.select(getUiZeigeFbChecklistenAufgabenLadenFehler);
  readonly ellipsisHorizontal = ellipsisHorizontal;
  /**
   * True from entering to leaving. It keeps the first visit from being prepared twice and the
   * slider from being touched while the page is out of view.
   */
  readonly viewEntered = signal(false);
  /**
   * How many slides on either side are drawn as well: 0 until the first entering has finished,
   * then 1 for good.
   */
  readonly nachbarn = signal(0);

  /** The function area's name, handed over by the screen from which the user came. */
  readonly titel = (inject(Location).getState() as { titel?: string } | null)?.titel;
  /**
   * The event's id is encoded so that a slash or question mark in it can't break the path. Without
   * an id the way leads to the general list.
   */
  readonly zurueck = this.params['veranstaltungId']
    ? `/veranstaltung/${encodeURIComponent(this.params['veranstaltungId'])}/funktionsbereiche-checklisten`
    : '/veranstaltung';

  /**
   * The last list of this page's function area. Each visit begins with an empty slice; what was on the screen stays
   * there until the answer has come.
   */
  readonly checklisten = toSignal(
    this.store.select(getPageState).pipe(
      filter(
        ({ aktuellerFunktionsbereich }) =>
          aktuellerFunktionsbereich?.funktionsbereich_id === this.params['funktionsbereichId'],
      ),
      map(({ phasenChecklistenAufgaben }) => phasenChecklistenAufgaben),
      filter((checklisten) => checklisten !== null),
      scan((vorher, jetzt) => keepEqualParts(vorher, jetzt)),
    ),
    { initialValue: [] },
  );

  /** The checklist that the user looks at. It stays in view, wherever a new list puts it. */
  private readonly gezeigteChecklisteId = signal<string | null>(null);
  private readonly slideOps = this.store.selectSignal(getSlideOps);
  /**
   * If C3 is shown and a new list puts it first, the position goes from 2 to 0 and the slider
   * follows.
   */
  readonly position = computed(() => {
    const position = this.checklisten().findIndex(
      ({ checkliste }) => checkliste.checkliste_id === this.gezeigteChecklisteId(),
    );
    // The shown checklist is not in the list, or there is no list yet: fall back to the index from
    // the reducer, or to the first slide.
    return position < 0 ? (this.slideOps().initialSlide ?? 0) : position;
  });

  /**
   * The checklists whose tasks are drawn: the visible one, its neighbours once the page has come to rest, and all that
   * were drawn before.
   */
  readonly gezeichnet = linkedSignal<string[], ReadonlySet<string>>({
    // At position 2 with one neighbour this takes the indexes 1 to 3. The start is held at 0
    // because a negative one would make slice count from the end of the list. An end beyond the
    // list does no harm.
    source: () =>
      this.checklisten()
        .slice(Math.max(this.position() - this.nachbarn(), 0), this.position() + this.nachbarn() + 1)
        .map(({ checkliste }) => checkliste.checkliste_id),
    // The ids only add up, so a slide keeps its drawn tasks when the user swipes on. On the first
    // run there is no earlier value.
    computation: (nahe, vorher) => new Set([...(vorher?.value ?? []), ...nahe]),
  });

  constructor() {
    // Runs again when a signal that updateSlides has read changes, such as the position or the
    // list.
    afterRenderEffect(() => this.updateSlides());
    ladeNachLuecke(() => this.funktionsbereichChecklistenAufgabenLaden());
    // The first visit begins here already: until the page is ready to be shown, the answer can be on its way.
    this.viewWillEnterPage();
  }

  viewWillEnterPage(): void {
    // The constructor has already prepared the first visit, so Ionic's enter event finds it done.
    // Leaving clears the flag, and the next entering runs in full.
    if (this.viewEntered()) {
      return;
    }
    this.viewEntered.set(true);
    const { funktionsbereichId, checklisteId } = this.params;
    // The checklist of the task opened last goes before the one in the address. The entry is taken
    // out at once, so it counts for one visit only.
    const checkliste_id = localStorage.getItem(SLIDER_CHECKLISTE_ID_KEY) || checklisteId;
    localStorage.removeItem(SLIDER_CHECKLISTE_ID_KEY);
    // The reset has to come first, since it would wipe out what the next two actions set. The area
    // must be known before loading: the load reads its id from the store, and the reducer drops
    // answers for an area that isn't set.
    this.store.dispatch(new ui.PageStateResetAction());
    this.store.dispatch(new ui.SetzeFunktionsbereichAction({ funktionsbereich_id: funktionsbereichId }));
    this.store.dispatch(new ui.SetzeChecklisteAction({ checkliste_id }));
    this.gezeigteChecklisteId.set(checkliste_id);
    this.funktionsbereichChecklistenAufgabenLaden();
  }

  funktionsbereichChecklistenAufgabenLaden(): void {
    const funktionsbereichId = this.aktuellerFunktionsbereich()?.funktionsbereich_id;
    // After a reset no area is set, and there is nothing to ask for.
    if (funktionsbereichId != null) {
      this.store.dispatch(new op.GetFunktionsbereichChecklistenAufgabenAction(funktionsbereichId));
    }
  }

  /** Runs after every drawing that may have moved the slides, before the user sees it. */
  updateSlides(): void {
    const slides = this.slides()?.nativeElement;
    // Read before the return below, so that the effect depends on both even when it stops there.
    const position = this.position();
    const anzahl = this.checklisten().length;
    if (!slides || !this.viewEntered()) {
      return;
    }
    const { swiper } = slides;
    if (!swiper?.initialized) {
      // Swiper takes its options from properties of the element, so they must be in place before
      // initialize. The position is written last and replaces the first slide from the store,
      // which may be null.
      Object.assign(slides, { ...slideOptionen, ...this.slideOps(), initialSlide: position });
      slides.initialize();
    } else {
      // Swiper must know the new slides before it is moved, or the wanted index may lie beyond
      // those it knows.
      if (swiper.slides.length !== anzahl) {
        swiper.update();
      }
      // After a swipe both are equal already, because slideGewechselt has set the id. They differ
      // when a new list has shifted the checklist; the slider then jumps without animation and
      // without transition events.
      if (swiper.activeIndex !== position) {
        swiper.slideTo(position, 0, false);
      }
    }
    if (localStorage.getItem(SLIDER_SCROLL_TO_AUFGABE_ID_KEY)) {
      // Gives the slide half a second to draw its rows. The storage entry stays until the row is
      // found, so a later run can try again.
      setTimeout(() => this.zeigeZuletztGeoeffneteAufgabe(), 500);
    }
  }

  /**
   * Turns Swiper's index into a checklist id at once, as the index loses its meaning with the next
   * list. Index 1 of C1, C2, C3 stores C2. If no checklist stands at the index, the last id is
   * kept.
   */
  slideGewechselt(): void {
    const swiper: SwiperContainer['swiper'] | undefined = this.slides()?.nativeElement.swiper;
    const gezeigt = swiper && this.checklisten()[swiper.activeIndex];
    if (gezeigt) {
      this.gezeigteChecklisteId.set(gezeigt.checkliste.checkliste_id);
    }
  }

  aufgabeOeffnen({ checkliste_id }: op.Checkliste, aufgabe: op.Aufgabe): void {
    // Written before navigating: the next entering reads the slide, and updateSlides then looks
    // for the row.
    localStorage.setItem(SLIDER_SCROLL_TO_AUFGABE_ID_KEY, aufgabe.aufgabe_id);
    localStorage.setItem(SLIDER_CHECKLISTE_ID_KEY, checkliste_id);
    // An entry that is already there is left as it is, so a second task doesn't change the way
    // back.
    if (!localStorage.getItem(RETURN_CHECKLISTE_ID_KEY)) {
      // The address of this page, whatever slide it shows: the way back then ends here and not on a second such page.
      localStorage.setItem(RETURN_CHECKLISTE_ID_KEY, this.params['checklisteId']);
    }
    // The task travels along in the navigation state, next to its id in the path.
    void this.router.navigate(['..', aufgabe.checkliste_id, 'aufgabe', aufgabe.aufgabe_id], {
      relativeTo: this.route,
      state: { aufgabe },
    });
  }

  /** Offers the release for the phases in which something is left to release. */
  menueOeffnen({ checkliste, phasen }: op.PhasenChecklistenAufgaben): Promise<void> {
    // A phase is offered if it isn't done, no release for it is still running, and at least one of
    // its tasks may be edited. A missing permission counts as allowed; a phase without tasks is
    // left out, since some() is false for an empty list.
    const offenePhasen = phasen.filter(
      ({ checkliste_status, aufgaben, phase }) =>
        !istErledigt(checkliste_status?.status) &&
        !this.befehle.laeuft(checkliste.checkliste_id + phase.phase_id) &&
        aufgaben.some((each) => each.benutzer_darf_bearbeiten !== false),
    );
    // The report is added whatever the phases are, so the menu has an entry even if nothing can be
    // released.
    return this.befehleMenue.oeffnen(
      [
        ...offenePhasen.map(({ phase }) => ({
          text: this.translate.instant('funktionsbereichChecklistenAufgaben.freigeben', phase),
          icon: lockOpenOutline,
          ausfuehren: () => this.checklisteFreigeben(checkliste, phase),
        })),
        {
          text: this.translate.instant('funktionsbereichChecklistenAufgaben.pruefbericht'),
          icon: documentTextOutline,
          ausfuehren: () => this.checklisteBerichtOeffnen(checkliste),
        },
      ],
      checkliste.titel,
    );
  }

  /**
   * Hands two functions to the prompt: one builds the command from the reason, the other passes
   * the command on. The time is taken when the command is built, not when the menu is opened. The
   * key joins checklist and phase, C1 and P2 to C1P2, and must be formed as in menueOeffnen, which
   * asks by it whether a release is running.
   */
  async checklisteFreigeben(checkliste: op.Checkliste, { phase_id }: op.Phase): Promise<void> {
    const { checkliste_id, veranstaltung_id, funktionsbereich_id, titel } = checkliste;
    await this.freigabePrompt.freigeben(
      'Checkliste freigeben',
      'Bitte nenne den Grund für die Freigabe der Checkliste ',
      titel,
      (freigabe_text) =>
        new op.PostChecklisteFreigebenAction(
          {
            checkliste_id,
            veranstaltung_id,
            freigabe_text,
            funktionsbereich_id,
            zeitpunkt_utc: new Date().toISOString(),
            phase_id,
          },
          { titel },
        ),
      (befehl) => this.befehle.geben(befehl, checkliste_id + phase_id),
    );
  }

  /**
   * The ids make up the path, while the title only serves the file name and the loading message:
   * "Halle" gives Pruefbericht_Checkliste_Halle.pdf.
   */
  checklisteBerichtOeffnen(checkliste: op.Checkliste): Promise<void> {
    const { checkliste_id, veranstaltung_id, funktionsbereich_id, titel } = checkliste;
    return this.documents.open(
      apiPath`/api/query/veranstaltungen/${veranstaltung_id}/pruefbericht/funktionsbereiche/${funktionsbereich_id}/checklisten/${checkliste_id}`,
      `Pruefbericht_Checkliste_${titel}.pdf`,
      `Prüfbericht für Checkliste ${titel} wird geladen`,
    );
  }

  /** The entry stays for the next list if the task is not on the screen yet. */
  private zeigeZuletztGeoeffneteAufgabe(): void {
    const aufgabeId = localStorage.getItem(SLIDER_SCROLL_TO_AUFGABE_ID_KEY);
    // Searched within this page only. The id is escaped so that a character such as a dot isn't
    // read as part of the selector.
    const zeile = this.element.querySelector(`#checklist-${CSS.escape(aufgabeId ?? '')}`);
    // The timer may fire after the page has been left. The entry must then stay, because it is
    // needed on the way back.
    if (zeile && this.viewEntered()) {
      zeigeZeile(zeile);
      localStorage.removeItem(SLIDER_SCROLL_TO_AUFGABE_ID_KEY);
    }
  }
}
