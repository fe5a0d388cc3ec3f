import type { Eintrag } from 'app/shared/formular/eintrag';

/** All that is entered for a case lies in forms whose names begin so. */
export const formularOf = (veranstaltung_id = '', fall_id = '') => `funkprotokoll::${veranstaltung_id}::${fall_id}`;

/** What an entry is for, whatever the screen shows by now: every command for a case begins so. */
export function zielOf({ formular, um }: Pick<Eintrag, 'formular' | 'um'>) {
  const [, veranstaltung_id, fall_id] = formular.split('::');
  return { veranstaltung_id, fall_id, zeitpunkt_utc: new Date(um).toISOString() };
}

export type Ziel = ReturnType<typeof zielOf>;
