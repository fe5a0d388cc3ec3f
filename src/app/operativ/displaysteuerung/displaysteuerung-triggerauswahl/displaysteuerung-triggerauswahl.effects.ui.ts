/*
 * Turns the page's actions into requests to the display client and limits how long a trigger
 * counts as refusable. A page reset leads to loading the area, a fired trigger becomes a post, and
 * the answer to that post, good or bad, is followed after a pause by a final action. The page's
 * reducer handles the same actions and records what became of the triggers.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { delay, map, tap } from 'rxjs';
import * as op from '@lumra-app/clients/displaysteuerung';
import { ConnectionStatus, NetworkService, NotificationService } from '@lumra-app/providers';
import { BEDENKZEIT } from 'app/shared/formular/eintraege.service';
import * as ui from './displaysteuerung-triggerauswahl.actions.ui';
import type { Ausloesung } from './displaysteuerung-triggerauswahl.reducer';

@Injectable()
export class DisplaysteuerungTriggerauswahlEffectsUi {
  private readonly actions$ = inject(Actions);
  private readonly network = inject(NetworkService);
  private readonly notifications = inject(NotificationService);

  readonly pageStateReset$ = createEffect(() =>
    this.actions$.pipe(
      ofType<ui.PageStateResetAction>(ui.PAGE_STATE_RESET),
      map(({ payload }) => new op.GetBereichDetailAction(payload)),
    ),
  );

  /**
   * The network state is noted at sending, because the reducer needs it if a failure arrives
   * without a status: online then gives "ungewiss", offline clears the entry.
   */
  readonly triggerAusloesen$ = createEffect(() =>
    this.actions$.pipe(
      ofType<ui.TriggerAusloesenAction>(ui.TRIGGER_AUSLOESEN),
      // The notice about the attempt before would stand beside "sent".
      tap(({ payload: { titel } }) => this.notifications.withdrawError(titel ?? '')),
      map(
        ({ payload: { trigger_id, bereich_id, titel } }) =>
          new op.PostBereichTriggerAusloesenAction(
            { trigger_id, bereich_id, zeitpunkt_utc: new Date().toISOString() },
            {
              titel: titel ?? '',
              gesagtIn: trigger_id,
              warOnline: this.network.getCurrentNetworkStatus() === ConnectionStatus.Online,
            } satisfies Ausloesung,
          ),
      ),
    ),
  );

  /**
   * Each answer is delayed on its own, so a second trigger does not extend or cut short the time
   * of the first. The request object itself is handed on, since the reducer removes it from
   * widerrufliche by identity; a copy would stay there.
   */
  readonly triggerEndgueltig$ = createEffect(() =>
    this.actions$.pipe(
      ofType<op.PostBereichTriggerAusloesenErfolgreichAction | op.PostBereichTriggerAusloesenFehlerAction>(
        op.POST_BEREICH_TRIGGER_AUSLOESEN_ERFOLGREICH,
        op.POST_BEREICH_TRIGGER_AUSLOESEN_FEHLER,
      ),
      delay(BEDENKZEIT),
      map(({ bereichTriggerRequest }) => new ui.TriggerEndgueltigAction(bereichTriggerRequest)),
    ),
  );
}
