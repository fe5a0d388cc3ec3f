/*
 * Drives the release prompt through the real alert in the DOM, and checks which reason it sends
 * and which one it offers the next time. The helper freigeben opens the alert, reads what stands
 * in its field, types if asked to, and presses a button. The mock geben plays the way to the
 * server, so that each test decides whether a reason arrives.
 */
import { TestBed } from '@angular/core/testing';
import { EffectsModule } from '@ngrx/effects';
import { Action, Store, StoreModule } from '@ngrx/store';
import { provideTranslateService } from '@ngx-translate/core';
import * as op from '@lumra-app/clients/veranstaltungen';
import { Eintraege } from 'app/shared/formular/eintraege.service';
import { provideFormularTesting } from 'app/shared/formular/formular.testing';
import { FreigabePrompt } from './freigabe-prompt.service';

describe('FreigabePrompt', () => {
  const geben = vi.fn<(befehl: Action) => Promise<boolean>>();
  // The command and the later server data share these ids; by them the prompt recognises that the
  // release has become pointless.
  const bereich = { funktionsbereich_id: 'F', phase_id: 'P' };
  const input = () => document.querySelector<HTMLInputElement>('#alertInput')!;

  beforeEach(() => {
    document.body.innerHTML = '<ion-app></ion-app>';
    geben.mockReset();
    localStorage.clear();
    TestBed.configureTestingModule({
      imports: [StoreModule.forRoot(), EffectsModule.forRoot()],
      providers: [provideTranslateService(), provideFormularTesting()],
    });
  });

  async function freigeben(button: string, typed?: string): Promise<[boolean, vorher: string]> {
    // Not awaited yet: the promise settles only after a button has been pressed below.
    const answer = TestBed.inject(FreigabePrompt).freigeben(
      'Freigeben',
      'Grund für ',
      '<i>Tor 3</i>',
      (freigabe_text) =>
        new op.PostFunktionsbereichFreigebenAction({
          ...bereich,
          freigabe_text,
        } as op.FunktionsbereichFreigebenRequest),
      geben,
    );
    // The title holds markup on purpose. Were it rendered and not shown as text, textContent would
    // be just 'Tor 3'.
    await expect.poll(() => document.querySelector('ion-alert b')?.textContent).toBe('<i>Tor 3</i>');
    const vorher = input().value;
    if (typed !== undefined) {
      input().value = typed;
      // Setting the value fires no event by itself, so the alert would not learn of the text.
      input().dispatchEvent(new Event('input'));
    }
    [...document.querySelectorAll('ion-alert button')]
      .find((each) => each.textContent === button)!
      .dispatchEvent(new MouseEvent('click'));
    const result = await answer;
    // A leftover alert would satisfy the poll of the next call at once.
    document.querySelector('ion-alert')?.remove();
    await new Promise((resolve) => setTimeout(resolve)); // nobody is faster than its answer
    return [result, vorher];
  }

  it('sends the reason as typed, and offers it again when it did not arrive', async () => {
    expect(await freigeben('Abbrechen', 'Regen')).toEqual([false, '']);
    expect(geben).not.toHaveBeenCalled();

    // The first attempt fails, yet freigeben answers true, as it does not wait for the arrival. So
    // the second call finds ' Regen ' with its blanks, and the third an empty field.
    geben.mockResolvedValueOnce(false).mockResolvedValue(true);
    expect(await freigeben('Freigeben', ' Regen ')).toEqual([true, '']);
    expect(await freigeben('Freigeben')).toEqual([true, ' Regen ']);
    expect(await freigeben('Freigeben')).toEqual([true, '']);
    expect(geben.mock.calls).toMatchObject(
      [' Regen ', ' Regen ', ''].map((freigabe_text) => [{ funktionsbereichFreigebenRequest: { freigabe_text } }]),
    );
  });

  it('offers it again when the server has taken and then refused it, until there is nothing left to release', async () => {
    geben.mockResolvedValue(true);
    await freigeben('Freigeben', 'Regen');
    TestBed.inject(Eintraege).ablehnen();
    expect(await freigeben('Abbrechen')).toEqual([false, 'Regen']);

    // The order matters: 'OFFEN' leaves the entry in place, then 'OK' makes the prompt discard it,
    // hence 1 and 0.
    const ungesendete = (['OFFEN', 'OK'] as const).map((status) => {
      const liste = [{ funktionsbereiche: [{ funktionsbereich_status: { ...bereich, status } }] }] as never;
      TestBed.inject(Store).dispatch(new op.GetVeranstaltungFunktionsbereicheChecklistenErfolgreichAction(liste, 'V'));
      return TestBed.inject(Eintraege).ungesendete().length;
    });
    expect(ungesendete).toEqual([1, 0]);
  });
});
