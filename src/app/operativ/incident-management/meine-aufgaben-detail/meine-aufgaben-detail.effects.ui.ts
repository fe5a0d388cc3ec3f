/*
 * Connects the page's UI actions with the requests to the incident service. The flow itself lies
 * in `IncidentHandler`; this class only states which action type leads to which request. Loading
 * starts on a reset as well as on a new id.
 */
import { Injectable } from '@angular/core';
import * as op from '@lumra-app/clients/incidents';
import { IncidentHandler } from '../incident-detail/incident-handler';
import * as ui from './meine-aufgaben-detail.actions.ui';
import * as selectors from './meine-aufgaben-detail.selectors';

@Injectable()
export class MeineAufgabenDetailPageUiEffects {
  /**
   * Has to stay the first field, since the initialisers below use it. The selectors passed in tie
   * the shared handler to this page's slice.
   */
  private readonly incident = new IncidentHandler(selectors);

  readonly pageNeuLaden$ = this.incident.laden(ui.PAGE_STATE_RESET, op.GetIncidentDetailAction);
  readonly datenLaden$ = this.incident.laden(ui.SETZE_INCIDENT_DETAIL_ID, op.GetIncidentDetailAction);

  /**
   * The handler supplies both `request` and `anlass`; the callback only chooses the action class
   * that carries them.
   */
  readonly incidentUebernehmen$ = this.incident.befehl(
    ui.POST_INCIDENT_UEBERNEHMEN_UI,
    (request, anlass) => new op.PostIncidentUebernehmenAction(request, anlass),
  );
  readonly incidentAbgeben$ = this.incident.befehl(
    ui.POST_INCIDENT_ABGEBEN_UI,
    (request, anlass) => new op.PostIncidentAbgebenAction(request, anlass),
  );
  readonly incidentOK$ = this.incident.befehl(
    ui.POST_INCIDENT_OK_SETZEN_UI,
    (request, anlass) => new op.PostIncidentOkErfassenAction(request, anlass),
  );
  readonly incidentNichtOK$ = this.incident.befehl(
    ui.POST_INCIDENT_NICHT_OK_SETZEN_UI,
    (request, anlass) => new op.PostIncidentNichtOkErfassenAction(request, anlass),
  );

  /**
   * Both streams start from the same action type, so one dispatch reaches entering and changing
   * alike.
   */
  readonly meldungErfassen$ = this.incident.meldungErfassen(ui.POST_INCIDENT_MELDUNG_SETZEN_UI);
  readonly meldungAendern$ = this.incident.meldungAendern(ui.POST_INCIDENT_MELDUNG_SETZEN_UI);
  readonly bildHinzufuegen$ = this.incident.bildHinzufuegen(ui.BILD_ID_HINZUFUEGEN);
  readonly bildEntfernen$ = this.incident.bildEntfernen(ui.BILD_ID_ENTFERNEN);
}
