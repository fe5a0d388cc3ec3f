import { signal, WritableSignal } from '@angular/core';
import { entwurfGesendet, leseEntwurf, merkeEntwurf, verwirfEntwurf } from './entwurf';

const gleich = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);

/**
 * What the user enters into a form: a text, or a record of several fields. It outlives the screen and the app as a draft,
 * is never replaced by a late answer, and is sent once.
 */
export class Eingabe<T = string> {
  readonly wert: WritableSignal<T>;
  readonly wirdGesendet = signal(false);
  /** What somebody else has sent since the user began: the user decides which of the two counts. */
  readonly inzwischen = signal<T | null>(null);
  /** What the server has, as far as the form knows. */
  private stand: T;
  /** What the server had when the user began. */
  private anfang: T;

  /** The draft bears the name of the form and of the record that it is about. */
  constructor(
    private readonly formular: () => string,
    private readonly leer: T,
  ) {
    this.wert = signal(leer);
    this.stand = this.anfang = leer;
  }

  /** To be called when the form comes up. */
  beginnen(): void {
    const entwurf = leseEntwurf<T>(this.formular());
    if (entwurf) {
      this.wert.set(entwurf.eingabe);
      this.anfang = entwurf.stand;
    }
  }

  /** The server's answer has arrived. */
  geladen(stand: T): void {
    const entwurf = leseEntwurf<T>(this.formular());
    this.stand = stand;
    if (!entwurf || gleich(entwurf.eingabe, stand)) {
      this.uebernehmen();
    } else if (!gleich(stand, this.anfang) && !gleich(stand, this.leer)) {
      this.inzwischen.set(stand);
    }
  }

  /** Whoever takes back all changes has no draft: it would hide what somebody else writes later. */
  setzen(wert: T): void {
    this.wert.set(wert);
    if (gleich(wert, this.stand)) {
      this.entschieden();
      verwirfEntwurf(this.formular());
    } else {
      merkeEntwurf(this.formular(), { eingabe: wert, stand: this.anfang });
    }
  }

  /** The user's own entry counts, whatever the server has by now. */
  behalten(): void {
    this.entschieden();
    this.setzen(this.wert());
  }

  /** What the server has counts. */
  uebernehmen(): void {
    this.setzen(this.stand);
  }

  leeren(): void {
    this.stand = this.leer;
    this.uebernehmen();
  }

  /** Tells whether the server has taken the entry. Until then it stays as it is, and a second tap sends nothing. */
  async senden(uebertragen: (wert: T) => Promise<boolean>): Promise<boolean> {
    if (this.wirdGesendet()) {
      return false;
    }
    const formular = this.formular();
    const wert = this.wert();
    this.wirdGesendet.set(true);
    try {
      const angekommen = await uebertragen(wert);
      if (angekommen && gleich(leseEntwurf<T>(formular)?.eingabe, wert)) {
        entwurfGesendet(formular);
      }
      return angekommen;
    } finally {
      this.wirdGesendet.set(false);
    }
  }

  private entschieden(): void {
    this.anfang = this.stand;
    this.inzwischen.set(null);
  }
}
