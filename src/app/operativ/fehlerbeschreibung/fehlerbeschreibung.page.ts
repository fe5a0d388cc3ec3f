/*
 * Fits the shared task form to the description of a fault. The base class gets its actions,
 * streams and labels from the fields here, while the template hands the whole page to the form
 * component and takes back typed text and the wish to send. Data comes in through selectors and
 * leaves through eingabe and melden of the base class.
 */
import { Component } from '@angular/core';
import { map, Observable } from 'rxjs';
import * as op from '@lumra-app/clients/veranstaltungen';
import { AufgabeFormularComponent } from '../aufgaben-gemeinsam/aufgabe-formular.component';
import { AufgabeFormularPage } from '../aufgaben-gemeinsam/aufgabe-formular.page';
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
  protected readonly status = 'NICHT_OK';
  readonly formular = 'fehlerbeschreibung';
  protected readonly ordner = 'fehler';
  /**
   * These are classes, not instances: nothing is created or dispatched by listing them.
   */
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
  /**
   * A missing stand passes through unchanged, so "not loaded" stays distinct from "loaded without
   * a description": undefined remains undefined, but a stand whose beschreibung is null gives ''.
   */
  protected readonly gespeicherterText$ = this.store
    .select(getFehlerBeschreibung)
    .pipe(map((stand) => stand && (stand.beschreibung ?? '')));
  protected readonly bildIds$ = this.store.select(getFehlerBildIds);
  readonly textLaden = this.store.selectSignal(getFehlerBeschreibungLaden);
  readonly textFehler = this.store.selectSignal(getFehlerBeschreibungFehler);
  readonly bildIdsLaden = this.store.selectSignal(getFehlerBildIdsLaden);
  readonly istUnvollstaendig = this.store.selectSignal(getIstUnvollstaendig);

  protected ladeBild(aufgabeId: string, bildId: string): Observable<Blob> {
    return this.images.getAufgabeFehlerBildScaledWithHttpInfo(aufgabeId, bildId, 500, 500);
  }

  fehlerbeschreibungSetzen(text: string): void {
    this.eingabe.setzen(text);
  }

  /**
   * Returns the promise of melden so that a caller in code can wait for it; the template does not.
   */
  fehlerbeschreibungSenden(): Promise<void> {
    return this.melden();
  }
}
