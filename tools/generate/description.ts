/*
 * Reads an OpenAPI file and reduces it to the records and operations from which the generators
 * write code, refusing whatever they could not express. Records are checked first, then each
 * operation is read: its parameters and body become one flat list, whose names are tested for
 * collisions and against the path. Failed checks throw, and locate() puts the record or operation
 * in front of the message. The generators can therefore rely on valid identifiers and do no checks
 * of their own on them.
 */
import { basename } from 'node:path';
import SwaggerParser from '@apidevtools/swagger-parser';
import { camelCase, lowerFirst, operationStem, snakeCase } from './names.ts';
import { orNull, readType, type Schema, type Type, typeOf } from './schema.ts';

/**
 * Names go into the generated code as they are, so dots, hyphens and a leading digit or underscore
 * are refused.
 */
const IDENTIFIER = /^[A-Za-z]\w*$/;

/** One backend module. */
export interface Description {
  /** The name of the file without its ending, and of the folders made from it. */
  domain: string;
  records: Record<string, Schema>;
  operations: Operation[];
}

export interface Operation {
  service: string;
  method: string;
  verb: 'GET' | 'POST';
  /**
   * Still with its placeholders in braces; they are filled when the request is made.
   */
  path: string;
  /** In the order of the method's signature. */
  parameters: Parameter[];
  /** Missing where the answer is a file. */
  answer?: Type;
}

export interface Parameter extends Type {
  in: 'path' | 'query' | 'body' | 'form';
  /** Its name in the signature of the REST method. */
  name: string;
  /** Its name on the wire. */
  key: string;
  /** Its field in the actions of the store operation. */
  field: string;
  /**
   * True for query and form parameters, false for the path and a JSON body.
   */
  isOptional: boolean;
  /** Counts for the store operation only. */
  default?: unknown;
}

/**
 * The raw types cover only the parts of the document that are read here.
 */
interface RawOperation {
  tags?: string[];
  operationId?: string;
  parameters?: RawParameter[];
  requestBody?: { content: Record<string, { schema?: Schema }> };
  responses: Record<string, { content?: Record<string, { schema?: Schema }> }>;
}

interface RawParameter {
  name: string;
  in: string;
  schema?: Schema;
  'x-store-field'?: string;
}

interface RawDescription {
  paths: Record<string, Record<string, RawOperation>>;
  components?: { schemas?: Record<string, Schema> };
}

/** Reads and checks the description of one backend module; throws for one that cannot be turned into code. */
export async function readDescription(file: string): Promise<Description> {
  // Validation and reading are separate steps because parse() leaves each $ref in place. The names
  // of the records stand in those references, and readBody insists on one.
  await SwaggerParser.validate(file);
  const { paths, components } = (await SwaggerParser.parse(file)) as unknown as RawDescription;
  const records = components?.schemas;
  check(records, 'it has no records under components/schemas');
  for (const [name, schema] of Object.entries(records)) {
    locate(name, () => {
      check(IDENTIFIER.test(name), 'the name of a record may have letters, digits and underscores only');
      // Called only for the error it throws on a schema that has no TypeScript type; the result is
      // dropped.
      typeOf(schema);
    });
  }

  // Store operations are named without the verb, so getDienst and postDienst in one module would
  // collide.
  const stems = new Set<string>();
  const operations = Object.entries(paths).flatMap(([path, verbs]) =>
    Object.entries(verbs).map(([verb, raw]) =>
      locate(raw.operationId ?? `${verb} ${path}`, () => {
        const operation = readOperation(path, verb, raw);
        const stem = operationStem(operation.method);
        check(!stems.has(stem), 'another operation of this module has the same name behind its "get" or "post"');
        stems.add(stem);
        return operation;
      }),
    ),
  );
  return { domain: basename(file, '.yaml'), records, operations };
}

function readOperation(path: string, verb: string, raw: RawOperation): Operation {
  // The defaults let a missing operationId or tag fail at the checks below with a readable
  // message.
  const { operationId: method = '', tags = [], responses } = raw;
  // Any other key under a path ends up here too, so parameters shared by a whole path are refused
  // rather than silently lost.
  check(verb === 'get' || verb === 'post', 'only GET and POST are known');
  check(/^(get|post)[A-Z]\w*$/.test(method), 'the operationId has to begin with "get" or "post"');
  check(tags.length === 1 && IDENTIFIER.test(tags[0]), 'exactly one tag has to name its service');

  // This order is the order of the arguments in the generated method: the declared parameters
  // first, then the body.
  const parameters = [...(raw.parameters ?? []).map(readParameter), ...readBody(raw.requestBody)];
  // The first ones are those that the generated code uses itself.
  checkNames(['call', ...parameters.map(({ name }) => name)]);
  // Fields are tested apart from arguments, since they live in the actions: a query parameter
  // called type passes the first test and fails this one. An x-store-field can give it another
  // field name.
  checkNames(['type', 'payload', 'optPayload', 'service', 'error', ...parameters.map(({ field }) => field)]);
  const inPath = Array.from(path.matchAll(/{(\w+)}/g), ([, name]) => name);
  const declared = parameters.filter((parameter) => parameter.in === 'path').map(({ name }) => name);
  // Both lists are sorted first, so the order of declaration does not matter, but a placeholder
  // without a parameter is refused, as is the reverse.
  check(inPath.sort().join() === declared.sort().join(), 'the path and its parameters do not fit together');

  const answers = responses['200']?.content;
  check(
    responses['200'] && Object.keys(answers ?? {}).every((type) => type === 'application/json'),
    'a 200 answer has to be JSON, or a file without a content type',
  );

  return {
    service: tags[0],
    method,
    verb: verb === 'get' ? 'GET' : 'POST',
    path,
    parameters,
    answer: answers && readType(answers['application/json'].schema),
  };
}

function readParameter({ name, in: place, schema = {}, 'x-store-field': storeField }: RawParameter): Parameter {
  const { type, records } = readType(schema);
  if (place === 'path') {
    check(type === 'string' || schema.format === 'int32', `the path parameter "${name}" has to be a text or an int32`);
    // In the path the wire name is also the argument, and the field is derived from it; in the
    // query the wire name is the field, and the argument is derived.
    return { in: place, name, key: name, field: storeField ?? snakeCase(name), type, records, isOptional: false };
  }
  check(place === 'query', `the parameter "${name}" has to be in the path or in the query`);
  return {
    in: place,
    name: camelCase(name),
    key: name,
    field: storeField ?? name,
    type: orNull(type),
    records,
    isOptional: true,
    default: schema.default,
  };
}

/** A body is one parameter, a form has one for each of its fields. */
function readBody(requestBody: RawOperation['requestBody']): Parameter[] {
  if (!requestBody) {
    return [];
  }
  const { 'application/json': json, 'multipart/form-data': form } = requestBody.content;
  // A form takes precedence where a body is offered both ways.
  if (form?.schema?.properties) {
    return Object.entries(form.schema.properties).map(([name, schema]) => ({
      in: 'form',
      name,
      key: name,
      field: name,
      type: orNull(typeOf(schema)),
      records: [],
      isOptional: true,
    }));
  }
  // An inline schema has no name, and the field of the action is made from the record's name.
  check(json?.schema?.$ref, 'the body has to be a record of this description, or a form');
  const type = readType(json.schema);
  return [{ in: 'body', name: 'body', key: 'body', field: lowerFirst(type.type), ...type, isOptional: false }];
}

function checkNames(names: string[]): void {
  // A name is wrong at its second occurrence. As the reserved names stand first in the list, it is
  // the parameter that gets reported.
  const wrong = names.find((name, index) => !IDENTIFIER.test(name) || names.indexOf(name) < index);
  // Compared with undefined, because an empty name is wrong as well and would pass a test for
  // truthiness.
  check(wrong === undefined, `the parameter name "${wrong}" is taken or cannot be written in code`);
}

function locate<T>(place: string, read: () => T): T {
  try {
    return read();
  } catch (error) {
    // Only the message is carried over, with the place in front, as in "getDienst: only GET and
    // POST are known".
    throw new Error(`${place}: ${(error as Error).message}`);
  }
}

/**
 * The assertion signature narrows the type for the caller: after its check, records is no longer
 * possibly undefined.
 */
function check(condition: unknown, message: string): asserts condition {
  if (!condition) {
    throw new Error(message);
  }
}
