/*
 * Reloads the roster when a contact changes or a WS_MEIN_DIENSTPLAN action arrives. Both dispatch
 * the page's own load action instead of the request itself, so the event id is filled in at one
 * place, in the page's UI effects.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { map } from 'rxjs';
import { ofReadModel } from 'app/shared/read-model';
import { WS_MEIN_DIENSTPLAN } from 'app/websocket.actions';
import { KontaktverwaltungEntityTypes } from 'client-constants';
import * as ui from './dienstplan.actions.ui';

@Injectable()
export class DienstplanPageWsEffects {
  private readonly actions$ = inject(Actions);

  readonly wsKontakteUpdate$ = createEffect(() =>
    this.actions$.pipe(
      ofReadModel(KontaktverwaltungEntityTypes.KONTAKT_ENTITY),
      map(() => new ui.PageLoadDataAction()),
    ),
  );

  readonly wsMeinDienstplanUpdate$ = createEffect(() =>
    this.actions$.pipe(
      ofType(WS_MEIN_DIENSTPLAN),
      map(() => new ui.PageLoadDataAction()),
    ),
  );
}
