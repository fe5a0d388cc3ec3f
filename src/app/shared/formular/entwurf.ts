const PREFIX = 'Entwurf::';

/** What was entered into a form and is not yet sent, and what the server had when the user began. */
export interface Entwurf<T> {
  eingabe: T;
  stand: T;
}

/** Drafts lie on the device, because a phone may end the app while its camera is open. */
export function leseEntwurf<T>(formular: string): Entwurf<T> | null {
  try {
    return JSON.parse(localStorage.getItem(PREFIX + formular) ?? 'null');
  } catch {
    return null;
  }
}

export function merkeEntwurf<T>(formular: string, entwurf: Entwurf<T>): void {
  localStorage.setItem(PREFIX + formular, JSON.stringify(entwurf));
}

export function verwirfEntwurf(formular: string): void {
  localStorage.removeItem(PREFIX + formular);
}

/** Whoever signs in next on this device must not find them. */
export function verwirfAlleEntwuerfe(): void {
  Object.keys(localStorage)
    .filter((key) => key.startsWith(PREFIX))
    .forEach((key) => localStorage.removeItem(key));
}
