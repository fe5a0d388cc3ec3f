import { inject, Injectable } from '@angular/core';
import { catchError, firstValueFrom, map, of } from 'rxjs';
import * as op from '@lumra-app/clients/incidents';
import { CommandService, istAblehnung } from 'app/shared/formular/command.service';

/** A photo is sent again when its answer was lost. If the incident has it by then, it would stand there twice. */
@Injectable({ providedIn: 'root' })
export class IncidentFotos {
  private readonly incidents = inject(op.IncidentsQueryService);

  constructor() {
    inject(CommandService).bedingen(
      op.POST_INCIDENT_BILD_HINZUFUEGEN,
      ({ incidentBildRequest: { incident_id, upload_id } }: op.PostIncidentBildHinzufuegenAction) =>
        firstValueFrom(
          // The detail is what everybody may read who works on the incident.
          this.incidents.getIncidentDetail(incident_id).pipe(
            map(({ bilder_ids }) => (bilder_ids?.includes(upload_id) ? ('schonDa' as const) : ('frei' as const))),
            catchError((error) => of(istAblehnung(error) ? ('frei' as const) : ('wartet' as const))),
          ),
          { defaultValue: 'wartet' as const },
        ),
    );
  }
}
