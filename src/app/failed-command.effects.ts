import { afterNextRender, inject, Injectable, Injector } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Action } from '@ngrx/store';
import { filter, finalize, mergeMap, tap } from 'rxjs';
import { START_APP_ACTION } from '@lumra-app/appstart/actions';
import { AuthService } from '@lumra-app/auth';
import { NotificationService } from '@lumra-app/providers';
import { CommandOutcomes } from './command-outcomes.service';
import { CommandsUnderWay } from './commands-under-way.service';
import { type Ausgang, type Betreff, nichtUebertragen } from './shared/formular/command.service';
import { Eintraege } from './shared/formular/eintraege.service';
import { LOST_COMMAND_KEY } from './storage-keys';
import { userCommandOf } from './user-command';

/**
 * Screens leave as soon as a command is on its way. Whoever believes that a report was saved must hear when it was
 * not, on whatever screen they are by then.
 */
@Injectable()
export class FailedCommandEffects {
  private readonly actions$ = inject(Actions);
  private readonly authService = inject(AuthService);
  private readonly commandsUnderWay = inject(CommandsUnderWay);
  private readonly notificationService = inject(NotificationService);
  private readonly eintraege = inject(Eintraege);
  private readonly injector = inject(Injector);
  private readonly outcomes = inject(CommandOutcomes);
  /** What the user was told of, as long as the server does not show it. */
  private readonly gescheiterte = new Set<Betreff>();

  readonly command$ = createEffect(
    () =>
      this.actions$.pipe(
        filter((action) => userCommandOf(action)?.state === 'requested'),
        mergeMap((command: Action & { optPayload?: Betreff | null }) => {
          const betreff = command.optPayload;
          return this.outcomes.of(command).pipe(
            tap((ausgang) => this.sagen(ausgang, betreff)),
            finalize(() => betreff && this.gescheiterte.delete(betreff)),
          );
        }),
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

  private sagen(ausgang: Ausgang, betreff?: Betreff | null): void {
    const istLaengstDa = !!betreff && this.eintraege.schonGezeigte.has(betreff.titel);
    if (ausgang === 'abgelehnt' || (ausgang === 'verloren' && !betreff?.wartet && !istLaengstDa)) {
      void this.melden(betreff);
      if (betreff) {
        this.gescheiterte.add(betreff);
      }
    } else if (betreff && this.gescheiterte.delete(betreff)) {
      // What else has failed of the same record remains so.
      if (![...this.gescheiterte].some(({ titel }) => titel === betreff.titel)) {
        this.notificationService.withdrawError(betreff.titel);
      }
    }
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
