import {
  HttpErrorResponse,
  HttpEvent,
  HttpHandler,
  HttpInterceptor,
  HttpRequest,
  HttpResponse,
} from '@angular/common/http';
import { Injectable, inject } from '@angular/core';
import { EnvironmentOptions } from '@lumra-app/env';
import { NotificationService } from '@lumra-app/providers';
import { EMPTY, Observable, catchError, filter, map, merge, skip, switchMap, takeWhile, tap, throwError } from 'rxjs';
import { TokenDisable } from './auth.constants';
import { AuthService } from './auth.service';
import { signInHost } from './auth.variables';

export const ignoreUrlsStartsWith = ['./assets', signInHost()];
export const ignoreUrlsEndsWith = ['api/account/login', 'api/account/login2', 'api/account/refreshtoken'];

/** Tells which list exempts an address from sign-in, if one does. To be called where services can be injected. */
function exemption(): (address: string) => 'startWith' | 'endsWith' | null {
  const starts = [...ignoreUrlsStartsWith, signInHost(inject(EnvironmentOptions).azureAd)];
  return (address) => {
    if (starts.some((start) => address.startsWith(start))) {
      return 'startWith';
    }
    return ignoreUrlsEndsWith.some((end) => address.endsWith(end)) ? 'endsWith' : null;
  };
}

const isRefused = (error: unknown) => error instanceof HttpErrorResponse && error.status === 401;

/**
 * Lets a request leave when there is a good token for it. One that is refused with a token that should be good is sent once
 * more with a renewed token: nothing has come of it yet. What has to wait for a token must not leave with that of the next
 * user, who also gets no answer to it; its tenant is settled before.
 */
@Injectable()
export class SessionInterceptor implements HttpInterceptor {
  private readonly auth = inject(AuthService);
  private readonly ignoredBy = exemption();

  intercept(request: HttpRequest<unknown>, next: HttpHandler): Observable<HttpEvent<unknown>> {
    if (this.ignoredBy(request.url.split('?')[0]) || request.headers.get('Authorization') === TokenDisable) {
      return next.handle(request);
    }
    const session = this.auth.session$.value;
    const isOver = () => this.auth.session$.value !== session;
    const send = () => (isOver() ? EMPTY : next.handle(request));
    return this.auth.freshToken$.pipe(
      switchMap((token) =>
        send().pipe(
          catchError((error: unknown) =>
            isRefused(error) && this.auth.hasValidToken()
              ? this.auth.renewToken(token).pipe(switchMap(send))
              : throwError(() => error),
          ),
        ),
      ),
      filter(() => !isOver()),
      catchError((error: unknown) => (isOver() ? EMPTY : throwError(() => error))),
    );
  }
}

/** Gives each request the access token. */
@Injectable()
export class MyAuthInterceptor implements HttpInterceptor {
  private readonly auth = inject(AuthService);
  private readonly ignoredBy = exemption();

  intercept(request: HttpRequest<unknown>, next: HttpHandler): Observable<HttpEvent<unknown>> {
    const [address] = request.url.split('?');
    const ignored = this.ignoredBy(address);
    if (ignored) {
      console.log(`AuthInterceptor :: ignore url, no interception ${ignored}`, address);
      return next.handle(request);
    }
    const { accessToken } = this.auth;
    return next.handle(
      accessToken && request.headers.get('Authorization') !== TokenDisable
        ? request.clone({ setHeaders: { Authorization: `Bearer ${accessToken}` } })
        : request,
    );
  }
}

/** Signs in anew when the server refuses a request and there is no valid token. */
@Injectable()
export class Login401Interceptor implements HttpInterceptor {
  private readonly auth = inject(AuthService);
  private readonly ignoredBy = exemption();
  private readonly notifications = inject(NotificationService);

  intercept(request: HttpRequest<unknown>, next: HttpHandler): Observable<HttpEvent<unknown>> {
    const [address] = request.url.split('?');
    const ignored = this.ignoredBy(address);
    if (ignored) {
      console.debug(`Login401Interceptor :: ignore url, no interception ${ignored}`, address);
      return next.handle(request);
    }
    return next.handle(request).pipe(tap({ error: (error) => this.handleError(error) }));
  }

  private handleError(error: unknown): void {
    if (!isRefused(error) || this.auth.hasValidToken()) {
      return;
    }
    if (this.auth.getloginInProgress) {
      console.log('Login401Interceptor: isLoginProcessRunning');
      return;
    }
    console.warn('Login401Interceptor: doLogin');
    void this.notifications.showError(
      'Die Anmeldung wird aufgrund einer technischen Unterbrechung erneut durchgeführt. Bitte die Daten auf der aktuellen Seite erneut laden.',
    );
    this.auth.doLogin(false, null);
  }
}

/**
 * The identity client forgets the login when the server refuses to renew it, and takes each bad answer for a refusal.
 * A server in trouble refuses nothing: for the client it is out of reach, so that it tries again. What it still waits
 * for at a sign-out fails at once: later it would take the failure for that of the next user's login.
 */
@Injectable()
export class IdentityServerInterceptor implements HttpInterceptor {
  private readonly auth = inject(AuthService);
  private readonly signInHost = signInHost(inject(EnvironmentOptions).azureAd);

  intercept(request: HttpRequest<unknown>, next: HttpHandler): Observable<HttpEvent<unknown>> {
    if (!request.url.startsWith(this.signInHost)) {
      return next.handle(request);
    }
    const signOut$ = this.auth.session$.pipe(
      skip(1),
      map(() => {
        throw new Error('Signed out');
      }),
    );
    return merge(next.handle(request), signOut$).pipe(
      takeWhile((event) => !(event instanceof HttpResponse), true),
      catchError((error: HttpErrorResponse) => {
        const { status, url } = error;
        const inTrouble = status === 429 || status >= 500;
        return throwError(() =>
          inTrouble ? new HttpErrorResponse({ status: 0, url: url ?? undefined, error }) : error,
        );
      }),
    );
  }
}
