/*
 * Plays one user with three stored entries: a draft of this window, one under way and a draft of
 * another window. It follows them from the list through the question before a sign-out to the
 * closing of that other window.
 */
import { TestBed } from '@angular/core/testing';
import { StoreModule } from '@ngrx/store';
import { provideTranslateService } from '@ngx-translate/core';
import { Rueckfrage } from '../rueckfrage.service';
import { Fenster } from './fenster.service';
import { provideFormularTesting } from './formular.testing';
import { Ungesendetes } from './ungesendetes.service';

describe('Ungesendetes', () => {
  it('leaves alone what is on its way or in another open window, but names it before a sign-out', async () => {
    // Keeps what waits for a window under that window's id, so that the test decides when it
    // closes.
    const schliessen = new Map<string, () => void>();
    const loeschenBestaetigt = vi.fn(async () => false);
    localStorage.clear();
    for (const [id, fenster, lage] of [
      ['1', 'dieses', 'entwurf'],
      ['2', 'dieses', 'unterwegs'],
      ['3', 'anderes', 'entwurf'],
    ]) {
      // Same title, page and tenant, so `postenOf` puts them into one group.
      const eintrag = { id, formular: 'ticket', titel: 'Ticket', seite: '/', um: 1, fenster, wert: '', lage };
      localStorage.setItem(`Eingabe::${id}`, JSON.stringify(eintrag));
    }
    TestBed.configureTestingModule({
      imports: [StoreModule.forRoot()],
      providers: [
        provideFormularTesting(),
        provideTranslateService(),
        {
          provide: Fenster,
          useValue: { id: 'dieses', wennGeschlossen: (id: string, tue: () => void) => schliessen.set(id, tue) },
        },
        { provide: Rueckfrage, useValue: { loeschenBestaetigt } },
      ],
    });
    const ungesendetes = TestBed.inject(Ungesendetes);
    const liste = () => ungesendetes.liste().map((posten) => posten.map(({ titel }) => titel));

    // Entry 2 drops out by `istWeg`, entry 3 by `istHier`.
    expect(liste()).toEqual([['Ticket']]);
    expect(await ungesendetes.darfVerlorenGehen()).toBe(false);
    // The sign-out counts all three, without those filters.
    expect(loeschenBestaetigt.mock.lastCall).toContain('Ticket (formular.eintraege: 3)');
    schliessen.get('anderes')!();
    expect(liste()).toEqual([['Ticket', 'Ticket']]);
  });
});
