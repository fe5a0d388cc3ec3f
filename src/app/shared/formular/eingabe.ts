import { computed, effect, inject, Injector, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import type { Action } from '@ngrx/store';
import { filter, firstValueFrom, timer } from 'rxjs';
import { aufDerSeite } from '../auf-der-seite';
import { fotosIn, mitUploadIds } from '../bilder/foto-ids';
import { FotoService } from '../bilder/foto.service';
import { ZEIGEFRIST } from '../zeigefrist';
import { type Ausgang, CommandService } from './command.service';
import { Eintraege } from './eintraege.service';
import { type Eintrag, gleich, worum } from './eintrag';
import { feldweise, strittiges } from './feldweise';

/** What a form says about its entries. A rule goes by the entry that it is given: the form may hold the next one by then. */
export interface Formular<T> {
  /** Names an entry to the user from the first letter on, in lists and in notices. */
  titel: (wert: T) => string;
  /**
   * The command that brings an entry to the server, or the screen's action for which a handler makes one. The photos that
   * it names are uploaded before. Where it takes more than that, a promise tells whether the server has taken it. None in
   * a form that only holds what is being typed.
   */
  senden?: (eintrag: Eintrag<T>) => Action | Promise<boolean>;
  /** Fields of a record by which the server shows that it has arrived, where the entry's id does not stand there. */
  beweis?: (eintrag: Eintrag<T>) => object;
  /**
   * Loads the list that has such a record, where the server cannot tell a second attempt from a new record: it is sent
   * again only if the first has not arrived.
   */
  nachfragen?: (eintrag: Eintrag<T>) => Promise<Ausgang>;
  /** Leads away from a form that has nothing left to do. Until then it shows what has arrived. */
  schliessen?: () => void;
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
  private readonly commands = inject(CommandService);
  private readonly eintraege = inject(Eintraege);
  private readonly injector = inject(Injector);
  private readonly istAufDerSeite: () => boolean;
  /** What the server has, and for which form. */
  private readonly antwort = signal<{ formular: string; stand: T } | null>(null);
  /** Null in a form that makes a new record each time. */
  private readonly stand = computed(() => {
    const antwort = this.antwort();
    return antwort?.formular === this.name() ? antwort.stand : null;
  });
  /** The entries that this screen waits for. Whoever leaves and comes back can begin the next one. */
  private readonly erwartete = signal<readonly Eintrag<T>[]>([]);
  /** An entry that has not arrived, and is in the field to be corrected. */
  private readonly korrigierter = signal<string | null>(null);
  private readonly ort = computed(() => {
    const korrigierter = `${this.name()}::${this.korrigierter()}`;
    return this.eintraege.offener(korrigierter) ? korrigierter : this.name();
  });
  private readonly offener = computed(() => this.eintraege.offener<T>(this.ort()));
  private readonly erwarteter = computed(() => this.erwartete().find(({ formular }) => formular === this.ort()));
  private readonly gesendeter = computed(() =>
    this.stand() !== null ? this.eintraege.gesendeter<T>(this.ort()) : this.erwarteter(),
  );
  /** What the form shows while nothing is typed. */
  private readonly grund = computed(() => this.gesendeter()?.wert ?? this.stand() ?? this.leer);

  readonly wert = computed(() => this.offener()?.wert ?? this.grund());
  readonly wirdGesendet = computed(() => !this.offener() && !!this.erwarteter());
  /** What is in the form was sent before, and did not arrive. */
  readonly istGescheitert = computed(() => !!this.offener()?.versuche);
  /** There is something that the server does not have. */
  readonly istOffen = computed(() => !!this.offener());
  /** What has left a form that was free at once and is not there yet, the oldest first. */
  readonly ungesendete = computed(() => this.eintraege.mitPraefix<T>(`${this.name()}::`).reverse());
  /** What somebody else has sent where the user has written too: the user decides which of the two counts. */
  readonly inzwischen = computed(() => {
    const [offener, stand, gesendeter] = [this.offener(), this.stand(), this.gesendeter()];
    return offener && stand !== null ? strittiges(offener, stand, this.leer, gesendeter?.anfang) : null;
  });

  /** The name says which form it is and, if there is one for each record, whose. */
  constructor(
    private readonly name: () => string,
    private readonly leer: T,
    private readonly formular: Formular<T>,
  ) {
    const { schliessen } = formular;
    this.istAufDerSeite = schliessen ? aufDerSeite() : () => false;
    if (schliessen) {
      effect(() => {
        if (!this.istAufDerSeite()) {
          this.erwartete.set([]);
        }
      });
      this.eintraege.dochAngekommen
        .pipe(
          // Whoever is writing the next one goes on with that.
          filter((angekommener) => angekommener === this.name() && !this.istOffen() && this.istAufDerSeite()),
          takeUntilDestroyed(),
        )
        .subscribe(schliessen);
    }
  }

  /** The server's answer has arrived, in a form for one record. */
  geladen(stand: T): void {
    const [offener, gesendeter] = [this.offener(), this.eintraege.gesendeter<T>(this.ort())];
    const vereinter = offener && { ...offener, ...feldweise(offener, stand, gesendeter?.anfang) };
    this.antwort.set({ formular: this.name(), stand });
    if (gleich(vereinter?.wert, stand)) {
      this.eintraege.angekommen(offener!); // as it was written: on top of what went before
    } else if (!gleich(vereinter, offener)) {
      this.eintraege.aendern(offener!, vereinter!);
    }
    if (gesendeter && gleich(gesendeter.wert, stand)) {
      this.eintraege.angekommen(gesendeter);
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
    this.eintraege.aendern(this.offener()!, { anfang: this.grund(), versuche: undefined });
  }

  /** Where two people have written the same, the other one's counts. */
  uebernehmen(): void {
    const fremdes = this.inzwischen()!;
    this.behalten();
    this.setzen(fremdes);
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
  async senden(welcher: Eintrag<T> | undefined = this.offener()): Promise<boolean> {
    if (this.wirdGesendet()) {
      return false;
    }
    const eintrag = welcher ?? this.merken(this.wert());
    const { schliessen, sofortFrei, titel } = this.formular;
    const name = this.name();
    const gesendeter = this.eintraege.abschicken(
      { ...eintrag, titel: titel(eintrag.wert) },
      sofortFrei ? name : undefined,
    );
    if (this.korrigiert(eintrag)) {
      this.korrigierter.set(null); // a second failure must not bring it into the field again
    }
    if (!sofortFrei) {
      this.erwartete.update((eintraege) => [...eintraege, gesendeter]);
    }
    const istNochmal = !!eintrag.versuche && eintrag.id === gesendeter.id;
    const antwort = this.uebertragen(gesendeter, istNochmal).catch((error): Ausgang => {
      reportError(error);
      return 'verloren';
    });
    const angekommen = await this.eintraege.verfolgen(gesendeter, antwort);
    if (angekommen && schliessen && this.istAufDerSeite()) {
      schliessen();
      return true;
    }
    this.erwartete.update((eintraege) => eintraege.filter(({ id }) => id !== gesendeter.id));
    if (angekommen && this.antwort()?.formular === name) {
      this.antwort.set({ formular: name, stand: gesendeter.wert });
    }
    return angekommen;
  }

  private async uebertragen(eintrag: Eintrag<T>, istNochmal: boolean): Promise<Ausgang> {
    const { beweis, nachfragen, senden } = this.formular;
    if (nachfragen && istNochmal) {
      // The first may have arrived a moment ago.
      await firstValueFrom(timer(ZEIGEFRIST));
      const ausgang = await nachfragen(eintrag);
      if (ausgang !== 'angenommen') {
        this.eintraege.melden(eintrag);
        return ausgang;
      } else if (!this.eintraege.finde(eintrag.id)) {
        return 'angenommen';
      }
    }
    if (beweis) {
      this.eintraege.aendern(eintrag, { beweis: beweis(eintrag) });
    }
    const titel = worum(eintrag);
    const weg = senden!({ ...eintrag, titel });
    if (!('type' in weg)) {
      return (await weg) ? 'angenommen' : 'verloren';
    }
    const fotos = fotosIn(weg);
    // What has none leaves at once.
    const befehl = fotos.length ? await this.mitFotos(weg, fotos, titel) : weg;
    return befehl ? this.commands.ausgang(befehl) : 'verloren';
  }

  private async mitFotos(befehl: Action, fotos: readonly string[], titel: string): Promise<Action | null> {
    const uploadIds = await this.injector.get(FotoService).hochladen(fotos, titel);
    return uploadIds && mitUploadIds(befehl, fotos, uploadIds);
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
