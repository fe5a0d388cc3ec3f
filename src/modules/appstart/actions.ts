export const INIT_APP_ACTION = '[App] Initialierung der App';
export const START_APP_ACTION = '[App] Start der App';
export const APP_RESET_ACTION = '[App] Reset App';

/** The root component has begun. */
export class InitAppAction {
  readonly type = INIT_APP_ACTION;
}

/** A signed-in session stands. */
export class StartAppAction {
  readonly type = START_APP_ACTION;
  constructor(readonly returnUrl: string | null = null) {}
}

/** The user has signed out, or somebody else has signed in: whatever belongs to a session forgets it. */
export class AppResetAction {
  readonly type = APP_RESET_ACTION;
}
