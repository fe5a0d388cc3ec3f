import { inject, Injectable } from '@angular/core';
import { Actions, ofType } from '@ngrx/effects';
import { delay, firstValueFrom, merge, NEVER, Subject, timer } from 'rxjs';
import { WS_WIEDER_VERBUNDEN } from 'app/websocket.actions';
import { Foto, FotoAblage } from './foto-ablage';

/** Tells whether the server has taken the command that attaches a photo. */
export type FotoSenden = (uploadId: string) => Promise<boolean>;

/**
 * Sends photos that have a command of their own, also when the user has left their page meanwhile. What fails waits here
 * until the hub is back or the user asks for it again.
 */
@Injectable({ providedIn: 'root' })
export class FotoVersand {
  private readonly ablage = inject(FotoAblage);
  private readonly anstoss = new Subject<void>();
  private readonly unterwegs = new Set<string>();

  constructor() {
    inject(Actions)
      // The pages load first, and may find that a photo has arrived although its answer was lost.
      .pipe(ofType(WS_WIEDER_VERBUNDEN), delay(5000))
      .subscribe(() => this.anstossen());
  }

  /** Those that wait for another attempt make it now. */
  anstossen(): void {
    this.anstoss.next();
  }

  async versenden({ bildId }: Foto, senden: FotoSenden): Promise<void> {
    if (this.unterwegs.has(bildId)) {
      return;
    }
    this.unterwegs.add(bildId);
    while (this.ablage.finde(bildId)) {
      const uploadId = await this.ablage.hochladen(bildId);
      if (uploadId && this.ablage.finde(bildId) && (await senden(uploadId))) {
        this.ablage.aendern(bildId, { angenommen: true });
        // The server's list may have been asked for before.
        await firstValueFrom(timer(10_000));
        break;
      }
      // A command that fails is told to the user each time.
      await firstValueFrom(merge(this.anstoss, uploadId ? NEVER : timer(60_000)));
    }
    this.unterwegs.delete(bildId);
  }
}
