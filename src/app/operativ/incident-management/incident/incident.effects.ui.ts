/*
 * Translates the actions of the report form into requests of the incidents client: the events to
 * choose from, the detail of an existing incident, and the saving. Saving either changes an
 * existing incident or creates a new one, depending on whether the entry has an `incident_id`. The
 * two functions below the class build the request bodies, the one for a new incident around the
 * one for a description.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { filter, map } from 'rxjs';
import * as op from '@lumra-app/clients/incidents';
import { UuidService } from '@lumra-app/providers';
import { Anlass } from 'app/shared/formular/command.service';
import { incidentRequest } from '../incident-detail/incident-handler';
import * as ui from './incident.actions.ui';
import { getPageState, type IncidentEingabe } from './incident.reducer';

@Injectable()
export class IncidentPageUiEffects {
  private readonly actions$ = inject(Actions);
  private readonly uuids = inject(UuidService);
  private readonly page = inject(Store).selectSignal(getPageState);

  readonly ladeAktuelleVeranstaltungen$ = createEffect(() =>
    this.actions$.pipe(
      ofType(ui.LADE_AKTUELLE_VERANSTALTUNGEN),
      map(() => new op.GetVeranstaltungenAction(true, false)),
    ),
  );

  readonly datenLaden$ = createEffect(() =>
    this.actions$.pipe(
      ofType<ui.SetzeIncidentDetailIdAction>(ui.SETZE_INCIDENT_DETAIL_ID),
      filter(({ payload }) => payload !== ''),
      map(({ payload }) => new op.GetIncidentDetailAction(payload)),
    ),
  );

  readonly incidentSpeichern$ = createEffect(() =>
    this.actions$.pipe(
      ofType<ui.IncidentSpeichernAction>(ui.INCIDENT_SPEICHERN),
      map((action) => {
        // The defaults step in only where the action leaves a field undefined. A given `neueId` is
        // kept, so that sending the same entry again does not create a second id.
        const { incident = this.page().incidentDetail ?? {}, neueId = this.uuids.generateUUID(), payload } = action;
        // Travels with the request and holds the action itself, with all that is needed to repeat
        // it.
        const anlass: Anlass = { titel: incident.titel ?? '', action };
        return incident.incident_id
          ? new op.PostIncidentTitelUndBeschreibungSetzenAction(
              beschreibung(incident.incident_id, incident, incident.bilder_ids ?? []),
              anlass,
            )
          : new op.PostIncidentAnlegen2Action(neuerIncident(neueId, incident, payload), anlass);
      }),
    ),
  );
}

/**
 * A missing title becomes an empty text; the other fields go out as they are, undefined included.
 */
function beschreibung(
  incident_id: string,
  { beschreibung, ort, titel = '', veranstaltung_id }: IncidentEingabe,
  bilder_upload_ids: string[],
): op.IncidentBeschreibungRequest {
  return { ...incidentRequest(incident_id), beschreibung, ort, titel, veranstaltung_id, bilder_upload_ids };
}

/**
 * The same `incident_id` goes into the outer request and each part of it, so that all of them mean
 * one incident.
 */
function neuerIncident(
  incident_id: string,
  eingabe: IncidentEingabe,
  bilder_upload_ids: string[],
): op.IncidentAnlegen2Request {
  const request: op.IncidentAnlegen2Request = {
    ...incidentRequest(incident_id),
    anlegen_request: beschreibung(incident_id, eingabe, bilder_upload_ids),
  };
  // Either flag is enough. If neither is set the part is left out altogether, and likewise the
  // delegation below when no role is chosen: a report with just a title consists of
  // `anlegen_request` and the outer fields.
  if (eingabe.ist_verantwortlichkeit_zentrale || eingabe.ist_verantwortlichkeit_abteilung) {
    request.verantwortlichkeit_request = {
      ...incidentRequest(incident_id),
      verantwortlichkeit_funktionsbereich_id: eingabe.verantwortlichkeit_funktionsbereich_id,
    };
  }
  if (eingabe.delegation_rolle) {
    request.delegation_request = {
      ...incidentRequest(incident_id),
      delegation_rolle_id: eingabe.delegation_rolle.rolle_id,
      delegation_funktionsbereich_id: eingabe.delegation_rolle.funktionsbereich_id,
    };
  }
  return request;
}
