const REPLACEMENTS: Record<string, string> = {
  ' ': '_',
  ä: 'ae',
  Ä: 'Ae',
  ü: 'ue',
  Ü: 'Ue',
  ö: 'oe',
  Ö: 'Oe',
  ß: 'ss',
  '/': '-',
  '\\': '-',
};

/** Folds a title into a text that may stand in a file name. */
export function replaceSpecialCharacter(value: string): string {
  return value.replace(/[ äÄüÜöÖß/\\]/g, (character) => REPLACEMENTS[character]);
}
