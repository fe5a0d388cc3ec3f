import { Injectable } from '@angular/core';
import { createStore, get, set } from 'idb-keyval';
import { localstorageKeySettingsPrefix } from './storage-keys';

/** The theme files on the device, in the database that the page's pre-boot scripts read before the app starts. */
@Injectable({ providedIn: 'root' })
export class ThemeFiles {
  private readonly store = createStore('halvent', 'lumraapp');

  /** `key`: the path of a style sheet, or the variant and the kind of a picture. */
  get(mandantId: string, key: string): Promise<Blob | undefined> {
    return get(this.key(mandantId, key), this.store);
  }

  set(mandantId: string, key: string, file: Blob): Promise<void> {
    return set(this.key(mandantId, key), file, this.store);
  }

  private key(mandantId: string, key: string): string {
    return `${localstorageKeySettingsPrefix}File::${mandantId}::${key}`;
  }
}
