import { presentAlert } from './present-alert';

type Overlay = HTMLIonAlertElement | HTMLIonToastElement;

export interface Notice {
  cssClass: string;
  titel?: string | null;
  untertitel?: string | null;
  text: string;
}

interface Options {
  /** So many of those that wait come up together; they are given in the order in which they arrived. */
  together?: number;
  /** A new one takes the place of what is open, which comes up again after it. */
  newestFirst?: boolean;
}

/** Whoever taps within so many milliseconds after a notice has come meant what was in its place before. */
const UNSEEN = 700;

/** The role with which a notice makes room for another one: nobody has read it yet. */
const REPLACED = 'replaced';

/** Shows one notice at a time: those that lie on top of each other cannot be read, and their buttons seem dead. */
export class NoticeQueue<N extends Notice> {
  /** All that nobody has closed yet, in the order in which they arrived. */
  private unread: readonly N[] = [];
  private open: readonly N[] = [];
  private overlay: Overlay | null = null;
  /** Those that wait for their turn are read out at once all the same. */
  private readonly readOut = document.createElement('div');

  constructor(
    private readonly create: (notices: readonly N[], header?: string) => Promise<Overlay>,
    private readonly options: Options = {},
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
    const equal = this.unread.find((other) => JSON.stringify(other) === text);
    if (equal && (!this.options.newestFirst || this.open.includes(equal))) {
      return;
    }
    this.unread = [...this.unread.filter((other) => other !== equal), notice];
    if (this.options.newestFirst || !this.isOpen) {
      await this.bringUp([notice]);
      return;
    }
    this.countLeft();
    document.body.append(this.readOut);
    const { titel, untertitel } = notice;
    this.readOut.appendChild(document.createElement('p')).textContent = [titel, untertitel, notice.text]
      .filter(Boolean)
      .join('. ');
  }

  /** Takes back what is no longer true, also from the screen. What is open beside it comes up again. */
  withdraw(isUntrue: (notice: N) => boolean): void {
    this.unread = this.unread.filter((notice) => !isUntrue(notice));
    if (this.open.some(isUntrue)) {
      void this.next();
    } else {
      this.countLeft();
    }
  }

  private next(): Promise<void> {
    return this.bringUp(this.unread.slice(0, this.options.together));
  }

  /** Shows these in place of what is open. */
  private async bringUp(notices: readonly N[]): Promise<void> {
    const former = this.overlay;
    this.open = notices;
    this.readOut.replaceChildren();
    if (!this.isOpen) {
      this.overlay = null;
      void former?.dismiss(undefined, REPLACED);
      return;
    }
    try {
      const overlay = await this.create(notices, this.header());
      if (this.open !== notices) {
        overlay.remove(); // another one has come meanwhile
        return;
      }
      this.overlay = overlay;
      this.countLeft();
      void overlay.onDidDismiss().then(({ role }) => role !== REPLACED && this.close(notices));
      // A tap on it leaves the focus in the field that has it.
      overlay.addEventListener('mousedown', (event) => event.preventDefault());
      ignoreTapsUntilSeen(overlay);
      await ('subHeader' in overlay ? presentAlert(overlay) : overlay.present());
      void former?.dismiss(undefined, REPLACED);
    } catch (error) {
      this.close(notices);
      throw error;
    }
  }

  private close(notices: readonly N[]): void {
    this.unread = this.unread.filter((notice) => !notices.includes(notice));
    if (this.open === notices) {
      void this.next();
    } else {
      this.countLeft();
    }
  }

  private countLeft(): void {
    if (this.overlay?.buttons?.length) {
      this.overlay.header = this.header();
    }
  }

  /** How many there are, and what a single one is about. The number stands first: a long title is cut off. */
  private header(): string | undefined {
    const [open, all] = [this.open.length, this.unread.length];
    const count = all > open ? `${open} von ${all}` : open > 1 && `${open} Hinweise`;
    return [count, open === 1 && this.open[0].titel].filter(Boolean).join(': ') || undefined;
  }
}

/** A click without a finger comes from the keyboard or a screen reader. */
function ignoreTapsUntilSeen(overlay: Overlay): void {
  const since = performance.now();
  const ignore = (event: MouseEvent) =>
    event.detail && event.timeStamp - since < UNSEEN && event.stopImmediatePropagation();
  overlay.addEventListener('click', ignore, { capture: true });
}
