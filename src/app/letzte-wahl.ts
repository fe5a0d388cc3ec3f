import { USER_KEY } from '@lumra-app/auth';

/** The user's name is in it: a sign-out in another window does not reach what this one keeps. */
const keyOfWindow = (key: string) => `${key}::${localStorage.getItem(USER_KEY)}`;

/**
 * The tenant or the event that was chosen last; a restart goes on there. Each window stays with its own choice, and a new
 * one begins with what was chosen last in any. After a sign-out there is none.
 */
export function letzteWahl(key: string): string | null {
  const inAllen = localStorage.getItem(key);
  if (inAllen === null) {
    return null;
  }
  const hier = sessionStorage.getItem(keyOfWindow(key)) ?? inAllen;
  sessionStorage.setItem(keyOfWindow(key), hier);
  return hier;
}

export function wahlMerken(key: string, id: string): void {
  localStorage.setItem(key, id);
  sessionStorage.setItem(keyOfWindow(key), id);
}
