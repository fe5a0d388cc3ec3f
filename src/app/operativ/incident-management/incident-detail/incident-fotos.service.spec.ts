import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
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
  const senden = async (bild_ids: string[]) => {
    const befehl = new op.PostIncidentBildHinzufuegenAction({ ...incidentRequest('A'), upload_id: 'neu.jpeg' });
    const angekommen = TestBed.inject(CommandService).send(befehl);
    http.expectOne(({ method }) => method === 'GET').flush({ incident_id: 'A', bild_ids });
    await new Promise((resolve) => setTimeout(resolve));
    const befehle = http.match(({ method }) => method === 'POST');
    befehle.forEach((each) => each.flush({}));
    return [await angekommen, befehle.length];
  };
  expect(await senden([])).toEqual([true, 1]);
  expect(await senden(['neu.jpeg'])).toEqual([true, 0]);
});
