/*
 * Holds one fixed set of navigation options for each direction. Callers receive the shared object
 * itself, not a copy, so they must not change it.
 */
import { Injectable } from '@angular/core';

export interface NavOptions {
  animate: boolean;
  direction: 'forward' | 'backward';
  animation: string;
}

@Injectable({ providedIn: 'root' })
export class ApplicationService {
  private readonly forward: NavOptions = { animate: true, direction: 'forward', animation: 'ios-transition' };
  private readonly backward: NavOptions = { animate: true, direction: 'backward', animation: 'ios-transition' };

  getNavOptionsForward(): NavOptions {
    return this.forward;
  }

  getNavOptionsBackward(): NavOptions {
    return this.backward;
  }
}
