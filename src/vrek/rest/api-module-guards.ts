import { HttpClient } from '@angular/common/http';
import { inject, type ProviderToken } from '@angular/core';

/** Called by each client module when it is made: it belongs into the root module, once, beside an HTTP client. */
export function checkApiModule(apiModule: ProviderToken<unknown>): void {
  if (inject(apiModule, { optional: true, skipSelf: true })) {
    throw new Error('ApiModule is already loaded. Import in your base AppModule only.');
  }
  if (!inject(HttpClient, { optional: true })) {
    throw new Error(
      'No HttpClient: add the HTTP client module to your AppModule. See https://angular.dev/guide/http/setup',
    );
  }
}
