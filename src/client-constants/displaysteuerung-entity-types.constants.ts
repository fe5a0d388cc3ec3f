/**
 * Entity codes of display control, with DISP. before each one.
 */
export const DisplaysteuerungEntityTypes = {
  BEREICH_ENTITY: 'DISP.BEREICH',
  ROLLE_ENTITY: 'DISP.ROLLE',
} as const;
