import { Injectable, inject } from '@angular/core';
import type { ToastButton } from '@ionic/angular';
import { AlertController } from '@ionic/angular/alert-controller';
import { ToastController } from '@ionic/angular/toast-controller';
import { boldParts } from 'vrek/bold-parts';
import { Notice, NoticeQueue } from './notice-queue';
import { standAboveCommands } from './stand-above-commands';

interface Toast extends Notice {
  duration?: number;
  /** The text, if every second part of it stands out in bold. */
  parts?: readonly string[];
  /** In place of "OK". */
  button?: ToastButton;
  /** All that it is about. */
  about?: readonly (string | null | undefined)[];
}

const ok = { text: 'OK', role: 'close' };

/** Of several that come up together, the first of these gives them its look. */
const kinds = ['alert-error', 'alert-warnung', 'alert-info', 'errorToast', 'infoToast', 'messageToast'];
const kindOf = (notices: readonly Notice[]) =>
  kinds.find((kind) => notices.some(({ cssClass }) => cssClass === kind)) ?? '';

/**
 * Tells the user something outside a screen's own layout. All texts are shown as text, never as markup. What has to be
 * acknowledged comes one by one: the newest failure at once, messages of others when it is their turn. A passing message
 * does not wait for that and does not hide it.
 */
@Injectable({ providedIn: 'root' })
export class NotificationService {
  private readonly toasts = inject(ToastController);
  private readonly alerts = inject(AlertController);

  private readonly alertQueue = new NoticeQueue((alerts, header) => this.createAlert(alerts, header));
  private readonly toastQueue = new NoticeQueue<Toast>(
    (toasts, header) => this.createToast(summaryOf(toasts), header),
    { newestFirst: true },
  );
  private readonly passingQueue = new NoticeQueue<Toast>(([toast]) => this.createToast(toast), { together: 1 });
  private readonly offerQueue = new NoticeQueue<Toast>(([toast]) => this.createToast(toast), { together: 1 });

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

  /**
   * The titles name what the error is about, where that is known. A message that is still to be acknowledged makes room for
   * it: what was said to be done may just have been refused.
   */
  showError(text: string | null = null, ...about: (string | null | undefined)[]): Promise<void> {
    this.toastQueue.withdraw(({ cssClass }) => cssClass === 'messageToast');
    return this.showToast(text, { cssClass: 'errorToast', titel: about.join(', '), about });
  }

  /** Stays until its button is tapped, and stands behind whatever is unread. */
  showOffer(text: string, button: ToastButton): Promise<void> {
    return this.offerQueue.show({ text, cssClass: 'messageToast', button });
  }

  /** What was told to have failed has arrived after all, or the user goes on with it. */
  withdrawError(titel: string): void {
    this.toastQueue.withdraw(({ about }) => !!about?.includes(titel));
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

  private async createToast(toast: Toast, header?: string): Promise<HTMLIonToastElement> {
    const { text, cssClass, duration, parts, button } = toast;
    const overlay = await this.toasts.create({
      header,
      message: text,
      cssClass: [
        cssClass,
        duration ? 'passing' : '',
        button ? 'offer' : document.querySelector('ion-app > ion-modal') ? 'over-modal' : '',
      ],
      duration,
      buttons: duration ? [] : [button ?? ok],
      position: duration && (this.toastQueue.isOpen || this.offerQueue.isOpen) ? 'top' : 'bottom',
    });
    // Escape goes to the last overlay of the page, and this one does not hear it.
    document.querySelector('ion-app > ion-router-outlet')?.after(overlay);
    standAboveCommands(overlay);
    if (parts) {
      showBoldParts(overlay.shadowRoot!, parts);
    }
    return overlay;
  }

  private async showAlert(
    titel: string | null,
    untertitel: string | null,
    text: string | null,
    cssClass: string,
  ): Promise<void> {
    if (!text) {
      console.warn('Es wurde kein Text für den Alert übergeben');
      return;
    }
    await this.alertQueue.show({ cssClass, titel, untertitel, text });
  }

  /** Whatever came while an alert was open comes up in the next one, the newest first: one look, one tap. */
  private async createAlert(alerts: readonly Notice[], header?: string): Promise<HTMLIonAlertElement> {
    const [{ untertitel, text }] = alerts;
    const alert = await this.alerts.create({
      header,
      ...(alerts.length > 1 ? { message: ' ' } : { subHeader: untertitel ?? undefined, message: text }),
      cssClass: kindOf(alerts),
      keyboardClose: false,
      buttons: [ok],
    });
    if (alerts.length > 1) {
      alert.querySelector('.alert-message')!.replaceChildren(...[...alerts].reverse().map(sectionOf));
    }
    return alert;
  }
}

function sectionOf({ cssClass, titel, untertitel, text }: Notice): HTMLElement {
  const section = document.createElement('section');
  section.className = cssClass;
  for (const [tag, words] of [
    ['h3', titel],
    ['b', untertitel],
    ['p', text],
  ] as const) {
    if (words) {
      section.appendChild(document.createElement(tag)).textContent = words;
    }
  }
  return section;
}

/** Several toasts as one, the newest first. What they have in common is said once, below all that it is about. */
function summaryOf(toasts: readonly Notice[]): Toast {
  if (toasts.length === 1) {
    return toasts[0];
  }
  const newestFirst = [...toasts].reverse();
  const parts = [...new Set(newestFirst.map(({ text }) => text))].flatMap((text, index) => {
    const titles = newestFirst.flatMap((toast) => (toast.text === text && toast.titel) || []).join('\n');
    return [(index ? '\n\n' : '') + titles, (titles && '\n') + text];
  });
  return { cssClass: kindOf(toasts), text: parts.join(''), parts: ['', ...parts] };
}

/** The kit draws a toast's text once more when the toast is up. */
function showBoldParts(toast: ShadowRoot, parts: readonly string[]): void {
  const show = () => toast.querySelector('.toast-message:not(:has(b))')?.replaceChildren(...boldParts(parts));
  show();
  new MutationObserver(show).observe(toast, { childList: true, subtree: true });
}
