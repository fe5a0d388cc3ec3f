import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { Actions, EffectsModule } from '@ngrx/effects';
import { type Action, Store, StoreModule } from '@ngrx/store';
import {
  ApiMandantLogoScaledEffects,
  ApiMandantUserInfoEffects,
  GET_MANDANT_LOGO_SCALED,
  GET_MANDANT_USER_INFO,
  GetMandantLogoScaledAction,
  GetMandantLogoScaledErfolgreichAction,
  GetMandantLogoScaledFehlerAction,
  GetMandantUserInfoAction,
  GetMandantUserInfoErfolgreichAction,
  GetMandantUserInfoFehlerAction,
} from 'store-operations/api';

describe('storeOperation', () => {
  let http: HttpTestingController;
  let outcomes: Action[];

  beforeEach(() => {
    const handlers = [ApiMandantLogoScaledEffects, ApiMandantUserInfoEffects];
    TestBed.configureTestingModule({
      imports: [StoreModule.forRoot({}), EffectsModule.forRoot(handlers), EffectsModule.forFeature(handlers)],
      providers: [provideHttpClient(), provideHttpClientTesting()],
    });
    http = TestBed.inject(HttpTestingController);
    outcomes = [];
    TestBed.inject(Actions).subscribe((action) => {
      if (action.type !== GET_MANDANT_LOGO_SCALED && action.type !== GET_MANDANT_USER_INFO) {
        outcomes.push(action);
      }
    });
    outcomes.length = 0;
  });

  const dispatch = (action: Action) => TestBed.inject(Store).dispatch(action);

  it('sends one request for a handler that two modules list', () => {
    dispatch(new GetMandantUserInfoAction());
    http.expectOne((request) => request.url.endsWith('/api/mandanten/userinfo'));
  });

  it('answers a missing id with the failure action and goes on, with its running requests', () => {
    dispatch(new GetMandantLogoScaledAction(50, 50, 'läuft'));
    dispatch(new GetMandantLogoScaledAction(50, null as unknown as number, 'fehlt'));
    dispatch(new GetMandantLogoScaledAction(10, 10, 'danach'));

    const [running, next] = http.match(() => true);
    running.flush(new Blob());
    next.flush(new Blob());
    expect(outcomes).toEqual([
      new GetMandantLogoScaledFehlerAction(
        new Error('Required parameter height was null or undefined when calling getMandantLogoScaled.'),
        50,
        null as unknown as number,
        'fehlt',
      ),
      new GetMandantLogoScaledErfolgreichAction(50, 50, 'läuft'),
      new GetMandantLogoScaledErfolgreichAction(10, 10, 'danach'),
    ]);
  });

  it('hands on the error of a failed request and serves the next one', () => {
    dispatch(new GetMandantUserInfoAction());
    http.expectOne(() => true).flush('Wartung', { status: 503, statusText: 'Service Unavailable' });
    dispatch(new GetMandantUserInfoAction());
    http.expectOne(() => true).flush({ name: 'Ada' });

    expect(outcomes).toEqual([
      new GetMandantUserInfoFehlerAction(expect.objectContaining({ status: 503, error: 'Wartung' })),
      new GetMandantUserInfoErfolgreichAction({ name: 'Ada' }),
    ]);
  });

  it('gives each answer its own question, in the order of the answers', () => {
    dispatch(new GetMandantUserInfoAction('erste'));
    dispatch(new GetMandantUserInfoAction('zweite'));
    const [first, second] = http.match(() => true);
    second.flush(2);
    first.flush(1);

    expect(outcomes).toEqual([
      new GetMandantUserInfoErfolgreichAction(2, 'zweite'),
      new GetMandantUserInfoErfolgreichAction(1, 'erste'),
    ]);
  });

  it.each([
    [0, 0],
    [false, false],
    ['', ''],
    [undefined, null],
  ])('brings optPayload %j back as %j', (given, expected) => {
    dispatch(new GetMandantUserInfoAction(given));
    http.expectOne(() => true).flush({});
    expect(outcomes).toEqual([expect.objectContaining({ optPayload: expected })]);
  });
});
