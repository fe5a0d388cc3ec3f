/*
 * Pins the exact address that each picture method requests, with ids that contain slashes,
 * question marks and ampersands. One table covers methods that yield the picture itself, the other
 * those that yield a record; the last case covers ids that must not be sent at all.
 */
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { Observable } from 'rxjs';
import { ImageService } from './image.service';
import { MyModule } from './my.module';

const UUID = '3f2a7c1e-0b5d-4e8f-9a61-7d2c4b8e5f03.jpeg';

describe('ImageService', () => {
  let images: ImageService;

  beforeEach(() => {
    TestBed.configureTestingModule({
      imports: [MyModule.forRoot('https://api.test')],
      providers: [provideHttpClientTesting()],
    });
    images = TestBed.inject(ImageService);
  });

  // Slashes in a picture id become "_~_", so two in a row give "_~__~_". In other ids they are
  // percent-encoded, so "A/../B" stays one segment. An ampersand is encoded too and cannot add a
  // second width.
  it.each<[string, (service: ImageService) => Observable<Blob>]>([
    [
      `/api/query/veranstaltungen/aufgaben/A1/bild/${UUID}/scale/500/400`,
      (service) => service.getAufgabeBemerkungBildScaledWithHttpInfo('A1', UUID, 500, 400),
    ],
    [
      '/api/query/veranstaltungen/aufgaben/A1/fehlerbild/a_~__~_b.jpeg/scale/500/500',
      (service) => service.getAufgabeFehlerBildScaledWithHttpInfo('A1', 'a//b.jpeg', 500, 500),
    ],
    [
      '/api/query/veranstaltungen/aufgaben/A%2F..%2FB/bild/x%3Fy.jpeg',
      (service) => service.getAufgabeBemerkungBildWithHttpInfo('A/../B', 'x?y.jpeg'),
    ],
    [
      '/api/incidents/query/incident/I1/bild/scaled/?bild_id=x.jpeg&width=1000&height=1000',
      (service) => service.getIncidentBildScaledWithHttpInfo('I1', 'x.jpeg', 1000, 1000),
    ],
    [
      '/api/qschecks/query/prueflauf/P1/bild?bild_id=x%26width%3D9.jpeg&width=1000&height=1000',
      (service) => service.getPrueflaufBildWithHttpInfo('P1', 'x&width=9.jpeg', 1000, 1000),
    ],
    [
      '/api/qschecks/query/prueflauf/P1/aufgaben/A1/bild?bild_id=x.jpeg&width=1000&height=1000',
      (service) => service.getPrueflaufAufgabeBildWithHttpInfo('P1', 'A1', 'x.jpeg', 1000, 1000),
    ],
  ])('loads %s', (path, load) => {
    const picture = new Blob(['x']);
    let answer: Blob | undefined;
    load(images).subscribe((blob) => (answer = blob));

    // `flush` answers synchronously, so `answer` is set by the next line.
    TestBed.inject(HttpTestingController).expectOne(`https://api.test${path}`).flush(picture);
    expect(answer).toBe(picture);
  });

  // These paths send a slash in the picture id as "%2F", without the "_~_" of the table above.
  it.each<[string, (service: ImageService) => Observable<unknown>]>([
    [
      '/api/query/gastrochecks/veranstaltungen/V/counter/C/pruefungen/P/aufgaben/A/bilder/x%2Fy.jpeg',
      (service) => service.getPruefungsaufgabeBildWithHttpInfo('V', 'C', 'P', 'A', 'x/y.jpeg'),
    ],
    [
      '/api/query/vipchecks/veranstaltungen/V/vipbereich/C/pruefungen/P/aufgaben/A/bilder/x.jpeg',
      (service) => service.getVipPruefungsaufgabeBildWithHttpInfo('V', 'C', 'P', 'A', 'x.jpeg'),
    ],
  ])('reads the record of %s', (path, load) => {
    const answered = vi.fn();
    load(images).subscribe(answered);
    // A plain object can be flushed here because these methods ask for JSON, not for a blob.
    TestBed.inject(HttpTestingController).expectOne(`https://api.test${path}`).flush({ bild: 'x' });
    expect(answered).toHaveBeenCalledWith({ bild: 'x' });
  });

  // A dot segment would be resolved away when the address is read, and an empty id would leave a
  // segment blank.
  it.each(['', '.', '..'])('refuses the id "%s", which would lead to another path', (bildId) => {
    // The error comes while the path is built, so the call throws by itself and no subscription is
    // needed.
    expect(() => images.getAufgabeFehlerBildWithHttpInfo('A1', bildId)).toThrow();
  });
});
