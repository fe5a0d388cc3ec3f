/*
 * Types into the time field, leaves it, and checks which time is reported and what the field shows
 * afterwards.
 */
import { TestBed } from '@angular/core/testing';
import { provideIonicAngular } from '@ionic/angular/provide';
import { UhrzeitComponent } from './uhrzeit.component';

describe('UhrzeitComponent', () => {
  // In '905' the hours first take 90, but one digit is too few for minutes, so the pattern steps
  // back to 9 and 05.
  it.each([
    ['14:05', '14:05'],
    ['1405', '14:05'],
    ['905', '9:05'],
    ['23', '23:00'],
    ['24:00', undefined],
    ['12:60', undefined],
    ['kurz vor 9', undefined],
  ])('takes %s for %s, and then shows the time that counts', async (getippt, expected) => {
    TestBed.configureTestingModule({ providers: [provideIonicAngular()] });
    const fixture = TestBed.createComponent(UhrzeitComponent);
    fixture.componentRef.setInput('label', 'Uhrzeit');
    // Built from local parts, so the field shows 20:30 in whatever time zone the test runs.
    fixture.componentRef.setInput('zeitpunkt', new Date(2027, 0, 2, 20, 30).toISOString());
    const gemeldet = vi.fn();
    fixture.componentInstance.uhrzeit.subscribe(gemeldet);
    await fixture.whenStable();
    const feld: HTMLIonInputElement = fixture.nativeElement.querySelector('ion-input');

    feld.dispatchEvent(new CustomEvent('ionInput', { detail: { value: getippt } }));
    await fixture.whenStable();
    expect(feld.value).toBe(getippt);
    feld.dispatchEvent(new CustomEvent('ionBlur'));
    await fixture.whenStable();

    // Nobody passes the reported time back in as zeitpunkt, so the old one returns.
    expect(feld.value).toBe('20:30');
    expect(gemeldet.mock.calls).toEqual(expected ? [[expected]] : []);
  });
});
