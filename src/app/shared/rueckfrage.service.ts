import { inject, Injectable } from '@angular/core';
import { NavigationStart, Router } from '@angular/router';
import { AlertController } from '@ionic/angular/alert-controller';
import type { AlertOptions } from '@ionic/angular';
import { TranslateService } from '@ngx-translate/core';
import { filter, firstValueFrom } from 'rxjs';
import { boldParts } from 'vrek/bold-parts';

/** Asks the user before something is done that others notice. */
@Injectable({ providedIn: 'root' })
export class Rueckfrage {
  private readonly alerts = inject(AlertController);
  private readonly router = inject(Router);
  private readonly translate = inject(TranslateService);

  /** Yes or no; a tap beside the question means no. Every second part of it stands out in bold: titles and names. */
  bestaetigt(header: string, ...frage: string[]): Promise<boolean> {
    return this.fragen('confirm', header, frage);
  }

  /** The same before something is deleted or dropped: "Ja" looks dangerous. */
  loeschenBestaetigt(header: string, ...frage: string[]): Promise<boolean> {
    return this.fragen('destructive', header, frage);
  }

  /** Asks before deleting or dropping with one of the app's texts, where it stands as `…Titel` and `…Frage`. */
  bestaetigtText(key: string, name = ''): Promise<boolean> {
    return this.loeschenBestaetigt(this.translate.instant(`${key}Titel`), this.translate.instant(`${key}Frage`), name);
  }

  /** Drops what the user has entered and not saved, unless they want to keep it: then it gives false. */
  async verwerfen(eingabe: { istOffen: () => boolean; verwerfen: () => void }): Promise<boolean> {
    if (eingabe.istOffen()) {
      if (!(await this.bestaetigtText('formular.ungespeichert'))) {
        return false;
      }
      eingabe.verwerfen();
    }
    return true;
  }

  /** Any other question; gives its outcome. It goes when another screen comes: a new session may lead there. */
  async stellen<T>(
    options: Omit<AlertOptions, 'message'>,
    frage: readonly string[],
  ): Promise<{ role?: string; data?: T }> {
    const verlassen = firstValueFrom(this.router.events.pipe(filter((event) => event instanceof NavigationStart)), {
      defaultValue: null,
    });
    const alert = await this.alerts.create({ ...options, message: frage.join('') });
    alert.querySelector('.alert-message')?.replaceChildren(...boldParts(frage));
    await alert.present();
    void verlassen.then(() => alert.dismiss());
    // Not earlier: a form that closes meanwhile would leave the screen below hidden from screen readers.
    return alert.onDidDismiss<T>();
  }

  private async fragen(ja: 'confirm' | 'destructive', header: string, frage: string[]): Promise<boolean> {
    const buttons = [
      { text: 'Nein', role: 'cancel' },
      { text: 'Ja', role: ja },
    ];
    const { role } = await this.stellen({ header, buttons, cssClass: 'alertCustomCss' }, frage);
    return role === ja;
  }
}
