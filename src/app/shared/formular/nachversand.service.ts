import { inject, Injectable } from '@angular/core';
import { Action } from '@ngrx/store';
import { FotoAblage } from '../bilder/foto-ablage';
import { fotosIn, mitUploadIds } from '../bilder/foto-ids';
import { CommandService } from './command.service';
import { Eintraege, type Eintrag } from './eintraege.service';
import { NeuerVersuch } from './neuer-versuch.service';

/**
 * Sends the entries that are made of one command, with the photos that it names: again and again until the server has
 * them, without their form, also in a later run of the app.
 */
@Injectable({ providedIn: 'root' })
export class Nachversand {
  private readonly commands = inject(CommandService);
  private readonly eintraege = inject(Eintraege);
  private readonly fotos = inject(FotoAblage);

  constructor() {
    inject(NeuerVersuch).anlass$.subscribe(() => this.nachsenden());
  }

  async senden(eintrag: Eintrag, befehl: Action): Promise<void> {
    const gesendeter = this.eintraege.abschicken({ ...eintrag, befehl });
    const fotos = fotosIn(befehl);
    const uploadIds = await Promise.all(fotos.map((bildId) => this.fotos.hochladen(bildId)));
    const ausgang = uploadIds.every((id) => id !== null)
      ? await this.commands.ausgang(mitUploadIds(befehl, fotos, uploadIds))
      : 'verloren';
    await this.eintraege.beantworten(gesendeter, ausgang);
  }

  private nachsenden(): void {
    for (const eintrag of this.eintraege.mitAnfang('')) {
      const { befehl, istAbgelehnt, versuch, weg } = eintrag;
      if (befehl && versuch !== undefined && !weg && !istAbgelehnt) {
        void this.senden(eintrag, befehl);
      }
    }
  }
}
