/*
 * Turns the description of one backend module into the source text of its NgRx actions and
 * effects, keyed by file path; nothing is written to disk here. Each operation gives two files in
 * a folder for its service, and an index exports them all. The two code builders meet only in
 * names and argument order: both derive constants and class names from `operation.method` and take
 * their fields from `argumentsOf`, so a suffix or an order changed in one must change in the
 * other.
 */
import type { Description, Operation, Parameter } from './description.ts';
import { constantCase, kebabCase, moduleName, operationStem, upperFirst } from './names.ts';
import { recordsOf } from './schema.ts';

/** The store operations of one backend module: `src/store-operations/<domain>`. */
export function storeOperationFiles({ domain, operations }: Description): Record<string, string> {
  const files: Record<string, string> = {};
  for (const operation of operations) {
    const folder = `src/store-operations/${domain}/${kebabCase(operation.service)}`;
    // The verb decides between query and command, not the method's prefix: `getMeineMandanten`
    // sent as GET gives `query.meine-mandanten`.
    const file = `${operation.verb === 'GET' ? 'query' : 'command'}.${kebabCase(operationStem(operation.method))}`;
    files[`${folder}/actions.${file}.ts`] = actionsCode(domain, operation);
    files[`${folder}/effects.${file}.ts`] = effectsCode(domain, operation, `./actions.${file}`);
  }
  // Listed before the index joins `files`, so that it doesn't export itself; sorted, so that its
  // text doesn't depend on the order of the operations.
  const modules = Object.keys(files).sort();
  // `slice(3)` drops `src`, `store-operations` and the domain, which leaves a path relative to the
  // index.
  files[`src/store-operations/${domain}/index.ts`] = modules
    .map((file) => `export * from './${file.split('/').slice(3).join('/').replace(/\.ts$/, '')}';`)
    .join('\n');
  return files;
}

/** The fields that come with a request, and those that its outcome repeats: of an upload only the file. */
function argumentsOf({ parameters }: Operation): { request: Parameter[]; outcome: Parameter[] } {
  // A single form field makes the operation an upload: form fields then lead the request, and the
  // outcome leaves out the others.
  const form = parameters.filter((parameter) => parameter.in === 'form');
  return form.length > 0
    ? { request: [...form, ...parameters.filter((parameter) => parameter.in !== 'form')], outcome: form }
    : { request: parameters, outcome: parameters };
}

function actionsCode(domain: string, operation: Operation): string {
  const name = upperFirst(operation.method);
  const constant = constantCase(operation.method);
  const text = `[${moduleName(domain)}Modul] ${name}`;
  const { request, outcome } = argumentsOf(operation);
  const answer = operation.answer && `payload: ${operation.answer.type}`;

  // Each entry becomes a constant and a class. `answer` is undefined for an operation without one,
  // and the constructor's `filter(Boolean)` drops it.
  const kinds = [
    { suffix: '', constantSuffix: '', text: 'laden', fields: fields(request) },
    { suffix: 'Ausfuehren', constantSuffix: '_AUSFUEHREN', text: 'ausführen', fields: fields(request) },
    {
      suffix: 'Erfolgreich',
      constantSuffix: '_ERFOLGREICH',
      text: 'laden erfolgreich',
      fields: [answer, ...fields(outcome)],
    },
    {
      suffix: 'Fehler',
      constantSuffix: '_FEHLER',
      text: 'Ladefehler',
      fields: ['payload: RequestError', ...fields(outcome)],
    },
    {
      suffix: 'NichtAusgefuehrt',
      constantSuffix: '_NICHT_AUSGEFUEHRT',
      text: 'nicht ausgeführt (evtl. Offline)',
      fields: [],
    },
  ];
  // The outcome's fields needn't be added, as they are all among those of the request.
  const records = recordsOf([operation.answer, ...request]);
  return `
    ${records.length > 0 ? `import type { ${records.join(', ')} } from 'clients/${domain}';` : ''}
    import type { RequestError } from 'vrek/store';

    ${kinds.map((kind) => `export const ${constant}${kind.constantSuffix} = '${text} ${kind.text}';`).join('\n')}

    ${kinds
      .map(
        (kind) => `
          export class ${name}${kind.suffix}Action {
            readonly type = ${constant}${kind.constantSuffix};

            constructor(${[...kind.fields, 'optPayload: unknown = null']
              .filter(Boolean)
              .map((field) => `readonly ${field}`)
              .join()}) {}
          }`,
      )
      .join('\n')}

    /** What a reducer hears of this operation. */
    export type ${name}Actions = ${name}Action | ${name}ErfolgreichAction | ${name}FehlerAction;
  `;
}

function fields(parameters: Parameter[]): string[] {
  // A default already lets the caller omit the argument, and TypeScript forbids `?` beside it.
  // Only `undefined` counts as no default, so `false` gives `: boolean = false`.
  return parameters.map(({ field, type, isOptional, default: value }) =>
    value === undefined ? `${field}${isOptional ? '?' : ''}: ${type}` : `${field}: ${type} = ${JSON.stringify(value)}`,
  );
}

function effectsCode(domain: string, operation: Operation, actionsFile: string): string {
  const name = upperFirst(operation.method);
  const stem = operationStem(operation.method);
  const service = `${operation.service}Service`;
  const constant = constantCase(operation.method);
  const { request, outcome } = argumentsOf(operation);
  // Dropping empty names avoids stray commas when an operation has no parameters or no answer.
  const list = (...names: (string | false)[]) => names.filter(Boolean).join(', ');
  const fieldNames = (parameters: Parameter[]) => list(...parameters.map(({ field }) => field));
  const payload = operation.answer ? 'payload' : '';

  // The service is called in the order of `operation.parameters`, which for an upload can differ
  // from the action's order; destructuring by name bridges the two.
  return `
    import { Injectable } from '@angular/core';
    import { createEffect } from '@ngrx/effects';
    import { ${service} } from 'clients/${domain}';
    import { storeOperation } from 'vrek/store';
    import { ${constant}, type ${name}Action, ${name}ErfolgreichAction, ${name}FehlerAction } from '${actionsFile}';

    @Injectable()
    export class ${moduleName(domain)}${stem}Effects {
      readonly ${stem}$ = createEffect(() =>
        storeOperation(${constant}, ${service}, ({ ${list(fieldNames(request), 'optPayload')} }: ${name}Action) => ({
          request: (service) => service.${operation.method}(${fieldNames(operation.parameters)}),
          success: (${payload}) => new ${name}ErfolgreichAction(${list(payload, fieldNames(outcome), 'optPayload')}),
          failure: (error) => new ${name}FehlerAction(${list('error', fieldNames(outcome), 'optPayload')}),
        })),
      );
    }
  `;
}
