import { inject, Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { map } from 'rxjs';
import { GetVeranstaltungDokumenteAction } from '@lumra-app/clients/veranstaltungen';
import { VeranstaltungenEntityTypes } from 'client-constants';
import { VeranstaltungAnlass } from '../app-state/veranstaltung-anlass.service';
import { PAGE_DATEN_LADEN } from './dokumente.actions.ui';

@Injectable()
export class DokumentePageUiEffects {
  private readonly anlass = inject(VeranstaltungAnlass);

  readonly datenLaden$ = createEffect(() =>
    this.anlass.aktion(PAGE_DATEN_LADEN).pipe(map((id) => new GetVeranstaltungDokumenteAction(id))),
  );

  readonly aktuelleVeranstaltungSetzen$ = createEffect(() =>
    this.anlass.gewaehlt$.pipe(map((id) => new GetVeranstaltungDokumenteAction(id))),
  );

  readonly wsDokumente$ = createEffect(() =>
    this.anlass
      .geaendert(VeranstaltungenEntityTypes.DOKUMENT_ENTITY)
      .pipe(map((id) => new GetVeranstaltungDokumenteAction(id))),
  );
}
