import { HttpEvent, HttpHandler, HttpInterceptor, HttpRequest } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { Store } from '@ngrx/store';
import { Observable } from 'rxjs';
import { signInHost } from '@lumra-app/auth';
import { environment } from 'environments/environment';
import { getInterceptorInfos } from './reducer';
import { API_URL } from './variables';

/** These answer for the user, not for a tenant: only the stage's own server knows them. */
const excludedUrls = ['/account/login2', '/mandanten/meine'];

@Injectable()
export class HttpClientMandantInterceptor implements HttpInterceptor {
  private readonly infos = inject(Store).selectSignal(getInterceptorInfos);
  private readonly apiUrl = inject(API_URL);

  intercept(request: HttpRequest<unknown>, next: HttpHandler): Observable<HttpEvent<unknown>> {
    // A header of our own would make the browser ask the identity server for leave first, which it may refuse.
    if (request.url.startsWith(signInHost(environment.azureAd))) {
      return next.handle(request);
    }
    const { mandant, mandantCustomUrlOptions } = this.infos();
    if (mandant) {
      request = this.addMandant(request, mandant.mandant_id);
    }
    if (mandantCustomUrlOptions?.api_url) {
      request = this.changeBaseUrl(request, mandantCustomUrlOptions.api_url);
    }
    return next.handle(request);
  }

  addMandant(request: HttpRequest<unknown>, mandantId: string): HttpRequest<unknown> {
    return request.clone({ setHeaders: { MandantId: mandantId } });
  }

  changeBaseUrl(request: HttpRequest<unknown>, baseUrl: string): HttpRequest<unknown> {
    return excludedUrls.some((url) => request.url.endsWith(url))
      ? request
      : request.clone({ url: request.url.replace(this.apiUrl, () => baseUrl) });
  }
}
