import { TestBed } from '@angular/core/testing';
import { provideMockStore } from '@ngrx/store/testing';
import { Subject, firstValueFrom, throwError } from 'rxjs';
import { getMandant } from '@lumra-app/mandant/reducer';
import { BilderListe } from './bilder-liste';

describe('BilderListe', () => {
  let liste: BilderListe;
  let loads: Record<string, Subject<Blob | null>>;

  const load = (bildId: string) => (loads[bildId] = new Subject());
  const shown = async () => (await firstValueFrom(liste.bilder$)).map((bild) => bild?.bildId ?? null);
  const arrive = async (bildId: string) => {
    loads[bildId].next(new Blob([bildId]));
    await expect.poll(shown).toContain(bildId);
  };

  beforeEach(() => {
    TestBed.configureTestingModule({
      providers: [provideMockStore({ selectors: [{ selector: getMandant, value: null }] })],
    });
    liste = TestBed.runInInjectionContext(() => new BilderListe());
    loads = {};
  });

  it('fills the places in the order of the ids, whatever arrives first', async () => {
    liste.laden(['1.jpeg', '2.png', '3.jpeg', '2.png'], load);
    expect(await shown()).toEqual([null, null, null]);

    await arrive('3.jpeg');
    expect(await shown()).toEqual([null, null, '3.jpeg']);

    await arrive('2.png');
    expect((await firstValueFrom(liste.bilder$))[1]).toEqual({
      bildId: '2.png',
      data: `data:image/png;base64,${btoa('2.png')}`,
      type: 'image/png',
    });
  });

  it('has no place for a picture that cannot be loaded, or is empty', async () => {
    liste.laden(['1.jpeg', '2.jpeg', '3.jpeg', '4.jpeg'], (bildId) => {
      if (bildId === '1.jpeg') {
        throw new Error('no path');
      }
      return bildId === '2.jpeg' ? throwError(() => new Error('404')) : load(bildId);
    });
    loads['3.jpeg'].next(new Blob());
    loads['3.jpeg'].complete();
    await arrive('4.jpeg');
    expect(await shown()).toEqual(['4.jpeg']);
  });

  it('ends older loads with a newer list and keeps the pictures that both have', async () => {
    liste.laden(['1.jpeg', '2.jpeg'], load);
    await arrive('1.jpeg');
    const { '1.jpeg': first, '2.jpeg': second } = loads;

    liste.laden(['3.jpeg', '1.jpeg'], load);
    expect(second.observed).toBe(false);
    expect(loads['1.jpeg']).toBe(first);
    expect(await shown()).toEqual([null, '1.jpeg']);

    liste.beenden();
    expect(loads['3.jpeg'].observed).toBe(false);

    liste.laden(null, load);
    expect(await shown()).toEqual([]);
  });
});
