/*
 * Loads the files of one language in parallel and merges them into one table in the order of the
 * resources. `forkJoin` emits once, after the last file has finished, so a file that is still
 * being retried holds back the whole table.
 */
import { HttpClient, HttpErrorResponse } from '@angular/common/http';
import { mergeDeep, TranslateLoader, TranslationObject } from '@ngx-translate/core';

import { catchError, forkJoin, map, Observable, of, retry, throwError, timer } from 'rxjs';

interface TranslationResource {
  prefix: string;
  suffix: string;
}

/** Builds one translation table out of several files; a later file wins. */
export class MultiTranslateHttpLoader implements TranslateLoader {
  constructor(
    private readonly http: HttpClient,
    private readonly resources: TranslationResource[],
  ) {}

  getTranslation(lang: string): Observable<TranslationObject> {
    return forkJoin(
      this.resources.map(({ prefix, suffix }) => {
        const path = prefix + lang + suffix;
        return this.http.get<TranslationObject>(path).pipe(
          // Without its texts the app shows their keys.
          retry({
            count: 30,
            // A 404 ends the retries at once, as the file is simply not there. Other errors are
            // tried again after two seconds, up to 30 times, so a file is given up after a minute
            // of waiting at the least.
            delay: (error: HttpErrorResponse) => (error.status === 404 ? throwError(() => error) : timer(2000)),
          }),
          catchError((error: Error) => {
            // An error let through here would fail `forkJoin` and lose the other files too; the
            // empty object adds nothing to the merge.
            console.error('Something went wrong for the following translation file:', path);
            console.error(error.message);
            return of({});
          }),
        );
      }),
    ).pipe(map((files) => files.reduce<TranslationObject>(mergeDeep, {})));
  }
}

/**
 * For 'de' this is `./assets/i18n/de.json` with `./assets/i18n/update/de.json` merged over it, so
 * the order of the list matters.
 */
export function HttpLoaderFactory(http: HttpClient): TranslateLoader {
  return new MultiTranslateHttpLoader(http, [
    { prefix: './assets/i18n/', suffix: '.json' },
    { prefix: './assets/i18n/update/', suffix: '.json' },
  ]);
}
