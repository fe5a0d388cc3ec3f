/*
 * Turns the sign-in state of AuthService into the router's answer, and a refusal also starts the
 * navigation to the login route. That route is checked on construction, so a missing setting shows
 * there and not at the first refused visit.
 */
import { Injectable, inject } from '@angular/core';
import { CanActivate, Router } from '@angular/router';
import { Observable, tap } from 'rxjs';
import { AuthService } from './auth.service';
import { MyAuthOptions } from './auth.variables';

/** Lets only signed-in users in; the others go to the login screen. */
@Injectable()
export class IsAuthenticatedGuard implements CanActivate {
  private readonly auth = inject(AuthService);
  private readonly router = inject(Router);
  private readonly options = inject(MyAuthOptions);

  constructor() {
    if (!this.options.loginRoute) {
      throw new Error('Login route has not been configured.');
    }
  }

  canActivate(): Observable<boolean> {
    // The router takes the first value and unsubscribes, so a later sign-out does not redirect
    // from here.
    return this.auth.isAuthenticated$.pipe(
      tap((isAuthorized) => {
        console.log('IsAuthenticatedGuard, canActivate isAuthorized: ', isAuthorized);
        if (!isAuthorized) {
          void this.router.navigate([this.options.loginRoute], { preserveFragment: true });
        }
      }),
    );
  }
}
