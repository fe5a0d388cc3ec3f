import { Injectable, inject } from '@angular/core';
import { AlertController } from '@ionic/angular/alert-controller';
import { ToastController } from '@ionic/angular/toast-controller';
import { boldParts } from 'vrek/bold-parts';
import { NoticeQueue, OkButton } from './notice-queue';

interface Toast {
  text: string;
  cssClass: string;
  duration?: number;
  titel?: string | null;
  parts?: readonly string[];
}

const alertKinds = ['alert-error', 'alert-warnung', 'alert-info'] as const;

interface Alert {
  cssClass: (typeof alertKinds)[number];
  titel: string | null;
  untertitel: string | null;
  message: string;
}

/**
 * Tells the user something outside a screen's own layout. All texts are shown as text, never as markup. What has to be
 * acknowledged waits for its turn; a passing message does not wait for that and does not hide it.
 */
@Injectable({ providedIn: 'root' })
export class NotificationService {
  private readonly toasts = inject(ToastController);
  private readonly alerts = inject(AlertController);

  private readonly alertQueue = new NoticeQueue<Alert>(
    (alerts, buttons) => this.createAlert(alerts, buttons),
    Infinity,
  );
  private readonly toastQueue = new NoticeQueue<Toast>(([toast], buttons) => this.createToast(toast, buttons));
  private readonly passingQueue = new NoticeQueue<Toast>(([toast]) => this.createToast(toast, []));

  showMessage(text: string | null = null, duration = 3000): Promise<void> {
    return this.showToast(text, { cssClass: 'messageToast', duration });
  }

  /** A message of which every second part stands out in bold. */
  showMessageParts(parts: readonly string[], duration = 3000): Promise<void> {
    return this.showToast(parts.join(''), { cssClass: 'messageToast', duration, parts });
  }

  showMessageWithOk(text: string | null = null): Promise<void> {
    return this.showToast(text, { cssClass: 'messageToast' });
  }

  showInfo(text: string | null = null, duration = 3000): Promise<void> {
    return this.showToast(text, { cssClass: 'infoToast', duration });
  }

  /** The title names what the error is about, where that is known. */
  showError(text: string | null = null, titel: string | null = null): Promise<void> {
    return this.showToast(text, { cssClass: 'errorToast', titel });
  }

  /** What was told to have failed has arrived after all. */
  withdrawError(titel: string): void {
    this.toastQueue.withdraw((toast) => toast.cssClass === 'errorToast' && toast.titel === titel);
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

  /** What is on screen or still waits for its turn is not for whoever signs in next. */
  discard(): void {
    [this.alertQueue, this.toastQueue, this.passingQueue].forEach((queue) => queue.withdraw(() => true));
  }

  /** Without a display time the toast stays until its button is tapped. */
  private async showToast(text: string | null, toast: Omit<Toast, 'text'>): Promise<void> {
    if (!text) {
      console.warn('Es wurde kein Text für den Toast übergeben');
      return;
    }
    await (toast.duration ? this.passingQueue : this.toastQueue).show({ text, ...toast });
  }

  private async createToast(toast: Toast, buttons: OkButton[]): Promise<HTMLIonToastElement> {
    const { text, titel, cssClass, duration, parts } = toast;
    const overlay = await this.toasts.create({
      header: titel ?? undefined,
      message: text,
      cssClass,
      duration,
      buttons,
      position: duration && this.toastQueue.isOpen ? 'top' : 'bottom',
    });
    if (parts) {
      showBoldParts(overlay.shadowRoot!, parts);
    }
    return overlay;
  }

  private async showAlert(
    titel: string | null,
    untertitel: string | null,
    message: string | null,
    cssClass: Alert['cssClass'],
  ): Promise<void> {
    if (!message) {
      console.warn('Es wurde kein Text für den Alert übergeben');
      return;
    }
    await this.alertQueue.show({ cssClass, titel, untertitel, message });
  }

  /** Whatever came while an alert was open comes up in the next one, the newest first: one look, one tap. */
  private async createAlert(alerts: Alert[], buttons: OkButton[]): Promise<HTMLIonAlertElement> {
    const [{ titel, untertitel, message }] = alerts;
    const alert = await this.alerts.create({
      ...(alerts.length > 1
        ? { header: `${alerts.length} Hinweise`, message: ' ' }
        : { header: titel ?? undefined, subHeader: untertitel ?? undefined, message }),
      cssClass: alertKinds.find((kind) => alerts.some(({ cssClass }) => cssClass === kind)),
      buttons,
    });
    if (alerts.length > 1) {
      alert.querySelector('.alert-message')!.replaceChildren(...[...alerts].reverse().map(sectionOf));
    }
    return alert;
  }
}

function sectionOf({ cssClass, titel, untertitel, message }: Alert): HTMLElement {
  const section = document.createElement('section');
  section.className = cssClass;
  for (const [tag, text] of [
    ['h3', titel],
    ['b', untertitel],
    ['p', message],
  ] as const) {
    if (text) {
      section.appendChild(document.createElement(tag)).textContent = text;
    }
  }
  return section;
}

/** The kit draws a toast's text once more when the toast is up. */
function showBoldParts(toast: ShadowRoot, parts: readonly string[]): void {
  const show = () => toast.querySelector('.toast-message:not(:has(b))')?.replaceChildren(...boldParts(parts));
  show();
  new MutationObserver(show).observe(toast, { childList: true, subtree: true });
}
