import type { Action } from '@ngrx/store';

/** Tells the id of a photo on this device from one that the server gave. */
export const FOTO_PREFIX = 'foto:';

/** The ids of the photos on this device that an entry or a command names. */
export const fotosIn = (was: unknown) => [...new Set(JSON.stringify(was).match(/foto:[\w-]+\.jpeg/g))];

/** A command as the server understands it: with the ids by which it keeps the photos. */
export function mitUploadIds(befehl: Action, fotos: readonly string[], uploadIds: readonly string[]): Action {
  return JSON.parse(fotos.reduce((text, id, i) => text.replaceAll(id, uploadIds[i]), JSON.stringify(befehl)));
}
