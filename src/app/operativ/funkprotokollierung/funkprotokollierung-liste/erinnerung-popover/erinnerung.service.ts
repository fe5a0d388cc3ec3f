import { inject, Injectable } from '@angular/core';
import { PopoverController } from '@ionic/angular/popover-controller';
import { Store } from '@ngrx/store';
import * as op from '@lumra-app/clients/veranstaltungen';
import { type Erinnerung, ErinnerungPopoverComponent } from './erinnerung-popover.component';

@Injectable({ providedIn: 'root' })
export class ErinnerungService {
  private readonly popovers = inject(PopoverController);
  private readonly store = inject(Store);

  /** Lets the user choose a new reminder beside the tapped place, and sends it. Gives what was chosen, if anything. */
  async verlaengern(
    event: Event,
    fall: { fall_id: string },
    veranstaltung_id: string,
  ): Promise<Erinnerung | undefined> {
    const popover = await this.popovers.create({
      component: ErinnerungPopoverComponent,
      componentProps: { fall },
      event,
    });
    const geschlossen = popover.onDidDismiss<Erinnerung>();
    await popover.present();
    const { data } = await geschlossen;
    if (data) {
      const { fall_id, erinnerung_in_minuten } = data;
      this.store.dispatch(
        new op.PostFunkprotokollFallErinnerungSetzenAction({
          veranstaltung_id,
          fall_id,
          zeitpunkt_utc: new Date().toISOString(),
          erinnerung_zeitpunkt_utc: data.erinnerung_zeitpunkt_utc.toISOString(),
          erinnerung_in_minuten,
        }),
      );
    }
    return data;
  }
}
