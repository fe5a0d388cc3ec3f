import { HttpEvent, HttpHandler, HttpInterceptor, HttpRequest } from '@angular/common/http';
import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';

/** Files take their time on a weak network. Whoever has sent a report must hear soon that it did not get through. */
function limitOf({ method, body, responseType }: HttpRequest<unknown>): number {
  if (body instanceof FormData || responseType === 'blob') {
    return 180_000;
  }
  return method === 'POST' ? 20_000 : 60_000;
}

/** Fails a request that gets no answer: in a dead network it would stay open for minutes. */
@Injectable()
export class AnswerLimitInterceptor implements HttpInterceptor {
  intercept(request: HttpRequest<unknown>, next: HttpHandler): Observable<HttpEvent<unknown>> {
    return next.handle(request.clone({ timeout: limitOf(request) }));
  }
}
