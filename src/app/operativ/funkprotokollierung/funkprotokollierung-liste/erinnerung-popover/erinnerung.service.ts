/*
 * Opens the reminder popover for a case, waits until it is closed and dispatches the new reminder
 * to the store. The popover only returns a choice; adding the event, the time of sending and the
 * string form of the date happens here.
 */
import { inject, Injectable } from '@angular/core';
import { PopoverController } from '@ionic/angular/popover-controller';
import { Store } from '@ngrx/store';
import * as op from '@lumra-app/clients/veranstaltungen';
import { type Erinnerung, ErinnerungPopoverComponent } from './erinnerung-popover.component';

@Injectable({ providedIn: 'root' })
export class ErinnerungService {
  private readonly popovers = inject(PopoverController);
  private readonly store = inject(Store);

  /** Lets the user choose a new reminder beside the tapped place, and sends it. */
  async verlaengern(event: Event, fall: { fall_id: string; titel: string }, veranstaltung_id: string): Promise<void> {
    // The cssClass has to match the selector ion-popover.erinnerung in the component's styles, or
    // width and placement fall back to Ionic's own.
    const popover = await this.popovers.create({
      component: ErinnerungPopoverComponent,
      componentProps: { fall },
      event,
      cssClass: 'erinnerung',
      htmlAttributes: { role: 'dialog', 'aria-label': 'Erneut erinnern in' },
    });
    // Asked for before present, so that no dismissal can slip through between showing and waiting.
    const geschlossen = popover.onDidDismiss<Erinnerung>();
    await popover.present();
    const { data } = await geschlossen;
    // Closing without a choice, as by a tap on the backdrop, brings no data, and nothing is sent.
    if (data) {
      const erinnerung_zeitpunkt_utc = data.erinnerung_zeitpunkt_utc.toISOString();
      // The string must come after the spread, as it replaces the Date of the same name in data.
      // zeitpunkt_utc is the moment of sending, while the reminder counts from the opening.
      const request = { ...data, veranstaltung_id, zeitpunkt_utc: new Date().toISOString(), erinnerung_zeitpunkt_utc };
      this.store.dispatch(new op.PostFunkprotokollFallErinnerungSetzenAction(request, { titel: fall.titel }));
    }
  }
}
