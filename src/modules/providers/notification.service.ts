import { Injectable, inject } from '@angular/core';
import { AlertController } from '@ionic/angular/alert-controller';
import { ToastController } from '@ionic/angular/toast-controller';
import type { AlertOptions, ToastButton } from '@ionic/angular';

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

  /**
   * Shows an alert whose message has one part in bold. The kit reads markup only with a setting that would count for
   * every alert, toast and indicator; so the bold part is put into the finished alert as an element.
   */
  async showPrompt(
    options: Omit<AlertOptions, 'message'>,
    [vorher, fett, danach = '']: [vorher: string, fett: string, danach?: string],
  ): Promise<HTMLIonAlertElement> {
    const alert = await this.alerts.create({ ...options, message: vorher + fett + danach });
    const bold = document.createElement('b');
    bold.textContent = fett;
    alert.querySelector('.alert-message')?.replaceChildren(vorher, bold, danach);
    await alert.present();
    return alert;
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
