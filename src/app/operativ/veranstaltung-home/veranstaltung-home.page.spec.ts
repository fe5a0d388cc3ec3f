/*
 * Tests how the home page fetches, shows and releases the logo of the event. The store is real,
 * while image requests are collected and answered by hand, so that answers can come late or fail.
 * Object URLs are replaced by a set of addresses, which shows at any time what has not been
 * released.
 */
import { TestBed } from '@angular/core/testing';
import { provideIonicAngular } from '@ionic/angular/provide';
import { Store, StoreModule } from '@ngrx/store';
import { Subject } from 'rxjs';
import * as op from '@lumra-app/clients/veranstaltungen';
import { ImageService } from '@lumra-app/providers';
import { globalFeatureName, reducers as globalReducers } from '../app-state/app.state.reducer';
import { VeranstaltungHomePage } from './veranstaltung-home.page';
import { reducers, VeranstaltungHomeFeature } from './veranstaltung-home.reducer';

describe('logo of the event', () => {
  let page: VeranstaltungHomePage;
  // In order of asking. Each answer is a Subject, with which the test decides when the image
  // arrives.
  let requests: { path: string; answer: Subject<Blob> }[];
  let addresses: Set<string>;

  // Acts as if the server had just delivered the cover data of the event, which is what the page
  // takes the logo from.
  const deckblatt = (veranstaltung_id: string, logo_blob_id: string | null) =>
    TestBed.inject(Store).dispatch(
      new op.GetVeranstaltungDeckblattErfolgreichAction({ veranstaltung_id, logo_blob_id }, veranstaltung_id),
    );

  beforeEach(() => {
    requests = [];
    addresses = new Set();
    // The number in the address is the count of requests so far, so blob:2 is an image that came
    // after the second request.
    vi.spyOn(URL, 'createObjectURL').mockImplementation(() => {
      const address = `blob:${requests.length}`;
      addresses.add(address);
      return address;
    });
    vi.spyOn(URL, 'revokeObjectURL').mockImplementation((address) => addresses.delete(address));
    const getImage = (path: string) => {
      const answer = new Subject<Blob>();
      requests.push({ path, answer });
      return answer;
    };
    TestBed.configureTestingModule({
      imports: [
        StoreModule.forRoot(),
        StoreModule.forFeature(globalFeatureName, globalReducers),
        StoreModule.forFeature(VeranstaltungHomeFeature, reducers),
      ],
      providers: [provideIonicAngular(), { provide: ImageService, useValue: { getImage } }],
    });
    // The class is made without its template. It needs an injection context because it gets its
    // services through inject.
    page = TestBed.runInInjectionContext(() => new VeranstaltungHomePage());
  });

  it('is asked for once, comes back after an event without one, and is let go', () => {
    deckblatt('a b', '1');
    // The same cover data again, before the answer and once more after it, must not lead to a
    // second request.
    deckblatt('a b', '1');
    // The blank in the id has to be encoded as %20 to be part of a path.
    expect(requests[0].path).toBe('/api/query/veranstaltungen/a%20b/logo/scale/200/200');
    requests[0].answer.next(new Blob(['x']));
    deckblatt('a b', '1');
    expect([page.image(), requests.length]).toEqual(['blob:1', 1]);

    deckblatt('b', '');
    expect(page.image()).toBeNull();
    // Coming back takes a second request, since the first image was let go in between. Of the two
    // addresses only blob:2 is left.
    deckblatt('a b', '1');
    requests[1].answer.next(new Blob(['x']));
    expect([page.image(), [...addresses]]).toEqual(['blob:2', ['blob:2']]);

    // Destroys the injector and with it what the page has bound to its life, which must release
    // the last address.
    TestBed.resetTestingModule();
    expect(addresses.size).toBe(0);
  });

  it('never shows on another event, and a failed request is made again', () => {
    deckblatt('a', '1');
    deckblatt('b', '2');
    // The logo of a arrives when b is already the event, and must not be shown there.
    requests[0].answer.next(new Blob(['x']));
    expect(page.image()).toBeNull();
    requests[1].answer.error(new Error());
    // The same data that led to no new request after a success does lead to one after a failure.
    // It is the third, hence blob:3.
    deckblatt('b', '2');
    requests[2].answer.next(new Blob(['x']));
    expect(page.image()).toBe('blob:3');
  });
});
