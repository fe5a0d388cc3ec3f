import { computed, inject, signal } from '@angular/core';
import { Eintraege, gleich } from './eintraege.service';

/**
 * A form's view of what the user enters into it: a text, or a record of several fields. To be made in the page's
 * injection context.
 *
 *     readonly eingabe = new Eingabe(() => 'ticket', { text: '' });
 *     <ion-textarea [value]="eingabe.wert().text" (ionInput)="eingabe.setzen({ text: … })" />
 *     await this.eingabe.senden('Ticket', ({ text }, id) => this.commands.send(new op.Post…Action({ id, text })));
 */
export class Eingabe<T = string> {
  private readonly eintraege = inject(Eintraege);
  /** What the server has, and for which form. */
  private readonly antwort = signal<{ formular: string; stand: T } | null>(null);
  /** Null in a form that makes a new record each time. */
  private readonly stand = computed(() => {
    const antwort = this.antwort();
    return antwort?.formular === this.formular() ? antwort.stand : null;
  });
  /** The entries that this screen waits for. Whoever leaves and comes back can begin the next one. */
  private readonly erwartete = signal<readonly string[]>([]);
  private readonly offener = computed(() => this.eintraege.offener<T>(this.formular()));
  private readonly gesendeter = computed(() => {
    const gesendeter = this.eintraege.gesendeter<T>(this.formular());
    return gesendeter && (this.stand() !== null || this.erwartete().includes(gesendeter.id)) ? gesendeter : undefined;
  });
  /** What the form shows while nothing is typed. */
  private readonly grund = computed(() => this.gesendeter()?.wert ?? this.stand() ?? this.leer);

  readonly wert = computed(() => this.offener()?.wert ?? this.grund());
  readonly wirdGesendet = computed(() => this.erwartete().includes(this.gesendeter()?.id ?? ''));
  /** What is in the form was sent before, and did not arrive. */
  readonly istGescheitert = computed(() => this.offener()?.versuch !== undefined);
  /** There is something that the server does not have. */
  readonly istOffen = computed(() => !!this.offener());
  /** What somebody else has sent since the user began: the user decides which of the two counts. */
  readonly inzwischen = computed(() => {
    const [offener, stand] = [this.offener(), this.stand()];
    const bekannte = [offener?.anfang, offener?.wert, this.gesendeter()?.wert, this.leer];
    return offener && !bekannte.some((wert) => gleich(wert, stand)) ? stand : null;
  });

  /**
   * The name says which form it is and, if there is one for each record, whose. A form that is free at once takes the
   * next entry while the last one is still on its way.
   */
  constructor(
    private readonly formular: () => string,
    private readonly leer: T,
    private readonly sofortFrei = false,
  ) {}

  /** The server's answer has arrived, in a form for one record. */
  geladen(stand: T): void {
    this.antwort.set({ formular: this.formular(), stand });
    for (const eintrag of [this.offener(), this.gesendeter()]) {
      if (eintrag && gleich(eintrag.wert, stand)) {
        this.eintraege.angekommen(eintrag);
      }
    }
  }

  /** A record may be given in part. Whoever takes back all changes has entered nothing. */
  setzen(aenderung: Partial<T>): void {
    const wert = (typeof aenderung === 'object' ? { ...this.wert(), ...aenderung } : aenderung) as T;
    if (gleich(wert, this.grund())) {
      this.verwerfen();
    } else {
      this.eintraege.setzen(this.formular(), wert, this.grund());
    }
  }

  /** The user's own entry counts, whatever the server has by now. */
  behalten(): void {
    const wert = this.wert();
    this.verwerfen();
    this.eintraege.setzen(this.formular(), wert, this.grund());
  }

  /** What was there before counts. */
  verwerfen(): void {
    const offener = this.offener();
    if (offener) {
      this.eintraege.verwerfen(offener.id);
    }
  }

  /** The user has left the form on purpose. What could not be sent stays all the same. */
  verlassen(): void {
    if (!this.istGescheitert()) {
      this.verwerfen();
    }
  }

  /**
   * Tells whether the server has taken the entry. If not, it lies in the form as it was. The title names it to the user;
   * the id is that of a new record, the same at each attempt.
   */
  async senden(titel: string, uebertragen: (wert: T, id: string) => Promise<boolean>): Promise<boolean> {
    if (this.wirdGesendet()) {
      return false;
    }
    const formular = this.formular();
    const eintrag = this.eintraege.abschicken(
      this.offener() ?? this.eintraege.setzen(formular, this.wert(), this.grund()),
      titel,
    );
    const { id, wert } = eintrag;
    if (!this.sofortFrei) {
      this.erwartete.update((ids) => [...ids, id]);
    }
    let angekommen = false;
    try {
      angekommen = await uebertragen(wert, id);
    } finally {
      angekommen = await this.eintraege.beantworten(eintrag, angekommen);
      this.erwartete.update((ids) => ids.filter((each) => each !== id));
    }
    if (angekommen && this.antwort()?.formular === formular) {
      this.antwort.set({ formular, stand: wert });
    }
    return angekommen;
  }
}
