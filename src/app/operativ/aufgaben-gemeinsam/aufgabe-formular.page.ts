import { Location } from '@angular/common';
import { computed, Directive, inject, Signal } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { NavController } from '@ionic/angular/nav-controller';
import { Actions } from '@ngrx/effects';
import { Action, Store } from '@ngrx/store';
import { TranslateService } from '@ngx-translate/core';
import { Observable, Subscription } from 'rxjs';
import type { AufgabeBildIds, AufgabeBildRequest } from '@lumra-app/clients/veranstaltungen';
import { ImageService } from '@lumra-app/providers';
import { EinzelFotos } from 'app/shared/bilder/einzel-fotos';
import { FotoSeite } from 'app/shared/bilder/foto-seite';
import { Eingabe } from 'app/shared/formular/eingabe';
import { ladeNachLuecke } from 'app/shared/lade-nach-luecke';
import { ofShownRecord } from 'app/shared/read-model';
import { AufgabeIds, aufgabeOf, aufgabeUrl, checklisteUrl, meldung } from './aufgabe-ids';
import { AufgabeMeldungen, fotosOf, textOf } from './aufgabe-meldungen.service';
import { type AufgabeFormular, gesehenes, type Stand } from './aufgabe-wort';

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
  private readonly translate = inject(TranslateService);

  /** How the form reports the task, … */
  protected abstract readonly status: AufgabeFormular;
  /** … and the name under which its texts stand. */
  abstract readonly formular: string;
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

  /** The task as its screen has shown it. */
  private readonly gezeigt = inject(Location).getState() as Partial<Stand> | null;
  /** What the user has seen of it, there and here. */
  private readonly gesehen = this.gezeigt?.aufgabe ? gesehenes({ ...this.gezeigt, aufgabe: this.gezeigt.aufgabe }) : [];
  /** For the screen, and for notices, which can come when the user is at another task. */
  readonly aufgabeTitel = this.gezeigt?.aufgabe?.titel;
  readonly aufgabe = aufgabeOf(inject(ActivatedRoute).snapshot);
  readonly zurueck = this.aufgabe ? aufgabeUrl(this.aufgabe) : '/';
  private readonly titel = () =>
    [this.translate.instant(`${this.formular}.titel`), this.aufgabeTitel].filter(Boolean).join(': ');
  /** Only what is typed: what was sent belongs to the user's word, and is shown here until the server has it. */
  readonly eingabe = new Eingabe(() => textOf(this.status, this.aufgabe?.aufgabe_id), '', { titel: this.titel });
  readonly bilder = new EinzelFotos({
    name: () => fotosOf(this.status, this.aufgabe?.aufgabe_id),
    ordner: () =>
      `veranstaltungen/${this.aufgabe!.veranstaltung_id}/aufgaben/${this.aufgabe!.aufgabe_id}/${this.ordner}`,
    titel: this.titel,
    senden: (foto) => this.meldungen.fotoSenden(foto),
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

  viewWillEnterPage(): void {
    if (!this.aufgabe) {
      return;
    }
    this.store.dispatch(new this.actions.reset());
    this.store.dispatch(new this.actions.aufgabeSetzen(this.aufgabe));
    this.ladeDaten(this.aufgabe);
    this.bilder.beginnen();
    const { aufgabe, fehler } = this.gezeigt ?? {};
    // On a weak network new words would else replace the ones that the task's screen has just shown.
    const gezeigterText = (this.status === 'OK' ? aufgabe?.bemerkung : fehler?.beschreibung) || null;
    this.besuch = this.gespeicherterText$.subscribe((stand) => {
      const text = this.meldungen.text(this.status, this.aufgabe!.aufgabe_id) ?? stand ?? gezeigterText;
      if (text !== null) {
        this.gesehen.push(text);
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
  protected async melden(): Promise<void> {
    const text = this.eingabe.wert();
    await this.navController.navigateBack(checklisteUrl(this.aufgabe!)); // the screen that leaves shows no change
    this.eingabe.verwerfen();
    const aufgabe = { ...this.gezeigt?.aufgabe, ...this.aufgabe! };
    this.meldungen.melden(aufgabe, this.status, this.gesehen, text);
  }
}
