import { Component } from '@angular/core';
import { Action } from '@ngrx/store';
import { map, Observable } from 'rxjs';
import * as op from '@lumra-app/clients/veranstaltungen';
import { AufgabeFormularPage, aufgabeFormularImports } from '../aufgaben-gemeinsam/aufgabe-formular.page';
import * as ui from './fehlerbeschreibung.actions.ui';
import {
  getFehlerBeschreibung,
  getFehlerBildIds,
  getLadefehler,
  getLaden,
  getTextFehlt,
} from './fehlerbeschreibung.reducer';

@Component({
  selector: 'app-fehlerbeschreibung',
  templateUrl: '../aufgaben-gemeinsam/aufgabe-formular.page.html',
  imports: aufgabeFormularImports,
})
export class FehlerbeschreibungPage extends AufgabeFormularPage {
  readonly formular = 'fehlerbeschreibung';
  protected readonly ordner = 'fehler';
  protected readonly actions = {
    reset: ui.PageStateResetAction,
    aufgabeSetzen: ui.AktuelleAufgabeSetzenAction,
    textLaden: op.GetAufgabeFehlerBeschreibungAction,
    bildIdsLaden: op.GetAufgabeFehlerBildIdsAction,
    bildHinzufuegen: op.PostFehlerbildHinzufuegenAction,
    bildEntfernen: op.PostFehlerbildEntfernenAction,
  };
  protected readonly textGeaendert = [
    op.VeranstaltungenEntityTypes.FEHLER_ENTITY,
    op.VeranstaltungenEntityTypes.FEHLER_ENTITY_PART_BESCHREIBUNG,
  ] as const;
  protected readonly gespeicherterText$ = this.store
    .select(getFehlerBeschreibung)
    .pipe(map((stand) => stand && (stand.beschreibung ?? '')));
  protected readonly bildIds$ = this.store.select(getFehlerBildIds);
  readonly laden = this.store.selectSignal(getLaden);
  readonly ladefehler = this.store.selectSignal(getLadefehler);
  readonly textFehlt = this.store.selectSignal(getTextFehlt);

  protected ladeBild(aufgabeId: string, bildId: string): Observable<Blob> {
    return this.images.getAufgabeFehlerBildScaledWithHttpInfo(aufgabeId, bildId, 500, 500);
  }

  /** Sent again by itself, like the photos: they belong together. */
  protected befehl(fehlerbeschreibung: string, aufgabe: op.AufgabeRequest, titel: string): Action {
    return new op.PostFehlerbeschreibungHinzufuegenAction({ fehlerbeschreibung, ...aufgabe }, { titel, wartet: true });
  }
}
