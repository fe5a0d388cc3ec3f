/*
 * Tests the WebsocketService against a fake hub client that records its connections and leaves it
 * to the test when a start succeeds or fails. The service gets the fake through HUB_CLIENT, builds
 * connections with it, and the tests then call the stored callbacks to play the hub's part. Most
 * checks look at the connections built, the messages sent and whether reconnected$ has emitted.
 * Since starting and registering are asynchronous, a test must let pending promises run before it
 * answers for the hub or looks at the result.
 */
import { TestBed } from '@angular/core/testing';
import { IHttpConnectionOptions, IRetryPolicy, LogLevel, RetryContext } from '@microsoft/signalr';
import { AuthService } from '@lumra-app/auth';
import { Subject, of } from 'rxjs';
import { HUB_CLIENT, WS_PATH } from './variables';
import { WebsocketService } from './websocket.service';

/** Behaves like the hub client's connection: a stop ends it in each state, and a start it cuts short is rejected. */
class FakeConnection {
  /**
   * Uses the names of the real connection states, because sendMessage compares with "Connected".
   */
  state = 'Disconnected';
  readonly sent: unknown[][] = [];
  readonly methods = new Map<string, (message: unknown) => void>();
  reconnected: () => void = () => undefined;
  closed: () => void = () => undefined;
  /**
   * These two settle the pending start. They exist once start has got its token, so a test has to
   * wait before calling them.
   */
  connected!: () => void;
  failed!: (reason: unknown) => void;

  constructor(readonly builder: FakeBuilder) {}

  async start(): Promise<void> {
    this.state = 'Connecting';
    await this.builder.options.accessTokenFactory!();
    try {
      await new Promise<void>((resolve, reject) => ([this.connected, this.failed] = [resolve, reject]));
      this.state = 'Connected';
    } catch (error) {
      this.state = 'Disconnected';
      throw error;
    }
  }

  async stop(): Promise<void> {
    // The optional call covers a connection that was never started. After a successful start the
    // rejection has no effect, as the promise is already settled.
    this.failed?.('stopped');
    this.state = 'Disconnected';
  }

  async send(...message: unknown[]): Promise<void> {
    // Keeps the method name and its arguments as one array, such as ["RegisterMandant", "a"].
    this.sent.push(message);
  }

  on(method: string, handler: (message: unknown) => void): void {
    this.methods.set(method, handler);
  }

  onreconnecting(): void {
    /* nothing to tell */
  }

  onreconnected(callback: () => void): void {
    this.reconnected = callback;
  }

  onclose(callback: () => void): void {
    this.closed = callback;
  }
}

/**
 * Every connection built in the current test, oldest first, including those that were never
 * started.
 */
let connections: FakeConnection[];

/**
 * Stands in for the client's builder: it keeps what the service configures, so that tests can read
 * the options, the retry policy and the log level from the connection.
 */
class FakeBuilder {
  options!: IHttpConnectionOptions;
  policy!: IRetryPolicy;
  logLevel!: LogLevel;

  withUrl(_url: string, options: IHttpConnectionOptions): this {
    this.options = options;
    return this;
  }

  configureLogging(logLevel: LogLevel): this {
    this.logLevel = logLevel;
    return this;
  }

  withAutomaticReconnect(policy: IRetryPolicy): this {
    this.policy = policy;
    return this;
  }

  build(): FakeConnection {
    const connection = new FakeConnection(this);
    connections.push(connection);
    return connection;
  }
}

describe('WebsocketService', () => {
  let service: WebsocketService;

  /** Lets everything happen that waits for no answer of the hub. */
  const settle = () => new Promise((resolve) => setTimeout(resolve));
  const alive = () => connections.filter(({ state }) => state !== 'Disconnected');
  // The refresh is not awaited, because it stays pending until connected() is called. The first
  // settle lets the client load and the start begin; the second lets the tenant be registered.
  const connect = async (mandantId: string) => {
    void service.refresh(mandantId);
    await settle();
    connections.at(-1)!.connected();
    await settle();
    return connections.at(-1)!;
  };

  beforeEach(() => {
    connections = [];
    TestBed.configureTestingModule({
      providers: [
        { provide: WS_PATH, useValue: 'https://api.example/api/websocket' },
        { provide: HUB_CLIENT, useValue: async () => ({ HubConnectionBuilder: FakeBuilder, LogLevel }) },
        { provide: AuthService, useValue: { freshToken$: of('token') } },
      ],
    });
    service = TestBed.inject(WebsocketService);
  });

  // The start for "a" is pending and gets cut short by "b". The wish for "b" is outdated before
  // its client has loaded, so its connection is built but not started, and "c" alone registers.
  it('leaves one live connection with the last tenant after refreshes that overlap', async () => {
    void service.refresh('a');
    await settle();
    void service.refresh('b');
    const last = await connect('c');

    expect(alive()).toEqual([last]);
    expect(connections.flatMap(({ sent }) => sent)).toEqual([['RegisterMandant', 'c']]);
  });

  it.each(['Connecting', 'Connected', 'Reconnecting', 'Disconnecting'])('stops while %s', async (state) => {
    const connection = await connect('a');
    // Set by hand, since the stop must reach the connection whatever state it is in.
    connection.state = state;
    await service.stop();
    expect(alive()).toEqual([]);
  });

  // The stop raises the count of wishes while the client loads, and the attempt sees this before
  // it starts the connection.
  it('does not start when the stop comes while the hub client is still loading', async () => {
    void service.refresh('a');
    void service.stop();
    await settle();
    expect(alive()).toEqual([]);
  });

  it('registers the tenant again after a reconnect, also when the first time failed', async () => {
    // Fails once, then the real method records again. The service catches the error, so the
    // connection stays up without a registered tenant until the reconnect.
    vi.spyOn(FakeConnection.prototype, 'send').mockRejectedValueOnce(new Error('connection lost'));
    const connection = await connect('a');
    expect(connection.sent).toEqual([]);
    connection.reconnected();
    await settle();
    expect(connection.sent).toEqual([['RegisterMandant', 'a']]);
  });

  it('passes each message on once, whatever number of connections there were', async () => {
    const messages = new Subject<string>();
    const received = vi.fn();
    messages.subscribe(received);
    // Must come before connecting, since handlers are attached while a connection is built.
    service.register('Notitfy', messages);
    await connect('a');
    // The second connection gets its own handler, and the first one is stopped. A message from the
    // hub thus reaches the subject once.
    const connection = await connect('a');
    connection.methods.get('Notitfy')!('Tor');
    expect(received).toHaveBeenCalledExactlyOnceWith('Tor');
  });

  describe('without a connection', () => {
    // Date stays real, so hardly any time seems to pass for the service and its wait remains 3000
    // ms however far the timers are moved.
    beforeEach(() => vi.useFakeTimers({ toFake: ['setTimeout'] }));
    afterEach(() => vi.useRealTimers());

    // Lets the first attempt fail and halts at 2999 ms, one millisecond before the second attempt
    // is due.
    const fail = async () => {
      void service.refresh('a');
      await vi.advanceTimersByTimeAsync(0);
      connections[0].failed(new Error('503'));
      await vi.advanceTimersByTimeAsync(2999);
      expect(connections).toHaveLength(1);
    };

    it('tries again until the hub answers, and tells that messages may have gone by', async () => {
      const reconnected = vi.fn();
      service.reconnected$.subscribe(reconnected);
      await fail();
      await vi.advanceTimersByTimeAsync(1);
      connections[1].connected();
      // A further minute without a third connection shows that the retry loop has ended.
      await vi.advanceTimersByTimeAsync(60_000);
      expect(connections).toHaveLength(2);
      expect(connections[1].sent).toEqual([['RegisterMandant', 'a']]);
      // The failed attempt makes the later connection count as one after a gap.
      expect(reconnected).toHaveBeenCalledOnce();
    });

    it('comes back also where the server itself has closed the connection', async () => {
      const reconnected = vi.fn();
      service.reconnected$.subscribe(reconnected);
      void service.refresh('a');
      await vi.advanceTimersByTimeAsync(0);
      connections[0].connected();
      await vi.advanceTimersByTimeAsync(0);
      connections[0].closed();
      // A closed connection is started anew after 10 seconds, the longer of the two delays. The
      // tenant is the same as before, so reconnected$ emits.
      await vi.advanceTimersByTimeAsync(10_000);
      connections[1].connected();
      await vi.advanceTimersByTimeAsync(0);
      expect(reconnected).toHaveBeenCalledOnce();
    });

    it('stays down when no connection is wanted any more', async () => {
      await fail();
      await service.stop();
      // The pending wait still runs out, but the loop then finds its wish outdated and builds
      // nothing.
      await vi.advanceTimersByTimeAsync(60_000);
      expect(connections).toHaveLength(1);
    });
  });

  // A gap counts when the same tenant was started before: after a stop, "a" meets "a", and the
  // start of "b" that was cut short already counts for the next "b". Going from "a" to "b" is a
  // first connection, and forget clears the stored tenant, so "a" is new again.
  it.each<[string, boolean, (connection: FakeConnection) => unknown]>([
    ['a loss', true, (connection) => connection.reconnected()],
    ['a stop', true, () => service.stop().then(() => connect('a'))],
    ['a start cut short', true, () => (void service.refresh('b'), connect('b'))],
    ['a change of the tenant', false, () => connect('b')],
    ['a new session', false, () => (service.forget(), connect('a'))],
  ])('tells whether messages may have gone by: after %s %s', async (_, missed, reconnect) => {
    const reconnected = vi.fn();
    service.reconnected$.subscribe(reconnected);
    const connection = await connect('a');
    // A first connection is told through firstConnected$ instead.
    expect(reconnected).not.toHaveBeenCalled();
    await reconnect(connection);
    await settle();
    expect(reconnected).toHaveBeenCalledTimes(missed ? 1 : 0);
  });

  it('keeps the token out of the log and goes on trying to reconnect', async () => {
    const { builder } = await connect('a');
    // The policy reads the elapsed time alone, so the rest of the context can be left out.
    const delay = (elapsedMilliseconds: number) =>
      builder.policy.nextRetryDelayInMilliseconds({ elapsedMilliseconds } as RetryContext);
    expect(builder.logLevel).toBeGreaterThanOrEqual(LogLevel.Warning);
    // The delay changes at exactly 60,000 ms. After ten hours it is still a number, where null
    // would make the client give up.
    expect([0, 59_999, 60_000, 36_000_000].map(delay)).toEqual([3000, 3000, 10_000, 10_000]);
  });
});
