/*
 * Requests the radio log again when VeranstaltungAnlass reports a change to its entity. No reset
 * goes with it, so the request leaves search text and chosen case alone.
 */
import { inject, Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { map } from 'rxjs';
import * as op from '@lumra-app/clients/veranstaltungen';
import { VeranstaltungAnlass } from '../../app-state/veranstaltung-anlass.service';

@Injectable()
export class FunkprotokollierungListePageWsEffects {
  private readonly anlass = inject(VeranstaltungAnlass);

  readonly wsUpdateListen$ = createEffect(() =>
    this.anlass
      .geaendert(op.VeranstaltungenEntityTypes.FUNKPROTOKOLL_ENTITY)
      .pipe(map((id) => new op.GetFunkprotokollAction(id))),
  );
}
