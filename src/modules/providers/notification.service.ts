import { Injectable, inject } from '@angular/core';
import { AlertController } from '@ionic/angular/alert-controller';
import { ToastController } from '@ionic/angular/toast-controller';
import { boldParts } from 'vrek/bold-parts';
import { NoticeQueue } from './notice-queue';

/**
 * Tells the user something outside a screen's own layout. All texts are shown as text, never as markup. What has to be
 * acknowledged waits for its turn; a passing message does not wait for that and does not hide it.
 */
@Injectable({ providedIn: 'root' })
export class NotificationService {
  private readonly toasts = inject(ToastController);
  private readonly alerts = inject(AlertController);

  private readonly alertQueue = new NoticeQueue();
  private readonly toastQueue = new NoticeQueue();
  private readonly passingQueue = new NoticeQueue();

  showMessage(text: string | null = null, duration = 3000): Promise<void> {
    return this.showToast(text, 'messageToast', duration);
  }

  /** A message of which every second part stands out in bold. */
  showMessageParts(parts: readonly string[], duration = 3000): Promise<void> {
    return this.showToast(parts.join(''), 'messageToast', duration, null, parts);
  }

  showMessageWithOk(text: string | null = null): Promise<void> {
    return this.showToast(text, 'messageToast');
  }

  showInfo(text: string | null = null, duration = 3000): Promise<void> {
    return this.showToast(text, 'infoToast', duration);
  }

  /** The title names what the error is about, where that is known. */
  showError(text: string | null = null, titel: string | null = null): Promise<void> {
    return this.showToast(text, 'errorToast', undefined, titel);
  }

  showAlertInfo(titel: string | null = null, untertitel: string | null = null, message: string | null = null) {
    return this.showAlert(titel, untertitel, message, 'alert-info');
  }

  showAlertWarnung(titel: string | null = null, untertitel: string | null = null, message: string | null = null) {
    return this.showAlert(titel, untertitel, message, 'alert-warnung');
  }

  showAlertError(titel: string | null = null, untertitel: string | null = null, message: string | null = null) {
    return this.showAlert(titel, untertitel, message, 'alert-error');
  }

  /** What still waits for its turn is not for whoever signs in next. */
  discardWaiting(): void {
    [this.alertQueue, this.toastQueue, this.passingQueue].forEach((queue) => queue.clear());
  }

  /** Without a display time the toast stays until its button is tapped. */
  private async showToast(
    text: string | null,
    cssClass: string,
    duration?: number,
    titel: string | null = null,
    parts: readonly string[] = [],
  ): Promise<void> {
    if (!text) {
      console.warn('Es wurde kein Text für den Toast übergeben');
      return;
    }
    const queue = duration ? this.passingQueue : this.toastQueue;
    await queue.show({
      key: [cssClass, titel, text].join(),
      create: async (buttons) => {
        const toast = await this.toasts.create({
          header: titel ?? undefined,
          message: text,
          cssClass,
          duration,
          buttons: duration ? [] : buttons,
          position: duration && this.toastQueue.isOpen ? 'top' : 'bottom',
        });
        if (parts.length > 1) {
          showBoldParts(toast.shadowRoot!, parts);
        }
        return toast;
      },
    });
  }

  private async showAlert(
    titel: string | null,
    untertitel: string | null,
    message: string | null,
    cssClass: string,
  ): Promise<void> {
    if (!message) {
      console.warn('Es wurde kein Text für den Alert übergeben');
      return;
    }
    await this.alertQueue.show({
      key: [cssClass, titel, untertitel, message].join(),
      create: (buttons) =>
        this.alerts.create({
          header: titel ?? undefined,
          subHeader: untertitel ?? undefined,
          message,
          cssClass,
          buttons,
        }),
    });
  }
}

/** The kit draws a toast's text once more when the toast is up. */
function showBoldParts(toast: ShadowRoot, parts: readonly string[]): void {
  const show = () => toast.querySelector('.toast-message:not(:has(b))')?.replaceChildren(...boldParts(parts));
  show();
  new MutationObserver(show).observe(toast, { childList: true, subtree: true });
}
