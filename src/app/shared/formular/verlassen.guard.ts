import type { CanDeactivateFn } from '@angular/router';

/** For the route of a page whose form is empty after the way back: it asks before that takes anything from the user. */
export const fragtVorDemVerlassen: CanDeactivateFn<{ darfVerlassen: (ziel: string) => Promise<boolean> }> = (
  page,
  _route,
  _state,
  ziel,
) => page.darfVerlassen(ziel.url);
