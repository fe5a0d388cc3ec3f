/*
 * Checks where the slider begins and which address it leaves behind for the way back. The page
 * class runs against the real reducer but with an empty template, so no slides exist and the
 * position is read from its signal alone. Answers of the server are played in as success actions,
 * since no effects are registered.
 */
import { TestBed } from '@angular/core/testing';
import { ActivatedRoute, Router } from '@angular/router';
import { Store, StoreModule } from '@ngrx/store';
import { provideTranslateService } from '@ngx-translate/core';
import * as op from '@lumra-app/clients/veranstaltungen';
import { DocumentOpener } from 'app/shared/document-viewer/document-opener.service';
import { provideFormularTesting } from 'app/shared/formular/formular.testing';
import { FreigabePrompt } from '../aufgaben-gemeinsam/freigabe-prompt.service';
import { RETURN_CHECKLISTE_ID_KEY, SLIDER_CHECKLISTE_ID_KEY } from '../aufgaben-gemeinsam/storage-keys';
import { FunktionsbereichChecklistenAufgabenPage } from './funktionsbereich-checklisten-aufgaben.page';
import { FunktionsbereichChecklistenAufgabenFeature, reducers } from './funktionsbereich-checklisten-aufgaben.reducer';

describe('FunktionsbereichChecklistenAufgabenPage', () => {
  const liste = ['C1', 'C2', 'C3'].map(
    (checkliste_id) => ({ checkliste: { checkliste_id }, phasen: [] as unknown }) as op.PhasenChecklistenAufgaben,
  );
  // The answer must name F, the area of the route below, or the reducer drops it.
  const antwort = (...checklisten: op.PhasenChecklistenAufgaben[]) =>
    TestBed.inject(Store).dispatch(new op.GetFunktionsbereichChecklistenAufgabenErfolgreichAction(checklisten, 'F'));
  const freigeben = vi.fn();
  const page = () => TestBed.createComponent(FunktionsbereichChecklistenAufgabenPage).componentInstance;

  beforeEach(() => {
    // The tests work with the same storage entries; one left over would change where the next page
    // begins.
    localStorage.clear();
    TestBed.configureTestingModule({
      imports: [StoreModule.forRoot(), StoreModule.forFeature(FunktionsbereichChecklistenAufgabenFeature, reducers)],
      providers: [
        provideTranslateService(),
        {
          provide: ActivatedRoute,
          useValue: { snapshot: { params: { funktionsbereichId: 'F', checklisteId: 'C1' } } },
        },
        { provide: Router, useValue: { navigate: vi.fn() } },
        { provide: DocumentOpener, useValue: {} },
        { provide: FreigabePrompt, useValue: { freigeben } },
        provideFormularTesting(),
      ],
    });
    // Without a template the child components and the Swiper element are not needed.
    TestBed.overrideComponent(FunktionsbereichChecklistenAufgabenPage, {
      set: { template: '', templateUrl: undefined },
    });
  });

  it('begins with the checklist of the last task once, then with that of its address', () => {
    // Stands for the entry that is written when a task is opened.
    localStorage.setItem(SLIDER_CHECKLISTE_ID_KEY, 'C2');
    const first = page();
    antwort(...liste);
    // C2 from the storage wins over C1 from the address and stands at index 1.
    expect(first.position()).toBe(1);
    // The first page has used up the entry, so this one takes C1 from the address, at index 0.
    expect(page().position()).toBe(0);
  });

  it('leads back to its own address from every task', () => {
    const slider = page();
    // The tasks come from C2 and C3, yet the address of the page says C1. The entry must neither
    // take the checklist of the task nor change with the second call.
    slider.aufgabeOeffnen({ checkliste_id: 'C2' } as op.Checkliste, { aufgabe_id: 'A' } as op.Aufgabe);
    slider.aufgabeOeffnen({ checkliste_id: 'C3' } as op.Checkliste, { aufgabe_id: 'B' } as op.Aufgabe);
    expect(localStorage.getItem(RETURN_CHECKLISTE_ID_KEY)).toBe('C1');
  });
});
