/**
 * Trouble on demand, for tests and for trying things out: POST /stage/trouble with JSON, no sign-in. One of
 *
 *   { "path": "/api/query/veranstaltungen", "status": 503 }   the next request whose path begins so fails with the status
 *   { "path": "/api/query", "answer": { "message": "Wartung" } }     the next one is answered with this instead, status 200
 *   { "path": "/api/upload", "hang": 5000, "times": 3 }       the next three wait so many milliseconds first
 *   { "path": "/api/command", "refuse": "Das geht nicht." }   the next command is taken, and then refused over the hub
 *   { "path": "/api/command", "times": 0 }                    what was ordered for this path is over
 *   { "answers": "first" }                                    commands are answered before their change is reported ("last")
 *   { "hub": "drop" }                                         every hub connection breaks off
 *   { "session": "expire" }                                   every token given out so far is refused
 *   { "world": "reset" }                                      the world is as it was at the start, planned trouble is gone
 *   { "notify": { "notification_type": "...", "content": {} } }              everyone hears this, whatever the tenant
 *       a change: "READMODEL.UPDATED", { "entity_type": "VER.DOK", "entity": "{\"veranstaltung_id\":\"...\"}" }
 *   { "command": "postAufgabeOkErfassen", "user": "Kaya", "body": { ... } }  as if this user had sent the command
 */
import { setTimeout } from 'node:timers/promises';
import type { Hub, Notification } from './hub.ts';
import type { Rest } from './rest.ts';
import type { SignIn } from './sign-in.ts';
import type { World } from './world.ts';

export interface Order {
  path?: string;
  status?: number;
  hang?: number;
  answer?: unknown;
  refuse?: string;
  times?: number;
  answers?: 'first' | 'last';
  hub?: 'drop';
  session?: 'expire';
  world?: 'reset';
  notify?: Notification;
  command?: string;
  user?: string;
  body?: { veranstaltung_id?: string; [field: string]: unknown };
}

/** What waits until somebody lets it go. */
export interface Held {
  /** The first request is there. Whoever asks for it waits a minute. */
  readonly arrived: Promise<void>;
  release(): void;
}

interface Planned extends Order {
  arrive?(): void;
  released?: Promise<void>;
}

export interface Trouble {
  order(order: Order): Promise<void>;
  /** Holds up the next request whose path begins so, or so many of them. */
  hold(path: string, times?: number): Held;
  /** Holds a request up if that was ordered, and gives what it must be answered with instead of the truth. */
  strike(path: string): Promise<{ status: number; body: string } | { refuse: string } | undefined>;
}

export function createTrouble(world: () => World, reset: () => void, hub: Hub, signIn: SignIn, rest: Rest): Trouble {
  let planned: Planned[] = [];
  return {
    async order(order) {
      if (order.times === 0) {
        planned = planned.filter(({ path }) => path !== order.path);
      } else if (order.path) {
        planned.push({ times: 1, ...order });
      } else if (order.answers) {
        rest.answersFirst = order.answers === 'first';
      } else if (order.hub) {
        hub.drop();
      } else if (order.session) {
        signIn.expireSessions();
      } else if (order.world) {
        planned = [];
        reset();
      } else if (order.notify) {
        const { notify } = order;
        world().mandanten.forEach(({ mandant_id }) => hub.notify(mandant_id, notify));
      } else if (order.command) {
        const { users, mandanten, veranstaltungen } = world();
        const user = users.find((each) => each.nachname === order.user) ?? users[0];
        const event = veranstaltungen.find((each) => each.veranstaltung_id === order.body?.veranstaltung_id);
        const mandant = mandanten.find((each) => each.mandant_id === event?.mandant_id) ?? mandanten[0];
        await rest.command(order.command, user, mandant, { zeitpunkt_utc: new Date().toISOString(), ...order.body });
      } else {
        throw new Error('The head of local-stage/trouble.ts says what can be ordered.');
      }
    },
    hold(path, times = 1) {
      const { promise: arrived, resolve: arrive } = Promise.withResolvers<void>();
      const { promise: released, resolve } = Promise.withResolvers<void>();
      const held: Planned = { path, times, arrive, released };
      planned.push(held);
      const release = () => {
        held.times = 0;
        resolve();
      };
      return {
        get arrived() {
          const late = setTimeout(60_000, undefined, { ref: false }).then(() => {
            throw new Error(`There was no request for ${path}.`);
          });
          return Promise.race([arrived, late]);
        },
        release,
      };
    },
    async strike(path) {
      const order = planned.find((each) => path.startsWith(each.path ?? '') && each.times);
      if (order?.times) {
        order.times -= 1;
        order.arrive?.();
        await (order.released ?? setTimeout(order.hang, undefined, { ref: false }));
      }
      if (order?.answer !== undefined) {
        return { status: 200, body: JSON.stringify(order.answer) };
      }
      if (order?.refuse) {
        return { refuse: order.refuse };
      }
      return order?.status ? { status: order.status, body: 'Trouble on demand.' } : undefined;
    },
  };
}
