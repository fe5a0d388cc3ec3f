/*
 * Runs the list page against the real reducers, with its services replaced, to see how local
 * entries and the server's list are merged. Each step changes either the local entries or the
 * store and then reads the titles that the page would list.
 */
import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { NavController } from '@ionic/angular/nav-controller';
import { Store, StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/veranstaltungen';
import { MandantFeature, reducers as mandantReducers } from '@lumra-app/mandant/reducer';
import { BefehleMenue } from 'app/shared/befehle-menue.service';
import { DocumentOpener } from 'app/shared/document-viewer/document-opener.service';
import { Eintraege } from 'app/shared/formular/eintraege.service';
import type { Eintrag } from 'app/shared/formular/eintrag';
import { AktuelleVeranstaltungSetzenAction } from '../../app-state/actions/veranstaltung.actions';
import { globalFeatureName, reducers as appReducers } from '../../app-state/app.state.reducer';
import { formularOf } from '../fall-formular';
import { ErinnerungService } from './erinnerung-popover/erinnerung.service';
import { FunkprotokollierungListePage } from './funkprotokollierung-liste.page';
import { FunkprotokollierungListeFeature, reducers } from './funkprotokollierung-liste.reducer';

it('lists a new case from its first letter until the server shows it, whatever has become of the answer', () => {
  // The signal itself serves as mitPraefix: calling it ignores the prefix, returns the entries and
  // lets the page's computed values track later changes.
  const eintraege = signal<Partial<Eintrag>[]>([]);
  TestBed.configureTestingModule({
    imports: [
      StoreModule.forRoot(),
      StoreModule.forFeature(globalFeatureName, appReducers),
      StoreModule.forFeature(MandantFeature, mandantReducers),
      StoreModule.forFeature(FunkprotokollierungListeFeature, reducers),
    ],
    providers: [
      ...[BefehleMenue, DocumentOpener, ErinnerungService, NavController].map((provide) => ({ provide, useValue: {} })),
      { provide: Eintraege, useValue: { mitPraefix: eintraege } },
    ],
  });
  // Without a template there is no search bar, so nothing here may call what reads suchfeld, such
  // as neuLaden('nutzer').
  TestBed.overrideComponent(FunkprotokollierungListePage, {
    set: { template: '', templateUrl: undefined, imports: [] },
  });
  const store = TestBed.inject(Store);
  const page = TestBed.createComponent(FunkprotokollierungListePage).componentInstance;
  const titel = () => page.faelle()?.map((fall) => fall.titel);
  const laden = (...faelle: Partial<op.FunkprotokollFall>[]) => {
    // The request has to come first, as the reducer drops an answer for an event that was not the
    // last one asked for.
    store.dispatch(new op.GetFunkprotokollAction('V'));
    store.dispatch(new op.GetFunkprotokollErfolgreichAction({ faelle: faelle as op.FunkprotokollFall[] }, 'V'));
  };
  store.dispatch(new AktuelleVeranstaltungSetzenAction({ veranstaltung_id: 'V', titel: 'Heimspiel' }));
  laden({ fall_id: 'A', titel: 'Drehkreuz' });
  // The list must not depend on lage: even an accepted entry keeps its case on top while the
  // server's list lacks it.
  for (const lage of ['entwurf', 'unterwegs', 'angenommen'] as const) {
    // The key made by formularOf is where the page gets the id B from, by way of zielOf.
    eintraege.set([{ formular: formularOf('V', 'B'), titel: 'Rauch', um: 0, lage }]);
    expect(titel(), lage).toEqual(['Rauch', 'Drehkreuz']);
  }
  // The local entry for B is still there, but B is now known from the server: it appears once, and
  // in the server's order.
  laden({ fall_id: 'A', titel: 'Drehkreuz' }, { fall_id: 'B', titel: 'Rauch' });
  expect(titel()).toEqual(['Drehkreuz', 'Rauch']);
});
