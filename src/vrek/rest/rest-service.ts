import {
  HttpClient,
  HttpContext,
  type HttpEvent,
  HttpHeaders,
  type HttpParameterCodec,
  HttpParams,
  type HttpResponse,
} from '@angular/common/http';
import { inject, type ProviderToken } from '@angular/core';
import { type Observable, tap } from 'rxjs';
import { Configuration } from './configuration';
import { CustomHttpParameterCodec } from './encoder';

const LOCAL_BASE_PATH = 'http://localhost';
const JSON_MEDIA_TYPES = ['application/json', 'text/json', 'application/*+json'];

export type Observe = 'body' | 'response' | 'events';

/** What a pending request delivers, by `observe`. */
export type Answer<T, O extends Observe> = Observable<
  O extends 'response' ? HttpResponse<T> : O extends 'events' ? HttpEvent<T> : T
>;

export interface RequestOptions {
  /** Takes the place of the operation's own choice. */
  httpHeaderAccept?: string;
  context?: HttpContext;
}

/** The arguments that every operation takes after its own. */
export type CallArguments<O extends Observe> = [observe?: O, reportProgress?: boolean, options?: RequestOptions];

/** The arguments of one call under their names on the wire, and what the operation accepts and sends. */
export interface Operation {
  /** In the order of the method's signature: the first one missing is named. */
  path?: Record<string, string | number>;
  query?: Record<string, unknown>;
  /** The record to be sent as JSON, or the fields of a form. */
  body?: unknown;
  consumes?: string[];
  /** An operation that answers with a file has an empty list: its answer is read as raw bytes. */
  accept?: string[];
  /** What the answer to a question is known by: "[]" for a list, else the id that the record must have. */
  mark?: string;
}

/** The base of all generated REST services: `request` turns the arguments of any operation into its one request. */
export abstract class RestService {
  readonly defaultHeaders = new HttpHeaders();
  readonly configuration: Configuration;
  readonly encoder: HttpParameterCodec;
  private readonly httpClient = inject(HttpClient);

  constructor(basePathToken: ProviderToken<string | string[]>) {
    const basePath = inject(basePathToken, { optional: true });
    this.configuration = inject(Configuration, { optional: true }) ?? new Configuration();
    this.configuration.basePath ??= (Array.isArray(basePath) ? basePath[0] : basePath) ?? LOCAL_BASE_PATH;
    this.encoder = this.configuration.encoder ?? new CustomHttpParameterCodec();
  }

  protected request<T, O extends Observe>(
    method: string,
    verb: 'GET' | 'POST',
    pathTemplate: string,
    operation: Operation,
    [observe = 'body' as O, reportProgress = false, options = {}]: CallArguments<O>,
  ): Answer<T, O> {
    const { path = {}, query = {}, consumes = JSON_MEDIA_TYPES, accept = ['application/json'], mark } = operation;
    for (const [name, value] of Object.entries(path)) {
      // The browser would resolve "." and "..", encoded or not, and so ask for another address.
      if (value == null || value === '.' || value === '..') {
        throw new Error(`Required parameter ${name} was null or undefined when calling ${method}.`);
      }
    }

    let params = new HttpParams({ encoder: this.encoder });
    for (const [key, value] of Object.entries(query)) {
      for (const element of Array.isArray(value) ? value : [value]) {
        params = this.addToHttpParams(params, element, key);
      }
    }

    let headers = this.defaultHeaders;
    const acceptHeader = options.httpHeaderAccept ?? this.configuration.selectHeaderAccept(accept);
    if (acceptHeader) {
      headers = headers.set('Accept', acceptHeader);
    }

    let body = operation.body;
    if (this.canConsumeForm(consumes)) {
      body = toFormData(body as Record<string, Blob>);
    } else if ('body' in operation) {
      headers = headers.set('Content-Type', this.configuration.selectHeaderContentType(consumes)!);
    }

    const filledPath = pathTemplate.replace(/{(\w+)}/g, (_, name: string) =>
      this.encodePathParameter(name, path[name]),
    );
    const answer = this.httpClient.request(verb, this.configuration.basePath + filledPath, {
      context: options.context ?? new HttpContext(),
      body,
      params,
      responseType: this.responseType(acceptHeader),
      withCredentials: this.configuration.withCredentials,
      headers,
      observe,
      reportProgress,
    } as object) as Answer<T, O>;
    return mark && observe === 'body'
      ? (answer.pipe(tap((body) => checkAnswer(body, mark, method))) as typeof answer)
      : answer;
  }

  canConsumeForm(consumes: string[]): boolean {
    return consumes.includes('multipart/form-data');
  }

  /** Without an `Accept` header the answer is a file: asked for as JSON, its delivery would count as a failure. */
  private responseType(acceptHeader: string | undefined): 'json' | 'text' | 'blob' {
    if (acceptHeader?.startsWith('text')) {
      return 'text';
    }
    return this.configuration.isJsonMime(acceptHeader) ? 'json' : 'blob';
  }

  private encodePathParameter(name: string, value: string | number): string {
    const type = typeof value === 'number' ? { dataType: 'number', dataFormat: 'int32' } : { dataType: 'string' };
    return this.configuration.encodeParam({ name, value, in: 'path', style: 'simple', explode: false, ...type });
  }

  /** A record goes with its fields under their own names, everything else under the key. */
  private addToHttpParams(params: HttpParams, value: unknown, key: string): HttpParams {
    const isRecord = typeof value === 'object' && !(value instanceof Date);
    return this.addToHttpParamsRecursive(params, value, isRecord ? undefined : key);
  }

  private addToHttpParamsRecursive(params: HttpParams, value: unknown, key?: string): HttpParams {
    if (value == null) {
      return params;
    }
    if (Array.isArray(value)) {
      return value.reduce<HttpParams>((all, element) => this.addToHttpParamsRecursive(all, element, key), params);
    }
    if (value instanceof Date) {
      if (key == null) {
        throw new Error('key may not be null if value is Date');
      }
      return params.append(key, value.toISOString().substring(0, 10));
    }
    if (typeof value === 'object') {
      return Object.entries(value).reduce(
        (all, [name, field]) => this.addToHttpParamsRecursive(all, field, key == null ? name : `${key}.${name}`),
        params,
      );
    }
    if (key == null) {
      throw new Error('key may not be null if value is not object or array');
    }
    return params.append(key, value as string | number | boolean);
  }
}

/** Something between app and server may answer in its place, with status 200: that is no answer. Null is: there is none. */
function checkAnswer(body: unknown, mark: string, method: string): void {
  if (body != null && !(mark === '[]' ? Array.isArray(body) : Object.hasOwn(body as object, mark))) {
    throw new Error(`The answer to ${method} is something else.`);
  }
}

function toFormData(fields: Record<string, Blob | null | undefined>): FormData {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) {
    if (value != null) {
      form.append(name, value);
    }
  }
  return form;
}
