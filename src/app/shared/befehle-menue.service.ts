import { inject, Injectable } from '@angular/core';
import { ActionSheetController } from '@ionic/angular/action-sheet-controller';
import { close } from 'ionicons/icons';

export interface Befehl {
  text: string;
  icon?: string;
  ausfuehren: () => unknown;
}

/** A list from the bottom of the screen to choose from: a screen's rarer commands, the ways to reach somebody. */
@Injectable({ providedIn: 'root' })
export class BefehleMenue {
  private readonly actionSheets = inject(ActionSheetController);

  /**
   * The chosen command runs once the menu has gone. If it opened a prompt before and that closed first, the kit would
   * leave the whole app locked: no scrolling, nothing read out.
   */
  async oeffnen(befehle: Befehl[], header?: string, cssClass = 'ActionSheet'): Promise<void> {
    const menue = await this.actionSheets.create({
      header,
      cssClass,
      htmlAttributes: { 'aria-label': header ?? 'Weitere Befehle' },
      buttons: [
        ...befehle.map(({ text, icon }, data) => ({ text, icon, data })),
        { text: 'Abbrechen', icon: close, role: 'cancel' },
      ],
    });
    await menue.present();
    const { data } = await menue.onDidDismiss<number>();
    if (data !== undefined) {
      befehle[data].ausfuehren();
    }
  }
}
