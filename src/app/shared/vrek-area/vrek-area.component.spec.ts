/*
 * Follows one text field through typing and new inputs, and compares its content with the counter
 * after each step.
 */
import { TestBed } from '@angular/core/testing';
import { VrekAreaComponent } from './vrek-area.component';

describe('VrekAreaComponent', () => {
  it('counts what stands in the field, typed or given', async () => {
    const fixture = TestBed.createComponent(VrekAreaComponent);
    const view: HTMLElement = fixture.nativeElement;
    const field = () => view.querySelector('textarea')!;
    const state = async () => {
      await fixture.whenStable();
      return [field().value, view.querySelector('.VREK-Area-Label')!.textContent];
    };
    expect(await state()).toEqual(['', '160 Zeichen übrig']);

    // Setting the value alone tells the component nothing; the input event does. Ten characters
    // leave 160 - 10 = 150.
    field().value = 'Tor klemmt';
    field().dispatchEvent(new Event('input'));
    expect(await state()).toEqual(['Tor klemmt', '150 Zeichen übrig']);

    // A record that has arrived without a text.
    fixture.componentRef.setInput('textValue', '');
    expect(await state()).toEqual(['Tor klemmt', '150 Zeichen übrig']);

    // A text that differs from the last one given replaces what was typed, and the counter starts
    // again from its five characters.
    fixture.componentRef.setInput('textValue', 'Tor 3');
    expect(await state()).toEqual(['Tor 3', '155 Zeichen übrig']);
  });
});
