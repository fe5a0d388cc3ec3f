/*
 * Plays a server that stores a photo but whose answer gets lost, and checks that the second
 * attempt does not attach it again. The requests are answered by hand from one list of picture
 * ids, which the POST fills and the queries return. The test runs once with the detail allowed and
 * once with it refused, so that both ways of asking for the attached ids are taken.
 */
import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting, type TestRequest } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import { provideTranslateService } from '@ngx-translate/core';
import * as op from '@lumra-app/clients/incidents';
import { NotificationService } from '@lumra-app/providers';
import { FotoAblage } from 'app/shared/bilder/foto-ablage';
import { Eintraege } from 'app/shared/formular/eintraege.service';
import { provideFormularTesting } from 'app/shared/formular/formular.testing';
import { NeuerVersuch } from 'app/shared/formular/neuer-versuch.service';
import { incidentFotosOf, IncidentFotos } from './incident-fotos.service';

describe('IncidentFotos', () => {
  afterEach(() => vi.useRealTimers());

  it.each([
    ['who works on the incident', false],
    ['the control room', true],
  ])('attach a photo once, also when the first answer was lost: for %s', async (_, istLeitstelle) => {
    // The waiting in the code under test runs on timers; `geschehen` moves them on by hand.
    vi.useFakeTimers();
    localStorage.clear();
    TestBed.configureTestingModule({
      imports: [StoreModule.forRoot(), EffectsModule.forRoot([op.IncidentsIncidentBildHinzufuegenEffects])],
      providers: [
        provideHttpClient(),
        provideHttpClientTesting(),
        provideTranslateService(),
        provideFormularTesting(),
        { provide: NotificationService, useValue: {} },
      ],
    });
    const http = TestBed.inject(HttpTestingController);
    const bilder: string[] = [];
    let befehle = 0;
    const antworten = (anfrage: TestRequest) => {
      const { method, url, body } = anfrage.request;
      if (url.endsWith('/upload')) {
        anfrage.flush({ upload_id: 'neu.jpeg' });
      } else if (method === 'POST') {
        // First stored, then failed: the server has the picture, while the sender hears only of an
        // error.
        befehle++;
        bilder.push(body.upload_id);
        anfrage.error(new ProgressEvent('error'));
      } else if (istLeitstelle && url.endsWith('/detail')) {
        // The refusal makes the service ask for the picture ids alone.
        anfrage.flush(null, { status: 403, statusText: 'Forbidden' });
      } else {
        // One body serves both queries: the detail reads `bilder_ids`, the other `bild_ids`.
        anfrage.flush({ incident_id: 'A', bilder_ids: bilder, bild_ids: bilder });
      }
    };
    // An answer can lead to the next request, so a single pass would not do: ten rounds of 10 ms
    // each answer whatever is open by then.
    const geschehen = async () => {
      for (let runde = 0; runde < 10; runde++) {
        await vi.advanceTimersByTimeAsync(10);
        http.match(() => true).forEach(antworten);
      }
    };
    const { bildId } = await TestBed.inject(FotoAblage).ablegen('data:image/png,x', 'incidents');
    const wert = { bild_ids: [bildId] };
    const foto = { formular: incidentFotosOf('A') + bildId, wert, anfang: wert, titel: 'Tor 3' };
    TestBed.inject(IncidentFotos).senden(TestBed.inject(Eintraege).setzen(foto));
    await geschehen();
    TestBed.inject(NeuerVersuch).jetzt();
    await geschehen();
    // One POST in spite of two attempts, and no entry left waiting to be sent.
    expect([befehle, TestBed.inject(Eintraege).ungesendete()]).toEqual([1, []]);
  });
});
