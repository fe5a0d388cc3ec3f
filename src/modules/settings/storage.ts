import { readDataUrl } from '@lumra-app/providers';
import { parseRecord } from 'vrek/json';

/** Gives null for what is missing, and for what is no JSON record. */
export function readStored<T extends object>(key: string): T | null {
  return parseRecord<T>(localStorage.getItem(key));
}

export function writeStored(key: string, value: unknown): void {
  localStorage.setItem(key, JSON.stringify(value));
}

/** Keeps a small file as a data address. A full storage is no failure: the file is in use all the same. */
export async function storeInLocalStorage(key: string, file: Blob): Promise<void> {
  const dataUrl = await readDataUrl(file);
  try {
    localStorage.setItem(key, dataUrl);
    console.debug('SETTINGS :: Localstorage belegt in kB:', getLocalstorageSize());
  } catch (error) {
    if (error instanceof Error && ['QuotaExceededError', 'NS_ERROR_DOM_QUOTA_REACHED'].includes(error.name)) {
      console.debug('SETTINGS :: handle quota limit exceeded error');
    }
  }
}

/** In kB; a character takes two bytes. */
function getLocalstorageSize(): number {
  return Object.entries({ ...localStorage }).reduce((sum, [key, value]) => sum + key.length + value.length, 0) / 512;
}
