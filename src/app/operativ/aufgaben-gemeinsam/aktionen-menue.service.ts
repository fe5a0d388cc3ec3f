import { inject, Injectable } from '@angular/core';
import { ActionSheetController } from '@ionic/angular';
import { closeOutline } from 'ionicons/icons';

export interface Aktion {
  text: string;
  icon: string;
  ausfuehren: () => Promise<void>;
}

/** What stands behind the three dots: commands that are needed now and then. */
@Injectable({ providedIn: 'root' })
export class AktionenMenue {
  private readonly sheets = inject(ActionSheetController);

  async oeffne(titel: string | null | undefined, aktionen: Aktion[]): Promise<void> {
    const sheet = await this.sheets.create({
      header: titel ?? undefined,
      buttons: [
        ...aktionen.map(({ text, icon, ausfuehren }) => ({ text, icon, data: ausfuehren })),
        { text: 'Abbrechen', icon: closeOutline, role: 'cancel' },
      ],
    });
    await sheet.present();
    // Only when the menu is gone: of two dialogs at once the kit may leave the page hidden from screen readers.
    const { data: ausfuehren } = await sheet.onDidDismiss<Aktion['ausfuehren']>();
    await ausfuehren?.();
  }
}
