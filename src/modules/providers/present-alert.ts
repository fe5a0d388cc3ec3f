import { openDialogs } from './open-dialogs';

const isTyping = () => !!document.activeElement?.matches('input, textarea');

/**
 * Where an alert is in nobody's way: it leaves a dialog its commands, which are at the bottom, and a screen its header, its
 * commands and the field in use. Null where no hands are at work.
 */
function placeBesideHands(alert: HTMLElement): string | null {
  const dialog = openDialogs()
    .filter((each) => each.id !== alert.id && !each.matches('ion-loading'))
    .at(-1);
  if (dialog && !dialog.matches('ion-modal')) {
    return 'at-top';
  } else if (isTyping()) {
    const { top, bottom } = document.activeElement!.getBoundingClientRect();
    return top + bottom > innerHeight ? 'below-header' : 'above-commands';
  }
  return dialog ? 'above-commands' : null;
}

/**
 * Shows an alert that nobody has asked for. Where hands are at work, in a field or a dialog, it stands beside them and
 * takes nothing but taps on itself.
 *
 * The kit would take the focus away, and give it to the alert's button in the end. What is typed meanwhile is lost, and
 * even if the focus came back at once, a phone's keyboard would write the word in hand a second time.
 */
export async function presentAlert(alert: HTMLIonAlertElement): Promise<void> {
  const wrapper = alert.querySelector<HTMLElement>('.alert-wrapper')!;
  const button = alert.querySelector<HTMLElement>('.alert-button')!;
  const place = placeBesideHands(alert);
  if (place) {
    const focused = document.activeElement as HTMLElement;
    focused.blur = () => undefined;
    alert.addEventListener('ionAlertWillPresent', () => Reflect.deleteProperty(focused, 'blur'), { once: true });
    alert.classList.add('beside', place);
    // The kit locks the screen below any other.
    Object.assign(alert, { focusTrap: false });
    wrapper.setAttribute('aria-modal', 'false');
    alert.querySelectorAll('.alert-head, .alert-message').forEach((text) => text.setAttribute('role', 'alert'));
  }
  button.focus = () => (place || isTyping() ? undefined : wrapper.focus());
  await alert.present();
  Reflect.deleteProperty(button, 'focus');
}
