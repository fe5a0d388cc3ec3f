import { TestBed } from '@angular/core/testing';
import { FreigabePrompt } from './freigabe-prompt.service';

describe('FreigabePrompt', () => {
  it.each([
    ['Freigeben', ' Regen ', ' Regen '],
    ['Freigeben', '', ''],
    ['Abbrechen', 'Regen', null],
  ])('%s with the reason "%s" gives %o', async (button, typed, grund) => {
    document.body.innerHTML = '<ion-app></ion-app>';
    const answer = TestBed.inject(FreigabePrompt).frageGrund('Aufgabe freigeben', 'Grund für ', '<i>Tor 3</i>');
    await vi.waitFor(() => expect(document.querySelector('ion-alert b')?.textContent).toBe('<i>Tor 3</i>'));

    const input = document.querySelector<HTMLInputElement>('#alertInput')!;
    input.value = typed;
    input.dispatchEvent(new Event('input'));
    [...document.querySelectorAll('ion-alert button')]
      .find((each) => each.textContent === button)!
      .dispatchEvent(new MouseEvent('click'));

    expect(await answer).toBe(grund);
  });
});
