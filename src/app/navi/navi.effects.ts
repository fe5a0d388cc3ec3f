import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { map, mergeMap } from 'rxjs';
import {
  GET_BENUTZERVERWALTUNG_BENUTZER_ZUGRIFF_ERFOLGREICH,
  GetBenutzerverwaltungBenutzerZugriffAction,
  GetBenutzerverwaltungBenutzerZugriffErfolgreichAction,
} from '@lumra-app/clients/benutzerverwaltung';
import {
  GET_DISPLAYSTEUERUNG_BENUTZER_ZUGRIFF_ERFOLGREICH,
  GetDisplaysteuerungBenutzerZugriffAction,
  GetDisplaysteuerungBenutzerZugriffErfolgreichAction,
} from 'store-operations/displaysteuerung';
import {
  GET_EINLASSKONTROLLE_BENUTZER_ZUGRIFF_ERFOLGREICH,
  GetEinlasskontrolleBenutzerZugriffAction,
  GetEinlasskontrolleBenutzerZugriffErfolgreichAction,
} from 'store-operations/einlasskontrolle';
import {
  GET_INCIDENTS_BENUTZER_ZUGRIFF_ERFOLGREICH,
  GetIncidentsBenutzerZugriffAction,
  GetIncidentsBenutzerZugriffErfolgreichAction,
} from 'store-operations/incidents';
import {
  GET_QS_CHECKS_BENUTZER_ZUGRIFF_ERFOLGREICH,
  GetQsChecksBenutzerZugriffAction,
  GetQsChecksBenutzerZugriffErfolgreichAction,
} from 'store-operations/qschecks';
import {
  GET_VERANSTALTUNG_BENUTZER_ZUGRIFF_ERFOLGREICH,
  GetVeranstaltungBenutzerZugriffAction,
  GetVeranstaltungBenutzerZugriffErfolgreichAction,
} from '@lumra-app/clients/veranstaltungen';
import { NAVI_BENUTZER_ZUGRIFFE_LADEN, NaviBoundedContextZugriffSetzenAction } from './navi.actions';

@Injectable()
export class NaviEffects {
  private readonly actions$ = inject(Actions);

  readonly NaviBenutzerZugriffeLadenAction$ = createEffect(() =>
    this.actions$.pipe(
      ofType(NAVI_BENUTZER_ZUGRIFFE_LADEN),
      mergeMap(() => [
        new GetVeranstaltungBenutzerZugriffAction(),
        new GetBenutzerverwaltungBenutzerZugriffAction(),
        new GetIncidentsBenutzerZugriffAction(),
        new GetEinlasskontrolleBenutzerZugriffAction(),
        new GetDisplaysteuerungBenutzerZugriffAction(),
        new GetQsChecksBenutzerZugriffAction(),
      ]),
    ),
  );

  readonly VeranstaltungenGetBenutzerZugriffErfolgreichAction$ = createEffect(() =>
    this.actions$.pipe(
      ofType<GetVeranstaltungBenutzerZugriffErfolgreichAction>(GET_VERANSTALTUNG_BENUTZER_ZUGRIFF_ERFOLGREICH),
      map(({ payload }) => new NaviBoundedContextZugriffSetzenAction('VERANSTALTUNGEN', payload)),
    ),
  );

  readonly BenutzerverwaltungGetBenutzerZugriffErfolgreichAction$ = createEffect(() =>
    this.actions$.pipe(
      ofType<GetBenutzerverwaltungBenutzerZugriffErfolgreichAction>(
        GET_BENUTZERVERWALTUNG_BENUTZER_ZUGRIFF_ERFOLGREICH,
      ),
      map(({ payload }) => new NaviBoundedContextZugriffSetzenAction('BENUTZERVERWALTUNG', payload)),
    ),
  );

  readonly IncidentsGetBenutzerZugriffErfolgreichAction$ = createEffect(() =>
    this.actions$.pipe(
      ofType<GetIncidentsBenutzerZugriffErfolgreichAction>(GET_INCIDENTS_BENUTZER_ZUGRIFF_ERFOLGREICH),
      map(({ payload }) => new NaviBoundedContextZugriffSetzenAction('INCIDENTMANAGEMENT', payload)),
    ),
  );

  readonly GetEinlasskontrolleBenutzerZugriffAction$ = createEffect(() =>
    this.actions$.pipe(
      ofType<GetEinlasskontrolleBenutzerZugriffErfolgreichAction>(GET_EINLASSKONTROLLE_BENUTZER_ZUGRIFF_ERFOLGREICH),
      map(({ payload }) => new NaviBoundedContextZugriffSetzenAction('EINLASSKONTROLLE', payload)),
    ),
  );

  readonly DisplaysteuerungBenutzerZugriffErfolgreichAction$ = createEffect(() =>
    this.actions$.pipe(
      ofType<GetDisplaysteuerungBenutzerZugriffErfolgreichAction>(GET_DISPLAYSTEUERUNG_BENUTZER_ZUGRIFF_ERFOLGREICH),
      map(({ payload }) => new NaviBoundedContextZugriffSetzenAction('DISPLAYSTEUERUNG', payload)),
    ),
  );

  readonly GetQsChecksBenutzerZugriffAction$ = createEffect(() =>
    this.actions$.pipe(
      ofType<GetQsChecksBenutzerZugriffErfolgreichAction>(GET_QS_CHECKS_BENUTZER_ZUGRIFF_ERFOLGREICH),
      map(({ payload }) => new NaviBoundedContextZugriffSetzenAction('QSCHECKS', payload)),
    ),
  );
}
