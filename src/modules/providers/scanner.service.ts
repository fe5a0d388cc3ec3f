import { Injectable, inject } from '@angular/core';
import { EnvironmentOptions } from '@lumra-app/env';

/** Stands for a device on which no scanner component is available. */
export const NO_MOBILE_DEVICE = 'NO_MOBILE_DEVICE';

export interface ScannerDelegate {
  didScan(barcode: string): void;
}

/** Stands between the admission screen and a barcode scanner; none is bound yet. */
@Injectable({ providedIn: 'root' })
export class ScannerServiceProvider {
  /** Receives each scanned code. */
  delegate?: ScannerDelegate;

  private readonly debugLogEnabled = inject(EnvironmentOptions).debug;
  private istInit = false;

  start(): void {
    this.log('start');
  }

  resume(): void {
    this.log('resume');
  }

  pause(): void {
    this.log('pause');
  }

  stop(): void {
    this.log('stop');
  }

  getDeviceId(): string | null {
    return null;
  }

  private log(command: string): void {
    if (!this.istInit) {
      console.log('ScannerServiceProvider: Nicht Initialisiert');
    } else if (this.debugLogEnabled) {
      console.log(`ScannerServiceProvider: ${command}`);
    }
  }
}
