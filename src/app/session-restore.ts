import { Injectable, signal } from '@angular/core';

/** How the way back to the stored tenant and event went: the start screen shows it. */
@Injectable({ providedIn: 'root' })
export class SessionRestore {
  readonly failed = signal(false);
}
