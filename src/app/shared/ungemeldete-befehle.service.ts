import { inject, Injectable } from '@angular/core';
import { Actions, ofType } from '@ngrx/effects';
import { filter, map, mergeMap, share, tap, timer } from 'rxjs';
import { POST_REGISTRIERE_PUSH_NOTIFICATION, POST_SCHREIBE_SCANNERLOG } from '@lumra-app/clients/benutzerverwaltung';
import { WebsocketService } from '@lumra-app/websocket/websocket.service';
import { WS_READ_MODEL_UPDATED } from 'app/websocket.actions';
import { operationOf } from 'vrek/store';
import { ZEIGEFRIST } from './zeigefrist';

/** These change nothing that a screen shows. */
const vonDerApp: string[] = [POST_REGISTRIERE_PUSH_NOTIFICATION, POST_SCHREIBE_SCANNERLOG];

/**
 * Screens load when the hub reports a change. This tells of each command of the user whose end no report follows: it came
 * before the answer, or there is none. One that failed may have arrived; without the hub its next connection loads anyway.
 */
@Injectable({ providedIn: 'root' })
export class UngemeldeteBefehle {
  private readonly actions$ = inject(Actions);
  private readonly verbundenSeit = inject(WebsocketService).verbundenSeit;
  private readonly gesendetUm = new Map<string, number>();
  private gemeldetUm = 0;

  readonly ungemeldet$ = this.actions$.pipe(
    map(operationOf),
    filter((operation) => !!operation?.isCommand && !vonDerApp.includes(operation.request)),
    tap((operation) => operation!.state === 'requested' && this.gesendetUm.set(operation!.request, Date.now())),
    filter(
      (operation) => operation!.state === 'succeeded' || (operation!.state === 'failed' && !!this.verbundenSeit()),
    ),
    map((operation) => this.gesendetUm.get(operation!.request) ?? 0),
    mergeMap((gesendetUm) => {
      const istGemeldet = () => this.gemeldetUm >= gesendetUm;
      // In a task of its own: whoever waits for the command hears of its end first.
      return istGemeldet() ? timer(0) : timer(ZEIGEFRIST).pipe(filter(() => !istGemeldet()));
    }),
    share(),
  );

  constructor() {
    this.actions$.pipe(ofType(WS_READ_MODEL_UPDATED)).subscribe(() => (this.gemeldetUm = Date.now()));
  }
}
