import { TestBed } from '@angular/core/testing';
import { EffectsModule } from '@ngrx/effects';
import { Store, StoreModule } from '@ngrx/store';
import { provideTranslateService } from '@ngx-translate/core';
import * as op from '@lumra-app/clients/veranstaltungen';
import { CommandService } from 'app/shared/formular/command.service';
import { Eintraege } from 'app/shared/formular/eintraege.service';
import { provideFormularTesting } from 'app/shared/formular/formular.testing';
import { FreigabePrompt } from './freigabe-prompt.service';

describe('FreigabePrompt', () => {
  const ausgang = vi.fn();
  const input = () => document.querySelector<HTMLInputElement>('#alertInput')!;

  beforeEach(() => {
    document.body.innerHTML = '<ion-app></ion-app>';
    ausgang.mockReset();
    localStorage.clear();
    TestBed.configureTestingModule({
      imports: [StoreModule.forRoot(), EffectsModule.forRoot()],
      providers: [
        { provide: CommandService, useValue: { ausgang } },
        provideTranslateService(),
        provideFormularTesting(),
      ],
    });
  });

  async function freigeben(button: string, typed?: string): Promise<[boolean, vorher: string]> {
    const answer = TestBed.inject(FreigabePrompt).freigeben(
      'Freigeben',
      'Grund für ',
      '<i>Tor 3</i>',
      { aufgabe_id: 'A', status: 'FREIGEGEBEN' },
      (grund) => ({ type: grund }),
    );
    await expect.poll(() => document.querySelector('ion-alert b')?.textContent).toBe('<i>Tor 3</i>');
    const vorher = input().value;
    if (typed !== undefined) {
      input().value = typed;
      input().dispatchEvent(new Event('input'));
    }
    [...document.querySelectorAll('ion-alert button')]
      .find((each) => each.textContent === button)!
      .dispatchEvent(new MouseEvent('click'));
    const result = await answer;
    document.querySelector('ion-alert')?.remove();
    return [result, vorher];
  }

  it('sends the reason as typed, and offers it again when it did not arrive', async () => {
    expect(await freigeben('Abbrechen', 'Regen')).toEqual([false, '']);
    expect(ausgang).not.toHaveBeenCalled();

    ausgang.mockResolvedValueOnce('verloren').mockResolvedValue('angenommen');
    expect(await freigeben('Freigeben', ' Regen ')).toEqual([true, '']);
    expect(await freigeben('Freigeben')).toEqual([true, ' Regen ']);
    expect(await freigeben('Freigeben')).toEqual([true, '']);
    expect(ausgang.mock.calls).toEqual([[{ type: ' Regen ' }], [{ type: ' Regen ' }], [{ type: '' }]]);
  });

  it('offers it again when the server has taken and then refused it, until there is nothing left to release', async () => {
    ausgang.mockResolvedValue('angenommen');
    await freigeben('Freigeben', 'Regen');
    TestBed.inject(Eintraege).abgelehnt();
    expect(await freigeben('Abbrechen')).toEqual([false, 'Regen']);

    const ungesendete = (['OFFEN', 'OK'] as const).map((status) => {
      const aufgabe = { aufgabe_id: 'A', status } as op.Aufgabe;
      TestBed.inject(Store).dispatch(new op.GetAufgabeDetailErfolgreichAction({ aufgabe }, 'A'));
      return TestBed.inject(Eintraege).ungesendete().length;
    });
    expect(ungesendete).toEqual([1, 0]);
  });
});
