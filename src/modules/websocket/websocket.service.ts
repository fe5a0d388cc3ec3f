import { Injectable, inject, signal } from '@angular/core';
import type { HubConnection, HubConnectionState } from '@microsoft/signalr';
import { AuthService } from '@lumra-app/auth';
import { firstValueFrom, Subject } from 'rxjs';
import { NotificationService } from '@lumra-app/providers';
import { HUB_CLIENT, WS_PATH } from './variables';

interface Registration {
  /** Name of the client method that the hub calls. */
  on: string;
  subject: { next(message: unknown): void };
}

/** The enum itself would load the hub client. */
const connected: `${HubConnectionState.Connected}` = 'Connected';

/** How long to wait before the next attempt, by the time that the hub has been out of reach. */
const retryDelay = (elapsedMilliseconds: number) => (elapsedMilliseconds < 60_000 ? 3000 : 10_000);

/** Keeps the one connection to the notification hub. The last wish wins: each start and stop ends what was before. */
@Injectable({ providedIn: 'root' })
export class WebsocketService {
  private readonly wsPath = inject(WS_PATH, { optional: true });
  private readonly loadHubClient = inject(HUB_CLIENT);
  private readonly auth = inject(AuthService);
  private readonly notifications = inject(NotificationService);

  private readonly regs: Registration[] = [];
  private readonly reconnected = new Subject<void>();
  private readonly firstConnected = new Subject<void>();
  private mandantId = '';
  /** The tenant of the last start. Whoever connects for it again may have missed messages. */
  private startedFor = '';
  private wishes = 0;
  private readonly connectedAt = signal<number | null>(null);
  /** Null while no connection is wanted. */
  private hubConnection: HubConnection | null = null;

  /** The hub is connected again after a gap, whatever made the gap. */
  readonly reconnected$ = this.reconnected.asObservable();
  /** The hub listens for a tenant from now on. What the app has asked before may have changed since. */
  readonly firstConnected$ = this.firstConnected.asObservable();
  /** Since when no message of the tenant was missed. Null while the hub is out of reach. */
  readonly verbundenSeit = this.connectedAt.asReadonly();

  /** Connects anew and registers the tenant. */
  async refresh(mandantId: string): Promise<void> {
    this.mandantId = mandantId || this.mandantId;
    await this.start();
  }

  /** Tries until the connection stands or something else is wanted. */
  async start(): Promise<void> {
    console.log('Websocket :: start');
    // Not awaited: the hub client can take minutes to give up an attempt in a dead network. It never comes alive again.
    void this.stop();
    const wish = this.wishes;
    const since = Date.now();
    let missed = this.startedFor === this.mandantId;
    this.startedFor = this.mandantId;
    while (wish === this.wishes && !(await this.connect(wish, missed))) {
      missed = true;
      await new Promise((resolve) => setTimeout(resolve, retryDelay(Date.now() - since)));
    }
  }

  async stop(): Promise<void> {
    console.log('Websocket :: stop');
    this.wishes++;
    const connection = this.hubConnection;
    this.hubConnection = null;
    this.connectedAt.set(null);
    try {
      await connection?.stop();
    } catch (error) {
      console.warn('Websocket :: stop failed', error);
    }
  }

  /** The session is over: the next one has missed nothing. */
  forget(): void {
    this.mandantId = '';
    this.startedFor = '';
  }

  /** Sends one way; false when there is no connection. */
  async sendMessage(methodName: string, ...args: unknown[]): Promise<boolean> {
    console.debug('Websocket :: sendMessage', methodName, args);
    if (this.hubConnection?.state !== connected || args.length > 3) {
      return false;
    }
    await this.hubConnection.send(methodName, ...args);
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

  /** False when the attempt has failed and another one is worth it. */
  private async connect(wish: number, missed: boolean): Promise<boolean> {
    try {
      const connection = await this.intWS();
      if (!connection || wish !== this.wishes) {
        return true;
      }
      this.hubConnection = connection;
      await connection.start();
      console.debug('Websocket :: started');
      await this.onConnected(connection, missed);
      return true;
    } catch (error) {
      console.error('Websocket :: start failed', error);
      return wish !== this.wishes;
    }
  }

  private async onConnected(connection: HubConnection, missed: boolean): Promise<void> {
    if (connection !== this.hubConnection || !this.mandantId) {
      return;
    }
    await this.registerMandant(this.mandantId);
    this.connectedAt.set(Date.now());
    (missed ? this.reconnected : this.firstConnected).next();
  }

  private async intWS(): Promise<HubConnection | null> {
    console.log('Websocket :: initWS');
    if (!this.wsPath) {
      console.debug('KEIN WS PATH GESETZT');
      return null;
    }
    const client = await this.loadHubClient().catch(() => null);
    if (!client) {
      // The browser does not fetch it again by itself.
      void this.notifications.showError(
        'Meldungen kommen gerade nicht bei dir an. Prüfe deine Verbindung und lade die Seite neu.',
      );
      return null;
    }
    const { HubConnectionBuilder, LogLevel } = client;
    const connection = new HubConnectionBuilder()
      .withUrl(this.wsPath, {
        accessTokenFactory: async () => (await firstValueFrom(this.auth.freshToken$)) ?? '',
        timeout: 20_000, // in a dead network its own 100 s would go by before the next attempt
      })
      // From the next lower level on, the client logs its address with the token.
      .configureLogging(LogLevel.Warning)
      .withAutomaticReconnect({
        nextRetryDelayInMilliseconds: ({ elapsedMilliseconds }) => retryDelay(elapsedMilliseconds),
      })
      .build();

    const disconnected = () => connection === this.hubConnection && this.connectedAt.set(null);
    connection.onreconnecting(() => {
      console.debug('Websocket :: onreconnecting');
      disconnected();
    });
    connection.onreconnected((connectionId) => {
      console.debug('Websocket :: reconnect', connectionId);
      void this.onConnected(connection, true);
    });
    connection.onclose(() => {
      console.debug('Websocket close');
      disconnected();
      // The hub client does not try again where the server itself has closed the connection.
      setTimeout(() => connection === this.hubConnection && void this.start(), retryDelay(Infinity));
    });
    for (const { on, subject } of this.regs) {
      connection.on(on, (message) => subject.next(message));
    }
    return connection;
  }
}
