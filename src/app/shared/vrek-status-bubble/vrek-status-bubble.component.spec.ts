/*
 * Checks the bubble by its rendered DOM: the tone class and the text for codes, flags and a text
 * of the caller's own, and the blank result for an unknown code.
 */
import { TestBed } from '@angular/core/testing';
import { VrekStatusBubbleComponent } from './vrek-status-bubble.component';

describe('VrekStatusBubbleComponent', () => {
  function bubble(inputs: Record<string, unknown>): HTMLElement {
    const fixture = TestBed.createComponent(VrekStatusBubbleComponent);
    // The inputs are set before the first change detection, so the first rendering already has
    // them.
    Object.entries(inputs).forEach(([name, value]) => fixture.componentRef.setInput(name, value));
    fixture.detectChanges();
    return fixture.nativeElement;
  }

  // No row sets `size`, since `.state` exists only without it. The fourth row sets two flags and a
  // code at once to pin their precedence.
  it.each([
    [{ status: 'OFFEN' }, 'offen', 'Offen'],
    [{ status: 'IN_BEARBEITUNG' }, 'arbeit', 'In Arbeit'],
    [{ iconIstFreigegeben: true, iconIstOk: true }, 'frei', 'Freigegeben'],
    [{ iconIstOk: true, iconIstNichtOk: true, status: 'OK' }, 'nok', 'Nicht OK'],
    [{ status: 'OK', mainValue: '12 von 12' }, 'ok', '12 von 12'],
  ])('%o shows %s with the text %s', (inputs, tone, text) => {
    const state = bubble(inputs).querySelector('.state');
    expect(state?.classList).toContain(tone);
    expect(state?.textContent?.trim()).toBe(text);
  });

  it('shows nothing for a code it does not know', () => {
    expect(bubble({ status: 'UNBEKANNT' }).textContent?.trim()).toBe('');
    expect(bubble({ status: null, size: 'M' }).querySelector('ion-icon')).toBeNull();
  });
});
