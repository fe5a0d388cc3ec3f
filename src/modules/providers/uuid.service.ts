import { Injectable } from '@angular/core';

@Injectable({ providedIn: 'root' })
export class UuidService {
  /** Version 4 layout; works in pages without a secure context too, where the browser offers no `randomUUID`. */
  generateUUID(): string {
    let clock = Date.now();
    return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) => {
      const digit = Math.floor((clock + Math.random() * 16) % 16);
      clock = Math.floor(clock / 16);
      return (place === 'x' ? digit : (digit & 3) | 8).toString(16);
    });
  }
}
