import { afterNextRender, inject, Injectable, Injector } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Action, Store } from '@ngrx/store';
import { filter, tap } from 'rxjs';
import { APP_RESET_ACTION, START_APP_ACTION } from '@lumra-app/appstart/actions';
import { AuthService } from '@lumra-app/auth';
import * as op from '@lumra-app/clients/benutzerverwaltung';
import { POST_CORONA_CERT_VALIDATION_FEHLER } from '@lumra-app/clients/einlasskontrolle';
import { NotificationService } from '@lumra-app/providers';
import { operationOf, type RequestError } from 'vrek/store';
import { commandProofs, type Proof } from './command-proofs';
import { CommandsUnderWay } from './commands-under-way.service';
import { getBenutzer } from './operativ/app-state/app.state.reducer';
import { istAblehnung } from './shared/formular/command.service';
import { Eintraege } from './shared/formular/eintraege.service';
import { LOST_COMMAND_KEY } from './storage-keys';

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

type Answer = Action & { payload?: unknown; optPayload?: Betreff | null };

/** A command that the server may have taken although its answer was lost. */
interface Watched {
  body: unknown;
  isProven: Proof;
  isSeen?: boolean;
  /** What the user was told of, once it has failed. */
  failed?: Pick<Betreff, 'titel'>;
}

/** The same object in a command and in its outcome. */
const bodyOf = (action: Answer) =>
  Object.entries(action).find(([name]) => !['type', 'payload', 'optPayload'].includes(name))?.[1] as unknown;

/** The app itself sends the first two; the admission screen shows for itself that a certificate was not checked. */
const withoutToast: string[] = [
  op.POST_REGISTRIERE_PUSH_NOTIFICATION_FEHLER,
  op.POST_SCHREIBE_SCANNERLOG_FEHLER,
  POST_CORONA_CERT_VALIDATION_FEHLER,
];

/**
 * Screens leave as soon as a command is on its way. Whoever believes that a report was saved must hear when it was
 * not, on whatever screen they are by then.
 */
@Injectable()
export class FailedCommandEffects {
  private readonly actions$ = inject(Actions);
  private readonly authService = inject(AuthService);
  private readonly commandsUnderWay = inject(CommandsUnderWay);
  private readonly eintraege = inject(Eintraege);
  private readonly notificationService = inject(NotificationService);
  private readonly injector = inject(Injector);
  private readonly benutzer = inject(Store).selectSignal(getBenutzer);
  private watched: Watched[] = [];

  /** From the moment a command leaves: the screen can show it before its failure is known. */
  readonly proofs$ = createEffect(
    () =>
      this.actions$.pipe(
        tap((action: Answer) => {
          const operation = operationOf(action);
          if (action.type === APP_RESET_ACTION) {
            this.watched = [];
          } else if (operation?.isCommand && operation.state === 'requested') {
            const body = bodyOf(action);
            const isProven = commandProofs[action.type]?.(body as never, this.benutzer()?.benutzer_id);
            this.watched = isProven ? [...this.watched, { body, isProven }] : this.watched;
          } else if (operation?.isCommand && operation.state === 'succeeded') {
            this.watched = this.watched.filter(({ body }) => body !== bodyOf(action));
          } else if (operation?.state === 'succeeded') {
            this.see(action);
          }
        }),
      ),
    { dispatch: false },
  );

  readonly failedCommand$ = createEffect(
    () =>
      this.actions$.pipe(
        filter((action: Answer) => {
          const operation = operationOf(action);
          return !!operation?.isCommand && operation.state === 'failed';
        }),
        filter(({ type }) => !withoutToast.includes(type)),
        filter(({ payload, optPayload }) => !optPayload?.wartet || istAblehnung(payload as RequestError)),
        filter((action) => !this.hasArrived(action)),
        tap(({ optPayload }) => void this.melden(optPayload)),
      ),
    { dispatch: false },
  );

  /** The way to the sign-in page cuts off what the server has not refused by then. */
  readonly ohneSitzung$ = createEffect(
    () =>
      this.actions$.pipe(
        filter(() => this.commandsUnderWay.count > 0 && !this.authService.hasValidToken()),
        tap(() => sessionStorage.setItem(LOST_COMMAND_KEY, 'true')),
      ),
    { dispatch: false },
  );

  readonly nachNeuerAnmeldung$ = createEffect(
    () =>
      this.actions$.pipe(
        ofType(START_APP_ACTION),
        filter(() => sessionStorage.getItem(LOST_COMMAND_KEY) !== null),
        tap(() => {
          sessionStorage.removeItem(LOST_COMMAND_KEY);
          void this.notificationService.showError(
            'Deine Anmeldung war beendet. Bitte sieh nach, ob deine letzte Aktion angekommen ist.',
          );
        }),
      ),
    { dispatch: false },
  );

  /** Whether the server has shown it before its failure was known. Else its notice goes once the server does. */
  private hasArrived(failure: Answer): boolean {
    const watched = this.watched.find(({ body }) => body === bodyOf(failure));
    if (watched?.isSeen) {
      this.watched = this.watched.filter((each) => each !== watched);
    } else if (watched && failure.optPayload) {
      watched.failed = { titel: failure.optPayload.titel };
      this.eintraege.vermissen(watched.failed);
    }
    return !!watched?.isSeen;
  }

  private see(answer: Answer): void {
    const seen = this.watched.filter(({ isProven }) => isProven(answer));
    seen.forEach((each) => (each.isSeen = true));
    this.watched = this.watched.filter(({ isSeen, failed }) => !isSeen || !failed);
    seen.forEach(({ failed }) => failed && this.eintraege.gefunden(failed));
  }

  private async melden(betreff?: Betreff | null): Promise<void> {
    if (!betreff?.gesagtIn || !(await this.isInView(betreff.gesagtIn))) {
      await this.notificationService.showError(nichtUebertragen, betreff?.titel);
    }
  }

  /** Whether the user can read the element once the screen shows what has happened: all of it, with nothing above it. */
  private async isInView(id: string): Promise<boolean> {
    await new Promise<void>((rendered) => afterNextRender(rendered, { injector: this.injector }));
    const element = document.getElementById(id);
    const { left = 0, top = 0, bottom = 0 } = element?.getBoundingClientRect() ?? {};
    return [top + 1, bottom - 1].every((y) => !!element?.contains(document.elementFromPoint(left + 1, y)));
  }
}
