import { inject, Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { map } from 'rxjs';
import { VeranstaltungenEntityTypes } from 'client-constants';
import { GetVeranstaltungDienstplan2Action } from 'store-operations/veranstaltungen-dienstplan';
import { VeranstaltungAnlass } from '../app-state/veranstaltung-anlass.service';
import { PAGE_DATEN_LADEN } from './dienstplan.actions.ui';

@Injectable()
export class DienstplanPageUiEffects {
  private readonly anlass = inject(VeranstaltungAnlass);

  readonly datenLaden$ = createEffect(() =>
    this.anlass.aktion(PAGE_DATEN_LADEN).pipe(map((id) => new GetVeranstaltungDienstplan2Action(id))),
  );

  readonly aktuelleVeranstaltungSetzen$ = createEffect(() =>
    this.anlass.gewaehlt$.pipe(map((id) => new GetVeranstaltungDienstplan2Action(id))),
  );

  readonly wsRolleBenutzer$ = createEffect(() =>
    this.anlass
      .geaendert(VeranstaltungenEntityTypes.ROLLE_ENTITY)
      .pipe(map((id) => new GetVeranstaltungDienstplan2Action(id))),
  );
}
