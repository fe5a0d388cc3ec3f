import { inject, InjectionToken, signal } from '@angular/core';
import { Action, Store } from '@ngrx/store';
import { firstValueFrom } from 'rxjs';
import { CommandOutcomes } from 'app/command-outcomes.service';
import { questionKey } from 'vrek/store';

/** The records whose screen does not show yet what came of the last command. Whoever leaves it may soon be back. */
const LAUFENDE = new InjectionToken('Records with a command', { factory: () => signal<readonly string[]>([]) });

/**
 * Commands of which each decides what the next one would do: there is no other for a record until the screen shows what
 * came of the last. To be made in the page's injection context.
 */
export class Befehlsfolge {
  private readonly laufende = inject(LAUFENDE);
  private readonly outcomes = inject(CommandOutcomes);
  private readonly store = inject(Store);

  /** `frage` is how the screen loads its record, as it does after each command. */
  constructor(private readonly frage: () => Action) {}

  /** In a list, `teil` says which of its records. */
  readonly laeuft = (teil = ''): boolean => this.laufende().some((each) => each === questionKey(this.frage()) + teil);

  /** Takes a command or the screen's action for one, and tells whether the server has taken it. */
  async geben(befehl: Action, teil = ''): Promise<boolean> {
    if (this.laeuft(teil)) {
      return false;
    }
    const frage = this.frage();
    const datensatz = questionKey(frage) + teil;
    this.laufende.update((alle) => [...alle, datensatz]);
    const [ausgang, gezeigt] = [this.outcomes.of(befehl), this.outcomes.of(befehl, frage)].map((ausgang$) =>
      firstValueFrom(ausgang$, { defaultValue: null }),
    );
    this.store.dispatch(befehl);
    void gezeigt.then(() => this.laufende.update((alle) => alle.filter((each) => each !== datensatz)));
    return (await ausgang) === 'angenommen';
  }
}
