/**
 * Keeps the incidents context's name apart from its feature code INCMAN.
 */
export const IncidentsConstants = {
  BOUNDED_CONTEXT_NAME: 'Incidents',
  INCIDENT_MANAGEMENT_FEATURE: 'INCMAN',
} as const;
