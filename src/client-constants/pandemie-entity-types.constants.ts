/**
 * Entity codes of the pandemic area; PAN. precedes each one.
 */
export const PandemieEntityTypes = {
  AUFGABE_ENTITY: 'PAN.AUFGABE',
  VERANSTALTUNG_ENTITY: 'PAN.VERANSTALTUNG',
} as const;
