import { computed, inject, signal } from '@angular/core';
import { Actions, ofType } from '@ngrx/effects';
import type { Action } from '@ngrx/store';
import { filter, firstValueFrom, map, merge, takeUntil, timer } from 'rxjs';
import { WS_COMMAND_FAILED } from 'app/websocket.actions';
import { questionKey } from 'vrek/store';
import { CommandService, istAntwort } from './command.service';

/** So long the next command waits for the screen to show what came of the last one: on a weak network that can hang. */
const GEDULD = 5000;

/**
 * Commands of which each decides what the next one would do: there is no other for a record until the screen shows what
 * came of the last. To be made in the page's injection context.
 */
export class Befehlsfolge {
  private readonly actions$ = inject(Actions);
  private readonly commands = inject(CommandService);
  private readonly erwartete = signal<Action | null>(null);

  readonly laeuft = computed(() => {
    const erwartete = this.erwartete();
    return !!erwartete && questionKey(erwartete) === questionKey(this.frage());
  });

  /** `frage` is how the screen loads its record, as it does after each command. */
  constructor(private readonly frage: () => Action) {}

  /** Tells whether the server has taken the command. */
  async geben(befehl: Action): Promise<boolean> {
    if (this.laeuft()) {
      return false;
    }
    const frage = this.frage();
    this.erwartete.set(frage);
    const abgelehnt$ = this.actions$.pipe(ofType(WS_COMMAND_FAILED)); // the hub may tell before the answer comes
    const angekommen = await firstValueFrom(merge(this.commands.send(befehl), abgelehnt$.pipe(map(() => false))));
    const gezeigt = angekommen ? this.antwort(frage) : Promise.resolve();
    void gezeigt.then(() => this.erwartete.update((erwartete) => (erwartete === frage ? null : erwartete)));
    return angekommen;
  }

  /** The load that follows the command; or the hub tells that it was refused after all. */
  private async antwort(frage: Action): Promise<void> {
    const gemeldet$ = this.actions$.pipe(
      filter((action) => action.type === WS_COMMAND_FAILED || istAntwort(action, frage)),
      takeUntil(timer(GEDULD)),
    );
    await firstValueFrom(gemeldet$, { defaultValue: null });
  }
}
