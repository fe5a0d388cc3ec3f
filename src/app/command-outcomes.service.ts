import { inject, Injectable } from '@angular/core';
import { Actions, ofType } from '@ngrx/effects';
import { Action, Store } from '@ngrx/store';
import {
  delayWhen,
  filter,
  map,
  merge,
  Observable,
  of,
  startWith,
  switchMap,
  take,
  takeUntil,
  takeWhile,
  timer,
} from 'rxjs';
import { APP_RESET_ACTION } from '@lumra-app/appstart/actions';
import { NetworkService } from '@lumra-app/providers';
import { operationOf } from 'vrek/store';
import { proofOf, proves } from './command-proofs';
import { getBenutzer } from './operativ/app-state/app.state.reducer';
import { type Anlass, type Ausgang, ausgangOf, istAntwort } from './shared/formular/command.service';
import { WS_COMMAND_FAILED } from './websocket.actions';

/** So long after its end the server may still be about to show a command. The user hears of a failure within 5 s. */
const PATIENCE = 4500;

/** What became of a command is what the server shows, not what it answers: that gets lost, or comes too soon. */
@Injectable({ providedIn: 'root' })
export class CommandOutcomes {
  private readonly actions$ = inject(Actions);
  private readonly benutzer = inject(Store).selectSignal(getBenutzer);
  private readonly offline$ = inject(NetworkService)
    .isOnline()
    .pipe(filter((isOnline) => !isOnline));

  /**
   * Follows a command from before it leaves, or the screen's action for which a handler makes one: the server can show it
   * before it answers. With a question, only the answer to that counts. What was lost may still turn out to have arrived.
   * Ends without a word once the hub has told of a refusal, or when the handler finds nothing to send.
   */
  of(befehl: Action, question?: Action): Observable<Ausgang> {
    return this.actions$.pipe(
      startWith(befehl),
      filter(
        (command: Action & { optPayload?: Anlass | null }) =>
          operationOf(command)?.state === 'requested' && [command, command.optPayload?.action].includes(befehl),
      ),
      take(1),
      takeUntil(timer(0)),
      switchMap((command) => {
        const proof = proofOf(command, this.benutzer()?.benutzer_id);
        const answered$ = this.actions$.pipe(
          filter((answer) => istAntwort(answer, command)),
          take(1),
          map(ausgangOf),
        );
        if (!proof) {
          return answered$;
        }
        const isKnown = (ausgang: Ausgang) => ausgang === 'abgelehnt' || (ausgang === 'angenommen' && !question);
        const shown$ = this.actions$.pipe(
          filter((answer) => operationOf(answer)?.isCommand === false && (!question || istAntwort(answer, question))),
          filter((answer) => proves(answer, proof)),
          map(() => 'angenommen' as const),
        );
        return merge(
          answered$.pipe(delayWhen((ausgang) => (isKnown(ausgang) ? of(null) : merge(timer(PATIENCE), this.offline$)))),
          shown$,
        ).pipe(takeUntil(this.actions$.pipe(ofType(WS_COMMAND_FAILED, APP_RESET_ACTION))));
      }),
      takeWhile((ausgang) => ausgang !== 'angenommen', true),
    );
  }
}
