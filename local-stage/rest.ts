/**
 * The REST side. api/<module>.yaml says what may be asked and answered, and both are checked against it; the functions in
 * operations/<module>.ts give the answers. To add an operation, export a function there that bears its operationId.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { basename } from 'node:path';
import { Readable } from 'node:stream';
import { setTimeout } from 'node:timers/promises';
import { type Document, OpenAPIBackend, type ValidationResult } from 'openapi-backend';
import { parse } from 'yaml';
import { send } from './files.ts';
import type { Hub, Notification } from './hub.ts';
import { type Call, FileAnswer, type Operation, Refused } from './operation.ts';
import { serverJson } from './server-json.ts';
import type { SignIn } from './sign-in.ts';
import type { Mandant, User, World } from './world.ts';

/**
 * Resolves to the folder above local-stage, with a slash at its end, so api is found there
 * whatever the working directory is.
 */
const folder = new URL('..', import.meta.url);
/**
 * The import of this module waits until each description is parsed and ready. A file in api that
 * cannot be read or parsed therefore fails the import, not a later request.
 */
const modules = await Promise.all(
  readdirSync(new URL('api', folder)).map(async (file) => {
    const name = basename(file, '.yaml');
    const definition = parse(readFileSync(new URL(`api/${file}`, folder), 'utf8'));
    for (const schema of Object.values<Record<string, unknown>>(definition.components.schemas)) {
      // A schema that lists properties is closed, one that lists none stays open. With {
      // properties: { a } } the value is false, so a misspelt field in a request, or an extra one
      // in an answer, counts as an error.
      schema['additionalProperties'] = !schema['properties'];
    }
    for (const [path, { get, post }] of Object.entries<Record<string, Record<string, unknown[]>>>(definition.paths)) {
      if (post?.['requestBody']) {
        // Without this a POST could leave out its body and still pass the check, and the operation
        // would then be called with undefined.
        Object.assign(post['requestBody'], { required: true });
      } else if (path.endsWith('/dokumente/{dokumentId}')) {
        // The documents tab names the file that it expects.
        get['parameters'].push({ name: 'uploadId', in: 'query', schema: { type: 'string' } });
      }
    }
    const description = new OpenAPIBackend<Document>({
      definition,
      quick: true,
      coerceTypes: true,
      ajvOpts: { allErrors: true },
      // Only UTC times with a Z fit: "2027-01-03T13:00:00.12Z" does, "2027-01-03T14:00:00+01:00"
      // does not. Operations have to return the Z as well, because answers are checked before
      // serverJson removes it.
      customizeAjv: (ajv) => ajv.addFormat('date-time', /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d(\.\d+)?Z$/),
    });
    await description.init();
    const operations = new URL(`operations/${name}.ts`, import.meta.url);
    // A module without an operations file gets an empty record. Its paths are still matched and
    // the caller still checked, and then the answer is 501.
    const answers: Record<string, Operation> = existsSync(operations) ? await import(operations.href) : {};
    return { name, description, answers };
  }),
);

/** So long the server takes to show a change, which it reports then, … */
const LATE = 1200;
/** … and so long it may keep the answer to itself after that. */
const LATER = 300;

/** These change something as well, although they ask. */
const beginning = ['getVeranstaltungPrueflauf'];

/** Says in one line where a request or an answer leaves its description. */
function complaint({ errors }: ValidationResult): string {
  // Each error becomes path, message and the offending name or permitted values, with empty parts
  // left out. The path "/a/b" shows as "a/b", and an unknown field reads like "must NOT have
  // additional properties zeitpunkt".
  return (errors ?? [])
    .map(({ instancePath, message, params }) =>
      [instancePath.slice(1), message, params['additionalProperty'] ?? params['allowedValues']]
        .filter(Boolean)
        .join(' '),
    )
    .join('; ');
}

async function readBody(request: IncomingMessage): Promise<unknown> {
  const { headers, method } = request;
  if (method !== 'POST') {
    return undefined;
  }
  const type = headers['content-type'] ?? '';
  // Wrapping the stream in a Response lends it the platform's form and text parsers. The content
  // type has to go along, since it carries the boundary that separates the parts of a form.
  const body = new Response(Readable.toWeb(request) as ReadableStream, { headers: { 'content-type': type } });
  if (type.startsWith('multipart/form-data')) {
    const file = (await body.formData()).get('file');
    // If the part is missing or is plain text, file is undefined, and it is up to the operation to
    // refuse that.
    return { file: file instanceof Blob ? new Uint8Array(await file.arrayBuffer()) : undefined };
  }
  const text = await body.text();
  try {
    // An empty body becomes undefined, so that the check against the description reports it and
    // not the JSON parser.
    return text ? JSON.parse(text) : undefined;
  } catch {
    throw new Refused('The body is not JSON.', 400);
  }
}

export interface Rest {
  /** Whether a command is answered before the server shows what it has changed, or only afterwards. */
  answersFirst: boolean;
  /** A command can be refused with this text, whatever the rules say. */
  handle(request: IncomingMessage, response: ServerResponse, refusal?: string): Promise<void>;
  /** Carries out a command as if this user had sent it, until everybody sees what it has changed. */
  command(operationId: string, user: User, mandant: Mandant, body: object): Promise<void>;
}

/**
 * Requests from outside and commands from the stage itself both end in run, so they share one
 * queue of views and one delay. The world is asked for anew at each use and not kept here.
 */
export function createRest(world: () => World, signIn: SignIn, hub: Hub): Rest {
  /** What queries still see: the world before each command whose change is not shown yet. */
  const views: World[] = [];

  /** Runs an operation; `shown` is when queries see what it has changed, and everybody has heard of it. */
  async function run(
    operation: Operation,
    name: string,
    isCommand: boolean,
    input: Pick<Call, 'user' | 'mandant' | 'params' | 'body'>,
    refusal?: string,
  ) {
    const { user, mandant } = input;
    const reports: Notification[] = [];
    const ofUser = { users: [user.benutzer_id] };
    let result: unknown;
    const changes = isCommand || beginning.includes(name);
    if (changes) {
      // The uploads are not copied: view and live world share the same object. The rest goes
      // through structuredClone, which throws on functions, so records in the world have to be
      // plain data.
      const { uploads, ...records } = world();
      // This has to happen before the operation runs, because operations change the live world in
      // place.
      views.push({ ...structuredClone(records), uploads });
    }
    try {
      if (refusal) {
        // Thrown inside the try, an ordered refusal takes the same way as one by the rules: a
        // command reports it as COMMAND.FAILED after the usual delay.
        throw new Refused(refusal);
      }
      // Changing operations work on the live world, queries on the oldest view. With command A at
      // 0 ms and B at 500 ms, queries see neither until 1200, then A alone, and both from 1700.
      result = await operation({
        ...input,
        world: changes ? world() : (views[0] ?? world()),
        notify: (notification) => reports.push(notification),
        // The default reason is the operation's name without its first four letters:
        // postAufgabeOkErfassen gives "AufgabeOkErfassen". The ids travel as a JSON string inside
        // the content, so a receiver has to parse them separately.
        changed(entity_type, entity_part, ids, reason = name.slice(4)) {
          const content = { entity_type, entity_part, reason, method: 'UPDATE', entity: JSON.stringify(ids) };
          reports.push({ notification_type: 'READMODEL.UPDATED', content });
        },
      });
      if (isCommand) {
        reports.push({ notification_type: 'COMMAND.SUCCEEDED', content: { user_id: user.benutzer_id }, ...ofUser });
      }
    } catch (error) {
      // Only a refused command turns into a notification, and its HTTP answer stays 200 with an
      // empty object. Refused queries and unexpected errors go on to the caller.
      if (!(isCommand && error instanceof Refused)) {
        throw error;
      }
      const content = { user_id: user.benutzer_id, error_text: error.message };
      // Replaces whatever the operation had reported before it was refused. Only the reports are
      // dropped; the world is not rolled back, so an operation has to refuse before it changes
      // something.
      reports.splice(0, reports.length, { notification_type: 'COMMAND.FAILED', content, ...ofUser });
    }
    const show = async () => {
      if (changes) {
        await setTimeout(LATE, undefined, { ref: false });
        // The view goes before the reports are sent, since a client may query again as soon as it
        // hears one and must then find the change. The delay is the same for all, so the first
        // view is the oldest.
        views.shift();
        reports.forEach((each) => hub.notify(mandant.mandant_id, each));
      }
    };
    // The promise is wrapped in an object because an async function that returned it directly
    // would wait for it. The delay starts here, whether or not somebody awaits shown.
    return { result: result ?? {}, shown: show() };
  }

  async function caller(headers: Record<string, string>, needsMandant: boolean) {
    const token = headers['authorization']?.replace(/^Bearer /, '');
    const user = await signIn.userOf(token ?? '').catch((error: Error) => {
      throw new Refused(token ? `The token is not accepted: ${error.message}` : 'The request has no token.', 401);
    });
    const mandant_id = headers['mandantid'];
    const mandant = world().mandanten.find((each) => each.mandant_id === mandant_id);
    // Only getMeineMandanten may come without a tenant, and then mandant is undefined despite its
    // type. A tenant that is named but unknown is refused there too.
    if (!mandant && (mandant_id || needsMandant)) {
      throw new Refused(mandant_id ? `There is no tenant ${mandant_id}.` : 'The header MandantId is missing.', 400);
    }
    return { user, mandant: mandant as Mandant };
  }

  async function answer(request: IncomingMessage, refusal?: string) {
    const { method = '', url = '' } = request;
    const headers = request.headers as Record<string, string>;
    const asked = { method, path: url, headers };
    const module = modules.find(({ description }) => description.matchOperation(asked));
    const operation = module?.description.matchOperation(asked);
    if (!module || !operation?.operationId) {
      throw new Refused(`${method} ${url} is not described in api/.`);
    }
    const { operationId } = operation;
    // The caller is checked before anything else about the operation: a missing token gives 401
    // even where the answer would be 501 or the body is wrong.
    const from = await caller(headers, operationId !== 'getMeineMandanten');
    const handler = module.answers[operationId];
    if (!handler) {
      throw new Refused(`${operationId} has no answer yet in local-stage/operations/${module.name}.ts.`, 501);
    }

    const body = await readBody(request);
    const isUpload = headers['content-type']?.startsWith('multipart/');
    // An upload is checked as an empty object, since its bytes are no JSON that a schema could
    // describe. The operation still receives the real body.
    const checked = module.description.validateRequest({ ...asked, body: (isUpload ? {} : body) as object }, operation);
    if (!checked.valid) {
      throw new Refused(`${operationId} does not fit api/${module.name}.yaml: ${complaint(checked)}`, 400);
    }
    // The coerced values have the types of the description, so a width of "200" can arrive as a
    // number. If a name occurs in both, the path wins over the query.
    const params = { ...checked.coerced.query, ...checked.coerced.params };
    const isCommand = operation.path.includes('/command/');
    const { result, shown } = await run(handler, operationId, isCommand, { ...from, params, body }, refusal);
    if (result instanceof FileAnswer) {
      return result;
    }
    // The round trip through JSON drops undefined fields and turns dates into strings, so the
    // check sees what the client would get.
    const fits = module.description.validateResponse(JSON.parse(JSON.stringify(result)), operation, 200);
    if (!fits.valid) {
      throw new Refused(`The answer of ${operationId} does not fit api/${module.name}.yaml: ${complaint(fits)}`, 500);
    }
    // Normally a command is answered 1200 + 300 = 1500 ms after it ran, when its reports are
    // already out. The flag is read at this moment, so switching it also affects requests under
    // way.
    if (isCommand && !rest.answersFirst) {
      await shown;
      await setTimeout(LATER, undefined, { ref: false });
    }
    return new FileAnswer('application/json', Buffer.from(serverJson(result)));
  }

  const rest: Rest = {
    answersFirst: false,
    async handle(request, response, refusal) {
      try {
        send(request, response, await answer(request, refusal));
      } catch (error) {
        // Anything but a Refused becomes a 500 whose text is the stack, so the cause shows in the
        // client as well as in the console.
        const { status, message } = error instanceof Refused ? error : new Refused(String((error as Error).stack), 500);
        if (status !== 401) {
          console.warn(`${status} ${request.method} ${request.url}\n    ${message}`);
        }
        response.writeHead(status, { 'content-type': 'text/plain; charset=utf-8' }).end(message);
      }
    },
    async command(operationId, user, mandant, body) {
      // There is no token and no check against the description on this way, so the body has to be
      // right already. A refusal by the rules does not reject; it is heard as COMMAND.FAILED.
      const handler = modules.map(({ answers }) => answers[operationId]).find(Boolean);
      if (!handler) {
        throw new Refused(`The stage does not know the command ${operationId}.`);
      }
      await (
        await run(handler, operationId, true, { user, mandant, params: {}, body })
      ).shown;
    },
  };
  return rest;
}
