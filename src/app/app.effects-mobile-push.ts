/*
 * Setting a tenant starts the push setup: listeners first, then the permission, then the
 * registration. The token does not come back from that call but as an event, which sendToken turns
 * into a store action for the server. Resetting the app ends the registration. Two fields carry
 * over between setups: whether the listeners are attached, and which token was sent last.
 */
import { inject, Injectable } from '@angular/core';
import { Capacitor } from '@capacitor/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { filter, tap } from 'rxjs';
import { APP_RESET_ACTION } from '@lumra-app/appstart/actions';
import { AuthService } from '@lumra-app/auth';
import * as op from '@lumra-app/clients/benutzerverwaltung';
import { MANDANT_SETZEN } from '@lumra-app/mandant/actions';
import { getMandant } from '@lumra-app/mandant/reducer';

/** Registers the phone for push notifications whenever a tenant is set, until its user has signed out. */
@Injectable()
export class AppEffectsMobilePush {
  private readonly actions$ = inject(Actions);
  private readonly store = inject(Store);
  private readonly authService = inject(AuthService);
  private readonly mandant = this.store.selectSignal(getMandant);
  private listening = false;
  /** Android's push service reports a new token twice. */
  private sentToken = '';

  readonly setupPushMandantSetzen$ = createEffect(
    () =>
      this.actions$.pipe(
        ofType(MANDANT_SETZEN),
        // Not in a browser, nor in an Android app that was built without the push service's project file.
        filter(() => Capacitor.isPluginAvailable('PushNotifications')),
        filter(() => this.authService.hasValidToken() && this.mandant() !== null),
        tap(() => this.setupPush().catch((error: unknown) => console.error('Push registration failed', error))),
      ),
    { dispatch: false },
  );

  readonly abmelden$ = createEffect(
    () =>
      this.actions$.pipe(
        ofType(APP_RESET_ACTION),
        filter(() => Capacitor.isPluginAvailable('PushNotifications')),
        tap(() => this.endPush().catch((error: unknown) => console.error('Push registration did not end', error))),
      ),
    { dispatch: false },
  );

  private async endPush(): Promise<void> {
    const { PushNotifications } = await import('@capacitor/push-notifications');
    await PushNotifications.unregister();
  }

  private async setupPush(): Promise<void> {
    const { PushNotifications } = await import('@capacitor/push-notifications');
    this.sentToken = ''; // each tenant gets it
    // The flag is set before the first await. A second tenant change during that wait would
    // otherwise attach the listeners again, and each token would be handled twice.
    if (!this.listening) {
      this.listening = true;
      await PushNotifications.addListener('registration', ({ value }) => this.sendToken(value));
      await PushNotifications.addListener('registrationError', ({ error }) =>
        console.error('Push registration failed', error),
      );
    }
    // Only an undecided permission leads to a question. A refusal given earlier skips both blocks,
    // and the setup ends without registering.
    let { receive } = await PushNotifications.checkPermissions();
    if (receive === 'prompt' || receive === 'prompt-with-rationale') {
      ({ receive } = await PushNotifications.requestPermissions());
    }
    if (receive === 'granted') {
      await PushNotifications.register();
    }
  }

  private sendToken(token: string): void {
    // If 'abc' is reported twice, the first call stores and sends it and the second finds it
    // equal. After a tenant change the field is empty again, so the same 'abc' is sent once more.
    if (token !== this.sentToken) {
      this.sentToken = token;
      this.store.dispatch(
        new op.PostRegistrierePushNotificationAction({
          registration_id: token,
          zeitpunkt_utc: new Date().toISOString(),
        }),
      );
    }
  }
}
