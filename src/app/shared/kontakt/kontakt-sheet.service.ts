import { inject, Injectable } from '@angular/core';
import { ActionSheetController } from '@ionic/angular';
import { close } from 'ionicons/icons';
import { WindowRefService } from '@lumra-app/providers';

export interface Kontaktweg {
  text: string;
  icon: string;
  /** "tel:" or "mailto:" with what follows; the phone opens the app for it. Without it the entry only informs. */
  href?: string;
}

/** Offers the ways to reach somebody. */
@Injectable({ providedIn: 'root' })
export class KontaktSheet {
  private readonly sheets = inject(ActionSheetController);
  private readonly windowRef = inject(WindowRefService);

  async present(header: string, wege: Kontaktweg[]): Promise<void> {
    const sheet = await this.sheets.create({
      header,
      cssClass: 'ActionSheet',
      buttons: [
        ...wege.map(({ text, icon, href }) => ({
          text,
          icon,
          handler: () => {
            if (href) {
              this.windowRef.nativeWindow.location.href = href;
            }
          },
        })),
        { text: 'Abbrechen', icon: close, role: 'cancel' },
      ],
    });
    await sheet.present();
  }
}
