import { inject, Injectable } from '@angular/core';
import { UuidService } from '@lumra-app/providers';

const PREFIX = 'fenster::';

/** The windows in which somebody has the app open. Each holds a lock of its own until it closes, however that happens. */
@Injectable({ providedIn: 'root' })
export class Fenster {
  readonly id = inject(UuidService).generateUUID();
  /** Old web views have none, but one window alone as well. */
  private readonly locks: LockManager | undefined = navigator.locks;

  constructor() {
    void this.locks?.request(PREFIX + this.id, () => new Promise(() => {}));
  }

  /** Does something as soon as that window has closed; at once if there is no such window any more. */
  wennGeschlossen(id: string, tue: () => void): void {
    if (this.locks) {
      void this.locks.request(PREFIX + id, tue);
    } else {
      tue();
    }
  }
}
