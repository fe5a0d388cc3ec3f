/*
 * Shows the report form as a modal, waits until it is closed and passes on the message it returns.
 */
import { inject, Injectable } from '@angular/core';
import { ModalController } from '@ionic/angular/modal-controller';
import { NotificationService } from '@lumra-app/providers';
import { IncidentPage } from './incident.page';

/** Opens the report form above the screen that the user is on. That screen's module imports `IncidentFormularModule`. */
@Injectable({ providedIn: 'root' })
export class NeuerIncident {
  private readonly modals = inject(ModalController);
  private readonly notifications = inject(NotificationService);

  /**
   * The promise resolves only after the form has been closed, and after showInfo if there is a
   * message.
   */
  async melden(): Promise<void> {
    const modal = await this.modals.create({
      component: IncidentPage,
      backdropDismiss: false,
      cssClass: 'formular',
      htmlAttributes: { 'aria-label': 'Incident melden' },
    });
    await modal.present();
    // A form closed without a result may deliver no data, hence the optional access below.
    const { data } = await modal.onDidDismiss<{ result: boolean; message: string }>();
    if (data?.result) {
      await this.notifications.showInfo(data.message);
    }
  }
}
