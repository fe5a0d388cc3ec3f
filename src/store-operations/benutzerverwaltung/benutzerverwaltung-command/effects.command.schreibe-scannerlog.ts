// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { BenutzerverwaltungCommandService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  POST_SCHREIBE_SCANNERLOG,
  type PostSchreibeScannerlogAction,
  PostSchreibeScannerlogErfolgreichAction,
  PostSchreibeScannerlogFehlerAction,
} from './actions.command.schreibe-scannerlog';

/**
 * Posts the ScannerlogRequest of the trigger action through BenutzerverwaltungCommandService and
 * maps the outcome to a success or failure action, both of which keep the request and optPayload.
 */
@Injectable()
export class BenutzerverwaltungSchreibeScannerlogEffects {
  readonly SchreibeScannerlog$ = createEffect(() =>
    storeOperation(
      POST_SCHREIBE_SCANNERLOG,
      BenutzerverwaltungCommandService,
      ({ scannerlogRequest, optPayload }: PostSchreibeScannerlogAction) => ({
        request: (service) => service.postSchreibeScannerlog(scannerlogRequest),
        success: (payload) => new PostSchreibeScannerlogErfolgreichAction(payload, scannerlogRequest, optPayload),
        // Passing scannerlogRequest on matters here, because the error alone need not tell which
        // entry was not written.
        failure: (error) => new PostSchreibeScannerlogFehlerAction(error, scannerlogRequest, optPayload),
      }),
    ),
  );
}
