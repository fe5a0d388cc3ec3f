// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MitteilungsVorlageQueryService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  GET_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN,
  type GetMitteilungsVorlageVeranstaltungsTypenAction,
  GetMitteilungsVorlageVeranstaltungsTypenErfolgreichAction,
  GetMitteilungsVorlageVeranstaltungsTypenFehlerAction,
} from './actions.query.mitteilungs-vorlage-veranstaltungs-typen';

/**
 * Answers a GetMitteilungsVorlageVeranstaltungsTypenAction by asking the query service for the
 * list and mapping the outcome to a success or failure action.
 */
@Injectable()
export class KommunikationMitteilungsVorlageVeranstaltungsTypenEffects {
  readonly MitteilungsVorlageVeranstaltungsTypen$ = createEffect(() =>
    storeOperation(
      GET_MITTEILUNGS_VORLAGE_VERANSTALTUNGS_TYPEN,
      MitteilungsVorlageQueryService,
      ({ optPayload }: GetMitteilungsVorlageVeranstaltungsTypenAction) => ({
        // The operation has no parameters, so nothing from the action reaches the service, not
        // even optPayload.
        request: (service) => service.getMitteilungsVorlageVeranstaltungsTypen(),
        success: (payload) => new GetMitteilungsVorlageVeranstaltungsTypenErfolgreichAction(payload, optPayload),
        // Forwarding optPayload matters because it is the single value that links a result to the
        // action that asked for it.
        failure: (error) => new GetMitteilungsVorlageVeranstaltungsTypenFehlerAction(error, optPayload),
      }),
    ),
  );
}
