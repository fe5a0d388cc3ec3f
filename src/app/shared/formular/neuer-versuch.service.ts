import { inject, Injectable } from '@angular/core';
import { toObservable } from '@angular/core/rxjs-interop';
import { EMPTY, filter, interval, merge, share, skip, Subject, switchMap, timer } from 'rxjs';
import { NetworkService } from '@lumra-app/providers';
import { WebsocketService } from '@lumra-app/websocket/websocket.service';

/** Tells when what has not arrived is worth another attempt. */
@Injectable({ providedIn: 'root' })
export class NeuerVersuch {
  private readonly gewuenscht = new Subject<void>();
  private readonly verbunden$ = toObservable(inject(WebsocketService).verbundenSeit);
  private readonly online$ = inject(NetworkService).isOnline();

  readonly anlass$ = merge(
    this.gewuenscht,
    this.online$.pipe(
      skip(1),
      filter((istOnline) => istOnline),
    ),
    // The pages load first, and may find that something has arrived although its answer was lost.
    this.verbunden$.pipe(switchMap((seit) => (seit ? timer(5000) : EMPTY))),
    interval(60_000),
  ).pipe(share());

  /** The user does not want to wait, or something else has arrived just now. */
  jetzt(): void {
    this.gewuenscht.next();
  }
}
