/*
 * Fetches the user's rights from six backend modules and passes them on to the navi state. One
 * load action becomes six requests, which the client effects registered in the module carry out.
 * Each success comes back as its own action and is stored under the key of its module, so the
 * answers may arrive in any order. Failures are not handled here: these effects then leave the
 * stored right as it was.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { map, mergeMap } from 'rxjs';
import * as benutzerverwaltung from '@lumra-app/clients/benutzerverwaltung';
import * as displaysteuerung from '@lumra-app/clients/displaysteuerung';
import * as einlasskontrolle from '@lumra-app/clients/einlasskontrolle';
import * as incidents from '@lumra-app/clients/incidents';
import * as qschecks from '@lumra-app/clients/qschecks';
import * as veranstaltungen from '@lumra-app/clients/veranstaltungen';
import * as ui from './navi.actions';

@Injectable()
export class NaviEffects {
  /**
   * Must stand above the effects, because `createEffect` calls its function at once, while the
   * fields are being set.
   */
  private readonly actions$ = inject(Actions);

  /**
   * `mergeMap` emits the array's actions one after another, without waiting for an answer. A
   * further backend needs its request here and an effect below that stores its answer.
   */
  readonly NaviBenutzerZugriffeLadenAction$ = createEffect(() =>
    this.actions$.pipe(
      ofType(ui.NAVI_BENUTZER_ZUGRIFFE_LADEN),
      mergeMap(() => [
        new veranstaltungen.GetVeranstaltungBenutzerZugriffAction(),
        new benutzerverwaltung.GetBenutzerverwaltungBenutzerZugriffAction(),
        new incidents.GetIncidentsBenutzerZugriffAction(),
        new einlasskontrolle.GetEinlasskontrolleBenutzerZugriffAction(),
        new displaysteuerung.GetDisplaysteuerungBenutzerZugriffAction(),
        new qschecks.GetQsChecksBenutzerZugriffAction(),
      ]),
    ),
  );

  /**
   * This one record decides on three menu keys: `VERANSTALTUNGEN`, `VERANSTALTUNGEN_FUNKPROTOKOLL`
   * and, in part, `TROUBLETICKETS`.
   */
  readonly VeranstaltungenGetBenutzerZugriffErfolgreichAction$ = createEffect(() =>
    this.actions$.pipe(
      ofType<veranstaltungen.GetVeranstaltungBenutzerZugriffErfolgreichAction>(
        veranstaltungen.GET_VERANSTALTUNG_BENUTZER_ZUGRIFF_ERFOLGREICH,
      ),
      map(({ payload }) => new ui.NaviBoundedContextZugriffSetzenAction('VERANSTALTUNGEN', payload)),
    ),
  );

  /**
   * Opens no entry alone; the reducer combines its flags with the rights of other modules.
   */
  readonly BenutzerverwaltungGetBenutzerZugriffErfolgreichAction$ = createEffect(() =>
    this.actions$.pipe(
      ofType<benutzerverwaltung.GetBenutzerverwaltungBenutzerZugriffErfolgreichAction>(
        benutzerverwaltung.GET_BENUTZERVERWALTUNG_BENUTZER_ZUGRIFF_ERFOLGREICH,
      ),
      map(({ payload }) => new ui.NaviBoundedContextZugriffSetzenAction('BENUTZERVERWALTUNG', payload)),
    ),
  );

  readonly IncidentsGetBenutzerZugriffErfolgreichAction$ = createEffect(() =>
    this.actions$.pipe(
      ofType<incidents.GetIncidentsBenutzerZugriffErfolgreichAction>(
        incidents.GET_INCIDENTS_BENUTZER_ZUGRIFF_ERFOLGREICH,
      ),
      map(({ payload }) => new ui.NaviBoundedContextZugriffSetzenAction('INCIDENTMANAGEMENT', payload)),
    ),
  );

  /**
   * Named like the request, but it listens for the success.
   */
  readonly GetEinlasskontrolleBenutzerZugriffAction$ = createEffect(() =>
    this.actions$.pipe(
      ofType<einlasskontrolle.GetEinlasskontrolleBenutzerZugriffErfolgreichAction>(
        einlasskontrolle.GET_EINLASSKONTROLLE_BENUTZER_ZUGRIFF_ERFOLGREICH,
      ),
      map(({ payload }) => new ui.NaviBoundedContextZugriffSetzenAction('EINLASSKONTROLLE', payload)),
    ),
  );

  readonly DisplaysteuerungBenutzerZugriffErfolgreichAction$ = createEffect(() =>
    this.actions$.pipe(
      ofType<displaysteuerung.GetDisplaysteuerungBenutzerZugriffErfolgreichAction>(
        displaysteuerung.GET_DISPLAYSTEUERUNG_BENUTZER_ZUGRIFF_ERFOLGREICH,
      ),
      map(({ payload }) => new ui.NaviBoundedContextZugriffSetzenAction('DISPLAYSTEUERUNG', payload)),
    ),
  );

  /**
   * This too reacts to the success, not to the request of the same name.
   */
  readonly GetQsChecksBenutzerZugriffAction$ = createEffect(() =>
    this.actions$.pipe(
      ofType<qschecks.GetQsChecksBenutzerZugriffErfolgreichAction>(qschecks.GET_QS_CHECKS_BENUTZER_ZUGRIFF_ERFOLGREICH),
      map(({ payload }) => new ui.NaviBoundedContextZugriffSetzenAction('QSCHECKS', payload)),
    ),
  );
}
