/*
 * Fills in AufgabeFormularPage for the remark on a task: which actions load and remove, which
 * selectors feed the form, and which status the text is reported under. The template hands the
 * page itself to the shared form component and gets typed text and the wish to send back as
 * events. Visiting, loading and reporting run in the base class.
 */
import { Component } from '@angular/core';
import { map, Observable } from 'rxjs';
import * as op from '@lumra-app/clients/veranstaltungen';
import { AufgabeFormularComponent } from '../aufgaben-gemeinsam/aufgabe-formular.component';
import { AufgabeFormularPage } from '../aufgaben-gemeinsam/aufgabe-formular.page';
import * as ui from './aufgabebemerkung.actions.ui';
import {
  getAufgabeBemerkung,
  getAufgabeBemerkungFehler,
  getAufgabeBemerkungLaden,
  getAufgabeBildIds,
  getAufgabeBildIdsLaden,
  getIstUnvollstaendig,
} from './aufgabebemerkung.reducer';

@Component({
  selector: 'app-aufgabebemerkung',
  template: `<app-aufgabe-formular
    [seite]="this"
    (textChange)="aufgabebemerkungSetzen($event)"
    (senden)="aufgabebemerkungSenden()"
  />`,
  imports: [AufgabeFormularComponent],
})
export class AufgabebemerkungPage extends AufgabeFormularPage {
  /**
   * With 'OK' the base class takes aufgabe.bemerkung, not fehler.beschreibung, as the text that
   * the task's screen has shown.
   */
  protected readonly status = 'OK';
  readonly formular = 'aufgabebemerkung';
  protected readonly ordner = 'bemerkung';
  protected readonly actions = {
    reset: ui.PageStateResetAction,
    aufgabeSetzen: ui.AktuelleAufgabeSetzenAction,
    textLaden: op.GetAufgabeBemerkungAction,
    bildIdsLaden: op.GetAufgabeBildIdsAction,
    bildEntfernen: op.PostAufgabeBildEntfernenAction,
  };
  /**
   * The base class spreads this pair into ofShownRecord, and loads the text again when such a
   * report concerns the open task.
   */
  protected readonly textGeaendert = [
    op.VeranstaltungenEntityTypes.AUFGABE_ENTITY,
    op.VeranstaltungenEntityTypes.AUFGABE_ENTITY_PART_BEMERKUNG,
  ] as const;
  /**
   * Null has to stay null, as it means that nothing has arrived and lets the base class fall back
   * to the text from the task's screen. A record whose bemerkung is null becomes '', which counts
   * as a stored, empty text.
   */
  protected readonly gespeicherterText$ = this.store
    .select(getAufgabeBemerkung)
    .pipe(map((stand) => stand && (stand.bemerkung ?? '')));
  protected readonly bildIds$ = this.store.select(getAufgabeBildIds);
  readonly textLaden = this.store.selectSignal(getAufgabeBemerkungLaden);
  readonly textFehler = this.store.selectSignal(getAufgabeBemerkungFehler);
  readonly bildIdsLaden = this.store.selectSignal(getAufgabeBildIdsLaden);
  readonly istUnvollstaendig = this.store.selectSignal(getIstUnvollstaendig);

  protected ladeBild(aufgabeId: string, bildId: string): Observable<Blob> {
    return this.images.getAufgabeBemerkungBildScaledWithHttpInfo(aufgabeId, bildId, 500, 500);
  }

  aufgabebemerkungSetzen(text: string): void {
    this.eingabe.setzen(text);
  }

  /**
   * The promise is that of melden, which navigates back first and hands the text over after that.
   */
  aufgabebemerkungSenden(): Promise<void> {
    return this.melden();
  }
}
