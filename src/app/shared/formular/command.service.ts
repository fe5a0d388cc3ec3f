import { inject, Injectable } from '@angular/core';
import { Actions } from '@ngrx/effects';
import { Action, Store } from '@ngrx/store';
import { filter, firstValueFrom, map } from 'rxjs';

type Answer = Action & Record<string, unknown>;

/** What a handler gives a command along as `optPayload`: what it is about, and the screen's action that it answers. */
export interface Anlass<A extends Action = Action> {
  titel: string;
  action: A;
}

/** For forms: they keep what was typed until the server has taken it. */
@Injectable({ providedIn: 'root' })
export class CommandService {
  private readonly store = inject(Store);
  private readonly actions$ = inject(Actions);

  /**
   * Dispatches the request action of a command and tells whether the server has taken this very one. The user hears of
   * a failure without the form's doing.
   */
  send(command: Action): Promise<boolean> {
    const success = `${command.type} erfolgreich`;
    const failure = command.type.replace(/laden$/, 'Ladefehler');
    return this.dispatch(
      command,
      (answer) =>
        (answer.type === success || answer.type === failure) &&
        // An outcome carries the arguments of its request, the body as the same object.
        Object.entries(command).every(([name, value]) => name === 'type' || answer[name] === value),
    );
  }

  /** The same for a screen whose handler makes the command of the screen's action, see `Anlass`. */
  sendFor(action: Action): Promise<boolean> {
    return this.dispatch(
      action,
      ({ type, optPayload }) => (optPayload as Anlass | null)?.action === action && !type.endsWith('laden'),
    );
  }

  private dispatch(action: Action, isOutcome: (answer: Answer) => boolean): Promise<boolean> {
    const outcome = firstValueFrom(
      this.actions$.pipe(
        filter(isOutcome),
        map(({ type }) => type.endsWith('erfolgreich')),
      ),
      { defaultValue: false },
    );
    this.store.dispatch(action);
    return outcome;
  }
}
