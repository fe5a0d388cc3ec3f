// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AccountService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  GET_USER_INFO,
  type GetUserInfoAction,
  GetUserInfoErfolgreichAction,
  GetUserInfoFehlerAction,
} from './actions.query.user-info';

@Injectable()
export class ApiUserInfoEffects {
  readonly UserInfo$ = createEffect(() =>
    storeOperation(GET_USER_INFO, AccountService, ({ optPayload }: GetUserInfoAction) => ({
      request: (service) => service.getUserInfo(),
      success: (payload) => new GetUserInfoErfolgreichAction(payload, optPayload),
      failure: (error) => new GetUserInfoFehlerAction(error, optPayload),
    })),
  );
}
