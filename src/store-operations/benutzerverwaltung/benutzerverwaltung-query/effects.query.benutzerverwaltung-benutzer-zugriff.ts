// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { BenutzerverwaltungQueryService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  GET_BENUTZERVERWALTUNG_BENUTZER_ZUGRIFF,
  type GetBenutzerverwaltungBenutzerZugriffAction,
  GetBenutzerverwaltungBenutzerZugriffErfolgreichAction,
  GetBenutzerverwaltungBenutzerZugriffFehlerAction,
} from './actions.query.benutzerverwaltung-benutzer-zugriff';

/**
 * Connects the user-access query to the store by describing it to storeOperation: which action
 * type starts it, which service class serves it, and how a response or an error becomes a result
 * action.
 */
@Injectable()
export class BenutzerverwaltungBenutzerverwaltungBenutzerZugriffEffects {
  /**
   * createEffect runs this factory while the class is constructed. No config is passed, so NgRx's
   * default of dispatching emitted actions applies.
   */
  readonly BenutzerverwaltungBenutzerZugriff$ = createEffect(() =>
    storeOperation(
      GET_BENUTZERVERWALTUNG_BENUTZER_ZUGRIFF,
      BenutzerverwaltungQueryService,
      ({ optPayload }: GetBenutzerverwaltungBenutzerZugriffAction) => ({
        request: (service) => service.getBenutzerverwaltungBenutzerZugriff(),
        success: (payload) => new GetBenutzerverwaltungBenutzerZugriffErfolgreichAction(payload, optPayload),
        failure: (error) => new GetBenutzerverwaltungBenutzerZugriffFehlerAction(error, optPayload),
      }),
    ),
  );
}
