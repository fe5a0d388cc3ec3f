/*
 * Holds the settings that `RestService` works with, chooses among media types and encodes path
 * values. The constructor fills in defaults for `encodeParam` and `credentials`; `basePath` and
 * `encoder` may stay undefined, as `RestService` then falls back to its own.
 */
import type { HttpParameterCodec } from '@angular/common/http';
import type { Param } from './param';

type Credential = string | (() => string | undefined);

export interface ConfigurationParameters {
  apiKeys?: Record<string, string>;
  username?: string;
  password?: string;
  accessToken?: Credential;
  basePath?: string;
  withCredentials?: boolean;
  encoder?: HttpParameterCodec;
  encodeParam?: (param: Param) => string;
  credentials?: Record<string, Credential>;
}

/** The settings of one REST service. */
export class Configuration implements ConfigurationParameters {
  apiKeys?: Record<string, string>;
  username?: string;
  password?: string;
  accessToken?: Credential;
  basePath?: string;
  withCredentials?: boolean;
  encoder?: HttpParameterCodec;
  encodeParam: (param: Param) => string;
  credentials: Record<string, Credential>;

  constructor(configurationParameters: ConfigurationParameters = {}) {
    this.apiKeys = configurationParameters.apiKeys;
    this.username = configurationParameters.username;
    this.password = configurationParameters.password;
    this.accessToken = configurationParameters.accessToken;
    this.basePath = configurationParameters.basePath;
    this.withCredentials = configurationParameters.withCredentials;
    this.encoder = configurationParameters.encoder;
    this.encodeParam = configurationParameters.encodeParam ?? ((param) => this.defaultEncodeParam(param));
    this.credentials = configurationParameters.credentials ?? {};
  }

  selectHeaderContentType(contentTypes: string[]): string | undefined {
    return contentTypes.find((type) => this.isJsonMime(type)) ?? contentTypes[0];
  }

  /**
   * Undefined for an empty list: `RestService` then sets no Accept header and reads the answer as
   * a blob.
   */
  selectHeaderAccept(accepts: string[]): string | undefined {
    return accepts.find((type) => this.isJsonMime(type)) ?? accepts[0];
  }

  /**
   * Case does not count and parameters may follow a semicolon: "application/json; charset=utf-8"
   * matches, "application/jsonp" does not. Null is tested as an empty text, which fails.
   */
  isJsonMime(mime: string | null | undefined): boolean {
    return /^(application\/json|[^;/ \t]+\/[^;/ \t]+\+json)[ \t]*(;.*)?$/i.test(mime ?? '');
  }

  /**
   * A credential given as a function is called anew at each lookup, so a value that changes is
   * read fresh.
   */
  lookupCredential(key: string): string | undefined {
    const credential = this.credentials[key];
    return typeof credential === 'function' ? credential() : credential;
  }

  defaultEncodeParam({ value, dataFormat }: Param): string {
    // Only a Date declared as date-time becomes an ISO text. The encoding turns a/b into a%2Fb, so
    // a value stays within one segment of the path.
    const text = dataFormat === 'date-time' && value instanceof Date ? value.toISOString() : String(value);
    return encodeURIComponent(text);
  }
}
