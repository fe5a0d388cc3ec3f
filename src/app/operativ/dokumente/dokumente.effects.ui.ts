/*
 * Requests the documents of an event on three occasions: when the page asks for them, when an
 * event is chosen, and when its documents are reported as changed. VeranstaltungAnlass supplies
 * the event id in each case, so the page's load action needs none.
 */
import { inject, Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { map } from 'rxjs';
import * as op from '@lumra-app/clients/veranstaltungen';
import { VeranstaltungAnlass } from '../app-state/veranstaltung-anlass.service';
import * as ui from './dokumente.actions.ui';

@Injectable()
export class DokumentePageUiEffects {
  private readonly anlass = inject(VeranstaltungAnlass);

  readonly datenLaden$ = createEffect(() =>
    this.anlass.aktion(ui.PAGE_DATEN_LADEN).pipe(map((id) => new op.GetVeranstaltungDokumenteAction(id))),
  );

  readonly aktuelleVeranstaltungSetzen$ = createEffect(() =>
    this.anlass.gewaehlt$.pipe(map((id) => new op.GetVeranstaltungDokumenteAction(id))),
  );

  readonly wsDokumente$ = createEffect(() =>
    this.anlass
      .geaendert(op.VeranstaltungenEntityTypes.DOKUMENT_ENTITY)
      .pipe(map((id) => new op.GetVeranstaltungDokumenteAction(id))),
  );
}
