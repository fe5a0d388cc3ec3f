import { inject, Injectable } from '@angular/core';
import { WindowRefService } from '@lumra-app/providers';
import { BefehleMenue } from '../befehle-menue.service';

export interface Kontaktweg {
  text: string;
  icon: string;
  /** "tel:" or "mailto:" with what follows; the phone opens the app for it. Without it the entry only informs. */
  href?: string;
}

/** Offers the ways to reach somebody. */
@Injectable({ providedIn: 'root' })
export class KontaktSheet {
  private readonly menue = inject(BefehleMenue);
  private readonly windowRef = inject(WindowRefService);

  present(name: string, wege: Kontaktweg[]): Promise<void> {
    return this.menue.oeffnen(
      wege.map(({ text, icon, href }) => ({
        text,
        icon,
        ausfuehren: () => {
          if (href) {
            this.windowRef.nativeWindow.location.href = href;
          }
        },
      })),
      name,
    );
  }
}
