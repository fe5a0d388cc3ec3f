import {
  HttpBackend,
  HttpClient,
  HttpEvent,
  HttpHandler,
  HttpInterceptor,
  HttpRequest,
  HttpResponse,
} from '@angular/common/http';
import { createEnvironmentInjector, EnvironmentInjector, inject, Injectable, Type } from '@angular/core';
import { Actions, ofType } from '@ngrx/effects';
import {
  catchError,
  EMPTY,
  filter,
  from,
  merge,
  Observable,
  shareReplay,
  Subscription,
  switchMap,
  take,
  takeUntil,
  tap,
} from 'rxjs';
import { APP_RESET_ACTION } from '@lumra-app/appstart/actions';
import { AUTH_LOGIN, AuthService } from '@lumra-app/auth';
import { MandantenService } from '@lumra-app/clients/api';
import { VeranstaltungenQueryService } from '@lumra-app/clients/veranstaltungen';
import { FirstScreen } from './first-screen.service';
import { parseRecord } from 'vrek/json';
import { letzteWahl } from './letzte-wahl';
import { MANDANT_ID_KEY, VERANSTALTUNG_ID_KEY } from './storage-keys';

/** An answer that was asked for earlier is too old to begin with. */
const FRESH_MS = 10_000;

interface EarlyAnswer {
  asked: number;
  answer$: Observable<HttpEvent<unknown>>;
  asking?: Subscription;
  hasCome?: boolean;
}

/** The user's rights and name: nothing on a first screen waits for them. */
const LATER = /\/(zugriff|benutzer\/info)$/;

/**
 * Gets the first screen its data sooner. What it will ask for is known from the last run, so the server is asked while the
 * login is still being checked. An answer waits here until the app itself asks, which it does once login, tenant and event
 * are confirmed, and serves whoever does until the first screen is drawn. Requests that the screen does not need wait for that.
 */
@Injectable({ providedIn: 'root' })
export class FirstScreenInterceptor implements HttpInterceptor {
  private readonly backend = inject(HttpBackend);
  private readonly injector = inject(EnvironmentInjector);
  private readonly firstScreen = inject(FirstScreen);
  private readonly actions$ = inject(Actions);
  private readonly answers = new Map<string, EarlyAnswer>();

  /** Asks as soon as there is a stored login with a token. */
  askEarly(auth: AuthService): void {
    const mandantId = letzteWahl(MANDANT_ID_KEY);
    const veranstaltungId = letzteWahl(VERANSTALTUNG_ID_KEY);
    if (!mandantId || !veranstaltungId) {
      return;
    }
    // The identity client asks for its server's keys only when it has a login to check with them.
    const client = parseRecord<{ authWellKnownEndPoints?: { jwksUri?: string } }>(localStorage.getItem('aad-5'));
    const keysUrl = client?.authWellKnownEndPoints?.jwksUri;
    if (keysUrl) {
      this.ask(new HttpRequest('GET', keysUrl));
    }
    const loginFailed$ = this.actions$.pipe(ofType(AUTH_LOGIN, APP_RESET_ACTION), take(1));
    merge(loginFailed$, this.firstScreen.drawn).subscribe(() => this.answers.clear());
    auth.isAuthenticated$.pipe(filter(Boolean), take(1), takeUntil(loginFailed$)).subscribe(() => {
      const user = { Authorization: `Bearer ${auth.accessToken}` };
      const mandanten = this.client(MandantenService, user);
      const veranstaltungen = this.client(VeranstaltungenQueryService, { ...user, MandantId: mandantId });
      merge(
        mandanten.getMeineMandanten(false, 0, 0),
        veranstaltungen.getVeranstaltungenAktuelle(),
        veranstaltungen.getVeranstaltungDeckblatt(veranstaltungId),
      ).subscribe();
    });
  }

  intercept(request: HttpRequest<unknown>, next: HttpHandler): Observable<HttpEvent<unknown>> {
    if (LATER.test(request.url)) {
      return from(this.firstScreen.drawn).pipe(switchMap(() => next.handle(request)));
    }
    const early = this.answers.get(keyOf(request));
    if (early && performance.now() - early.asked < FRESH_MS) {
      return early.answer$.pipe(
        tap({ unsubscribe: () => this.giveUp(request, early) }),
        catchError(() => next.handle(request)),
      );
    }
    return next.handle(request);
  }

  /** A REST client whose requests leave at once: the app's own ones wait for login and tenant. */
  private client<T>(service: Type<T>, setHeaders: Record<string, string>): T {
    const http = new HttpClient({
      handle: (request) => {
        this.ask(request.clone({ setHeaders }));
        return EMPTY;
      },
    });
    return createEnvironmentInjector([service, { provide: HttpClient, useValue: http }], this.injector).get(service);
  }

  private ask(request: HttpRequest<unknown>): void {
    const answer$ = this.backend
      .handle(request.clone({ timeout: FRESH_MS }))
      .pipe(shareReplay({ bufferSize: Infinity, refCount: true }));
    const early: EarlyAnswer = { asked: performance.now(), answer$ };
    this.answers.set(keyOf(request), early);
    early.asking = answer$.subscribe({
      next: (event) => (early.hasCome = event instanceof HttpResponse),
      error: () => this.answers.delete(keyOf(request)),
    });
  }

  /** Who no longer waits for an answer has begun anew: the request may be lost, and a browser holds back an equal one. */
  private giveUp(request: HttpRequest<unknown>, early: EarlyAnswer): void {
    if (!early.hasCome) {
      this.answers.delete(keyOf(request));
      early.asking?.unsubscribe();
    }
  }
}

const keyOf = ({ method, urlWithParams, headers }: HttpRequest<unknown>) =>
  [method, urlWithParams, headers.get('MandantId')].join();
