/*
 * Listens to the app's actions and passes on to the entry service what the server shows, so that
 * entries which have arrived can leave the device. Updates from the websocket and successful loads
 * take the same path. Neither effect dispatches an action of its own.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Action } from '@ngrx/store';
import { take, tap } from 'rxjs';
import { START_APP_ACTION } from '@lumra-app/appstart/actions';
import { WS_READ_MODEL_UPDATED, WsReadModelUpdatedAction } from 'app/websocket.actions';
import { FotoAblage } from '../bilder/foto-ablage';
import { FotoVersand } from '../bilder/foto-versand';
import { Eintraege } from './eintraege.service';

/** Whatever the server shows of a new record proves that it has arrived, also after a lost answer. */
@Injectable()
export class EintraegeEffects {
  private readonly eintraege = inject(Eintraege);
  private readonly fotos = inject(FotoAblage);

  constructor() {
    inject(FotoVersand); // sends what waits from a former run
  }

  /**
   * Runs at the first start action only, with the ids of the photos that entries still name,
   * whatever their tenant or window.
   */
  readonly aufraeumen$ = createEffect(
    () =>
      inject(Actions).pipe(
        ofType(START_APP_ACTION),
        take(1),
        tap(() => this.fotos.aufraeumen(this.eintraege.fotos())),
      ),
    { dispatch: false },
  );

  readonly gesehen$ = createEffect(
    () =>
      inject(Actions).pipe(
        tap((action: Action & { payload?: unknown }) => {
          if (action.type === WS_READ_MODEL_UPDATED) {
            this.eintraege.gesehen((action as WsReadModelUpdatedAction).message.entity);
          } else if (/\] Get\w+ laden erfolgreich$/.test(action.type)) {
            // Matches by the wording of the type, such as '[Liste] GetListe laden erfolgreich'; a
            // load action worded otherwise proves nothing to the entries.
            this.eintraege.gesehen(action.payload);
          } else if (/\] Post\w+ laden$/.test(action.type)) {
            this.eintraege.befehlGegeben();
          }
        }),
      ),
    { dispatch: false },
  );
}
