/*
 * Turns three occasions into the same request for the roster: the page's load action, the ids from
 * gewaehlt$ and a change of a ROLLE_ENTITY. VeranstaltungAnlass supplies the event id in each
 * case. The request has to carry it, because the reducer accepts only answers for the id that was
 * requested last.
 */
import { inject, Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { map } from 'rxjs';
import { VeranstaltungenEntityTypes } from '@lumra-app/clients/veranstaltungen';
import * as op from '@lumra-app/clients/veranstaltungen-dienstplan';
import { VeranstaltungAnlass } from '../app-state/veranstaltung-anlass.service';
import * as ui from './dienstplan.actions.ui';

@Injectable()
export class DienstplanPageUiEffects {
  private readonly anlass = inject(VeranstaltungAnlass);

  readonly datenLaden$ = createEffect(() =>
    this.anlass.aktion(ui.PAGE_DATEN_LADEN).pipe(map((id) => new op.GetVeranstaltungDienstplan2Action(id))),
  );

  readonly aktuelleVeranstaltungSetzen$ = createEffect(() =>
    this.anlass.gewaehlt$.pipe(map((id) => new op.GetVeranstaltungDienstplan2Action(id))),
  );

  readonly wsRolleBenutzer$ = createEffect(() =>
    this.anlass
      .geaendert(VeranstaltungenEntityTypes.ROLLE_ENTITY)
      .pipe(map((id) => new op.GetVeranstaltungDienstplan2Action(id))),
  );
}
