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

const gesendete = new Map<string, { entwurf: string; um: number }>();

/** The server has taken the entry, but may still refuse it. */
export function entwurfGesendet(formular: string): void {
  gesendete.set(formular, { entwurf: localStorage.getItem(PREFIX + formular) ?? '', um: Date.now() });
  verwirfEntwurf(formular);
}

/** The server has refused something just sent, without saying what: whoever opens the form finds the entry again. */
export function holeEntwuerfeZurueck(): void {
  for (const [formular, { entwurf, um }] of gesendete) {
    if (entwurf && Date.now() - um < 60_000 && !leseEntwurf(formular)) {
      localStorage.setItem(PREFIX + formular, entwurf);
    }
  }
  gesendete.clear();
}

/** Whoever signs in next on this device must not find them. */
export function verwirfAlleEntwuerfe(): void {
  gesendete.clear();
  Object.keys(localStorage)
    .filter((key) => key.startsWith(PREFIX))
    .forEach((key) => localStorage.removeItem(key));
}
