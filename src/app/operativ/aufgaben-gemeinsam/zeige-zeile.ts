/** Brings a row into view, in the middle of its list. One that the user sees already stays where it is. */
export function zeigeZeile(zeile: Element): void {
  const { top, bottom } = zeile.getBoundingClientRect();
  const sicht = zeile.closest('ion-content')?.getBoundingClientRect();
  if (!sicht || top < sicht.top || bottom > sicht.bottom) {
    zeile.scrollIntoView({ block: 'center', inline: 'nearest', behavior: 'instant' });
  }
}
