/*
 * Translates the ui actions of the detail screen into requests to the incident client. The shared
 * IncidentHandler gets this screen's selectors and builds the effects; the class only names the
 * triggering types and the request actions. Saving is the one command that needs more than the
 * basic request, and aktualisierung composes it from the current incident.
 */
import { Injectable } from '@angular/core';
import * as op from '@lumra-app/clients/incidents';
import { IncidentHandler, incidentRequest } from '../incident-detail/incident-handler';
import * as ui from './leitstelle-detail.actions.ui';
import * as selectors from './leitstelle-detail.selectors';

@Injectable()
export class LeitstelleDetailPageUiEffects {
  /**
   * Has to stay the first field, because initialisers run from top to bottom and the effects below
   * already use it.
   */
  private readonly incident = new IncidentHandler(selectors);

  readonly pageNeuLaden$ = this.incident.laden(
    ui.PAGE_STATE_RESET,
    op.GetIncidentDetailAction,
    op.GetIncidentBildIdsAction,
  );
  readonly datenLaden$ = this.incident.laden(
    ui.SETZE_INCIDENT_DETAIL_ID,
    op.GetIncidentDetailAction,
    op.GetIncidentBildIdsAction,
  );

  /**
   * Unlike closing and reopening, saving also takes the incident, since the user's decision has to
   * go into the request.
   */
  readonly incidentSpeichern$ = this.incident.befehl(
    ui.POST_INCIDENT_SPEICHERN_UI,
    (request, anlass, incident) => new op.PostIncidentAktualisieren2Action(aktualisierung(request, incident), anlass),
  );
  readonly incidentAbschliessen$ = this.incident.befehl(
    ui.POST_INCIDENT_ABSCHLIESSEN_UI,
    (request, anlass) => new op.PostIncidentAbschliessenAction(request, anlass),
  );
  readonly incidentReaktivieren$ = this.incident.befehl(
    ui.POST_INCIDENT_REAKTIVIEREN_UI,
    (request, anlass) => new op.PostIncidentReaktivierenAction(request, anlass),
  );

  readonly meldungErfassen$ = this.incident.meldungErfassen(ui.POST_MELDUNG_ERFASSEN_UI);
  readonly meldungAendern$ = this.incident.meldungAendern(ui.POST_MELDUNG_ERFASSEN_UI);
  readonly bildHinzufuegen$ = this.incident.bildHinzufuegen(ui.BILD_ID_HINZUFUEGEN);
  readonly bildEntfernen$ = this.incident.bildEntfernen(ui.BILD_ID_ENTFERNEN);
}

/**
 * Sends the decision only, not title or description. The delegation block is added when both ids
 * are filled; a role id 'R' without a department id yields a request with no delegation_request at
 * all, instead of one with an empty field.
 */
function aktualisierung(request: op.IncidentRequest, incident: op.IncidentDetail): op.IncidentAktualisieren2Request {
  const { delegation_funktionsbereich_id, delegation_rolle_id } = incident;
  return {
    ...request,
    aktualisieren_request: {
      ...incidentRequest(incident.incident_id),
      ist_veranstaltungsrelevant: incident.ist_veranstaltungsrelevant,
      ist_verantwortlichkeit_abteilung: incident.ist_verantwortlichkeit_abteilung,
      ist_verantwortlichkeit_zentrale: incident.ist_verantwortlichkeit_zentrale,
      veranstaltung_id: incident.veranstaltung_id,
      verantwortlichkeit_funktionsbereich_id: incident.verantwortlichkeit_funktionsbereich_id,
    },
    ...(delegation_funktionsbereich_id && delegation_rolle_id
      ? {
          delegation_request: {
            ...incidentRequest(incident.incident_id),
            delegation_funktionsbereich_id,
            delegation_rolle_id,
          },
        }
      : {}),
  };
}
