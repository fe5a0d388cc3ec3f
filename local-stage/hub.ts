/**
 * The notification hub at /api/websocket, in the JSON protocol that the official SignalR client speaks over a web socket:
 * records that end in a separator, first a handshake, then invocations (1) and pings (6) in both directions.
 */
import { randomUUID } from 'node:crypto';
import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import { FileAnswer, Refused } from './operation.ts';
import { serverJson } from './server-json.ts';
import type { User } from './world.ts';

const separator = '\u001e';
const INVOCATION = 1;
const COMPLETION = 3;
const PING = 6;

export interface Notification {
  notification_type: string;
  content: object;
  /** Only these users hear it; without it everyone who registered the tenant. */
  users?: string[];
}

export interface Hub {
  negotiate(request: IncomingMessage): Promise<FileAnswer>;
  connect(request: IncomingMessage, socket: Duplex, head: Buffer): Promise<void>;
  notify(mandant_id: string, notification: Notification): void;
  /** How many devices hear of a tenant. */
  readonly listeners: number;
  /** Cuts every connection without a goodbye, like a lost network. */
  drop(): void;
}

export function createHub(userOf: (token: string) => Promise<User>): Hub {
  const server = new WebSocketServer({ noServer: true });
  const clients = new Map<WebSocket, { user: User; mandant_id?: string }>();
  const send = (socket: WebSocket, message: object) => socket.send(JSON.stringify(message) + separator);

  function talk(socket: WebSocket, user: User) {
    const client: { user: User; mandant_id?: string } = { user };
    const pings = setInterval(() => send(socket, { type: PING }), 10_000);
    socket.on('error', () => socket.terminate());
    socket.on('close', () => {
      clearInterval(pings);
      clients.delete(socket);
    });
    socket.on('message', (data) => {
      for (const text of String(data).split(separator).filter(Boolean)) {
        const message = JSON.parse(text);
        if (message.protocol) {
          send(socket, message.protocol === 'json' ? {} : { error: 'This hub speaks the protocol "json" only.' });
          clients.set(socket, client);
        } else if (message.type === INVOCATION) {
          const known = message.target === 'RegisterMandant';
          if (known) {
            client.mandant_id = message.arguments[0];
          }
          if (message.invocationId) {
            const error = known ? undefined : `The hub has no method "${message.target}".`;
            send(socket, { type: COMPLETION, invocationId: message.invocationId, error });
          }
        }
      }
    });
  }

  /** The client sends its token as a header where it can, and in the address where a browser leaves it no choice. */
  const caller = ({ url, headers }: IncomingMessage) =>
    userOf(
      new URL(url ?? '', 'http://stage').searchParams.get('access_token') ?? headers.authorization?.slice(7) ?? '',
    );

  return {
    async negotiate(request) {
      await caller(request).catch(({ message }) => {
        throw new Refused(message, 401);
      });
      const answer = {
        negotiateVersion: 1,
        connectionId: randomUUID(),
        connectionToken: randomUUID(),
        availableTransports: [{ transport: 'WebSockets', transferFormats: ['Text'] }],
      };
      return new FileAnswer('application/json', Buffer.from(JSON.stringify(answer)));
    },
    async connect(request, socket, head) {
      socket.on('error', () => socket.destroy());
      try {
        const user = await caller(request);
        server.handleUpgrade(request, socket, head, (webSocket) => talk(webSocket, user));
      } catch {
        socket.end('HTTP/1.1 401 Unauthorized\r\nConnection: close\r\nContent-Length: 0\r\n\r\n');
      }
    },
    notify(mandant_id, { notification_type, content, users }) {
      const envelope = { notification_type, content: serverJson(content) };
      for (const [socket, client] of clients) {
        if (client.mandant_id === mandant_id && (users?.includes(client.user.benutzer_id) ?? true)) {
          send(socket, { type: INVOCATION, target: 'Notitfy', arguments: [envelope] });
        }
      }
    },
    get listeners() {
      return [...clients.values()].filter(({ mandant_id }) => mandant_id).length;
    },
    drop() {
      clients.forEach((_, socket) => socket.terminate());
      clients.clear();
    },
  };
}
