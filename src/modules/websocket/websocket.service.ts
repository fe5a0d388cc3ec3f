import { Injectable, inject } from '@angular/core';
import type { HubConnection, HubConnectionState } from '@microsoft/signalr';
import { OidcSecurityService } from 'angular-auth-oidc-client';
import { filter, firstValueFrom } from 'rxjs';
import { HUB_CLIENT, WS_PATH } from './variables';

interface Registration {
  /** Name of the client method that the hub calls. */
  on: string;
  subject: { next(message: unknown): void };
}

/** Keeps the one connection to the notification hub. The last wish wins: each start and stop ends what was before. */
@Injectable({ providedIn: 'root' })
export class WebsocketService {
  private readonly wsPath = inject(WS_PATH, { optional: true });
  private readonly loadHubClient = inject(HUB_CLIENT);
  private readonly oidc = inject(OidcSecurityService);

  private readonly regs: Registration[] = [];
  private mandantId = '';
  private wishes = 0;
  /** Stays after a start that failed; null while no connection is wanted. */
  private hubConnection: HubConnection | null = null;
  private usedToken = '';

  constructor() {
    this.oidc.isAuthenticated$
      .pipe(filter(({ isAuthenticated }) => isAuthenticated))
      .subscribe(() => void this.retryWithNewToken());
  }

  /** Connects anew and registers the tenant. */
  async refresh(mandantId: string): Promise<void> {
    this.mandantId = mandantId || this.mandantId;
    if ((await this.start()) && mandantId) {
      await this.registerMandant(mandantId);
    }
  }

  /** Tells whether this very connection stands. */
  async start(): Promise<boolean> {
    console.log('Websocket :: start');
    // Not awaited: the hub client can take minutes to give up an attempt in a dead network. It never comes alive again.
    void this.stop();
    const wish = this.wishes;
    try {
      const connection = await this.intWS();
      if (!connection || wish !== this.wishes) {
        return false;
      }
      this.hubConnection = connection;
      await connection.start();
      console.debug('Websocket :: started');
      return connection === this.hubConnection;
    } catch (error) {
      console.error('Websocket :: start failed', error);
      void this.retryWithNewToken();
      return false;
    }
  }

  async stop(): Promise<void> {
    console.log('Websocket :: stop');
    this.wishes++;
    const connection = this.hubConnection;
    this.hubConnection = null;
    try {
      await connection?.stop();
    } catch (error) {
      console.warn('Websocket :: stop failed', error);
    }
  }

  /** Sends one way; false when there is no connection. */
  async sendMessage(methodName: string, ...args: unknown[]): Promise<boolean> {
    console.debug('Websocket :: sendMessage', methodName, args);
    if (this.hubState !== 'Connected' || args.length > 3) {
      return false;
    }
    await this.hubConnection!.send(methodName, ...args);
    return true;
  }

  /** Tells the hub the tenant, again after every reconnect. */
  async registerMandant(mandantId: string): Promise<void> {
    this.mandantId = mandantId;
    try {
      console.debug('mandant registered mandant - ', await this.sendMessage('RegisterMandant', mandantId));
    } catch (error) {
      console.warn('Websocket :: registerMandant failed', error);
    }
  }

  /** Passes on the messages of a client method, from the next start on. */
  register(on: string, subject: Registration['subject']): void {
    this.regs.push({ on, subject });
  }

  private get hubState(): `${HubConnectionState}` | undefined {
    return this.hubConnection?.state;
  }

  private async intWS(): Promise<HubConnection | null> {
    console.log('Websocket :: initWS');
    if (!this.wsPath) {
      console.debug('KEIN WS PATH GESETZT');
      return null;
    }
    const { HubConnectionBuilder, LogLevel } = await this.loadHubClient();
    const connection = new HubConnectionBuilder()
      .withUrl(this.wsPath, {
        accessTokenFactory: async () => (this.usedToken = await firstValueFrom(this.oidc.getAccessToken())),
      })
      // From the next lower level on, the client logs its address with the token.
      .configureLogging(LogLevel.Warning)
      .withAutomaticReconnect({
        nextRetryDelayInMilliseconds: ({ elapsedMilliseconds }) => (elapsedMilliseconds < 60_000 ? 3000 : 10_000),
      })
      .build();

    connection.onreconnecting(() => console.debug('Websocket :: onreconnecting'));
    connection.onreconnected((connectionId) => {
      console.debug('Websocket :: reconnect', connectionId);
      if (this.mandantId) {
        void this.registerMandant(this.mandantId);
      }
    });
    connection.onclose(() => console.debug('Websocket close'));
    for (const { on, subject } of this.regs) {
      connection.on(on, (message) => subject.next(message));
    }
    return connection;
  }

  /** An expired token fails the start. A newer one is worth one more try, whether it came before the failure or after. */
  private async retryWithNewToken(): Promise<void> {
    const token = await firstValueFrom(this.oidc.getAccessToken());
    if (this.hubState === 'Disconnected' && token && token !== this.usedToken) {
      await this.refresh(this.mandantId);
    }
  }
}
