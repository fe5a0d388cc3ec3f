import { inject, Injectable } from '@angular/core';
import { NavigationEnd, Router } from '@angular/router';
import { delay, filter, firstValueFrom, race, timer } from 'rxjs';

/** Tells when the user has the first screen after the start. What that does not need waits until then. */
@Injectable({ providedIn: 'root' })
export class FirstScreen {
  readonly drawn: Promise<unknown> = firstValueFrom(
    race(
      inject(Router).events.pipe(
        filter((event) => event instanceof NavigationEnd && event.urlAfterRedirects !== '/'),
        // Until its data has come and is painted.
        delay(1000),
      ),
      timer(10_000),
    ),
  );
}
