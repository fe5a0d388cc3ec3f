/*
 * Drives the service with the kit's own controllers and then looks in the page for the toasts and
 * alerts that came of it, so the queues, the creation of overlays and their presentation are
 * tested together. Each test starts with an empty ion-app and asks the injector for the service. A
 * toast's text is looked up in its shadow root, an alert's in the element itself. The queue does
 * not await the dismissal of a former overlay, nor does closing one await the next, hence the
 * polling.
 */
import { TestBed } from '@angular/core/testing';
import { NotificationService } from './notification.service';

/**
 * Parsed as markup, it would lose its tags in textContent, so comparing that with the whole string
 * shows that it went in as text.
 */
const MARKUP = 'Tor 3 <img src="x" onerror="alert(1)"> & <b>Süd</b>';

describe('NotificationService', () => {
  let service: NotificationService;

  beforeEach(() => {
    document.body.innerHTML = '<ion-app></ion-app>';
    service = TestBed.inject(NotificationService);
  });

  // Method, class, display time and button label. A toast has either a time or a button: with 3000
  // its list of buttons is empty, without a time it gets "OK".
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

  const toasts = () => [...document.querySelectorAll('ion-toast')].map(({ header, message }) => [header, message]);

  it('shows the newest failure at once, says how many there are, then the others together, what they share once', async () => {
    await service.showError('Nicht gesendet', 'Tor 1');
    await service.showError('Nicht gesendet', 'Tor 2');
    await service.showError('Abgelehnt');
    await service.showError('Nicht gesendet', 'Tor 3');
    // Four are unread and one is open, hence "1 von 4".
    await expect.poll(toasts).toEqual([['1 von 4: Tor 3', 'Nicht gesendet']]);
    // Equal to one that waits, so it moves to the end of the unread ones instead of being added:
    // the count stays at 4.
    await service.showError('Nicht gesendet', 'Tor 1');
    await expect.poll(toasts).toEqual([['1 von 4: Tor 1', 'Nicht gesendet']]);

    // Its display time puts it in a queue of its own, so it stands beside the error and replaces
    // nothing.
    await service.showInfo('Gespeichert');
    expect(toasts()).toHaveLength(2);
    // Without the role of a replacement this counts as closed by the user: Tor 1 is no longer
    // unread, and the other three come up as one.
    await document.querySelector<HTMLIonToastElement>('ion-toast:not(.passing)')!.dismiss();
    // Tor 3 and Tor 2 share a text, which follows once below both. "Abgelehnt" has no title and
    // forms a group of its own.
    const together = 'Tor 3\nTor 2\nNicht gesendet\n\nAbgelehnt';
    await expect.poll(toasts).toContainEqual(['3 Hinweise', together]);
    // It is among those open, so the remaining two are brought up anew, and "Abgelehnt" is now the
    // newest.
    service.withdrawError('Tor 3');
    await expect.poll(toasts).toContainEqual(['2 Hinweise', 'Abgelehnt\n\nTor 2\nNicht gesendet']);
    service.discard();
    await expect.poll(toasts).toEqual([]);
  });

  it('closes no notice by a tap that was meant for what was in its place', async () => {
    const tap = (button: HTMLElement, timeStamp: number) => {
      // With a detail of 0 it would pass for a click from the keyboard and be let through. Only a
      // composed event leaves the toast's shadow root and reaches the listener on the toast
      // itself.
      const click = new MouseEvent('click', { detail: 1, bubbles: true, composed: true });
      button.dispatchEvent(Object.defineProperty(click, 'timeStamp', { value: timeStamp }));
    };
    const before = performance.now();
    await service.showError('Nicht gesendet', 'Tor 1');
    await service.showAlertInfo('Jana', 'Tor 4', 'Bitte kommen');
    const toast = document.querySelector('ion-toast')!;
    const alert = document.querySelector('ion-alert')!;
    const buttons = [toast.shadowRoot!.querySelector('button')!, alert.querySelector('button')!];
    const closed = vi.fn();
    void toast.onWillDismiss().then(closed);
    void alert.onWillDismiss().then(closed);

    // Stamped before either overlay was there, so the time since its coming is negative, thus
    // below 700, and the click is stopped.
    buttons.forEach((button) => tap(button, before));
    await service.showInfo('Gespeichert');
    expect(closed).not.toHaveBeenCalled();
    // At least 1000 ms after their coming, which is past the 700.
    buttons.forEach((button) => tap(button, performance.now() + 1000));
    await expect.poll(() => closed.mock.calls).toHaveLength(2);
  });

  it('takes back an error that was none, also one that is just coming up', async () => {
    const errors = () => [...document.querySelectorAll('ion-toast')].map(({ header }) => header);
    void service.showError('Nicht gesendet', 'Tor 1');
    void service.showError('Nicht gesendet', 'Tor 2');
    void service.showError('Nicht gesendet', 'Tor 3');
    void service.showError('Abgelehnt', 'Tor 4', 'Tor 5');
    // All four are still being created here. Tor 5 is one of two titles of the open notice, so its
    // withdrawal brings up Tor 3 in a new array; toasts created for earlier arrays are removed
    // once they are ready.
    ['Tor 1', 'Tor 2', 'Tor 5'].forEach((titel) => service.withdrawError(titel));
    await expect.poll(errors).toEqual(['Tor 3']);
  });

  it('shows together what came while an alert was open, the newest first, and gives no button the focus', async () => {
    await service.showAlertInfo('Jana', 'Tor 4', 'Bitte kommen');
    const alert = () => document.querySelector('ion-alert:not([aria-hidden])')!;
    expect(document.activeElement).toBe(alert().querySelector('.alert-wrapper'));

    await service.showAlertInfo('Jana', 'Tor 4', 'Hat sich erledigt');
    await service.showAlertError('Incident Management', 'Rauch', MARKUP);
    // Holds only the two that wait: the first alert came up directly and was never put here.
    const readOut = [...document.querySelectorAll('[aria-live=assertive] p')].map(({ textContent }) => textContent);
    expect(readOut).toEqual(['Jana. Tor 4. Hat sich erledigt', `Incident Management. Rauch. ${MARKUP}`]);
    await document.querySelector('ion-alert')!.dismiss();
    // A single alert has no sections, so two of them mean that the joint one is up.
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

  it.each(['ion-app', 'ion-modal'])('never takes the focus from a field in %s', async (place) => {
    document.querySelector('ion-app')!.innerHTML = '<ion-modal></ion-modal>';
    const field = document.querySelector(place)!.appendChild(document.createElement('textarea'));
    field.focus();
    // Hears a real loss of focus only. While the alert is coming up, the field's blur method is
    // replaced by one that does nothing, so a call of it fires no event.
    const lost = vi.fn();
    field.addEventListener('blur', lost);

    await service.showAlertInfo('Jana', 'Tor 4', 'Bitte kommen');
    const alert = document.querySelector('ion-alert')!;
    expect(alert.querySelectorAll('[role=alert]'), 'it is read out all the same').toHaveLength(2);
    field.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true }));
    await expect.poll(() => document.querySelector('ion-alert')).toBeNull();
    expect(lost).not.toHaveBeenCalled();

    // Works only because the replaced method is deleted when the alert is about to present;
    // otherwise this call would do nothing.
    field.blur();
    expect(lost, 'its user can still leave it').toHaveBeenCalled();
  });

  it('shows names in bold and their markup as text, also once the toast is up', async () => {
    await service.showMessageParts(['An ', MARKUP, ' delegiert']);

    const toast = document.querySelector('ion-toast')!.shadowRoot!;
    // The kit draws the text again once the toast is up, which drops the bold parts until the
    // observer restores them. Checking earlier would only cover the first drawing.
    await expect.poll(() => toast.querySelector('.toast-message[aria-hidden]')).toBeNull();
    const message = toast.querySelector('.toast-message')!;
    expect(message.textContent).toBe(`An ${MARKUP} delegiert`);
    expect([...message.children].map(({ tagName, textContent }) => [tagName, textContent])).toEqual([['B', MARKUP]]);
  });

  it('shows nothing without a text', async () => {
    const warn = vi.spyOn(console, 'warn').mockReturnValue();

    await service.showError('');
    // Titles alone are not enough: without a text the call ends before anything is queued.
    await service.showAlertInfo('Titel', 'Untertitel', null);

    expect(document.querySelector('ion-toast, ion-alert')).toBeNull();
    expect(warn.mock.calls).toEqual([
      ['Es wurde kein Text für den Toast übergeben'],
      ['Es wurde kein Text für den Alert übergeben'],
    ]);
  });
});
