/**
 * Holds the config key for events, with the prefix ver-.
 */
export const VeranstaltungConfigTypes = {
  VERANSTALTUNGEN_MANDANT_OPTIONS: 'ver-veranstaltungen',
} as const;
