// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_PRUEFAUFGABE_REIHENFOLGE_SETZEN,
  type PostPruefaufgabeReihenfolgeSetzenAction,
  PostPruefaufgabeReihenfolgeSetzenErfolgreichAction,
  PostPruefaufgabeReihenfolgeSetzenFehlerAction,
} from './actions.command.pruefaufgabe-reihenfolge-setzen';

/**
 * Hands storeOperation what it needs for PruefaufgabeReihenfolgeSetzen: the start type, the
 * service class, and a callback that forms the request and both outcome actions.
 */
@Injectable()
export class QschecksPruefaufgabeReihenfolgeSetzenEffects {
  readonly PruefaufgabeReihenfolgeSetzen$ = createEffect(() =>
    storeOperation(
      POST_PRUEFAUFGABE_REIHENFOLGE_SETZEN,
      AdminCommandService,
      ({ pruefaufgabeReihenfolgeRequest, optPayload }: PostPruefaufgabeReihenfolgeSetzenAction) => ({
        // The whole reihenfolge request is forwarded as it came, with no sorting or checking here,
        // so the order must be right when the start action is created.
        request: (service) => service.postPruefaufgabeReihenfolgeSetzen(pruefaufgabeReihenfolgeRequest),
        success: (payload) =>
          new PostPruefaufgabeReihenfolgeSetzenErfolgreichAction(payload, pruefaufgabeReihenfolgeRequest, optPayload),
        failure: (error) =>
          new PostPruefaufgabeReihenfolgeSetzenFehlerAction(error, pruefaufgabeReihenfolgeRequest, optPayload),
      }),
    ),
  );
}
