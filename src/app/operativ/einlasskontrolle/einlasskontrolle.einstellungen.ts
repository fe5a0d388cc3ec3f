/*
 * Keeps the settings of the entrance check in `localStorage`, which holds nothing but strings, and
 * turns them back into their types with a default for what is absent. The page loads them whenever
 * it is entered, so a change takes effect on the next visit to it.
 */
import { EinlasskontrolleModi } from './einlasskontrolle.besucher';

/** What the device keeps for the next time, whoever signs in then. */
export interface Einstellungen {
  modus: string;
  /** How long a result stays on screen, in milliseconds. */
  showResultTime: number;
  stichProbeImmer: boolean;
  protokollierungAktiv: boolean;
}

/**
 * The page spec writes some of these keys literally. Under a new name, values already stored on a
 * device would no longer be found.
 */
const MODUS_KEY = 'einlass_modus';
const SHOW_RESULT_TIME_KEY = 'einlass_showResultTime';
const STICH_PROBE_IMMER_KEY = 'einlass_stichProbeImmer';
const PROTOKOLLIERUNG_AKTIV_KEY = 'einlass_protokollierung_aktiv';

export function ladeEinstellungen(): Einstellungen {
  // An absent key becomes '' and then NaN, which gives 1000 ms; a stored "0" stays 0.
  const showResultTime = parseInt(localStorage.getItem(SHOW_RESULT_TIME_KEY) ?? '', 10);
  return {
    modus: localStorage.getItem(MODUS_KEY) ?? EinlasskontrolleModi.ZWEI_G_PLUS,
    showResultTime: isNaN(showResultTime) ? 1000 : showResultTime,
    stichProbeImmer: localStorage.getItem(STICH_PROBE_IMMER_KEY) === 'true',
    protokollierungAktiv: localStorage.getItem(PROTOKOLLIERUNG_AKTIV_KEY) === 'true',
  };
}

/**
 * Booleans are stored as "true" or "false", the form that `ladeEinstellungen` compares with.
 */
export function speichereEinstellungen(einstellungen: Einstellungen): void {
  localStorage.setItem(MODUS_KEY, einstellungen.modus);
  localStorage.setItem(SHOW_RESULT_TIME_KEY, `${einstellungen.showResultTime}`);
  localStorage.setItem(STICH_PROBE_IMMER_KEY, `${einstellungen.stichProbeImmer}`);
  localStorage.setItem(PROTOKOLLIERUNG_AKTIV_KEY, `${einstellungen.protokollierungAktiv}`);
}
