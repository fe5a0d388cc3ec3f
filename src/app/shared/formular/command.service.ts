import { inject, Injectable } from '@angular/core';
import { Actions, ofType } from '@ngrx/effects';
import { Action, Store } from '@ngrx/store';
import { filter, firstValueFrom, map, takeUntil } from 'rxjs';
import { APP_RESET_ACTION } from '@lumra-app/appstart/actions';
import { operationOf, type RequestError } from 'vrek/store';

type Answer = Action & Record<string, unknown>;

/** What the user reads of a command that has failed. */
export const nichtUebertragen =
  'Die Aktion konnte nicht übertragen werden. Bitte prüfe die Verbindung und versuche es erneut.';

/** What a command is about. Whoever sends it may give this along as `optPayload`. */
export interface Betreff {
  titel: string;
  /** It is sent again by itself, and its screen says so: only that the server does not want it is worth a notice. */
  wartet?: boolean;
  /** The id of the words that say on the screen that this command has failed: while they are in sight there is no notice. */
  gesagtIn?: string;
}

/** The same from a handler, with the screen's action that the command answers. */
export interface Anlass<A extends Action = Action> extends Betreff {
  action: A;
}

/** How a command has ended, as far as one knows. One that did not arrive may do so later. */
export type Ausgang = 'angenommen' | 'abgelehnt' | 'verloren';

/** For forms: they keep what was typed until the server has taken it. */
@Injectable({ providedIn: 'root' })
export class CommandService {
  private readonly store = inject(Store);
  private readonly actions$ = inject(Actions);

  /**
   * Dispatches the request action of a command, or the screen's action for which a handler makes one, and tells whether
   * the server has taken this very one. The user hears of a failure without the form's doing.
   */
  async send(command: Action): Promise<boolean> {
    return (await this.ausgang(command)) === 'angenommen';
  }

  /** The same in more detail. The command leaves at once. */
  ausgang(command: Action): Promise<Ausgang> {
    const outcome = firstValueFrom(
      this.actions$.pipe(
        filter((answer: Answer) => istAntwort(answer, command)),
        map(ausgangOf),
        takeUntil(this.actions$.pipe(ofType(APP_RESET_ACTION))), // whoever signs out gets no answer
      ),
      { defaultValue: 'verloren' as const },
    );
    this.store.dispatch(command);
    return outcome;
  }
}

/** An outcome carries the arguments of its request, the body as the same object. */
export function istAntwort(answer: Answer, request: Action): boolean {
  const operation = operationOf(answer);
  return (
    (operation?.state === 'succeeded' || operation?.state === 'failed') &&
    ((answer['optPayload'] as Anlass | null)?.action === request ||
      (operation.request === request.type &&
        Object.entries(request).every(([name, value]) => name === 'type' || answer[name] === value)))
  );
}

/** What the answer to a command says of it. */
export const ausgangOf = (answer: Answer): Ausgang =>
  operationOf(answer)?.state === 'succeeded'
    ? 'angenommen'
    : istAblehnung(answer['payload'] as RequestError)
      ? 'abgelehnt'
      : 'verloren';

/** The server has understood a command and does not want it: it will not want it later either. */
export const istAblehnung = (error: RequestError | null | undefined): boolean =>
  !!error?.status && error.status >= 400 && error.status < 500 && ![401, 408, 429].includes(error.status);
