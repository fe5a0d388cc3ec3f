// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { BenutzerverwaltungTemplatesService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  GET_FUNKTIONSBEREICH_IDENTIFIER,
  type GetFunktionsbereichIdentifierAction,
  GetFunktionsbereichIdentifierErfolgreichAction,
  GetFunktionsbereichIdentifierFehlerAction,
} from './actions.query.funktionsbereich-identifier';

/**
 * Connects the FunktionsbereichIdentifier query to the store. storeOperation receives the type to
 * react to, the service class to call and a callback that builds the request and both result
 * actions from one trigger.
 */
@Injectable()
export class BenutzerverwaltungFunktionsbereichIdentifierEffects {
  readonly FunktionsbereichIdentifier$ = createEffect(() =>
    storeOperation(
      GET_FUNKTIONSBEREICH_IDENTIFIER,
      BenutzerverwaltungTemplatesService,
      ({ optPayload }: GetFunktionsbereichIdentifierAction) => ({
        // This is a function, not a started call: building the description does not yet contact
        // the service.
        request: (service) => service.getFunktionsbereichIdentifier(),
        success: (payload) => new GetFunktionsbereichIdentifierErfolgreichAction(payload, optPayload),
        failure: (error) => new GetFunktionsbereichIdentifierFehlerAction(error, optPayload),
      }),
    ),
  );
}
