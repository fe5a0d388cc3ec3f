/** A finger comes down this soon again within one double tap, and this close to the same place. */
const milliseconds = 400;
const pixels = 30;

/**
 * A double tap is one tap to its user. When its first half has changed the screen, the second would press whatever came
 * up in the same place; on a command of a screen that is about to go it would send the command again. It is dropped.
 */
export function ignoreSecondTaps(): void {
  let last: PointerEvent | undefined;
  let surface: Element | null = null;
  let ignored = false;

  const stop = (event: Event) => {
    event.preventDefault();
    event.stopImmediatePropagation();
  };
  window.addEventListener(
    'pointerdown',
    (event) => {
      const target = event.target as Element;
      // A page, or an indicator, question or menu above it.
      const hit = target.closest('.ion-page, ion-app > *');
      ignored =
        !!last &&
        (hit !== surface || !!target.closest('.commands')) &&
        event.timeStamp - last.timeStamp < milliseconds &&
        Math.hypot(event.clientX - last.clientX, event.clientY - last.clientY) < pixels;
      last = event;
      if (ignored) {
        stop(event);
      } else {
        surface = hit;
      }
    },
    { capture: true },
  );
  // A click without a finger comes from the keyboard or a screen reader.
  window.addEventListener('click', (event) => ignored && event.detail && stop(event), { capture: true });
}
