import { computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import type { Action } from '@ngrx/store';
import { filter } from 'rxjs';
import type { Ausgang } from './command.service';
import { Eintraege, type Eintrag, gleich } from './eintraege.service';
import { istWartend, Nachversand } from './nachversand.service';

/** What a form says about the entries that are made in it. */
export interface Formular<T> {
  /** Names an entry to the user from the first letter on, in lists and in notices. */
  titel: (wert: T) => string;
  /**
   * Brings an entry to the server and tells whether that has taken it. The id is that of the new record, the same at each
   * attempt. Whoever gives just the command has it sent again by itself until it arrives.
   */
  senden: (wert: T, id: string, titel: string) => Promise<boolean> | Action;
  /** For lists that several people add to: brings what was changed here together with what the server has by now. */
  vereinen?: (wert: T, anfang: T, stand: T) => Pick<Eintrag<T>, 'wert' | 'anfang'>;
  /** Fields of a record by which the server shows that it has arrived, where the id does not stand there. */
  beweis?: (wert: T) => object | undefined;
  /**
   * Loads the list that has such a record, where the server cannot tell a second attempt from a new record: it is sent
   * again only if the first has not arrived.
   */
  nachfragen?: () => Promise<Ausgang>;
  /** What had seemed lost has arrived: a form that has nothing left to do can close. */
  dochAngekommen?: () => void;
  /** The address where the user finds the entry again, if it is not that of the screen. */
  seite?: () => string;
  /**
   * The form takes the next entry while the last one is still on its way. What has left it never returns into it: one
   * text would be typed onto another. `app-ungesendete` shows what has not arrived.
   */
  sofortFrei?: boolean;
}

/**
 * A form's view of what the user enters into it: a text, or a record of several fields. To be made in the page's
 * injection context; "A form" in `docs/architecture.md` has an example.
 */
export class Eingabe<T = string> {
  private readonly eintraege = inject(Eintraege);
  private readonly nachversand = inject(Nachversand);
  /** What the server has, and for which form. */
  private readonly antwort = signal<{ formular: string; stand: T } | null>(null);
  /** Null in a form that makes a new record each time. */
  private readonly stand = computed(() => {
    const antwort = this.antwort();
    return antwort?.formular === this.name() ? antwort.stand : null;
  });
  /** The entries that this screen waits for. Whoever leaves and comes back can begin the next one. */
  private readonly erwartete = signal<readonly string[]>([]);
  /** An entry that has not arrived, and is in the field to be corrected. */
  private readonly korrigierter = signal<string | null>(null);
  private readonly ort = computed(() => {
    const korrigierter = `${this.name()}::${this.korrigierter()}`;
    return this.eintraege.offener(korrigierter) ? korrigierter : this.name();
  });
  private readonly offener = computed(() => this.eintraege.offener<T>(this.ort()));
  private readonly gesendeter = computed(() => {
    const gesendeter = this.eintraege.gesendeter<T>(this.ort());
    return gesendeter && (this.stand() !== null || this.erwartete().includes(gesendeter.id)) ? gesendeter : undefined;
  });
  /** What the form shows while nothing is typed. */
  private readonly grund = computed(() => this.gesendeter()?.wert ?? this.stand() ?? this.leer);

  readonly wert = computed(() => this.offener()?.wert ?? this.grund());
  private readonly fragtNach = signal(false);
  readonly wirdGesendet = computed(() => this.fragtNach() || this.erwartete().includes(this.gesendeter()?.id ?? ''));
  /** What is in the form was sent before, and did not arrive. */
  readonly istGescheitert = computed(() => this.offener()?.versuch !== undefined);
  /** It leaves by itself as soon as it can. */
  readonly wartet = computed(() => !!this.offener() && istWartend(this.offener()!));
  /** There is something that the server does not have. */
  readonly istOffen = computed(() => !!this.offener());
  /** What has left a form that was free at once and is not there yet, the oldest first. */
  readonly ungesendete = computed(() =>
    this.eintraege
      .mitAnfang<T>(`${this.name()}::`)
      .filter(({ weg }) => weg !== 'gesehen')
      .reverse(),
  );
  /** What somebody else has sent since the user began: the user decides which of the two counts. */
  readonly inzwischen = computed(() => {
    const [offener, stand] = [this.offener(), this.stand()];
    const bekannte = [offener?.anfang, offener?.wert, this.gesendeter()?.wert, this.leer];
    return offener && !bekannte.some((wert) => gleich(wert, stand)) ? stand : null;
  });

  /** The name says which form it is and, if there is one for each record, whose. */
  constructor(
    private readonly name: () => string,
    private readonly leer: T,
    private readonly formular: Formular<T>,
  ) {
    if (formular.dochAngekommen) {
      this.eintraege.dochAngekommen
        .pipe(
          // Whoever is writing the next one goes on with that.
          filter((angekommener) => angekommener === this.name() && !this.istOffen()),
          takeUntilDestroyed(),
        )
        .subscribe(formular.dochAngekommen);
    }
  }

  /** The server's answer has arrived, in a form for one record. */
  geladen(stand: T): void {
    const offener = this.offener();
    if (offener && this.formular.vereinen) {
      this.eintraege.aendern(offener, this.formular.vereinen(offener.wert, offener.anfang, stand));
    }
    this.antwort.set({ formular: this.name(), stand });
    for (const eintrag of [this.offener(), this.gesendeter()]) {
      if (eintrag && gleich(eintrag.wert, stand)) {
        this.eintraege.angekommen(eintrag);
      }
    }
  }

  /** A record may be given in part. Whoever takes back all changes has entered nothing. */
  setzen(aenderung: Partial<T>): void {
    const wert = (typeof aenderung === 'object' ? { ...this.wert(), ...aenderung } : aenderung) as T;
    // Of what is being corrected not even an empty field gives way to the text that waits behind it.
    if (gleich(wert, this.grund()) && !this.korrigiert(this.offener())) {
      this.verwerfen();
    } else {
      this.merken(wert);
    }
  }

  /** The user's own entry counts, whatever the server has by now. */
  behalten(): void {
    const wert = this.wert();
    this.verwerfen();
    this.merken(wert);
  }

  /** What was there before counts. */
  verwerfen(eintrag: Pick<Eintrag, 'id'> | undefined = this.offener()): void {
    if (eintrag) {
      this.eintraege.verwerfen(eintrag.id);
    }
  }

  /** The user has left the form on purpose. What could not be sent stays all the same. */
  verlassen(): void {
    if (!this.istGescheitert()) {
      this.verwerfen();
    }
  }

  /** Takes an entry that did not arrive into the field, or with null goes back to what was being written there. */
  korrigieren(eintrag: Eintrag<T> | null): void {
    this.korrigierter.set(eintrag?.id ?? null);
  }

  korrigiert(eintrag: Eintrag<T> | undefined): boolean {
    return !!eintrag && eintrag.id === this.korrigierter();
  }

  /** Tells whether the server has taken the entry. If not, it lies where it was. */
  async senden(eintrag: Eintrag<T> | undefined = this.offener()): Promise<boolean> {
    if (this.wirdGesendet()) {
      return false;
    }
    if (this.formular.nachfragen && eintrag?.versuch !== undefined && !(await this.fehltAmServer(eintrag))) {
      return false;
    }
    const { beweis, sofortFrei, titel: titelOf } = this.formular;
    const name = this.name();
    const abgeschickter = eintrag ?? this.merken(this.wert());
    const titel = titelOf(abgeschickter.wert);
    const gesendeter = this.eintraege.abschicken(
      { ...abgeschickter, titel, beweis: beweis?.(abgeschickter.wert) },
      sofortFrei ? name : undefined,
    );
    const { id, wert } = gesendeter;
    if (this.korrigiert(eintrag)) {
      this.korrigierter.set(null); // a second failure must not bring it into the field again
    }
    if (!sofortFrei) {
      this.erwartete.update((ids) => [...ids, id]);
    }
    const angekommen = await this.uebertragen(gesendeter);
    this.erwartete.update((ids) => ids.filter((each) => each !== id));
    if (angekommen && this.antwort()?.formular === name) {
      this.antwort.set({ formular: name, stand: wert });
    }
    return angekommen;
  }

  private async fehltAmServer(eintrag: Eintrag<T>): Promise<boolean> {
    this.fragtNach.set(true);
    const ausgang = await this.formular.nachfragen!();
    this.fragtNach.set(false);
    if (ausgang !== 'angenommen') {
      this.eintraege.melden([eintrag]);
      return false;
    }
    return this.offener()?.id === eintrag.id;
  }

  private async uebertragen(eintrag: Eintrag<T>): Promise<boolean> {
    let istAngenommen = false;
    try {
      const weg = this.formular.senden(eintrag.wert, eintrag.id, eintrag.titel);
      if ('type' in weg) {
        return await this.nachversand.senden(this.eintraege.aendern(eintrag, { befehl: weg }));
      }
      istAngenommen = await weg;
    } catch (error) {
      reportError(error);
    }
    return this.eintraege.beantworten(eintrag, istAngenommen ? 'angenommen' : 'verloren');
  }

  private merken(wert: T): Eintrag<T> {
    const { titel, seite } = this.formular;
    return this.eintraege.setzen({
      formular: this.ort(),
      wert,
      anfang: this.grund(),
      titel: titel(wert),
      ...(seite && { seite: seite() }),
    });
  }
}
