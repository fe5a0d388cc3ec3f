import type { Abteilung, IncidentDetail, Rolle } from '@lumra-app/clients/incidents';

/** What the control room decides about an incident and then saves. */
export type Entscheidung = Pick<
  IncidentDetail,
  | 'ist_veranstaltungsrelevant'
  | 'ist_verantwortlichkeit_zentrale'
  | 'ist_verantwortlichkeit_abteilung'
  | 'verantwortlichkeit_funktionsbereich_id'
  | 'delegation_rolle_id'
  | 'delegation_funktionsbereich_id'
>;

/** Nothing and none are the same decision. */
export const entscheidungVon = (incident: IncidentDetail): Entscheidung => ({
  ist_veranstaltungsrelevant: !!incident.ist_veranstaltungsrelevant,
  ist_verantwortlichkeit_zentrale: !!incident.ist_verantwortlichkeit_zentrale,
  ist_verantwortlichkeit_abteilung: !!incident.ist_verantwortlichkeit_abteilung,
  verantwortlichkeit_funktionsbereich_id: incident.verantwortlichkeit_funktionsbereich_id ?? null,
  delegation_rolle_id: incident.delegation_rolle_id ?? null,
  delegation_funktionsbereich_id: incident.delegation_funktionsbereich_id ?? null,
});

const ohneDelegation = { delegation_rolle_id: null, delegation_funktionsbereich_id: null };

/** Giving an incident to the central control room keeps department and delegation, taking it away clears them. */
export function verantwortungZentral(incident: IncidentDetail, zentral: boolean): IncidentDetail {
  return {
    ...incident,
    ist_verantwortlichkeit_zentrale: zentral,
    ist_verantwortlichkeit_abteilung: !zentral,
    ...(zentral ? {} : { verantwortlichkeit_funktionsbereich_id: null, ...ohneDelegation }),
  };
}

export function verantwortungAbteilung(incident: IncidentDetail, funktionsbereich_id: string): IncidentDetail {
  return {
    ...incident,
    ist_verantwortlichkeit_zentrale: false,
    ist_verantwortlichkeit_abteilung: true,
    verantwortlichkeit_funktionsbereich_id: funktionsbereich_id,
    ...ohneDelegation,
  };
}

export function delegationAnRolle(incident: IncidentDetail, rolle: Rolle): IncidentDetail {
  return {
    ...incident,
    delegation_rolle_id: rolle.rolle_id,
    delegation_funktionsbereich_id: rolle.funktionsbereich_id,
  };
}

/** The roles that may get the incident: those of the department that answers for it, then the central ones. */
export function delegationRollen(incident: IncidentDetail | null): Rolle[] {
  if (!incident) {
    return [];
  }
  const abteilungen = (incident.ist_verantwortlichkeit_abteilung && incident.abteilungen) || [];
  return [
    ...abteilungen
      .filter(({ abteilung }) => abteilung.funktionsbereich_id === incident.verantwortlichkeit_funktionsbereich_id)
      .flatMap(({ rollen }) => rollen ?? []),
    ...((incident.ist_verantwortlichkeit_zentrale && incident.rollen_zentrale) || []),
  ];
}

/** The department that answers for the incident, if it is one that may. */
export function verantwortlicheAbteilung(incident: IncidentDetail | null): Abteilung | undefined {
  return incident?.abteilungen
    ?.map(({ abteilung }) => abteilung)
    .find(({ funktionsbereich_id }) => funktionsbereich_id === incident.verantwortlichkeit_funktionsbereich_id);
}

/** The name of the central control room or department that answers for the incident. */
export function zustaendigeStelle(incident: IncidentDetail, zentraleText: string): string | undefined {
  return incident.ist_verantwortlichkeit_zentrale
    ? zentraleText || 'Zentraler Leitstand'
    : verantwortlicheAbteilung(incident)?.bezeichnung;
}
