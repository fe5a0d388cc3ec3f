/**
 * Names the steps of sign-in and sign-out as store actions, one class to a step, with a literal
 * `type` taken from the constants. The union of the classes lets the switch in the reducer narrow
 * an action by its `type` and reach its own fields, so a new class has to join the union as well.
 */
export const AUTH_LOGIN = '[Auth] Login ausführen';
export const AUTH_LOGIN_ERFOLGREICH = '[Auth] Login erfolgreich';
export const AUTH_LOGIN_FEHLER = '[Auth] Login fehlgeschlagen';
export const AUTH_LOGOUT = '[Auth] Logout';
export const AUTH_LOGOUT_ERFOLGREICH = '[Auth] Logout erfolgreich';
export const AUTH_CHECK_IN_PROGRESS = '[Auth] Check in Progress';

export class AuthLoginAction {
  readonly type = AUTH_LOGIN;
}

export class AuthLoginErfolgreichAction {
  readonly type = AUTH_LOGIN_ERFOLGREICH;
  /**
   * The expiry is null for a token that does not show one.
   */
  constructor(
    readonly tokenRefresh: boolean,
    readonly tokenExpiration: Date | null,
  ) {}
}

export class AuthLoginFehlgeschlagenAction {
  readonly type = AUTH_LOGIN_FEHLER;
  /** @param error the failure as JSON text */
  constructor(readonly error: string) {}
}

export class AuthLogoutAction {
  readonly type = AUTH_LOGOUT;
}

export class AuthLogoutErfolgreichAction {
  readonly type = AUTH_LOGOUT_ERFOLGREICH;
  constructor(readonly payload: null) {}
}

export class AuthCheckInProgressAction {
  readonly type = AUTH_CHECK_IN_PROGRESS;
  constructor(readonly isInProgress: boolean) {}
}

export type AuthActions =
  | AuthLoginAction
  | AuthLoginErfolgreichAction
  | AuthLoginFehlgeschlagenAction
  | AuthLogoutAction
  | AuthLogoutErfolgreichAction
  | AuthCheckInProgressAction;
