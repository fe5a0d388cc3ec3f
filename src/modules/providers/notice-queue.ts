import { presentAlert } from './present-alert';

type Overlay = HTMLIonAlertElement | HTMLIonToastElement;

export interface Notice {
  cssClass: string;
  titel?: string | null;
  untertitel?: string | null;
  text: string;
}

/** Shows one notice at a time: those that lie on top of each other cannot be read, and their buttons seem dead. */
export class NoticeQueue<N extends Notice> {
  private open: N[] = [];
  private overlay: Overlay | null = null;
  private creation: Promise<Overlay> | null = null;
  private waiting: N[] = [];
  /** Those that wait are read out at once all the same. */
  private readonly readOut = document.createElement('div');

  /** So many of those that wait come up together; they are given in the order in which they arrived. */
  constructor(
    private readonly create: (notices: N[], header?: string) => Promise<Overlay>,
    private readonly together = Infinity,
  ) {
    this.readOut.className = 'read-out';
    this.readOut.setAttribute('aria-live', 'assertive');
  }

  get isOpen(): boolean {
    return this.open.length > 0;
  }

  /** Resolves once the notice is on screen, or at once when it has to wait for its turn. Equal ones are shown once. */
  async show(notice: N): Promise<void> {
    const text = JSON.stringify(notice);
    if ([...this.open, ...this.waiting].some((other) => JSON.stringify(other) === text)) {
      return;
    }
    this.waiting.push(notice);
    this.countLeft();
    if (!this.isOpen) {
      await this.next();
      return;
    }
    document.body.append(this.readOut);
    const { titel, untertitel } = notice;
    this.readOut.appendChild(document.createElement('p')).textContent = [titel, untertitel, notice.text]
      .filter(Boolean)
      .join('. ');
  }

  /** Takes back what is no longer true, also from the screen. What is open beside it comes up again. */
  withdraw(isUntrue: (notice: N) => boolean): void {
    this.waiting = this.waiting.filter((notice) => !isUntrue(notice));
    if (this.open.some(isUntrue)) {
      this.waiting.unshift(...this.open.filter((notice) => !isUntrue(notice)));
      this.open = this.open.filter(isUntrue);
      this.creation?.then((overlay) => overlay.dismiss()).catch(() => undefined);
    }
    this.countLeft();
  }

  private async next(): Promise<void> {
    this.overlay = null;
    this.open = this.waiting.splice(0, this.together);
    this.readOut.replaceChildren();
    if (!this.isOpen) {
      return;
    }
    try {
      this.creation = this.create(this.open, this.header());
      const overlay = await this.creation;
      this.overlay = overlay;
      this.countLeft();
      void overlay.onDidDismiss().then(() => this.next());
      // A tap on it leaves the focus in the field that has it.
      overlay.addEventListener('mousedown', (event) => event.preventDefault());
      await ('subHeader' in overlay ? presentAlert(overlay) : overlay.present());
    } catch (error) {
      void this.next();
      throw error;
    }
  }

  private countLeft(): void {
    if (this.overlay?.buttons?.length) {
      this.overlay.header = this.header();
    }
  }

  /** How many there are, and what a single one is about. The number stands first: a long title is cut off. */
  private header(): string | undefined {
    const [open, left] = [this.open.length, this.waiting.length];
    const count = left ? `${open} von ${open + left}` : open > 1 && `${open} Hinweise`;
    return [count, open === 1 && this.open[0].titel].filter(Boolean).join(': ') || undefined;
  }
}
