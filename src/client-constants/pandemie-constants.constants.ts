/**
 * Gives the pandemic context's name as a readonly literal type.
 */
export const PandemieConstants = {
  BOUNDED_CONTEXT_NAME: 'Pandemie',
} as const;
