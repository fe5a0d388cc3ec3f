/*
 * Leads the user through one live update and turns its course into signals for the template.
 * startUpdate looks for a bundle, downloads it, covers the screen with the splash screen and
 * reloads the app, in that order. When there is no bundle the dialog closes; when a step fails it
 * stays open with failed set, and startUpdate can be called again.
 */
import { AsyncPipe } from '@angular/common';
import { Component, computed, inject, signal } from '@angular/core';
import { Capacitor } from '@capacitor/core';
import { SplashScreen } from '@capacitor/splash-screen';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonProgressBar } from '@ionic/angular/ion-progress-bar';
import { ModalController } from '@ionic/angular/modal-controller';
import { SettingsProvider } from '@lumra-app/settings';
import { TranslatePipe } from '@ngx-translate/core';
import { LiveUpdateService } from './live-update.service';

/** The dialog of the live update. A tap beside it does not close it, so each of its states offers a way out. */
@Component({
  selector: 'app-update-modal',
  imports: [AsyncPipe, IonButton, IonContent, IonProgressBar, TranslatePipe],
  templateUrl: './update.modal.html',
  styleUrl: './update.modal.scss',
})
export class UpdateModalComponent {
  private readonly liveUpdate = inject(LiveUpdateService);
  private readonly modals = inject(ModalController);
  private readonly settings = inject(SettingsProvider);

  readonly themeDefault$ = this.settings.getThemeDefault();
  readonly updateBackground$ = this.settings.getUpdateBackground();
  readonly logoSVG$ = this.settings.getLogoSVGUnsafe();
  readonly settings$ = this.settings.getActiveTheme();

  /**
   * Share of the download that has arrived, from 0 to 1.
   */
  readonly progress = signal(0);
  readonly download = signal(false);
  readonly unzip = signal(false);
  /**
   * True from the search for a bundle until startUpdate ends, as download is set before the
   * search.
   */
  readonly inProgress = computed(() => this.download() || this.unzip());
  readonly updateFinished = signal(false);
  readonly failed = signal(false);

  async startUpdate(): Promise<void> {
    if (!Capacitor.isNativePlatform()) {
      console.log('Live update: only in the installed app');
      return;
    }
    // Clears what an earlier failed attempt has left, so that a retry begins at zero.
    this.failed.set(false);
    this.progress.set(0);
    this.download.set(true);
    try {
      const bundle = await this.liveUpdate.available();
      if (!bundle) {
        this.closeModal();
        return;
      }
      // At 0.4 download stays true; at exactly 1 it turns false and unzip turns true. A bundle
      // that is already on the device reports no progress, so the share then stays at 0.
      await this.liveUpdate.download(bundle, (progress) => {
        this.progress.set(progress);
        this.download.set(progress < 1);
        this.unzip.set(progress === 1);
      });
      this.updateFinished.set(true);
      // Without autoHide: false the splash screen could vanish before the reload has taken over.
      await SplashScreen.show({ autoHide: false });
      await this.liveUpdate.reload();
    } catch (error) {
      console.debug('Live update failed', error);
      // Showing the splash screen or reloading can fail after this was set to true.
      this.updateFinished.set(false);
      this.failed.set(true);
      // Nothing else takes the splash screen away, and it would cover the dialog with its way out.
      await SplashScreen.hide();
    } finally {
      // Runs on the early return without a bundle as well, so inProgress ends false on each path.
      this.download.set(false);
      this.unzip.set(false);
    }
  }

  closeModal(): void {
    // The dismissal also ends the wait in UpdateService.runUpdate, which then allows the dialog to
    // be opened again.
    void this.modals.dismiss();
  }
}
