const isShown = (screen: Element) => !screen.closest('.ion-page-hidden');

/**
 * Keeps an element clear of the commands and tabs of whatever screen or dialog is on top, as long as it is there itself:
 * `--below` says how high they reach.
 */
export function standAboveCommands(element: HTMLElement): void {
  let screen: Element | undefined;
  let sizes: ResizeObserver | undefined;
  const stand = () => {
    const screens = document.querySelectorAll(':is(ion-router-outlet, ion-modal) ion-content');
    const top = [...screens].filter(isShown).at(-1);
    if (!element.isConnected) {
      sizes?.disconnect();
      document.removeEventListener('ionViewDidEnter', stand, true);
    } else if (top && top !== screen) {
      sizes?.disconnect();
      sizes = new ResizeObserver(stand);
      sizes.observe((screen = top));
    } else if (top) {
      const [around, free] = [element.parentElement!, top].map((each) => each.getBoundingClientRect().bottom);
      element.style.setProperty('--below', `${around - free}px`);
    }
  };
  document.addEventListener('ionViewDidEnter', stand, true);
  stand();
}
