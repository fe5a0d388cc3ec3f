import type { AlertButton, ToastButton } from '@ionic/angular';

interface Overlay {
  buttons?: (ToastButton | string)[] | (AlertButton | string)[];
  present(): Promise<void>;
  onDidDismiss(): Promise<unknown>;
}

interface Notice {
  /** Notices with the same text are one. */
  key: string;
  create: (buttons: { text: string; role: string }[]) => Promise<Overlay>;
}

/** Shows one notice at a time: those that lie on top of each other cannot be read, and their buttons seem dead. */
export class NoticeQueue {
  private open: Notice | null = null;
  private overlay: Overlay | null = null;
  private readonly waiting: Notice[] = [];

  get isOpen(): boolean {
    return this.open !== null;
  }

  /** Resolves once the notice is on screen, or at once when it has to wait for its turn. */
  async show(notice: Notice): Promise<void> {
    if ([this.open, ...this.waiting].some((other) => other?.key === notice.key)) {
      return;
    }
    this.waiting.push(notice);
    this.countLeft();
    if (!this.open) {
      await this.next();
    }
  }

  /** Forgets what nobody has seen yet. */
  clear(): void {
    this.waiting.length = 0;
    this.countLeft();
  }

  private async next(): Promise<void> {
    this.overlay = null;
    this.open = this.waiting.shift() ?? null;
    if (!this.open) {
      return;
    }
    try {
      const overlay = await this.open.create(this.buttons());
      this.overlay = overlay;
      this.countLeft();
      void overlay.onDidDismiss().then(() => this.next());
      await overlay.present();
    } catch (error) {
      void this.next();
      throw error;
    }
  }

  private countLeft(): void {
    if (this.overlay?.buttons?.length) {
      this.overlay.buttons = this.buttons();
    }
  }

  private buttons() {
    const left = this.waiting.length;
    return [{ text: left ? `OK (noch ${left})` : 'OK', role: 'close' }];
  }
}
