/**
 * Holds the config key for showing incidents, with prefix inc-.
 */
export const IncidentsConfigTypes = {
  INCIDENTS_ANZEIGE_MANDANT_OPTIONS: 'inc-anzeige',
} as const;
