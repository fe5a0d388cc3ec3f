/*
 * Opens a real alert in the test document, checks how its question is rendered, then clicks a
 * button and compares the promised answer.
 */
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { Rueckfrage } from './rueckfrage.service';

const MARKUP = 'Tor 3 <img src="x" onerror="alert(1)"> & <b>Süd</b>';

describe('Rueckfrage', () => {
  it.each([
    ['Ja', true],
    ['Nein', false],
  ])('shows names in bold and their markup as text, and takes %s for %s', async (button, expected) => {
    TestBed.configureTestingModule({ providers: [provideTranslateService()] });
    document.body.innerHTML = '<ion-app></ion-app>';
    // After the header the parts alternate between plain and bold, so the markup and "Tor 4" are
    // the two bold ones. The promise is not awaited yet, because it settles only once the alert is
    // closed.
    const answer = TestBed.inject(Rueckfrage).bestaetigt('ACHTUNG', 'Soll ', MARKUP, ' an ', 'Tor 4', '?');
    await expect.poll(() => document.querySelectorAll('ion-alert b')).toHaveLength(2);

    const message = document.querySelector('ion-alert .alert-message')!;
    expect(message.textContent).toBe(`Soll ${MARKUP} an Tor 4?`);
    expect([...message.children].map((each) => each.textContent)).toEqual([MARKUP, 'Tor 4']);
    [...document.querySelectorAll('ion-alert button')]
      .find((each) => each.textContent === button)!
      .dispatchEvent(new MouseEvent('click'));
    expect(await answer).toBe(expected);
  });
});
