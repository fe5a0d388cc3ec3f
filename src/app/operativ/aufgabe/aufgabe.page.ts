/*
 * Shows one task with its fault and images and lets the user report it. The route gives the ids;
 * entering the page resets the slice, stores the ids and asks for the detail, which then flows
 * through detail into stand, and from there into the task, the fault and the image lists. Until it
 * arrives, the task handed over in the navigation state is shown. Reports do not pass through the
 * slice: they go to AufgabeMeldungen, whose expected status takes precedence over the loaded one.
 */
import { Location } from '@angular/common';
import { Component, computed, inject } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonSkeletonText } from '@ionic/angular/ion-skeleton-text';
import { NavController } from '@ionic/angular/nav-controller';
import { Store } from '@ngrx/store';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import {
  chatbubbleOutline,
  checkmark,
  close,
  createOutline,
  ellipsisHorizontal,
  eyeOutline,
  lockOpenOutline,
} from 'ionicons/icons';
import { filter, map, Observable, skipWhile, Subscription, tap } from 'rxjs';
import * as op from '@lumra-app/clients/veranstaltungen';
import { ImageService } from '@lumra-app/providers';
import { BefehleMenue } from 'app/shared/befehle-menue.service';
import { BilderListe } from 'app/shared/bilder/bilder-liste';
import { BilderComponent } from 'app/shared/bilder/bilder.component';
import { MarkdownComponent } from 'app/shared/markdown/markdown.component';
import { ListPageComponent } from 'app/shared/list-page/list-page.component';
import { DisplayBenutzerPipe } from 'app/shared/pipes/display-benutzer.pipe';
import { VrekStatusBubbleComponent } from 'app/shared/vrek-status-bubble/vrek-status-bubble.component';
import { wann } from 'vrek/wann';
import { aufgabeOf, checklisteUrl, formularUrl } from '../aufgaben-gemeinsam/aufgabe-ids';
import { AufgabeMeldungen } from '../aufgaben-gemeinsam/aufgabe-meldungen.service';
import { gesehenes, type Meldung, type Stand } from '../aufgaben-gemeinsam/aufgabe-wort';
import { FreigabePrompt } from '../aufgaben-gemeinsam/freigabe-prompt.service';
import { FristComponent } from 'app/shared/frist/frist.component';
import { istErledigt } from '../aufgaben-gemeinsam/ist-erledigt';
import * as ui from './aufgabe.actions.ui';
import {
  getAufgabeDetailLadefehler,
  getAufgabeDetailLaden,
  getChecklisteStatus,
  getPageState,
} from './aufgabe.reducer';
import { UngesendeteMeldungComponent } from './ungesendete-meldung.component';

/**
 * Ionic keeps a page alive while another lies on top of it, so the constructor does not run for
 * each visit. The work of a visit therefore hangs on these two events.
 */
@Component({
  selector: 'app-aufgaben',
  templateUrl: './aufgabe.page.html',
  styleUrl: './aufgabe.page.scss',
  imports: [
    BilderComponent,
    DisplayBenutzerPipe,
    FristComponent,
    IonButton,
    IonFooter,
    IonIcon,
    IonSkeletonText,
    ListPageComponent,
    MarkdownComponent,
    TranslatePipe,
    UngesendeteMeldungComponent,
    VrekStatusBubbleComponent,
  ],
  host: { '(ionViewWillEnter)': 'viewWillEnterPage()', '(ionViewWillLeave)': 'viewWillLeavePage()' },
})
export class AufgabePage {
  private readonly store = inject(Store);
  private readonly navController = inject(NavController);
  private readonly befehleMenue = inject(BefehleMenue);
  private readonly freigabePrompt = inject(FreigabePrompt);
  private readonly images = inject(ImageService);
  private readonly meldungen = inject(AufgabeMeldungen);
  private readonly translate = inject(TranslateService);
  /**
   * Read once from the snapshot, so one instance belongs to one task. Without ids the page loads
   * nothing.
   */
  private readonly ids = aufgabeOf(inject(ActivatedRoute).snapshot);
  /**
   * Holds the image subscriptions of the current visit. EMPTY is already closed, so leaving a page
   * that never subscribed does no harm.
   */
  private besuch = Subscription.EMPTY;

  /** Stays on screen while it loads anew. What the slice holds before it is emptied is of an earlier visit. */
  private readonly detail = toSignal(
    this.store.select(getPageState).pipe(
      map(({ aufgabeDetail }) => aufgabeDetail),
      skipWhile((detail) => detail !== null),
      filter((detail) => detail !== null),
    ),
  );
  /** The task as the checklist showed it: the user reports it without waiting for its detail. */
  private readonly uebergeben = (inject(Location).getState() as { aufgabe?: op.Aufgabe } | null)?.aufgabe ?? null;
  /**
   * fehler has three cases: undefined while only the handed-over task is known, null when the
   * detail says there is no fault, and otherwise the fault itself. Without any task the whole
   * stand is null.
   */
  readonly stand = computed((): Stand | null => {
    const detail = this.detail();
    const aufgabe = detail?.aufgabe ?? this.uebergeben;
    return aufgabe && { aufgabe, fehler: detail && (detail.fehler ?? null) };
  });
  readonly aufgabe = computed(() => this.stand()?.aufgabe ?? null);
  /**
   * Here "not known yet" and "no fault" are both null; whoever must tell them apart looks at
   * detail, as fehlerKommt does.
   */
  readonly fehler = computed(() => this.stand()?.fehler ?? null);
  /** It has the first place. What comes after it waits, or would move under the user's thumb. */
  readonly fehlerKommt = computed(() => this.aufgabe()?.status === 'NICHT_OK' && !this.detail() && !this.ladefehler());
  /**
   * Both are created as fields because toObservable needs an injection context, which
   * viewWillEnterPage does not have. They replay their latest value, so a later visit gets its
   * images without waiting for a change.
   */
  private readonly aufgabe$ = toObservable(this.aufgabe);
  private readonly fehler$ = toObservable(this.fehler);
  readonly checklisteStatus = this.store.selectSignal(getChecklisteStatus);
  readonly laden = this.store.selectSignal(getAufgabeDetailLaden);
  readonly ladefehler = this.store.selectSignal(getAufgabeDetailLadefehler);
  /** What the user has said and the server does not show yet: the commands go by that. */
  readonly kommenderStatus = computed(() => this.aufgabe() && this.meldungen.kommenderStatus(this.aufgabe()!));
  /**
   * With OFFEN loaded and OK on its way, this gives OK. Once nothing is expected any more, the
   * loaded status counts again.
   */
  readonly status = computed(() => this.kommenderStatus() ?? this.aufgabe()?.status);
  readonly lage = computed(() => this.aufgabe() && this.meldungen.lage(this.aufgabe()!));
  /**
   * Only an explicit false locks the page. A missing task or a missing field does not.
   */
  readonly nurLesen = computed(() => this.aufgabe()?.benutzer_darf_bearbeiten === false);
  /**
   * The check for a task comes first: without one there is nothing to report, whatever istErledigt
   * makes of an undefined status.
   */
  readonly istOffen = computed(() => !!this.aufgabe() && !istErledigt(this.status()));

  readonly aufgabeBilder = new BilderListe();
  readonly bemerkungBilder = new BilderListe();
  readonly fehlerBilder = new BilderListe();

  readonly zurueck = this.ids ? checklisteUrl(this.ids) : '/';
  /**
   * The template reaches only members of the class, hence this and the icons as fields.
   */
  readonly wann = wann;
  readonly icons = { checkmark, close, createOutline, ellipsisHorizontal, eyeOutline };

  /**
   * The order matters. The reset comes first, as it would wipe the ids, and the ids come before
   * the load, as the reducer drops an answer whose aufgabe_id is not the stored one.
   */
  viewWillEnterPage(): void {
    this.store.dispatch(new ui.PageStateResetAction());
    if (!this.ids) {
      return;
    }
    this.store.dispatch(new ui.SetzeVeranstaltungIdAction(this.ids.veranstaltung_id));
    this.store.dispatch(new ui.SetzeFunktionsbereichIdAction(this.ids.funktionsbereich_id));
    this.store.dispatch(new ui.SetzeChecklisteIdAction(this.ids.checkliste_id));
    this.store.dispatch(new ui.SetzeAufgabeIdAction(this.ids.aufgabe_id));
    this.pageAktualisieren();

    // The "!" rests on the loader being called only for ids from the list: without a fault there
    // are none.
    this.besuch = this.fehler$.subscribe((fehler) =>
      this.fehlerBilder.laden(fehler?.fehler_bilder_ids, (bildId) => this.getFehlerBild(fehler!.aufgabe_id, bildId)),
    );
    // Added to the same subscription, so that leaving ends both with one call.
    this.besuch.add(
      this.aufgabe$.subscribe((aufgabe) => {
        // Images of the remark and of the template are both fetched by the task's id, so one
        // loader serves both lists.
        const laden = (bildId: string) => this.getAufgabeBild(aufgabe!.aufgabe_id, bildId);
        this.bemerkungBilder.laden(aufgabe?.bilder_ids, laden);
        this.aufgabeBilder.laden(aufgabe?.vorlage_bilder_ids, laden);
      }),
    );
  }

  /**
   * Unsubscribes first: a task or fault arriving later could otherwise start a list again that has
   * just been ended.
   */
  viewWillLeavePage(): void {
    this.besuch.unsubscribe();
    [this.aufgabeBilder, this.bemerkungBilder, this.fehlerBilder].forEach((bilder) => bilder.beenden());
  }

  /**
   * Does not reset the slice, so the old detail stays visible until the new one replaces it.
   */
  pageAktualisieren(): void {
    if (this.ids) {
      this.store.dispatch(new op.GetAufgabeDetailAction(this.ids.aufgabe_id));
    }
  }

  /**
   * The navigation starts while the arguments are evaluated, so it is already under way when
   * melden begins.
   */
  aufgabeOk(aufgabe: op.Aufgabe): Promise<boolean> {
    return this.melden(aufgabe, 'OK', this.zurueckZurCheckliste(aufgabe));
  }

  /**
   * The task is reported once the form has opened or failed to open, not when the form is sent.
   * What the user adds there comes after the report.
   */
  aufgabeNichtOk(aufgabe: op.Aufgabe): Promise<boolean> {
    return this.melden(aufgabe, 'NICHT_OK', this.aufgabeNochmalNichtOk(aufgabe));
  }

  /** The remark itself reports the task. */
  aufgabeOkKommentar(aufgabe: op.Aufgabe): Promise<boolean> {
    // Hands over task and fault in the navigation state. Spreading a null stand gives an empty
    // object, so the form can count on a state being there.
    return this.navController.navigateForward(formularUrl(aufgabe, 'OK'), { state: { ...this.stand() } });
  }

  /**
   * Opens the form and reports nothing itself; aufgabeNichtOk uses it as its way onward.
   */
  aufgabeNochmalNichtOk(aufgabe: op.Aufgabe): Promise<boolean> {
    return this.navController.navigateForward(formularUrl(aufgabe, 'NICHT_OK'), { state: { ...this.stand() } });
  }

  async aufgabeFreigeben(aufgabe: op.Aufgabe): Promise<void> {
    const grund = await this.freigabePrompt.grundErfragen(
      'Aufgabe freigeben',
      'Bitte nenne den Grund für die Freigabe der Aufgabe ',
      aufgabe.titel,
    );
    // Null ends the command: no report and no navigation. Only with a reason does the page go back
    // to the checklist.
    if (grund !== null) {
      await this.melden(aufgabe, 'FREIGEGEBEN', this.zurueckZurCheckliste(aufgabe), grund);
    }
  }

  /**
   * Both commands keep the task that was shown when the menu opened, even if the slice changes
   * meanwhile.
   */
  weitereBefehle(aufgabe: op.Aufgabe): void {
    void this.befehleMenue.oeffnen([
      {
        text: this.translate.instant('aufgabe.okMitKommentar'),
        icon: chatbubbleOutline,
        ausfuehren: () => this.aufgabeOkKommentar(aufgabe),
      },
      {
        text: this.translate.instant('aufgabe.freigeben'),
        icon: lockOpenOutline,
        ausfuehren: () => this.aufgabeFreigeben(aufgabe),
      },
    ]);
  }

  /** The user is led on at once; the screen that leaves shows nothing of it. Their word counts also if the next cannot open. */
  private melden(aufgabe: op.Aufgabe, status: Meldung, weiter: Promise<boolean>, text?: string): Promise<boolean> {
    // Taken before the navigation is awaited, because stand may change until then and the report
    // must go with what the user saw. The tapped task replaces the one in stand.
    const gesehen = gesehenes({ ...this.stand(), aufgabe });
    // finally passes on the result of the navigation, or its error, and runs in either case.
    return weiter.finally(() => this.meldungen.melden(aufgabe, status, gesehen, text));
  }

  /** Not one step in the browser's history: after a look at the fault report that would lead there again. */
  private zurueckZurCheckliste(aufgabe: op.Aufgabe): Promise<boolean> {
    return this.navController.navigateBack(checklisteUrl(aufgabe));
  }

  private getAufgabeBild(aufgabeId: string, bildId: string): Observable<Blob> {
    return this.images.getAufgabeBemerkungBildScaledWithHttpInfo(aufgabeId, bildId, 500, 500).pipe(meldeFehler);
  }

  private getFehlerBild(aufgabeId: string, bildId: string): Observable<Blob> {
    return this.images.getAufgabeFehlerBildScaledWithHttpInfo(aufgabeId, bildId, 500, 500).pipe(meldeFehler);
  }
}

/**
 * Only logs: tap lets the error through, so the image list still learns of it. It may stand below
 * the class because the methods read it only when they are called.
 */
const meldeFehler = tap<Blob>({ error: ({ message }) => console.debug('AufgabePage: ERROR :: ', message) });
