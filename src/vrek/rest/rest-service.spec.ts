/*
 * Calls REST services against Angular's HTTP testing backend, so that `RestService` is seen from
 * both ends: the request as it would leave, and the answer as the caller hears it. A request goes
 * out only on subscription; `expectOne` then takes it from the pending ones, and `flush` answers
 * it. The last group needs no backend and asks a bare `Configuration` about media types.
 */
import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { BASE_PATH, MandantenService, MandantVerwaltungService, UploadService } from '@lumra-app/clients/api';
import { BenutzerverwaltungQueryService } from '@lumra-app/clients/benutzerverwaltung';
import { AbteilungQueryService } from '@lumra-app/clients/incidents';
import type { Observable } from 'rxjs';
import { Configuration } from './configuration';

describe('RestService', () => {
  let http: HttpTestingController;

  beforeEach(() => {
    TestBed.configureTestingModule({
      providers: [
        provideHttpClient(),
        provideHttpClientTesting(),
        { provide: BASE_PATH, useValue: 'https://stage.test' },
      ],
    });
    http = TestBed.inject(HttpTestingController);
  });

  // Fails unless exactly one request is pending, and cuts off the base address so that path and
  // query remain.
  const sentAddress = () => http.expectOne(() => true).request.urlWithParams.replace('https://stage.test', '');

  // Values are skipped by == null, not for being falsy, so false and 0 stay. The date is 00:30 at
  // +02:00, thus 22:30 UTC of the day before. Nested names are joined with a dot, and a list
  // repeats its key.
  it.each([
    ['false and 0 are sent', [false, 0, 0], '?logos=false&pWidth=0&pHheight=0'],
    ['what is absent is left out', [null, undefined, 50], '?pHheight=50'],
    ['a date goes as its day in UTC', [new Date('2024-05-01T00:30:00+02:00')], '?logos=2024-04-30'],
    ['a record goes with its own field names', [{ a: 1, b: { c: [2, 3] } }], '?a=1&b.c=2&b.c=3'],
  ])('%s', (_, values, query) => {
    const [logos, pWidth, pHheight] = values as [boolean, number, number];
    TestBed.inject(MandantenService).getMeineMandanten(logos, pWidth, pHheight).subscribe();
    expect(sentAddress()).toBe(`/api/mandanten/meine${query}`);
  });

  it('keeps an id in its place of the path', () => {
    const service = TestBed.inject(AbteilungQueryService);
    // The second argument is missing too, yet the message names the first. The check throws in the
    // call itself, before there is an observable, so no subscription is needed.
    const refused = (id: unknown) => () => service.getAbteilungEingang(id as string, undefined as unknown as string);
    const message = 'Required parameter funktionsbereichId was null or undefined when calling getAbteilungEingang.';
    expect(refused(null)).toThrow(message);
    expect(refused('..')).toThrow(message);
    http.expectNone(() => true);
  });

  it('reads the answer as the caller accepts it', () => {
    const service = TestBed.inject(MandantenService);
    const readAs = (httpHeaderAccept: string) => {
      service.getMandantLogo('body', false, { httpHeaderAccept }).subscribe();
      // The response type follows from the Accept header: what starts with "text" is read as text,
      // a type ending in +json as JSON, and a picture as a blob.
      return http.expectOne(({ headers }) => headers.get('Accept') === httpHeaderAccept).request.responseType;
    };
    expect(['text/plain', 'image/png', 'application/vnd.lumra+json'].map(readAs)).toEqual(['text', 'blob', 'json']);
  });

  // `checkAnswer` wants an array for a list and an own id field for a record; null passes both.
  // `expected` collects the two outcomes in the order of the questions.
  it.each([
    [{ message: 'Wartung' }, 'failure', 'failure'],
    [[{ benutzer_id: 'b' }], 'answer', 'failure'],
    [{ benutzer_id: 'b' }, 'failure', 'answer'],
    [null, 'answer', 'answer'],
  ])('takes %j, sent with status 200, as the %s to a list and the %s to a record', (body, ...expected) => {
    const questions = [
      TestBed.inject(MandantenService).getMeineMandanten(),
      TestBed.inject(BenutzerverwaltungQueryService).getBenutzerInfo(),
    ];
    const heard = questions.map((question: Observable<unknown>) => {
      let result = '';
      question.subscribe({ next: () => (result = 'answer'), error: () => (result = 'failure') });
      // `flush` delivers synchronously, so `result` is set before it is returned.
      http.expectOne(() => true).flush(body);
      return result;
    });
    expect(heard).toEqual(expected);
  });

  it('sends a form without the fields that are absent, and a missing record as JSON all the same', () => {
    TestBed.inject(UploadService).postUpload().subscribe();
    const upload = http.expectOne('https://stage.test/api/upload').request;
    expect([...(upload.body as FormData).keys()]).toEqual([]);

    // The header depends on whether the operation has a `body` key, not on its value, so undefined
    // still gets one.
    TestBed.inject(MandantVerwaltungService)
      .postMandantConfigSpeichern(undefined as never)
      .subscribe();
    const command = http.expectOne('https://stage.test/api/mandantverwaltung/config/speichern').request;
    expect(command.headers.get('Content-Type')).toBe('application/json');
  });

  it('gives each service its own settings', () => {
    // No `Configuration` is provided here, so each service makes its own. With a shared one, the
    // ??= in the constructor of `RestService` would keep this address for the second service as
    // well.
    TestBed.inject(MandantenService).configuration.basePath = 'https://anders.test';
    expect(TestBed.inject(UploadService).configuration.basePath).toBe('https://stage.test');
  });
});

describe('Configuration', () => {
  const configuration = new Configuration();

  it.each([
    ['application/json; charset=utf-8', true],
    ['APPLICATION/JSON', true],
    ['application/json;', true],
    ['application/*+json', true],
    ['text/json', false],
    ['application/jsonp', false],
    ['application/json x', false],
    [' application/json', false],
    ['*/*', false],
    [null, false],
  ])('%j is a JSON media type: %j', (mime, expected) => {
    expect(configuration.isJsonMime(mime)).toBe(expected);
  });

  it('prefers the first JSON media type of a list, else its first entry', () => {
    expect(configuration.selectHeaderAccept(['text/plain', 'application/json', 'text/json'])).toBe('application/json');
    expect(configuration.selectHeaderAccept(['image/png', 'image/jpeg'])).toBe('image/png');
    expect(configuration.selectHeaderAccept([])).toBeUndefined();
  });
});
