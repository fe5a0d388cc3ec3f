/*
 * Configures the TestBed for tests of the radio log editor and returns the controller with which
 * they answer its requests. Store and effects are the real ones, while dialogs, document opener
 * and template are replaced. It has to be called before a test injects or creates anything,
 * because the TestBed cannot be configured after that.
 */
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import type { Provider } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideIonicAngular } from '@ionic/angular/provide';
import { EffectsModule } from '@ngrx/effects';
import { Store, StoreModule } from '@ngrx/store';
import { provideTranslateService } from '@ngx-translate/core';
import * as op from '@lumra-app/clients/veranstaltungen';
import { DocumentOpener } from 'app/shared/document-viewer/document-opener.service';
import { provideFormularTesting } from 'app/shared/formular/formular.testing';
import { Rueckfrage } from 'app/shared/rueckfrage.service';
import { AktuelleVeranstaltungSetzenAction } from '../../app-state/actions/veranstaltung.actions';
import { globalFeatureName, reducers } from '../../app-state/app.state.reducer';
import { FunkprotokollierungDetailPageModule } from './funkprotokollierung-detail.module';
import { FunkprotokollierungDetailPage } from './funkprotokollierung-detail.page';

/** Prepares the screen for work at an event, without its template. The test plays the server. */
export function prepareDetailPage(providers: Provider[]): HttpTestingController {
  // The caller's providers come last, so they win over those given here for the same token.
  TestBed.configureTestingModule({
    imports: [
      StoreModule.forRoot(),
      StoreModule.forFeature(globalFeatureName, reducers),
      EffectsModule.forRoot(),
      FunkprotokollierungDetailPageModule,
    ],
    providers: [
      provideHttpClientTesting(),
      provideTranslateService(),
      provideFormularTesting(),
      provideIonicAngular(),
      { provide: DocumentOpener, useValue: {} },
      {
        provide: Rueckfrage,
        useValue: {
          // Both questions are answered with yes at once. verwerfen is the real method, run with
          // this object as its this.
          bestaetigt: async () => true,
          bestaetigtText: async () => true,
          verwerfen: Rueckfrage.prototype.verwerfen,
        },
      },
      ...providers,
    ],
  });
  // Without a template the viewChild fields stay undefined, so the page's methods run but move no
  // focus.
  TestBed.overrideComponent(FunkprotokollierungDetailPage, { set: { template: '', templateUrl: undefined } });
  const veranstaltung = { veranstaltung_id: 'V', titel: 'V' };
  // Goes through the real app state, first as a current event and then as the chosen one, so that
  // the page finds the event id 'V'.
  TestBed.inject(Store).dispatch(new op.GetVeranstaltungenAktuelleErfolgreichAction([veranstaltung]));
  TestBed.inject(Store).dispatch(new AktuelleVeranstaltungSetzenAction(veranstaltung));
  return TestBed.inject(HttpTestingController);
}
