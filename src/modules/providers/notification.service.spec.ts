import { TestBed } from '@angular/core/testing';
import { NotificationService } from './notification.service';

const MARKUP = 'Tor 3 <img src="x" onerror="alert(1)"> & <b>Süd</b>';

describe('NotificationService', () => {
  let service: NotificationService;

  beforeEach(() => {
    document.body.innerHTML = '<ion-app></ion-app>';
    service = TestBed.inject(NotificationService);
  });

  it.each([
    ['showMessage', 'messageToast', 3000, undefined],
    ['showMessageWithOk', 'messageToast', undefined, 'OK'],
    ['showInfo', 'infoToast', 3000, undefined],
    ['showError', 'errorToast', undefined, 'OK'],
  ] as const)('%s is on screen with its text as text', async (show, cssClass, duration, button) => {
    await service[show](MARKUP);

    const toast = document.querySelector('ion-toast')!;
    expect(toast.classList).toContain(cssClass);
    expect(toast.duration).toBe(duration);
    expect(toast.shadowRoot!.querySelector('.toast-message')!.textContent).toBe(MARKUP);
    expect(toast.shadowRoot!.querySelector('button')?.textContent).toBe(button);
  });

  it.each([
    ['showAlertInfo', 'alert-info'],
    ['showAlertWarnung', 'alert-warnung'],
    ['showAlertError', 'alert-error'],
  ] as const)('%s is on screen with its message as text', async (show, cssClass) => {
    await service[show](null, null, MARKUP);

    const alert = document.querySelector('ion-alert')!;
    expect(alert.classList).toContain(cssClass);
    expect(alert.querySelector('.alert-message')!.textContent).toBe(MARKUP);
    expect(alert.querySelector('h2')).toBeNull();
  });

  it('shows errors one at a time, equal ones once, and says how many are left', async () => {
    const toasts = () =>
      [...document.querySelectorAll('ion-toast')].map(({ header, message, buttons }) => [header, message, buttons]);
    const ok = (text: string) => [{ text, role: 'close' }];
    await service.showError('Nicht gesendet', 'Tor 1');
    await service.showError('Nicht gesendet', 'Tor 2');
    await service.showError('Nicht gesendet', 'Tor 1');
    await service.showError('Abgelehnt');
    expect(toasts()).toEqual([['Tor 1', 'Nicht gesendet', ok('OK (noch 2)')]]);

    await service.showInfo('Gespeichert');
    expect(toasts()).toHaveLength(2);
    await document.querySelector('ion-toast')!.dismiss();
    await expect.poll(() => toasts()).toContainEqual(['Tor 2', 'Nicht gesendet', ok('OK (noch 1)')]);
    service.discard();
    await expect.poll(() => toasts()).toEqual([]);
  });

  it('takes back an error that was none, also one that is just coming up', async () => {
    const errors = () => [...document.querySelectorAll('ion-toast')].map(({ header }) => header);
    void service.showError('Nicht gesendet', 'Tor 1');
    void service.showError('Nicht gesendet', 'Tor 2');
    void service.showError('Nicht gesendet', 'Tor 3');
    service.withdrawError('Tor 1');
    service.withdrawError('Tor 2');
    await vi.waitFor(() => expect(errors()).toEqual(['Tor 3']));
  });

  it('shows together what came while an alert was open, the newest first, and gives no button the focus', async () => {
    await service.showAlertInfo('Jana', 'Tor 4', 'Bitte kommen');
    const alert = () => document.querySelector('ion-alert:not([aria-hidden])')!;
    expect(document.activeElement).toBe(alert().querySelector('.alert-wrapper'));

    await service.showAlertInfo('Jana', 'Tor 4', 'Hat sich erledigt');
    await service.showAlertError('Incident Management', 'Rauch', MARKUP);
    await document.querySelector('ion-alert')!.dismiss();
    await expect.poll(() => document.querySelectorAll('ion-alert section')).toHaveLength(2);

    const texts = [...document.querySelectorAll('ion-alert section')].map(({ children }) =>
      [...children].map(({ textContent }) => textContent),
    );
    expect(texts).toEqual([
      ['Incident Management', 'Rauch', MARKUP],
      ['Jana', 'Tor 4', 'Hat sich erledigt'],
    ]);
    expect(document.querySelector('ion-alert')!.buttons).toEqual([{ text: 'OK', role: 'close' }]);
  });

  it('shows names in bold and their markup as text, also once the toast is up', async () => {
    await service.showMessageParts(['An ', MARKUP, ' delegiert']);

    const toast = document.querySelector('ion-toast')!.shadowRoot!;
    await expect.poll(() => toast.querySelector('.toast-message[aria-hidden]')).toBeNull();
    const message = toast.querySelector('.toast-message')!;
    expect(message.textContent).toBe(`An ${MARKUP} delegiert`);
    expect([...message.children].map(({ tagName, textContent }) => [tagName, textContent])).toEqual([['B', MARKUP]]);
  });

  it('shows nothing without a text', async () => {
    const warn = vi.spyOn(console, 'warn').mockReturnValue();

    await service.showError('');
    await service.showAlertInfo('Titel', 'Untertitel', null);

    expect(document.querySelector('ion-toast, ion-alert')).toBeNull();
    expect(warn.mock.calls).toEqual([
      ['Es wurde kein Text für den Toast übergeben'],
      ['Es wurde kein Text für den Alert übergeben'],
    ]);
  });
});
