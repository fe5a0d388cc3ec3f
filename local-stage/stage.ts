/**
 * The local stage: the server that the app is developed and tested against. A test that changes the world starts one of
 * its own, on any port.
 */
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { json } from 'node:stream/consumers';
import { appFile, publicFile, send } from './files.ts';
import { createHub } from './hub.ts';
import { Refused } from './operation.ts';
import { createRest } from './rest.ts';
import { createSignIn } from './sign-in.ts';
import { createTrouble, type Held, type Order } from './trouble.ts';
import { zertifikatePage } from './world-einlass.ts';
import { createWorld } from './world-seed.ts';
import type { World } from './world.ts';

export interface StageSettings {
  /** 0 takes a free one. */
  port?: number;
  /** Listens to the whole network instead of this machine alone. */
  network?: boolean;
  /** The folder of a built app, to be served as well. */
  app?: string;
}

export interface Stage {
  url: string;
  /** Where the built app is served, if one is. */
  appUrl?: string;
  readonly world: World;
  /** How many devices hear the hub. */
  readonly listeners: number;
  /** Trouble on demand, see trouble.ts. */
  order(order: Order): Promise<void>;
  /** Holds up the next request whose path begins so, or so many of them, until it is released. */
  hold(path: string, times?: number): Held;
  close(): Promise<void>;
}

export async function startStage(settings: StageSettings = {}): Promise<Stage> {
  const { port = 7000, app } = settings;
  const host = settings.network ? undefined : 'localhost';
  const server = await listen(port, host, (request, response) => serve(request, response));
  const url = urlOf(server);
  let world = createWorld();
  const current = () => world;

  const signIn = createSignIn(url, current);
  const hub = createHub(signIn.userOf);
  const rest = createRest(current, signIn, hub);
  const trouble = createTrouble(current, () => (world = createWorld()), hub, signIn, rest);

  async function serve(request: IncomingMessage, response: ServerResponse) {
    // The app comes from another port; its browser asks before each request that carries our headers.
    response.setHeader('access-control-allow-origin', request.headers.origin ?? '*');
    response.setHeader('access-control-allow-credentials', 'true');
    if (request.method === 'OPTIONS') {
      const headers = request.headers['access-control-request-headers'] ?? '';
      response.writeHead(204, { 'access-control-allow-headers': headers, 'access-control-max-age': '600' }).end();
      return;
    }
    const { pathname } = new URL(request.url ?? '/', url);
    if (pathname === '/stage/trouble') {
      await trouble.order((await json(request)) as Order);
      response.writeHead(204).end();
      return;
    }
    const instead = await trouble.strike(pathname);
    if (instead && 'status' in instead) {
      response.writeHead(instead.status).end(instead.body);
    } else if (pathname.startsWith('/identity/')) {
      signIn.handle(request, response);
    } else if (pathname === '/api/websocket/negotiate') {
      send(request, response, await hub.negotiate(request));
    } else if (pathname === '/stage/zertifikate') {
      send(request, response, await zertifikatePage());
    } else if (/^\/(themes|downloads)\//.test(pathname)) {
      send(request, response, await publicFile(world, pathname));
    } else {
      await rest.handle(request, response, instead?.refuse);
    }
  }

  server.on('upgrade', hub.connect);
  const appServer =
    app &&
    (await listen(0, host, async (request, response) =>
      send(request, response, await appFile(app, new URL(request.url ?? '/', url).pathname, url)),
    ));

  return {
    url,
    ...(appServer && { appUrl: urlOf(appServer) }),
    get world() {
      return world;
    },
    get listeners() {
      return hub.listeners;
    },
    order: trouble.order,
    hold: trouble.hold,
    async close() {
      hub.drop();
      for (const each of appServer ? [server, appServer] : [server]) {
        each.closeAllConnections();
        await new Promise((closed) => each.close(closed));
      }
    },
  };
}

const urlOf = (server: Server) => `http://localhost:${(server.address() as AddressInfo).port}`;

type Handler = (request: IncomingMessage, response: ServerResponse) => Promise<void>;

export function listen(port: number, host: string | undefined, handle: Handler) {
  return new Promise<Server>((resolve, reject) => {
    const server = createServer((request, response) =>
      handle(request, response).catch((error) => {
        response.writeHead(error instanceof Refused ? error.status : 500).end(String(error.message));
      }),
    );
    server.once('error', (error: NodeJS.ErrnoException) => {
      const taken = `Port ${port} is taken. End the program that uses it and try again.`;
      reject(error.code === 'EADDRINUSE' ? new Error(taken) : error);
    });
    server.listen(port, host, () => resolve(server));
  });
}
