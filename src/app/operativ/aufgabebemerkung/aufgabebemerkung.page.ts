import { Component } from '@angular/core';
import { Action } from '@ngrx/store';
import { map, Observable } from 'rxjs';
import * as op from '@lumra-app/clients/veranstaltungen';
import { AufgabeFormularPage, aufgabeFormularImports } from '../aufgaben-gemeinsam/aufgabe-formular.page';
import * as ui from './aufgabebemerkung.actions.ui';
import {
  getAufgabeBemerkung,
  getAufgabeBildIds,
  getLadefehler,
  getLaden,
  getTextFehlt,
} from './aufgabebemerkung.reducer';

@Component({
  selector: 'app-aufgabebemerkung',
  templateUrl: '../aufgaben-gemeinsam/aufgabe-formular.page.html',
  imports: aufgabeFormularImports,
})
export class AufgabebemerkungPage extends AufgabeFormularPage {
  readonly formular = 'aufgabebemerkung';
  protected readonly ordner = 'bemerkung';
  protected readonly actions = {
    reset: ui.PageStateResetAction,
    aufgabeSetzen: ui.AktuelleAufgabeSetzenAction,
    textLaden: op.GetAufgabeBemerkungAction,
    bildIdsLaden: op.GetAufgabeBildIdsAction,
    bildHinzufuegen: op.PostAufgabeBildHinzufuegenAction,
    bildEntfernen: op.PostAufgabeBildEntfernenAction,
  };
  protected readonly textGeaendert = [
    op.VeranstaltungenEntityTypes.AUFGABE_ENTITY,
    op.VeranstaltungenEntityTypes.AUFGABE_ENTITY_PART_BEMERKUNG,
  ] as const;
  protected readonly gespeicherterText$ = this.store
    .select(getAufgabeBemerkung)
    .pipe(map((stand) => stand && (stand.bemerkung ?? '')));
  protected readonly bildIds$ = this.store.select(getAufgabeBildIds);
  readonly laden = this.store.selectSignal(getLaden);
  readonly ladefehler = this.store.selectSignal(getLadefehler);
  readonly textFehlt = this.store.selectSignal(getTextFehlt);

  protected ladeBild(aufgabeId: string, bildId: string): Observable<Blob> {
    return this.images.getAufgabeBemerkungBildScaledWithHttpInfo(aufgabeId, bildId, 500, 500);
  }

  /** Not again by itself: it reports the task OK, which may have become wrong meanwhile. */
  protected befehl(bemerkung: string, aufgabe: op.AufgabeRequest, titel: string): Action {
    return new op.PostAufgabeBemerkungErfassenAction({ bemerkung, ...aufgabe }, { titel });
  }
}
