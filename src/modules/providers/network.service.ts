/*
 * Tracks whether the device is online and what its connection is like. On a phone the reports come
 * from the network plugin, in a browser from window events; both end in `updateNetworkStatus`,
 * which feeds three subjects. Callers can follow these as streams or read the latest value
 * directly.
 */
import { Injectable } from '@angular/core';
import { Capacitor } from '@capacitor/core';
import { ConnectionStatus as NativeStatus, Network } from '@capacitor/network';
import { BehaviorSubject, Observable } from 'rxjs';

/**
 * `Online` is 0 and therefore falsy, so compare with the member and do not test for truth.
 */
export enum ConnectionStatus {
  Online,
  Offline,
}

export interface NetworkInformations {
  downlink: number | null;
  effectiveType: string | null;
  rtt: number | null;
}

/** What a browser tells about its connection; not every browser does. */
interface BrowserConnection {
  downlink?: number;
  downlinkMax?: number;
  effectiveType?: string;
  rtt?: number;
}

@Injectable({ providedIn: 'root' })
export class NetworkService {
  /**
   * Offline is the value before any report. On a phone, early subscribers see it until `getStatus`
   * has answered.
   */
  private readonly status = new BehaviorSubject<ConnectionStatus>(ConnectionStatus.Offline);
  private readonly informations = new BehaviorSubject<NetworkInformations | null>(null);
  private readonly online = new BehaviorSubject<boolean>(false);

  constructor() {
    if (Capacitor.isNativePlatform()) {
      // The listener is requested before the first status, so that a change in between is not
      // missed.
      this.initializeNetworkEvents();
      void Network.getStatus().then((status) => this.updateFromPhone(status));
    } else {
      this.initializeNetworkWebEvents();
      // A browser counts as online from the start, until an `offline` event arrives.
      this.updateFromBrowser(ConnectionStatus.Online);
    }
  }

  onNetworkChange(): Observable<ConnectionStatus> {
    return this.status.asObservable();
  }

  isOnline(): Observable<boolean> {
    return this.online.asObservable();
  }

  networkInformations(): Observable<NetworkInformations | null> {
    return this.informations.asObservable();
  }

  getNetworkInformations(): NetworkInformations | null {
    return this.informations.value;
  }

  getCurrentNetworkStatus(): ConnectionStatus {
    return this.status.value;
  }

  /**
   * "wifi" and "ethernet" come from the phone's plugin; a browser's `effectiveType` names a
   * generation such as "4g", which gives false here.
   */
  isNetworkFast(): boolean {
    return ['ethernet', 'wifi'].includes(this.connectionType());
  }

  isNetworkMobileFast(): boolean {
    return this.connectionType() === '4g';
  }

  updateNetworkStatus(
    status: ConnectionStatus,
    downlink: number | null,
    effectiveType: string | null,
    rtt: number | null,
  ): void {
    // Subscribers run inside `next`, so one that reacts to the status still reads the former
    // `informations`.
    this.status.next(status);
    this.online.next(status === ConnectionStatus.Online);
    this.informations.next({ downlink, effectiveType, rtt });
  }

  initializeNetworkEvents(): void {
    void Network.addListener('networkStatusChange', (status) => this.updateFromPhone(status));
  }

  initializeNetworkWebEvents(): void {
    window.addEventListener('online', () => this.updateFromBrowser(ConnectionStatus.Online));
    window.addEventListener('offline', () => this.updateFromBrowser(ConnectionStatus.Offline));
  }

  private connectionType(): string {
    // Without a known type the result is an empty string, which matches neither check above.
    return this.informations.value?.effectiveType?.toLowerCase() ?? '';
  }

  private updateFromPhone({ connectionType }: NativeStatus): void {
    // Only "none" means offline; "unknown" counts as online.
    const status = connectionType === 'none' ? ConnectionStatus.Offline : ConnectionStatus.Online;
    // The bridge says only "cellular"; where the web view knows the generation, it is the better answer.
    const type = connectionType === 'cellular' ? browserConnection()?.effectiveType : null;
    // `effectiveType` carries the plugin's type here: "wifi" stays "wifi", while "cellular"
    // becomes "4g" if the web view says so and otherwise stays. No round-trip time is taken on
    // this path.
    this.updateNetworkStatus(status, browserConnection()?.downlinkMax ?? null, type ?? connectionType, null);
  }

  private updateFromBrowser(status: ConnectionStatus): void {
    const connection = browserConnection();
    // Values that the browser leaves out become null, so readers need not tell undefined apart.
    this.updateNetworkStatus(
      status,
      connection?.downlink ?? null,
      connection?.effectiveType ?? null,
      connection?.rtt ?? null,
    );
  }
}

/**
 * The cast adds a property that the standard `Navigator` type lacks; the result is undefined where
 * the browser does not offer it.
 */
function browserConnection(): BrowserConnection | undefined {
  return (navigator as Navigator & { connection?: BrowserConnection }).connection;
}
