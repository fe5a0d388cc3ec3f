import { computed, effect, inject, Injectable, signal, untracked } from '@angular/core';
import { Store } from '@ngrx/store';
import { TranslateService } from '@ngx-translate/core';
import { getMandant } from '@lumra-app/mandant/reducer';
import { NotificationService, UuidService } from '@lumra-app/providers';
import { WebsocketService } from '@lumra-app/websocket/websocket.service';

const PREFIX = 'Eintrag::';

/** How long after its answer the server may still refuse what it has taken. */
const BEDENKZEIT = 5000;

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
}

export const gleich = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);

/**
 * All that is entered into forms. It lies on the device, because a phone may end the app at any time.
 *
 * The server can refuse what it has taken, and tells that by the hub alone, a moment before or after its answer. So an
 * entry is kept until the hub has been listening for a while; one that was sent around a gap comes back into its form,
 * unless the server has shown the record meanwhile.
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

  constructor() {
    // The app ended before the answer came: nobody waits for it any more.
    const unterbrochene = this.zurueck(({ weg }) => weg === 'unterwegs');
    effect(() => {
      if (this.hub.verbundenSeit()) {
        untracked(() => {
          this.melden(unterbrochene.splice(0));
          this.alle().forEach(({ id, weg }) => weg === 'angenommen' && this.spaeterPruefen(id));
        });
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

  /** The forms whose names begin so and in which something lies, the one typed into last first. */
  offeneFormulare(anfang: string): string[] {
    return this.eigene()
      .filter(({ formular, weg }) => !weg && formular.startsWith(anfang))
      .map(({ formular }) => formular);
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

  /** The answer is here. Tells whether the entry has arrived, as far as one can know by now. */
  beantworten(id: string, angenommen: boolean): boolean {
    const eintrag = this.alle().find((each) => each.id === id);
    if (eintrag?.weg === 'angekommen') {
      this.verwerfen(id);
      return true;
    }
    if (eintrag?.weg !== 'unterwegs') {
      return false; // refused, or signed out
    }
    if (angenommen) {
      this.merken({ ...eintrag, weg: 'angenommen' });
      this.spaeterPruefen(id);
    } else {
      this.zurueck((each) => each === eintrag);
    }
    return angenommen;
  }

  /** The server refuses something without saying what. Gives the names of all that is back in its form. */
  abgelehnt(): string[] {
    return this.zurueck(({ weg }) => weg === 'unterwegs' || weg === 'angenommen');
  }

  /** The server has shown this. An entry whose id is in it has arrived, whatever became of the answer. */
  gesehen(datensaetze: unknown): void {
    const versuchte = this.alle().filter(({ versuch, wert }) => versuch !== undefined && gleich(versuch, wert));
    const text = versuchte.length ? JSON.stringify(datensaetze) : '';
    for (const eintrag of versuchte.filter(({ id }) => text?.includes(id))) {
      if (eintrag.weg === 'unterwegs') {
        this.merken({ ...eintrag, weg: 'angekommen' });
      } else {
        this.verwerfen(eintrag.id);
      }
      if (!eintrag.weg) {
        void this.notifications.showMessage(this.translate.instant('formular.dochAngekommen', eintrag));
      }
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
      const eintrag = this.alle().find((each) => each.id === id);
      const verbundenSeit = this.hub.verbundenSeit();
      if (eintrag?.weg !== 'angenommen' || !verbundenSeit) {
        return; // without the hub nobody knows: the next connection asks again
      }
      if (verbundenSeit < eintrag.um) {
        this.verwerfen(id);
      } else {
        this.melden(this.zurueck((each) => each === eintrag));
      }
    }, BEDENKZEIT);
  }

  /** Gives the names of what is back in its form. */
  private zurueck(welche: (eintrag: Eintrag) => boolean): string[] {
    return this.alle()
      .filter(welche)
      .map((eintrag) => {
        // What was written on top of it holds it already.
        const naechster = this.alle().find(
          ({ formular, weg, anfang }) => formular === eintrag.formular && !weg && gleich(anfang, eintrag.wert),
        );
        if (naechster) {
          this.verwerfen(eintrag.id);
        } else {
          this.merken({ ...eintrag, weg: undefined });
        }
        return eintrag.titel ?? '';
      });
  }

  private melden(titel: readonly string[]): void {
    if (titel.length) {
      const text = this.translate.instant('formular.vielleichtNichtAngekommen');
      void this.notifications.showError(text, [...new Set(titel)].join(', '));
    }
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
