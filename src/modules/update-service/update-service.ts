import { Injectable, inject } from '@angular/core';
import { App } from '@capacitor/app';
import { Capacitor } from '@capacitor/core';
import { ModalController } from '@ionic/angular/modal-controller';
import { ToastController } from '@ionic/angular/toast-controller';
import { EnvironmentOptions } from '@lumra-app/env';
import { openInAppBrowser } from '@lumra-app/providers';
import { compareVersions } from 'compare-versions';
import { UpdateModalComponent } from './update.modal';

/** Says which app package is the newest one, and how it gets onto the phone. */
interface UpdateManifest {
  version: string;
  method?: string;
}

/** Tells the user of new releases of the installed app; in a browser there are none. */
@Injectable({ providedIn: 'root' })
export class UpdateService {
  private readonly env = inject(EnvironmentOptions);
  private readonly modals = inject(ModalController);
  private readonly toasts = inject(ToastController);
  private downloadIsOffered = false;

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
      } else if (manifest.method === 'download') {
        await this.offerDownload(`${folder}/${platform}.install.html?install`);
      }
    } catch (error) {
      if (silentMode) {
        throw error;
      }
      await this.showToast('Die Suche nach Updates hat nicht geklappt. Bitte prüfe die Verbindung.');
    }
  }

  noUpdate(): Promise<void> {
    return this.showToast('Kein Update verfügbar.');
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

  /** The offer stays on screen until it is taken; each return to the app would add another one. */
  private async offerDownload(installPage: string): Promise<void> {
    if (this.downloadIsOffered) {
      return;
    }
    this.downloadIsOffered = true;
    const toast = await this.toasts.create({
      message: 'Ein neues Update steht zum Download bereit.',
      position: 'bottom',
      buttons: [{ text: 'Download', role: 'confirm', handler: () => void openInAppBrowser(installPage) }],
    });
    void toast.onDidDismiss().then(() => (this.downloadIsOffered = false));
    await toast.present();
  }

  private async showToast(message: string): Promise<void> {
    const toast = await this.toasts.create({ message, position: 'bottom', duration: 3000 });
    await toast.present();
  }
}
