import { Location } from '@angular/common';
import { computed, Directive, inject, Signal } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { NavController } from '@ionic/angular/nav-controller';
import { Actions } from '@ngrx/effects';
import { Action, Store } from '@ngrx/store';
import { TranslateService } from '@ngx-translate/core';
import { Observable, Subscription } from 'rxjs';
import type { Aufgabe, AufgabeBildIds, AufgabeBildRequest } from '@lumra-app/clients/veranstaltungen';
import { ImageService, NotificationService } from '@lumra-app/providers';
import { EinzelFotos } from 'app/shared/bilder/einzel-fotos';
import type { MitFotos } from 'app/shared/bilder/formular-fotos';
import { FotoSeite } from 'app/shared/bilder/foto-seite';
import { Eingabe } from 'app/shared/formular/eingabe';
import type { Eintrag } from 'app/shared/formular/eintraege.service';
import { NeuerVersuch } from 'app/shared/formular/neuer-versuch.service';
import { ladeNachLuecke } from 'app/shared/lade-nach-luecke';
import { ofShownRecord } from 'app/shared/read-model';
import { AufgabeIds, aufgabeOf, aufgabeUrl, checklisteUrl, meldung } from './aufgabe-ids';
import { type AufgabeFormular, AufgabeMeldungen, fotosOf } from './aufgabe-meldungen.service';

/** What the form dispatches. */
interface FormularActions {
  reset: new () => Action;
  aufgabeSetzen: new (aufgabe: AufgabeIds) => Action;
  textLaden: new (aufgabe_id: string) => Action;
  bildIdsLaden: new (aufgabe_id: string) => Action;
  bildEntfernen: new (bild: AufgabeBildRequest, betreff: { titel: string }) => Action;
}

/**
 * A text and photos for one task: the remark and the fault report differ only in what they load and send. The kit makes
 * a page of its own for each address, so a page never sees a second task.
 */
@Directive({
  host: { '(ionViewWillEnter)': 'viewWillEnterPage()', '(ionViewWillLeave)': 'viewWillLeavePage()' },
})
export abstract class AufgabeFormularPage extends FotoSeite {
  protected readonly store = inject(Store);
  protected readonly images = inject(ImageService);
  readonly meldungen = inject(AufgabeMeldungen);
  private readonly actions$ = inject(Actions);
  private readonly navController = inject(NavController);
  private readonly neuerVersuch = inject(NeuerVersuch);
  private readonly notifications = inject(NotificationService);
  private readonly translate = inject(TranslateService);

  /** The form's texts stand under this name. */
  abstract readonly formular: AufgabeFormular;
  abstract readonly eingabe: Eingabe;
  /** The last folder on the way to the task's uploaded photos. */
  protected abstract readonly ordner: string;
  protected abstract readonly actions: FormularActions;
  /** Entity type and part by which the hub reports a changed text. */
  protected abstract readonly textGeaendert: readonly [type: string, part: string];
  /** What the form is to show; null until it has arrived. */
  protected abstract readonly gespeicherterText$: Observable<string | null>;
  protected abstract readonly bildIds$: Observable<AufgabeBildIds | null>;
  abstract readonly textLaden: Signal<boolean>;
  abstract readonly textFehler: Signal<boolean>;
  abstract readonly bildIdsLaden: Signal<boolean>;
  abstract readonly istUnvollstaendig: Signal<boolean>;
  /** An empty text would replace the server's unseen while that has not arrived. */
  readonly kannSenden = computed(() => !!this.eingabe.wert() || !(this.textLaden() || this.textFehler()));

  /** The task as its screen has shown it. Its name is for notices, which can come when the user is at another one. */
  readonly gezeigte = (inject(Location).getState() as { aufgabe?: Aufgabe } | null)?.aufgabe;
  readonly aufgabe = aufgabeOf(inject(ActivatedRoute).snapshot);
  readonly zurueck = this.aufgabe ? aufgabeUrl(this.aufgabe) : '/';
  protected readonly titel = () =>
    [this.translate.instant(`${this.formular}.titel`), this.gezeigte?.titel].filter(Boolean).join(': ');
  readonly bilder = new EinzelFotos({
    name: () => fotosOf(this.formular, this.aufgabe?.aufgabe_id),
    ordner: () =>
      `veranstaltungen/${this.aufgabe!.veranstaltung_id}/aufgaben/${this.aufgabe!.aufgabe_id}/${this.ordner}`,
    titel: this.titel,
    senden: (foto) => this.fotoSenden(foto, this.aufgabe!),
    entfernen: (bild_id) =>
      this.store.dispatch(
        new this.actions.bildEntfernen({ ...meldung(this.aufgabe!), bild_id }, { titel: this.titel() }),
      ),
  });
  private besuch = Subscription.EMPTY;

  constructor() {
    super();
    ladeNachLuecke(() => this.aufgabe && this.ladeDaten(this.aufgabe));
  }

  protected abstract ladeBild(aufgabeId: string, bildId: string): Observable<Blob>;
  protected abstract fotoSenden(foto: Eintrag<MitFotos>, aufgabe: AufgabeIds): void;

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

  /** The user goes on with the checklist at once, and hears there what has become of it. */
  protected async verlassen(gesendet: Promise<boolean>): Promise<void> {
    void this.navController.navigateBack(checklisteUrl(this.aufgabe!));
    if (await gesendet) {
      this.neuerVersuch.jetzt(); // the photos of a remark wait for it
      void this.notifications.showMessage(this.translate.instant(`${this.formular}.danke`));
    }
  }
}
