/*
 * Turns the page's wish for its data into the query for the sent trouble tickets, whose outcome
 * the reducer of the page takes up.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { map } from 'rxjs';
import { GetTroubleTicketsGesendeteAction } from '@lumra-app/clients/kommunikation';
import * as ui from './tickets.actions.ui';

@Injectable()
export class TicketsPageUiEffects {
  readonly datenLaden$ = createEffect(() =>
    inject(Actions).pipe(
      ofType(ui.PAGE_DATEN_LADEN),
      map(() => new GetTroubleTicketsGesendeteAction()),
    ),
  );
}
