/**
 * Names the display control context once for code that compares it.
 */
export const DisplaysteuerungConstants = {
  BOUNDED_CONTEXT_NAME: 'Displaysteuerung',
} as const;
