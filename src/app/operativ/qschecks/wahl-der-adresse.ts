import { inject } from '@angular/core';
import { CanActivateFn, NavigationEnd, Router } from '@angular/router';
import { NavController } from '@ionic/angular/nav-controller';
import { Store } from '@ngrx/store';
import { first } from 'rxjs';
import { adresseEntscheidet } from '../veranstaltung/adresse-entscheidet.guard';
import { PageLoadDataAction } from './qschecks-home/qschecks-home.actions.ui';
import { PRUEFPLAN_ID_KEY, PRUEFPLANROLLE_ID_KEY, ROLLE_ID_KEY } from './storage-keys';

const keys = [PRUEFPLAN_ID_KEY, ROLLE_ID_KEY, PRUEFPLANROLLE_ID_KEY];

/** The address of the list under the present choice: no other event, plan or role shows what waits in its runs. */
export function adresseDerWahl(router: Router, veranstaltungId: string | undefined): string {
  const wahl = keys.map((key) => [key, localStorage.getItem(key) ?? '']);
  return `${router.createUrlTree(['/qschecks', { veranstaltungId, ...Object.fromEntries(wahl) }])}`;
}

/** Chooses again what such an address names, and leads to the list. */
export const wahlDerAdresse: CanActivateFn = (route, state) => {
  const { params } = route;
  if (!(PRUEFPLAN_ID_KEY in params)) {
    return true;
  }
  const [router, store, navController] = [inject(Router), inject(Store), inject(NavController)];
  keys.forEach((key) => localStorage.setItem(key, params[key]));
  const istGewaehlt = adresseEntscheidet(route, state);
  if (istGewaehlt === true) {
    // Whoever is there already does not enter it again.
    store.dispatch(new PageLoadDataAction(params[PRUEFPLAN_ID_KEY], params[ROLLE_ID_KEY]));
    return router.parseUrl('/qschecks');
  }
  // Another event begins at its home. Without any there is none to lead on from.
  if (istGewaehlt === false) {
    router.events
      .pipe(first((event) => event instanceof NavigationEnd))
      .subscribe(() => void navController.navigateForward('/qschecks'));
  }
  return istGewaehlt;
};
