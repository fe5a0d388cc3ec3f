/*
 * Sends one request of each kind and reads the time limit from the request that reaches the
 * testing backend, in milliseconds.
 */
import { HttpClient, provideHttpClient, withInterceptorsFromDi } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { Observable } from 'rxjs';
import { MyModule } from './my.module';

it.each<[string, (http: HttpClient) => Observable<unknown>, number]>([
  ['a query', (http) => http.get('/'), 60],
  ['a command', (http) => http.post('/', { text: 'Tor zu' }), 20],
  ['a photo on its way up', (http) => http.post('/', new FormData()), 180],
  ['a file on its way down', (http) => http.get('/', { responseType: 'blob' }), 180],
])('gives %s up when there is no answer', (_, send, seconds) => {
  // `MyModule` registers its interceptor under `HTTP_INTERCEPTORS`; without
  // `withInterceptorsFromDi` it would not run and no limit would be set.
  TestBed.configureTestingModule({
    imports: [MyModule.forRoot('https://api.test')],
    providers: [provideHttpClient(withInterceptorsFromDi()), provideHttpClientTesting()],
  });
  // Nothing is sent before someone subscribes.
  send(TestBed.inject(HttpClient)).subscribe();
  expect(TestBed.inject(HttpTestingController).expectOne('/').request.timeout).toBe(seconds * 1000);
});
