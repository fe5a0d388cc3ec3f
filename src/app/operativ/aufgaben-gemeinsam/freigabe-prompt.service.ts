import { inject, Injectable } from '@angular/core';
import { NotificationService } from '@lumra-app/providers';

/** Asks why a task, a checklist or a function area is released. */
@Injectable({ providedIn: 'root' })
export class FreigabePrompt {
  private readonly notifications = inject(NotificationService);

  /** Gives the reason as typed, the empty text too, or null if nothing is to be released. */
  async frageGrund(header: string, frage: string, titel: string): Promise<string | null> {
    const alert = await this.notifications.showPrompt(
      {
        header,
        inputs: [{ name: 'freigabegrund', type: 'text', placeholder: 'Freigabe Grund...', id: 'alertInput' }],
        buttons: [
          { text: 'Abbrechen', role: 'cancel' },
          { text: 'Freigeben', role: 'confirm' },
        ],
        cssClass: 'alertCustomCss',
      },
      [frage, titel],
    );
    const { role, data } = await alert.onWillDismiss<{ values: { freigabegrund: string } }>();
    return role === 'confirm' && data ? data.values.freigabegrund : null;
  }
}
