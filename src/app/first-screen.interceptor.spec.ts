import { HTTP_INTERCEPTORS, HttpClient, provideHttpClient, withInterceptorsFromDi } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { provideMockActions } from '@ngrx/effects/testing';
import type { Action } from '@ngrx/store';
import { BehaviorSubject, Subject } from 'rxjs';
import { AuthLoginAction, AuthService } from '@lumra-app/auth';
import { environment } from 'environments/environment';
import { FirstScreenInterceptor } from './first-screen.interceptor';
import { FirstScreen } from './first-screen.service';

const api = environment.appConfig.apiUrl;
const ereignisse = `${api}/api/query/veranstaltungen/aktuelle`;

describe('FirstScreenInterceptor', () => {
  const actions$ = new Subject<Action>();
  let isAuthenticated$: BehaviorSubject<boolean>;
  let server: HttpTestingController;
  let gezeichnet: () => void;

  const frage = (url: string, MandantId = 'ost') => {
    const answered = vi.fn();
    TestBed.inject(HttpClient).get(url, { headers: { MandantId } }).subscribe(answered);
    return answered;
  };

  beforeEach(() => {
    localStorage.setItem('mandant_id', 'ost');
    localStorage.setItem('veranstaltung_id', 'spiel');
    isAuthenticated$ = new BehaviorSubject(false);
    TestBed.configureTestingModule({
      providers: [
        provideHttpClient(withInterceptorsFromDi()),
        provideHttpClientTesting(),
        provideMockActions(actions$),
        { provide: HTTP_INTERCEPTORS, useExisting: FirstScreenInterceptor, multi: true },
        { provide: FirstScreen, useValue: { drawn: new Promise<void>((resolve) => (gezeichnet = resolve)) } },
      ],
    });
    server = TestBed.inject(HttpTestingController);
    TestBed.inject(FirstScreenInterceptor).askEarly({ isAuthenticated$, accessToken: 'token' } as never as AuthService);
  });
  afterEach(() => localStorage.clear());

  it('asks as soon as there is a login, and hands an answer over once, to who asks for the same tenant', () => {
    server.expectNone(() => true);
    isAuthenticated$.next(true);
    const early = server.match(() => true);
    expect(early.map(({ request }) => request.headers.get('Authorization'))).toEqual(Array(3).fill('Bearer token'));
    early[1].flush(['früh']);

    expect(frage(ereignisse)).toHaveBeenCalledWith(['früh']);
    expect(frage(ereignisse)).not.toHaveBeenCalled();
    frage(`${api}/api/query/veranstaltungen/spiel`, 'see');
    expect(server.match(() => true)).toHaveLength(2);
  });

  it('asks again when the early request has failed', () => {
    isAuthenticated$.next(true);
    const [, early] = server.match(() => true);
    const answered = frage(ereignisse);
    early.flush('abgelaufen', { status: 401, statusText: 'Unauthorized' });
    server.expectOne(ereignisse).flush(['neu']);
    expect(answered).toHaveBeenCalledWith(['neu']);
  });

  it('keeps nothing for whoever signs in after a login that was no good', () => {
    isAuthenticated$.next(true);
    server.match(() => true)[1].flush(['früh']);
    actions$.next(new AuthLoginAction());
    expect(frage(ereignisse)).not.toHaveBeenCalled();
  });

  it('holds back what the first screen does not need', async () => {
    frage(`${api}/api/incidents/query/zugriff`);
    server.expectNone(() => true);
    gezeichnet();
    await Promise.resolve();
    await Promise.resolve();
    server.expectOne(`${api}/api/incidents/query/zugriff`);
  });
});
