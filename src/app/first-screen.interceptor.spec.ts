/*
 * Checks that an answer requested ahead of time reaches the app's own request, and that it is
 * dropped after a failure, an abandoned request, a new login or the drawing of the first screen.
 * Before each test the interceptor is told to ask early, yet nothing leaves until the login
 * subject turns true. The tests then answer through the testing backend and decide themselves when
 * the screen counts as drawn.
 */
import { HTTP_INTERCEPTORS, HttpClient, provideHttpClient, withInterceptorsFromDi } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { EffectsModule } from '@ngrx/effects';
import { Store, StoreModule } from '@ngrx/store';
import { BehaviorSubject } from 'rxjs';
import { AuthLoginAction, AuthService } from '@lumra-app/auth';
import * as op from '@lumra-app/clients/benutzerverwaltung';
import { BASE_PATH } from '@lumra-app/clients/veranstaltungen';
import { FirstScreenInterceptor } from './first-screen.interceptor';
import { FirstScreen } from './first-screen.service';
import { NaviBenutzerZugriffeLadenAction } from './navi/navi.actions';
import { NaviModule } from './navi/navi.module';

const api = 'https://stage.example';
const ereignisse = `${api}/api/query/veranstaltungen/aktuelle`;

describe('FirstScreenInterceptor', () => {
  let isAuthenticated$: BehaviorSubject<boolean>;
  let server: HttpTestingController;
  let gezeichnet: () => void;

  // Asks through the interceptor and returns a spy that receives the body. A kept answer is
  // replayed during subscribe, so the spy has been called by the time this returns; a request that
  // goes on to the testing backend leaves it uncalled until a flush. The tenant is part of the key
  // under which answers are kept.
  const frage = (url: string, MandantId = 'ost') => {
    const answered = vi.fn();
    TestBed.inject(HttpClient).get(url, { headers: { MandantId } }).subscribe(answered);
    return answered;
  };

  beforeEach(() => {
    // Both ids must be stored, or askEarly returns before it listens for the login.
    localStorage.setItem('mandant_id', 'ost');
    localStorage.setItem('veranstaltung_id', 'spiel');
    isAuthenticated$ = new BehaviorSubject(false);
    // With useExisting the chain holds the very instance that askEarly fills; a second one would
    // look into an empty map.
    TestBed.configureTestingModule({
      imports: [
        StoreModule.forRoot(),
        EffectsModule.forRoot([op.BenutzerverwaltungBenutzerInfoEffects]),
        NaviModule.forRoot(),
      ],
      providers: [
        provideHttpClient(withInterceptorsFromDi()),
        provideHttpClientTesting(),
        { provide: BASE_PATH, useValue: api },
        { provide: HTTP_INTERCEPTORS, useExisting: FirstScreenInterceptor, multi: true },
        { provide: FirstScreen, useValue: { drawn: new Promise<void>((resolve) => (gezeichnet = resolve)) } },
      ],
    });
    server = TestBed.inject(HttpTestingController);
    TestBed.inject(FirstScreenInterceptor).askEarly({ isAuthenticated$, accessToken: 'token' } as never as AuthService);
  });
  afterEach(() => localStorage.clear());

  it('asks as soon as there is a login, and answers all who ask for the same tenant until the screen is drawn', async () => {
    server.expectNone(() => true);
    isAuthenticated$.next(true);
    const early = server.match(() => true);
    expect(early.map(({ request }) => request.headers.get('Authorization'))).toEqual(Array(3).fill('Bearer token'));
    // The early requests leave in the order tenants, current events, chosen event, so index 1 is
    // the one for ereignisse.
    early[1].flush(['früh']);

    expect(frage(ereignisse)).toHaveBeenCalledWith(['früh']);
    expect(frage(ereignisse)).toHaveBeenCalledWith(['früh']);
    expect(frage(ereignisse, 'see')).not.toHaveBeenCalled();
    gezeichnet();
    // The answers are cleared in a promise callback, so a first try may still be served; each
    // retry asks anew until one reaches the backend and stays unanswered.
    await vi.waitFor(() => expect(frage(ereignisse)).not.toHaveBeenCalled());
  });

  it('asks again when the early request has failed', () => {
    isAuthenticated$.next(true);
    const [, early] = server.match(() => true);
    const answered = frage(ereignisse);
    early.flush('abgelaufen', { status: 401, statusText: 'Unauthorized' });
    // The waiting request falls back to the backend by itself. match has already taken the failed
    // one off the list, so only the repeat is found here.
    server.expectOne(ereignisse).flush(['neu']);
    expect(answered).toHaveBeenCalledWith(['neu']);
  });

  it('asks again for a user who tries again before the early answer has come', () => {
    isAuthenticated$.next(true);
    const [, early] = server.match(() => true);
    TestBed.inject(HttpClient)
      .get(ereignisse, { headers: { MandantId: 'ost' } })
      .subscribe()
      .unsubscribe();
    // The early request has two subscribers, the interceptor's own and the one above; it is
    // cancelled only once both have left.
    expect(early.cancelled).toBe(true);
    const answered = frage(ereignisse);
    server.expectOne(ereignisse).flush(['neu']);
    expect(answered).toHaveBeenCalledWith(['neu']);
  });

  it('keeps nothing for whoever signs in after a login that was no good', () => {
    isAuthenticated$.next(true);
    server.match(() => true)[1].flush(['früh']);
    TestBed.inject(Store).dispatch(new AuthLoginAction());
    expect(frage(ereignisse)).not.toHaveBeenCalled();
  });

  it('holds back what the first screen does not need', async () => {
    TestBed.inject(Store).dispatch(new NaviBenutzerZugriffeLadenAction());
    TestBed.inject(Store).dispatch(new op.GetBenutzerInfoAction());
    server.expectNone(() => true);
    gezeichnet();
    // match removes what it returns, so all seven must turn up in a single try.
    await vi.waitFor(() => expect(server.match(() => true)).toHaveLength(7));
  });
});
