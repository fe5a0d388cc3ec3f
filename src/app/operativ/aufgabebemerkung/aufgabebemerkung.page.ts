import { Component } from '@angular/core';
import { Action } from '@ngrx/store';
import { map, Observable } from 'rxjs';
import {
  type AufgabeRequest,
  GetAufgabeBemerkungAction,
  GetAufgabeBildIdsAction,
  PostAufgabeBemerkungErfassenAction,
  PostAufgabeBildEntfernenAction,
  PostAufgabeBildHinzufuegenAction,
} from '@lumra-app/clients/veranstaltungen';
import { AufgabeFormularPage, aufgabeFormularImports } from '../aufgaben-gemeinsam/aufgabe-formular.page';
import { AktuelleAufgabeSetzenAction, PageStateResetAction } from './aufgabebemerkung.actions.ui';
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
    reset: PageStateResetAction,
    aufgabeSetzen: AktuelleAufgabeSetzenAction,
    textLaden: GetAufgabeBemerkungAction,
    bildIdsLaden: GetAufgabeBildIdsAction,
    bildHinzufuegen: PostAufgabeBildHinzufuegenAction,
    bildEntfernen: PostAufgabeBildEntfernenAction,
  };
  protected readonly gespeicherterText$ = this.store
    .select(getAufgabeBemerkung)
    .pipe(map((stand) => stand && (stand.bemerkung ?? '')));
  protected readonly bildIds$ = this.store.select(getAufgabeBildIds);
  readonly laden = this.store.selectSignal(getLaden);
  readonly fehler = this.store.selectSignal(getLadefehler);
  readonly textFehlt = this.store.selectSignal(getTextFehlt);

  protected ladeBild(aufgabeId: string, bildId: string): Observable<Blob> {
    return this.images.getAufgabeBemerkungBildScaledWithHttpInfo(aufgabeId, bildId, 500, 500);
  }

  protected textErfassen(bemerkung: string, aufgabe: AufgabeRequest): Action {
    return new PostAufgabeBemerkungErfassenAction({ bemerkung, ...aufgabe });
  }
}
