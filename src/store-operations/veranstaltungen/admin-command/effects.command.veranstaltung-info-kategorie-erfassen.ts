// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_VERANSTALTUNG_INFO_KATEGORIE_ERFASSEN,
  type PostVeranstaltungInfoKategorieErfassenAction,
  PostVeranstaltungInfoKategorieErfassenErfolgreichAction,
  PostVeranstaltungInfoKategorieErfassenFehlerAction,
} from './actions.command.veranstaltung-info-kategorie-erfassen';

/**
 * Links the erfassen trigger with its service call and with the two actions that report the
 * result. Which trigger starts it is decided by the type constant, while the mapper supplies the
 * call and the result actions from that trigger's fields.
 */
@Injectable()
export class VeranstaltungenVeranstaltungInfoKategorieErfassenEffects {
  readonly VeranstaltungInfoKategorieErfassen$ = createEffect(() =>
    storeOperation(
      POST_VERANSTALTUNG_INFO_KATEGORIE_ERFASSEN,
      AdminCommandService,
      ({ veranstaltungInfoKategorieErfassenRequest, optPayload }: PostVeranstaltungInfoKategorieErfassenAction) => ({
        request: (service) => service.postVeranstaltungInfoKategorieErfassen(veranstaltungInfoKategorieErfassenRequest),
        // The payload is passed on as received, without mapping or checks, so its consumers have
        // to deal with the shape the service returns.
        success: (payload) =>
          new PostVeranstaltungInfoKategorieErfassenErfolgreichAction(
            payload,
            veranstaltungInfoKategorieErfassenRequest,
            optPayload,
          ),
        // Leaving out optPayload here would lose the caller's context in the error case only.
        failure: (error) =>
          new PostVeranstaltungInfoKategorieErfassenFehlerAction(
            error,
            veranstaltungInfoKategorieErfassenRequest,
            optPayload,
          ),
      }),
    ),
  );
}
