// Generated from api/displaysteuerung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VerwaltenQueryService } from 'clients/displaysteuerung';
import { storeOperation } from 'vrek/store';
import {
  GET_BEREICHE_LISTE_ADMIN,
  type GetBereicheListeAdminAction,
  GetBereicheListeAdminErfolgreichAction,
  GetBereicheListeAdminFehlerAction,
} from './actions.query.bereiche-liste-admin';

@Injectable()
export class DisplaysteuerungBereicheListeAdminEffects {
  /**
   * The callback runs while the field is initialised, that is, while Angular constructs the class,
   * so dependency injection is available at that moment.
   */
  readonly BereicheListeAdmin$ = createEffect(() =>
    storeOperation(GET_BEREICHE_LISTE_ADMIN, VerwaltenQueryService, ({ optPayload }: GetBereicheListeAdminAction) => ({
      // The service arrives as an argument, so nothing is requested until storeOperation calls
      // this function.
      request: (service) => service.getBereicheListeAdmin(),
      success: (payload) => new GetBereicheListeAdminErfolgreichAction(payload, optPayload),
      // A failure becomes an ordinary action with the error as payload, and it keeps the
      // optPayload of the load that failed.
      failure: (error) => new GetBereicheListeAdminFehlerAction(error, optPayload),
    })),
  );
}
