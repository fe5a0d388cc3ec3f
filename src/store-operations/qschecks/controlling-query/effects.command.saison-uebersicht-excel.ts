// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { ControllingQueryService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  GET_SAISON_UEBERSICHT_EXCEL,
  type GetSaisonUebersichtExcelAction,
  GetSaisonUebersichtExcelErfolgreichAction,
  GetSaisonUebersichtExcelFehlerAction,
} from './actions.command.saison-uebersicht-excel';

/**
 * Connects the start action for the Excel season overview to ControllingQueryService and turns the
 * outcome into an Erfolgreich or Fehler action. The class is provided without providedIn, so it
 * has to be registered with NgRx before the effect runs.
 */
@Injectable()
export class QschecksSaisonUebersichtExcelEffects {
  readonly SaisonUebersichtExcel$ = createEffect(() =>
    storeOperation(
      GET_SAISON_UEBERSICHT_EXCEL,
      ControllingQueryService,
      ({ saisonUebersichtRequest, optPayload }: GetSaisonUebersichtExcelAction) => ({
        request: (service) => service.getSaisonUebersichtExcel(saisonUebersichtRequest),
        // The callback takes no argument, so whatever the service call delivers is not put into
        // the store.
        success: () => new GetSaisonUebersichtExcelErfolgreichAction(saisonUebersichtRequest, optPayload),
        failure: (error) => new GetSaisonUebersichtExcelFehlerAction(error, saisonUebersichtRequest, optPayload),
      }),
    ),
  );
}
