import { inject, Injectable, signal } from '@angular/core';
import { EnvironmentOptions } from '@lumra-app/env';
import { ScannerCamera } from './scanner.camera';
import { UuidService } from './uuid.service';

/** Stands for a device on which no scanner component is available. */
export const NO_MOBILE_DEVICE = 'NO_MOBILE_DEVICE';

export interface ScannerDelegate {
  didScan(barcode: string): void;
}

/** Off, on, or why it cannot be on: the user has refused the camera, there is none, or something else is wrong. */
export type ScannerState = 'off' | 'starting' | 'running' | 'refused' | 'missing' | 'failed';

const DEVICE_ID_KEY = 'scanner_device_id';
/** A code that was missing in fewer pictures has been in view all along, only blurred or half out of it. */
const PICTURES_WITHOUT = 8;

/** Reads QR codes with the camera and shows its picture in the page element with the id "scanner". */
@Injectable({ providedIn: 'root' })
export class ScannerServiceProvider {
  /** Receives each scanned code, once for as long as it stays in view. */
  delegate?: ScannerDelegate;

  readonly state = signal<ScannerState>('off');

  private readonly debugLogEnabled = inject(EnvironmentOptions).debug;
  private readonly uuidService = inject(UuidService);
  /** The browser gives no camera to a page from an insecure address. */
  private readonly istInit = !!navigator.mediaDevices;
  private camera?: ScannerCamera;
  private paused = false;
  /** The codes reported and not yet taken away, with the number of pictures since they were last read. */
  private readonly inView = new Map<string, number>();

  start(): void {
    this.log('start');
    if (!this.istInit) {
      this.state.set('missing');
    } else if (!this.camera) {
      this.forget();
      this.state.set('starting');
      this.camera = new ScannerCamera(
        (code) => this.read(code),
        (error) => this.failed(error),
      );
      void this.camera.open(document.getElementById('scanner'));
    }
  }

  resume(): void {
    this.log('resume');
    this.paused = false;
  }

  /** The camera stays on, so that the next code is read without a delay. */
  pause(): void {
    this.log('pause');
    this.paused = true;
  }

  /** What is in view counts as new: its result has been dropped. */
  forget(): void {
    this.inView.clear();
  }

  stop(): void {
    this.log('stop');
    this.camera?.close();
    this.camera = undefined;
    this.state.set('off');
  }

  getDeviceId(): string {
    if (!this.istInit) {
      return NO_MOBILE_DEVICE;
    }
    const id = localStorage.getItem(DEVICE_ID_KEY) ?? this.uuidService.generateUUID();
    localStorage.setItem(DEVICE_ID_KEY, id);
    return id;
  }

  /** Goes on during a pause too, to know which codes have been taken away meanwhile. */
  private read(code: string | null): void {
    this.state.set('running');
    for (const [each, picturesWithout] of this.inView) {
      if (picturesWithout < PICTURES_WITHOUT) {
        this.inView.set(each, picturesWithout + 1);
      } else {
        this.inView.delete(each);
      }
    }
    if (code !== null && this.inView.has(code)) {
      this.inView.set(code, 0);
    } else if (code !== null && !this.paused) {
      this.inView.set(code, 0);
      this.delegate?.didScan(code);
    }
  }

  private failed(error: unknown): void {
    this.camera = undefined;
    const { name } = error as Error;
    this.state.set(name === 'NotAllowedError' ? 'refused' : name === 'NotFoundError' ? 'missing' : 'failed');
  }

  private log(command: string): void {
    if (!this.istInit) {
      console.log('ScannerServiceProvider: Nicht Initialisiert');
    } else if (this.debugLogEnabled) {
      console.log(`ScannerServiceProvider: ${command}`);
    }
  }
}
