/*
 * Runs the tenant interceptor between a real NgRx store and Angular's HTTP test backend. Tests set
 * the tenant by dispatching actions, send requests through HttpClient and inspect what reaches the
 * backend: the address, the MandantId header and whether a read was cancelled.
 */
import { HTTP_INTERCEPTORS, HttpClient, provideHttpClient, withInterceptorsFromDi } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { ReducerManager, Store, StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/api';
import { EnvironmentOptions } from '@lumra-app/env';
import { MandantSetzenAction } from './actions';
import { HttpClientMandantInterceptor } from './http-client-mandant.interceptor';
import { MandantFeature, reducers } from './reducer';
import { API_URL } from './variables';

const identity = 'https://anmeldung.example';
const api = 'https://api.example';

describe('HttpClientMandantInterceptor', () => {
  beforeEach(() => {
    // The interceptor is a class registered under HTTP_INTERCEPTORS, and HttpClient would pass it
    // by without withInterceptorsFromDi.
    TestBed.configureTestingModule({
      imports: [StoreModule.forRoot(), StoreModule.forFeature(MandantFeature, reducers)],
      providers: [
        provideHttpClient(withInterceptorsFromDi()),
        provideHttpClientTesting(),
        { provide: EnvironmentOptions, useValue: { azureAd: { signInHost: identity } } },
        { provide: HTTP_INTERCEPTORS, useClass: HttpClientMandantInterceptor, multi: true },
        { provide: API_URL, useValue: api },
      ],
    });
  });

  // Each row gives a title, the requested address, the address expected at the backend and the
  // expected header. The second and third rows keep their address yet carry the tenant; null means
  // that the header is absent.
  it.each([
    ['a call goes to the tenant’s server', `${api}/api/query/x`, 'https://ost.example/api/query/x', 'ost'],
    ['the list of tenants stays', `${api}/api/mandanten/meine`, `${api}/api/mandanten/meine`, 'ost'],
    ['another address stays', './assets/i18n/de.json', './assets/i18n/de.json', 'ost'],
    ['the identity server sees no tenant', `${identity}/x`, `${identity}/x`, null],
  ])('%s', (_, url, sentTo, mandantId) => {
    const store = TestBed.inject(Store);
    store.dispatch(new MandantSetzenAction({ mandant_id: 'ost', beschreibung: 'SV Ostwind' }));
    store.dispatch(
      new op.GetMandantClientConfigErfolgreichAction({ 'custom-url': { api_url: 'https://ost.example' } }),
    );

    // The parameter repeats the API address to show that only the URL itself is rewritten, not the
    // query.
    TestBed.inject(HttpClient)
      .get(url, { params: { von: api } })
      .subscribe();

    // The match uses url, which leaves out the query; a plain string would be compared with the
    // address including its parameters.
    const { request } = TestBed.inject(HttpTestingController).expectOne((sent) => sent.url === sentTo);
    expect(request.headers.get('MandantId')).toBe(mandantId);
    expect(request.params.get('von')).toBe(api);
  });

  it('lets the first requests pass, which leave before the slice is there', () => {
    // Without the slice the selectors must cope with missing state, and the request must still go
    // out.
    TestBed.inject(ReducerManager).removeReducer(MandantFeature);
    TestBed.inject(HttpClient).get('./assets/i18n/de.json').subscribe();
    TestBed.inject(HttpTestingController).expectOne('./assets/i18n/de.json');
  });

  it('drops what was read for a tenant that the user has left, but tells how a command went', () => {
    const store = TestBed.inject(Store);
    const http = TestBed.inject(HttpClient);
    const server = TestBed.inject(HttpTestingController);
    const answered = vi.fn();
    store.dispatch(new MandantSetzenAction({ mandant_id: 'ost', beschreibung: 'SV Ostwind' }));
    http.get(`${api}/api/query/x`).subscribe(answered);
    http.get(`${api}/api/mandanten/meine`).subscribe(answered);
    http.post(`${api}/api/command/x`, {}).subscribe(answered);

    // A new object with the same id is no change of tenant, so the open read has to survive it.
    store.dispatch(new MandantSetzenAction({ mandant_id: 'ost', beschreibung: 'SV Ostwind' }));
    const read = server.expectOne(`${api}/api/query/x`);
    expect(read.cancelled).toBe(false);
    store.dispatch(new MandantSetzenAction({ mandant_id: 'see', beschreibung: 'Seeblick Arena' }));
    expect(read.cancelled).toBe(true);
    // The list of tenants belongs to the user and the POST is not a read, so both outlive the
    // change. The cancelled read contributes no call, which leaves two answers in the order of the
    // flushes.
    server.expectOne(`${api}/api/mandanten/meine`).flush('Mandanten');
    server.expectOne(`${api}/api/command/x`).flush('erledigt');
    expect(answered.mock.calls).toEqual([['Mandanten'], ['erledigt']]);
  });
});
