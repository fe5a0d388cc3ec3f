import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Action } from '@ngrx/store';
import { filter, groupBy, map, mergeMap, switchMap, takeUntil, timer } from 'rxjs';
import { APP_RESET_ACTION } from '@lumra-app/appstart/actions';
import * as api from '@lumra-app/clients/api';
import * as benutzerverwaltung from '@lumra-app/clients/benutzerverwaltung';
import * as displaysteuerung from '@lumra-app/clients/displaysteuerung';
import * as einlasskontrolle from '@lumra-app/clients/einlasskontrolle';
import * as incidents from '@lumra-app/clients/incidents';
import * as qschecks from '@lumra-app/clients/qschecks';
import * as veranstaltungen from '@lumra-app/clients/veranstaltungen';
import { MANDANT_SETZEN } from '@lumra-app/mandant/actions';
import { operationOf, type RequestError } from 'vrek/store';

/** Asked once in a session, by no screen of their own. */
const failures = [
  api.GET_MANDANT_CLIENT_CONFIG_FEHLER,
  benutzerverwaltung.GET_BENUTZER_INFO_FEHLER,
  benutzerverwaltung.GET_BENUTZERVERWALTUNG_BENUTZER_ZUGRIFF_FEHLER,
  displaysteuerung.GET_DISPLAYSTEUERUNG_BENUTZER_ZUGRIFF_FEHLER,
  einlasskontrolle.GET_EINLASSKONTROLLE_BENUTZER_ZUGRIFF_FEHLER,
  incidents.GET_INCIDENTS_BENUTZER_ZUGRIFF_FEHLER,
  qschecks.GET_QS_CHECKS_BENUTZER_ZUGRIFF_FEHLER,
  veranstaltungen.GET_VERANSTALTUNG_BENUTZER_ZUGRIFF_FEHLER,
  veranstaltungen.GET_VERANSTALTUNG_BERECHTIGUNG_FEHLER,
];

/** A lost answer must not cost the user menu entries, rights or notices for the rest of the session. */
@Injectable()
export class SessionDataEffects {
  private readonly actions$ = inject(Actions);

  readonly askAgain$ = createEffect(() =>
    this.actions$.pipe(
      ofType<Action & { payload: RequestError }>(...failures),
      // A refusal stays one.
      filter(({ payload: { status = 0 } }) => status < 400 || [408, 429, 500, 502, 503, 504].includes(status)),
      // An answer ends a row of failures: after the next one the user does not wait for long either.
      groupBy((failure) => operationOf(failure)!.request, {
        duration: ({ key }) =>
          this.actions$.pipe(
            map(operationOf),
            filter((operation) => operation?.request === key && operation.state === 'succeeded'),
          ),
      }),
      mergeMap((lost$) =>
        lost$.pipe(
          switchMap((failure, count) =>
            timer(Math.min(3000 * 2 ** count, 60_000)).pipe(
              takeUntil(this.actions$.pipe(ofType(APP_RESET_ACTION, MANDANT_SETZEN))),
              // The failure repeats what was asked for.
              map(() => ({ ...failure, type: lost$.key })),
            ),
          ),
        ),
      ),
    ),
  );
}
