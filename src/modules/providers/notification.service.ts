import { Injectable, inject } from '@angular/core';
import { AlertController } from '@ionic/angular/alert-controller';
import { ToastController } from '@ionic/angular/toast-controller';
import type { ToastButton } from '@ionic/angular';

const OK_BUTTON: ToastButton = { text: 'OK', role: 'close' };

/** Tells the user something outside a screen's own layout. All texts are shown as text, never as markup. */
@Injectable({ providedIn: 'root' })
export class NotificationService {
  private readonly toasts = inject(ToastController);
  private readonly alerts = inject(AlertController);

  showMessage(text: string | null = null): Promise<void> {
    return this.showToast(text, 'messageToast', 3000);
  }

  showMessageWithOk(text: string | null = null): Promise<void> {
    return this.showToast(text, 'messageToast');
  }

  showInfo(text: string | null = null): Promise<void> {
    return this.showToast(text, 'infoToast', 3000);
  }

  showError(text: string | null = null): Promise<void> {
    return this.showToast(text, 'errorToast');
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

  /** Without a display time the toast stays until its button is tapped. */
  private async showToast(text: string | null, cssClass: string, duration?: number): Promise<void> {
    if (!text) {
      console.warn('Es wurde kein Text für den Toast übergeben');
      return;
    }
    const buttons = duration ? [] : [OK_BUTTON];
    const toast = await this.toasts.create({ message: text, cssClass, duration, buttons });
    await toast.present();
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
    const alert = await this.alerts.create({
      header: titel ?? undefined,
      subHeader: untertitel ?? undefined,
      message,
      cssClass,
      buttons: ['OK'],
    });
    await alert.present();
  }
}
