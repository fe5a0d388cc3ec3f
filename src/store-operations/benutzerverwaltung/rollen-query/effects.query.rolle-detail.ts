// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { RollenQueryService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  GET_ROLLE_DETAIL,
  type GetRolleDetailAction,
  GetRolleDetailErfolgreichAction,
  GetRolleDetailFehlerAction,
} from './actions.query.rolle-detail';

/**
 * Connects the action for loading a role's details with its query call. The three callbacks share
 * one action's rolle_id and optPayload, so an answer is labelled with the id it was requested for,
 * not with the one requested most recently.
 */
@Injectable()
export class BenutzerverwaltungRolleDetailEffects {
  readonly RolleDetail$ = createEffect(() =>
    storeOperation(GET_ROLLE_DETAIL, RollenQueryService, ({ rolle_id, optPayload }: GetRolleDetailAction) => ({
      request: (service) => service.getRolleDetail(rolle_id),
      success: (payload) => new GetRolleDetailErfolgreichAction(payload, rolle_id, optPayload),
      failure: (error) => new GetRolleDetailFehlerAction(error, rolle_id, optPayload),
    })),
  );
}
