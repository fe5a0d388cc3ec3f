import { Injectable } from '@angular/core';
import { createStore, get, set, update } from 'idb-keyval';

/** The key-value store on the device that the app shares with the scripts running before it. */
@Injectable({ providedIn: 'root' })
export class DeviceDatabase {
  /** Opened as version 1, the one that those scripts name. */
  private readonly store = createStore('halvent', 'lumraapp');

  /** Gives nothing where the device cannot read. */
  get<T>(key: string): Promise<T | undefined> {
    return get<T>(key, this.store).catch(() => undefined);
  }

  set(key: string, value: unknown): Promise<void> {
    return set(key, value, this.store);
  }

  update<T>(key: string, change: (value?: T) => T): Promise<void> {
    return update<T>(key, change, this.store);
  }
}
