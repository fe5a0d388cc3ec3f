import { TestBed } from '@angular/core/testing';
import { provideMockActions } from '@ngrx/effects/testing';
import { Action } from '@ngrx/store';
import { Subject } from 'rxjs';
import { AppResetAction } from '@lumra-app/appstart/actions';
import { CommandService } from 'app/shared/formular/command.service';
import { FreigabePrompt } from './freigabe-prompt.service';

describe('FreigabePrompt', () => {
  const send = vi.fn();
  let actions$: Subject<Action>;
  const input = () => document.querySelector<HTMLInputElement>('#alertInput')!;

  beforeEach(() => {
    document.body.innerHTML = '<ion-app></ion-app>';
    send.mockReset();
    actions$ = new Subject();
    TestBed.configureTestingModule({
      providers: [{ provide: CommandService, useValue: { send } }, provideMockActions(() => actions$)],
    });
  });

  async function freigeben(button: string, typed?: string): Promise<[boolean, vorher: string]> {
    const answer = TestBed.inject(FreigabePrompt).freigeben('Freigeben', 'Grund für ', '<i>Tor 3</i>', (grund) => ({
      type: grund,
    }));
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
    expect(send).not.toHaveBeenCalled();

    send.mockResolvedValueOnce(false).mockResolvedValueOnce(true).mockResolvedValueOnce(true);
    expect(await freigeben('Freigeben', ' Regen ')).toEqual([true, '']);
    expect(await freigeben('Freigeben')).toEqual([true, ' Regen ']);
    expect(await freigeben('Freigeben')).toEqual([true, '']);
    expect(send.mock.calls).toEqual([[{ type: ' Regen ' }], [{ type: ' Regen ' }], [{ type: '' }]]);
  });

  it('does not offer it to whoever signs in next', async () => {
    send.mockResolvedValue(false);
    await freigeben('Freigeben', 'Regen');
    actions$.next(new AppResetAction());
    expect(await freigeben('Abbrechen')).toEqual([false, '']);
  });
});
