import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideMockStore } from '@ngrx/store/testing';
import { throwError } from 'rxjs';
import { getMandant } from '@lumra-app/mandant/reducer';
import { FormularFotos } from './formular-fotos';
import { FotoService } from './foto.service';

it('asks for a picture that cannot be loaded once, however much is typed beside it', () => {
  TestBed.configureTestingModule({
    providers: [
      provideMockStore({ selectors: [{ selector: getMandant, value: null }] }),
      { provide: FotoService, useValue: {} },
    ],
  });
  const wert = signal({ text: '', bild_ids: ['1.jpeg'] });
  const laden = vi.fn(() => throwError(() => new Error('offline')));
  TestBed.runInInjectionContext(() => new FormularFotos('qschecks', { wert, setzen: vi.fn() }, laden));
  TestBed.tick();
  for (const text of ['N', 'Na', 'Nas']) {
    wert.update((vorher) => ({ ...vorher, text }));
    TestBed.tick();
  }
  expect(laden).toHaveBeenCalledOnce();

  wert.update((vorher) => ({ ...vorher, bild_ids: ['1.jpeg', '2.jpeg'] }));
  TestBed.tick();
  expect(laden).toHaveBeenCalledTimes(3);
});
