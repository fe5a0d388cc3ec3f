// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { ApiService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  GET_TIME_ZONES,
  type GetTimeZonesAction,
  GetTimeZonesErfolgreichAction,
  GetTimeZonesFehlerAction,
} from './actions.query.time-zones';

@Injectable()
export class ApiTimeZonesEffects {
  readonly TimeZones$ = createEffect(() =>
    storeOperation(GET_TIME_ZONES, ApiService, ({ optPayload }: GetTimeZonesAction) => ({
      request: (service) => service.getTimeZones(),
      success: () => new GetTimeZonesErfolgreichAction(optPayload),
      failure: (error) => new GetTimeZonesFehlerAction(error, optPayload),
    })),
  );
}
