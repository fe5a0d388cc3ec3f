import { inject, Injectable } from '@angular/core';
import { NavigationStart, Router } from '@angular/router';
import { App } from '@capacitor/app';
import { NavController } from '@ionic/angular/nav-controller';
import { Platform } from '@ionic/angular/platform';
import { openDialogs } from '@lumra-app/providers';

/** A notice belongs to no screen: it stays until it has been read. */
const notices = '.alert-error, .alert-warnung, .alert-info';
/** A form above the screen: a tap beside it must not drop what is entered, the way back may, as on a screen. */
const forms = '.formular';

/** Android's back button closes what lies above the screen, else it leaves the screen, and from the first one the app. */
@Injectable({ providedIn: 'root' })
export class BackButtonService {
  private readonly platform = inject(Platform);
  private readonly navController = inject(NavController);
  private readonly router = inject(Router);

  /** The kit asks here before it leaves a screen; it has closed a menu or a plain dialog by itself. */
  listen(): void {
    // Not awaited: the kit ignores the button meanwhile, and the screen may first ask a question that it answers.
    this.platform.backButton.subscribeWithPriority(1, () => void this.goBack());
    // A browser's own button leaves the screen at once: what was asked there must not be answered on another one.
    this.router.events.subscribe((event) => {
      if (event instanceof NavigationStart && event.navigationTrigger === 'popstate') {
        const left = openDialogs().filter((dialog) => dialog.backdropDismiss && !dialog.matches(notices));
        left.forEach((dialog) => void dialog.dismiss(undefined, 'backdrop'));
        // A document or a picture is a screen to its user: the way back leads to what it covers.
        if (left.some((dialog) => dialog.matches('ion-modal'))) {
          this.router.currentNavigation()?.abort();
        }
      }
    });
  }

  private async goBack(): Promise<void> {
    // What must not be closed keeps the screen below it. One that lies under a toast the kit has overlooked.
    const dialog = openDialogs().at(-1);
    if (dialog?.backdropDismiss || dialog?.matches(forms)) {
      void dialog.dismiss(undefined, 'backdrop');
    } else if (!dialog && !this.router.currentNavigation() && !(await this.navController.pop())) {
      await App.minimizeApp();
    }
  }
}
