import { computed, inject, Injectable, signal } from '@angular/core';
import { toObservable } from '@angular/core/rxjs-interop';
import { ResolveEnd, Router } from '@angular/router';
import { Actions, createEffect } from '@ngrx/effects';
import { Action } from '@ngrx/store';
import { filter, map, mergeMap, Observable, pairwise, share, tap, timer } from 'rxjs';
import { APP_RESET_ACTION } from '@lumra-app/appstart/actions';
import * as api from '@lumra-app/clients/api';
import * as benutzerverwaltung from '@lumra-app/clients/benutzerverwaltung';
import * as displaysteuerung from '@lumra-app/clients/displaysteuerung';
import * as einlasskontrolle from '@lumra-app/clients/einlasskontrolle';
import * as incidents from '@lumra-app/clients/incidents';
import * as qschecks from '@lumra-app/clients/qschecks';
import * as veranstaltungen from '@lumra-app/clients/veranstaltungen';
import { MANDANT_SETZEN } from '@lumra-app/mandant/actions';
import { NeuerVersuch } from 'app/shared/formular/neuer-versuch.service';
import { operationOf, questionKey, type RequestError } from 'vrek/store';

/** Asked once in a session, by no screen of their own. */
const ofSession: string[] = [
  api.GET_MANDANT_CLIENT_CONFIG,
  benutzerverwaltung.GET_BENUTZER_INFO,
  benutzerverwaltung.GET_BENUTZERVERWALTUNG_BENUTZER_ZUGRIFF,
  displaysteuerung.GET_DISPLAYSTEUERUNG_BENUTZER_ZUGRIFF,
  einlasskontrolle.GET_EINLASSKONTROLLE_BENUTZER_ZUGRIFF,
  incidents.GET_INCIDENTS_BENUTZER_ZUGRIFF,
  qschecks.GET_QS_CHECKS_BENUTZER_ZUGRIFF,
  veranstaltungen.GET_VERANSTALTUNG_BENUTZER_ZUGRIFF,
  veranstaltungen.GET_VERANSTALTUNG_BERECHTIGUNG,
];

/** Asking for a check run begins it, even one that was deleted meanwhile: that is for its screen to ask again. */
const beginning: string[] = [qschecks.GET_VERANSTALTUNG_PRUEFLAUF];

/** A question that got no answer, and since when. */
interface Lost {
  key: string;
  question: Action;
  since: number;
}

/** A refusal stays one. */
const isLost = ({ status = 0 }: RequestError) => status < 400 || [408, 429, 500, 502, 503, 504].includes(status);

/**
 * Asks again what got no answer, less and less often, until it is answered or refused or the user comes to another screen:
 * no lost answer leaves a screen wrong, or costs menu entries, rights or notices for the rest of the session.
 */
@Injectable()
export class SessionDataEffects {
  private readonly actions$ = inject(Actions);
  private readonly neuerVersuch = inject(NeuerVersuch);
  private readonly lost = signal<readonly Lost[]>([]);

  /** Something on the screen may be older than what the server has. */
  readonly isBehind = computed(() => this.lost().length > 0);

  /** The questions whose time has come again. */
  readonly due$: Observable<Action> = this.actions$.pipe(
    map((action) => this.lostBy(action)),
    filter((lost) => lost !== null),
    mergeMap((lost) =>
      timer(Math.min(3000 + Date.now() - lost.since, 60_000)).pipe(
        // Else it was answered, given up or asked by somebody else meanwhile.
        filter(() => this.lost().includes(lost)),
        map(() => lost.question),
      ),
    ),
    share(),
  );

  readonly askAgain$ = createEffect(() => this.due$.pipe(filter(({ type }) => !beginning.includes(type))));

  /** Whoever answers again takes what could not be sent meanwhile, too. */
  readonly sendAgain$ = createEffect(
    () =>
      toObservable(this.isBehind).pipe(
        pairwise(),
        filter(([wasBehind, isBehind]) => wasBehind && !isBehind),
        tap(() => this.neuerVersuch.jetzt()),
      ),
    { dispatch: false },
  );

  constructor() {
    // Not at leaving, when an answer still on its way would bring the question back, and before the next page is made, which
    // may ask at once.
    inject(Router)
      .events.pipe(filter((event) => event instanceof ResolveEnd))
      .subscribe(() => this.lost.update((all) => all.filter(({ question }) => ofSession.includes(question.type))));
  }

  /** Takes note of what has become of a question. */
  private lostBy(action: Action & { payload?: unknown }): Lost | null {
    if (action.type === APP_RESET_ACTION || action.type === MANDANT_SETZEN) {
      this.lost.set([]);
    }
    const operation = operationOf(action);
    if (!operation || operation.isCommand || operation.state === 'requested') {
      return null;
    }
    // With its error it would be another question.
    const question = { ...action, type: operation.request, payload: undefined };
    const key = questionKey(question);
    const since = this.lost().find((each) => each.key === key)?.since ?? Date.now();
    const lost =
      operation.state === 'failed' && isLost(action.payload as RequestError) ? { key, question, since } : null;
    this.lost.update((all) => [...all.filter((each) => each.key !== key), ...(lost ? [lost] : [])]);
    return lost;
  }
}
