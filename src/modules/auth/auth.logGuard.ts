/*
 * Logs the target route and the router state, then answers true at once, so that it neither delays
 * nor refuses a navigation.
 */
import { Injectable } from '@angular/core';
import { ActivatedRouteSnapshot, CanActivate, RouterStateSnapshot } from '@angular/router';
import { Observable, of } from 'rxjs';

/** Writes each navigation to the debug log. */
@Injectable()
export class LogGuard implements CanActivate {
  canActivate(route: ActivatedRouteSnapshot, state: RouterStateSnapshot): Observable<boolean> {
    console.debug('AUTHFLOW: LogGuard: Route / State', route, state);
    return of(true);
  }
}
