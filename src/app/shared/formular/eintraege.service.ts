import { computed, effect, inject, Injectable, signal, untracked } from '@angular/core';
import { Router } from '@angular/router';
import { Action, Store } from '@ngrx/store';
import { TranslateService } from '@ngx-translate/core';
import { filter, firstValueFrom, race, Subject, timer } from 'rxjs';
import { getMandant } from '@lumra-app/mandant/reducer';
import { NotificationService, UuidService } from '@lumra-app/providers';
import { WebsocketService } from '@lumra-app/websocket/websocket.service';
import { GESCHEITERTE } from 'app/command-outcomes.service';
import { holdsRecord } from 'vrek/json';
import { fotosIn } from '../bilder/foto-ids';
import { ZEIGEFRIST } from '../zeigefrist';
import type { Ausgang } from './command.service';
import { Fenster } from './fenster.service';

const PREFIX = 'Eingabe::';

/** So long after its answer the server may still refuse a command. What it does not show by then, it has refused. */
export const BEDENKZEIT = 5000;

/** What a user has entered into a form, from the first letter until no refusal can come any more. */
export interface Eintrag<T = unknown> {
  /** Also the id of the record that comes of it, where the app chooses that. An unchanged second attempt keeps it. */
  id: string;
  mandant?: string;
  /** The form, and the record that it is about. */
  formular: string;
  wert: T;
  /** What the form showed when the user began. */
  anfang: T;
  /** How the user is told of it, … */
  titel: string;
  /** … and the address where they find it. */
  seite: string;
  /** When it was typed or sent last, … */
  um: number;
  /** … and in which window. */
  fenster?: string;
  /** What was sent at the last attempt, … */
  versuch?: T;
  /** … and at others before the user changed it: each may have arrived, … */
  fruehere?: readonly T[];
  /** … fields of a record by which the server shows that it has arrived, where the id does not stand there, … */
  beweis?: object;
  /** … the command that brings it to the server without its form, … */
  befehl?: Action;
  /** … and whether the server did not want it: only the user can do something about that. */
  istAbgelehnt?: boolean;
  /**
   * It has left its form: on its way to the server, taken by it, or already seen there while the answer is still to come.
   */
  weg?: 'unterwegs' | 'angenommen' | 'gesehen';
  /** The hub was listening all the time and has told of no refusal. */
  sicher?: boolean;
}

/** What a form says of an entry. */
export type Entwurf<T> = Pick<Eintrag<T>, 'formular' | 'wert' | 'anfang' | 'titel'> & { seite?: string };

export const gleich = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);

/** Whether an entry was written on top of this one, which had been sent by then: it holds that already. */
const enthaelt = (naechster: Eintrag, vorheriger: Eintrag) =>
  naechster.formular === vorheriger.formular &&
  naechster.um > vorheriger.um &&
  gleich(naechster.anfang, vorheriger.wert);

/**
 * All that is entered into forms. It lies on the device, because a phone may end the app at any time.
 *
 * The server can refuse what it has taken, and tells that by the hub alone, a moment before or after its answer. So an
 * entry is kept until the hub has been listening for a while. One that was sent around a gap comes back into its form,
 * unless the server has shown the record meanwhile.
 *
 * What is being typed or sent in another window belongs to that, until it closes.
 */
@Injectable({ providedIn: 'root' })
export class Eintraege {
  private readonly uuids = inject(UuidService);
  private readonly notifications = inject(NotificationService);
  private readonly translate = inject(TranslateService);
  private readonly router = inject(Router);
  private readonly hub = inject(WebsocketService);
  private readonly fenster = inject(Fenster);
  private readonly mandant = inject(Store).selectSignal(getMandant);
  private readonly gescheiterte = inject(GESCHEITERTE);

  private readonly gespeicherte = signal<readonly Eintrag[]>([]);
  private readonly andereFenster = signal<readonly string[]>([]);
  private readonly hiesige = computed(() => this.gespeicherte().filter((each) => this.istHier(each)));
  /** Those of the tenant that the user works for, the one typed last first. */
  private readonly eigene = computed(() =>
    this.hiesige()
      .filter(({ mandant }) => mandant === this.mandant()?.mandant_id)
      .sort(neuesteZuerst),
  );
  /** All that the server does not have, as far as one knows, whatever the tenant and the window. */
  readonly ungesendete = computed(() =>
    this.gespeicherte()
      .filter(({ weg }) => !weg || weg === 'unterwegs')
      .sort(neuesteZuerst),
  );

  /** The form of an entry that had seemed lost. */
  readonly dochAngekommen = new Subject<string>();
  /** The hub has told of a refusal. */
  private readonly ablehnung = new Subject<void>();
  /** The server has shown the record of an entry with this id. */
  private readonly gezeigt = new Subject<string>();
  /** Their window closed before their answer came. The user hears of those that the server does not show meanwhile. */
  private unterbrochene: readonly string[] = [];

  private letzterMoment = 0;

  constructor() {
    this.einlesen();
    window.addEventListener('storage', () => this.einlesen());
    effect(() => {
      if (this.hub.verbundenSeit()) {
        untracked(() => this.hiesige().forEach(({ id, weg }) => weg === 'angenommen' && this.spaeterPruefen(id)));
        setTimeout(() => this.unterbrocheneMelden(), BEDENKZEIT);
      }
    });
  }

  /** Not in another window that is open. */
  istHier({ fenster = '' }: Eintrag): boolean {
    return !this.andereFenster().includes(fenster);
  }

  /** What lies in a form. An entry that came back while the next one was being written waits for its turn. */
  offener<T>(formular: string): Eintrag<T> | undefined {
    return this.eigene().find((each) => each.formular === formular && !each.weg) as Eintrag<T> | undefined;
  }

  /** What has left a form and may still come back. */
  gesendeter<T>(formular: string): Eintrag<T> | undefined {
    return this.eigene().find((each) => each.formular === formular && each.weg) as Eintrag<T> | undefined;
  }

  /** What belongs to the forms whose names begin so, the one typed last first. */
  mitAnfang<T>(anfang: string): Eintrag<T>[] {
    return this.eigene().filter(({ formular }) => formular.startsWith(anfang)) as Eintrag<T>[];
  }

  /** The ends of the names of those of them in which something lies that is not on its way: the ids of their records. */
  offeneMitAnfang(anfang: string): string[] {
    return this.mitAnfang(anfang)
      .filter(({ weg }) => !weg)
      .map(({ formular }) => formular.slice(anfang.length));
  }

  setzen<T>(entwurf: Entwurf<T>): Eintrag<T> {
    const { anfang, ...stand } = entwurf;
    const vorher = this.offener<T>(entwurf.formular) ?? { id: this.uuids.generateUUID(), anfang };
    return this.merken({
      mandant: this.mandant()?.mandant_id,
      seite: this.router.url,
      ...vorher,
      ...stand,
      um: this.jetzt(),
    });
  }

  /**
   * Takes an entry out of its form, into a place of its own if it must never return there. What was changed after an
   * attempt is another record than the one attempted.
   */
  abschicken<T>(eintrag: Eintrag<T>, ablage?: string): Eintrag<T> {
    const { wert, versuch, fruehere = [] } = eintrag;
    this.verwerfen(eintrag.id);
    const neuer =
      versuch === undefined || gleich(versuch, wert)
        ? eintrag
        : { ...eintrag, id: this.uuids.generateUUID(), fruehere: [...fruehere, versuch] };
    const formular = ablage === undefined ? eintrag.formular : `${ablage}::${neuer.id}`;
    return this.merken({ ...neuer, formular, um: this.jetzt(), versuch: wert, weg: 'unterwegs' });
  }

  aendern<T>(eintrag: Eintrag<T>, aenderung: Partial<Eintrag<T>>): Eintrag<T> {
    return this.merken({ ...eintrag, ...aenderung });
  }

  /** The answer to what was sent is here. Tells whether it has arrived, as far as one can know by now. */
  async beantworten({ id, um }: Eintrag, ausgang: Ausgang): Promise<boolean> {
    // It may have been refused and sent again meanwhile.
    const eintrag = this.hiesige().find((each) => each.id === id && each.um === um);
    if (eintrag?.weg === 'gesehen') {
      this.verwerfen(id);
      this.widerrufen(eintrag);
      return true;
    }
    if (eintrag?.weg !== 'unterwegs') {
      return false; // refused, or signed out
    }
    if (ausgang !== 'angenommen') {
      this.zurueck((each) => each === eintrag, ausgang === 'abgelehnt');
      return false;
    }
    this.merken({ ...eintrag, weg: 'angenommen' });
    const verbundenSeit = this.hub.verbundenSeit();
    if (verbundenSeit) {
      await firstValueFrom(race(this.ablehnung, this.gezeigt.pipe(filter((each) => each === id)), timer(ZEIGEFRIST)));
    }
    const danach = this.finde(id);
    if (danach?.weg === 'angenommen') {
      this.merken({
        ...danach,
        sicher: !!verbundenSeit && verbundenSeit < um && this.hub.verbundenSeit() === verbundenSeit,
      });
      this.spaeterPruefen(id);
    }
    const istAngekommen = !danach || !!danach.weg;
    if (istAngekommen) {
      this.widerrufen(eintrag);
    }
    return istAngekommen;
  }

  /** The server refuses something without saying what. Gives the names of all that is back in its form. */
  abgelehnt(): string[] {
    const betroffene = this.hiesige().filter(({ weg }) => weg === 'unterwegs' || weg === 'angenommen');
    this.zurueck((each) => each.versuch !== undefined && betroffene.includes(each), true);
    this.ablehnung.next();
    return [...new Set(betroffene.map(({ titel }) => titel))];
  }

  /** The server has shown this. An entry whose id is in it has arrived, whatever became of the answer. */
  gesehen(datensaetze: unknown): void {
    const versuchte = this.hiesige().filter(({ versuch, wert }) => versuch !== undefined && gleich(versuch, wert));
    const text = versuchte.length ? JSON.stringify(datensaetze) : '';
    versuchte
      .filter(({ id, beweis }) => text?.includes(id) || (beweis && holdsRecord(datensaetze, beweis)))
      .forEach((eintrag) => this.angekommen(eintrag));
  }

  /** The server has just this, from whomever. It may show it any number of times before the answer comes. */
  angekommen(eintrag: Eintrag): void {
    this.hiesige()
      .filter((each) => enthaelt(eintrag, each))
      .forEach((each) => this.angekommen(each));
    this.gezeigt.next(eintrag.id);
    if (eintrag.weg === 'unterwegs') {
      this.merken({ ...eintrag, weg: 'gesehen' });
    } else if (eintrag.weg !== 'gesehen') {
      this.verwerfen(eintrag.id);
    }
    if (!eintrag.weg && eintrag.versuch !== undefined && !this.unterbrochene.includes(eintrag.id)) {
      this.widerrufen(eintrag);
      void this.notifications.showMessage(this.translate.instant('formular.dochAngekommen', eintrag));
      this.dochAngekommen.next(eintrag.formular);
    }
  }

  /** The ids of all photos on this device that belong to an entry. */
  fotos(): string[] {
    return fotosIn(this.gespeicherte());
  }

  verwerfen(id: string): void {
    localStorage.removeItem(PREFIX + id);
    this.gespeicherte.update((alle) => alle.filter((each) => each.id !== id));
  }

  /** Whoever signs in next on this device must not find them. */
  alleVerwerfen(): void {
    this.gespeicherte().forEach(({ id }) => this.verwerfen(id));
  }

  /** No two are of the same moment: they would change places at the next attempt. */
  private jetzt(): number {
    this.letzterMoment = Math.max(Date.now(), this.letzterMoment + 1);
    return this.letzterMoment;
  }

  private merken<T>(eintrag: Eintrag<T>): Eintrag<T> {
    const hiesiger = { ...eintrag, fenster: this.fenster.id };
    localStorage.setItem(PREFIX + eintrag.id, JSON.stringify(hiesiger));
    this.gespeicherte.update((alle) => [...alle.filter(({ id }) => id !== eintrag.id), hiesiger]);
    return hiesiger;
  }

  private einlesen(): void {
    const gespeicherte = leseEintraege();
    this.gespeicherte.set(gespeicherte);
    for (const fenster of new Set(gespeicherte.map((each) => each.fenster ?? ''))) {
      if (fenster !== this.fenster.id && !this.andereFenster().includes(fenster)) {
        this.andereFenster.update((andere) => [...andere, fenster]);
        this.fenster.wennGeschlossen(fenster, () => this.uebernehmen(fenster));
      }
    }
  }

  /** The window has closed, or the phone has ended the app: what it had under way lies in its form again. */
  private uebernehmen(fenster: string): void {
    this.andereFenster.update((andere) => andere.filter((each) => each !== fenster));
    const eintraege = this.hiesige().filter((each) => (each.fenster ?? '') === fenster);
    const unterwegs = this.zurueck((each) => each.weg === 'unterwegs' && eintraege.includes(each));
    const versuchte = unterwegs.filter(({ versuch }) => versuch !== undefined);
    this.unterbrochene = [...this.unterbrochene, ...versuchte.map(({ id }) => id)];
    eintraege.filter(({ weg }) => weg === 'angenommen').forEach(({ id }) => this.spaeterPruefen(id));
    eintraege.filter(({ weg }) => weg === 'gesehen').forEach(({ id }) => this.verwerfen(id));
  }

  private spaeterPruefen(id: string): void {
    setTimeout(() => {
      const eintrag = this.finde(id);
      const verbundenSeit = this.hub.verbundenSeit();
      if (eintrag?.weg !== 'angenommen') {
        return;
      }
      if (eintrag.sicher) {
        this.verwerfen(id);
      } else if (verbundenSeit) {
        this.melden(this.zurueck((each) => each === eintrag));
      } // without the hub nobody knows: the next connection asks again
    }, BEDENKZEIT);
  }

  /** Gives what is back in its form. */
  private zurueck(welche: (eintrag: Eintrag) => boolean, istAbgelehnt?: boolean): Eintrag[] {
    const zurueckgekommene = this.hiesige().filter(welche);
    for (const { id } of zurueckgekommene) {
      const eintrag = this.finde(id)!; // perhaps changed by the one before
      const naechster = this.hiesige().find((each) => enthaelt(each, eintrag));
      if (naechster) {
        this.verwerfen(eintrag.id);
        this.merken({ ...naechster, anfang: eintrag.anfang });
      } else {
        this.merken({ ...eintrag, weg: undefined, sicher: undefined, istAbgelehnt });
      }
    }
    return zurueckgekommene;
  }

  private unterbrocheneMelden(): void {
    const ungewisse = this.hiesige().filter(({ id }) => this.unterbrochene.includes(id));
    this.unterbrochene = [];
    this.melden(ungewisse);
  }

  /** Nobody can say now whether they have arrived. */
  melden(ungewisse: readonly Eintrag[]): void {
    const text = this.translate.instant('formular.vielleichtNichtAngekommen');
    // What has its command leaves again by itself: there is nothing for the user to do.
    ungewisse.forEach(({ befehl, titel }) => !befehl && void this.notifications.showError(text, titel));
  }

  /** The user was told that it did not arrive. What else has failed of the same record remains so. */
  widerrufen({ titel }: Pick<Eintrag, 'titel'>): void {
    const offene = this.hiesige().filter(({ versuch, weg }) => versuch !== undefined && !weg);
    if (![...offene, ...this.gescheiterte].some((each) => each.titel === titel)) {
      this.notifications.withdrawError(titel);
    }
  }

  finde<T>(id: string): Eintrag<T> | undefined {
    return this.hiesige().find((each) => each.id === id) as Eintrag<T> | undefined;
  }
}

const neuesteZuerst = (a: Eintrag, b: Eintrag) => b.um - a.um;

function leseEintraege(): Eintrag[] {
  return Object.keys(localStorage)
    .filter((key) => key.startsWith(PREFIX))
    .flatMap((key) => {
      try {
        return [JSON.parse(localStorage.getItem(key)!) as Eintrag];
      } catch {
        return [];
      }
    });
}
