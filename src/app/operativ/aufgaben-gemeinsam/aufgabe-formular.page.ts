import { Location } from '@angular/common';
import { Directive, inject, Signal } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { NavController } from '@ionic/angular/nav-controller';
import { Actions } from '@ngrx/effects';
import { Action, Store } from '@ngrx/store';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { cloudOfflineOutline } from 'ionicons/icons';
import { Observable, Subscription } from 'rxjs';
import type { AufgabeBildIds, AufgabeBildRequest, AufgabeRequest } from '@lumra-app/clients/veranstaltungen';
import { ImageService, NotificationService } from '@lumra-app/providers';
import { EinzelFotos } from 'app/shared/bilder/einzel-fotos';
import { CommandService } from 'app/shared/formular/command.service';
import { Eingabe } from 'app/shared/formular/eingabe';
import { TextFotoFormularComponent } from 'app/shared/formular/text-foto-formular.component';
import { ladeNachLuecke } from 'app/shared/lade-nach-luecke';
import { PageHeaderComponent } from 'app/shared/page-header/page-header.component';
import { ofShownRecord } from 'app/shared/read-model';
import { AufgabeIds, aufgabeOf, aufgabeUrl, checklisteUrl, meldung } from './aufgabe-ids';
import { type AufgabeFormular, AufgabeMeldungen, formularOf } from './aufgabe-meldungen.service';

/** What the shared template needs. */
export const aufgabeFormularImports = [
  IonContent,
  IonIcon,
  PageHeaderComponent,
  TextFotoFormularComponent,
  TranslatePipe,
];

/** What the form dispatches. */
interface FormularActions {
  reset: new () => Action;
  aufgabeSetzen: new (aufgabe: AufgabeIds) => Action;
  textLaden: new (aufgabe_id: string) => Action;
  bildIdsLaden: new (aufgabe_id: string) => Action;
  bildHinzufuegen: new (bild: AufgabeBildRequest) => Action;
  bildEntfernen: new (bild: AufgabeBildRequest) => Action;
}

/**
 * A text and photos for one task: the remark and the fault report differ only in what they load and send. The kit makes
 * a page of its own for each address, so a page never sees a second task.
 */
@Directive({
  host: { '(ionViewWillEnter)': 'viewWillEnterPage()', '(ionViewWillLeave)': 'viewWillLeavePage()' },
})
export abstract class AufgabeFormularPage {
  protected readonly store = inject(Store);
  protected readonly images = inject(ImageService);
  protected readonly commands = inject(CommandService);
  private readonly actions$ = inject(Actions);
  private readonly navController = inject(NavController);
  private readonly notifications = inject(NotificationService);
  private readonly translate = inject(TranslateService);
  protected readonly meldungen = inject(AufgabeMeldungen);

  /** The form's texts stand under this name. */
  abstract readonly formular: AufgabeFormular;
  /** The last folder on the way to the task's uploaded photos. */
  protected abstract readonly ordner: string;
  protected abstract readonly actions: FormularActions;
  /** Entity type and part by which the hub reports a changed text. */
  protected abstract readonly textGeaendert: readonly [type: string, part: string];
  /** What the server has; null until it has arrived. */
  protected abstract readonly gespeicherterText$: Observable<string | null>;
  protected abstract readonly bildIds$: Observable<AufgabeBildIds | null>;
  abstract readonly laden: Signal<boolean>;
  abstract readonly ladefehler: Signal<boolean>;
  /** The server's text has not arrived: an empty one would replace it unseen. */
  abstract readonly textFehlt: Signal<boolean>;

  /** The task's name, handed over by its screen: a notice can come when the user is at another task. */
  protected readonly aufgabeTitel = (inject(Location).getState() as { titel?: string } | null)?.titel;
  readonly aufgabe = aufgabeOf(inject(ActivatedRoute).snapshot);
  protected readonly cloudOfflineOutline = cloudOfflineOutline;
  readonly zurueck = this.aufgabe ? aufgabeUrl(this.aufgabe) : '/';
  private readonly titel = () =>
    [this.translate.instant(`${this.formular}.titel`), this.aufgabeTitel].filter(Boolean).join(': ');
  readonly eingabe = new Eingabe(() => formularOf(this.formular, this.aufgabe?.aufgabe_id), '', {
    titel: this.titel,
    senden: ({ wert, titel, um }) => this.befehl(wert, meldung(this.aufgabe!, um), titel),
    vonSelbst: () => this.formular === 'fehlerbeschreibung',
  });
  readonly bilder = new EinzelFotos({
    ordner: () =>
      `veranstaltungen/${this.aufgabe!.veranstaltung_id}/aufgaben/${this.aufgabe!.aufgabe_id}/${this.ordner}`,
    titel: this.titel,
    befehl: (bild_id) => new this.actions.bildHinzufuegen({ ...meldung(this.aufgabe!), bild_id }),
    entfernen: (bild_id) => this.store.dispatch(new this.actions.bildEntfernen({ ...meldung(this.aufgabe!), bild_id })),
  });
  private besuch = Subscription.EMPTY;

  constructor() {
    ladeNachLuecke(() => this.aufgabe && this.ladeDaten(this.aufgabe));
  }

  protected abstract ladeBild(aufgabeId: string, bildId: string): Observable<Blob>;
  /** Sends the text. */
  protected abstract befehl(text: string, aufgabe: AufgabeRequest, titel: string): Action;

  viewWillEnterPage(): void {
    if (!this.aufgabe) {
      return;
    }
    this.store.dispatch(new this.actions.reset());
    this.store.dispatch(new this.actions.aufgabeSetzen(this.aufgabe));
    this.ladeDaten(this.aufgabe);
    this.bilder.beginnen();
    this.besuch = this.gespeicherterText$.subscribe((text) => {
      if (text !== null) {
        this.eingabe.geladen(text);
      }
    });
    this.besuch.add(
      this.bildIds$.subscribe((ids) => {
        if (ids) {
          this.bilder.laden(ids.bild_ids, (bildId) => this.ladeBild(ids.aufgabe_id, bildId));
        }
      }),
    );
    // The user's own text takes the place of the stored one: whoever does not know of another's would wipe it out.
    this.besuch.add(
      this.actions$
        .pipe(ofShownRecord('aufgabe_id', () => this.aufgabe, ...this.textGeaendert))
        .subscribe((id) => this.store.dispatch(new this.actions.textLaden(id))),
    );
  }

  viewWillLeavePage(): void {
    this.besuch.unsubscribe();
    this.bilder.beenden();
  }

  ladeDaten({ aufgabe_id }: AufgabeIds): void {
    this.store.dispatch(new this.actions.textLaden(aufgabe_id));
    this.store.dispatch(new this.actions.bildIdsLaden(aufgabe_id));
  }

  async senden(): Promise<void> {
    const { aufgabe } = this;
    if (!aufgabe) {
      return;
    }
    const angekommen = await this.eingabe.senden();
    if (angekommen || this.eingabe.wartet()) {
      void this.notifications.showMessage(
        this.translate.instant(angekommen ? `${this.formular}.danke` : 'formular.wartet'),
      );
      if (!this.besuch.closed) {
        await this.navController.navigateBack(checklisteUrl(aufgabe));
      }
    }
  }
}
