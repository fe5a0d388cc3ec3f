const PREFIX = 'Entwurf::';

/**
 * What was typed into a form and is not yet sent. It lies on the device, because a phone may end the app while its
 * camera is open.
 */
export function leseEntwurf(formular: string): string | null {
  return localStorage.getItem(PREFIX + formular);
}

export function merkeEntwurf(formular: string, text: string): void {
  localStorage.setItem(PREFIX + formular, text);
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
