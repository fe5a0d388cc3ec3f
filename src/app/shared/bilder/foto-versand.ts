import { inject, Injectable } from '@angular/core';
import { Actions, ofType } from '@ngrx/effects';
import { Action, Store } from '@ngrx/store';
import { firstValueFrom, timer } from 'rxjs';
import { getMandant } from '@lumra-app/mandant/reducer';
import { WebsocketService } from '@lumra-app/websocket/websocket.service';
import { WS_COMMAND_FAILED } from 'app/websocket.actions';
import { CommandService } from '../formular/command.service';
import { Fenster } from '../formular/fenster.service';
import { NeuerVersuch } from '../formular/neuer-versuch.service';
import { Foto, FotoAblage } from './foto-ablage';

/**
 * Sends photos that have a command of their own, also when the user has left their page or started the app anew. What
 * fails is sent again when that is worth it.
 */
@Injectable({ providedIn: 'root' })
export class FotoVersand {
  private readonly ablage = inject(FotoAblage);
  private readonly commands = inject(CommandService);
  private readonly fenster = inject(Fenster);
  private readonly mandant = inject(Store).selectSignal(getMandant);
  private readonly verbundenSeit = inject(WebsocketService).verbundenSeit;
  private readonly unterwegs = new Set<string>();
  private readonly versuche = new Map<string, Promise<string | null>>();

  constructor() {
    // A refusal does not say what it is about.
    inject(Actions)
      .pipe(ofType(WS_COMMAND_FAILED))
      .subscribe(() =>
        this.unterwegs.forEach((bildId) => this.ablage.aendern(bildId, { angenommen: false, istAbgelehnt: true })),
      );
    inject(NeuerVersuch).anlass$.subscribe(() =>
      this.ablage.fotos().forEach((foto) => !foto.istSicher && !foto.istAbgelehnt && this.versenden(foto)),
    );
  }

  /** The id by which the server has taken a photo in this run of the app. Waits for the answer if it is being sent. */
  async angenommenAls(bildId: string): Promise<string | null> {
    return (await this.versuche.get(bildId)) ?? null;
  }

  versenden({ bildId, befehl, fenster = '', mandant }: Foto): void {
    if (!befehl || mandant !== this.mandant()?.mandant_id || this.unterwegs.has(bildId)) {
      return;
    }
    this.unterwegs.add(bildId);
    const beginnen = async () => {
      try {
        await this.versuchen(bildId);
      } finally {
        this.unterwegs.delete(bildId);
      }
    };
    if (fenster === this.fenster.id) {
      void beginnen();
    } else {
      this.fenster.wennGeschlossen(fenster, () => void beginnen()); // that window sends it itself
    }
  }

  private async versuchen(bildId: string): Promise<void> {
    const uploadId = await this.ablage.hochladen(bildId);
    const foto = this.ablage.finde(bildId);
    if (!uploadId || !foto?.befehl) {
      return;
    }
    const gesendetUm = Date.now();
    this.ablage.aendern(bildId, { istAbgelehnt: false });
    const befehl: Action = JSON.parse(JSON.stringify(foto.befehl).replaceAll(bildId, uploadId));
    const versuch = this.commands.send(befehl).then((angenommen) => (angenommen ? uploadId : null));
    this.versuche.set(bildId, versuch);
    if ((await versuch) && !this.ablage.finde(bildId)?.istAbgelehnt) {
      this.ablage.aendern(bildId, { angenommen: true });
      // It may be refused yet, and the server's list may have been asked for before.
      await firstValueFrom(timer(10_000));
      if (!this.ablage.finde(bildId)?.istAbgelehnt) {
        this.ablage.aendern(bildId, { istSicher: (this.verbundenSeit() ?? Infinity) < gesendetUm });
      }
    }
  }
}
