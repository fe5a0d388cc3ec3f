import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { EffectsModule } from '@ngrx/effects';
import { provideMockActions } from '@ngrx/effects/testing';
import { Action, StoreModule } from '@ngrx/store';
import { provideTranslateService } from '@ngx-translate/core';
import { Subject } from 'rxjs';
import { AuthService } from '@lumra-app/auth';
import * as incidents from '@lumra-app/clients/incidents';
import * as op from '@lumra-app/clients/veranstaltungen';
import { NotificationService } from '@lumra-app/providers';
import { FailedCommandEffects } from './failed-command.effects';
import { AppStateModule } from './operativ/app-state/app.state.modules';
import { provideFormularTesting } from './shared/formular/formular.testing';

const betreff = { titel: 'Rolltor klemmt' };
const verloren = { message: 'verloren', status: 0 };
const zeitpunkt_utc = '2026-05-01T18:00:00.000Z';

const abschliessen = { incident_id: 'I', zeitpunkt_utc };
const bild = { incident_id: 'I', zeitpunkt_utc, upload_id: 'B' };
const eintrag = { fall_id: 'F', eintrag_id: 'E', veranstaltung_id: 'V', zeitpunkt_utc } as never;
const phase = { veranstaltung_id: 'V', phase_id: 'P', zeitpunkt_utc };

const detail = (felder: object) =>
  new incidents.GetIncidentDetailErfolgreichAction({ incident_id: 'I', ...felder } as incidents.IncidentDetail, 'I');
const bilder = (bild_ids: string[] | null) =>
  new incidents.GetIncidentBildIdsErfolgreichAction({ incident_id: 'I', bild_ids }, 'I');
const fall = (eintraege: object[] | null) =>
  new op.GetFunkprotokollFallErfolgreichAction({ fall_id: 'F', eintraege } as op.FunkprotokollFall, 'V', 'F');
const phasen = (phase_id: string, ist_beendet: boolean) =>
  new op.GetVeranstaltungFunktionsbereicheChecklistenErfolgreichAction(
    [{ phase: { phase_id }, veranstaltung_status: { veranstaltung_id: 'V', ist_beendet }, funktionsbereiche: [] }],
    'V',
  );

describe('FailedCommandEffects', () => {
  const notifications = { showError: vi.fn(), withdrawError: vi.fn() };
  let actions$: Subject<Action>;

  beforeEach(() => {
    vi.clearAllMocks();
    actions$ = new Subject();
    TestBed.configureTestingModule({
      imports: [StoreModule.forRoot(), EffectsModule.forRoot([FailedCommandEffects]), AppStateModule.forRoot()],
      providers: [
        provideTranslateService(),
        provideFormularTesting(),
        provideMockActions(actions$),
        { provide: AuthService, useValue: { hasValidToken: signal(true) } },
        { provide: NotificationService, useValue: notifications },
      ],
    });
    TestBed.inject(FailedCommandEffects);
  });

  it.each<[string, Action, Action, Action, Action]>([
    [
      'an incident that was closed',
      new incidents.PostIncidentAbschliessenAction(abschliessen, betreff),
      new incidents.PostIncidentAbschliessenFehlerAction(verloren, abschliessen, betreff),
      detail({ ist_abgeschlossen: false, status: 'OK' }),
      detail({ ist_abgeschlossen: true }),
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
      'an entry that was deleted',
      new op.PostFunkprotokollEintragEntfernenAction(eintrag, betreff),
      new op.PostFunkprotokollEintragEntfernenFehlerAction(verloren, eintrag, betreff),
      fall([{ eintrag_id: 'E' }]),
      fall([]),
    ],
    [
      'a phase that was ended',
      new op.PostVeranstaltungPhaseBeendenAction(phase, betreff),
      new op.PostVeranstaltungPhaseBeendenFehlerAction(verloren, phase, betreff),
      phasen('andere', true),
      phasen('P', true),
    ],
  ])(
    'takes back the failure of %s once the server shows it, and nothing else does',
    (_, befehl, fehler, ...antworten) => {
      const [anderes, beweis] = antworten;
      for (const action of [befehl, fehler, anderes]) {
        actions$.next(action);
      }
      expect([notifications.showError.mock.calls.length, notifications.withdrawError.mock.calls.length]).toEqual([
        1, 0,
      ]);
      actions$.next(beweis);
      expect(notifications.withdrawError).toHaveBeenCalledExactlyOnceWith(betreff.titel);

      // Seen before its failure is known, it has not failed.
      for (const action of [befehl, beweis, fehler]) {
        actions$.next(action);
      }
      expect(notifications.showError).toHaveBeenCalledOnce();
    },
  );

  it('keeps a failure in sight while another command on the same record turns out to have arrived', () => {
    const ok = { incident_id: 'I', zeitpunkt_utc };
    for (const action of [
      new incidents.PostIncidentAbschliessenAction(abschliessen, betreff),
      new incidents.PostIncidentAbschliessenFehlerAction(verloren, abschliessen, betreff),
      new incidents.PostIncidentOkErfassenAction(ok, betreff),
      new incidents.PostIncidentOkErfassenFehlerAction(verloren, ok, betreff),
      detail({ status: 'OK', ist_abgeschlossen: false }),
    ]) {
      actions$.next(action);
    }
    expect(notifications.withdrawError).not.toHaveBeenCalled();
  });
});
