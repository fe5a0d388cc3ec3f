/*
 * Hands out the global `window` through injection, so that a test can provide another.
 */
import { Injectable } from '@angular/core';

@Injectable({ providedIn: 'root' })
export class WindowRefService {
  get nativeWindow(): Window & typeof globalThis {
    return window;
  }
}
