/*
 * Fits the shared remark form to a run as a whole. It hands the base class the load action, the
 * saved remark, the images and the target for saving, with the run's id as the only key.
 */
import { Component, computed } from '@angular/core';
import { Observable } from 'rxjs';
import * as op from '@lumra-app/clients/qschecks';
import { BemerkungFormularPage, bemerkungFormularImports, type Ziel } from '../bemerkung-formular.page';
import * as ui from './qschecks-prueflauf-bemerkung.actions.ui';
import {
  getPrueflaufBemerkung,
  getPrueflaufBemerkungFehler,
  getPrueflaufBemerkungLaden,
} from './qschecks-prueflauf-bemerkung.reducer';

@Component({
  selector: 'app-qschecks-prueflauf-bemerkung',
  templateUrl: '../bemerkung-formular.page.html',
  imports: bemerkungFormularImports,
})
export class QschecksPrueflaufBemerkungPage extends BemerkungFormularPage {
  protected readonly ladeAction = ui.PageDatenLadenAction;
  protected readonly gespeichert$ = this.store.select(getPrueflaufBemerkung);
  readonly laden = this.store.selectSignal(getPrueflaufBemerkungLaden);
  readonly ladefehler = this.store.selectSignal(getPrueflaufBemerkungFehler);
  /**
   * Null without a run; otherwise the title is that of the object checked, not of the run.
   */
  readonly gegenstand = computed(() => {
    const prueflauf = this.prueflauf();
    return prueflauf && { id: prueflauf.prueflauf_id, titel: prueflauf.pruefobjekt_titel };
  });

  /**
   * Relies on a run in the store, as ziel does: call it only while gegenstand is not null.
   */
  protected ladeBild(bildId: string): Observable<Blob> {
    return this.images.getPrueflaufBildWithHttpInfo(this.prueflauf()!.prueflauf_id, bildId, 1000, 1000);
  }

  protected ziel(): Ziel {
    // Taken out once, so that fragen keeps asking about this run even if another becomes current.
    // The request of setzen is passed on unchanged and has to name its run itself.
    const { prueflauf_id } = this.prueflauf()!;
    return {
      setzen: (request, betreff) => new op.PostPrueflaufBemerkungSetzenAction(request, betreff),
      fragen: () => this.prueflaeufe.getPrueflaufBemerkung(prueflauf_id),
    };
  }
}
