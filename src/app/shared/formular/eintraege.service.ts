import { computed, effect, inject, Injectable, signal, untracked } from '@angular/core';
import { Store } from '@ngrx/store';
import { TranslateService } from '@ngx-translate/core';
import { firstValueFrom, race, Subject, timer } from 'rxjs';
import { getMandant } from '@lumra-app/mandant/reducer';
import { NotificationService, UuidService } from '@lumra-app/providers';
import { WebsocketService } from '@lumra-app/websocket/websocket.service';

const PREFIX = 'Eintrag::';

/** How long after its answer the server may still refuse what it has taken, … */
const BEDENKZEIT = 5000;
/** … and how long a form waits for the hub's word on it before it thanks. */
const GEDULD = 500;
/** So long may a command that was given up still reach the server. */
const NACHZUEGLER = 60_000;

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
  /** When it was typed or sent last. */
  um: number;
  /** How the user is told of it. */
  titel?: string;
  /** What was sent at the last attempt. */
  versuch?: T;
  /**
   * It has left its form: on its way to the server, taken by it, or already seen there while the answer is still to come.
   */
  weg?: 'unterwegs' | 'angenommen' | 'angekommen';
  /** The hub has told of a success since. */
  bestaetigt?: boolean;
}

export const gleich = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);

/**
 * All that is entered into forms. It lies on the device, because a phone may end the app at any time.
 *
 * The server can refuse what it has taken, and tells that by the hub alone, a moment before or after its answer. So an
 * entry is kept until the hub has been listening for a while. One that was sent around a gap comes back into its form,
 * unless the hub had told of its success before, or the server has shown the record meanwhile.
 */
@Injectable({ providedIn: 'root' })
export class Eintraege {
  private readonly uuids = inject(UuidService);
  private readonly notifications = inject(NotificationService);
  private readonly translate = inject(TranslateService);
  private readonly hub = inject(WebsocketService);
  private readonly mandant = inject(Store).selectSignal(getMandant);

  private readonly alle = signal<readonly Eintrag[]>(gespeicherte());
  /** Those of the tenant that the user works for, the one typed last first. */
  private readonly eigene = computed(() =>
    this.alle()
      .filter(({ mandant }) => mandant === this.mandant()?.mandant_id)
      .sort((a, b) => b.um - a.um),
  );

  /** The hub has told how a command of this user ended. */
  private readonly urteil = new Subject<void>();
  private vorletzterBefehlUm = 0;
  private letzterBefehlUm = 0;
  /** The last attempt that nobody waits for any more: it may still succeed, and seem to be another. */
  private aufgegebenUm = Math.max(
    0,
    ...this.alle()
      .filter(({ versuch, weg }) => versuch !== undefined && weg !== 'angenommen')
      .map(({ um }) => um),
  );
  /** The app ended before their answer came. The user hears of those that the server does not show meanwhile. */
  private readonly unterbrochene = this.alle().filter(({ weg }) => weg === 'unterwegs');

  constructor() {
    this.zurueck(({ weg }) => weg === 'unterwegs');
    // Another window of the browser has its hands on the same entries.
    window.addEventListener('storage', () => this.alle.set(gespeicherte()));
    effect(() => {
      if (this.hub.verbundenSeit()) {
        untracked(() => this.alle().forEach(({ id, weg }) => weg === 'angenommen' && this.spaeterPruefen(id)));
        setTimeout(() => this.melden(this.unterbrochene.splice(0).filter(({ id }) => this.finde(id))), BEDENKZEIT);
      }
    });
  }

  /** What lies in a form. An entry that came back while the next one was being written waits for its turn. */
  offener<T>(formular: string): Eintrag<T> | undefined {
    return this.eigene().find((each) => each.formular === formular && !each.weg) as Eintrag<T> | undefined;
  }

  /** What has left a form and may still come back. */
  gesendeter<T>(formular: string): Eintrag<T> | undefined {
    return this.eigene().find((each) => each.formular === formular && each.weg) as Eintrag<T> | undefined;
  }

  /** What lies in the forms whose names begin so, the one typed last first. */
  offene(anfang: string): Eintrag[] {
    return this.eigene().filter(({ formular, weg }) => !weg && formular.startsWith(anfang));
  }

  setzen<T>(formular: string, wert: T, anfang: T): Eintrag<T> {
    const neu = { id: this.uuids.generateUUID(), mandant: this.mandant()?.mandant_id, formular, anfang };
    return this.merken({ ...(this.offener<T>(formular) ?? neu), wert, um: Date.now() });
  }

  /** Takes an entry out of its form. What was changed after an attempt is another record than the one attempted. */
  abschicken<T>(eintrag: Eintrag<T>, titel: string): Eintrag<T> {
    const { wert, versuch } = eintrag;
    this.verwerfen(eintrag.id);
    const id = versuch === undefined || gleich(versuch, wert) ? eintrag.id : this.uuids.generateUUID();
    return this.merken({ ...eintrag, id, titel, um: Date.now(), versuch: wert, weg: 'unterwegs' });
  }

  /** The answer to what was sent is here. Tells whether it has arrived, as far as one can know by now. */
  async beantworten({ id, um }: Eintrag, angenommen: boolean): Promise<boolean> {
    // It may have been refused and sent again meanwhile.
    const eintrag = this.alle().find((each) => each.id === id && each.um === um);
    if (eintrag?.weg === 'angekommen') {
      this.verwerfen(id);
      this.widerrufen(eintrag);
      return true;
    }
    if (eintrag?.weg !== 'unterwegs') {
      return false; // refused, or signed out
    }
    if (!angenommen) {
      this.aufgegebenUm = Date.now();
      this.zurueck((each) => each === eintrag);
      return false;
    }
    this.merken({ ...eintrag, weg: 'angenommen' });
    this.spaeterPruefen(id);
    if (!eintrag.bestaetigt && this.hub.verbundenSeit()) {
      await firstValueFrom(race(this.urteil, timer(GEDULD)));
    }
    const danach = this.finde(id);
    return !danach || !!danach.weg;
  }

  /** A command leaves for the server, of a form or any other. */
  befehlGegeben(): void {
    this.vorletzterBefehlUm = this.letzterBefehlUm;
    this.letzterBefehlUm = Date.now();
  }

  /** A command has succeeded. The server does not say which: that is known only where it can be no other. */
  gelungen(): void {
    const [eintrag, ...andere] = this.alle().filter(({ weg, bestaetigt }) => weg && !bestaetigt);
    const istEindeutig = eintrag && !andere.length && this.vorletzterBefehlUm < eintrag.um - BEDENKZEIT;
    if (istEindeutig && Date.now() - this.aufgegebenUm > NACHZUEGLER) {
      this.merken({ ...eintrag, bestaetigt: true });
    }
    this.urteil.next();
  }

  /** The server refuses something without saying what. Gives the names of all that is back in its form. */
  abgelehnt(): string[] {
    const abgelehnte = this.zurueck(({ weg }) => weg === 'unterwegs' || weg === 'angenommen');
    this.urteil.next();
    return [...new Set(abgelehnte.map(({ titel = '' }) => titel))];
  }

  /** The server has shown this. An entry whose id is in it has arrived, whatever became of the answer. */
  gesehen(datensaetze: unknown): void {
    const versuchte = this.alle().filter(({ versuch, wert }) => versuch !== undefined && gleich(versuch, wert));
    const text = versuchte.length ? JSON.stringify(datensaetze) : '';
    versuchte.filter(({ id }) => text?.includes(id)).forEach((eintrag) => this.angekommen(eintrag));
  }

  /** The server has just this, from whomever. */
  angekommen(eintrag: Eintrag): void {
    if (eintrag.weg === 'unterwegs') {
      this.merken({ ...eintrag, weg: 'angekommen' });
    } else {
      this.verwerfen(eintrag.id);
    }
    const istGemeldet = eintrag.versuch !== undefined && !this.unterbrochene.some(({ id }) => id === eintrag.id);
    if (!eintrag.weg && istGemeldet) {
      this.widerrufen(eintrag);
      void this.notifications.showMessage(this.translate.instant('formular.dochAngekommen', eintrag));
    }
  }

  /** The record has another name from now on: what lies in its forms, or has left them, goes with it. */
  umbenennen(vorher: string, nachher: string): void {
    this.alle()
      .filter(({ formular }) => formular.startsWith(vorher))
      .forEach((eintrag) => this.merken({ ...eintrag, formular: nachher + eintrag.formular.slice(vorher.length) }));
  }

  /** The ids of all photos on this device that belong to an entry. */
  fotos(): string[] {
    return JSON.stringify(this.alle()).match(/foto:[\w-]+\.jpeg/g) ?? [];
  }

  verwerfen(id: string): void {
    localStorage.removeItem(PREFIX + id);
    this.alle.update((alle) => alle.filter((each) => each.id !== id));
  }

  /** Whoever signs in next on this device must not find them. */
  alleVerwerfen(): void {
    this.alle().forEach(({ id }) => this.verwerfen(id));
  }

  private merken<T>(eintrag: Eintrag<T>): Eintrag<T> {
    localStorage.setItem(PREFIX + eintrag.id, JSON.stringify(eintrag));
    this.alle.update((alle) => [...alle.filter(({ id }) => id !== eintrag.id), eintrag]);
    return eintrag;
  }

  private spaeterPruefen(id: string): void {
    setTimeout(() => {
      const eintrag = this.finde(id);
      const verbundenSeit = this.hub.verbundenSeit();
      if (eintrag?.weg !== 'angenommen' || !verbundenSeit) {
        return; // without the hub nobody knows: the next connection asks again
      }
      if (eintrag.bestaetigt || verbundenSeit < eintrag.um) {
        this.verwerfen(id);
      } else {
        this.melden(this.zurueck((each) => each === eintrag));
      }
    }, BEDENKZEIT);
  }

  /** Gives what is back in its form. */
  private zurueck(welche: (eintrag: Eintrag) => boolean): Eintrag[] {
    const zurueckgekommene = this.alle().filter(welche);
    for (const eintrag of zurueckgekommene) {
      // What was written on top of it holds it already.
      const naechster = this.alle().find(
        ({ formular, weg, anfang }) => formular === eintrag.formular && !weg && gleich(anfang, eintrag.wert),
      );
      if (naechster) {
        this.verwerfen(eintrag.id);
        this.merken({ ...naechster, anfang: eintrag.anfang });
      } else {
        this.merken({ ...eintrag, weg: undefined, bestaetigt: undefined });
      }
    }
    return zurueckgekommene;
  }

  private melden(ungewisse: readonly Eintrag[]): void {
    const text = this.translate.instant('formular.vielleichtNichtAngekommen');
    ungewisse.forEach(({ titel }) => void this.notifications.showError(text, titel));
  }

  /** The user was told that it did not arrive. */
  private widerrufen({ titel = '' }: Eintrag): void {
    if (!this.alle().some((each) => each.titel === titel && each.versuch !== undefined && !each.weg)) {
      this.notifications.withdrawError(titel);
    }
  }

  private finde(id: string): Eintrag | undefined {
    return this.alle().find((each) => each.id === id);
  }
}

function gespeicherte(): Eintrag[] {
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
