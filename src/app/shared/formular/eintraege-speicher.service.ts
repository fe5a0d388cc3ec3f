import { computed, inject, Injectable, signal } from '@angular/core';
import type { Eintrag } from './eintrag';
import { Fenster } from './fenster.service';

const PREFIX = 'Eingabe::';

/**
 * Keeps entries on the device, because a phone may end the app at any time. What is being typed or sent in another window
 * belongs to that, until it closes.
 */
@Injectable({ providedIn: 'root' })
export class EintraegeSpeicher {
  private readonly fenster = inject(Fenster);
  private readonly gespeicherte = signal<readonly Eintrag[]>([]);
  private readonly andereFenster = signal<readonly string[]>([]);

  readonly alle = this.gespeicherte.asReadonly();
  readonly hiesige = computed(() => this.alle().filter((each) => this.istHier(each)));

  /** To be called once, with what becomes of the entries of a window that has closed. */
  beginnen(uebernehmen: (eintraege: readonly Eintrag[]) => void): void {
    const einlesen = () => {
      this.gespeicherte.set(leseEintraege());
      for (const fenster of new Set(this.alle().map((each) => each.fenster ?? ''))) {
        if (fenster !== this.fenster.id && !this.andereFenster().includes(fenster)) {
          this.andereFenster.update((andere) => [...andere, fenster]);
          this.fenster.wennGeschlossen(fenster, () => {
            this.andereFenster.update((andere) => andere.filter((each) => each !== fenster));
            uebernehmen(this.hiesige().filter((each) => (each.fenster ?? '') === fenster));
          });
        }
      }
    };
    window.addEventListener('storage', einlesen);
    einlesen();
  }

  istHier({ fenster = '' }: Eintrag): boolean {
    return !this.andereFenster().includes(fenster);
  }

  merken<T>(eintrag: Eintrag<T>): Eintrag<T> {
    const hiesiger = { ...eintrag, fenster: this.fenster.id };
    localStorage.setItem(PREFIX + eintrag.id, JSON.stringify(hiesiger));
    this.gespeicherte.update((alle) => [...alle.filter(({ id }) => id !== eintrag.id), hiesiger]);
    return hiesiger;
  }

  verwerfen(id: string): void {
    localStorage.removeItem(PREFIX + id);
    this.gespeicherte.update((alle) => alle.filter((each) => each.id !== id));
  }
}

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
