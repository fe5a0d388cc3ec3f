/**
 * Holds the admission control's config key as a readonly literal.
 */
export const EinlasskontrolleConfigTypes = {
  EINLASSKONTROLLE_MANDANT_OPTIONS: 'einlasskontrolle',
} as const;
