/*
 * Holds the REST clients and their store operations against the YAML descriptions. operationsOf
 * turns a description into a flat list of operations with sample arguments, and from that list the
 * tests derive the request that must go out, the action that must come back and the names a
 * package must export. Where a module has a store, an action drives the effect; otherwise the
 * service is called directly. The last block checks how ClientsModule wires the clients together.
 */
import { readFileSync } from 'node:fs';
import { HttpRequest, provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { createNgModule, Injector } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideMockActions } from '@ngrx/effects/testing';
import type { Action } from '@ngrx/store';
import * as api from 'clients/api';
import * as benutzerverwaltung from 'clients/benutzerverwaltung';
import * as displaysteuerung from 'clients/displaysteuerung';
import * as einlasskontrolle from 'clients/einlasskontrolle';
import * as incidents from 'clients/incidents';
import * as kommunikation from 'clients/kommunikation';
import * as pandemie from 'clients/pandemie';
import * as qschecks from 'clients/qschecks';
import * as veranstaltungen from 'clients/veranstaltungen';
import * as dienstplan from 'clients/veranstaltungen-dienstplan';
import { type Observable, Subject } from 'rxjs';
import * as apiStore from 'store-operations/api';
import * as benutzerverwaltungStore from 'store-operations/benutzerverwaltung';
import * as displaysteuerungStore from 'store-operations/displaysteuerung';
import * as einlasskontrolleStore from 'store-operations/einlasskontrolle';
import * as incidentsStore from 'store-operations/incidents';
import * as kommunikationStore from 'store-operations/kommunikation';
import * as qschecksStore from 'store-operations/qschecks';
import * as veranstaltungenStore from 'store-operations/veranstaltungen';
import * as dienstplanStore from 'store-operations/veranstaltungen-dienstplan';
import { parse } from 'yaml';
import { ClientsModule } from './clients.module';

// What is expected here comes from api/ alone, so that a fault of the generator cannot hide behind itself.

type Exports = Record<string, any>; // eslint-disable-line @typescript-eslint/no-explicit-any

const MODULES: [domain: string, tag: string, client: Exports, store?: Exports][] = [
  ['api', 'Api', api, apiStore],
  ['benutzerverwaltung', 'Benutzerverwaltung', benutzerverwaltung, benutzerverwaltungStore],
  ['displaysteuerung', 'Displaysteuerung', displaysteuerung, displaysteuerungStore],
  ['einlasskontrolle', 'Einlasskontrolle', einlasskontrolle, einlasskontrolleStore],
  ['incidents', 'Incidents', incidents, incidentsStore],
  ['kommunikation', 'Kommunikation', kommunikation, kommunikationStore],
  ['pandemie', 'Pandemie', pandemie],
  ['qschecks', 'Qschecks', qschecks, qschecksStore],
  ['veranstaltungen', 'Veranstaltungen', veranstaltungen, veranstaltungenStore],
  ['veranstaltungen-dienstplan', 'VeranstaltungenDienstplan', dienstplan, dienstplanStore],
];

/**
 * Chosen to be awkward: the string needs percent-encoding, 0 and false would get lost in a check
 * for truthiness, and the array has to become a repeated query parameter.
 */
const SAMPLES: Record<string, unknown> = {
  string: 'ä/+ 1',
  integer: 0,
  number: 0,
  boolean: false,
  array: ['1', '2'],
};

interface Argument {
  in: 'path' | 'query' | 'body' | 'file';
  name: string;
  /**
   * The property that carries the value in store actions, which may differ from the name used in
   * the request.
   */
  field: string;
  value: unknown;
  hasDefault?: boolean;
}

interface Operation {
  service: string;
  method: string;
  verb: string;
  path: string;
  /** Of the described shape; missing where the answer is a file. */
  answer?: unknown;
  arguments: Argument[];
}

/**
 * The path is relative to the working directory, so the tests have to be started from the folder
 * that contains `api`.
 */
function operationsOf(domain: string): Operation[] {
  const { paths, components } = parse(readFileSync(`api/${domain}.yaml`, 'utf8')) as {
    paths: Record<string, Exports>;
    components: Exports;
  };
  const sampleOf = ({ type, $ref }: Exports): unknown => {
    // A referenced schema yields its required fields, each filled with its own name: `id` and
    // `titel` give `{ id: 'id', titel: 'titel' }`. Without a reference the sample is an empty
    // object, which still counts as an answer because it is truthy.
    const { required = [] } = components['schemas'][$ref?.split('/').pop()] ?? {};
    return type === 'array' ? [] : Object.fromEntries(required.map((field: string) => [field, field]));
  };
  return Object.entries(paths).flatMap(([path, verbs]) =>
    Object.entries(verbs).map(([verb, { tags, operationId, parameters = [], requestBody, responses }]) => {
      // The store field is the explicit `x-store-field` if given, the unchanged name for a query
      // parameter, and otherwise snake case, so `mandantId` becomes `mandant_id`. The `in` check
      // makes a default of 0 or false count as a default too.
      const parameterArguments = parameters.map((parameter: Exports) => ({
        in: parameter['in'],
        name: parameter['name'],
        field:
          parameter['x-store-field'] ??
          (parameter['in'] === 'query' ? parameter['name'] : parameter['name'].replace(/[A-Z]/g, '_$&').toLowerCase()),
        value: parameter['schema'].default ?? SAMPLES[parameter['schema'].type],
        hasDefault: 'default' in parameter['schema'],
      }));
      // The last segment of the reference names the record, and with a small first letter it is
      // the store field: `#/components/schemas/NeueMeldung` gives `neueMeldung`.
      const record = requestBody?.content['application/json']?.schema.$ref.split('/').pop();
      const body = record && {
        in: 'body',
        name: 'body',
        field: record[0].toLowerCase() + record.slice(1),
        value: { titel: operationId },
      };
      // Stays undefined when the 200 response has no JSON content; the tests then expect a Blob.
      const answer = responses['200'].content?.['application/json'];
      const file = requestBody?.content['multipart/form-data'] && {
        in: 'file',
        name: 'file',
        field: 'file',
        value: new Blob(['Bild']),
      };
      return {
        service: `${tags[0]}Service`,
        method: operationId,
        verb: verb.toUpperCase(),
        path,
        answer: answer && sampleOf(answer.schema ?? {}),
        arguments: [...parameterArguments, body, file].filter(Boolean),
      };
    }),
  );
}

/** The arguments in the order of the request action, and those that come back with its outcome. */
function storeArguments(operation: Operation): [request: Argument[], outcome: Argument[]] {
  const file = operation.arguments.filter((argument) => argument.in === 'file');
  // An upload goes first in the request action and is all that comes back: `[id, file]` gives
  // `[file, id]` and `[file]`. Cutting off the last argument relies on operationsOf putting the
  // file at the end.
  return file.length > 0
    ? [[...file, ...operation.arguments.slice(0, -1)], file]
    : [operation.arguments, operation.arguments];
}

function expectedRequest(domain: string, operation: Operation) {
  const value = (name: string) => operation.arguments.find((argument) => argument.name === name)?.value;
  // Wrapping and flattening treats single values and arrays alike: `['1', '2']` under `ids` gives
  // `ids=1&ids=2`. The parameters must be sent in the order of the description, as whole addresses
  // are compared.
  const query = operation.arguments
    .filter((argument) => argument.in === 'query')
    .flatMap(({ name, value }) => [value].flat().map((single) => `${name}=${encodeURIComponent(String(single))}`));
  // The sample string turns into `%C3%A4%2F%2B%201`, so its slash cannot pass for a path
  // separator.
  const path = operation.path.replace(/{(\w+)}/g, (_, name) => encodeURIComponent(String(value(name))));
  return {
    verb: operation.verb,
    address: `https://${domain}.test${path}${query.length > 0 ? `?${query.join('&')}` : ''}`,
    accept: operation.answer ? 'application/json' : null,
    contentType: value('body') ? 'application/json' : null,
    body: value('body') ?? (value('file') ? ['file'] : null),
    readAs: operation.answer ? 'json' : 'blob',
  };
}

/**
 * Brings a request into the shape that expectedRequest returns. A form is reduced to its field
 * names, and a header that is not set reads as null.
 */
function sentRequest(request: HttpRequest<unknown>) {
  return {
    verb: request.method,
    address: request.urlWithParams,
    accept: request.headers.get('Accept'),
    contentType: request.headers.get('Content-Type'),
    body: request.body instanceof FormData ? [...request.body.keys()] : request.body,
    readAs: request.responseType,
  };
}

describe.each(MODULES)('contract of the module %s', (domain, tag, client, store) => {
  // Runs while the tests are being collected, so an unreadable description fails before any test
  // of this module starts.
  const operations = operationsOf(domain);
  const actions$ = new Subject<Action>();

  beforeEach(() => {
    TestBed.configureTestingModule({
      providers: [
        provideHttpClient(),
        provideHttpClientTesting(),
        provideMockActions(actions$),
        { provide: client['BASE_PATH'], useValue: `https://${domain}.test` },
      ],
    });
  });

  it('sends each operation as described, from the store where there is a store operation', () => {
    const http = TestBed.inject(HttpTestingController);
    for (const operation of operations) {
      const { method, answer } = operation;
      const name = method[0].toUpperCase() + method.slice(1);
      // Effects are named without the verb: `getMandanten` belongs to `MandantenEffects` with the
      // stream `Mandanten$`.
      const stem = method.replace(/^(get|post)/, '');
      const outcomes: unknown[] = [];
      const [requested, returned] = storeArguments(operation);

      if (store) {
        // The effect must be subscribed before the action is sent, because a Subject does not
        // replay. The injection context lets the class get its dependencies although it is created
        // by hand.
        const handler = TestBed.runInInjectionContext(() => new store[`${tag}${stem}Effects`]());
        (handler[`${stem}$`] as Observable<Action>).subscribe((outcome) => outcomes.push({ ...outcome }));
        // Arguments with a default are left out here, while the expected request and outcome still
        // contain the default. That proves the store operation fills it in.
        const given = requested.map(({ value, hasDefault }) => (hasDefault ? undefined : value));
        actions$.next(new store[`${name}Action`](...given, 'Kontext'));
      } else {
        const service = TestBed.inject<Exports>(client[operation.service]);
        // HttpClient sends nothing until somebody subscribes.
        service[method](...operation.arguments.map(({ value }) => value)).subscribe();
      }

      // The matcher accepts any request, so this insists on exactly one. Effects from earlier
      // rounds are still subscribed, and one that reacted to a foreign action would be noticed
      // here.
      const sent = http.expectOne(() => true, method);
      expect(sentRequest(sent.request), method).toEqual(expectedRequest(domain, operation));

      sent.flush(answer ?? new Blob(['Datei']));
      if (store) {
        // The context handed in with the request action has to return as `optPayload`. A file
        // answer adds no payload to the expected action.
        const success = {
          type: `[${tag}Modul] ${name} laden erfolgreich`,
          ...(!!answer && { payload: answer }),
          ...Object.fromEntries(returned.map(({ field, value }) => [field, value])),
          optPayload: 'Kontext',
        };
        expect(outcomes, method).toEqual([success]);
      }
    }
  });

  it('offers the described names and nothing else', () => {
    const services = operations.map(({ service }) => service);
    // Types leave no trace at runtime, so the keys are the exported values alone. The Set is
    // needed because operations with the same tag share a service.
    expect(Object.keys(client).sort()).toEqual(
      [...new Set(services), 'APIS', 'ApiModule', 'BASE_PATH', 'COLLECTION_FORMATS', 'Configuration'].sort(),
    );

    const expected = operations.flatMap((operation) => {
      const name = operation.method[0].toUpperCase() + operation.method.slice(1);
      const stem = name.replace(/^(Get|Post)/, '');
      // An underscore goes where a small letter or digit meets a capital: `GetMandantenListe`
      // becomes `GET_MANDANTEN_LISTE`, while a run of capitals stays together.
      const constant = name.replace(/(?<=[a-z0-9])(?=[A-Z])/g, '_').toUpperCase();
      const text = `[${tag}Modul] ${name}`;
      const [requested, returned] = storeArguments(operation).map((list) => list.map(({ field }) => field));
      const payload = operation.answer ? ['payload'] : [];
      // Maps each export to what can be compared: a constant to its text, a class to the fields of
      // its instances. The order of the fields counts, since they are compared as arrays.
      return Object.entries({
        [constant]: `${text} laden`,
        [`${constant}_AUSFUEHREN`]: `${text} ausführen`,
        [`${constant}_ERFOLGREICH`]: `${text} laden erfolgreich`,
        [`${constant}_FEHLER`]: `${text} Ladefehler`,
        [`${constant}_NICHT_AUSGEFUEHRT`]: `${text} nicht ausgeführt (evtl. Offline)`,
        [`${name}Action`]: [...requested, 'optPayload', 'type'],
        [`${name}AusfuehrenAction`]: [...requested, 'optPayload', 'type'],
        [`${name}ErfolgreichAction`]: [...payload, ...returned, 'optPayload', 'type'],
        [`${name}FehlerAction`]: ['payload', ...returned, 'optPayload', 'type'],
        [`${name}NichtAusgefuehrtAction`]: ['optPayload', 'type'],
        [`${tag}${stem}Effects`]: [`${stem}$`],
      });
    });
    // Strings are taken as they are; anything else is treated as a class and created without
    // arguments, which still shows its fields, with undefined as their value. Effects among them
    // need the injection context.
    const offered = TestBed.runInInjectionContext(() =>
      Object.entries(store ?? {}).map(([name, value]) => [
        name,
        typeof value === 'string' ? value : Object.keys(new value()),
      ]),
    );
    expect(Object.fromEntries(offered)).toEqual(store ? Object.fromEntries(expected) : {});
  });
});

describe('ClientsModule', () => {
  beforeEach(() => TestBed.configureTestingModule({ imports: [ClientsModule.forRoot('https://stage.test')] }));

  it('sends the requests of all clients to one address', () => {
    // The first service of each client stands for the rest and shows the address that reached its
    // configuration.
    const addresses = MODULES.map(
      ([, , client]) => TestBed.inject<Exports>(client['APIS'][0])['configuration'].basePath,
    );
    expect(addresses).toEqual(MODULES.map(() => 'https://stage.test'));
  });

  it('lets no client module be loaded a second time', () => {
    // TestBed has already loaded this module through ClientsModule, and its injector is passed as
    // the parent, where the second instance finds the first.
    expect(() => createNgModule(api.ApiModule, TestBed.inject(Injector))).toThrow('ApiModule is already loaded.');
  });
});
