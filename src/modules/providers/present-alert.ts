import { openDialogs } from './open-dialogs';
import { standAboveCommands } from './stand-above-commands';

const isTyping = () => !!document.activeElement?.matches('input, textarea');

const isInUpperHalf = (element: Element) => {
  const { top, bottom } = element.getBoundingClientRect();
  return top + bottom < innerHeight;
};

/**
 * Where an alert is in nobody's way: it leaves a dialog its commands, and a screen its header, its commands and the field
 * in use. Null where no hands are at work.
 */
function placeBesideHands(alert: HTMLElement): string | null {
  const dialog = openDialogs()
    .filter((each) => each.id !== alert.id && !each.matches('ion-loading'))
    .at(-1);
  if (dialog && dialog.tagName !== 'ION-MODAL') {
    // The others have their commands at the bottom.
    const choices = dialog.shadowRoot?.querySelector('.popover-content');
    return choices && isInUpperHalf(choices) ? 'at-bottom' : 'at-top';
  } else if (isTyping()) {
    return isInUpperHalf(document.activeElement!) ? 'above-commands' : 'below-header';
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
    // The kit locks the screen below any other.
    Object.assign(alert, { focusTrap: false });
    wrapper.setAttribute('aria-modal', 'false');
    alert.querySelectorAll('.alert-head, .alert-message').forEach((text) => text.setAttribute('role', 'alert'));
    alert.dataset['place'] = place;
    standAboveCommands(alert);
    const makeRoom = () => isTyping() && (alert.dataset['place'] = placeBesideHands(alert)!);
    document.addEventListener('focusin', makeRoom);
    void alert.onWillDismiss().then(() => document.removeEventListener('focusin', makeRoom));
  }
  button.focus = () => (place || isTyping() ? undefined : wrapper.focus());
  await alert.present();
  Reflect.deleteProperty(button, 'focus');
}
