import { inject, Injectable } from '@angular/core';
import { Actions } from '@ngrx/effects';
import { Action, Store } from '@ngrx/store';
import { filter, firstValueFrom, map } from 'rxjs';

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
    const outcome = firstValueFrom(
      this.actions$.pipe(
        filter(({ type }) => type === success || type === failure),
        // An outcome carries the arguments of its request, the body as the same object.
        filter((answer: Action & Record<string, unknown>) =>
          Object.entries(command).every(([name, value]) => name === 'type' || answer[name] === value),
        ),
        map(({ type }) => type === success),
      ),
    );
    this.store.dispatch(command);
    return outcome;
  }
}
