import { Injectable, inject } from '@angular/core';
import { App } from '@capacitor/app';
import { Capacitor } from '@capacitor/core';
import { ModalController } from '@ionic/angular/modal-controller';
import { EnvironmentOptions } from '@lumra-app/env';
import { NotificationService, openInAppBrowser } from '@lumra-app/providers';
import { compareVersions } from 'compare-versions';
import { UpdateModalComponent } from './update.modal';

/** Says which app package is the newest one, and how it gets onto the phone. */
interface UpdateManifest {
  version: string;
  method?: string;
}

/** The version that the user has gone to download: from then on it is offered only to whoever looks for it. */
const DOWNLOADED_KEY = 'LUMRAApp::downloaded';

/** Tells the user of new releases of the installed app; in a browser there are none. */
@Injectable({ providedIn: 'root' })
export class UpdateService {
  private readonly env = inject(EnvironmentOptions);
  private readonly modals = inject(ModalController);
  private readonly notifications = inject(NotificationService);

  updateModalIsOpen = false;

  /** A silent check says nothing when there is no update, and leaves a failure to its caller. */
  async checkUpdate(silentMode = false): Promise<void> {
    if (!Capacitor.isNativePlatform()) {
      return;
    }
    try {
      const { id, version } = await App.getInfo();
      const folder = `${this.env.appConfig.downloadsBaseUrl}/${id}`;
      const platform = Capacitor.getPlatform();
      const answer = await fetch(`${folder}/${platform}.json`, { cache: 'no-cache' });
      const manifest = (await answer.json()) as UpdateManifest | null;
      if (!manifest || compareVersions(manifest.version, version) <= 0) {
        if (!silentMode) {
          await this.noUpdate();
        }
      } else if (
        manifest.method === 'download' &&
        !(silentMode && localStorage.getItem(DOWNLOADED_KEY) === manifest.version)
      ) {
        await this.notifications.showOffer('Ein neues Update steht zum Download bereit.', {
          text: 'Download',
          role: 'confirm',
          handler: () => {
            localStorage.setItem(DOWNLOADED_KEY, manifest.version);
            void openInAppBrowser(`${folder}/${platform}.install.html?install`);
          },
        });
      }
    } catch (error) {
      if (silentMode) {
        throw error;
      }
      await this.notifications.showMessage('Die Suche nach Updates hat nicht geklappt. Bitte prüfe die Verbindung.');
    }
  }

  noUpdate(): Promise<void> {
    return this.notifications.showMessage('Kein Update verfügbar.');
  }

  /** Opens the dialog of the live update and waits until it is closed. */
  async runUpdate(): Promise<void> {
    if (this.updateModalIsOpen) {
      return;
    }
    this.updateModalIsOpen = true;
    try {
      const modal = await this.modals.create({ component: UpdateModalComponent, backdropDismiss: false });
      await modal.present();
      await modal.onDidDismiss();
    } finally {
      this.updateModalIsOpen = false;
    }
  }
}
