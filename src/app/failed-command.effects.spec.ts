/*
 * Plays commands, their failures and the answers to queries into a mocked action stream and counts
 * how often an error is shown or withdrawn. The table checks that what the server shows outweighs
 * a lost answer, in either order and also after the error is out. The other tests cover a refusal,
 * a lost network, a word from the hub and two commands on one record. Time is faked, so a wait
 * ends only when a test moves the clock.
 */
import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { EffectsModule } from '@ngrx/effects';
import { provideMockActions } from '@ngrx/effects/testing';
import { Action, StoreModule } from '@ngrx/store';
import { provideTranslateService } from '@ngx-translate/core';
import { BehaviorSubject, Subject } from 'rxjs';
import { AuthService } from '@lumra-app/auth';
import * as incidents from '@lumra-app/clients/incidents';
import * as op from '@lumra-app/clients/veranstaltungen';
import { NetworkService, NotificationService } from '@lumra-app/providers';
import { FailedCommandEffects } from './failed-command.effects';
import { AppStateModule } from './operativ/app-state/app.state.modules';
import { provideFormularTesting } from './shared/formular/formular.testing';
import { WsCommandFailedAction } from './websocket.actions';

const betreff = { titel: 'Rolltor klemmt' };
/**
 * HttpClient reports status 0 when no response came, which leaves open whether the command has
 * arrived.
 */
const verloren = { message: 'verloren', status: 0 };
const zeitpunkt_utc = '2026-05-01T18:00:00.000Z';

const abschliessen = { incident_id: 'I', zeitpunkt_utc };
const bild = { incident_id: 'I', zeitpunkt_utc, upload_id: 'B' };
const zentrale = { ist_veranstaltungsrelevant: true, ist_verantwortlichkeit_zentrale: true };
/**
 * There is no delegation_request, so the proof expects delegation_rolle_id to be undefined. An
 * incident with the role 'R' must not pass for this save, one with null must.
 */
const speichern = { ...abschliessen, aktualisieren_request: { ...abschliessen, ...zentrale } } as never;
const fall = { fall_id: 'F', veranstaltung_id: 'V', zeitpunkt_utc };
const eintrag = { ...fall, eintrag_id: 'E' } as never;
const phase = { veranstaltung_id: 'V', phase_id: 'P', zeitpunkt_utc };
const checkliste = { ...phase, checkliste_id: 'C', freigabe_text: 'Regen' } as never;
const bereich = { ...phase, funktionsbereich_id: 'B', freigabe_text: 'Regen' };

const detail = (felder: object) =>
  new incidents.GetIncidentDetailErfolgreichAction({ incident_id: 'I', ...felder } as incidents.IncidentDetail, 'I');
/**
 * Null proves nothing, as lacks insists on an array. ['A'] is one without the removed 'B', which
 * proves the removal.
 */
const bilder = (bild_ids: string[] | null) =>
  new incidents.GetIncidentBildIdsErfolgreichAction({ incident_id: 'I', bild_ids }, 'I');
/**
 * An entry with eintrag_id 'E' is still there, as lacks looks for the id among the values of each
 * entry. The empty list is an array without it and proves the deletion.
 */
const gezeigterFall = (eintraege: object[] | null) =>
  new op.GetFunkprotokollFallErfolgreichAction({ fall_id: 'F', eintraege } as op.FunkprotokollFall, 'V', 'F');
/**
 * Only a 404 shows that the case is gone; with a 503 the server has said nothing about it.
 */
const keinFall = (status: number) =>
  new op.GetFunkprotokollFallFehlerAction({ message: 'Diesen Fall gibt es nicht.', status }, 'V', 'F');
/**
 * The status of the event and that of the function area lie in different records of one answer.
 * FREIGEGEBEN in veranstaltung_status must not count for the area, whose own status is still
 * OFFEN. For the end of a phase, phase_id and ist_beendet must match in the same record, so
 * 'andere' proves nothing for 'P'.
 */
const phasen = (phase_id: string, felder: object, status = 'OFFEN') =>
  new op.GetVeranstaltungFunktionsbereicheChecklistenErfolgreichAction(
    [
      {
        phase: { phase_id },
        veranstaltung_status: { veranstaltung_id: 'V', ...felder },
        funktionsbereiche: [{ funktionsbereich_status: { funktionsbereich_id: 'B', phase_id, status } } as never],
      },
    ],
    'V',
  );
/**
 * Checklist and task each have a status, and both carry the same checkliste_id. The proof asks for
 * checkliste_status, so a released task in a checklist that is still OFFEN does not meet it.
 */
const checklisten = (phase_id: string, liste: string, aufgabe: string) =>
  new op.GetFunktionsbereichChecklistenAufgabenErfolgreichAction(
    [
      {
        phasen: [
          {
            checkliste: { checkliste_id: 'C' },
            phase: { phase_id },
            checkliste_status: { status: liste },
            aufgaben: [{ checkliste_id: 'C', status: aufgabe }],
          },
        ],
      } as never,
    ],
    'B',
  );

describe('FailedCommandEffects', () => {
  const notifications = { showError: vi.fn(), withdrawError: vi.fn() };
  let actions$: Subject<Action>;
  let istOnline: BehaviorSubject<boolean>;

  // The actions go out one after the other in the same turn, with no time between them. Moving the
  // clock by 0 ms then runs the timers that are already due and lets pending promises settle,
  // before anything is counted.
  const geschieht = async (...actions: Action[]) => {
    actions.forEach((action) => actions$.next(action));
    await vi.advanceTimersByTimeAsync(0);
  };
  // First the errors shown, then those withdrawn, both counted from the start of the test and not
  // since the last look.
  const gesagt = () => [notifications.showError, notifications.withdrawError].map(({ mock }) => mock.calls.length);

  beforeEach(() => {
    vi.clearAllMocks();
    // The clock is faked before any service exists, so that no wait starts on the real one.
    vi.useFakeTimers();
    actions$ = new Subject();
    istOnline = new BehaviorSubject(true);
    TestBed.configureTestingModule({
      imports: [StoreModule.forRoot(), EffectsModule.forRoot([FailedCommandEffects]), AppStateModule.forRoot()],
      providers: [
        provideTranslateService(),
        provideFormularTesting(),
        provideMockActions(actions$),
        { provide: AuthService, useValue: { hasValidToken: signal(true) } },
        { provide: NetworkService, useValue: { isOnline: () => istOnline } },
        { provide: NotificationService, useValue: notifications },
      ],
    });
    // The first inject builds the module and lets the effects subscribe. A Subject repeats nothing
    // to latecomers, so this must come before the first action.
    TestBed.inject(FailedCommandEffects);
  });

  afterEach(() => vi.useRealTimers());

  // Each row gives the command, its failure, an answer that looks alike but proves nothing, and
  // the one that proves it.
  it.each<[string, Action, Action, Action, Action]>([
    [
      'an incident that was closed',
      new incidents.PostIncidentAbschliessenAction(abschliessen, betreff),
      new incidents.PostIncidentAbschliessenFehlerAction(verloren, abschliessen, betreff),
      detail({ ist_abgeschlossen: false, status: 'OK' }),
      detail({ ist_abgeschlossen: true }),
    ],
    [
      'an incident that was given to the control room, and to nobody there',
      new incidents.PostIncidentAktualisieren2Action(speichern, betreff),
      new incidents.PostIncidentAktualisieren2FehlerAction(verloren, speichern, betreff),
      detail({ ...zentrale, delegation_rolle_id: 'R' }),
      detail({ ...zentrale, delegation_rolle_id: null }),
    ],
    [
      'a photo that was removed',
      new incidents.PostIncidentBildEntfernenAction(bild, betreff),
      new incidents.PostIncidentBildEntfernenFehlerAction(verloren, bild, betreff),
      bilder(null),
      bilder(['A']),
    ],
    [
      'a photo that was removed by who works on the incident',
      new incidents.PostIncidentBildEntfernenAction(bild, betreff),
      new incidents.PostIncidentBildEntfernenFehlerAction(verloren, bild, betreff),
      detail({ bilder_ids: ['A', 'B'] }),
      detail({ bilder_ids: ['A'] }),
    ],
    [
      'a case that was deleted',
      new op.PostFunkprotokollFallEntfernenAction(fall, betreff),
      new op.PostFunkprotokollFallEntfernenFehlerAction(verloren, fall, betreff),
      keinFall(503),
      keinFall(404),
    ],
    [
      'an entry that was deleted',
      new op.PostFunkprotokollEintragEntfernenAction(eintrag, betreff),
      new op.PostFunkprotokollEintragEntfernenFehlerAction(verloren, eintrag, betreff),
      gezeigterFall([{ eintrag_id: 'E' }]),
      gezeigterFall([]),
    ],
    [
      'a phase that was ended',
      new op.PostVeranstaltungPhaseBeendenAction(phase, betreff),
      new op.PostVeranstaltungPhaseBeendenFehlerAction(verloren, phase, betreff),
      phasen('andere', { ist_beendet: true }),
      phasen('P', { ist_beendet: true }),
    ],
    [
      'a function area that was released',
      new op.PostFunktionsbereichFreigebenAction(bereich, betreff),
      new op.PostFunktionsbereichFreigebenFehlerAction(verloren, bereich, betreff),
      phasen('P', { status: 'FREIGEGEBEN' }),
      phasen('P', {}, 'FREIGEGEBEN'),
    ],
    [
      'a checklist that was released, and not only a task of it',
      new op.PostChecklisteFreigebenAction(checkliste, betreff),
      new op.PostChecklisteFreigebenFehlerAction(verloren, checkliste, betreff),
      checklisten('P', 'OFFEN', 'FREIGEGEBEN'),
      checklisten('P', 'FREIGEGEBEN', 'OK'),
    ],
  ])('goes by what the server shows of %s, not by a lost answer', async (_, befehl, fehler, anderes, beweis) => {
    // Whatever comes first.
    await geschieht(befehl, fehler, anderes, beweis);
    // Here the proof is there before the failure. It settles the command, so the failure that
    // follows must not be waited on or told.
    await geschieht(befehl, beweis, fehler);
    // Ten seconds are well past the PATIENCE of 4500 ms, so a wait left over from either order
    // would have shown its error by now.
    await vi.advanceTimersByTimeAsync(10_000);
    expect(gesagt()).toEqual([0, 0]);

    await geschieht(befehl, fehler, anderes);
    // With no proof the wait runs out after 4500 ms, so after 5000 the error must be out. The
    // command is still followed, which is why the proof below can withdraw it.
    await vi.advanceTimersByTimeAsync(5000);
    expect(gesagt()).toEqual([1, 0]);
    await geschieht(beweis);
    expect(notifications.withdrawError).toHaveBeenCalledExactlyOnceWith(betreff.titel);
  });

  const befehl = new incidents.PostIncidentAbschliessenAction(abschliessen, betreff);
  const fehler = (status = 0) =>
    new incidents.PostIncidentAbschliessenFehlerAction({ ...verloren, status }, abschliessen, betreff);

  it('tells of a refusal at once, and of a lost command as soon as there is no network', async () => {
    await geschieht(befehl, fehler(400));
    expect(gesagt()).toEqual([1, 0]);
    // A lost command is not told at once while there is a network: the count stays at 1 from the
    // refusal.
    await geschieht(befehl, fehler());
    expect(gesagt()).toEqual([1, 0]);
    istOnline.next(false);
    await geschieht();
    expect(gesagt()).toEqual([2, 0]);
    // istOnline is a BehaviorSubject and hands its false to whoever subscribes, so a command lost
    // while offline is told without any wait.
    await geschieht(befehl, fehler());
    expect(gesagt()).toEqual([3, 0]);
  });

  it('leaves it to the hub to say why a command was refused', async () => {
    // The failure is still waiting when the hub speaks, and that ends the wait. Otherwise the user
    // would get a second, vaguer message 4500 ms later.
    await geschieht(befehl, fehler(), new WsCommandFailedAction({ error_text: 'Schon abgeschlossen.' }));
    await vi.advanceTimersByTimeAsync(10_000);
    expect(gesagt()).toEqual([0, 0]);
  });

  it('keeps a failure in sight while another command on the same record turns out to have arrived', async () => {
    // Equal in content, but not the same objects as those of the first command, so the two
    // commands share no reference.
    const [ok, ebenso] = [{ ...abschliessen }, { ...betreff }];
    await geschieht(
      befehl,
      fehler(),
      new incidents.PostIncidentOkErfassenAction(ok, ebenso),
      new incidents.PostIncidentOkErfassenFehlerAction(verloren, ok, ebenso),
    );
    await vi.advanceTimersByTimeAsync(5000);
    // This proves status 'OK' for the second command but not ist_abgeschlossen for the first. An
    // error is withdrawn by its title, which both share, so withdrawing now would also take away
    // the one that still holds.
    await geschieht(detail({ status: 'OK', ist_abgeschlossen: false }));
    expect(gesagt()).toEqual([2, 0]);
    // Now the first command is proven as well, and a single withdrawal does for both errors.
    await geschieht(detail({ status: 'OK', ist_abgeschlossen: true }));
    expect(gesagt()).toEqual([2, 1]);
  });
});
