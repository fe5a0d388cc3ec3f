import { Component, inject } from '@angular/core';
import { map, Observable } from 'rxjs';
import * as op from '@lumra-app/clients/veranstaltungen';
import type { MitFotos } from 'app/shared/bilder/formular-fotos';
import { Eingabe } from 'app/shared/formular/eingabe';
import type { Eintrag } from 'app/shared/formular/eintraege.service';
import { Nachversand } from 'app/shared/formular/nachversand.service';
import { type AufgabeIds, meldung } from '../aufgaben-gemeinsam/aufgabe-ids';
import { AufgabeFormularComponent } from '../aufgaben-gemeinsam/aufgabe-formular.component';
import { AufgabeFormularPage } from '../aufgaben-gemeinsam/aufgabe-formular.page';
import { formularOf, type KommentarBetreff } from '../aufgaben-gemeinsam/aufgabe-meldungen.service';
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
  private readonly nachversand = inject(Nachversand);
  readonly formular = 'aufgabebemerkung';
  /** Not sent again by itself: it reports the task OK, which may have become wrong meanwhile. */
  readonly eingabe = new Eingabe(() => formularOf(this.formular, this.aufgabe?.aufgabe_id), '', {
    titel: this.titel,
    senden: ({ wert: bemerkung, titel, um }) => {
      const betreff: KommentarBetreff = { titel, gezeigte: this.gezeigte };
      return new op.PostAufgabeBemerkungErfassenAction({ bemerkung, ...meldung(this.aufgabe!, um) }, betreff);
    },
    beweis: ({ wert: bemerkung }) => ({ aufgabe_id: this.aufgabe!.aufgabe_id, bemerkung, status: 'OK' }),
  });
  protected readonly ordner = 'bemerkung';
  protected readonly actions = {
    reset: ui.PageStateResetAction,
    aufgabeSetzen: ui.AktuelleAufgabeSetzenAction,
    textLaden: op.GetAufgabeBemerkungAction,
    bildIdsLaden: op.GetAufgabeBildIdsAction,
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
  readonly textLaden = this.store.selectSignal(getAufgabeBemerkungLaden);
  readonly textFehler = this.store.selectSignal(getAufgabeBemerkungFehler);
  readonly bildIdsLaden = this.store.selectSignal(getAufgabeBildIdsLaden);
  readonly istUnvollstaendig = this.store.selectSignal(getIstUnvollstaendig);

  constructor() {
    super();
    // On a weak network new words would else replace the ones that the task's screen has just shown.
    if (this.gezeigte?.bemerkung && !this.eingabe.istOffen()) {
      this.eingabe.geladen(this.gezeigte.bemerkung);
    }
  }

  protected ladeBild(aufgabeId: string, bildId: string): Observable<Blob> {
    return this.images.getAufgabeBemerkungBildScaledWithHttpInfo(aufgabeId, bildId, 500, 500);
  }

  protected fotoSenden(foto: Eintrag<MitFotos>, aufgabe: AufgabeIds): void {
    const bild = { ...meldung(aufgabe), bild_id: foto.wert.bild_ids[0] };
    void this.nachversand.senden(
      foto,
      new op.PostAufgabeBildHinzufuegenAction(bild, { titel: foto.titel, wartet: true }),
    );
  }

  aufgabebemerkungSetzen(text: string): void {
    this.eingabe.setzen(text);
  }

  aufgabebemerkungSenden(): Promise<void> {
    return this.verlassen(this.eingabe.senden());
  }
}
