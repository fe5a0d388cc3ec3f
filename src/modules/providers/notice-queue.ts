type Overlay = HTMLIonAlertElement | HTMLIonToastElement;

export interface OkButton {
  text: string;
  role: string;
}

/** Shows one notice at a time: those that lie on top of each other cannot be read, and their buttons seem dead. */
export class NoticeQueue<Notice extends object> {
  private open: Notice[] = [];
  private overlay: Overlay | null = null;
  private creation: Promise<Overlay> | null = null;
  private waiting: Notice[] = [];

  /** So many of those that wait come up together; they are given in the order in which they arrived. */
  constructor(
    private readonly create: (notices: Notice[], buttons: OkButton[]) => Promise<Overlay>,
    private readonly together = 1,
  ) {}

  get isOpen(): boolean {
    return this.open.length > 0;
  }

  /** Resolves once the notice is on screen, or at once when it has to wait for its turn. Equal ones are shown once. */
  async show(notice: Notice): Promise<void> {
    const text = JSON.stringify(notice);
    if ([...this.open, ...this.waiting].some((other) => JSON.stringify(other) === text)) {
      return;
    }
    this.waiting.push(notice);
    this.countLeft();
    if (!this.isOpen) {
      await this.next();
    }
  }

  /** Takes back what is no longer true, also from the screen. */
  withdraw(isUntrue: (notice: Notice) => boolean): void {
    this.waiting = this.waiting.filter((notice) => !isUntrue(notice));
    this.countLeft();
    if (this.open.some(isUntrue)) {
      this.creation?.then((overlay) => overlay.dismiss()).catch(() => undefined);
    }
  }

  private async next(): Promise<void> {
    this.overlay = null;
    this.open = this.waiting.splice(0, this.together);
    if (!this.isOpen) {
      return;
    }
    try {
      this.creation = this.create(this.open, this.buttons());
      const overlay = await this.creation;
      this.overlay = overlay;
      this.countLeft();
      void overlay.onDidDismiss().then(() => this.next());
      await overlay.present();
      // The kit gives the focus to an alert's button: the next space of somebody who is typing would close it unread.
      overlay.querySelector<HTMLElement>('.alert-wrapper')?.focus();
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

  private buttons(): OkButton[] {
    const left = this.waiting.length;
    return [{ text: left ? `OK (noch ${left})` : 'OK', role: 'close' }];
  }
}
