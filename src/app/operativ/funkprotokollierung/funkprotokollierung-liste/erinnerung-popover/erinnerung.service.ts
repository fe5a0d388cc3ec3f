import { inject, Injectable } from '@angular/core';
import { PopoverController } from '@ionic/angular/popover-controller';
import * as op from '@lumra-app/clients/veranstaltungen';
import { CommandService } from 'app/shared/formular/command.service';
import { type Erinnerung, ErinnerungPopoverComponent } from './erinnerung-popover.component';

/** What a case says of its reminder. */
type Gesetzt = Pick<op.FunkprotokollFall, 'erinnerung_in_minuten' | 'erinnerung_zeitpunkt_utc'>;

@Injectable({ providedIn: 'root' })
export class ErinnerungService {
  private readonly commands = inject(CommandService);
  private readonly popovers = inject(PopoverController);

  /** Lets the user choose a new reminder beside the tapped place, and sends it. Gives what the server has taken. */
  async verlaengern(
    event: Event,
    fall: { fall_id: string; titel: string },
    veranstaltung_id: string,
  ): Promise<Gesetzt | null> {
    const popover = await this.popovers.create({
      component: ErinnerungPopoverComponent,
      componentProps: { fall },
      event,
      cssClass: 'erinnerung',
      htmlAttributes: { role: 'dialog', 'aria-label': 'Erneut erinnern in' },
    });
    const geschlossen = popover.onDidDismiss<Erinnerung>();
    await popover.present();
    const { data } = await geschlossen;
    return data ? this.senden(data, veranstaltung_id, fall.titel) : null;
  }

  /** Counts from now on. */
  setzen(fall_id: string, veranstaltung_id: string, minuten: number, titel: string): Promise<Gesetzt | null> {
    const erinnerung_zeitpunkt_utc = new Date(Date.now() + minuten * 60_000);
    return this.senden({ fall_id, erinnerung_in_minuten: minuten, erinnerung_zeitpunkt_utc }, veranstaltung_id, titel);
  }

  private async senden(erinnerung: Erinnerung, veranstaltung_id: string, titel: string): Promise<Gesetzt | null> {
    const { fall_id, erinnerung_in_minuten } = erinnerung;
    const gesetzt = {
      erinnerung_zeitpunkt_utc: erinnerung.erinnerung_zeitpunkt_utc.toISOString(),
      erinnerung_in_minuten,
    };
    const request = { veranstaltung_id, fall_id, zeitpunkt_utc: new Date().toISOString(), ...gesetzt };
    const befehl = new op.PostFunkprotokollFallErinnerungSetzenAction(request, { titel });
    return (await this.commands.send(befehl)) ? gesetzt : null;
  }
}
