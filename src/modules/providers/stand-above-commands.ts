const isShown = (screen: Element) => screen.isConnected && !screen.closest('.ion-page-hidden');

/**
 * Keeps an element clear of the commands and tabs of whatever screen is there, as long as it is there itself: `--below` says
 * how high they reach.
 */
export function standAboveCommands(element: HTMLElement): void {
  const again = () => element.isConnected && standAboveCommands(element);
  const screens = document.querySelectorAll(':is(ion-router-outlet, ion-modal) ion-content');
  const screen = [...screens].filter(isShown).at(-1);
  if (!screen) {
    document.addEventListener('ionViewDidEnter', again, { capture: true, once: true });
    return;
  }
  const sizes = new ResizeObserver(() => {
    if (element.isConnected && isShown(screen)) {
      const [around, free] = [element.parentElement!, screen].map((each) => each.getBoundingClientRect().bottom);
      element.style.setProperty('--below', `${around - free}px`);
    } else {
      sizes.disconnect();
      again();
    }
  });
  sizes.observe(screen);
}
