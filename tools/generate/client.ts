/*
 * Turns a checked description into the source text of an Angular REST client, as a map from file
 * path to code; writing and formatting are left to the caller. Operations are grouped by service,
 * each group becoming one class whose methods hand their arguments to the request() of
 * RestService. Each record becomes a model file, and a fixed set of files with the same text for
 * each domain completes the folder. Index files re-export the rest, so a file name made in one
 * place has to match the import made in another.
 */
import type { Description, Operation, Parameter } from './description.ts';
import { lowerFirst } from './names.ts';
import { fieldsOf, readType, recordsOf, type Schema, typeOf } from './schema.ts';

/** The REST client of one backend module: `src/clients/<domain>`. */
export function clientFiles({ domain, records, operations }: Description): Record<string, string> {
  const files: Record<string, string> = {};
  const write = (name: string, code: string) => (files[`src/clients/${domain}/${name}.ts`] = code);

  const services = Map.groupBy(operations, ({ service }) => service);
  // Sorted, so that moving a path within the description does not change the generated list.
  const serviceNames = [...services.keys()].sort();
  for (const [name, serviceOperations] of services) {
    write(`api/${lowerFirst(name)}.service`, serviceCode(name, serviceOperations, records));
  }
  write(
    'api/api',
    `
    ${serviceNames.map((name) => `import { ${name}Service } from './${lowerFirst(name)}.service';`).join('\n')}

    export const APIS = [${serviceNames.map((name) => `${name}Service`).join(', ')}];
    ${serviceNames.map((name) => `export * from './${lowerFirst(name)}.service';`).join('\n')}
  `,
  );

  for (const [name, schema] of Object.entries(records)) {
    write(`model/${lowerFirst(name)}`, recordCode(name, schema));
  }
  write(
    'model/models',
    Object.keys(records)
      .map((name) => `export type * from './${lowerFirst(name)}';`)
      .join('\n'),
  );

  write('configuration', `export { Configuration } from 'vrek/rest';`);
  write('encoder', `export { CustomHttpParameterCodec } from 'vrek/rest';`);
  write('param', `export type { Param } from 'vrek/rest';`);
  write(
    'variables',
    `
    import { InjectionToken } from '@angular/core';

    export const BASE_PATH = new InjectionToken<string | string[]>('basePath');
    export { COLLECTION_FORMATS } from 'vrek/rest';
  `,
  );
  write(
    'api.module',
    `
    import { type ModuleWithProviders, NgModule } from '@angular/core';
    import { checkApiModule } from 'vrek/rest';
    import { Configuration } from './configuration';

    @NgModule()
    export class ApiModule {
      static forRoot(configurationFactory: () => Configuration): ModuleWithProviders<ApiModule> {
        return { ngModule: ApiModule, providers: [{ provide: Configuration, useFactory: configurationFactory }] };
      }

      constructor() {
        checkApiModule(ApiModule);
      }
    }
  `,
  );
  write(
    'index',
    `
    export * from './api/api';
    export type * from './model/models';
    export * from './variables';
    export * from './configuration';
    export * from './api.module';
    export type * from './param';
  `,
  );
  return files;
}

function recordCode(name: string, schema: Schema): string {
  // A schema without properties, such as an enumeration, can only be an alias of its type.
  if (!schema.properties) {
    return `export type ${name} = ${typeOf(schema)};`;
  }
  // A record may refer to itself, as in a tree; importing its own name would clash with the
  // declaration.
  const imports = recordsOf([readType(schema)]).filter((record) => record !== name);
  return `
    ${imports.map((record) => `import type { ${record} } from './${lowerFirst(record)}';`).join('\n')}

    export interface ${name} {
      ${fieldsOf(schema)}
    }
  `;
}

function serviceCode(name: string, operations: Operation[], schemas: Record<string, Schema>): string {
  // Collected over all operations of the service, so that a record used by several is imported
  // once. The answer is undefined where an operation returns a file.
  const records = recordsOf(operations.flatMap(({ answer, parameters }) => [answer, ...parameters]));
  return `
    import { Injectable } from '@angular/core';
    import { type Answer, type CallArguments, type Observe, RestService } from 'vrek/rest';
    ${records.map((record) => `import type { ${record} } from '../model/${lowerFirst(record)}';`).join('\n')}
    import { BASE_PATH } from '../variables';

    @Injectable({ providedIn: 'root' })
    export class ${name}Service extends RestService {
      constructor() {
        super(BASE_PATH);
      }

      ${operations.map((operation) => methodCode(operation, schemas)).join('\n\n')}
    }
  `;
}

/** How the client tells that it was answered at all: by a list, or by a record with its id. */
function markOf({ verb, path, answer }: Operation, schemas: Record<string, Schema>): string | undefined {
  // A POST with /query/ in its path only asks as well, so its answer gets a mark like that of a
  // GET.
  const isQuestion = verb === 'GET' || path.includes('/query/');
  if (!isQuestion || !answer) {
    return undefined;
  }
  // For a record it is the first required field that ends in _id: with name and dienst_id
  // required, the mark is dienst_id. Without such a field there is none.
  return answer.type.endsWith('[]') ? '[]' : schemas[answer.type]?.required?.find((field) => field.endsWith('_id'));
}

function methodCode(description: Operation, schemas: Record<string, Schema>): string {
  const { method, verb, path, parameters, answer } = description;
  const mark = markOf(description, schemas);
  // Each parameter brings its own trailing comma, because the rest parameter call always follows;
  // without parameters the text is empty.
  const signature = parameters
    .map(({ name, type, isOptional }) => `${name}${isOptional ? '?' : ''}: ${type}, `)
    .join('');
  // Builds an object literal from the parameters of one place, keyed by their names on the wire:
  // veranstaltung_id with the argument veranstaltungId gives { veranstaltung_id: veranstaltungId
  // }. It returns false where there are none, so that the entry drops out below.
  const named = (place: Parameter['in']) => {
    const fields = parameters.filter((parameter) => parameter.in === place);
    return (
      fields.length > 0 && `{ ${fields.map(({ key, name }) => (key === name ? name : `${key}: ${name}`)).join()} }`
    );
  };
  // Entries that do not apply are falsy and get filtered out before joining. The bare 'body' is
  // shorthand for the argument, which readBody always names body.
  const operation = [
    named('path') && `path: ${named('path')}`,
    named('query') && `query: ${named('query')}`,
    named('body') && 'body',
    named('form') && `consumes: ['multipart/form-data'], body: ${named('form')}`,
    !answer && 'accept: []',
    mark && `mark: '${mark}'`,
  ];
  // An operation without a described answer delivers a Blob.
  return `
    ${method}<O extends Observe = 'body'>(${signature}...call: CallArguments<O>): Answer<${answer?.type ?? 'Blob'}, O> {
      return this.request('${method}', '${verb}', '${path}', { ${operation.filter(Boolean).join()} }, call);
    }`;
}
