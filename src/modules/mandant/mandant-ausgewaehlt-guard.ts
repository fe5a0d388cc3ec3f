/*
 * Lets a route open while the store holds a chosen tenant. `canActivate` reads the tenant once and
 * answers with a plain boolean, not a `UrlTree`, so it causes no redirect of its own.
 */
import { inject, Injectable } from '@angular/core';
import { ActivatedRouteSnapshot, CanActivate, RouterStateSnapshot } from '@angular/router';
import { Store } from '@ngrx/store';
import { map, Observable, take } from 'rxjs';
import { getMandant } from './reducer';
import { MandantAuswahlRoute } from './variables';

/** Refuses without going anywhere: the routing handlers lead to the tenant choice. */
@Injectable()
export class IsMandantAusgewaehltGuard implements CanActivate {
  private readonly store = inject(Store);
  private readonly mandantAuswahlRoute = inject(MandantAuswahlRoute);

  canActivate(_route: ActivatedRouteSnapshot, state: RouterStateSnapshot): Observable<boolean> {
    // `take(1)` settles the answer with the tenant of this moment; one chosen later needs a new
    // navigation.
    return this.store.select(getMandant).pipe(
      take(1),
      map((mandant) => {
        if (mandant) {
          console.debug('IsMandantAusgewaehlt Guard: OK', mandant.mandant_id, state.url);
          return true;
        }
        console.debug('IsMandantAusgewaehltGuard: kein mandant:', this.mandantAuswahlRoute, state.url);
        return false;
      }),
    );
  }
}
