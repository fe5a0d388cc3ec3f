/*
 * Fits the shared remark form to one check item of a run. The base class brings the form, the
 * store and the clients; this class supplies the load action, the saved remark, the images and the
 * target for saving, all tied to the current run and item.
 */
import { Component, computed } from '@angular/core';
import { Observable } from 'rxjs';
import * as op from '@lumra-app/clients/qschecks';
import { BemerkungFormularPage, bemerkungFormularImports, type Ziel } from '../bemerkung-formular.page';
import { getAktuelleAufgabe } from '../qschecks-prueflauf-uebersicht/qschecks-prueflauf-uebersicht.reducer';
import * as ui from './qschecks-prueflauf-aufgabe-bemerkung.actions.ui';
import {
  getAufgabeBemerkung,
  getAufgabeBemerkungFehler,
  getAufgabeBemerkungLaden,
} from './qschecks-prueflauf-aufgabe-bemerkung.reducer';

@Component({
  selector: 'app-qschecks-prueflauf-aufgabe-bemerkung',
  templateUrl: '../bemerkung-formular.page.html',
  imports: bemerkungFormularImports,
})
export class QschecksPrueflaufAufgabeBemerkungPage extends BemerkungFormularPage {
  private readonly aufgabe = this.store.selectSignal(getAktuelleAufgabe);

  protected readonly ladeAction = ui.PageDatenLadenAction;
  protected readonly gespeichert$ = this.store.select(getAufgabeBemerkung);
  readonly laden = this.store.selectSignal(getAufgabeBemerkungLaden);
  readonly ladefehler = this.store.selectSignal(getAufgabeBemerkungFehler);
  /**
   * The id joins both keys, as in run L1 and item A7 giving L1::A7, so the same item in another
   * run is a different subject. Null as long as one of the two is missing.
   */
  readonly gegenstand = computed(() => {
    const [prueflauf, aufgabe] = [this.prueflauf(), this.aufgabe()];
    return prueflauf && aufgabe
      ? { id: `${prueflauf.prueflauf_id}::${aufgabe.pruefaufgabe_id}`, titel: aufgabe.titel }
      : null;
  });

  /**
   * Needs a run and an item in the store, as do the assertions in ziel: call it only while
   * gegenstand is not null.
   */
  protected ladeBild(bildId: string): Observable<Blob> {
    return this.images.getPrueflaufAufgabeBildWithHttpInfo(
      this.prueflauf()!.prueflauf_id,
      this.aufgabe()!.pruefaufgabe_id,
      bildId,
      1000,
      1000,
    );
  }

  protected ziel(): Ziel {
    // The ids are taken once, so fragen still asks about this item if the choice in the store
    // changes later.
    const [{ prueflauf_id }, { pruefaufgabe_id }] = [this.prueflauf()!, this.aufgabe()!];
    return {
      // The item's id is written after the spread and wins over one in the request; the run's id
      // has to be in the request already.
      setzen: (request, betreff) => new op.PostAufgabeBemerkungSetzenAction({ ...request, pruefaufgabe_id }, betreff),
      fragen: () => this.prueflaeufe.getPrueflaufAufgabeBemerkung(prueflauf_id, pruefaufgabe_id),
    };
  }
}
