/*
 * Runs three handlers of the generated API against a mocked HTTP backend and checks which requests
 * go out and which actions come back. A test dispatches request actions to the store, takes the
 * requests they caused from the HttpTestingController, answers them in an order of its choice and
 * compares the list of outcomes. That list is shared by all tests and emptied before each one. The
 * nested group adds fake timers, because there the moment of asking decides whether a request is
 * shared, delayed or repeated.
 */
import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { Actions, EffectsModule } from '@ngrx/effects';
import { type Action, Store, StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/api';
import { OpenQuestions } from './open-questions';

describe('storeOperation', () => {
  let http: HttpTestingController;
  let outcomes: Action[];

  beforeEach(() => {
    // Registered below with forRoot and with forFeature on purpose. A handler that was subscribed
    // twice would give an action two outcomes, and the exact comparisons would fail.
    const handlers = [op.ApiMandantLogoScaledEffects, op.ApiMandantUserInfoEffects, op.ApiMandantClearCacheEffects];
    TestBed.configureTestingModule({
      imports: [StoreModule.forRoot({}), EffectsModule.forRoot(handlers), EffectsModule.forFeature(handlers)],
      providers: [provideHttpClient(), provideHttpClientTesting()],
    });
    http = TestBed.inject(HttpTestingController);
    outcomes = [];
    TestBed.inject(Actions).subscribe((action) => {
      // Only these two request types are kept out. A dispatched clear-cache command lands in the
      // outcomes itself, beside its answer.
      if (action.type !== op.GET_MANDANT_LOGO_SCALED && action.type !== op.GET_MANDANT_USER_INFO) {
        outcomes.push(action);
      }
    });
    // Whatever arrived during the setup is thrown away, so the tests can compare the whole list.
    outcomes.length = 0;
  });

  const dispatch = (action: Action) => TestBed.inject(Store).dispatch(action);

  it('sends one request for a handler that two modules list', () => {
    dispatch(new op.GetMandantUserInfoAction());
    http.expectOne((request) => request.url.endsWith('/api/mandanten/userinfo'));
  });

  it('answers a missing id with the failure action and goes on, with its running requests', () => {
    dispatch(new op.GetMandantLogoScaledAction(50, 50, 'läuft'));
    // The cast gets a null past the compiler, as a careless caller could at runtime.
    dispatch(new op.GetMandantLogoScaledAction(50, null as unknown as number, 'fehlt'));
    dispatch(new op.GetMandantLogoScaledAction(10, 10, 'danach'));

    // The refused action sent nothing, so the second request here belongs to 'danach'.
    const [running, next] = http.match(() => true);
    running.flush(new Blob());
    next.flush(new Blob());
    // The refusal stands first though it was dispatched second: it waits for no server. The others
    // follow in the order of their answers.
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
    // The failed request is over, so the same question gets a request of its own.
    dispatch(new op.GetMandantUserInfoAction());
    http.expectOne(() => true).flush({ name: 'Ada' });

    expect(outcomes).toEqual([
      new op.GetMandantUserInfoFehlerAction(expect.objectContaining({ status: 503, error: 'Wartung' })),
      new op.GetMandantUserInfoErfolgreichAction({ name: 'Ada' }),
    ]);
  });

  // Values such as 0 and false have to survive; only undefined turns into null.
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

  describe('asks once for all who want to know the same', () => {
    // The name travels as optPayload. It tells the askers apart in the outcomes but does not make
    // their questions different.
    const ask = (name: string) => dispatch(new op.GetMandantUserInfoAction(name));
    const answered = (answer: unknown, ...names: string[]) =>
      names.map((name) => new op.GetMandantUserInfoErfolgreichAction(answer, name));
    // match() also takes what it finds off the list of open requests, so a second call returns
    // only what was sent since.
    const requests = () => http.match(({ url }) => url.endsWith('/userinfo'));
    /** Another occasion, not the one that made the others ask. */
    const later = () => Promise.resolve();

    // Promises are not held up by the fake clock, so later() goes on without advancing it.
    beforeEach(() => vi.useFakeTimers());
    afterEach(() => vi.useRealTimers());

    it('at one moment, with one more request for those who ask while that is under way', async () => {
      ask('erste');
      ask('mit ihr');
      const [first] = requests();
      await later();
      ask('zweite');
      ask('dritte');
      // The answer under way may be older than the question of the two latecomers, so they neither
      // join it nor send at once.
      expect(requests()).toEqual([]);
      first.flush('alt');
      // The follow-up request goes out as soon as the first answer is in, with no timer to
      // advance.
      requests()[0].flush('neu');

      expect(outcomes).toEqual([...answered('alt', 'erste', 'mit ihr'), ...answered('neu', 'zweite', 'dritte')]);
    });

    it('but not those who want to know something else', () => {
      dispatch(new op.GetMandantLogoScaledAction(50, 50));
      dispatch(new op.GetMandantLogoScaledAction(50, 60));
      dispatch(new op.PostMandantClearCacheAction());
      dispatch(new op.PostMandantClearCacheAction());
      // Two sizes are two questions, and equal commands are never merged: 2 + 2 = 4.
      expect(http.match(() => true)).toHaveLength(4);
    });

    // 500 questions 20 ms apart take 10 seconds, the wait at the end makes it 11. A limit of 13
    // requests thus leaves room for only a few beyond one a second.
    it('a few times at once, then once a second, and tells the last one within two seconds', () => {
      let count = 0;
      const serve = () =>
        requests().forEach((request) => {
          count++;
          request.flush(count);
        });
      for (let i = 0; i < 500; i++) {
        ask(`${i}`);
        serve();
        vi.advanceTimersByTime(20);
        // Answers what a timer sent during the 20 ms.
        serve();
      }
      vi.advanceTimersByTime(1000);
      serve();
      expect(count).toBeLessThanOrEqual(13);
      expect(outcomes).toHaveLength(500);
    });

    it('beside a slow request after three seconds, and the newer answer serves all', async () => {
      ask('erste');
      await later();
      const [slow] = requests();
      // The three seconds count from the slow request, not from the second question: 2000 + 999 ms
      // is still too early, one more is enough.
      vi.advanceTimersByTime(2000);
      ask('zweite');
      vi.advanceTimersByTime(999);
      expect(requests()).toEqual([]);
      vi.advanceTimersByTime(1);
      requests()[0].flush('neu');

      expect(slow.cancelled).toBe(true);
      expect(outcomes).toEqual(answered('neu', 'erste', 'zweite'));
    });

    it('and lets a slow request go on when the newer one fails', async () => {
      ask('erste');
      await later();
      const [slow] = requests();
      ask('zweite');
      vi.advanceTimersByTime(3000);
      requests()[0].flush('Wartung', { status: 503, statusText: 'Service Unavailable' });
      // flush() throws for a cancelled request, so this line also proves that the slow one was
      // left running.
      slow.flush('alt');

      expect(outcomes).toEqual([
        new op.GetMandantUserInfoFehlerAction(expect.objectContaining({ status: 503 }), 'zweite'),
        ...answered('alt', 'erste'),
      ]);
    });

    it('again when the own command was taken meanwhile, but takes the fifth answer in a row', () => {
      ask('erste');
      for (let i = 1; i <= 5; i++) {
        // Leaves the limit of one request a second room for the repetition.
        vi.advanceTimersByTime(1000);
        const [request] = requests();
        // The command is answered while the question is under way, so answers 1 to 4 may be out of
        // date and are dropped. The fifth is taken regardless, else steady commands would keep the
        // asker waiting for ever.
        dispatch(new op.PostMandantClearCacheAction());
        http.expectOne(({ url }) => url.endsWith('/clearcache')).flush({});
        request.flush(i);
      }
      vi.advanceTimersByTime(10_000);

      expect(requests()).toEqual([]);
      // Filtered, because the five commands and their answers are among the outcomes too.
      expect(outcomes.filter(({ type }) => type === op.GET_MANDANT_USER_INFO_ERFOLGREICH)).toEqual(
        answered(5, 'erste'),
      );
    });

    it('and forgets what nobody wants to know any more', async () => {
      ask('erste');
      await later();
      const [former] = requests();
      ask('zweite');
      TestBed.inject(OpenQuestions).drop();
      ask('dritte');
      requests()[0].flush('neu');
      vi.advanceTimersByTime(10_000);

      expect(former.cancelled).toBe(true);
      expect(requests()).toEqual([]);
      // The dropped askers get no action at all, not even a failure.
      expect(outcomes).toEqual(answered('neu', 'dritte'));
    });
  });
});
