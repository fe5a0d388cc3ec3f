import { inject, Injectable } from '@angular/core';
import { Rueckfrage } from 'app/shared/rueckfrage.service';

/** Asks why a task, a checklist or a function area is released. */
@Injectable({ providedIn: 'root' })
export class FreigabePrompt {
  private readonly rueckfrage = inject(Rueckfrage);

  /** Gives the reason as typed, the empty text too, or null if nothing is to be released. */
  async frageGrund(header: string, frage: string, titel: string): Promise<string | null> {
    const { role, data } = await this.rueckfrage.stellen<{ values: { freigabegrund: string } }>(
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
    return role === 'confirm' && data ? data.values.freigabegrund : null;
  }
}
