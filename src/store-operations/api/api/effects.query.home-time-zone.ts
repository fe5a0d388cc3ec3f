// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { ApiService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  GET_HOME_TIME_ZONE,
  type GetHomeTimeZoneAction,
  GetHomeTimeZoneErfolgreichAction,
  GetHomeTimeZoneFehlerAction,
} from './actions.query.home-time-zone';

@Injectable()
export class ApiHomeTimeZoneEffects {
  readonly HomeTimeZone$ = createEffect(() =>
    storeOperation(GET_HOME_TIME_ZONE, ApiService, ({ optPayload }: GetHomeTimeZoneAction) => ({
      request: (service) => service.getHomeTimeZone(),
      success: () => new GetHomeTimeZoneErfolgreichAction(optPayload),
      failure: (error) => new GetHomeTimeZoneFehlerAction(error, optPayload),
    })),
  );
}
