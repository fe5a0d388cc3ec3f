import { Component } from '@angular/core';
import { map, Observable } from 'rxjs';
import * as op from '@lumra-app/clients/veranstaltungen';
import type { MitFotos } from 'app/shared/bilder/formular-fotos';
import { Eingabe } from 'app/shared/formular/eingabe';
import type { Eintrag } from 'app/shared/formular/eintraege.service';
import type { AufgabeIds } from '../aufgaben-gemeinsam/aufgabe-ids';
import { AufgabeFormularComponent } from '../aufgaben-gemeinsam/aufgabe-formular.component';
import { AufgabeFormularPage } from '../aufgaben-gemeinsam/aufgabe-formular.page';
import { formularOf } from '../aufgaben-gemeinsam/aufgabe-meldungen.service';
import * as ui from './fehlerbeschreibung.actions.ui';
import {
  getFehlerBeschreibung,
  getFehlerBeschreibungFehler,
  getFehlerBeschreibungLaden,
  getFehlerBildIds,
  getFehlerBildIdsLaden,
  getIstUnvollstaendig,
} from './fehlerbeschreibung.reducer';

@Component({
  selector: 'app-fehlerbeschreibung',
  template: `<app-aufgabe-formular
    [seite]="this"
    (textChange)="fehlerbeschreibungSetzen($event)"
    (senden)="fehlerbeschreibungSenden()"
  />`,
  imports: [AufgabeFormularComponent],
})
export class FehlerbeschreibungPage extends AufgabeFormularPage {
  readonly formular = 'fehlerbeschreibung';
  /** Only what is typed: what was sent belongs to the fault, and is shown here until the server has it. */
  readonly eingabe = new Eingabe(() => formularOf(this.formular, this.aufgabe?.aufgabe_id), '', { titel: this.titel });
  protected readonly ordner = 'fehler';
  protected readonly actions = {
    reset: ui.PageStateResetAction,
    aufgabeSetzen: ui.AktuelleAufgabeSetzenAction,
    textLaden: op.GetAufgabeFehlerBeschreibungAction,
    bildIdsLaden: op.GetAufgabeFehlerBildIdsAction,
    bildEntfernen: op.PostFehlerbildEntfernenAction,
  };
  protected readonly textGeaendert = [
    op.VeranstaltungenEntityTypes.FEHLER_ENTITY,
    op.VeranstaltungenEntityTypes.FEHLER_ENTITY_PART_BESCHREIBUNG,
  ] as const;
  protected readonly gespeicherterText$ = this.store
    .select(getFehlerBeschreibung)
    .pipe(map((stand) => this.meldungen.worte(this.aufgabe!.aufgabe_id) ?? (stand && (stand.beschreibung ?? ''))));
  protected readonly bildIds$ = this.store.select(getFehlerBildIds);
  readonly textLaden = this.store.selectSignal(getFehlerBeschreibungLaden);
  readonly textFehler = this.store.selectSignal(getFehlerBeschreibungFehler);
  readonly bildIdsLaden = this.store.selectSignal(getFehlerBildIdsLaden);
  readonly istUnvollstaendig = this.store.selectSignal(getIstUnvollstaendig);

  protected ladeBild(aufgabeId: string, bildId: string): Observable<Blob> {
    return this.images.getAufgabeFehlerBildScaledWithHttpInfo(aufgabeId, bildId, 500, 500);
  }

  protected fotoSenden(foto: Eintrag<MitFotos>, { aufgabe_id }: AufgabeIds): void {
    this.meldungen.zeigen(aufgabe_id, foto, this.gezeigte);
  }

  fehlerbeschreibungSetzen(text: string): void {
    this.eingabe.setzen(text);
  }

  async fehlerbeschreibungSenden(): Promise<void> {
    const vorher = this.store.selectSignal(getFehlerBeschreibung)()?.beschreibung ?? undefined;
    const worte = { beschreibung: this.eingabe.wert(), vorher };
    const gesendet = this.meldungen.beschreiben(this.aufgabe!, worte, this.gezeigte);
    this.eingabe.verwerfen();
    await this.verlassen(gesendet);
  }
}
