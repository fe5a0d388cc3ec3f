import { inject, Injectable } from '@angular/core';
import { ActionSheetController } from '@ionic/angular';
import { closeOutline } from 'ionicons/icons';

export interface Befehl {
  text: string;
  icon: string;
  ausfuehren: () => unknown;
}

/** A screen's rarer commands, behind its three dots. */
@Injectable({ providedIn: 'root' })
export class BefehleMenue {
  private readonly actionSheets = inject(ActionSheetController);

  /**
   * The chosen command runs once the menu has gone. If it opened a prompt before and that closed first, the kit would
   * leave the whole app locked: no scrolling, nothing read out.
   */
  async oeffnen(befehle: Befehl[], header?: string): Promise<void> {
    const menue = await this.actionSheets.create({
      header,
      buttons: [
        ...befehle.map(({ text, icon }, data) => ({ text, icon, data })),
        { text: 'Abbrechen', icon: closeOutline, role: 'cancel' },
      ],
    });
    await menue.present();
    const { data } = await menue.onDidDismiss<number>();
    if (data !== undefined) {
      befehle[data].ausfuehren();
    }
  }
}
