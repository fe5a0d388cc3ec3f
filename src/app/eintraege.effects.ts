/*
 * Watches the whole action stream for records that the server shows and reports them to Eintraege,
 * which thereby learns what has arrived. At the start of the app it also tidies the stored photos
 * and removes entries of an older kind. None of the effects dispatches anything: they act on
 * services, local storage and notifications only.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Action } from '@ngrx/store';
import { TranslateService } from '@ngx-translate/core';
import { filter, map, merge, take, tap } from 'rxjs';
import { START_APP_ACTION } from '@lumra-app/appstart/actions';
import { NotificationService } from '@lumra-app/providers';
import { operationOf } from 'vrek/store';
import { AufgabeMeldungen } from './operativ/aufgaben-gemeinsam/aufgabe-meldungen.service';
import { IncidentFotos } from './operativ/incident-management/incident-detail/incident-fotos.service';
import { FotoAblage } from './shared/bilder/foto-ablage';
import { Eintraege } from './shared/formular/eintraege.service';
import { NeuerVersuch } from './shared/formular/neuer-versuch.service';
import { WS_READ_MODEL_UPDATED, WsReadModelUpdatedAction } from './websocket.actions';

/** Whatever the server shows of a new record proves that it has arrived, also after a lost answer. */
@Injectable()
export class EintraegeEffects {
  private readonly eintraege = inject(Eintraege);
  private readonly fotos = inject(FotoAblage);
  private readonly notifications = inject(NotificationService);
  private readonly translate = inject(TranslateService);

  constructor() {
    // What waits from a former run is sent.
    inject(AufgabeMeldungen);
    // Injecting is enough to have both services created, so the references are not kept.
    inject(IncidentFotos);
  }

  /**
   * The list of photos is fetched anew at each run, so that it matches the entries of that moment
   * and not those at the start.
   */
  readonly aufraeumen$ = createEffect(
    () =>
      merge(inject(Actions).pipe(ofType(START_APP_ACTION), take(1)), inject(NeuerVersuch).anlass$).pipe(
        tap(() => this.fotos.aufraeumen(this.eintraege.fotos())),
      ),
    { dispatch: false },
  );

  /** The version before kept entries in another way. */
  readonly nachUpdate$ = createEffect(
    () =>
      inject(Actions).pipe(
        ofType(START_APP_ACTION),
        take(1),
        map(() => Object.keys(localStorage).filter((key) => key.startsWith('Eintrag::'))),
        filter((alte) => alte.length > 0),
        tap((alte) => {
          // The keys were collected beforehand, so removing them skips none. The next start finds
          // none left, and the filter above keeps the notice from coming again.
          alte.forEach((key) => localStorage.removeItem(key));
          void this.notifications.showError(this.translate.instant('formular.nachUpdate'));
        }),
      ),
    { dispatch: false },
  );

  /**
   * Without dispatch: false, each action would be sent into the store again by its own effect,
   * without end.
   */
  readonly gesehen$ = createEffect(
    () =>
      inject(Actions).pipe(
        tap((action: Action & { payload?: unknown }) => {
          // What the hub pushes carries its record in message.entity and not in payload, so it is
          // handled before the queries.
          if (action.type === WS_READ_MODEL_UPDATED) {
            this.eintraege.gesehen((action as WsReadModelUpdatedAction).message.entity);
            return;
          }
          const operation = operationOf(action);
          // Only a query that has succeeded shows a record. The answer to a command is left out,
          // as it does not come from what the server shows.
          if (operation?.state === 'succeeded' && !operation.isCommand) {
            this.eintraege.gesehen(action.payload);
          }
        }),
      ),
    { dispatch: false },
  );
}
