// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
import type { FunktionsbereichAbteilung } from '../model/funktionsbereichAbteilung';
import type { IncidentBerechtigung } from '../model/incidentBerechtigung';
import type { IncidentBildsIds } from '../model/incidentBildsIds';
import type { IncidentDetail } from '../model/incidentDetail';
import type { IncidentManagementBenutzerZugriff } from '../model/incidentManagementBenutzerZugriff';
import type { IncidentsCounter } from '../model/incidentsCounter';
import type { IncidentsListResponse } from '../model/incidentsListResponse';
import type { IncidentsRolleBerechtigung } from '../model/incidentsRolleBerechtigung';
import type { RolleAbteilung } from '../model/rolleAbteilung';
import type { RolleZentrale } from '../model/rolleZentrale';
import type { VeranstaltungMinimal } from '../model/veranstaltungMinimal';
import { BASE_PATH } from '../variables';

@Injectable({ providedIn: 'root' })
export class IncidentsQueryService extends RestService {
  constructor() {
    super(BASE_PATH);
  }

  getFunktionsbereichAbteilung<O extends Observe = 'body'>(
    funktionsbereichId: string,
    ...call: CallArguments<O>
  ): Answer<FunktionsbereichAbteilung, O> {
    return this.request(
      'getFunktionsbereichAbteilung',
      'GET',
      '/api/incidents/query/funktionsbereiche/{funktionsbereichId}/abteilung',
      { path: { funktionsbereichId } },
      call,
    );
  }

  getIncidentBerechtigung<O extends Observe = 'body'>(
    incidentId: string,
    ...call: CallArguments<O>
  ): Answer<IncidentBerechtigung, O> {
    return this.request(
      'getIncidentBerechtigung',
      'GET',
      '/api/incidents/query/incident/{incidentId}/berechtigung',
      { path: { incidentId } },
      call,
    );
  }

  getIncidentBild<O extends Observe = 'body'>(
    incidentId: string,
    bildId?: string | null,
    ...call: CallArguments<O>
  ): Answer<Blob, O> {
    return this.request(
      'getIncidentBild',
      'GET',
      '/api/incidents/query/incident/{incidentId}/bild',
      { path: { incidentId }, query: { bild_id: bildId }, accept: [] },
      call,
    );
  }

  getIncidentBildIds<O extends Observe = 'body'>(
    incidentId: string,
    ...call: CallArguments<O>
  ): Answer<IncidentBildsIds, O> {
    return this.request(
      'getIncidentBildIds',
      'GET',
      '/api/incidents/query/incident/{incidentId}/bilds_ids',
      { path: { incidentId }, mark: 'incident_id' },
      call,
    );
  }

  getIncidentBildScaled<O extends Observe = 'body'>(
    incidentId: string,
    bildId?: string | null,
    width?: number | null,
    height?: number | null,
    ...call: CallArguments<O>
  ): Answer<Blob, O> {
    return this.request(
      'getIncidentBildScaled',
      'GET',
      '/api/incidents/query/incident/{incidentId}/bild/scaled',
      { path: { incidentId }, query: { bild_id: bildId, width, height }, accept: [] },
      call,
    );
  }

  getIncidentByFunkprotokollFall<O extends Observe = 'body'>(
    veranstaltungId: string,
    fallId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getIncidentByFunkprotokollFall',
      'GET',
      '/api/incidents/query/veranstaltungen/{veranstaltungId}/funkprotokoll/{fallId}',
      { path: { veranstaltungId, fallId } },
      call,
    );
  }

  getIncidentByFunkprotokollFall2<O extends Observe = 'body'>(
    fallId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getIncidentByFunkprotokollFall2',
      'GET',
      '/api/incidents/query/funkprotokoll/{fallId}',
      { path: { fallId } },
      call,
    );
  }

  getIncidentDetail<O extends Observe = 'body'>(
    incidentId: string,
    ...call: CallArguments<O>
  ): Answer<IncidentDetail, O> {
    return this.request(
      'getIncidentDetail',
      'GET',
      '/api/incidents/query/incident/{incidentId}/detail',
      { path: { incidentId }, mark: 'incident_id' },
      call,
    );
  }

  getIncidentsBenutzerZugriff<O extends Observe = 'body'>(
    ...call: CallArguments<O>
  ): Answer<IncidentManagementBenutzerZugriff, O> {
    return this.request('getIncidentsBenutzerZugriff', 'GET', '/api/incidents/query/zugriff', {}, call);
  }

  getIncidentsCounter2<O extends Observe = 'body'>(
    veranstaltungId?: string[] | null,
    ...call: CallArguments<O>
  ): Answer<IncidentsCounter, O> {
    return this.request(
      'getIncidentsCounter2',
      'GET',
      '/api/incidents/query/counter',
      { query: { veranstaltung_id: veranstaltungId } },
      call,
    );
  }

  getIncidentsRolleBerechtigung<O extends Observe = 'body'>(
    rolleId: string,
    ...call: CallArguments<O>
  ): Answer<IncidentsRolleBerechtigung, O> {
    return this.request(
      'getIncidentsRolleBerechtigung',
      'GET',
      '/api/incidents/query/rollen/{rolleId}/berechtigung',
      { path: { rolleId } },
      call,
    );
  }

  getIncidentsVeranstaltungCounter<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getIncidentsVeranstaltungCounter',
      'GET',
      '/api/incidents/query/veranstaltungen/{veranstaltungId}/counter',
      { path: { veranstaltungId } },
      call,
    );
  }

  getMeineIncidents2<O extends Observe = 'body'>(
    veranstaltungId?: string[] | null,
    ...call: CallArguments<O>
  ): Answer<IncidentsListResponse, O> {
    return this.request(
      'getMeineIncidents2',
      'GET',
      '/api/incidents/query/meine',
      { query: { veranstaltung_id: veranstaltungId } },
      call,
    );
  }

  getMeineIncidentsVeranstaltung<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getMeineIncidentsVeranstaltung',
      'GET',
      '/api/incidents/query/veranstaltungen/{veranstaltungId}/meine',
      { path: { veranstaltungId } },
      call,
    );
  }

  getRolleAbteilung<O extends Observe = 'body'>(rolleId: string, ...call: CallArguments<O>): Answer<RolleAbteilung, O> {
    return this.request(
      'getRolleAbteilung',
      'GET',
      '/api/incidents/query/rollen/{rolleId}/abteilung',
      { path: { rolleId } },
      call,
    );
  }

  getRolleZentrale<O extends Observe = 'body'>(rolleId: string, ...call: CallArguments<O>): Answer<RolleZentrale, O> {
    return this.request(
      'getRolleZentrale',
      'GET',
      '/api/incidents/query/rollen/{rolleId}/zentrale',
      { path: { rolleId } },
      call,
    );
  }

  getVeranstaltungDienstplan<O extends Observe = 'body'>(
    veranstaltungId: string,
    ...call: CallArguments<O>
  ): Answer<unknown, O> {
    return this.request(
      'getVeranstaltungDienstplan',
      'GET',
      '/api/incidents/query/veranstaltungen/{veranstaltungId}/dienstplan',
      { path: { veranstaltungId } },
      call,
    );
  }

  getVeranstaltungen<O extends Observe = 'body'>(
    nurAktive?: boolean | null,
    nurMitIncidents?: boolean | null,
    ...call: CallArguments<O>
  ): Answer<VeranstaltungMinimal[], O> {
    return this.request(
      'getVeranstaltungen',
      'GET',
      '/api/incidents/query/veranstaltungen-liste',
      { query: { nur_aktive: nurAktive, nur_mit_incidents: nurMitIncidents }, mark: '[]' },
      call,
    );
  }
}
