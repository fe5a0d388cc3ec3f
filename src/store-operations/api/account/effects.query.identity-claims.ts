// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AccountService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  GET_IDENTITY_CLAIMS,
  type GetIdentityClaimsAction,
  GetIdentityClaimsErfolgreichAction,
  GetIdentityClaimsFehlerAction,
} from './actions.query.identity-claims';

@Injectable()
export class ApiIdentityClaimsEffects {
  readonly IdentityClaims$ = createEffect(() =>
    storeOperation(GET_IDENTITY_CLAIMS, AccountService, ({ optPayload }: GetIdentityClaimsAction) => ({
      request: (service) => service.getIdentityClaims(),
      success: (payload) => new GetIdentityClaimsErfolgreichAction(payload, optPayload),
      failure: (error) => new GetIdentityClaimsFehlerAction(error, optPayload),
    })),
  );
}
