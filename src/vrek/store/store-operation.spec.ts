import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { Actions, EffectsModule } from '@ngrx/effects';
import { type Action, Store, StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/api';

describe('storeOperation', () => {
  let http: HttpTestingController;
  let outcomes: Action[];

  beforeEach(() => {
    const handlers = [op.ApiMandantLogoScaledEffects, op.ApiMandantUserInfoEffects, op.ApiMandantClearCacheEffects];
    TestBed.configureTestingModule({
      imports: [StoreModule.forRoot({}), EffectsModule.forRoot(handlers), EffectsModule.forFeature(handlers)],
      providers: [provideHttpClient(), provideHttpClientTesting()],
    });
    http = TestBed.inject(HttpTestingController);
    outcomes = [];
    TestBed.inject(Actions).subscribe((action) => {
      if (action.type !== op.GET_MANDANT_LOGO_SCALED && action.type !== op.GET_MANDANT_USER_INFO) {
        outcomes.push(action);
      }
    });
    outcomes.length = 0;
  });

  const dispatch = (action: Action) => TestBed.inject(Store).dispatch(action);

  it('sends one request for a handler that two modules list', () => {
    dispatch(new op.GetMandantUserInfoAction());
    http.expectOne((request) => request.url.endsWith('/api/mandanten/userinfo'));
  });

  it('answers a missing id with the failure action and goes on, with its running requests', () => {
    dispatch(new op.GetMandantLogoScaledAction(50, 50, 'läuft'));
    dispatch(new op.GetMandantLogoScaledAction(50, null as unknown as number, 'fehlt'));
    dispatch(new op.GetMandantLogoScaledAction(10, 10, 'danach'));

    const [running, next] = http.match(() => true);
    running.flush(new Blob());
    next.flush(new Blob());
    expect(outcomes).toEqual([
      new op.GetMandantLogoScaledFehlerAction(
        new Error('Required parameter height was null or undefined when calling getMandantLogoScaled.'),
        50,
        null as unknown as number,
        'fehlt',
      ),
      new op.GetMandantLogoScaledErfolgreichAction(50, 50, 'läuft'),
      new op.GetMandantLogoScaledErfolgreichAction(10, 10, 'danach'),
    ]);
  });

  it('hands on the error of a failed request and serves the next one', () => {
    dispatch(new op.GetMandantUserInfoAction());
    http.expectOne(() => true).flush('Wartung', { status: 503, statusText: 'Service Unavailable' });
    dispatch(new op.GetMandantUserInfoAction());
    http.expectOne(() => true).flush({ name: 'Ada' });

    expect(outcomes).toEqual([
      new op.GetMandantUserInfoFehlerAction(expect.objectContaining({ status: 503, error: 'Wartung' })),
      new op.GetMandantUserInfoErfolgreichAction({ name: 'Ada' }),
    ]);
  });

  it('gives each answer its own question, in the order of the answers', () => {
    dispatch(new op.GetMandantUserInfoAction('erste'));
    dispatch(new op.GetMandantUserInfoAction('zweite'));
    const [first, second] = http.match(() => true);
    second.flush(2);
    first.flush(1);

    expect(outcomes).toEqual([
      new op.GetMandantUserInfoErfolgreichAction(2, 'zweite'),
      new op.GetMandantUserInfoErfolgreichAction(1, 'erste'),
    ]);
  });

  it.each([
    [0, 0],
    [false, false],
    ['', ''],
    [undefined, null],
  ])('brings optPayload %j back as %j', (given, expected) => {
    dispatch(new op.GetMandantUserInfoAction(given));
    http.expectOne(() => true).flush({});
    expect(outcomes).toEqual([expect.objectContaining({ optPayload: expected })]);
  });

  it('asks a query again that was answered from before the own command was taken', () => {
    dispatch(new op.GetMandantUserInfoAction());
    dispatch(new op.PostMandantClearCacheAction());
    const [query, command] = http.match(() => true);
    command.flush({});
    query.flush('alt');
    http.expectOne(() => true).flush('neu');
    expect(outcomes.filter(({ type }) => type.includes('GetMandantUserInfo'))).toEqual([
      new op.GetMandantUserInfoErfolgreichAction('neu'),
    ]);
  });
});
