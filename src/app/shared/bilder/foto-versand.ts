import { effect, inject, Injectable } from '@angular/core';
import { Actions, ofType } from '@ngrx/effects';
import { Action, Store } from '@ngrx/store';
import { firstValueFrom, merge, Subject, timer } from 'rxjs';
import { getMandant } from '@lumra-app/mandant/reducer';
import { WebsocketService } from '@lumra-app/websocket/websocket.service';
import { WS_COMMAND_FAILED } from 'app/websocket.actions';
import { CommandService } from '../formular/command.service';
import { Foto, FotoAblage } from './foto-ablage';

/** Tells whether the server has taken the command that attaches a photo. */
export type FotoSenden = (uploadId: string) => Promise<boolean>;

/**
 * Sends photos that have a command of their own, also when the user has left their page or started the app anew. What
 * fails waits here for another attempt.
 */
@Injectable({ providedIn: 'root' })
export class FotoVersand {
  private readonly ablage = inject(FotoAblage);
  private readonly commands = inject(CommandService);
  private readonly mandant = inject(Store).selectSignal(getMandant);
  private readonly verbundenSeit = inject(WebsocketService).verbundenSeit;
  private readonly anstoss = new Subject<void>();
  private readonly unterwegs = new Set<string>();
  private readonly versuche = new Map<string, Promise<string | null>>();
  private abgelehntUm = 0;

  constructor() {
    inject(Actions)
      .pipe(ofType(WS_COMMAND_FAILED))
      .subscribe(() => (this.abgelehntUm = Date.now()));
    effect((beiTrennung) => {
      if (this.verbundenSeit()) {
        // The pages load first, and may find that a photo has arrived although its answer was lost.
        const warten = setTimeout(() => this.anstossen(), 5000);
        beiTrennung(() => clearTimeout(warten));
      }
    });
  }

  /** All that wait make another attempt now. */
  anstossen(): void {
    this.anstoss.next();
    for (const foto of this.ablage.fotos().filter(({ befehl, angenommen }) => befehl && !angenommen)) {
      void this.versenden(foto, (uploadId) => this.commands.send(mitUploadId(foto, uploadId)));
    }
  }

  /** The id by which the server has taken a photo in this run of the app. Waits for the answer if it is being sent. */
  async angenommenAls(bildId: string): Promise<string | null> {
    return (await this.versuche.get(bildId)) ?? null;
  }

  async versenden({ bildId, mandant }: Foto, senden: FotoSenden): Promise<void> {
    if (this.unterwegs.has(bildId)) {
      return;
    }
    this.unterwegs.add(bildId);
    while (this.ablage.finde(bildId)) {
      const uploadId = mandant === this.mandant()?.mandant_id ? await this.ablage.hochladen(bildId) : null;
      if (uploadId && this.ablage.finde(bildId)) {
        const gesendetUm = Date.now();
        const versuch = senden(uploadId).then((angenommen) => (angenommen ? uploadId : null));
        this.versuche.set(bildId, versuch);
        if (await versuch) {
          this.ablage.aendern(bildId, { angenommen: true });
          // The server's list may have been asked for before.
          await firstValueFrom(timer(10_000));
          // A refusal does not say what it is about.
          const ungestoertSeit = Math.max(this.verbundenSeit() ?? Infinity, this.abgelehntUm);
          this.ablage.aendern(bildId, { angekommen: ungestoertSeit < gesendetUm });
          break;
        }
      }
      await firstValueFrom(merge(this.anstoss, timer(60_000)));
    }
    this.unterwegs.delete(bildId);
  }
}

const mitUploadId = ({ bildId, befehl }: Foto, uploadId: string): Action =>
  JSON.parse(JSON.stringify(befehl).replaceAll(bildId, uploadId));
