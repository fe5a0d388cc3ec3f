import { inject, Injectable } from '@angular/core';
import { CommandService } from './command.service';
import { Eintraege, type Eintrag, gleich } from './eintraege.service';
import { NeuerVersuch } from './neuer-versuch.service';

/**
 * Sends the entries that are made of one command: again and again until the server has them, without their form, also in
 * a later run of the app.
 */
@Injectable({ providedIn: 'root' })
export class Nachversand {
  private readonly commands = inject(CommandService);
  private readonly eintraege = inject(Eintraege);

  constructor() {
    inject(NeuerVersuch).anlass$.subscribe(() => this.nachsenden());
  }

  /** Tells whether the server has taken an entry that has just left its form. */
  async senden(eintrag: Eintrag): Promise<boolean> {
    return this.eintraege.beantworten(eintrag, await this.commands.ausgang(eintrag.befehl!));
  }

  private nachsenden(): void {
    for (const eintrag of this.eintraege.mitAnfang('')) {
      if (!eintrag.weg && istWartend(eintrag)) {
        void this.senden(this.eintraege.abschicken(eintrag));
      }
    }
  }
}

/** It leaves by itself as soon as it can. What was changed since the user sent it does not. */
export const istWartend = ({ befehl, versuch, wert, istAbgelehnt }: Eintrag) =>
  !!befehl && !istAbgelehnt && gleich(versuch, wert);
