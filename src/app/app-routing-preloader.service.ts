import { type EnvironmentProviders, importProvidersFrom, inject, Injectable, type Type } from '@angular/core';
import { type Route, Router, ROUTES, type Routes } from '@angular/router';
import { Capacitor } from '@capacitor/core';
import { defer, firstValueFrom, type Observable, retry, tap } from 'rxjs';
import { openDialogs, WindowRefService } from '@lumra-app/providers';
import { CommandsUnderWay } from './commands-under-way.service';
import { FirstScreen } from './first-screen.service';
import { PAGE_AFTER_RELOAD_KEY } from './storage-keys';

/** So long the host is left alone after it did not answer. */
const PAUSE = 3000;

/** What the screens fetch by themselves when it is needed first: menus of commands, formatted text, photos in full size. */
const parts = [
  () => import('./shared/befehle-menue.service'),
  () => import('marked'),
  () => import('swiper/element/bundle'),
];

/** The user is at something that a reload would break off: a field, a dialog, the browser's own one for a photo. */
const isBusy = () =>
  !document.hasFocus() || !!document.activeElement?.matches('input, textarea') || openDialogs().length > 0;

/**
 * The code of the screens, in a browser: it comes over the network, and a browser never asks again for what it once failed
 * to get. So all of it is fetched early. For a screen that is missing all the same the page is loaded anew.
 */
@Injectable({ providedIn: 'root' })
export class AppRoutingPreloaderService {
  private readonly router = inject(Router);
  private readonly windowRef = inject(WindowRefService);
  private readonly commands = inject(CommandsUnderWay);
  private reopened: string | null = null;

  constructor() {
    if (!Capacitor.isNativePlatform()) {
      void inject(FirstScreen).drawn.then(async () => {
        for (const load of parts) {
          await load().catch(() => undefined);
        }
        await this.fetchCode(this.router.config);
      });
    }
  }

  /** Loads the page anew for this screen once the host answers and the user's hands are free. Once must do. */
  reloadFor(url: string): Observable<unknown> | null {
    if (Capacitor.isNativePlatform() || url === this.reopened) {
      return null;
    }
    return this.hostAnswers(() => !this.commands.count && !isBusy()).pipe(
      tap(() => {
        sessionStorage.setItem(PAGE_AFTER_RELOAD_KEY, url);
        this.windowRef.nativeWindow.location.reload();
      }),
    );
  }

  /** The screen that the page was loaded anew for. */
  takePageAfterReload(): string | null {
    this.reopened = sessionStorage.getItem(PAGE_AFTER_RELOAD_KEY);
    sessionStorage.removeItem(PAGE_AFTER_RELOAD_KEY);
    return this.reopened;
  }

  /** One after the other, and only the code: the router's own preloading would start the handlers of all screens. */
  private async fetchCode(routes: Routes): Promise<void> {
    for (const { children, loadChildren } of routes) {
      try {
        await this.fetchCode(children ?? routesOf((await loadChildren?.()) as Type<unknown> | undefined));
      } catch {
        await firstValueFrom(this.hostAnswers());
      }
    }
  }

  private hostAnswers(isTime = () => true): Observable<Response> {
    const ask = () =>
      fetch(document.baseURI, { method: 'HEAD', cache: 'no-store', signal: AbortSignal.timeout(3 * PAUSE) });
    return defer(ask).pipe(
      tap(({ ok }) => {
        if (!ok || !isTime()) {
          throw new Error('Not yet');
        }
      }),
      retry({ delay: PAUSE }),
    );
  }
}

/** The routes that a screen's module brings along, without an instance of it. */
function routesOf(module?: Type<unknown>): Routes {
  const { ɵproviders } = importProvidersFrom(module ?? []) as EnvironmentProviders & {
    ɵproviders: { provide?: unknown; useValue?: Route[] }[];
  };
  return ɵproviders.flatMap(({ provide, useValue }) => (provide === ROUTES ? (useValue ?? []) : []));
}
