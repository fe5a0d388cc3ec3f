import { TestBed } from '@angular/core/testing';
import { Actions, EffectsModule, ofType } from '@ngrx/effects';
import { Store, StoreModule } from '@ngrx/store';
import { NEVER } from 'rxjs';
import { StartAppAction } from '@lumra-app/appstart/actions';
import { AuthService } from '@lumra-app/auth';
import * as op from '@lumra-app/clients/benutzerverwaltung';
import { NotificationService } from '@lumra-app/providers';
import { WebsocketService } from '@lumra-app/websocket';
import { globalFeatureName, reducers } from './operativ/app-state/app.state.reducer';
import { Eintraege } from './shared/formular/eintraege.service';
import { ofReadModel } from './shared/read-model';
import { WS_COMMAND_FAILED } from './websocket.actions';
import { WebsocketEffects } from './websocket.effects';
import { WebsocketInitEffects } from './websocket.init.effects';

/** From the message of the hub to what the user sees. */
describe('server notifications', () => {
  const shown: string[][] = [];
  const show =
    (kind: string) =>
    (...texts: string[]) =>
      shown.push([kind, ...texts]);
  const register = vi.fn();
  let hasValidToken = true;

  const receive = (notification_type: string, content: object | string) =>
    TestBed.inject(WebsocketInitEffects).notification$.next({
      notification_type,
      content: typeof content === 'string' ? content : JSON.stringify(content),
    });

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
        { provide: Eintraege, useValue: { abgelehnt: () => ['Ticket'] } },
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
    TestBed.inject(Store).dispatch(
      new op.GetBenutzerInfoErfolgreichAction({
        benutzer_id: 'ich',
        display_vorname_nachname: 'Ich',
        display_nachname_vorname: 'Ich',
      }),
    );
  });

  it('listens to the hub from the first session on, once per run', () => {
    TestBed.inject(Store).dispatch(new StartAppAction());
    TestBed.inject(Store).dispatch(new StartAppAction());
    expect(register).toHaveBeenCalledExactlyOnceWith('Notitfy', TestBed.inject(WebsocketInitEffects).notification$);
  });

  const aufgabe = { aufgabe_titel: 'Tore öffnen', funktionsbereich_titel: 'Einlass', checkliste_titel: 'Tor 1' };
  const heute = new Date(new Date().setHours(7, 5)).toISOString().replace('Z', '');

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
    receive('COMMAND.FAILED', { user_id: 'du', error_text: 'Schon erledigt' });
    hasValidToken = false;
    receive('KOMMUNIKATION.MITTEILUNG', { absender: 'Jana', text: 'Bitte kommen' });
    expect(shown).toEqual([]);
  });

  it('takes nobody else’s refusal for one of what the user has just sent', () => {
    const abgelehnt = vi.fn();
    TestBed.inject(Actions).pipe(ofType(WS_COMMAND_FAILED)).subscribe(abgelehnt);
    receive('COMMAND.FAILED', { user_id: 'du', error_text: 'Schon erledigt' });
    expect(abgelehnt).not.toHaveBeenCalled();
    receive('COMMAND.FAILED', { user_id: 'ich', error_text: 'Schon erledigt' });
    expect(abgelehnt).toHaveBeenCalledOnce();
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
      receive(4 as unknown as string, {});
      receive('READMODEL.UPDATED', { entity_type: 4, entity: '{}' });
    }
    receive('READMODEL.UPDATED', { entity_type: 'ver.aufg', entity: '{}' });
    expect(changed).toHaveBeenCalledOnce();
  });
});
