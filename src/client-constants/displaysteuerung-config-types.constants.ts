/**
 * Holds the display control's config key, typed as its exact text.
 */
export const DisplaysteuerungConfigTypes = {
  DISPLAYSTEUERUNG_MANDANT_OPTIONS: 'displaysteuerung',
} as const;
