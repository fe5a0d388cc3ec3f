/*
 * Checks which buttons and messages the login page offers for each state of the sign-in, and what
 * a click on them sets off. The state comes from real auth actions sent through the real reducers,
 * while the services around the page are replaced by mocks. Each test enters the page through one
 * helper, then compares button names, clicks and looks at the calls.
 */
import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { StartAppAction } from '@lumra-app/appstart/actions';
import {
  AuthCheckInProgressAction,
  AuthLoginErfolgreichAction,
  AuthLoginFehlgeschlagenAction,
  AuthLogoutAction,
  AuthService,
  reducers,
} from '@lumra-app/auth';
import { EnvironmentOptions } from '@lumra-app/env';
import { APP_INFOS } from '@lumra-app/env/app-infos';
import { SettingsProvider } from '@lumra-app/settings';
import { defaultSettings } from '@lumra-app/settings/model';
import { Action, Store, StoreModule } from '@ngrx/store';
import { TranslateService, provideTranslateService } from '@ngx-translate/core';
import { BehaviorSubject, of } from 'rxjs';
import texts from '../../assets/i18n/de.json';
import { Ungesendetes } from '../shared/formular/ungesendetes.service';
import { LoginPage } from './login.page';

describe('LoginPage', () => {
  // Shared by all tests, so calls and a replaced hasStoredLogin$ would carry over if beforeEach
  // did not reset them.
  const auth = {
    loginInProgress$: new BehaviorSubject(false),
    hasStoredLogin$: of(false),
    startSession: vi.fn(),
    logoffLocal: vi.fn(),
    doLogin: vi.fn(),
  };
  const settings = {
    getThemeDefault: () => of(defaultSettings),
    getActiveTheme: () => of(defaultSettings),
    getLogoSVG: () => of(null),
    getLoginBackground: () => of(null),
  };
  // Agrees by default that unsent input may be lost; a test that wants a refusal overrides a
  // single answer.
  const darfVerlorenGehen = vi.fn(async () => true);

  // Dispatches the actions before the page is created, so that its first rendering already shows
  // the resulting state. The buttons and names are a snapshot of that moment; after a later
  // dispatch only page shows what has changed.
  async function enter(...actions: Action[]) {
    TestBed.configureTestingModule({
      imports: [StoreModule.forRoot({}), StoreModule.forFeature('Auth', reducers)],
      providers: [
        provideRouter([]),
        provideTranslateService(),
        { provide: APP_INFOS, useValue: { isNativeApp: true, appInfo: { version: '1.35.1' } } },
        { provide: AuthService, useValue: auth },
        { provide: EnvironmentOptions, useValue: { production: true } },
        { provide: SettingsProvider, useValue: settings },
        { provide: Ungesendetes, useValue: { darfVerlorenGehen } },
      ],
    });
    TestBed.inject(TranslateService).setTranslation('de', texts);
    const store = TestBed.inject(Store);
    actions.forEach((action) => store.dispatch(action));
    const fixture = TestBed.createComponent(LoginPage);
    await fixture.whenStable();
    const page: HTMLElement = fixture.nativeElement;
    const buttons = [...page.querySelectorAll('ion-button')];
    return { store, page, buttons, names: buttons.map(({ textContent }) => textContent.trim()) };
  }

  beforeEach(() => {
    // Clears the recorded calls but keeps the implementations, so darfVerlorenGehen still answers
    // true.
    vi.clearAllMocks();
    auth.hasStoredLogin$ = of(false);
  });

  it('waits for the user, then forgets an older sign-in and lets the account be chosen', async () => {
    const { store, buttons, names, page } = await enter();
    expect(names).toEqual(['Anmelden']);
    expect(page.textContent).toContain('Version 1.35.1');
    expect(auth.doLogin).not.toHaveBeenCalled();

    buttons[0].click();
    expect(auth.doLogin).toHaveBeenCalledExactlyOnceWith(false, store, { prompt: 'select_account' });
    // The order matters: a local sign-out after doLogin could wipe the login that has just begun.
    expect(auth.logoffLocal).toHaveBeenCalledBefore(auth.doLogin);
  });

  it('takes no command while a stored sign-in is checked', async () => {
    const { buttons, names } = await enter(new AuthCheckInProgressAction(true));
    expect(names).toEqual(['Anmeldung läuft']);
    expect(buttons[0].disabled).toBe(true);
  });

  it('says in words that a sign-in failed', async () => {
    const { page, names } = await enter(new AuthLoginFehlgeschlagenAction('{"status":0}'));
    // The comparison is exact, so the raw error passed with the action must not show up in the
    // alert.
    expect(page.querySelector('[role=alert]')!.textContent.trim()).toBe(texts.login.fehler);
    expect(names).toEqual(['Anmelden']);
  });

  it('goes on with a login that could not be checked without a connection', async () => {
    // Has to be set before enter creates the page. The failure is the same as in the test before;
    // the stored login alone turns "Anmelden" into "Weiter" and "Neu anmelden".
    auth.hasStoredLogin$ = of(true);
    const { buttons, names } = await enter(new AuthLoginFehlgeschlagenAction('{"status":0}'));
    expect(names).toEqual(['Weiter', 'Neu anmelden']);
    buttons[0].click();
    expect(auth.startSession).toHaveBeenCalledOnce();
    expect(auth.logoffLocal).not.toHaveBeenCalled();
  });

  it('offers a signed-in user the way on and the sign-out, unless they keep what was not sent', async () => {
    const { store, buttons, names } = await enter(new AuthLoginErfolgreichAction(false, null));
    // Spied on only after enter, so the action that signed the user in is not counted.
    const dispatch = vi.spyOn(store, 'dispatch');
    expect(names).toEqual(['Weiter', 'Abmelden']);
    // Holds for the first click only: that one is refused and dispatches nothing, the second gets
    // the default true and signs out.
    darfVerlorenGehen.mockResolvedValueOnce(false);
    buttons[1].click();
    // The page learns the answer from a promise, so the test gives way once before it looks;
    // without this the check for no dispatch would pass too early to mean anything.
    await Promise.resolve();
    expect(dispatch).not.toHaveBeenCalled();
    buttons[1].click();
    await Promise.resolve();
    expect(dispatch).toHaveBeenCalledExactlyOnceWith(new AuthLogoutAction());
  });

  it('shows that the way to the event has begun', async () => {
    const { store, page } = await enter(new AuthLoginErfolgreichAction(false, null));
    expect(page.textContent).toContain(texts.login.angemeldet);
    store.dispatch(new StartAppAction());
    // The page is already rendered when this action arrives and updates a little later, hence the
    // poll. Once the text is there, the spinner can be checked directly.
    await expect.poll(() => page.textContent).toContain(texts.loading.laden);
    expect(page.querySelector('ion-spinner')).not.toBeNull();
  });
});
