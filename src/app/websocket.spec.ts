/*
 * Drives the notification effects from a hub message to the texts a user would see. Each test
 * builds a real store with both effect classes, while the hub connection, the session check, the
 * entry list and the display are stubs. Messages enter through notification$, and what comes out
 * is read from the shared shown list or from the action stream. The user 'ich' is signed in before
 * each test, so a test that needs an unknown user has to reset the app first.
 */
import { TestBed } from '@angular/core/testing';
import { Actions, EffectsModule, ofType } from '@ngrx/effects';
import { Store, StoreModule } from '@ngrx/store';
import { NEVER } from 'rxjs';
import { AppResetAction, StartAppAction } from '@lumra-app/appstart/actions';
import { AuthService } from '@lumra-app/auth';
import * as op from '@lumra-app/clients/benutzerverwaltung';
import { NotificationService } from '@lumra-app/providers';
import { WebsocketService } from '@lumra-app/websocket';
import { globalFeatureName, reducers } from './operativ/app-state/app.state.reducer';
import { Eintraege } from './shared/formular/eintraege.service';
import { ofReadModel, ofShownRecord } from './shared/read-model';
import { WS_COMMAND_FAILED, WsCommandFailedAction } from './websocket.actions';
import { WebsocketEffects } from './websocket.effects';
import { WebsocketInitEffects } from './websocket.init.effects';

/** From the message of the hub to what the user sees. */
describe('server notifications', () => {
  // One row for each call of the display: its kind, then its texts. The stubs hold this very
  // array, so it is emptied between tests and not replaced.
  const shown: string[][] = [];
  const show =
    (kind: string) =>
    (...texts: string[]) =>
      shown.push([kind, ...texts]);
  const register = vi.fn();
  // The stub reads this variable at the time of the call, so a test can end the session after the
  // module is built.
  let hasValidToken = true;

  // Text content goes out as it is, which lets a test send broken JSON. Objects are packed as JSON
  // text first.
  const receive = (notification_type: string, content: object | string) =>
    TestBed.inject(WebsocketInitEffects).notification$.next({
      notification_type,
      content: typeof content === 'string' ? content : JSON.stringify(content),
    });

  const angemeldet = (benutzer_id: string) =>
    TestBed.inject(Store).dispatch(
      new op.GetBenutzerInfoErfolgreichAction({
        benutzer_id,
        display_vorname_nachname: 'Ich',
        display_nachname_vorname: 'Ich',
      }),
    );

  beforeEach(() => {
    shown.length = 0;
    register.mockClear();
    hasValidToken = true;
    TestBed.configureTestingModule({
      imports: [
        StoreModule.forRoot(),
        StoreModule.forFeature(globalFeatureName, reducers),
        EffectsModule.forRoot([WebsocketInitEffects, WebsocketEffects]),
      ],
      providers: [
        { provide: WebsocketService, useValue: { register, firstConnected$: NEVER, reconnected$: NEVER } },
        { provide: AuthService, useValue: { hasValidToken: () => hasValidToken } },
        { provide: Eintraege, useValue: { ablehnen: () => ['Ticket'] } },
        {
          provide: NotificationService,
          useValue: {
            showMessage: show('message'),
            showError: show('error'),
            showAlertInfo: show('info'),
            showAlertError: show('alarm'),
          },
        },
      ],
    });
    // Comes after the configuration, because the first inject builds the test module and it cannot
    // be configured from then on.
    angemeldet('ich');
  });

  it('listens to the hub from the first session on, once per run', () => {
    TestBed.inject(Store).dispatch(new StartAppAction());
    TestBed.inject(Store).dispatch(new StartAppAction());
    // The stream handed to the hub is the one that receive pushes into, so the other tests can do
    // without a connection.
    expect(register).toHaveBeenCalledExactlyOnceWith('Notitfy', TestBed.inject(WebsocketInitEffects).notification$);
  });

  const aufgabe = { aufgabe_titel: 'Tore öffnen', funktionsbereich_titel: 'Einlass', checkliste_titel: 'Tor 1' };
  // Today at 7:05 local time, written in UTC without the zone mark. Two hours ahead of UTC this
  // reads 05:05, and the message must still say 7:05.
  const heute = new Date(new Date().setHours(7, 5)).toISOString().replace('Z', '');

  // Each row gives the code, the content and the one expected call. The first code is in small
  // letters, so case must not matter, and its 'Ticket' comes from the Eintraege stub. The row with
  // 'bald' has no readable time and no place: the time drops out of the sentence and the middle
  // text stays empty.
  it.each<[string, object, string[]]>([
    ['command.failed', { user_id: 'ich', error_text: 'Schon erledigt' }, ['error', 'Schon erledigt', 'Ticket']],
    [
      'VER.AUFGABE.ESKALATION',
      { ...aufgabe, eskalation_zeitpunkt_utc: heute },
      ['alarm', 'Eskalation: Tore öffnen', 'Einlass | Tor 1', 'Diese Aufgabe sollte seit 7:05 Uhr erledigt sein.'],
    ],
    [
      'VER.AUFGABE.ESKALATION',
      { aufgabe_titel: 'Tore öffnen', eskalation_zeitpunkt_utc: 'bald' },
      ['alarm', 'Eskalation: Tore öffnen', '', 'Diese Aufgabe sollte erledigt sein.'],
    ],
    [
      'VER.AUFGABE.NOK',
      { ...aufgabe, absender: 'Jana' },
      ['alarm', 'NOK: Tore öffnen', 'Einlass | Tor 1', 'Die Aufgabe Tore öffnen wurde durch Jana nicht Ok gemeldet'],
    ],
    [
      'KOMMUNIKATION.MITTEILUNG',
      { absender: 'Jana', betreff: 'Tor 4', text: 'Bitte kommen' },
      ['info', 'Jana', 'Tor 4', 'Bitte kommen'],
    ],
    ['INCMAN.ZENTRALE', { titel: 'Rauch', text: 'Block C' }, ['alarm', 'Incident Management', 'Rauch', 'Block C']],
  ])('%s %o', (type, content, expected) => {
    receive(type, content);
    expect(shown).toEqual([expected]);
  });

  it('shows nothing of other users’ commands, nor anything after the sign-out', () => {
    // The session is still valid here, so only the foreign user_id can keep this message back. The
    // next one has no such id and depends on the token alone.
    receive('COMMAND.FAILED', { user_id: 'du', error_text: 'Schon erledigt' });
    hasValidToken = false;
    receive('KOMMUNIKATION.MITTEILUNG', { absender: 'Jana', text: 'Bitte kommen' });
    expect(shown).toEqual([]);
  });

  describe('takes nobody else’s refusal for one of what the user has just sent', () => {
    const abgelehnt = vi.fn();

    beforeEach(() => {
      // Lets the last case below pass four seconds without waiting for them.
      vi.useFakeTimers();
      abgelehnt.mockClear();
      TestBed.inject(Actions)
        .pipe(ofType<WsCommandFailedAction>(WS_COMMAND_FAILED))
        .subscribe(({ message }) => abgelehnt(message.user_id));
    });

    afterEach(() => vi.useRealTimers());

    // The foreign refusal goes first, so the expected lists also show that the order is kept.
    const ablehnen = () =>
      ['du', 'ich'].forEach((user_id) => receive('COMMAND.FAILED', { user_id, error_text: 'Schon erledigt' }));

    it('at once when the user is known', () => {
      ablehnen();
      expect(abgelehnt.mock.calls).toEqual([['ich']]);
    });

    // Each row names what ends the wait. A known user leaves only their own refusal; a failed
    // lookup or four seconds without an answer lets both through, as a foreign one too many is
    // better than a lost own one.
    it.each([
      ['known a moment later', () => angemeldet('ich'), [['ich']]],
      [
        'not to be had',
        () => TestBed.inject(Store).dispatch(new op.GetBenutzerInfoFehlerAction(new Error())),
        [['du'], ['ich']],
      ],
      ['late: what they have sent would be lost', () => vi.advanceTimersByTime(4000), [['du'], ['ich']]],
    ])('when the user is %s', (_, dann, expected) => {
      // Takes back the sign-in from beforeEach. With the user still known, the refusal for 'ich'
      // would come at once and the check before dann() would fail.
      TestBed.inject(Store).dispatch(new AppResetAction());
      ablehnen();
      expect(abgelehnt).not.toHaveBeenCalled();
      dann();
      expect(abgelehnt.mock.calls).toEqual(expected);
    });
  });

  it('drops what is broken and serves the next one', () => {
    receive('KOMMUNIKATION.MITTEILUNG', 'kein JSON');
    receive('UPDATE', {});
    receive('KOMMUNIKATION.MITTEILUNG', { absender: 'Jana', betreff: 'Tor 4', text: 'Bitte kommen' });
    expect(shown).toHaveLength(1);
  });

  it('hears on after any number of messages whose codes are no texts', () => {
    const changed = vi.fn();
    TestBed.inject(Actions).pipe(ofReadModel('VER.AUFG')).subscribe(changed);
    // A handler that fails ten times is not started again.
    for (let i = 0; i < 11; i++) {
      // The cast gets a number past the type check. Text methods called on it would throw, here
      // for the outer code and in the next line for entity_type.
      receive(4 as unknown as string, {});
      receive('READMODEL.UPDATED', { entity_type: 4, entity: '{}' });
    }
    // An error in the stream would have ended this subscription, so the one call shows that it
    // still lives and that no numeric code was counted.
    receive('READMODEL.UPDATED', { entity_type: 'ver.aufg', entity: '{}' });
    expect(changed).toHaveBeenCalledOnce();
  });

  it('counts a change whose record cannot be read where no id is compared', () => {
    const [changed, shownChanged] = [vi.fn(), vi.fn()];
    const actions$ = TestBed.inject(Actions);
    actions$.pipe(ofReadModel('VER.AUFG')).subscribe(changed);
    // The function gives a record without aufgabe_id, and the unreadable ones have none either.
    // Two missing ids must not pass for the same record.
    actions$.pipe(ofShownRecord('aufgabe_id', () => ({}), 'VER.AUFG')).subscribe(shownChanged);
    // The envelope is readable both times; only the record inside is broken text or null.
    ['kein JSON', null].forEach((entity) => receive('READMODEL.UPDATED', { entity_type: 'VER.AUFG', entity }));
    expect(changed).toHaveBeenCalledTimes(2);
    expect(shownChanged).not.toHaveBeenCalled();
  });
});
