/*
 * Plays through one photo on the detail page with the real module, store and effects, while HTTP,
 * camera, images and dialogs are replaced. The upload succeeds, the command that adds the picture
 * fails, and the test then answers two reloads, first without and then with the picture.
 */
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { ActivatedRoute } from '@angular/router';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import { provideTranslateService } from '@ngx-translate/core';
import { NEVER } from 'rxjs';
import { ImageService } from '@lumra-app/providers';
import { globalFeatureName, reducers as appReducers } from 'app/operativ/app-state/app.state.reducer';
import { FotoAblage } from 'app/shared/bilder/foto-ablage';
import { FotoService } from 'app/shared/bilder/foto.service';
import { DocumentOpener } from 'app/shared/document-viewer/document-opener.service';
import { Eintraege } from 'app/shared/formular/eintraege.service';
import { provideFormularTesting } from 'app/shared/formular/formular.testing';
import { Rueckfrage } from 'app/shared/rueckfrage.service';
import { MeineAufgabenDetailPageModule } from './meine-aufgaben-detail.module';
import { MeineAufgabenDetailPage } from './meine-aufgaben-detail.page';

// localStorage outlives a single test, so it is emptied before anything here can read it.
it('keeps a photo whose command is lost until the server shows it', async () => {
  localStorage.clear();
  // Takes the place of the camera: puts a tiny data URL into the real FotoAblage. It injects only
  // when called, as TestBed is not yet configured at this point.
  const fotoAuswaehlen = (ordner: string) => TestBed.inject(FotoAblage).ablegen('data:image/jpeg,x', ordner);
  TestBed.configureTestingModule({
    imports: [
      StoreModule.forRoot(),
      StoreModule.forFeature(globalFeatureName, appReducers),
      EffectsModule.forRoot(),
      MeineAufgabenDetailPageModule,
    ],
    providers: [
      provideHttpClientTesting(),
      provideFormularTesting(),
      provideTranslateService(),
      { provide: ActivatedRoute, useValue: { snapshot: { params: { incident_id: 'A' } } } },
      { provide: DocumentOpener, useValue: {} },
      { provide: FotoService, useValue: { fotoAuswaehlen, fotoNachNeustart: async () => null } },
      { provide: ImageService, useValue: { getIncidentBildScaledWithHttpInfo: () => NEVER } },
      { provide: Rueckfrage, useValue: {} },
    ],
  });
  // With an empty template and no imports only the class, its store and its effects run, and no
  // child component has to be provided for.
  TestBed.overrideComponent(MeineAufgabenDetailPage, { set: { template: '', templateUrl: undefined, imports: [] } });
  const http = TestBed.inject(HttpTestingController);
  // expectOne throws unless exactly one open request matches, so each use also checks that the
  // request was sent, and sent once.
  const request = (path: string) => http.expectOne(({ url }) => url.endsWith(path));
  const fixture = TestBed.createComponent(MeineAufgabenDetailPage);
  fixture.detectChanges();
  const page = fixture.componentInstance;
  // Answers the detail requests open at this moment with the given pictures. match accepts none or
  // several, so a reload the page starts by itself does no harm.
  const serverHat = (...bilder_ids: string[]) => {
    const fragen = http.match(({ url }) => url.endsWith('/incident/A/detail'));
    fragen.forEach((each) => each.flush({ incident_id: 'A', titel: 'Tür klemmt', bilder_ids }));
    TestBed.tick();
  };
  // A timeout of zero comes after the promise callbacks already queued, so these have run when it
  // resolves.
  const settled = () => new Promise((resolve) => setTimeout(resolve));
  page.viewWillEnterPage();
  serverHat('1.jpeg');

  await page.fotoAuswaehlen();
  request('/api/upload').flush({ upload_id: '2.jpeg' });
  await settled();
  serverHat('1.jpeg');
  await settled();
  // The upload had given the id 2.jpeg, but the command naming it ends in a network error, so the
  // page has no word from the server about it.
  request('/bild/hinzufuegen').error(new ProgressEvent('error'));
  page.datenLaden();
  serverHat('1.jpeg');
  // The server still lists 1.jpeg alone, so the photo has to stay visible under its local id,
  // which begins with foto:.
  expect(page.incidentBilder.bildIds).toEqual(['1.jpeg', expect.stringMatching(/^foto:/)]);

  page.datenLaden();
  // Now the server's own id takes the place of the local one: two pictures, not three, and no
  // entry left to send.
  serverHat('1.jpeg', '2.jpeg');
  expect(page.incidentBilder.bildIds).toEqual(['1.jpeg', '2.jpeg']);
  expect(TestBed.inject(Eintraege).ungesendete()).toEqual([]);
});
