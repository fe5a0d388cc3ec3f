/*
 * Tests the page class without its template, with a real store and mocks for navigation, documents
 * and dialogs. Events and lists are put into the store by dispatching the client's success
 * actions, and the tests then call page methods directly. Results are read from the mocks, from
 * `localStorage` and from `gesendet`, which collects the bodies of the commands that end a phase.
 * No effects are registered, so a dispatched load stays unanswered until a test dispatches the
 * answer.
 */
import { TestBed } from '@angular/core/testing';
import { ActivatedRoute, Router } from '@angular/router';
import { ScannedActionsSubject, Store, StoreModule } from '@ngrx/store';
import { provideTranslateService } from '@ngx-translate/core';
import * as op from '@lumra-app/clients/veranstaltungen';
import { MandantFeature, reducers as mandantReducers } from '@lumra-app/mandant/reducer';
import { DocumentOpener } from 'app/shared/document-viewer/document-opener.service';
import { Rueckfrage } from 'app/shared/rueckfrage.service';
import { AktuelleVeranstaltungSetzenAction } from '../app-state/actions/veranstaltung.actions';
import { globalFeatureName, reducers as appReducers } from '../app-state/app.state.reducer';
import { FreigabePrompt } from '../aufgaben-gemeinsam/freigabe-prompt.service';
import * as ui from './funktionsbereiche-checklisten.actions.ui';
import { FunktionsbereicheChecklistenPage } from './funktionsbereiche-checklisten.page';
import { FunktionsbereicheChecklistenFeature, reducers } from './funktionsbereiche-checklisten.reducer';

describe('FunktionsbereicheChecklistenPage', () => {
  // The slashes are deliberate: the one in the id has to be encoded in a path, the one in the
  // title has to survive in texts.
  const bereich = { funktionsbereich_id: 'F', veranstaltung_id: 'V/1', titel: 'Tor 1/2' } as op.Funktionsbereich;
  const phase = { phase_id: 'P', titel: 'Vor dem Einlass' };
  const freigeben = vi.fn();
  const bestaetigt = vi.fn();
  const open = vi.fn();
  const navigate = vi.fn();
  let page: FunktionsbereicheChecklistenPage;
  let gesendet: unknown[];

  // Fills the list of current events and chooses the first one. Called without arguments, it
  // empties the list and chooses null, which leaves no current event.
  function veranstaltung(...aktuelle: op.Veranstaltung[]) {
    const store = TestBed.inject(Store);
    store.dispatch(new op.GetVeranstaltungenAktuelleErfolgreichAction(aktuelle));
    store.dispatch(new AktuelleVeranstaltungSetzenAction(aktuelle[0] ?? null));
  }

  beforeEach(() => {
    // Storage and mocks outlive a single test, and the page reads the storage while it is being
    // constructed, so both are cleared before the component is created.
    localStorage.clear();
    vi.clearAllMocks();
    TestBed.configureTestingModule({
      imports: [
        StoreModule.forRoot(),
        StoreModule.forFeature(globalFeatureName, appReducers),
        StoreModule.forFeature(MandantFeature, mandantReducers),
        StoreModule.forFeature(FunktionsbereicheChecklistenFeature, reducers),
      ],
      providers: [
        provideTranslateService(),
        { provide: ActivatedRoute, useValue: {} },
        { provide: Router, useValue: { navigate } },
        { provide: DocumentOpener, useValue: { open } },
        { provide: FreigabePrompt, useValue: { freigeben } },
        { provide: Rueckfrage, useValue: { bestaetigt } },
      ],
    });
    // An empty template keeps child components and icons out of these tests; signals and methods
    // work without it.
    TestBed.overrideComponent(FunktionsbereicheChecklistenPage, { set: { template: '', templateUrl: undefined } });
    page = TestBed.createComponent(FunktionsbereicheChecklistenPage).componentInstance;
    gesendet = [];
    TestBed.inject(ScannedActionsSubject).subscribe((action) => {
      if (action instanceof op.PostVeranstaltungPhaseBeendenAction) {
        gesendet.push(action.veranstaltungPhaseRequest);
      }
    });
  });

  it('releases a function area with the reason as typed, for the last event that was current', async () => {
    // No event has been current yet, so the method returns before it opens the prompt.
    await page.funktionsbereichFreigeben(bereich, phase);
    expect(freigeben).not.toHaveBeenCalled();

    veranstaltung({ veranstaltung_id: 'V', titel: 'Finale' } as op.Veranstaltung);
    // The event leaves the list again, yet the release below must still carry its id V.
    veranstaltung();
    await page.funktionsbereichFreigeben(bereich, phase);
    // The fourth argument of the prompt is the function that builds the command from the typed
    // reason; calling it here replaces the user's input. An ISO time in UTC has 24 characters, 23
    // of them before the Z.
    expect(freigeben.mock.lastCall?.[3]('Regen').funktionsbereichFreigebenRequest).toEqual({
      veranstaltung_id: 'V',
      freigabe_text: 'Regen',
      funktionsbereich_id: 'F',
      phase_id: 'P',
      zeitpunkt_utc: expect.stringMatching(/^.{23}Z$/),
    });
  });

  it.each([true, false])('ends a phase only after a yes: %s', async (ja) => {
    veranstaltung({ veranstaltung_id: 'V', titel: 'Finale' } as op.Veranstaltung);
    bestaetigt.mockResolvedValue(ja);
    await page.veranstaltungPhaseBeenden(phase);
    // The first argument is the heading. The rest are pieces of one question and are joined to
    // compare the text as a whole.
    expect(bestaetigt.mock.lastCall?.slice(1).join('')).toBe(
      'Soll die Veranstaltung Finale beendet werden?\n\nVor dem Einlass',
    );
    expect(gesendet).toHaveLength(ja ? 1 : 0);
  });

  it('keeps its list on screen while that is loaded anew, but never under another event', () => {
    const store = TestBed.inject(Store);
    // Visits the page for an event and returns how many phases show while the load is still
    // unanswered. The reset comes first, as on a real visit, so a number above 0 means the page
    // has kept its list.
    const laden = (id: string) => {
      veranstaltung({ veranstaltung_id: id, titel: id } as op.Veranstaltung);
      store.dispatch(new ui.PageStateResetAction());
      store.dispatch(new op.GetVeranstaltungFunktionsbereicheChecklistenAction(id));
      return page.phasen()?.length ?? 0;
    };
    const liste = [{ phase, funktionsbereiche: [] }];
    // V shows 0 phases before its first answer and 1 on the next visit, although the reset has
    // discarded the list in the store. W shows 0 again, because V's list must not appear under it.
    expect(laden('V')).toBe(0);
    store.dispatch(new op.GetVeranstaltungFunktionsbereicheChecklistenErfolgreichAction(liste, 'V'));
    expect(laden('V')).toBe(1);
    expect(laden('W')).toBe(0);
  });

  it('opens the chosen checklist, wherever a task was opened before', () => {
    // Simulates an entry left behind by opening a task.
    localStorage.setItem('FunktionsbereichChecklistenAufgabenPage::checklisteId', 'von einer Aufgabe');
    page.oeffneCheckliste(bereich, { checkliste_id: 'C' } as op.Checkliste, 'P-C');
    // Comparing the whole storage proves both halves: the row's anchor was written and the
    // leftover entry is gone.
    expect({ ...localStorage }).toEqual({ 'FunktionsbereichChecklistenPage::scrollToChecklisteId': 'P-C' });
    expect(navigate.mock.lastCall?.[0]).toEqual(['funktionsbereich', 'F', 'checkliste', 'C']);
  });

  it('keeps the ids of a report in their place', async () => {
    await page.funktionsbereichBerichtOeffnen(bereich);
    // The id V/1 becomes V%2F1 and so remains one path segment, while the title keeps its slash in
    // the file name and the loading text.
    expect(open).toHaveBeenCalledWith(
      '/api/query/veranstaltungen/V%2F1/pruefbericht/funktionsbereiche/F',
      'Pruefbericht_Funktionsbereich_Tor 1/2.pdf',
      'Prüfbericht für Funktionsbereich Tor 1/2 wird geladen',
    );
  });
});
