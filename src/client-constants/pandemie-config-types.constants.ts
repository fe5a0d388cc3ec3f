/**
 * Config keys of the pandemic area, both starting with pan-.
 */
export const PandemieConfigTypes = {
  PANDEMIE_MANDANT_OPTIONS: 'pan-pandemie',
  PANDEMIE_VERANSTALTUNG_TYP_KONFIGURATION_MANDANT_OPTIONS: 'pan-typ-konfig',
} as const;
