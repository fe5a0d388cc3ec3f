import { Injectable } from '@angular/core';
import { createStore, delMany, get, keys, set, update } from 'idb-keyval';

/** The key-value store on the device that the app shares with the scripts running before it. */
@Injectable({ providedIn: 'root' })
export class DeviceDatabase {
  /** Opened as version 1, the one that those scripts name. */
  private readonly store = createStore('halvent', 'lumraapp');

  /** Gives nothing where the device cannot read. */
  async get<T>(key: string): Promise<T | undefined> {
    try {
      return await get<T>(key, this.store);
    } catch {
      return undefined;
    }
  }

  async set(key: string, value: unknown): Promise<void> {
    await set(key, value, this.store);
  }

  async update<T>(key: string, change: (value?: T) => T): Promise<void> {
    await update<T>(key, change, this.store);
  }

  async keys(): Promise<string[]> {
    return await keys(this.store);
  }

  async delete(keys: string[]): Promise<void> {
    await delMany(keys, this.store);
  }
}
