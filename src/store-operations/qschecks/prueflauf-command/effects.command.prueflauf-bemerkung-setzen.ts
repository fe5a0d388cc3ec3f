// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { PrueflaufCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_PRUEFLAUF_BEMERKUNG_SETZEN,
  type PostPrueflaufBemerkungSetzenAction,
  PostPrueflaufBemerkungSetzenErfolgreichAction,
  PostPrueflaufBemerkungSetzenFehlerAction,
} from './actions.command.prueflauf-bemerkung-setzen';

/**
 * Handles the run-level remark: a PostPrueflaufBemerkungSetzenAction leads to
 * postPrueflaufBemerkungSetzen, and its outcome to a success or error action.
 */
@Injectable()
export class QschecksPrueflaufBemerkungSetzenEffects {
  /**
   * The type constant selects the action at run time, while the parameter annotation only informs
   * the compiler, so both must name the same operation.
   */
  readonly PrueflaufBemerkungSetzen$ = createEffect(() =>
    storeOperation(
      POST_PRUEFLAUF_BEMERKUNG_SETZEN,
      PrueflaufCommandService,
      ({ prueflaufBemerkungRequest, optPayload }: PostPrueflaufBemerkungSetzenAction) => ({
        request: (service) => service.postPrueflaufBemerkungSetzen(prueflaufBemerkungRequest),
        // The request is passed along so that a reducer can relate the response to it.
        success: (payload) =>
          new PostPrueflaufBemerkungSetzenErfolgreichAction(payload, prueflaufBemerkungRequest, optPayload),
        failure: (error) => new PostPrueflaufBemerkungSetzenFehlerAction(error, prueflaufBemerkungRequest, optPayload),
      }),
    ),
  );
}
