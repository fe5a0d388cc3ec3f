/**
 * Gives the admission control context's name as a literal type.
 */
export const EinlasskontrolleConstants = {
  BOUNDED_CONTEXT_NAME: 'Einlasskontrolle',
} as const;
