import { HttpEvent, HttpHandler, HttpInterceptor, HttpRequest } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { Store } from '@ngrx/store';
import { filter, finalize, Observable, takeUntil } from 'rxjs';
import { signInHost } from '@lumra-app/auth';
import { EnvironmentOptions } from '@lumra-app/env';
import { getInterceptorInfos, getMandant } from './reducer';
import { API_URL } from './variables';

/** These answer for the user, not for a tenant: only the stage's own server knows them. */
const excludedUrls = ['/account/login2', '/mandanten/meine'];

function isExcluded(request: HttpRequest<unknown>): boolean {
  return excludedUrls.some((url) => request.url.endsWith(url));
}

@Injectable()
export class HttpClientMandantInterceptor implements HttpInterceptor {
  private readonly store = inject(Store);
  private readonly infos = this.store.selectSignal(getInterceptorInfos);
  private readonly apiUrl = inject(API_URL);
  private readonly signInHost = signInHost(inject(EnvironmentOptions).azureAd);
  private readonly openReads = new Set<HttpRequest<unknown>>();

  intercept(request: HttpRequest<unknown>, next: HttpHandler): Observable<HttpEvent<unknown>> {
    // A header of our own would make the browser ask the identity server for leave first, which it may refuse.
    if (request.url.startsWith(this.signInHost)) {
      return next.handle(request);
    }
    const { mandant, mandantCustomUrlOptions } = this.infos();
    if (!mandant) {
      return next.handle(request);
    }
    const isRead = request.method === 'GET' && request.url.startsWith(this.apiUrl) && !isExcluded(request);
    request = this.addMandant(request, mandant.mandant_id);
    if (mandantCustomUrlOptions?.api_url) {
      request = this.changeBaseUrl(request, mandantCustomUrlOptions.api_url);
    }
    // A late answer would pass for the next tenant's data.
    return isRead ? this.read(request, next).pipe(takeUntil(this.leaves(mandant.mandant_id))) : next.handle(request);
  }

  addMandant(request: HttpRequest<unknown>, mandantId: string): HttpRequest<unknown> {
    return request.clone({ setHeaders: { MandantId: mandantId } });
  }

  changeBaseUrl(request: HttpRequest<unknown>, baseUrl: string): HttpRequest<unknown> {
    return isExcluded(request) ? request : request.clone({ url: request.url.replace(this.apiUrl, () => baseUrl) });
  }

  /**
   * A browser lets the same question wait for the answer to an open one, to serve it from its cache. Who asks again
   * because the first one hangs must get past that.
   */
  private read(request: HttpRequest<unknown>, next: HttpHandler): Observable<HttpEvent<unknown>> {
    const isOpen = Array.from(this.openReads).some(({ urlWithParams }) => urlWithParams === request.urlWithParams);
    this.openReads.add(request);
    return next
      .handle(isOpen ? request.clone({ cache: 'no-store' }) : request)
      .pipe(finalize(() => this.openReads.delete(request)));
  }

  /** The user chooses another tenant or signs out. */
  private leaves(mandantId: string): Observable<unknown> {
    return this.store.select(getMandant).pipe(filter((mandant) => mandant?.mandant_id !== mandantId));
  }
}
