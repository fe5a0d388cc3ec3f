import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting, type TestRequest } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { EffectsModule } from '@ngrx/effects';
import { StoreModule } from '@ngrx/store';
import * as op from '@lumra-app/clients/incidents';
import { CommandService } from 'app/shared/formular/command.service';
import { IncidentFotos } from './incident-fotos.service';
import { incidentRequest } from './incident-handler';

it('attaches a photo to an incident once, also when the first answer was lost', async () => {
  TestBed.configureTestingModule({
    imports: [StoreModule.forRoot(), EffectsModule.forRoot([op.IncidentsIncidentBildHinzufuegenEffects])],
    providers: [provideHttpClient(), provideHttpClientTesting()],
  });
  TestBed.inject(IncidentFotos);
  const http = TestBed.inject(HttpTestingController);
  const senden = async (antworten: (detail: TestRequest) => void) => {
    const befehl = new op.PostIncidentBildHinzufuegenAction({ ...incidentRequest('A'), upload_id: 'neu.jpeg' });
    const ausgang = TestBed.inject(CommandService).ausgang(befehl);
    antworten(http.expectOne(({ method }) => method === 'GET'));
    await new Promise((resolve) => setTimeout(resolve));
    const befehle = http.match(({ method }) => method === 'POST');
    befehle.forEach((each) => each.flush({}));
    return [await ausgang, befehle.length];
  };
  expect(await senden((detail) => detail.flush({ incident_id: 'A', bilder_ids: [] }))).toEqual(['angenommen', 1]);
  expect(await senden((detail) => detail.flush({ incident_id: 'A', bilder_ids: ['neu.jpeg'] }))).toEqual([
    'angenommen',
    0,
  ]);
  expect(await senden((detail) => detail.error(new ProgressEvent('error')))).toEqual(['verloren', 0]);
  // Whoever may not read it hears from the command itself.
  expect(await senden((detail) => detail.flush(null, { status: 403, statusText: 'no' }))).toEqual(['angenommen', 1]);
});
