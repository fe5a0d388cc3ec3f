import { inject, Injectable } from '@angular/core';
import { Actions, ofType } from '@ngrx/effects';
import { filter, map, mergeMap, share, tap, timer } from 'rxjs';
import { POST_REGISTRIERE_PUSH_NOTIFICATION, POST_SCHREIBE_SCANNERLOG } from '@lumra-app/clients/benutzerverwaltung';
import { WebsocketService } from '@lumra-app/websocket/websocket.service';
import { WS_READ_MODEL_UPDATED } from 'app/websocket.actions';
import { operationOf } from 'vrek/store';

/** So long the hub takes to tell of a change, if it does. */
const GEDULD = 3000;

/** These change nothing that a screen shows. */
const vonDerApp: string[] = [POST_REGISTRIERE_PUSH_NOTIFICATION, POST_SCHREIBE_SCANNERLOG];

/** Tells when the server has taken a command of the user and the hub says nothing of what has changed. */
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
    filter((operation) => operation!.state === 'succeeded'),
    map((operation) => this.gesendetUm.get(operation!.request) ?? 0),
    mergeMap((gesendetUm) => timer(this.verbundenSeit() ? GEDULD : 0).pipe(filter(() => this.gemeldetUm < gesendetUm))),
    share(),
  );

  constructor() {
    this.actions$.pipe(ofType(WS_READ_MODEL_UPDATED)).subscribe(() => (this.gemeldetUm = Date.now()));
  }
}
