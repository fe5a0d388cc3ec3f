/*
 * Checks that saving waits for a mode choice still in progress. The menu is replaced by a fake
 * that applies the choice after a promise the test resolves itself, which puts saving before the
 * choice.
 */
import { TestBed } from '@angular/core/testing';
import { provideMockStore } from '@ngrx/store/testing';
import { TranslateService } from '@ngx-translate/core';
import { NotificationService } from '@lumra-app/providers';
import { Befehl, BefehleMenue } from 'app/shared/befehle-menue.service';
import { EinlasskontrolleEinstellungenPage } from './einlasskontrolle-einstellungen.page';

it('saves the mode that the user has just chosen, though its menu is still on the way out', async () => {
  localStorage.clear();
  let schliessen!: () => void;
  const menueIstZu = new Promise<void>((resolve) => (schliessen = resolve));
  const oeffnen = vi.fn(async (befehle: Befehl[]) => {
    await menueIstZu;
    befehle.find(({ text }) => text === '2G')!.ausfuehren();
  });
  TestBed.configureTestingModule({
    providers: [
      provideMockStore({ initialState: { Navi: { zugriff: {} } } }),
      { provide: BefehleMenue, useValue: { oeffnen } },
      { provide: NotificationService, useValue: { showInfo: vi.fn() } },
      { provide: TranslateService, useValue: { instant: vi.fn() } },
    ],
  });
  // The page is built without its template; the injection context is needed because its fields
  // call inject().
  const page = TestBed.runInInjectionContext(() => new EinlasskontrolleEinstellungenPage());
  page.presentActionSheetModus();
  // Saving starts while the menu is still pending. Without the wait in speichern the old mode
  // would be stored.
  const gespeichert = page.speichern();
  schliessen();
  await gespeichert;
  expect(localStorage.getItem('einlass_modus')).toBe('2G');
});
